/*
 * Tests three requests for a hotel's rates: the load that fills the shown prices, a check of all
 * rates and a check of the chosen one. The assertions look at the arguments sent and the state
 * left behind. Both checks keep their replies in `checkPricesAndAvailability`, beside the shown
 * prices; the check of one rate also carries the partner's news into those.
 */
import type { PrecheckPrices } from '@/store/model/prices';
import type { SomeState } from '@/store/testing';
import { culture, pricesOf, rateOf } from '@/testing/samples';
import { RequestCanceller } from '../RequestCanceller';
import { answering, createStoreWithClient, failing } from '../testing';
import { checkAvailAndChange, checkRateAvailAndChange, getPrices } from './prices';

const request = { ...culture, hotelId: '1' };
const headers = { 'x-gateway-servedby': 'gateway-7', 'x-user-ip': '10.0.0.1' };

test('a prices reply also names the search, the gateway and the address that the traveller comes from', async () => {
  const data = { searchId: 's2', correlationId: 'c2' };
  const client = { getPrices: answering(data, headers) };
  const store = createStoreWithClient(
    { searchId: 's1', dayViewCheapestOfferRateId: 'r1', hotelPrices: { error: true } },
    client,
  );
  await store.dispatch(getPrices(request, true, 'c1'));
  const noHost = { host: null, setTime: null };
  // The undefined is the cancel token, which this load doesn't pass. Of the two flags the first is
  // `ignoreCache` and the second is fixed in the code. The gateway is the one known before the
  // request, not the one that the reply names.
  expect(client.getPrices).toHaveBeenCalledWith(request, 's1', 'r1', undefined, noHost, true, true, 'c1');
  expect(store.getState()).toMatchObject({
    searchId: 's2',
    correlationId: 'c2',
    userIp: '10.0.0.1',
    gatewayServedBy: { host: 'gateway-7' },
    hotelPrices: { error: false, finishedLoading: true, prices: data },
  });
});

test('rates that can’t be booked are left out, and the others are whole', async () => {
  const bookable = rateOf({ priceIncludes: [{ name: 'Wifi' }] });
  // Of four rates three stay. The one without `href` goes, a `priceIncludes` that isn't a list is
  // dropped from its rate, and a bare raw total of 1234.5 gets its written form. The group without
  // rates disappears, but a room type without groups stays as it is.
  const rates = [
    { ...bookable, href: undefined },
    bookable,
    { ...bookable, priceIncludes: 'Wifi' },
    { ...bookable, price: { rawTotalWithTaxes: 1234.5 } },
  ];
  const data = { roomTypes: [{ id: 'r', rateGroups: [{ rates }, {}] }, { id: 'bare' }] };
  const store = createStoreWithClient({}, { getPrices: answering(data) });
  await store.dispatch(getPrices(request));
  const price = { rawTotalWithTaxes: 1234.5, totalWithTaxes: '£1,234.50' };
  const whole = [bookable, { ...bookable, priceIncludes: undefined }, { ...bookable, price }];
  expect(store.getState().hotelPrices.prices.roomTypes).toEqual([
    { id: 'r', rateGroups: [{ commendatoryValues: [], rates: whole }] },
    { id: 'bare' },
  ]);
});

test('prices for a new search are asked for without the id of the old one', async () => {
  const client = { getPrices: failing() };
  const store = createStoreWithClient({ searchId: 's1' }, client);
  // `clearSearchId` resets the stored id among the start actions, before the arguments of the
  // request are read from the store.
  await store.dispatch(getPrices(request, false, 'c1', true));
  expect(client.getPrices.mock.calls[0]?.[1]).toBe('');
  expect(store.getState().hotelPrices.errorMessage).toBe('Prices endpoint error');
});

const rate = rateOf({ partner: { partnerId: 'p', name: '' } });
const { href } = rate;
const shown: SomeState = {
  queryParameters: { checkinDate: '2027-06-12', adults: 2, entityId: '9' },
  selectedRoomRateIds: { partnerId: 'p', roomId: 'r', rateId: '1' },
  hotelPrices: { prices: pricesOf([rate]) },
};

test.each<[string, SomeState]>([
  ['no prices', { ...shown, hotelPrices: {} }],
  ['no stay', { ...shown, queryParameters: {} }],
])('with %s on show there is nothing to check', async (_, state) => {
  const client = { getPrices: answering({}), getPrecheck: answering({}) };
  const store = createStoreWithClient(state, client);
  await store.dispatch(checkAvailAndChange(request, new RequestCanceller()));
  await store.dispatch(checkRateAvailAndChange(request, new RequestCanceller()));
  expect(client.getPrices).not.toHaveBeenCalled();
  expect(client.getPrecheck).not.toHaveBeenCalled();
});

test('a check of all prices repeats the shown stay and leaves the shown prices alone', async () => {
  const client = { getPrices: answering({ searchId: 's2' }, headers) };
  const store = createStoreWithClient(shown, client);
  await store.dispatch(checkAvailAndChange(request, new RequestCanceller()));
  // The stay comes from the store and the request is laid over it, so a field in both takes the
  // request's value.
  expect(client.getPrices.mock.calls[0]?.[0]).toEqual({ ...shown.queryParameters, ...request });
  // This check dispatches neither the search id nor the gateway, although the reply has both; 's2'
  // goes to the store only within the kept reply.
  expect(store.getState()).toMatchObject({
    ...shown,
    searchId: {},
    gatewayServedBy: { host: null },
    checkPricesAndAvailability: { hotelPrices: { searchId: 's2' } },
  });
});

const precheck = async (reply: PrecheckPrices) => {
  const client = { getPrecheck: answering(reply) };
  const store = createStoreWithClient(shown, client);
  await store.dispatch(checkRateAvailAndChange({ ...request, rateId: '1' }, new RequestCanceller()));
  const { hotelPrices, checkPricesAndAvailability } = store.getState();
  return {
    asked: client.getPrecheck.mock.calls[0]?.[0],
    rate: hotelPrices.prices.roomTypes?.[0]?.rateGroups?.[0]?.rates[0],
    check: checkPricesAndAvailability,
  };
};

test("the partner's answer about the chosen rate reaches the shown prices", async () => {
  const reply = { rate: { href, roomDetail: { name: 'Double' }, policyChange: 'BAD' } };
  const { asked, rate: updated, check } = await precheck(reply);
  // The partner comes from the selection, the date and the guests from the shown stay. `entityId`
  // isn't among the fields picked from that stay, so '9' is absent.
  expect(asked).toEqual({
    ...request,
    partnerId: 'p',
    rateId: '1',
    checkinDate: '2027-06-12',
    adults: 2,
    funnelStage: 'checkout',
  });
  expect(updated).toMatchObject({ ...rate, roomDetail: { name: 'Double' } });
  // The policy change is stored in lower case, while the kept reply still says 'BAD'.
  expect(check).toMatchObject({ error: false, precheckPrices: reply, policyChanged: 'bad' });
});

test('what the partner says about the room reaches the rate that was asked for, even under a new reference', async () => {
  // `refreshRate` swaps the partner's new reference '2' for the `href` of the chosen rate before
  // it merges, so the shown rate gets the room's name and keeps its own reference.
  const reply = { rate: { href: { ...href, rateRef: '2' }, roomDetail: { name: 'Double' } } };
  expect((await precheck(reply)).rate).toEqual({ ...rate, roomDetail: { name: 'Double' } });
});
