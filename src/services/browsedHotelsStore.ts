import AsyncStorage from '@react-native-async-storage/async-storage';
import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { limitAsync } from 'es-toolkit/promise/limitAsync';
import { now, toDayText } from '@/platform/dates';
import type { RawAddress } from '@/store/model/hotel';

/** Spelled so in the storage of installed apps. */
const LIST_KEY = 'HOTEL_BROSWED_LIST';
const CITIES_KEY = 'HOTEL_CITY_LIST';

/** A city's id, and the ids of the hotels viewed there on one day, the latest first. */
export type BrowsedCityHotels = Record<string, string[]>;

/** The cities of each day, the latest first. The days are "YYYY-MM-DD", in no order. */
export type BrowsedList = Record<string, BrowsedCityHotels[]>;

/** The addresses of the hotels viewed last, by city id. */
export type CityInfoList = Record<string, RawAddress>;

interface BrowsedRowAddress {
  /** The day. */
  sectionKey: string;
  cityId: string;
  hotelId: string;
}

/** The city id of hotels without one, as installed apps have stored it. */
const cityIdOf = ({ cityId }: RawAddress) => cityId ?? 'undefined';

const addHotelToCity = (hotelId: string, cityId: string, hotelIds: string[] = []): BrowsedCityHotels => ({
  [cityId]: [hotelId, ...hotelIds.filter(other => other !== hotelId)],
});

const withHotel = (cities: BrowsedCityHotels[] = [], cityId: string, hotelId: string) => {
  const isSameCity = (city: BrowsedCityHotels) => Object.hasOwn(city, cityId);
  return [
    addHotelToCity(hotelId, cityId, cities.find(isSameCity)?.[cityId]),
    ...cities.filter(city => !isSameCity(city)),
  ];
};

/** A city without hotels goes, and a day without cities. */
const withoutHotel = (list: BrowsedList, { sectionKey, cityId, hotelId }: BrowsedRowAddress): BrowsedList => {
  const { [sectionKey]: cities, ...otherDays } = list;
  if (!cities) throw new Error('section is not exist');
  const left = cities
    .map(city =>
      mapValues(city, (hotelIds, id) =>
        id === cityId ? hotelIds.filter(other => other !== hotelId) : hotelIds,
      ),
    )
    .filter(city => Object.values(city).some(hotelIds => hotelIds.length > 0));
  return left.length > 0 ? { ...otherDays, [sectionKey]: left } : otherDays;
};

/** A text that can't be read counts as nothing stored: the next hotel viewed begins a new history. */
const readRecord = async (key: string): Promise<Record<string, unknown>> => {
  const text = await AsyncStorage.getItem(key);
  try {
    const record: unknown = JSON.parse(text ?? '{}');
    return isPlainObject(record) ? (record as Record<string, unknown>) : {};
  } catch {
    return {};
  }
};

const isDay = (cities: unknown): cities is BrowsedCityHotels[] =>
  Array.isArray(cities) &&
  cities.every(city => isPlainObject(city) && Object.values(city).every(Array.isArray));

const readList = async () => pickBy(await readRecord(LIST_KEY), isDay) as BrowsedList;
const readCities = async () => pickBy(await readRecord(CITIES_KEY), isPlainObject) as CityInfoList;

const writeList = (list: BrowsedList) =>
  Object.keys(list).length > 0
    ? AsyncStorage.setItem(LIST_KEY, JSON.stringify(list))
    : AsyncStorage.removeItem(LIST_KEY);

/** Each edit begins with what the one before it has written, or two at the same time would lose one of the two. */
const inTurn = limitAsync(<Result>(edit: () => Promise<Result>) => edit(), 1);

/** The hotels that the traveller has looked at, where the device keeps them and not the back end. */
export const browsedHotelsStore = {
  getHotelList: () => inTurn(readList),

  /** For the page of a hotel, which has nothing to tell the traveller when its visit can't be kept. */
  saveHotelAndCity: async (hotelId: string, address: RawAddress = {}): Promise<void> => {
    const cityId = cityIdOf(address);
    try {
      await inTurn(async () => {
        const today = toDayText(now());
        const list = await readList();
        await writeList({ ...list, [today]: withHotel(list[today], cityId, hotelId) });
        await AsyncStorage.setItem(
          CITIES_KEY,
          JSON.stringify({ ...(await readCities()), [cityId]: address }),
        );
      });
    } catch {
      // The storage is full or can't be reached.
    }
  },

  /** Fails when the day isn't in the list. */
  deleteSpecific: (row: BrowsedRowAddress) =>
    inTurn(async () => writeList(withoutHotel(await readList(), row))),

  /** The names of the cities stay. */
  clearList: () => inTurn(() => AsyncStorage.removeItem(LIST_KEY)),
};

/** The cities of the hotels viewed: the list itself knows only their ids. */
export const browsedCitiesStore = {
  getCityName: readCities,
};
