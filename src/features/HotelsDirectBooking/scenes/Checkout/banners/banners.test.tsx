/*
 * Tests the banners from three sides: which confidence message is on at which time, how often the
 * policy banner calls back, and when the store's policy changes lead to news. The clock is faked
 * for every test, so that turns of several seconds pass at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setPolicyChanged } from '@/store/actions/priceChecks';
import type { ConfidenceMessage } from '@/store/model/hotel';
import type { Rate } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { StepBanners } from '../step/StepBanners';
import { ConfidenceMessages, type ConfidenceMessagesProps } from './ConfidenceMessages';
import { PolicyChangeBanner } from './PolicyChangeBanner';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const review = (text: string): ConfidenceMessage => ({ type: 'staff', icon: 'thumbs-up', text });
/**
 * In the order in which `shown` lists them. A text has to be in here to be noticed.
 */
const known = ['No fee', 'Cancel for free', 'Kind staff', 'Good breakfast'];
/**
 * Gives all known texts on screen, so two messages shown together would fail a test as well.
 */
const shown = () => known.filter(text => screen.queryByText(text));

// Each row holds a name, the texts passed as props, the reviews in the store, and what is on
// screen at 0, 5 and 10 seconds.
test.each<[string, ConfidenceMessagesProps, string[], string[][]]>([
  ['nothing to say', {}, [], [[], []]],
  ['one message', { creditCardText: 'No fee' }, [], [['No fee'], ['No fee']]],
  [
    'the card before free cancellation',
    { creditCardText: 'No fee', freeCancellText: 'Cancel for free' },
    ['Kind staff', 'Good breakfast'],
    [['No fee'], ['Cancel for free'], ['No fee']],
  ],
  [
    'free cancellation before a review',
    { freeCancellText: 'Cancel for free' },
    ['Kind staff'],
    [['Cancel for free'], ['Kind staff'], ['Cancel for free']],
  ],
])('%s, every five seconds', (_, texts, reviews, expected) => {
  const reviewRatingSummary = { highScoreReviews: reviews.map(review) };
  const store = createTestStore({ hotelStatic: { hotel: { reviewRatingSummary } } });
  render(
    <Provider store={store}>
      <ConfidenceMessages {...texts} />
    </Provider>,
  );
  // A turn takes 400 + 4000 + 400 + 0 + 100 = 4900 ms, so looks at 0, 5000 and 10000 ms fall into
  // the first, second and third turn. The text is read before the clock moves on, which makes the
  // first look the one at the start.
  const turns = expected.map(() => {
    const texts = shown();
    act(() => jest.advanceTimersByTime(5000));
    return texts;
  });
  expect(turns).toEqual(expected);
});

test('changed terms are read or closed once, and count as told when their step goes', () => {
  const [readMore, onDismiss] = [jest.fn(), jest.fn()];
  const banner = (show: boolean) => (
    <PolicyChangeBanner show={show} type="bad" readMore={readMore} onDismiss={onDismiss} />
  );
  render(banner(true));
  fireEvent.press(screen.getByText('Read the new terms'));
  // One press on the notice calls both, each once.
  expect([readMore.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 1]);
  fireEvent.press(screen.getByTestId('close'));
  // Closing adds a dismissal but doesn't open the terms. The banner is still there to be closed
  // because `show` is fixed by the test.
  expect([readMore.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 2]);

  screen.rerender(banner(false));
  expect(screen.queryByText('Read the new terms')).toBeNull();
  screen.unmount();
  // Two presses and the unmounting make three; hiding the banner before that added none.
  expect(onDismiss).toHaveBeenCalledTimes(3);
});

test('changed terms are told, also after other news was closed', () => {
  const store = createTestStore({});
  // Sends a policy type through the real action, wrapped in `act` so that the banners have
  // rendered before the next look.
  const change = (policy: string) => act(() => void store.dispatch(setPolicyChanged(policy)));
  const news = () => screen.queryByText(/^The terms of this booking/)?.props.children;
  render(
    <Provider store={store}>
      <StepBanners isWaiting={false} openRateDetails={() => {}} rate={{} as Rate} />
    </Provider>,
  );
  change('good');
  fireEvent.press(screen.getByTestId('close'));
  // The same type once more, after it was closed, brings nothing back.
  change('good');
  expect(news()).toBeUndefined();
  change('bad');
  expect(news()).toBe('The terms of this booking have changed.');
  fireEvent.press(screen.getByTestId('close'));
  // "bad" was closed too, yet it is told again, because "good" came in between.
  change('good');
  change('bad');
  expect(news()).toBe('The terms of this booking have changed.');
});
