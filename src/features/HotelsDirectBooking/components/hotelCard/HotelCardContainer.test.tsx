/*
 * Mounts the container with a test store and checks when a card is drawn again, what a press hands
 * over and which price state shows. Spies on the card and on the photo component count the
 * drawings while the real ones still run. Changes come in two ways, as in the app: new properties
 * through show, and search replies through receive and clear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import * as photos from '@/shared/ui/LoadingImage';
import type { SearchProgress, SearchResultsResponse } from '@/store/model/search';
import { createTestStore } from '@/store/testing';
import * as view from './HotelCard';
import { HotelCardContainer } from './HotelCardContainer';
import type { HotelCardContainerProps } from './hotelCardProps';
import * as pressing from './pressHotelCard';
import { sampleCard } from './testing';

let draw: jest.SpiedFunction<typeof view.HotelCard>;
beforeEach(() => {
  jest.useFakeTimers();
  draw = jest.spyOn(view, 'HotelCard');
});

/**
 * Only the status of the first page varies; the search as a whole stays pending.
 */
const replyWith = (firstPageStatus: SearchProgress): SearchResultsResponse => ({
  searchStatus: { status: 'PENDING', firstPageStatus, completionPercentage: 50, searchId: 's' },
  hotels: [],
});

const listOf = (firstPageStatus: SearchProgress, searchVariant = 'B') => {
  const store = createTestStore({
    searchResults: { results: replyWith(firstPageStatus) },
    config: { hotelsSearchPerformanceImprovement: searchVariant },
  });
  // Cloning gives each card new objects with equal content, as a freshly parsed reply would, so
  // comparing by reference alone would redraw everything. The index is the key: a card with the
  // same index keeps its state from one show to the next.
  const element = (cards: HotelCardContainerProps[]) => (
    <Provider store={store}>
      {cards.map(card => (
        <HotelCardContainer key={card.index} {...structuredClone(card)} />
      ))}
    </Provider>
  );
  const { rerender } = render(element([sampleCard()]));
  return {
    show: (...cards: HotelCardContainerProps[]) => rerender(element(cards)),
    receive: (status: SearchProgress) =>
      act(() => void store.dispatch({ type: 'SEARCH_RESULTS_SET', results: replyWith(status) })),
    clear: () => act(() => void store.dispatch({ type: 'SEARCH_RESULTS_CLEAR' })),
  };
};

const cards = Array.from({ length: 5 }, (_, index) =>
  sampleCard({ index, queryParameters: { hotelId: String(index) } }),
);

test('a poll that changes one hotel redraws one card, without its photos', () => {
  const list = listOf('COMPLETED');
  const drawPhoto = jest.spyOn(photos, 'LoadingImage');
  list.show(...cards);
  // Proves that the spy sees the photos; otherwise its silence after the poll would mean nothing.
  expect(drawPhoto).toHaveBeenCalled();
  drawPhoto.mockClear();
  draw.mockClear();

  // Apart from the one price, nothing here reaches the content of a card: host and request are
  // needed only at a press, and searchCompleted is dropped while a card has its price.
  const next = cards.map(card => ({
    ...card,
    gatewayServedBy: { host: 'b', setTime: 2 },
    requestId: 'request-2',
    searchCompleted: false,
    price: card.index === 3 ? '€120' : card.price,
  }));
  list.show(...next);
  expect(draw.mock.calls.map(([{ index }]) => index)).toEqual([3]);
  expect(drawPhoto).not.toHaveBeenCalled();
  expect(screen.getByText('€120')).toBeTruthy();
});

test('a press hands over what the last poll brought, although nothing was redrawn', () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  const list = listOf('COMPLETED');
  list.show(sampleCard({ searchId: 'search-2' }));
  // The one drawing is that of the first render. The new search identifier brought no other, so
  // the press must read it from the latest properties.
  expect(draw).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('touchableCard'));
  expect(push.mock.calls[0]![1]).toMatchObject({ prevState: { searchId: 'search-2' } });
});

