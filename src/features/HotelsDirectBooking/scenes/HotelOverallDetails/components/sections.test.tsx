/*
 * Renders sections of the hotel page one at a time, each inside a Redux provider with a fresh test
 * store, and checks what the traveller would see or press. Most tests go through `show`, which
 * takes the element, the service calls it may make and the state it starts from. `isPulledPastEnd`
 * and `praisedLocation` are plain functions and are called directly with made-up input. Where a
 * component waits for a promise, the test wraps the step in an async `act`, so that the state has
 * settled before it is checked.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Image, type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import type { HotelsClient } from '@/services/createHotelsClient';
import { colors } from '@/shared/kit/tokens';
import type { HotelPolicy } from '@/store/model/hotel';
import type { FunnelType } from '@/store/model/prices';
import { createTestStore, type SomeState } from '@/store/testing';
import { RatingCategoryBars } from '../../../components/hotelContent/RatingCategoryBars';
import { BrandStrip } from '../sections/BrandStrip';
import { AmenitiesStrip, isPulledPastEnd } from './AmenitiesStrip';
import { GoodToKnowSection } from './GoodToKnowSection';
import { HotelDescription } from './HotelDescription';
import { praisedLocation } from './reviewsBar/ConfidentMessages';
import { ReviewsBar } from './reviewsBar/ReviewsBar';
import { SaveHotelOnboarding } from './SaveHotelOnboarding';

/**
 * The cast lets a test hand over only the client methods it expects to be called. A section that
 * calls another one finds `undefined` there and fails.
 */
const show = (element: ReactElement, hotelsClient: Partial<HotelsClient> = {}, state: SomeState = {}) =>
  render(
    <Provider store={createTestStore(state, { hotelsClient: hotelsClient as HotelsClient })}>
      {element}
    </Provider>,
  );

/**
 * `formatScore` is the score as text, so 4.5 gives '4.5'; `score` itself keeps its type, because
 * some rows pass a text on purpose.
 */
const category = (type: string, score: number | string) => ({
  type,
  score,
  formatScore: `${score}`,
  name: '',
});

test.each<[string, FunnelType | undefined, number]>([
  ['isn’t known yet', undefined, 1],
  ['is booked here', 'dbook', 1],
  ['is a partner’s', 'meta', 0],
])('the best price of a chain’s hotel %s: its logo may go, and nothing moves', (_, funnelType, logos) => {
  const hotel = { general: { brandLogo: 'https://chain.example/logo.png' } };
  const hotelPrices = { prices: { cheapestPrice: { funnelType } } };
  show(<BrandStrip />, {}, { hotelStatic: { hotel }, hotelPrices });
  // `queryAllBy…` returns an empty list where `getBy…` would throw, which the row that expects 0
  // logos relies on.
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(logos);
  // Checked in each row, with or without a logo: the strip keeps its height of 48, so what stands
  // below it doesn't jump once the price is known.
  expect(screen.root).toHaveStyle({ height: 48 });
});

test.each([
  ['Tripadvisor', 'https://www.tripadvisor.com/rating.png', 0],
  ['another site', 'https://reviews.example.com/rating.png', 1],
  ['nobody in particular', '', 1],
])('a score by %s: the owl stands for it, or a word', (_, scoreLogoImageUrl, words) => {
  const rating = { score: '4.5', formatScore: '4.6', scoreDesc: 'Excellent', scoreLogoImageUrl };
  show(<ReviewsBar reviewRatingSummary={rating} hotelReviews={{}} goToNewHotelReviews={jest.fn()} />);
  expect(screen.queryAllByText('Excellent')).toHaveLength(words);
  // The logo and the word exclude each other: 0 words means that the logo is there, 1 word means
  // that it isn't.
  expect(screen.queryAllByTestId('scoreLogoImage').length > 0).toBe(words === 0);
});

