import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** Below the last hotel: that it is the last one, or that prices are on their way. */
export const ListEnd = ({ isLoading, endReached }: { isLoading: boolean; endReached: boolean }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!endReached && !isLoading) return null;
  return (
    <View style={styles.end}>
      {endReached ? (
        <>
          <Rule style={styles.line} />
          <LmrText textStyle="sm" style={styles.text}>
            {translate('hdb_hotelsbrowsed_end')}
          </LmrText>
          <Rule style={styles.line} />
        </>
      ) : (
        <LmrSpinner />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    paddingTop: tokens.spacingMd,
    paddingBottom: tokens.spacingXl,
    paddingHorizontal: tokens.spacingBase,
  },
  line: { flex: 1 },
  text: { color: ink.colorZephGrayTint05, lineHeight: tokens.lineHeightSm },
});
