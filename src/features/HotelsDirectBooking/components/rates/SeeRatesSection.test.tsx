/*
 * Drives the section through a test store and checks what a traveller sees and where each press
 * leads. `show` mounts the page and hands back the means to load, fail and recover prices on that
 * same mounted page. Whatever leaves the section is caught by spies: addresses opened, alerts, the
 * way back and analytics events. The sample offers work together by `partnerId`: the cheapest
 * price names a partner, and the expected logo or address follows from the offer with the same id.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Image, Linking } from 'react-native';
import { Provider } from 'react-redux';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { PageInFront } from '@/shared/kit/pageInFront';
import {
  clearPricesError,
  setPrices,
  setPricesError,
  setPricesFinishedLoading,
} from '@/store/actions/prices';
import type { Prices, RateItem } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { pricesOf, rateOf } from '@/testing/samples';
import { KnownFromList } from './knownFromList';
import { SeeRatesSection } from './SeeRatesSection';

const bookedHere = pricesOf([rateOf({ partner: { partnerId: 'd_ni', name: 'Nido', logo: 'nido.png' } })]);

const partnerOffer: RateItem = {
  partnerId: 'm_ov',
  partnerName: 'Overnight',
  partnerLogo: 'overnight.png',
  deeplink: 'http://overnight.example/rooms',
  price: '£99',
  rawPrice: 99,
};

const dearerOffer: RateItem = {
  partnerId: 'm_kp',
  partnerName: 'Keypost',
  partnerLogo: 'keypost.png',
  deeplink: 'https://keypost.example/rooms',
  price: '£120',
  rawPrice: 120,
};

/**
 * A partner's offer is the best one unless `some` says otherwise. The spread replaces whole fields
 * and doesn't merge within them: a case that passes its own `metaInfo` loses `ratesCta` as well,
 * which is why its button reads "View details".
 */
const prices = (some: Prices): Prices => ({
  cheapestPrice: { price: '£99', rawPrice: 99, rawLowestPrice: 99, partnerId: 'm_ov', funnelType: 'meta' },
  metaInfo: { rates: [partnerOffer], ratesCta: 'View deal' },
  ...some,
});
/**
 * £90 booked in the app beats Overnight's £99, which stays in `metaInfo`. The case that empties
 * `roomTypes` depends on that leftover offer: it is where the button then leads.
 */
const cheapestHere = prices({
  ...bookedHere,
  cheapestPrice: { price: '£90', rawPrice: 90, partnerId: 'd_ni', funnelType: 'dbook' },
});

/**
 * Without `loaded` nothing is dispatched, so the section begins in the state of waiting for
 * prices.
 */
const show = (loaded?: Prices) => {
  const store = createTestStore();
  const scrollToAnchor = jest.fn();
  // A function, so that the page can be rendered again with another `isInFront` over the same
  // store. The list's price of 100 from `m_ov` is what the discrepancy events are measured
  // against.
  const page = (isInFront = true) => (
    <Provider store={store}>
      <PageInFront value={isInFront}>
        <KnownFromList value={{ dayViewPrice: 100, dayViewCheapestOfferPartnerId: 'm_ov' }}>
          <SeeRatesSection
            hotelName="Casa do Miradouro"
            newLegalDisclaimerEnable={false}
            goToHotelRates={jest.fn()}
            scrollToAnchor={scrollToAnchor}
            setMetaPriceConsistency={jest.fn()}
          />
        </KnownFromList>
      </PageInFront>
    </Provider>
  );
  render(page());
  const load = (next: Prices) =>
    act(() => {
      // An error left from an earlier `fail` would otherwise stand beside the new prices. The
      // finished flag is needed too: without it a reply that holds no price would count as still
      // awaited.
      store.dispatch(clearPricesError());
      store.dispatch(setPrices(next));
      store.dispatch(setPricesFinishedLoading(true));
    });
  if (loaded) load(loaded);
  return {
    load,
    fail: () => act(() => void store.dispatch(setPricesError('The connection was lost'))),
    recover: () => act(() => void store.dispatch(clearPricesError())),
    setInFront: (isInFront: boolean) => screen.rerender(page(isInFront)),
    scrollToAnchor,
  };
};

/**
 * To be called before the press, since it puts the spies in place; the function it returns is
 * called after the press and reads what they caught.
 */
const openedAddresses = () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(NativeLinks, 'openUrl').mockReturnValue();
  return async () => {
    // `canOpenURL` answers with a promise, so an address is opened only after the press has
    // returned. This empty `act` lets that settle; read at once, the list could still be empty.
    await act(async () => {});
    return open.mock.calls.map(([address]) => address);
  };
};

/**
 * The deeplink of `partnerOffer` begins with http, and the same address is expected to open with
 * https.
 */
const atPartner = 'https://overnight.example/rooms';

