/*
 * Opens the checkout screen with altered back end replies, lets fake time pass and compares which
 * questions were asked, which rate is chosen and what is on screen. Replies that concern the first
 * answer are set before `open`, since the first question goes out at once. The two counts from
 * `questions` tell which way the watch took: about the single rate or about the whole hotel.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { Provider } from 'react-redux';
import { listenForMiniEvents } from '@/analytics/testing';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { checkoutPageKey } from '@/platform/screenKeys';
import { updateCheckout } from '@/store/actions/checkout';
import { setDisablePrecheckFlag } from '@/store/actions/common';
import { setPrices } from '@/store/actions/prices';
import type { PrecheckPrices, Price, Prices, Rate, RateReference } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { getChosenRate, isPaidOnArrival } from '@/store/selectors/rates';
import { openDialog } from '@/testing/openDialog';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { pricesOf } from '@/testing/samples';
import { wait } from '@/testing/wait';
import { selectBookingModel } from '../../../payment/paymentSelectors';
import { AvailabilityAndPriceCheckOnCheckoutPage } from './AvailabilityAndPriceCheckOnCheckoutPage';

// `PriceWatch` uses both timers and `Date.now()`, so both have to be faked together. Months count
// from 0 here: 5 is June.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;

/**
 * The extra second lets the first answer be read, so each later `wait(MINUTE)` covers one more
 * question. `pop` is only recorded: the checkout stays mounted even after the traveller has left
 * it.
 */
const open = async () => {
  const pop = jest.spyOn(NavigationBridge, 'pop').mockReturnValue();
  const opened = await openScreen(checkoutPageKey);
  await wait(1000);
  return { ...opened, pop, rate: () => getChosenRate(opened.store.getState()) };
};

const answerRate = (change: (reply: PrecheckPrices) => PrecheckPrices) =>
  changeReplies('precheck', reply => change(reply as PrecheckPrices));

/** What the partner now asks for the room. */
const newPrice = (result: 'EXPENSIVE' | 'CHEAPER', rawTotal: number, href?: Partial<RateReference>) =>
  answerRate(({ rate }) => ({
    rate: {
      ...rate!,
      href: { ...rate!.href, ...href },
      price: { ...rate!.price, rawTotal, totalWithTaxes: `£${rawTotal}` },
    },
    priceCheck: { result },
  }));

/**
 * Rate questions first, whole-hotel questions second: `[2, 0]` means two about the rate and none
 * about the hotel.
 */
const questions = () => [asked('precheck').length, asked('prices').length];

test('the price is asked for at once and each minute, but not behind another page', async () => {
  const { turn, store } = await open();
  expect(questions()).toEqual([1, 0]);
  await wait(MINUTE);
  expect(questions()).toEqual([2, 0]);

  // In the background the timer is cleared, but the due time stays. It is four minutes past on
  // return, so the delay is clamped to 0 and the question follows at once.
  turn('background');
  await wait(5 * MINUTE);
  expect(questions()).toEqual([2, 0]);
  turn('foreground');
  await wait(100);
  expect(questions()).toEqual([3, 0]);

  // The next step has a watch of its own, which asks at once. As it isn't the first step's, even
  // its first question has the consistency check on, hence the fourth `true`.
  act(() => void store.dispatch(updateCheckout(1)));
  await wait(100);
  const consistency = asked('precheck').map(({ query }) => query.get('priceConsistencyCheck'));
  expect(consistency).toEqual(['false', 'true', 'true', 'true']);

  // "Book now", and back because the card was refused.
  act(() => void store.dispatch(setDisablePrecheckFlag(true)));
  // Five intervals pass without a question while the flag is set; the return to the foreground
  // then brings exactly one.
  await wait(5 * MINUTE);
  expect(questions()).toEqual([4, 0]);
  turn('background');
  turn('foreground');
  await wait(100);
  expect(questions()).toEqual([5, 0]);
});

test('a question whose answer nobody saw is asked again', async () => {
  const { turn } = await open();
  // Together with the second spent in `open` this makes 60,080 ms: the second question is out, but
  // its answer hasn't been read.
  await wait(MINUTE - 1000 + 80);
  turn('background');
  expect(asked('precheck').at(-1)?.signal?.aborted).toBe(true);
  // `ask` set the due time to 0 before it sent the aborted question, and only a read answer
  // changes that. So the third one goes out without another minute's wait.
  turn('foreground');
  await wait(100);
  expect(questions()).toEqual([3, 0]);
});

test.each([
  ['after a night in deep sleep, whose timers stood still', 8, 100],
  ['once the clock was set back', -8, MINUTE],
])('the price is asked for again %s', async (_, hours, pause) => {
  const { turn } = await open();
  turn('background');
  // Moves the clock without firing timers. Eight hours ahead, the due time is long past and the
  // delay is 0; eight hours back, it would be over eight hours and is cut to one minute.
  jest.setSystemTime(Date.now() + hours * 60 * MINUTE);
  turn('foreground');
  await wait(pause);
  expect(questions()).toEqual([2, 0]);
});

