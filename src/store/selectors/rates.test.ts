/*
 * Checks how the chosen rate is found again in the current prices, and what is derived from it:
 * partner, prices, accepted cards and logo. `stateWith` joins a choice of three ids with groups of
 * rates, and the selectors match those ids against each rate's `href`. The samples differ from the
 * choice in one reference at a time, so that a comparison that skipped one would show.
 */
import { pricesOf, rateOf } from '@/testing/samples';
import type { Rate } from '../model/prices';
import { stateOf } from '../testing';
import {
  getAcceptedCardsWithNetworks,
  getChosenRate,
  getRoomMappingSelectedDBookPartner,
  getRoomMappingSelectedDropRatePrice,
  getSelectedRateTotalWithTaxesUsingExperiment,
  selectDBookPartnerName,
  selectPartnerLogo,
} from './rates';

const rate = (roomName: string, more?: Partial<Rate>) => rateOf({ roomName, ...more });

/**
 * These ids equal the references that `rateOf` gives by default, which is why `rate('a')` matches
 * without an `href` of its own.
 */
const choice = { partnerId: 'p', roomId: 'r', rateId: '1' };

const stateWith = (groups: Rate[][], selectedRoomRateIds: Partial<typeof choice> = choice) => {
  const { roomTypes = [] } = pricesOf(...groups);
  // A room type without `rateGroups` comes first in each state, so the search has to get past it.
  return stateOf({
    selectedRoomRateIds,
    hotelPrices: { prices: { roomTypes: [{ id: 'without groups' }, ...roomTypes] } },
  });
};

/**
 * Has the right offer type but no `href`, so it gets as far as the comparison of references.
 */
const unreferenced: Rate = JSON.parse('{"offerType":"dbook"}');
const otherRate = rate('other', { href: { partnerRef: 'p', roomRef: 'r', rateRef: '2' } });
const inAnotherRoom = rate('a', { href: { partnerRef: 'p', roomRef: 'r2', rateRef: '1' } });
const ofAnotherPartner = rate('a', { href: { partnerRef: 'p2', roomRef: 'r', rateRef: '1' } });

// In the first case 'a' and 'b' both match; 'a' wins because its group comes earlier.
test.each([
  ['the first match in order of the list', [[otherRate, rate('a')], [rate('b')]], 'a'],
  ['no partner offer with the same references', [[rate('a', { offerType: 'meta' })]], undefined],
  ['nothing when the rate has left the prices', [[otherRate]], undefined],
  ['no namesake in another room or of another partner', [[inAnotherRoom, ofAnotherPartner]], undefined],
  ['nothing for a rate without references', [[unreferenced]], undefined],
])('the chosen rate is %s', (_, groups, expected) => {
  expect(getChosenRate(stateWith(groups))?.roomName).toBe(expected);
});

test('without a choice everything about the chosen rate is empty, and nothing fails', () => {
  // An empty choice must end the search early: its undefined ids would equal the missing partner
  // reference of `unreferenced`, and reading the next reference would then throw.
  const state = stateWith([[unreferenced, rate('a')]], {});
  expect(getChosenRate(state)).toBeNull();
  expect(getRoomMappingSelectedDBookPartner(state)).toEqual({});
  expect(getRoomMappingSelectedDropRatePrice(state)).toEqual({});
  expect(selectDBookPartnerName(state)).toBeUndefined();
  expect(getSelectedRateTotalWithTaxesUsingExperiment(state)).toBeUndefined();
  expect(getAcceptedCardsWithNetworks(state)).toEqual([]);
});

test('a rate whose cards nobody knows accepts none', () => {
  expect(getAcceptedCardsWithNetworks(stateWith([[rate('a', { acceptedCards: null })]]))).toEqual([]);
});

test('accepted cards get the network that the device pays with, where it has one', () => {
  const acceptedCards = [
    { name: 'Visa', code: 'visa' },
    { name: 'Local card', code: 'local' },
  ];
  const state = stateWith([[rate('a', { acceptedCards })]]);
  const cards = getAcceptedCardsWithNetworks(state);
  // `toEqual` disregards undefined properties, so the local card passes although its `cardNetwork`
  // key exists.
  expect(cards).toEqual([
    { title: 'Visa', key: 'visa', cardNetwork: 'VI' },
    { title: 'Local card', key: 'local' },
  ]);
  // Two memoized selectors build on each other here; the list survives a new state object because
  // the rate's cards are unchanged.
  expect(getAcceptedCardsWithNetworks({ ...state })).toBe(cards);
});

const partnerWith = (logo: string) => ({ partner: { partnerId: 'p', name: 'staylark', logo } });
const heldRate = rate('held', partnerWith('held.png'));

// An undefined held rate makes the selector fall back to the chosen one, and an empty brand logo
// counts as none.
test.each([
  ['the hotel’s brand', 'brand.png', choice, heldRate, 'brand.png'],
  ['the partner of the chosen rate', '', choice, undefined, 'partner.png'],
  ['nobody before a choice', undefined, {}, undefined, undefined],
  ['the partner of the rate that its page holds on to', '', choice, heldRate, 'held.png'],
])('the booking bears the logo of %s', (_, brandLogo, chosen, held, expected) => {
  const state = stateWith([[rate('a', partnerWith('partner.png'))]], chosen);
  const hotelStatic = { ...state.hotelStatic, hotel: { general: { brandLogo } } };
  expect(selectPartnerLogo({ ...state, hotelStatic }, held)).toBe(expected);
});
