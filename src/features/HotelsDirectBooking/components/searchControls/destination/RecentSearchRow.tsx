import { View } from 'react-native';
import { formatDateRange } from '@/platform/format';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { alongLine, GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { readChildrenAges } from '../guests/childrenAges';
import type { RememberedStay } from '../RecentSearchesProvider';
import { SuggestionRow } from './SuggestionRow';

type RecentSearchRowProps = {
  name?: string;
  stay: RememberedStay;
  /** Otherwise the name is cut, and what still doesn't fit on the line fades out at its end. */
  wraps?: boolean;
  onPress: () => void;
};

/** The host can send the adults as a text; they are remembered as they came. */
const countTravellers = ({ adults, childrenAges }: RememberedStay) =>
  (Number(adults) || 0) + readChildrenAges(childrenAges).length;

/**
 * What a remembered search was for: "Lisbon · 12 – 15 Jun 2030 · 4" with a sign for the travellers. Each part is a
 * text of its own: in one text, a place in Latin letters would turn an Arabic date around.
 */
export const RecentSearchRow = ({ name = '', stay, wraps = false, onPress }: RecentSearchRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { checkin, checkout } = stay;
  const travellers = countTravellers(stay);
  const separator = <LmrText style={styles.separator}>·</LmrText>;

  return (
    <SuggestionRow onPress={onPress} prefixIcon="recent-searches" suffixIcon="long-arrow-right">
      <View style={[styles.content, wraps && styles.wrapping]}>
        <LmrText numberOfLines={wraps ? undefined : 1} style={[styles.name, !wraps && styles.cutName]}>
          {name}
        </LmrText>
        {checkin && checkout ? (
          <View style={styles.part}>
            {separator}
            <LmrText style={styles.detail} textStyle="sm">
              {formatDateRange(checkin, checkout)}
            </LmrText>
          </View>
        ) : null}
        {travellers > 0 && (
          <View style={styles.part}>
            {separator}
            <LmrIcon icon="adult" small style={styles.icon} />
            <LmrText style={styles.detail} textStyle="sm">
              {travellers}
            </LmrText>
          </View>
        )}
      </View>
      {!wraps && <Fade />}
    </SuggestionRow>
  );
};

const Fade = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const ground = useLmrDynamicValue(colors.backgroundTertiaryColor);
  return <GradientView colors={[setOpacity(ground, 0.6), ground]} {...alongLine} style={styles.fade} />;
};

/** As wide as a separator. It is pushed out of sight, so that no line begins with one. */
const GUTTER = 20;

const sheet = LmrDynamicStyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', marginStart: -GUTTER },
  wrapping: { flexWrap: 'wrap' },
  name: { flexShrink: 1, marginStart: GUTTER, lineHeight: tokens.lineHeightBase },
  /** The days begin on the line of even the longest name. */
  cutName: { flexShrink: 0, maxWidth: '60%' },
  part: { flexDirection: 'row', alignItems: 'center' },
  separator: { width: GUTTER, textAlign: 'center', color: colors.textSecondaryColor },
  detail: { color: colors.textSecondaryColor },
  icon: { color: ink.colorZephGrayTint02, marginEnd: tokens.spacingSm },
  fade: { position: 'absolute', top: 0, bottom: 0, end: 0, width: '8%', pointerEvents: 'none' },
});
