/*
 * Shows the hotel's reply and the later addition as items in one box, each with a heading, a text
 * and a few pictures. The box and the pointer above it share a colour, so they look like one
 * shape.
 */
import { View } from 'react-native';
import { formatDate } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { Review, ReviewText } from '@/store/model/reviews';
import { ReviewImages } from './ReviewImages';

/**
 * Of 5 pictures the first 3 are shown and the others are left out.
 */
const MOST_PICTURES = 3;

/**
 * The heading is drawn in any case, while an empty text or a lack of pictures leaves no gap in the
 * item.
 */
const ReplyItem = ({ title, text, commentDate, images = [] }: ReviewText) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.item}>
      <View style={styles.heading}>
        <LmrText textStyle="sm" weight="emphasized" style={styles.text}>
          {title}
        </LmrText>
        <LmrText textStyle="xs" style={styles.date}>
          {formatDate(commentDate, 'll')}
        </LmrText>
      </View>
      {Boolean(text) && (
        <LmrText textStyle="sm" style={styles.text}>
          {text}
        </LmrText>
      )}
      {images.length > 0 && <ReviewImages reviewImages={images.slice(0, MOST_PICTURES)} isReply />}
    </View>
  );
};

/** What the hotel answered, and what was added later, in a box that points at the review. */
export const HotelReply = ({ reply, additionalReview }: Pick<Review, 'reply' | 'additionalReview'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Otherwise a review without either would show an empty box with its pointer.
  if (!reply && !additionalReview) return null;
  return (
    <View>
      <View style={styles.pointer} />
      <View style={styles.box}>
        {reply && <ReplyItem {...reply} />}
        {additionalReview && <ReplyItem {...additionalReview} />}
      </View>
    </View>
  );
};

const ground = colors.backgroundSecondaryColor;
/**
 * The side of a square turned by 45 degrees. Its bottom margin of -7 puts its centre on the box's
 * top edge; the box, drawn later, covers the lower half, and a tip of about 10 points sticks out.
 */
const POINTER = 14;

const sheet = LmrDynamicStyleSheet.create({
  box: {
    gap: tokens.spacingBase,
    padding: tokens.spacingSm + tokens.spacingMd,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: ground,
  },
  pointer: {
    width: POINTER,
    height: POINTER,
    marginStart: tokens.spacingBase,
    marginBottom: -POINTER / 2,
    backgroundColor: ground,
    transform: [{ rotate: '45deg' }],
  },
  item: { gap: tokens.spacingMd },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: tokens.spacingMd },
  text: { lineHeight: tokens.lineHeightSm },
  date: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
