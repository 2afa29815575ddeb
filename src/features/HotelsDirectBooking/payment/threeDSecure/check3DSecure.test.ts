/*
 * Runs the bank's check against a mocked card bridge and back end, and compares three things:
 * whether it counts as checked, which outcomes were reported and what was saved. `check` sets up a
 * check that succeeds, and each case changes only what it is about. Two further groups look at
 * what the bank is given: the amount, and the traveller's phone, name and address.
 */
import { listenForMiniEvents } from '@/analytics/testing';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import type { HotelsClient } from '@/services/createHotelsClient';
import { answering, failing } from '@/services/testing';
import type { PrecheckPrices, RateReference } from '@/store/model/prices';
import { stateOf } from '@/store/testing';
import { buildVerificationBillingAddress, check3DSecure, toVerificationPhone } from './check3DSecure';

const binData = { countryOfIssuance: 'PRT', debit: 'No', commercial: 'No' };
const payment = { storedToken: 'token-1', countryOfIssuance: 'PRT', cardDetail: { nonce: 'old', binData } };
const preAuth = (enabled: boolean) => answering({ data: { '3ds2': { enabled } } });

interface Situation {
  country?: string;
  calls?: Partial<Record<keyof HotelsClient, unknown>>;
  version?: string;
  found?: object;
  href?: RateReference;
  precheckPrices?: PrecheckPrices;
}

/**
 * The defaults describe a success: a known country, a bank that takes part, version "2.1.0" and a
 * confirmed traveller. A case may replace any client call through `calls`.
 */
const check = async (situation: Situation) => {
  const { country = 'PRT', calls = {}, version = '2.1.0', found = {}, href, precheckPrices } = situation;
  const events = listenForMiniEvents();
  jest
    .spyOn(BraintreeBridge, 'performVerification')
    .mockResolvedValue({ threeDSecureInfo: { threeDSecureVersion: version } });
  jest.spyOn(BraintreeBridge, 'continuePerformVerification').mockResolvedValue({
    nonce: 'verified',
    threeDSecureInfo: { wasVerified: true, paresStatus: 'Y', ...found },
  });
  // Kept by name so that its requests can be read afterwards. A case that brings its own
  // `saveNonce` leaves this one uncalled.
  const saveNonce = answering({});
  const client = {
    threeDSPreAuth: preAuth(true),
    tokenToNonce: answering({ data: { nonce: 'fresh' } }),
    saveNonce,
    ...calls,
  } as unknown as HotelsClient;
  const specs = { payment: { ...payment, countryOfIssuance: country } };
  const state = stateOf({
    config: { environment: 'test' },
    checkPricesAndAvailability: { precheckPrices: precheckPrices ?? {} },
  });
  const isChecked = await check3DSecure(client, { specs, href }, 'd_sl', 'b1', state);
  // Shortens each event to its status and step, such as "SUCCESS SC_3DS_STORE_TOKEN".
  const told = events().map(([, event]) => {
    const { status, failedStep } = (event as { scThreeds2BookingRedirect: Record<string, string> })
      .scThreeds2BookingRedirect;
    return `${status?.replace('THREEDS_BOOKING_REDIRECT_', '')} ${failedStep ?? ''}`.trim();
  });
  // The first event is the START, which is reported before the check can leave early, so it is the
  // same in every case and left out.
  return { isChecked, told: told.slice(1), saved: saveNonce.mock.calls.map(([request]) => request) };
};

const saved = [expect.objectContaining({ nonce: 'verified', purchaseId: 'b1', environment: 'sandbox' })];

// Being checked and being confirmed are different things: with status "N" the check still returns
// true and is saved, and only the report says FAILED. An empty version goes on to the second step,
// while "1.0.2" stops there because its first part isn't "2".
test.each<[string, Situation, object]>([
  ['succeeds', {}, { isChecked: true, told: ['SUCCESS SC_3DS_STORE_TOKEN'], saved }],
  [
    'finds somebody else',
    { found: { paresStatus: 'N' } },
    { isChecked: true, told: ['FAILED SC_3DS_STORE_TOKEN'], saved },
  ],
  ['of an unknown version goes on', { version: '' }, { isChecked: true, saved }],
  ['of an old version ends', { version: '1.0.2' }, { isChecked: false, told: [], saved: [] }],
  ['needs the card’s country', { country: '' }, { isChecked: false, told: [], saved: [] }],
  [
    'needs a bank that knows it',
    { calls: { threeDSPreAuth: preAuth(false) } },
    { isChecked: false, told: [] },
  ],
  [
    'breaks off',
    { calls: { saveNonce: failing() } },
    { isChecked: false, told: ['ERROR SC_3DS_STORE_TOKEN'] },
  ],
])('the bank’s check %s', async (_, situation, expected) => {
  // Only the keys that a case names are compared, so some cases leave out `saved` or `told`.
  expect(await check(situation)).toMatchObject(expected);
});

const rate = { partnerRef: 'p', roomRef: 'r', rateRef: '48301:a' };

// `own` is added to the booked reference and `checked` to that of the pre-check. A price on the
// booked one wins, so 120.5 beats 99. Without it the 99 counts only if both references mean the
// same rate: "48301:b" against "48301:a" leaves the amount empty.
test.each<[string, own: object, checked: object | undefined, expected: string]>([
  ['the reference that is booked', { partnerPrice: 120.5 }, { partnerPrice: 99 }, '120.5'],
  ['the pre-check, where the price stayed the same', {}, { partnerPrice: 99 }, '99'],
  ['no pre-check of another rate', {}, { partnerPrice: 99, rateRef: '48301:b' }, ''],
  ['nothing before a pre-check', {}, undefined, ''],
])('the bank is asked about the amount of %s', async (_, own, checked, expected) => {
  const precheckPrices = checked && { rate: { href: { ...rate, ...checked } } };
  await check({ href: { ...rate, ...own }, precheckPrices });
  // The amount is the second argument of the bridge call, and goes over as text.
  expect(jest.mocked(BraintreeBridge.performVerification).mock.lastCall?.[1]).toBe(expected);
});

test('the bank gets the phone number as it dials, and the whole name, but no more than it takes', () => {
  // The three entries are a plain number, a record with a dialling code, of which only the number
  // is used, and no number at all.
  expect(
    [{ phoneNumber: '+447700' }, { phoneNumber: { phoneNumber: '7700' } }, {}].map(toVerificationPhone),
  ).toEqual(['00447700', '7700', null]);
  const billAddress = { billAddressLine1: 'Lantern Close' };
  const address = (more: object) =>
    buildVerificationBillingAddress({ specs: { payment: { ...payment, ...more } } });
  expect(address({ billAddress, cardHolderFullName: 'Mary Ann Smith' })).toMatchObject({
    givenName: 'Mary',
    surname: 'Ann Smith',
    streetAddress: 'Lantern Close',
  });
  // 23 characters three times make 69, beyond the limit of 50, so each long field has to come back
  // cut.
  const long = 'Krung Thep Maha Nakhon '.repeat(3);
  const cut = long.slice(0, 50);
  expect(
    address({
      billAddress: { billAddressLine1: long, billAddressLine2: long },
      cardHolderFullName: `Mary ${long}`,
    }),
  ).toMatchObject({ givenName: 'Mary', surname: cut, streetAddress: cut, extendedAddress: cut });
  // Without address lines nothing is sent at all, even though a country is known.
  expect(address({ billCountry: 'GB' })).toEqual({});
});
