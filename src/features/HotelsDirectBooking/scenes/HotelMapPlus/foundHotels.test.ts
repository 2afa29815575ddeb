/*
 * Checks which place counts as the searched city, by identity and not by equal content, and where
 * a hotel searched by its name lands among the others.
 */
import type { SearchResults } from '@/store/model/search';
import { searchedCity, withSearchedHotel } from './foundHotels';

const city = { entity_id: '1', entity_type: 'City' };
const district = { entity_id: '2', entity_type: 'District' };

test.each<[string, SearchResults, object | undefined]>([
  ['a city itself', { entity: city, location: [district] }, city],
  ['the city around a district', { entity: district, location: [district, city] }, city],
  ['a district without a city', { entity: district, location: [] }, district],
  ['nothing', {}, undefined],
])('the searched city is %s', (_, results, expected) => expect(searchedCity(results)).toBe(expected));

const hotel = (hotelId: string) => ({ hotelId, name: `Hotel ${hotelId}` });

test.each([
  ['comes first', hotel('3'), ['3', '1', '2']],
  ['isn’t there twice', hotel('2'), ['2', '1']],
  ['is none', null, ['1', '2']],
])('the hotel searched by name %s', (_, hotelPivot, expected) => {
  // Hotel 1 is listed twice, so each case drops a repeat too: with hotel 2 in front, 2 1 2 1
  // becomes 2 1.
  const { hotels } = withSearchedHotel({ hotelPivot, hotels: [hotel('1'), hotel('2'), hotel('1')] });
  expect(hotels?.map(({ hotelId }) => hotelId)).toEqual(expected);
});
