/*
 * Adds the hotel's praised reviews from the store to the texts it is given, and passes the
 * resulting messages on to the carousel.
 */
import { memo } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getHighScoreReviews } from '@/store/selectors/hotelContent';
import { ConfidenceMessagesCarousel } from './ConfidenceMessagesCarousel';
import { type ConfidenceTexts, getConfidenceMessages } from './getConfidenceMessages';

export type ConfidenceMessagesProps = Omit<ConfidenceTexts, 'highScoreReviews'>;

export const ConfidenceMessages = memo((texts: ConfidenceMessagesProps) => {
  const highScoreReviews = useAppSelector(getHighScoreReviews);
  const messages = getConfidenceMessages({ ...texts, highScoreReviews });
  // Compared with 0 because a bare `length` of 0 would itself be returned as something to render.
  return messages.length > 0 && <ConfidenceMessagesCarousel confidenceMessages={messages} />;
});
