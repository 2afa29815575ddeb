/*
 * Follows a rate from its Select button to the checkout, in the app or on the web, and checks what
 * happens when newer prices arrive in between. Most tests draw the whole details page with open,
 * press what a traveller would press and let time pass with wait. They then look at the pages
 * pushed over the bridge, the requests that were asked and the store. The last group needs no
 * screen: it hands a small state and a rate straight to the functions of webCheckout.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Alert, Modal } from 'react-native';
import type { HotelDetailsOpening } from '@/app/payloads';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { checkoutPageKey, hotelDetailsPageKey } from '@/platform/screenKeys';
import { setPrices } from '@/store/actions/prices';
import type { Rate } from '@/store/model/prices';
import { getChosenRate } from '@/store/selectors/rates';
import { type SomeState, stateOf } from '@/store/testing';
import { asked, openScreen } from '@/testing/openScreen';
import { rateOf } from '@/testing/samples';
import { wait } from '@/testing/wait';
import { openDBookWebCheckout, webCheckoutAddress } from './webCheckout';

// Months count from 0, so this is noon on 1 June 2030 and the stay in June that the tests ask for
// lies ahead.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const pushedPages = () => {
  // The mock keeps the push from reaching the host. Call this before anything is pressed; the
  // function it returns reads the calls afresh, so it is used after the presses.
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  return () => push.mock.calls.map(([page]) => page);
};

const queryOf = (address: string) => Object.fromEntries(new URL(address).searchParams);

const open = async (guests: HotelDetailsOpening = {}, flags: Record<string, boolean> = {}) => {
  // The guests are spread last, so a test can replace any of these defaults. The default stay is
  // two nights.
  const link = { hotelid: '27544008017', checkindate: '2030-06-12', checkoutdate: '2030-06-14', ...guests };
  const { store } = await openScreen(hotelDetailsPageKey, link, flags);
  await wait(2000);
  return store;
};

describe('in the app', () => {
  // Each row names the way to a rate, the room and total that must end up chosen, and the steps
  // that bring its button on screen.
  test.each<[string, string, () => Promise<void>]>([
    ['on its card', 'Classic double, £148', async () => {}],
    [
      'in its details',
      'Classic double, £148',
      async () => fireEvent.press(screen.getAllByText('View details').at(-1)!),
    ],
    [
      'among the others of its group',
      'Classic double, £154',
      async () => {
        fireEvent.press(screen.getAllByText(/^View more/)[0]!);
        await wait(500);
      },
    ],
    [
      'in another room, where its price is explained',
      'Twin room, £138',
      async () => {
        fireEvent.press(screen.getByRole('button', { name: /^Twin room/ }));
        fireEvent.press(screen.getAllByHintText('Price breakdown').at(-1)!);
        expect(screen.getByText('Taxes and fees')).toBeVisible();
      },
    ],
  ])('a rate that is chosen %s opens its checkout, once', async (_, choice, find) => {
    const pushed = pushedPages();
    const store = await open();
    await find();
    // The last Select button is the one wanted: what a row has opened is drawn after the cards of
    // the page.
    const button = screen.getAllByRole('button', { name: 'Select' }).at(-1)!;
    // Pressed twice with no time in between, as by a double tap. One pushed page and one request
    // must come of it.
    fireEvent.press(button);
    fireEvent.press(button);
    await wait(2000);

    expect(pushed()).toEqual([checkoutPageKey]);
    // openCheckout creates the redirect id. The store, the request and the checkout's data must
    // all carry the same one, or the form couldn't be matched with the redirect.
    const { redirect, checkoutData } = store.getState();
    expect(asked('partners').map(({ query }) => Object.fromEntries(query))).toMatchObject([
      {
        hotelId: '27544008017',
        checkin: '2030-06-12',
        adults: '2',
        redirectId: redirect.id,
        requestId: 'request-27544008017',
        paymentCode: 'PREPAID',
      },
    ]);
    expect(checkoutData.redirectId).toBe(redirect.id);
    // The checkout finds its rate through the refs in the store, so this shows that the right one
    // was stored, not just that some checkout opened.
    const rate = getChosenRate(store.getState());
    expect(`${rate?.roomName}, ${rate?.price?.total}`).toBe(choice);
  });

  it('opens the checkout on the web for the stay, guests and price on show, where the host wants that', async () => {
    const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
    // The flag sends startDBook down its web branch, and the price per night makes the address
    // carry a nightly amount.
    await open(
      { guests: '3', rooms: '2', childrenAges: '4,7', priceRepresentation: 'PRICE_PER_NIGHT' },
      { HotelsDBookInWebViewEnabled: true },
    );
    fireEvent.press(screen.getAllByRole('button', { name: 'Select' })[0]!);
    await wait(2000);
    const [page, properties] = push.mock.calls[0]!;
    expect(page).toBe('web');
    const query = queryOf((properties as { url: string }).url);
    expect(query).toMatchObject({
      checkin: '2030-06-12',
      checkout: '2030-06-14',
      adults: '3',
      rooms: '2',
      children_ages: '4,7',
    });
    const [price] = screen.getAllByHintText('Price breakdown');
    // The first price on the page belongs to the rate whose button was pressed. The amount in the
    // address must be the one the traveller saw there.
    expect(within(price!).getByText(`£${query.priceAmount}`)).toBeVisible();
    // Only the checkout in the app asks for the partner's configuration.
    expect(asked('partners')).toEqual([]);
  });

  test.each<[string, () => void]>([
    ['Android’s button', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
    ['their own button', () => fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1)!)],
  ])('%s leads back from the details of one of the others, then from their list', async (_, press) => {
    await open();
    fireEvent.press(screen.getAllByText(/^View more/)[0]!);
    await wait(500);
    fireEvent.press(screen.getAllByText('View details').at(-1)!);
    await wait(500);
    expect(screen.getByText('£154 total')).toBeVisible();
    // Which of the two sheets is open, read from its header. Going back once must leave the list,
    // and twice nothing.
    const titles = () =>
      ['More choices', 'About this rate'].filter(name => screen.queryByRole('header', { name }));
    const goBack = async () => {
      press();
      await wait(500);
    };
    await goBack();
    expect(titles()).toEqual(['More choices']);
    await goBack();
    expect(titles()).toEqual([]);
  });
});

describe('newer prices that arrive while the details of a rate are open', () => {
  // The change returns a list for each rate, which flatMap joins: one element replaces the rate,
  // an empty list removes it.
  const openDetails = async (change: (rate: Rate) => Rate[]) => {
    const store = await open();
    fireEvent.press(screen.getAllByText('View details').at(-1)!);
    const { prices } = store.getState().hotelPrices;
    const roomTypes = prices.roomTypes?.map(roomType => ({
      ...roomType,
      rateGroups: roomType.rateGroups?.map(group => ({ ...group, rates: group.rates.flatMap(change) })),
    }));
    // Within act the open details are redrawn before the button is looked up. The void keeps the
    // result of dispatch from being returned to act.
    act(() => void store.dispatch(setPrices({ ...prices, roomTypes })));
    return screen.getAllByRole('button', { name: 'Select' }).at(-1)!;
  };

  it('are shown there, and booked', async () => {
    const select = await openDetails(rate => [{ ...rate, price: { total: '£999', rawTotal: 999 } }]);
    expect(screen.getByText('£999 total')).toBeTruthy();
    fireEvent.press(select);
    await wait(2000);
    // The amount is the rawTotal of the rate that startDBook looked up anew; the rate as first
    // drawn would give the old total.
    expect(asked('partners').map(({ query }) => query.get('amount'))).toEqual(['999']);
  });

  it('may lack it: then that is told', async () => {
    const pushed = pushedPages();
    const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
    // With every rate gone getNewestRate finds nothing, so startDBook shows the alert and returns
    // before any report or checkout. That happens during the press itself, hence no wait.
    fireEvent.press(await openDetails(() => []));
    expect(alert.mock.calls[0]?.[0]).toBe('This room has just sold out');
    expect(pushed()).toEqual([]);
  });
});

describe('on the web', () => {
  // Over the three nights from 12 to 15 June the total is rounded to 301, divided into 100.33 and
  // rounded up to 101. The & and = in bookingData would split the query if they weren't escaped.
  const rate = rateOf({
    href: { partnerRef: 'd_ni', roomRef: 'r1', rateRef: 'flex' },
    price: { rawTotal: 301.4 },
    bookingData: 'a&b=c',
    trackingId: 't',
  });
  const state = (query: SomeState['queryParameters'] = {}, nightType: 'per' | 'total' = 'per') =>
    stateOf({
      queryParameters: { hotelId: '7', checkinDate: '2030-06-12', checkoutDate: '2030-06-15', ...query },
      filters: { price_buckets: { type: 'price_buckets', ids: [], nightType } },
    });

  // Each row adds to the rate and to the query, and lists only the parameters it is about. A rate
  // without a paymentCode still sends the parameter, empty.
  test.each<[string, Partial<Rate>, SomeState['queryParameters'], 'per' | 'total', object]>([
    ['a night in whole amounts', {}, {}, 'per', { priceAmount: '101', bookingData: 'a&b=c' }],
    ['the whole stay as it is', {}, {}, 'total', { priceAmount: '301.4', paymentCode: '' }],
    [
      'children and groups',
      { paymentCode: 'A/B' },
      { childrenAges: '4,7', closedUserGroups: ['1', '2'], market: 'uk' },
      'per',
      { children_ages: '4,7', cugOverride: '1,2', market: 'UK', paymentCode: 'A/B' },
    ],
  ])('the address tells %s', (_, more, query, nightType, expected) => {
    const address = webCheckoutAddress(state(query, nightType), { ...rate, ...more });
    expect(new URL(address).pathname).toBe('/hotels/book/7/d_ni/checkout/r1/flex');
    expect(queryOf(address)).toMatchObject(expected);
  });

  it('opens nothing for an id that leads elsewhere', async () => {
    const pushed = pushedPages();
    // As a path segment ".." would climb out of the hotel's address, so webCheckoutAddress throws
    // and nothing is pushed. The second call, with an ordinary id, shows that the same rate does
    // open otherwise.
    await openDBookWebCheckout(state({ hotelId: '..' }), rate);
    expect(pushed()).toEqual([]);
    await openDBookWebCheckout(state(), rate);
    expect(pushed()).toEqual(['web']);
  });
});
