import { RATING } from '@/store/constants';
import type { SelectedFilter } from '@/store/model/filters';

/** The lowest guest ratings to choose from; 0 lets every hotel through. */
const steps = [0, 3, 3.5, 4, 4.5, 5];
export const TOP_PLACE = steps.length - 1;

interface RatingChoice {
  /** Where the thumb stands, counted in steps; between two of them while it moves. */
  place: number;
  /** The filter's ids. */
  ids: string[];
  /** Empty where the thumb is too low to choose anything. */
  label: string;
}

const labelOf = (rating: number) => `${rating.toFixed(1)}${rating === steps[TOP_PLACE] ? '' : ' +'}`;

export const choiceAt = (place: number): RatingChoice => {
  const rating = steps[Math.round(place)]!;
  return { place, ids: rating ? [rating.toFixed(1)] : [], label: place < 1 ? '' : labelOf(rating) };
};

const nearestPlace = (rating: number) =>
  steps.reduce(
    (nearest, step, place) =>
      Math.abs(step - rating) <= Math.abs(steps[nearest]! - rating) ? place : nearest,
    0,
  );

/**
 * The choice that the applied filter stands for. A link may bring a rating between the steps: the thumb comes near it,
 * but the filter stays as it is until the traveller chooses another.
 */
export const appliedChoice = (ids: string[] = []): RatingChoice => {
  const rating = Number(ids[0] ?? 0);
  const place = nearestPlace(rating);
  return steps[place] === rating ? choiceAt(place) : { place, ids, label: rating > 0 ? labelOf(rating) : '' };
};

export const ratingChipOf = ({ ids: [id], label }: RatingChoice): SelectedFilter | undefined =>
  id === undefined ? undefined : { type: RATING, id, label };
