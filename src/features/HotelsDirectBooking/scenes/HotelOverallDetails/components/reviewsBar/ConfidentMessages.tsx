/*
 * Shows a badge with the guests' score for the location, and nothing if that score is missing or
 * too low. The threshold is applied in an exported function, which hands back the formatted score
 * or undefined, so the badge needs only to test the result.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens, washes } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { ReviewRatingSummary } from '@/store/model/hotel';

/**
 * Inclusive: 4.5 earns the badge, 4.4 doesn't.
 */
const PRAISED = 4.5;

/** How guests rate the place of the hotel, if they praise it. */
export const praisedLocation = ({ categories = [] }: ReviewRatingSummary): string | undefined => {
  // If the type occurs more than once, the last entry counts. Missing categories become an empty
  // list, which finds nothing.
  const location = categories.findLast(({ type }) => type === 'location');
  // The comparison uses `score` but the result is `formatScore`, the text for display. A score
  // that isn't numeric turns into NaN, fails the comparison and so gives undefined.
  return location && Number(location.score) >= PRAISED ? location.formatScore : undefined;
};

type ConfidentMessagesProps = { reviewRatingSummary: ReviewRatingSummary };

/** What guests agree on, as a short badge. */
export const ConfidentMessages = ({ reviewRatingSummary }: ConfidentMessagesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const score = praisedLocation(reviewRatingSummary);
  return (
    score && (
      <View style={styles.badge}>
        <LmrIcon icon="thumbs-up" small style={styles.icon} />
        <LmrText textStyle="xs" style={styles.text}>
          {translate('Hotel_card_location_label', `${score}/5`)}
        </LmrText>
      </View>
    )
  );
};

/**
 * `minHeight` rather than a fixed height lets the badge grow when its text wraps, and `flexShrink`
 * on the text makes it wrap inside the badge.
 */
const sheet = LmrDynamicStyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 1.5 * tokens.spacingSm,
    minHeight: 28,
    marginTop: tokens.spacingBase,
    marginBottom: tokens.spacingMd,
    paddingVertical: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd + tokens.spacingSm / 2,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: setOpacity(colors.colorJade, 0.5), dark: washes.green.dark },
  },
  icon: { color: ink.colorFern },
  text: {
    flexShrink: 1,
    color: { light: colors.colorZephGrayTint01, dark: ink.colorFern.dark },
    lineHeight: tokens.lineHeightXs,
  },
});
