/*
 * Runs the header bar with a real store and spies on the host's bridges, so a press is followed
 * from the button to the arguments the host receives. The first tests are about the heart: saving,
 * removing, asking again for other days, and when it can be pressed at all. The last one covers
 * sharing. `showHeader` sets up the store and waits for the first answers, and its returned store
 * lets a test change the stay while the header is on show.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { SavedHotelsBridge } from '@/platform/host/SavedHotelsBridge';
import { setQueryParameters } from '@/store/actions/common';
import type { CheapestPrice } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { wait } from '@/testing/wait';
import { HotelDetailsHeaderBar } from './HotelDetailsHeaderBar';

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const offer = { price: '£90', rawPrice: 90, partnerId: 'd_ct' } as CheapestPrice;
/**
 * The texts and the gap in the ages are on purpose: saving has to turn them into the numbers 2 and
 * 1 and the list [5, 7].
 */
const query = {
  hotelId: '46951',
  checkinDate: '2030-06-12',
  checkoutDate: '2030-06-14',
  // As a link has them.
  adults: '2',
  rooms: '1',
  childrenAges: '5,,7',
};

/**
 * Without an offer the store has no cheapest price. The address has no city, just `adm1`, which is
 * why 'Algarve' is expected as the destination.
 */
const showHeader = async (cheapestPrice?: CheapestPrice, queryParameters: Partial<typeof query> = query) => {
  const store = createTestStore({
    queryParameters,
    hotelStatic: {
      hotel: { general: { name: 'Harbour Inn' }, location: { rawAddress: { adm1: 'Algarve' } } },
    },
    hotelPrices: { prices: { cheapestPrice } },
  });
  render(
    <Provider store={store}>
      <HotelDetailsHeaderBar
        hotelName="Harbour Inn"
        ground="photo"
        navigators={[]}
        selectedNavItem=""
        onPressNavigator={() => undefined}
      />
    </Provider>,
  );
  // Lets the host's answer on whether the hotel is saved arrive and be drawn before a test looks
  // at the heart.
  await act(async () => {});
  return store;
};

const heart = () => screen.getByTestId('SaveHotelButton');
/**
 * The async `act` also lets promises that the press starts settle, as far as they can.
 */
const press = (element: ReturnType<typeof heart>) => act(async () => fireEvent.press(element));

test('the heart saves the hotel, follows the host, and asks again for other days', async () => {
  const isSaved = jest.spyOn(SavedHotelsBridge, 'isHotelSaved').mockResolvedValue(false);
  // Filled in once the host is asked to save. The test thereby decides when the answer comes, and
  // can press again before it.
  let answer = (_: boolean) => {};
  const save = jest.spyOn(SavedHotelsBridge, 'saveHotelToTrip').mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const remove = jest.spyOn(SavedHotelsBridge, 'deleteHotelFromTrip').mockRejectedValue(new Error('Locked'));
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const miniEvents = listenForMiniEvents();
  const store = await showHeader(offer);

  await press(heart());
  // Until the host has answered, another press would save the hotel twice.
  await press(heart());
  // Two presses, one call: the second fell into the open request.
  expect(save.mock.calls).toEqual([
    [
      '2030-06-12',
      '2030-06-14',
      '46951',
      90,
      2,
      1,
      [5, 7],
      'Harbour Inn',
      expect.any(String),
      expect.any(String),
      'Algarve',
    ],
  ]);
  // The ignored press isn't reported either.
  expect(miniEvents()).toEqual([
    [
      'trips.TripsAction',
      expect.objectContaining({ saveTapped: expect.objectContaining({ tappedIntention: 'SAVE' }) }),
    ],
  ]);
  await act(async () => answer(true));
  expect(heart()).toBeSelected();

  // What can't be taken out is still saved.
  await press(heart());
  // The host refuses with an error, which ends in one warning and leaves the heart as it was.
  expect(remove).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(heart()).toBeSelected();

  // One changed date is enough to ask anew. The spy still answers false, so the heart is empty for
  // the new days although the hotel was saved for the old ones.
  await act(async () => store.dispatch(setQueryParameters({ checkoutDate: '2030-06-15' })));
  expect(isSaved).toHaveBeenLastCalledWith('2030-06-12', '2030-06-15', '46951');
  expect(heart()).not.toBeSelected();
});

// The columns are the title, the cheapest offer, whether the hotel is saved, and whether the heart
// can be pressed. An empty partner id counts as none, and the last row shows that a saved hotel
// needs no offer.
test.each([
  ['no price yet', undefined, false, false],
  ['a price of nobody', { ...offer, partnerId: '' }, false, false],
  ['an offer', offer, false, true],
  ['no price, but a saved hotel', undefined, true, true],
])('with %s the heart can be pressed: %#', async (_, cheapestPrice, isSaved, isEnabled) => {
  jest.spyOn(SavedHotelsBridge, 'isHotelSaved').mockResolvedValue(isSaved);
  await showHeader(cheapestPrice);
  if (isEnabled) expect(heart()).toBeEnabled();
  else expect(heart()).toBeDisabled();
});

test('a hotel that was opened without days is asked for once they are known', async () => {
  const isSaved = jest.spyOn(SavedHotelsBridge, 'isHotelSaved').mockResolvedValue(true);
  const store = await showHeader(undefined, { hotelId: '46951' });
  // Without days there is nothing to ask the host about yet.
  expect(isSaved).not.toHaveBeenCalled();
  await act(async () => store.dispatch(setQueryParameters(query)));
  // Comparing the whole list of calls also proves that the host wasn't asked with half a stay.
  expect(isSaved.mock.calls).toEqual([['2030-06-12', '2030-06-14', '46951']]);
});

test('a host that never says whether the hotel is saved doesn’t keep it from being saved', async () => {
  // This promise never settles, so the question stays open for the whole test.
  jest.spyOn(SavedHotelsBridge, 'isHotelSaved').mockReturnValue(new Promise(() => {}));
  const save = jest.spyOn(SavedHotelsBridge, 'saveHotelToTrip');
  await showHeader(offer);
  // Gives up on the answer: after this wait a press has to go through.
  await wait(30_000);
  await press(heart());
  expect(save).toHaveBeenCalledTimes(1);
});

test('a hotel is shared with its stay, once it has a price', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  await showHeader();
  expect(screen.getByLabelText('Share')).toBeDisabled();
  screen.unmount();

  await showHeader(offer);
  await press(screen.getByLabelText('Share'));
  // Only the first two arguments matter here. Unlike in saving, the children's ages stay the text
  // of the query, while adults and rooms become numbers.
  expect(push.mock.calls[0]!.slice(0, 2)).toEqual([
    'HotelDetailsShare',
    { ...query, adults: 2, rooms: 1, trafficSource: '', navigationStartTimestamp: expect.any(Number) },
  ]);
  expect(log).toHaveBeenCalledWith('Hotels_HotelOverallDetailsPage_HotelDetailsShare', {});
});
