import { renderHook } from '@testing-library/react-native';
import type { ResultsState } from '../resultsScreen';
import type { ResultRow } from './resultRows';
import { useLateCarousels } from './useLateCarousels';

const guests = {
  guestHotelsTabs: [{ type: 'family', title: '', selected: true }],
  guessedGuest: 'family',
  guestHotelsList: [{ type: 'family', hotels: [] }],
  position: 3,
};
const stateWith = (recommendGuestHotels: ResultsState['recommendGuestHotels']) =>
  ({
    hotelsDayviewInlineCarouselDisplay: 'A',
    recommendGuestHotels,
    recommendGeneralHotels: {},
    showGuestHotels: true,
    showGeneralHotels: true,
  }) as ResultsState;

const hotelRow = (place: number): ResultRow => {
  const name = `${place}`;
  return { type: 'hotel', hotel: { hotelId: name, name }, place, index: place };
};

test('a carousel that comes when the traveller is past its place stays out until the next search', () => {
  const { result, rerender } = renderHook(useLateCarousels, { initialProps: stateWith({}) });
  const see = (...places: number[]) => {
    const viewableItems = places.map(place => ({
      item: hotelRow(place),
      key: `${place}`,
      index: place,
      isViewable: true,
    }));
    result.current.onViewableItemsChanged({ viewableItems, changed: [] });
  };

  see(3, 4);
  rerender(stateWith(guests));
  expect(result.current.showGuestHotels).toBe(false);
  see(0, 1);
  rerender(stateWith({ ...guests }));
  expect(result.current.showGuestHotels).toBe(false);

  rerender(stateWith({}));
  see(2, 3);
  rerender(stateWith(guests));
  expect(result.current.showGuestHotels).toBe(true);
  see(7, 8);
  rerender(stateWith({ ...guests }));
  expect(result.current.showGuestHotels).toBe(true);
});
