import { formatNumber } from '@/platform/format';
import { translate } from '@/shared/translations/translate';
import { MIN_RECOMMENDED_HOTELS } from '@/store/constants';
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';

const isEmpty = (record: GuestHotels) => Object.keys(record).length === 0;

/** Kinds of guest with too few hotels go, with their tabs. Where no tab is chosen, the first one is. */
export const withEnoughHotels = (guestHotels: GuestHotels): GuestHotels => {
  const { guestHotelsList = [], guestHotelsTabs = [] } = guestHotels;
  if (isEmpty(guestHotels) || guestHotelsList.length === 0) return guestHotels;

  const lists = guestHotelsList.filter(({ hotels = [] }) => hotels.length >= MIN_RECOMMENDED_HOTELS);
  const tabs = guestHotelsTabs.filter(({ type }) => lists.some(list => list.type === type));
  // Tabs that don't say whether they are selected leave the choice to the traveller.
  const isNoneSelected = tabs.every(({ selected }) => selected === false);
  return {
    ...guestHotels,
    guestHotelsList: lists,
    guestHotelsTabs: isNoneSelected ? tabs.map((tab, place) => ({ ...tab, selected: place === 0 })) : tabs,
  };
};

/** Languages differ in their plurals, so each count up to nine has a text of its own. */
const countText = (count: number, keyOf: (count: number | string) => string, many: string) =>
  count > 9 ? translate(many, formatNumber(count)) : translate(keyOf(count), count);

export const reviewCountText = (count: number) =>
  countText(count, digit => `hdb_dayview_hotel_card_${digit}_reviews`, 'hdb_dayview_hotel_card_X_reviews');

/** Why the hotel is recommended; null when the type doesn't say or nobody has reviewed the hotel yet. */
export const parseGeneralReviewCount = (
  { reviewSummary }: Pick<RecommendedHotel, 'reviewSummary'>,
  generalType: string | undefined,
  hotelIndex?: number,
): string | null => {
  const { count, positiveCount } = reviewSummary ?? {};
  switch (generalType) {
    case 'popular':
      return count
        ? countText(
            count,
            digit => `hdb_day_view_general_reviewed_by_${digit}_travellers`,
            'hdb_day_view_general_reviewed_by_x_travellers',
          )
        : null;
    case 'highest':
      return translate('hdb_day_view_general_highest_rated_by_travellers');
    case 'recommend':
      return positiveCount
        ? countText(
            positiveCount,
            digit => `hdb_day_view_general_${digit}_positive_reviews`,
            'hdb_day_view_general_x_positive_reviews',
          )
        : null;
    case 'booked':
      return hotelIndex === 1 ? translate('hdb_day_view_general_most_booked_with_us') : null;
    default:
      return null;
  }
};
