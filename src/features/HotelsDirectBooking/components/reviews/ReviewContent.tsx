/*
 * Draws one review as a column: a head with author, dates and score, then the title and the text
 * where they are there. ReviewContent spreads the whole review into the parts of the head, so they
 * read their fields from the same object, and reviewDates builds the line of dates apart from the
 * drawing. The score decides for itself whether it shows at all, and whether as a picture or as
 * words.
 */
import { View } from 'react-native';
import { DATES_FORMAT } from '@/platform/dates';
import { formatDate } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { getRatingBubblesImage } from '@/shared/ui/getRatingBubblesImage';
import type { Review } from '@/store/model/reviews';
import { isScore } from '../hotelContent/isScore';
import { TRIPADVISOR } from './partners';
import { ReviewAuthor } from './ReviewAuthor';

/** As it is written: where the traveller is, the stay could have begun the day before, in another month. */
const dayOf = (date: string) => date.slice(0, DATES_FORMAT.length);

/** When the review was written and, where it is known, when its author stayed. */
export const reviewDates = ({ review, checkinDate, checkinDateDesc }: Review): string => {
  // The label goes before its date, so a part reads "Written on 12 Jun 2030".
  const written = [review?.commentDateDesc, formatDate(review?.commentDate, 'll')];
  // A stay needs both its label and its date; with one of them missing the whole part is left out.
  const stayed =
    checkinDate && checkinDateDesc ? [checkinDateDesc, formatDate(dayOf(checkinDate), 'MMM YYYY')] : [];
  // Blanks are dropped twice, first among the words and then among the parts, so no lone bar is
  // left: a review without dates gives an empty string.
  return [written, stayed]
    .map(words => words.filter(Boolean).join(' '))
    .filter(Boolean)
    .join(' | ');
};

/**
 * The formatted score steps in only where rating is undefined; a rating of 0 stays 0.
 */
const ReviewScore = ({ partner, formatRating, rating = formatRating, scoreDesc }: Review) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isLight = useLmrColorScheme() === 'light';
  // Hooks stand above this return, since they must run in the same order at every drawing.
  if (!isScore(rating)) return null;
  // One decimal makes the number 4.5 and the text "4.5" ask for the same picture. Another partner,
  // or a score without a picture, falls through to the words.
  const bubbles = partner === TRIPADVISOR && getRatingBubblesImage(Number(rating).toFixed(1), isLight);
  return (
    <View style={styles.score}>
      <LmrText weight="emphasized" style={styles.text}>
        {formatRating}
      </LmrText>
      {bubbles ? (
        <LmrImage
          alt=""
          testID="scoreLogoImage"
          source={bubbles}
          resizeMode="contain"
          style={styles.bubbles}
        />
      ) : (
        <LmrText textStyle="sm" style={styles.scoreDesc}>
          {scoreDesc}
        </LmrText>
      )}
    </View>
  );
};

type ReviewContentProps = {
  review: Review;
  /** Of the text; all of them unless given. */
  numberOfLines?: number;
  /** There a screen reader says the whole review at once. */
  isInButton?: boolean;
};

/** Who wrote a review, when, with which score, and what they say. */
export const ReviewContent = ({ review, numberOfLines, isInButton = false }: ReviewContentProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The inner review may be missing; then neither title nor text is drawn.
  const { title, text } = review.review ?? {};
  return (
    <View style={styles.content}>
      <View accessible={!isInButton} style={styles.content}>
        <ReviewAuthor {...review} />
        <LmrText textStyle="xs" style={styles.dates}>
          {reviewDates(review)}
        </LmrText>
        <ReviewScore {...review} />
      </View>
      {Boolean(title) && (
        <LmrText weight="emphasized" style={styles.text}>
          {title}
        </LmrText>
      )}
      {Boolean(text) && (
        <LmrText numberOfLines={numberOfLines} ellipsizeMode="tail" style={styles.text}>
          {text}
        </LmrText>
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  content: { gap: tokens.spacingMd },
  dates: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  score: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  scoreDesc: { color: colors.textSecondaryColor },
  bubbles: { width: 12.37 * tokens.spacingSm, height: 2.25 * tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightBase },
});
