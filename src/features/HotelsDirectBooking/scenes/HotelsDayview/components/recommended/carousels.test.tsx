/*
 * Draws the two carousel containers against a test store and checks what a traveller sees, what is
 * reported and what the parent is told. The helpers build hotels, both kinds of recommendations
 * and a search for Lisbon, and show puts them into a store and draws one container with it.
 * Reports are gathered as short lines of text in a shared list, and the parent's setters are
 * mocks; both are emptied before each test. Each test presses by visible text or label and then
 * looks at the screen, the list or the mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { setRecommendGuestHotels } from '@/store/actions/recommendations';
import type { GeneralHotels, GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { createTestStore } from '@/store/testing';
import { RecommendGeneralHotelsContainer } from './RecommendGeneralHotelsContainer';
import { RecommendGuestHotelsContainer } from './RecommendGuestHotelsContainer';

/**
 * The name doubles as the id, which lets a test tell from the id alone which card was pressed.
 */
const hotel = (name: string, rest: Partial<RecommendedHotel> = {}): RecommendedHotel => ({
  hotelId: name,
  name,
  price: '£90',
  ...rest,
});
/**
 * Gives "Popular 1" to "Popular 3" for "Popular". Three are enough for a kind to be shown; the
 * tests below rely on two being too few.
 */
const three = (name: string) => [1, 2, 3].map(place => hotel(`${name} ${place}`, { rawPrice: 90 }));

/**
 * The couples are marked as selected, so their hotels come first as long as nobody has pressed a
 * tab.
 */
const guestHotels: GuestHotels = {
  guestHotelsTitle: 'Like you',
  guestHotelsTabs: [
    { type: 'couple', title: 'Couples', selected: true },
    { type: 'solo', title: 'On your own', selected: false },
  ],
  guestHotelsList: [
    { type: 'couple', hotels: three('For two') },
    { type: 'solo', hotels: three('For one') },
  ],
};
/**
 * "popular" is first in the order but keeps only hotels 2 and 3 after slice(1), so the choice has
 * to pass on to "booked".
 */
const generalHotels: GeneralHotels = {
  discoverMoreText: 'Discover more',
  displayGeneralTypeSort: ['popular', 'booked'],
  generalType: 'popular',
  generalHotelsList: {
    popular: { hotelsTitle: 'Much visited', hotels: three('Popular').slice(1) },
    booked: { hotelsTitle: 'Much booked', hotels: three('Booked') },
  },
};

/**
 * One line for each report, such as "Tag home visit-1", in the order in which they were made.
 */
const told: string[] = [];
const setRecommendGuestHotelsEnabled = jest.fn();
const setRecommendGeneralHotelsEnabled = jest.fn();
/**
 * Handed to both containers; the sort type and version must turn up again in the payload of the
 * hotel's details.
 */
const order = { selectedSortType: 'price', sortingVersion: 'v2' };

beforeEach(() => {
  // The fixed clock is what makes navigationStartTimestamp exactly 5000 in the payload.
  jest.useFakeTimers({ now: 5000 });
  jest.clearAllMocks();
  // A plain array, which clearing the mocks does not touch.
  told.length = 0;
  // The names of the three methods are put together from these words, and the same word opens the
  // line in the list.
  for (const event of ['Card', 'Tag', 'Close'] as const) {
    jest
      .spyOn(HotelsActionEvents, `logDayviewHotelRecommend${event}Clicked`)
      .mockImplementation(async (trafficSource, impressionId) => {
        told.push(`${event} ${trafficSource} ${impressionId}`);
      });
  }
});
// Runs out whatever timers a draw or a press has left, so that none reaches into the next test.
afterEach(() => jest.runAllTimers());

/**
 * Returns the store so that a test can dispatch to it after the first draw. The dates span three
 * nights, which matters for prices of the whole stay.
 */
const show = (element: ReactElement, general: GeneralHotels = generalHotels) => {
  const store = createTestStore({
    searchParameters: {
      entityId: '27544008',
      entityName: 'Lisbon',
      checkin: '2027-06-12',
      checkout: '2027-06-15',
      adults: 2,
      trafficSource: 'home',
      impressionId: 'visit-1',
    },
    recommendGuestHotels: { finishedLoading: true, guestHotels },
    recommendGeneralHotels: { finishedLoading: true, generalHotels: general },
  });
  render(<Provider store={store}>{element}</Provider>);
  return store;
};

const forGuests = (
  <RecommendGuestHotelsContainer
    {...order}
    setRecommendGuestHotelsEnabled={setRecommendGuestHotelsEnabled}
    setRecommendGeneralHotelsEnabled={setRecommendGeneralHotelsEnabled}
  />
);
const forEverybody = (
  <RecommendGeneralHotelsContainer
    {...order}
    setRecommendGeneralHotelsEnabled={setRecommendGeneralHotelsEnabled}
  />
);

