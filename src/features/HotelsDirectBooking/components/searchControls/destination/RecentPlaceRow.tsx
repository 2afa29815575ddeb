/*
 * Shows a remembered device place as a recent search whose name may take several lines, and hands
 * the place back with its position when pressed.
 */
import type { RememberedPlace } from '../RecentSearchesProvider';
import { RecentSearchRow } from './RecentSearchRow';

type RecentPlaceRowProps = {
  /** Where the device was. */
  place: RememberedPlace;
  /** Counts from 1. */
  position: number;
  onPlaceSelected: (place: RememberedPlace, position: number) => void;
};

export const RecentPlaceRow = ({ place, position, onPlaceSelected }: RecentPlaceRowProps) => (
  <RecentSearchRow name={place.name} onPress={() => onPlaceSelected(place, position)} stay={place} wraps />
);
