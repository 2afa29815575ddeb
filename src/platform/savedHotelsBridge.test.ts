/*
 * Checks the order in which a hotel's fields reach the host, and how the text of the children's
 * ages becomes a list of numbers.
 */
import { SavedHotelsBridge } from './host/SavedHotelsBridge';
import { savedHotelsBridge } from './savedHotelsBridge';

// "0" stays, since blanks are dropped while the ages are still texts.
test.each([
  ['5,,7', [5, 7]],
  ['0', [0]],
  ['', []],
  [undefined, []],
])("a hotel is saved with its children's ages %j as %j, and with the traveller's culture", (ages, list) => {
  const save = jest.spyOn(SavedHotelsBridge, 'saveHotelToTrip');
  const stay = { checkin: '2030-06-12', checkout: '2030-06-15', adults: 2, rooms: 1, childrenAges: ages };
  savedHotelsBridge.saveHotelToTrip({ ...stay, hotelId: '7', hotelName: 'Casa', rawPrice: 148.5 });
  expect(save).toHaveBeenCalledWith(
    '2030-06-12',
    '2030-06-15',
    '7',
    148.5,
    2,
    1,
    list,
    'Casa',
    'GBP',
    'uk',
    '',
  );
});
