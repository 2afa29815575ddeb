import { groupBy } from 'es-toolkit/array/groupBy';
import { daysBetweenDates, now, wrapDate } from '@/platform/dates';
import { formatDate } from '@/platform/format';
import type { BrowsedList, CityInfoList } from '@/services/browsedHotelsStore';
import { translate } from '@/shared/translations/translate';
import type { ViewHistory } from '@/store/model/viewHistory';

/** A hotel viewed on one day, with the titles under which it stands. Whoever keeps the history, the list gets these. */
export interface BrowsedHotelInfo {
  /** Identifies the row: the same hotel can have been viewed on several days. */
  rowKey: string;
  hotelId: string;
  date: string;
  dateText: string;
  cityId: string;
  /** Empty where nobody knows the city's name. */
  cityText: string;
  /** The date as the back end stores it, which it needs to delete the view. */
  originalViewDate?: string;
}

const withRowKey = (hotel: Omit<BrowsedHotelInfo, 'rowKey'>): BrowsedHotelInfo => ({
  ...hotel,
  // The back end may list a hotel twice for one day, once for each view.
  rowKey: [hotel.date, hotel.cityId, hotel.hotelId, hotel.originalViewDate].join('_'),
});

/** In the order of the days, then of the cities, as the back end lists them; what it doesn't list is left out. */
export const hotelsOfReply = ({ filter, hotels = [] }: Partial<ViewHistory> = {}): BrowsedHotelInfo[] => {
  const placeOf = (day: string, city: string) => `${day}_${city}`;
  // Going through all hotels for each city of each day would keep the page from opening for seconds.
  const hotelsByPlace = groupBy(hotels, ({ viewDate, city }) => placeOf(viewDate, city));
  return (filter?.viewDates ?? []).flatMap(day =>
    (filter?.cities ?? []).flatMap(city =>
      (hotelsByPlace[placeOf(day.id, city.id)] ?? []).map(({ hotelId, originalViewDate }) =>
        withRowKey({
          hotelId,
          date: day.id,
          dateText: day.text,
          cityId: city.id,
          cityText: city.text,
          originalViewDate,
        }),
      ),
    ),
  );
};

const dayTitle = (date: string) => {
  const days = daysBetweenDates(wrapDate(date), now());
  if (days === 0) return translate('hdb_hotelsbrowsed_seen_today_v2');
  if (days <= 1) return translate('hdb_hotelsbrowsed_seen_yesterday');
  return translate('hdb_hotelsbrowsed_seen_date', formatDate(date));
};

const cityTitle = ({ city = '', nation = '' }: CityInfoList[string] = {}) =>
  city || nation ? translate('hdb_hotelsbrowsed_city_info', city, nation) : '';

/** The latest day first; within a day as the device keeps them. */
export const hotelsOfDevice = (list: BrowsedList, cities: CityInfoList): BrowsedHotelInfo[] =>
  Object.entries(list)
    .sort(([one], [other]) => (one < other ? 1 : -1))
    .flatMap(([date, citiesOfDay]) => {
      const dateText = dayTitle(date);
      return citiesOfDay.flatMap(city =>
        Object.entries(city).flatMap(([cityId, hotelIds]) => {
          const cityText = cityTitle(cities[cityId]);
          return hotelIds.map(hotelId => withRowKey({ hotelId, date, dateText, cityId, cityText }));
        }),
      );
    });

export interface BrowsedDaySection {
  key: string;
  dateText: string;
  data: BrowsedHotelInfo[];
}

export const getSectionData = (hotels: readonly BrowsedHotelInfo[]): BrowsedDaySection[] => {
  const sections: BrowsedDaySection[] = [];
  for (const hotel of hotels) {
    const section = sections.at(-1);
    if (section?.key === hotel.date) section.data.push(hotel);
    else sections.push({ key: hotel.date, dateText: hotel.dateText, data: [hotel] });
  }
  return sections;
};