// The limit is 20 points from where the finger came down: (12, -9) is 15 away and still presses,
// while (-30, 2) and (3, 30) are both just over 30 away.
test.each([
  ['trembles presses the card', 12, -9, 1],
  ['swipes past the last photo doesn’t', -30, 2, 0],
  ['pulls the list at its end doesn’t', 3, 30, 0],
])('a finger that %s, and a press without a finger does', (_, x, y, presses) => {
  // Replaced, so that presses are counted without opening anything.
  const open = jest.spyOn(pressing, 'pressHotelCard').mockReturnValue();
  listOf('COMPLETED');
  const card = screen.getByTestId('card');
  const press = () => fireEvent.press(screen.getByTestId('touchableCard'));
  // Touches go to the outer view that watches the finger, presses to the touchable inside it.
  const touch = () => fireEvent(card, 'touchStart', { nativeEvent: { pageX: 200, pageY: 300 } });
  const moveOn = () => fireEvent(card, 'touchMove', { nativeEvent: { pageX: 200 + x, pageY: 300 + y } });
  touch();
  moveOn();
  press();
  fireEvent(card, 'touchEnd');
  expect(open).toHaveBeenCalledTimes(presses);
  // The end of the touch has wiped out the straying, so a press without a finger counts in each
  // row.
  press();
  expect(open).toHaveBeenCalledTimes(presses + 1);

  // What this finger lies on goes, and its end with it.
  touch();
  moveOn();
  // No end was heard for the touch before, so this new start must itself forget that the finger
  // strayed.
  touch();
  press();
  expect(open).toHaveBeenCalledTimes(presses + 2);
});

test('keeps its price while a search is cleared and starts anew, then follows it', () => {
  const list = listOf('COMPLETED');
  // Takes the results out of the store, and with them the status of the first page. The price of
  // €1 that arrives meanwhile must stay out of sight.
  list.clear();
  list.show(sampleCard({ price: '€1' }));
  list.receive('PENDING');
  // The first reply of the new search doesn't yet bring the new price into view; after the next
  // reply, new properties show again.
  expect(screen.getByText('€148')).toBeTruthy();
  list.receive('PENDING');
  list.show(sampleCard({ price: '€1' }));
  expect(screen.getByText('€1')).toBeTruthy();
});

// Only variant B waits for the first page: while that is pending it shows a spinner where A
// already gives up. Without a completed search there is no verdict at all.
test.each([
  ['COMPLETED', 'B', true, 'Not available'],
  ['PENDING', 'A', true, 'Not available'],
  ['PENDING', 'B', true, 'spinner'],
  ['NOT_STARTED', 'B', true, 'nothing'],
  ['COMPLETED', 'B', false, 'nothing'],
] as const)(
  'no price, first page %s, variant %s, search completed %s: %s',
  (status, variant, searchCompleted, shown) => {
    listOf(status, variant).show(sampleCard({ index: 1, price: '', searchCompleted }));
    // Lets the query find the spinner even where it is hidden from screen readers.
    const hidden = { includeHiddenElements: true };
    // Both checks run for each row, so "nothing" means neither the text nor the spinner.
    expect(screen.queryByText('Not available') !== null).toBe(shown === 'Not available');
    expect(screen.queryAllByTestId('price-spinner', hidden)).toHaveLength(shown === 'spinner' ? 1 : 0);
  },
);

// Rows without fields rely on what the sample card already holds.
test.each<[string, Partial<HotelCardContainerProps>, string]>([
  ['how guests rate the hotel', {}, 'Excellent'],
  ['how far away it is', {}, '0.6 km from the centre'],
  ['what the rate includes', { rateFeatures: [{ key: 'meal', text: 'Breakfast' }] }, 'Breakfast'],
  ['that members pay less', { cug: { cugWithoutLabel: 'Members’ price', discount: '−10%' } }, '−10%'],
  ['what a campaign saves', { coupon: { discountType: 2, discountPercentage: 15 } }, 'Save 15%'],
])('a card says %s', (_, fields, text) => {
  listOf('COMPLETED').show(sampleCard(fields));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('an up-sorted hotel can be told by its identifier', () => {
  listOf('COMPLETED').show(sampleCard({ isUpSorted: true }));
  expect(screen.getByTestId('card_upsorted')).toBeTruthy();
});
