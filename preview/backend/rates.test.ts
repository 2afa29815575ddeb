import type { Prices } from '@/store/model/prices';
import { handle } from './router';

test.each([
  ['a members’ deal', '27544008014'],
  ['a deal without a line of its own', '27544008003'],
  ['a coupon', '27544008007'],
  ['no deal', '27544008001'],
  ['a part to pay on arrival', '27544008002'],
  ['all to pay on arrival', '27544008009'],
])('the lines of a price breakdown add up with %s', (_deal, hotelId) => {
  const address = `/v41/UK/en-GB/EUR/prices/${hotelId}?checkin=2027-06-12&checkout=2027-06-15&adults=2&rooms=2`;
  const prices = handle({ address }).body as Prices;
  const { price, cugDeal, couponDeal } = prices.roomTypes![0]!.rateGroups![0]!.rates[0]!;
  const amount = (text = '') => Number(text.replace(/[^\d]/g, ''));
  const lines = [
    ...price!.daily!.map(line => line.price),
    ...price!.surcharges!.content!.map(line => line.amount),
  ];
  const saved = amount(couponDeal?.discount) + (cugDeal?.discount ? amount(cugDeal.saveAmount) : 0);
  const sum = lines.reduce((total, line) => total + amount(line), 0);
  expect(sum - saved).toBe(price!.rawTotal);
  expect(amount(price!.payNow?.text) + amount(price!.payOnArrival?.text)).toBe(price!.rawTotal);
});
