import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

const levels = ['cheap', 'moderate', 'expensive'] as const;

/** What the price colours on the calendar mean. */
export const PriceLegend = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.legend}>
      <LmrText style={styles.basis} textStyle="sm">
        {translate('hdb_based_on_average_hotel_prices')}
      </LmrText>
      <View style={styles.levels}>
        {levels.map(level => (
          <LmrText
            key={level}
            numberOfLines={1}
            style={[styles.level, styles[level]]}
            textStyle="sm"
            weight="emphasized"
          >
            {translate(`hdb_${level}`)}
          </LmrText>
        ))}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  legend: { gap: tokens.spacingMd, paddingVertical: tokens.spacingBase },
  basis: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  // One strip, as a scale: apart from each other they would look like buttons.
  levels: { flexDirection: 'row', borderRadius: tokens.borderRadiusXs, overflow: 'hidden' },
  level: {
    flex: 1,
    padding: tokens.spacingSm,
    textAlign: 'center',
    color: colors.colorWhite,
    lineHeight: tokens.lineHeightSm,
  },
  cheap: { backgroundColor: colors.colorFern },
  // White is hard to read on it.
  moderate: { backgroundColor: colors.colorAmber, color: colors.colorZephGray },
  expensive: { backgroundColor: colors.colorCoral },
});
