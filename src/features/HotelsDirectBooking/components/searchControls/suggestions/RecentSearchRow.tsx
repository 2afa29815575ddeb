/*
 * Draws one remembered search as a row that can be pressed: the place's name, then in a quieter
 * colour the dates and the number of travellers. The dates are left out unless both are known, the
 * number when it is 0. The text is clipped without an ellipsis, and a gradient in the row's ground
 * colour, laid over its end, softens the cut.
 */
import { type DimensionValue, I18nManager } from 'react-native';
import { formatDateRange } from '@/platform/format';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import type { RememberedStay } from '../RecentSearchesProvider';
import { SuggestionRow } from './SuggestionRow';

interface RecentSearchRowProps {
  name?: string;
  stay: RememberedStay;
  /** Otherwise what doesn't fit on the line fades out at its end. */
  wraps?: boolean;
  /**
   * How much of the row's end the gradient covers. It is drawn when the text wraps too.
   */
  fadeWidth: DimensionValue;
  onPress: () => void;
}

/**
 * Ages are counted by their commas: adults "2" with ages "4,7" give 2 + 2 = 4. Without `Number`
 * the text "2" would be joined to the count and give "22".
 */
const countTravellers = ({ adults, childrenAges }: RememberedStay) =>
  // The adults of a search that came from a link are stored as a text.
  Number(adults ?? 0) + (childrenAges ? childrenAges.split(',').length : 0);

/** What a remembered search was for: "Lisbon · 12 – 15 Jun 2030 · 4" with a sign for the travellers. */
export const RecentSearchRow = ({
  name = '',
  stay,
  wraps = false,
  fadeWidth,
  onPress,
}: RecentSearchRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const ground = useLmrDynamicValue(colors.backgroundTertiaryColor);
  const { checkin, checkout } = stay;
  const travellers = countTravellers(stay);
  // The line ends at the left in RTL. Swapping the two lets the colour grow from 0.6 at x 1 to
  // opaque at x 0, towards the edge where the text is cut.
  const [start, end] = I18nManager.isRTL ? [1, 0] : [0, 1];

  return (
    <SuggestionRow onPress={onPress} prefixIcon="recent-searches" suffixIcon="long-arrow-right">
      <LmrText ellipsizeMode="clip" numberOfLines={wraps ? undefined : 1} style={styles.text}>
        {name}
        <LmrText style={styles.detail} textStyle="sm">
          {checkin && checkout ? `  ·  ${formatDateRange(checkin, checkout)}` : ''}
          {travellers > 0 && (
            <>
              {'  ·  '}
              <LmrIcon icon="adult" small style={styles.icon} />
              {` ${travellers}`}
            </>
          )}
        </LmrText>
      </LmrText>
      <GradientView
        colors={[setOpacity(ground, 0.6), ground]}
        end={{ x: end, y: 0 }}
        start={{ x: start, y: 0 }}
        style={[styles.fade, { width: fadeWidth }]}
      />
    </SuggestionRow>
  );
};

/**
 * The fade lies above the text; with `pointerEvents: 'none'` a tap on it still reaches the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  text: { lineHeight: tokens.lineHeightBase },
  detail: { color: colors.textSecondaryColor },
  icon: { color: ink.colorZephGrayTint02 },
  fade: { position: 'absolute', top: 0, bottom: 0, end: 0, pointerEvents: 'none' },
});
