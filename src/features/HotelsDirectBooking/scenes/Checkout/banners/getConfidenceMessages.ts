import type { ConfidenceMessage } from '@/store/model/hotel';

export interface ConfidenceTexts {
  freeCancellText?: string;
  creditCardText?: string;
  highScoreReviews: readonly ConfidenceMessage[];
}

/** What speaks for the booking: the card, then free cancellation, then what guests praise. */
export const getConfidenceMessages = ({
  freeCancellText,
  creditCardText,
  highScoreReviews,
}: ConfidenceTexts): ConfidenceMessage[] =>
  [
    ...(creditCardText ? [{ type: 'creditCard', icon: 'thumbs-up', text: creditCardText }] : []),
    ...(freeCancellText ? [{ type: 'freeCancel', icon: 'hotel-flexible', text: freeCancellText }] : []),
    ...highScoreReviews,
  ].slice(0, 3);
