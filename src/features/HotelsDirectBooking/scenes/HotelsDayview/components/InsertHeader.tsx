import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { spokenName } from '@/shared/translations/spokenNames';

type InsertHeaderProps = {
  title: string;
  /** A line above the title. */
  overline?: string;
  picture?: ReactNode;
  onClose: () => void;
};

/** The head of a panel among the hotels: what it offers, and a button to close it. */
export const InsertHeader = ({ title, overline, picture, onClose }: InsertHeaderProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.texts}>
        {overline && <LmrText style={styles.text}>{overline}</LmrText>}
        <LmrText accessibilityRole="header" weight="emphasized" style={styles.text}>
          {title}
        </LmrText>
      </View>
      <LmrIconButton
        icon="native-ios-close"
        accessibilityLabel={spokenName('close')}
        onPress={onClose}
        style={styles.close}
        iconStyle={styles.closeIcon}
      />
    </View>
  );
};

/** Of the icon, which lines up with the first line and the panel's edge: the area of its button reaches past them. */
const CLOSE_SIZE = 20;

const sheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
  },
  texts: { flex: 1 },
  text: { lineHeight: tokens.lineHeightBase },
  close: {
    alignSelf: 'flex-start',
    marginVertical: -reachAround(tokens.lineHeightBase),
    marginHorizontal: -reachAround(CLOSE_SIZE),
  },
  closeIcon: { fontSize: CLOSE_SIZE, color: colors.textSecondaryColor },
});