// Each row gives the prices, the text its button must have, and where the press leads. In the
// third, Keypost's £120 comes first, but the cheapest price names `m_ov`, so Overnight's address
// is expected.
test.each<[string, Prices, string, { opens: string[]; scrolls: boolean }]>([
  ['booked here', cheapestHere, 'View details', { opens: [], scrolls: true }],
  ['a partner’s', prices(bookedHere), 'View deal', { opens: [atPartner], scrolls: false }],
  [
    'a partner’s that comes second, without a text for the button',
    prices({ metaInfo: { rates: [dearerOffer, partnerOffer] } }),
    'View details',
    { opens: [atPartner], scrolls: false },
  ],
  [
    'booked here by its name, but there are no rooms',
    { ...cheapestHere, roomTypes: [] },
    'View deal',
    { opens: [atPartner], scrolls: false },
  ],
])('the best offer is %s: where its button leads', async (_, loaded, title, { opens, scrolls }) => {
  const opened = openedAddresses();
  const { scrollToAnchor } = show(loaded);
  fireEvent.press(screen.getByRole('button', { name: title }));
  expect(await opened()).toEqual(opens);
  expect(scrollToAnchor.mock.calls).toEqual(scrolls ? [['availableDeals']] : []);
});

// The third row has 99.4 as its cheapest price and 99 in the offer. No offer matches by partner
// and amount, so the match by partner alone must find Overnight before the first offer, Keypost,
// is fallen back on.
test.each<[string, Prices, string[]]>([
  ['a partner’s offer', prices({}), ['Overnight']],
  ['one that comes second', prices({ metaInfo: { rates: [dearerOffer, partnerOffer] } }), ['Overnight']],
  [
    'one that comes second, without its pence',
    prices({
      cheapestPrice: { price: '£99.40', rawPrice: 99.4, partnerId: 'm_ov', funnelType: 'meta' },
      metaInfo: { rates: [dearerOffer, partnerOffer] },
    }),
    ['Overnight'],
  ],
  ['the hotel’s own', prices({ metaInfo: { rates: [{ ...partnerOffer, isShowHotelName: true }] } }), []],
  [
    'one booked here, beside the hotel’s own',
    { ...cheapestHere, metaInfo: { rates: [{ ...partnerOffer, isShowHotelName: true }] } },
    ['Nido'],
  ],
])('%s: who makes it', (_, loaded, logos) => {
  show(loaded);
  // A logo is labelled with its partner's name. Where no logo is expected, the hotel's name must
  // stand there exactly once instead.
  expect(screen.UNSAFE_queryAllByType(Image).map(image => image.props.accessibilityLabel)).toEqual(logos);
  expect(screen.queryAllByText('Casa do Miradouro')).toHaveLength(logos.length === 0 ? 1 : 0);
});

test('popular offers lead to their partner, to the rooms, or nowhere without a price', async () => {
  const opened = openedAddresses();
  const { scrollToAnchor } = show(
    prices({
      mostPopularRates: [
        partnerOffer,
        { partnerId: 'd_ni', partnerName: 'Nido', price: '£105', rawPrice: 105, funnelType: 'dbook' },
        { ...partnerOffer, partnerName: 'Keypost', price: '', rawPrice: 0 },
      ],
    }),
  );
  // A button is named by partner and amount, so the one without a price is just "Keypost". It
  // carries the same deeplink as the first: a single opened address proves that pressing it did
  // nothing.
  for (const name of ['Overnight, £99', 'Nido, £105', 'Keypost'])
    fireEvent.press(screen.getByRole('button', { name }));
  expect(await opened()).toEqual([atPartner]);
  expect(scrollToAnchor).toHaveBeenCalledTimes(1);
});

describe('prices that fail', () => {
  const spies = () => ({
    alert: jest.spyOn(Alert, 'alert').mockReturnValue(),
    pop: jest.spyOn(NavigationBridge, 'pop'),
  });

  it('can be asked for again, and end the visit only if the traveller wants that', () => {
    const { alert, pop } = spies();
    const { fail } = show();
    fail();
    expect(screen.getByText('Looking for the best prices')).toBeVisible();
    // The third argument of `Alert.alert` holds the buttons, here the way back first and the new
    // attempt second.
    const [goBack, tryAgain] = alert.mock.calls[0]![2]!;
    act(() => tryAgain!.onPress!());
    expect(pop).not.toHaveBeenCalled();
    // Asking anew ends the failure, so that the next one is told, too.
    fail();
    expect(alert).toHaveBeenCalledTimes(2);
    goBack!.onPress!();
    expect(pop).toHaveBeenCalled();
  });

  it('leave those on show when they are newer ones, which is told once and only to who sees the page', () => {
    const { alert } = spies();
    const { setInFront, fail, recover } = show(prices({}));
    setInFront(false);
    fail();
    expect(alert).not.toHaveBeenCalled();
    setInFront(true);
    recover();
    fail();
    // The prices fail twice in this test, once while the page is behind another, yet a single
    // alert is expected over all of it.
    expect(alert).toHaveBeenCalledTimes(1);
    // With prices on show the first button merely closes the alert; it doesn't end the visit.
    expect(alert.mock.calls[0]![2]![0]!.onPress).toBeUndefined();
    expect(screen.getByText('£99')).toBeVisible();
  });
});

test('the first price is reported once, its difference to the list’s before', () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const { load } = show(cheapestHere);
  load(prices({ ...bookedHere, cheapestPrice: { price: '£120', rawPrice: 120 } }));
  // Other background events are filtered out, and the order of the rest counts. The list had 100
  // and the details have 90, hence `cheaperdetails`; the second load, at £120, must add nothing.
  expect(log.mock.calls.map(([name]) => name).filter(name => /discrepancy|prices_loaded/.test(name))).toEqual(
    [
      'user_discrepancy.cheaperdetails',
      'partner_discrepancy.cheaperdetails',
      'hotels_app_prices_loaded_dbooktrue',
    ],
  );
});
