/*
 * Writes a card's number as four dots and its last digits, such as "•••• 4242".
 */
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import type { StoredCard } from '@/store/model/cards';

export const maskedNumber = ({ cardDetails }: StoredCard) =>
  keepLeftToRight(`•••• ${cardDetails.last4Digits ?? ''}`);