// Pressing the kind already in view must leave the general hotels alone; only the second press
// calls the setter, once and with false. Both presses are reported all the same.
test('another kind of guest brings other hotels and takes those for everybody away', () => {
  show(forGuests);
  fireEvent.press(screen.getByText('Couples'));
  expect(setRecommendGeneralHotelsEnabled).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('On your own'));
  expect(screen.getByText('For one 1')).toBeTruthy();
  expect(screen.queryByText('For two 1')).toBeNull();
  expect(setRecommendGeneralHotelsEnabled.mock.calls).toEqual([[false]]);

  fireEvent.press(screen.getByLabelText('Close'));
  expect(setRecommendGuestHotelsEnabled.mock.calls).toEqual([[false]]);
  expect(told).toEqual(['Tag home visit-1', 'Tag home visit-1', 'Close home visit-1']);
});

test('a kind of guest that was chosen counts only while it is there', () => {
  const store = show(forGuests);
  fireEvent.press(screen.getByText('On your own'));
  const [couples] = guestHotels.guestHotelsList!;
  // Both tabs remain, but the hotels for "solo" are gone. The choice of "solo" then no longer
  // counts, and the selected couples are shown again.
  const left = { ...guestHotels, guestHotelsList: [couples!] };
  act(() => store.dispatch(setRecommendGuestHotels({ guestHotels: left })));
  expect(screen.getByText('For two 1')).toBeTruthy();
});

test('a hotel opens its details with what the search knows', () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  show(forGuests);
  fireEvent.press(screen.getByText('For two 2'));

  expect(told).toEqual(['Card home visit-1']);
  // The second argument of push is the payload.
  const payload = push.mock.calls[0]![1];
  // Only the listed fields are compared. The price of 90 comes from rawPrice, not from the text
  // "£90", and the general recommendations are passed on with finishedLoading set back to false
  // although the store has it true.
  expect(payload).toMatchObject({
    prevState: {
      queryParameters: {
        hotelId: 'For two 2',
        checkinDate: '2027-06-12',
        checkoutDate: '2027-06-15',
        adults: 2,
        entityId: '27544008',
        entityName: 'Lisbon',
        searchText: 'Lisbon',
        trafficSource: 'home',
        priceRepresentation: 'totalprice',
        sorting: 'price',
        sortingVersion: 'v2',
      },
      appState: { navigationStartTimestamp: 5000 },
      openedFromHotelsDayView: true,
      dayViewCheapestOfferPartnerId: null,
      dayViewPrice: 90,
      recommendGeneralHotels: { finishedLoading: false, generalHotels, error: false, errorMessage: null },
    },
  });
});

// "popular" has two hotels and is passed over, although generalType still names it; "booked" has
// three.
test('the first kind with enough hotels is shown', () => {
  show(forEverybody);
  expect(screen.getByText('Much booked')).toBeTruthy();
  expect(screen.getByText('Booked 3')).toBeTruthy();
  expect(screen.queryByText('Popular 2')).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(setRecommendGeneralHotelsEnabled.mock.calls).toEqual([[false]]);
  expect(told).toEqual(['Close home visit-1']);
});

// The header needs both texts, and the close button is part of it, so an empty discoverMoreText
// removes both but keeps the hotels.
test('without its two titles the strip stands alone', () => {
  show(forEverybody, { ...generalHotels, discoverMoreText: '' });
  expect(screen.getByText('Booked 1')).toBeTruthy();
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('a card tells old prices, what the price is for, and its discount', () => {
  // Has everything at once: a price for the whole stay, two old prices, a direct discount and a
  // score with no reviews counted.
  const deal = hotel('Deal', {
    priceType: 'total',
    cug: { priceWithoutDiscount: '£110' },
    coupon: { discountType: 2, discountPercentage: 15, priceWithoutCoupon: '£105' },
    reviewSummary: { value: 4.5, formatValue: '4.5', description: 'Excellent', count: 0 },
  });
  // Its discount is of another type, so it gets no badge; having no price type, it is the one that
  // reads "a night".
  const ordinary = hotel('Ordinary', { coupon: { discountType: 1, discountPercentage: 5 } });
  // The empty price brings "Not available" and no suffix.
  const soldOut = hotel('Sold out', { price: '' });
  show(forEverybody, {
    ...generalHotels,
    generalHotelsList: { popular: { hotelsTitle: 'All', hotels: [deal, ordinary, soldOut] } },
  });
  for (const text of ['£105', '£110', '/total', 'Save 15%', 'a night', 'Not available', 'Excellent']) {
    // Exactly one of each shows that no text spills over to the other two cards.
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
  // A count of 0 must not become a line about reviews.
  expect(screen.queryByText(/review/)).toBeNull();
});
