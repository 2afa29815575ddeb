/*
 * Checks the hotel content selectors on small states: filtering the gallery by category, filling
 * in missing uris, and answers before a hotel has loaded. `stateWith` wraps a hotel and, if given,
 * a chosen category into a state that the tests hand to the selectors. Some checks compare by
 * identity, since an equal but new array would count as a change.
 */
import type { HotelContent } from '../model/hotel';
import { stateOf } from '../testing';
import {
  getFirstHotelImage,
  getHighScoreReviews,
  getHotelDetailsImageGalleryByCategory,
  getHotelDetailsOverallImageGallery,
  getHotelName,
  getImageCategoriesWithSelection,
} from './hotelContent';

const gallery = {
  images: [
    { dynamic: 'pool', category: 'Pool', uri: 'pool.jpg' },
    { dynamic: 'room', category: 'Rooms' },
    { dynamic: 'bar', category: 'Pool' },
  ],
  categories: [{ name: 'Pool' }, { name: 'Rooms' }],
};

const stateWith = (hotel: HotelContent, selectedGalleryCategory?: string) =>
  stateOf({
    hotelStatic: { hotel },
    ...(selectedGalleryCategory && { selectedGalleryCategory }),
  });

// Without a choice the filter lets all pictures through, yet no category is marked as selected.
test.each([
  [undefined, ['pool', 'room', 'bar'], []],
  ['Pool', ['pool', 'bar'], ['Pool']],
  ['Spa', [], []],
])('category %s', (category, pictures, selected) => {
  const state = stateWith({ gallery }, category);
  expect(getHotelDetailsImageGalleryByCategory(state)).toEqual(pictures);
  expect(
    getImageCategoriesWithSelection(state)
      .filter(({ isSelected }) => isSelected)
      .map(({ name }) => name),
  ).toEqual(selected);
});

test('every picture has a uri, and the list stays the same while the hotel does', () => {
  const state = stateWith({ gallery });
  const pictures = getHotelDetailsOverallImageGallery(state);
  expect(pictures.map(({ uri }) => uri)).toEqual(['pool.jpg', '', '']);
  // The spread makes a new state around the same hotel, so the memo must depend on the images.
  expect(getHotelDetailsOverallImageGallery({ ...state })).toBe(pictures);
});

test('before the hotel has loaded there is nothing to show, and no failure', () => {
  const state = stateOf();
  expect([getHotelName(state), getFirstHotelImage(state), getHighScoreReviews(state)]).toEqual([
    undefined,
    null,
    [],
  ]);
  expect(getHighScoreReviews(state)).toBe(getHighScoreReviews(stateOf()));
});
