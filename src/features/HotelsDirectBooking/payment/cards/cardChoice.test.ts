/*
 * Pins down which stored cards can pay, which one is taken by default, which are listed, and what
 * a security code looks like. Small factories build cards that differ from a good Visa card only
 * in what a case is about, and the rows feed them straight to the functions of `cardChoice`.
 */
import type { StoredCard } from '@/store/model/cards';
import { cardsOnShow, getDefaultCard, isSecurityCode, isSelectableCard } from './cardChoice';

/**
 * The expiry lies far ahead: such a card counts as good until the end of December 2048.
 */
const card = (token: string, more: Partial<StoredCard> = {}, cardNetwork = 'visa'): StoredCard => ({
  token,
  cardDetails: { cardNetwork, expirationDate: '12/48' },
  ...more,
});
/**
 * `more` is spread last, so a `cardDetails` in it would replace the expired date.
 */
const expired = (token: string, more: Partial<StoredCard> = {}) =>
  card(token, { cardDetails: { cardNetwork: 'visa', expirationDate: '01/20' }, ...more });
const accepted = ['visa', 'master-card'];

test.each<[string, StoredCard, boolean]>([
  ['of an accepted brand', card('1'), true],
  ['made in the app', card('1', { isNew: true }, 'MasterCard'), true],
  ['of another brand', card('1', {}, 'mir'), false],
  ['that has expired', expired('1'), false],
  ['without a network name', card('1', {}, ''), false],
  ['the same, just typed and checked', card('1', { isNew: true }, ''), true],
])('a card %s can pay: %s', (_, given, canPay) => expect(isSelectableCard(given, accepted)).toBe(canPay));

// An empty list lets each brand through, even an empty name, so only its date rules out card 3.
test('where the rate names no cards, any that is still good can pay', () => {
  const cards = [card('1', {}, 'mir'), card('2', {}, ''), expired('3')];
  expect(cards.map(given => isSelectableCard(given, []))).toEqual([true, true, false]);
});

test.each<[string, StoredCard[], string | undefined]>([
  ['the one chosen before', [card('1'), card('2', { selected: true })], '2'],
  ['the first that can, in place of an expired one', [expired('1', { selected: true }), card('2')], '2'],
  ['none where none can', [expired('1', { selected: true }), card('2', {}, 'mir')], undefined],
])('%s pays', (_, cards, token) => expect(getDefaultCard(cards, accepted)?.token).toBe(token));

const twelve = Array.from({ length: 12 }, (_, index) => card(String(index + 1)));
const tokensOf = (cards: StoredCard[]) => cards.map(({ token }) => token).join(' ');

// The list stays at ten: card 12 takes the place of card 10, whether it is selected or only kept
// by its token.
test('ten cards are listed, among them the one that pays', () => {
  const withLastChosen = [...twelve.slice(0, 11), card('12', { selected: true })];
  expect(tokensOf(cardsOnShow(twelve))).toBe('1 2 3 4 5 6 7 8 9 10');
  expect(tokensOf(cardsOnShow(withLastChosen))).toBe('1 2 3 4 5 6 7 8 9 12');
  expect(tokensOf(cardsOnShow(twelve, '12'))).toBe('1 2 3 4 5 6 7 8 9 12');
});

test.each([
  ['123', 'visa', true],
  ['1234', 'visa', false],
  ['12a', 'visa', false],
  ['123', 'american-express', false],
  ['1234', 'american-express', true],
])('"%s" is a security code of %s: %s', (code, brand, isCode) =>
  expect(isSecurityCode(code, brand)).toBe(isCode),
);
