import { translate } from '@/shared/translations/translate';
import { createSelector } from '@/store/createSelector';
import { isSameId } from '@/store/isSameId';
import type { GeneralHotels, RecommendedHotel, SimilarHotel } from '@/store/model/recommendations';
import type { RootState } from '@/store/rootReducer';
import { getRecommendGeneralHotels } from '@/store/selectors/dayView';
import type { SimilarHotelsState } from '@/store/slices/similarHotels';

/** One tab of other hotels. */
export type OtherHotels =
  | { type: 'similarHotels'; tabName: string; hotels: SimilarHotel[] }
  | { type: RecommendedType; tabName: string; hotels: RankedHotel[] };

/** `rank` counts from 1, and the hotel on show, too: it would be wrong to praise the second as the first. */
type RankedHotel = RecommendedHotel & { rank: number };

export type RecommendedType = keyof typeof recommendedLabels;

const recommendedLabels = {
  recommend: 'hdb_label_most_recommend_hotels',
  booked: 'hdb_label_most_popular_hotels',
  popular: 'hdb_label_most_reviewed_hotels',
  highest: 'hdb_label_hotels_with_highest_guest_ratings',
} as const;

const isKnown = (type: string): type is RecommendedType => Object.hasOwn(recommendedLabels, type);

/** How many kinds of recommendations get a tab beside the similar hotels. */
const MAX_KINDS = 2;

const similarHotels = ({ error, data }: SimilarHotelsState): OtherHotels[] =>
  error || data.length === 0
    ? []
    : [{ type: 'similarHotels', tabName: translate('hdb_label_similar_hotels_near_by'), hotels: data }];

const recommendedHotels = (
  { displayGeneralTypeSort = [], generalHotelsList = {} }: GeneralHotels,
  shownHotelId: string | undefined,
) =>
  displayGeneralTypeSort.slice(0, MAX_KINDS).flatMap((type): OtherHotels[] => {
    const hotels = (generalHotelsList[type]?.hotels ?? [])
      .map((hotel, place) => ({ ...hotel, rank: place + 1 }))
      .filter(({ hotelId }) => !isSameId(hotelId, shownHotelId));
    if (!isKnown(type) || hotels.length === 0) return [];
    return [{ type, tabName: translate(recommendedLabels[type]), hotels }];
  });

/**
 * The other hotels that the page offers, tab by tab; a tab without hotels isn't there. Recommendations are for the whole
 * search: the hotel on show may be among them.
 */
export const otherHotels = (
  similar: SimilarHotelsState,
  recommended: GeneralHotels,
  shownHotelId?: string,
): OtherHotels[] => [...similarHotels(similar), ...recommendedHotels(recommended, shownHotelId)];

export const getOtherHotels = createSelector(
  [
    (state: RootState) => state.similarHotels,
    getRecommendGeneralHotels,
    (state: RootState) => state.queryParameters.hotelId,
  ],
  otherHotels,
);
