import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, isColorName, tokens } from '@/shared/kit/tokens';
import { ValueBar } from '@/shared/kit/ValueBar';
import { widths } from '@/shared/kit/widths';
import type { RatingCategory } from '@/store/model/hotel';

const BEST_SCORE = 5;

/** The back end names the bar's colour. One that the kit doesn't know must not leave it empty, as if the score were 0. */
const useFillColor = (name = '') => {
  const scheme = useLmrColorScheme();
  const color = colors[isColorName(name) ? name : 'primaryColor'];
  return typeof color === 'string' ? color : color[scheme];
};

const CategoryBar = ({ score, formatScore, name, color }: RatingCategory) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const backgroundColor = useFillColor(color);
  return (
    <View accessible accessibilityLabel={[name, formatScore].filter(Boolean).join(' ')}>
      <View style={styles.label}>
        <LmrText textStyle="xs" weight="emphasized" style={styles.text}>
          {formatScore}
        </LmrText>
        <LmrText textStyle="xs" style={[styles.text, styles.name]}>
          {name}
        </LmrText>
      </View>
      <View aria-hidden>
        <ValueBar
          min={0}
          max={BEST_SCORE}
          value={Number.parseFloat(String(score)) || 0}
          accessibilityLabel={String(score)}
          style={styles.track}
          fillStyle={{ backgroundColor }}
        />
      </View>
    </View>
  );
};

/** What the hotel's score is made of, a bar for each. */
export const RatingCategoryBars = ({ categories }: { categories: RatingCategory[] }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.bars}>
      {categories.map(category => (
        <CategoryBar key={`${category.type}${category.score}`} {...category} />
      ))}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  bars: {
    width: '100%',
    minWidth: 51.5 * tokens.spacingSm,
    maxWidth: widths.text,
    // The room of four bars, whatever their number: what stands below has the same place for every hotel.
    minHeight: 3 * tokens.spacingXxl + 2,
    gap: tokens.spacingMd,
  },
  label: { flexDirection: 'row', gap: tokens.spacingMd, marginBottom: tokens.spacingSm },
  text: { color: { light: colors.colorZephGrayTint03, dark: colors.colorBlackTint06 }, lineHeight: 16 },
  name: { flexShrink: 1 },
  track: {
    height: tokens.spacingSm,
    backgroundColor: colors.backgroundSecondaryColor,
  },
});
