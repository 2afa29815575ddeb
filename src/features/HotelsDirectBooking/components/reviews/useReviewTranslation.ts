/*
 * Gives a review in the language that is switched on, together with the switch and the state of
 * loading. Pressing the switch may dispatch a request; its result comes back through the store,
 * where it is matched by the partner's id.
 */
import { requestCulture } from '@/platform/culture';
import { getNewReviewTranslations } from '@/services/actions/translations';
import { RequestCanceller } from '@/services/RequestCanceller';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Review, ReviewText } from '@/store/model/reviews';
import { useTranslationSwitch } from '../hotelContent/useTranslationSwitch';

/**
 * A part the original lacks stays away even if the translation has it. An empty title or text
 * falls back to the original, and other fields, such as pictures, are kept.
 */
const translated = (original: ReviewText | undefined, translation: ReviewText | undefined) =>
  original && {
    ...original,
    title: translation?.title || original.title,
    text: translation?.text || original.text,
  };

/** The review in the traveller's language. What the translation leaves out stays as it was written. */
const translatedReview = (original: Review, translation: Partial<Review>): Review => ({
  ...original,
  review: translated(original.review, translation.review),
  reply: translated(original.reply, translation.reply),
  additionalReview: translated(original.additionalReview, translation.additionalReview),
});

/** The store holds one review's translation, and knows of one that is on its way. */
export const useReviewTranslation = (original: Review) => {
  const dispatch = useAppDispatch();
  const { partnerReviewId = '', partner = '', locale = '' } = original;
  // A review without a partner's id never matches, whatever the store holds.
  const translation = useAppSelector(({ newReviewTranslations: { results } }) =>
    partnerReviewId && results.partnerReviewId === partnerReviewId ? results : undefined,
  );
  // "another" tells a review that a translation is running, but not its own.
  const loading = useAppSelector(({ newReviewTranslations: { translationsLoading } }) => {
    if (!translationsLoading.isLoading) return 'none';
    return translationsLoading.partnerReviewId === partnerReviewId ? 'this' : 'another';
  });

  // The switch learns whether a translation is there already, and gets the request as a function
  // to call when it needs one.
  const [isTranslationShown, switchTranslation] = useTranslationSwitch(translation !== undefined, () =>
    dispatch(
      getNewReviewTranslations(
        {
          ...requestCulture,
          partnerReviewId,
          partner,
          targetLocale: requestCulture.locale,
          sourceLocale: locale,
        },
        new RequestCanceller(),
      ),
    ),
  );

  // If another review's result takes the place in the store, translation is undefined here and the
  // original shows again.
  return {
    review: isTranslationShown && translation ? translatedReview(original, translation) : original,
    isTranslationShown,
    switchTranslation,
    loading,
  };
};
