import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { Rule } from '@/shared/kit/Rule';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { HIGHEST_BAR } from '@/shared/ui/SafeArea';

export type ListEndProps = {
  isLoading: boolean;
  /** Some prices didn’t come. */
  hasFailed: boolean;
  /** No hotel is left to be priced. */
  endReached: boolean;
  tryAgain: () => void;
};

/** Below the last hotel: that prices are on their way or were lost on it, or that it is the last one. */
export const ListEnd = ({ isLoading, hasFailed, endReached, tryAgain }: ListEndProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (isLoading) return <LmrSpinner style={styles.end} />;
  if (hasFailed)
    return <LmrTextButton title={translate('hdb_try_again')} onPress={tryAgain} style={styles.end} />;
  return (
    endReached && (
      <View style={styles.end}>
        <Rule style={styles.line} />
        <LmrText textStyle="sm" style={styles.text}>
          {translate('hdb_hotelsbrowsed_end')}
        </LmrText>
        <Rule style={styles.line} />
      </View>
    )
  );
};

const sheet = LmrDynamicStyleSheet.create({
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingMd,
    paddingTop: tokens.spacingMd,
    paddingBottom: HIGHEST_BAR,
    paddingHorizontal: tokens.spacingBase,
  },
  line: { flex: 1 },
  text: { color: ink.colorZephGrayTint05, lineHeight: tokens.lineHeightSm },
});