// 'partnerGreen' is no colour of the kit, so it ends in the same primary colour as a score that
// has none.
test.each([
  ['colorFern', colors.colorFern],
  ['partnerGreen', colors.primaryColor.light],
  [undefined, colors.primaryColor.light],
])('a score whose colour is %s fills its bar', (color, backgroundColor) => {
  show(<RatingCategoryBars categories={[{ ...category('service', 4), color }]} />);
  // The bar may be hidden from screen readers, and a query by role skips such elements unless told
  // otherwise.
  const bar = screen.getByRole('progressbar', { includeHiddenElements: true });
  // The filled part is taken to be the last `View` inside the bar; another `View` after it would
  // make this test look at the wrong one.
  const filled = bar.findAllByType(View).at(-1)!;
  // A score of 4 fills 80%, so the full width stands for 5.
  expect(StyleSheet.flatten(filled.props.style)).toMatchObject({ width: '80%', backgroundColor });
});

test('a description is translated and brought back; a translation that fails leaves the original', async () => {
  // The first call fails and each later one succeeds, so the order of the presses below decides
  // what they meet.
  const getDescriptionTranslation = jest
    .fn()
    .mockRejectedValueOnce(new Error('Busy'))
    .mockResolvedValue({ data: { content: 'A quiet house', translated: true }, headers: {} });
  show(
    <HotelDescription
      hotelId="1"
      hotelName="Casa"
      hotelDescription={{ content: 'Uma casa tranquila', locale: 'pt-PT', needTranslation: true }}
    />,
    { getDescriptionTranslation },
  );
  // The async `act` lets the promise of the translation settle before the next check; without it
  // the old text would still be on screen.
  const press = (link: string) => act(async () => fireEvent.press(screen.getByText(link)));

  await press('Translate');
  // This press met the rejected call: the original stays, and the link still says 'Translate', so
  // the next press can try again.
  expect(screen.getByText('Uma casa tranquila')).toBeVisible();
  await press('Translate');
  expect(getDescriptionTranslation).toHaveBeenLastCalledWith(
    expect.objectContaining({ entityId: '1', originalLocale: 'pt-PT', targetLocale: 'en-GB' }),
  );
  expect(screen.getByText('A quiet house')).toBeVisible();
  await press('See original');
  expect(screen.getByText('Uma casa tranquila')).toBeVisible();
  await press('Translate');
  expect(screen.getByText('A quiet house')).toBeVisible();
  // Three presses on 'Translate' but two calls, the failed one and the successful one: the last
  // press shows the translation that was kept.
  expect(getDescriptionTranslation).toHaveBeenCalledTimes(2);
});

test('a long description is cut until the traveller wants to see more', () => {
  const hotelDescription = { content: 'A quiet house above the river.' };
  show(<HotelDescription hotelId="1" hotelName="Casa" hotelDescription={hotelDescription} />);
  // The text is rendered twice: first the copy that the traveller reads, then one whose layout
  // tells the full height. The second may be hidden, hence the option, and the order matters for
  // the destructuring.
  const [shown, whole] = screen.getAllByText(/^A quiet house/, { includeHiddenElements: true });
  const isCut = () => shown!.props.numberOfLines !== undefined;
  // Nothing is laid out in a test, so the height has to be sent by hand.
  const measure = (height: number) => fireEvent(whole!, 'layout', { nativeEvent: { layout: { height } } });
  // 80 is low enough to need no button, 400 is too high; the limit lies somewhere between them.
  measure(80);
  expect(screen.queryByRole('button')).toBeNull();
  measure(400);
  expect(isCut()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'See more' }));
  expect(isCut()).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'See less' }));
  expect(isCut()).toBe(true);
});

// The view is 300 wide, so a row of 900 ends at an offset of 600: exactly 600 isn't past the end,
// 603 is. A row of 200 is narrower than the view and ends at 0, so there 3 is already a pull.
test.each([
  ['at its start', 0, 900, false],
  ['at its end', 600, 900, false],
  ['pulled', 603, 900, true],
  ['with few tiles', 0, 200, false],
  ['with few tiles, pulled', 3, 200, true],
])('the row of amenities %s', (_, x, width, expected) => {
  const scroll = {
    contentOffset: { x, y: 0 },
    contentSize: { width, height: 88 },
    layoutMeasurement: { width: 300, height: 88 },
  };
  expect(isPulledPastEnd(scroll as NativeScrollEvent)).toBe(expected);
});