test('a watch that is set up anew, as when its file is saved, goes on asking', async () => {
  const { store, turn } = await open();
  turn('background');
  // Strict mode runs the effect, its cleanup and the effect again. The first timer is cleared
  // before it fires, so this watch asks once now and once a minute later; with the one from `open`
  // that makes three.
  render(
    <StrictMode>
      <Provider store={store}>
        <AvailabilityAndPriceCheckOnCheckoutPage isFirstStep onLeave={jest.fn()} screenIsInForeground>
          {null}
        </AvailabilityAndPriceCheckOnCheckoutPage>
      </Provider>
    </StrictMode>,
  );
  await wait(100);
  await wait(MINUTE);
  expect(questions()).toEqual([3, 0]);
});

test('a dearer price is reported, and decided about before anything else', async () => {
  const reports = listenForMiniEvents();
  newPrice('EXPENSIVE', 999);
  const { rate, pop } = await open();
  expect(JSON.stringify(reports())).toContain('"preCheckState":"PRICE_CHANGED"');
  expect(JSON.stringify(reports())).toContain('"priceCheckFailureType":"PRICE_UP"');
  expect(openDialog().title).toBe('The price has changed');
  // Until the traveller decides, the new price stays out of the store, and so off the page behind
  // the dialog.
  expect(screen.queryByText('£999')).toBeNull();
  // An outcome that needs a decision leaves no due time, so five minutes add no question. `goOn`
  // starts the interval again, which gives the second one below.
  await wait(5 * MINUTE);
  expect(questions()).toEqual([1, 0]);

  openDialog().press(0);
  await wait(100);
  expect([rate()?.price?.rawTotal, openDialog().title, pop.mock.calls]).toEqual([999, undefined, []]);
  expect(screen.getByText('£999')).toBeVisible();
  await wait(MINUTE);
  expect(questions()).toEqual([2, 0]);
});

test.each([undefined, {}, { rates: [{}] }])(
  'a dearer price is shown even if the partner says of the room only %j',
  async roomDetail => {
    answerRate(({ rate }) => ({
      rate: { ...rate!, roomDetail, price: { rawTotal: 990, rawTotalWithTaxes: 999 } },
      priceCheck: { result: 'EXPENSIVE' },
    }));
    // The reply has no formatted total, so the £999 below has to come from `rawTotalWithTaxes`,
    // not from the 990 of `rawTotal`.
    await open();
    expect(openDialog().title).toBe('The price has changed');
    openDialog().press(0);
    await wait(100);
    expect(screen.getByText('£999')).toBeVisible();
  },
);

test.each(['EXPENSIVE', 'CHEAPER'] as const)(
  'a room stays chosen whose rate is %s and has a new reference',
  async result => {
    // Under the new reference the old choice finds no rate in the replaced prices. `accept`
    // therefore has to choose the room again, or it would pass for sold out at the next answer.
    newPrice(result, 99, { rateRef: '48301:b' });
    const { rate } = await open();
    if (result === 'EXPENSIVE') openDialog().press(0);
    await wait(100);
    expect(rate()).toMatchObject({ href: { rateRef: '48301:b' }, roomDetail: expect.anything() });
    expect(openDialog().title).toBeUndefined();
    await wait(MINUTE);
    expect(questions()).toEqual([2, 0]);
  },
);

test('each new price is booked under the partner’s own reference, and the room is still paid on arrival', async () => {
  const { store, rate } = await open();
  const { partnerRef, roomRef, rateRef } = rate()!.href;
  const onArrival = { ...rate()!, href: { ...rate()!.href, paymentType: 'PayOnArrival' } };
  act(() => void store.dispatch(setPrices(pricesOf([onArrival]))));
  for (const rawTotal of [99, 88]) {
    // It doesn't say when the room is paid.
    const href = { partnerRef, roomRef, rateRef, partnerPrice: rawTotal, paymentType: null };
    const hrefHash = `hash of ${rawTotal}`;
    const bookingData = `data of ${rawTotal}`;
    const changed = { href, hrefHash, bookingData, price: { rawTotal } };
    changeReplies('precheck', () => ({ rate: changed, priceCheck: { result: 'CHEAPER' } }));
    await wait(MINUTE);
    // The booking takes the partner's reference as it came, with its null payment type, while the
    // chosen rate must still count as paid on arrival.
    const { href: bookedHref, hrefHash: bookedHash } = selectBookingModel(store.getState());
    expect([bookedHref, bookedHash, isPaidOnArrival(rate()!)]).toEqual([href, hrefHash, true]);
  }
  // Or it would tell the same news again.
  const given = asked('precheck').map(({ query }) => query.get('bookingData'));
  // A question carries the booking data known when it is sent. The second is sent before 99 is
  // known, the third before 88 is, so `data of 88` isn't among them yet.
  expect(given).toEqual([`data-${rateRef}`, `data-${rateRef}`, 'data of 99']);
});

test('or refused, back to the hotel with its new prices', async () => {
  newPrice('EXPENSIVE', 999);
  const { rate, pop } = await open();
  openDialog().press(1);
  // Refusing stores the new prices too, for the hotel's page, but sets no due time: the watch
  // stays silent although the mocked `pop` leaves it mounted.
  await wait(5 * MINUTE);
  expect([rate()?.price?.rawTotal, pop.mock.calls.length, questions()]).toEqual([999, 1, [1, 0]]);
});