test('the page of all amenities opens to who pulls the row past its end, not when it bounces there', () => {
  const open = jest.fn();
  show(<AmenitiesStrip amenities={[]} goToHotelAmenities={open} />);
  const row = screen.UNSAFE_getByType(ScrollView);
  // Only the horizontal values are given. The end is again at 900 - 300 = 600, so 500 is before it
  // and 620 past it.
  const scroll = (x: number) => ({
    nativeEvent: { contentOffset: { x }, contentSize: { width: 900 }, layoutMeasurement: { width: 300 } },
  });
  // The finger leaves the row at 500, and the row runs on to 620 by itself: that is a bounce and
  // opens nothing.
  fireEvent(row, 'scrollBeginDrag');
  fireEvent(row, 'scrollEndDrag', scroll(500));
  fireEvent.scroll(row, scroll(620));
  expect(open).not.toHaveBeenCalled();
  // Now the drag hasn't ended when the row reaches 620, so the same offset counts as a pull.
  fireEvent(row, 'scrollBeginDrag');
  fireEvent.scroll(row, scroll(620));
  expect(open).toHaveBeenCalledTimes(1);
});

// The limit is between 4.4 and 4.5, with 4.5 included. Of two location scores the later wins, even
// as a text and even when it is lower: 4.8, then '4.6', gives '4.6'.
test.each([
  ['praised', [category('location', 4.5)], '4.5'],
  ['just not praised', [category('location', 4.4)], undefined],
  ['rated twice: the later counts', [category('location', 4.8), category('location', '4.6')], '4.6'],
  ['not rated', [category('service', 5)], undefined],
  ['without categories', undefined, undefined],
])('the place of a hotel, %s', (_, categories, expected) => {
  expect(praisedLocation({ categories })).toBe(expected);
});

const policies = (...keys: string[]): HotelPolicy[] =>
  keys.map(key => ({ key, type: key, values: [{ content: '' }] }));
const notice = 'ImportantNoticeFromTheHotel';

// At most two rules are shown. A notice isn't among them and takes no place, but it makes 'See
// all' appear, just as a third rule does.
test.each([
  ['two rules', policies('Pets', 'Smoking'), ['Pets', 'Smoking'], false],
  ['two rules and a notice', policies('Pets', notice, 'Smoking'), ['Pets', 'Smoking'], true],
  ['more than two', policies('Pets', 'Smoking', 'Parties'), ['Pets', 'Smoking'], true],
  ['nothing but a notice', policies(notice), [], true],
])('of %s the first are shown', (_, content, shown, leadsOn) => {
  show(<GoodToKnowSection hotelPolicies={{ content }} goToHotelPolicies={() => undefined} />);
  // Compares the headers in order, so a notice that slipped in or a changed order would fail.
  expect(screen.queryAllByRole('header').map(({ props }) => props.children)).toEqual(shown);
  expect(screen.queryAllByText('See all')).toHaveLength(leadsOn ? 1 : 0);
});

test.each([
  ['once', false, null, true],
  ['not again', false, 'true', false],
  ['not where there are lists', true, null, false],
])('saving is explained %s', async (_, saveToListEnabled, stored, isShown) => {
  // What one row stores would be found by the next, so the storage is emptied first and filled
  // before the component renders and reads it.
  await AsyncStorage.clear();
  if (stored) await AsyncStorage.setItem('HotelDetailsSaveHotelOnboardingShown', stored);
  show(<SaveHotelOnboarding saveToListEnabled={saveToListEnabled} />);
  // Lets the reading of the storage finish; before that, a missing explanation would prove
  // nothing.
  await act(async () => {});
  expect(screen.queryAllByText('Save or share this hotel')).toHaveLength(isShown ? 1 : 0);
  // Without the explanation there is no 'Got it' to press.
  if (!isShown) return;
  await act(async () => fireEvent.press(screen.getByText('Got it')));
  expect(await AsyncStorage.getItem('HotelDetailsSaveHotelOnboardingShown')).toBe('true');
});