// A drop needs no decision: the watch accepts the price itself, goes on asking and sets the flag
// for the news.
test('a cheaper price only needs telling, and the news can be closed', async () => {
  newPrice('CHEAPER', 9);
  await open();
  expect(openDialog().title).toBeUndefined();
  expect(screen.getByText('Good news: the price has just dropped.')).toBeOnTheScreen();
  expect(screen.getByText('£9')).toBeVisible();
  fireEvent.press(screen.getByTestId('close'));
  expect(screen.queryByText('Good news: the price has just dropped.')).toBeNull();
});

test.each<['EXPENSIVE' | 'CHEAPER', Price | undefined, string | undefined, boolean, unknown]>([
  ['EXPENSIVE', { rawTotal: 999 }, 'The price has changed', false, 999],
  ['CHEAPER', { rawTotal: 9 }, undefined, true, 9],
  ['CHEAPER', undefined, undefined, false, expect.any(Number)],
])('%s without a price: the hotel’s own prices say %j', async (result, price, title, isGoodNews, total) => {
  // An answer that names the rate but no price leaves the price open, so the whole hotel is asked
  // right after: one question of each kind.
  answerRate(({ rate }) => ({ rate: { ...rate!, price: undefined }, priceCheck: { result } }));
  // The reviver puts the price on every rate of the reply, so the chosen one has it whichever it
  // is. With `undefined` the rates have no price at all, and the old total stays.
  changeReplies('prices', prices =>
    JSON.parse(JSON.stringify(prices), (key, value) =>
      key === 'rates' ? value.map((rate: Rate) => ({ ...rate, price })) : value,
    ),
  );
  const { rate } = await open();
  expect([questions(), openDialog().title]).toEqual([[1, 1], title]);
  if (title) openDialog().press(0);
  expect(screen.queryAllByText('Good news: the price has just dropped.')).toHaveLength(isGoodNews ? 1 : 0);
  // What the partner has said about the room stays.
  expect(rate()).toMatchObject({ price: { rawTotal: total }, roomDetail: expect.anything() });
});

test.each<[string, object, (prices: Prices) => Prices, string]>([
  ['others are left', {}, prices => prices, 'This room has just sold out'],
  ['others are left', { rate: {} }, prices => prices, 'This room has just sold out'],
  ['nothing is left', {}, () => ({ metaInfo: null, roomTypes: [] }), 'This hotel has just sold out'],
])('a room that the partner no longer has, and %s (%j)', async (_, answer, change, title) => {
  // Neither an empty answer nor an empty rate passes `isRate`. In the first two rows the hotel's
  // prices still list the room, yet it counts as sold out, because the partner's word goes first.
  answerRate(() => answer);
  changeReplies('prices', prices => change(prices as Prices));
  const { pop, rate, store } = await open();
  expect([questions(), openDialog().title]).toEqual([[1, 1], title]);
  expect(asked('prices')[0]?.query.get('ignoreCache')).toBe('true');

  // Kept for a comparison by identity. A lost room brings new prices and ends the choice; a lost
  // hotel brings none, so the store keeps the very same list and the chosen rate.
  const before = selectRoomTypes(store.getState());
  openDialog().press(0);
  await wait(100);
  expect(pop).toHaveBeenCalledTimes(1);
  const isKept = selectRoomTypes(store.getState()) === before;
  expect([rate() === null, isKept]).toEqual(title.includes('room') ? [true, false] : [false, true]);
});

// The rate is gone, but the hotel question that should confirm it fails. What was left open counts
// for that question alone, so a minute later the rate itself is asked about again: `[2, 1]`.
test('that a room was gone once doesn’t count against newer prices', async () => {
  answerRate(() => ({}));
  changeReplies('prices', () => {
    throw new Error('The connection was lost');
  });
  await open();
  answerRate(reply => reply);
  changeReplies('prices', prices => prices);
  await wait(MINUTE);
  expect([questions(), openDialog().title]).toEqual([[2, 1], undefined]);
});

// The switch-off is remembered by the watch: the first answer leads straight to a hotel question,
// and a minute later the hotel is asked again without trying the rate.
test('a back end without checks of single rates is asked for all', async () => {
  answerRate(() => ({ preCheckDisabled: true }));
  await open();
  expect(questions()).toEqual([1, 1]);
  await wait(MINUTE);
  expect(questions()).toEqual([1, 2]);
});

test('a failure is reported once, and the next question follows', async () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  changeReplies('precheck', () => {
    throw new Error('The connection was lost');
  });
  await open();
  // Typing renders the page again, which must not report the same failure twice.
  fireEvent.changeText(screen.getByLabelText('First name'), 'Mary');
  const reports = () => log.mock.calls.filter(([name]) => name === 'CheckAvailAndPriceError').length;
  expect(reports()).toBe(1);
  await wait(MINUTE);
  // A failed question is followed by the next after the usual interval, and by no hotel question.
  expect([reports(), questions()]).toEqual([2, [2, 0]]);
});
