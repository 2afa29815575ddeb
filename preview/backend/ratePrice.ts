import type { ColorName } from '@/shared/kit/tokens';
import type { NightType } from '@/store/model/filters';
import type { CostItem, Price, ScheduledPayment } from '@/store/model/prices';
import type { SampleHotel } from './data/hotels';
import { exchange, nightsOf, type SampleOffer, type SampleStay } from './data/offers';
import { randomFrom } from './data/random';
import { dateAfter } from './dates';
import type { BackendRequest } from './router';
import { money } from './wording';

/** What the prices of one hotel are worked out from. */
export interface RateContext {
  hotel: SampleHotel;
  stay: SampleStay;
  request: BackendRequest;
  nightType: NightType;
}

const taxShare = 0.06;

const localCurrencies: Record<string, string> = { GB: 'GBP', JP: 'JPY' };
const localCurrencyOf = ({ city }: SampleHotel) => localCurrencies[city.countryCode] ?? 'EUR';

/** In some hotels a part of the taxes goes to the town: guests pay it at the desk, in local money. */
const cityTaxOf = (hotel: SampleHotel, taxes: number) =>
  randomFrom(`city tax ${hotel.id}`).chance(0.35) ? Math.round(taxes * 0.4) : 0;

/** Where the deal has a line of its own in a breakdown, the nights and their taxes stand at the price before it. */
export const taxesOf = (offer: SampleOffer, hotel: SampleHotel, stay: SampleStay) => {
  const hasSavingLine = hotel.deal !== undefined && hotel.deal.kind !== 'mobile';
  const listed = (hasSavingLine && offer.perNightBefore) || offer.perNight;
  const nightlyBase = Math.round(listed * (1 - taxShare));
  const taxes = (listed - nightlyBase) * nightsOf(stay);
  return { nightlyBase, taxes, cityTax: cityTaxOf(hotel, taxes) };
};

const stillToPay: ColorName = 'colorCoral';

/** What is paid at one time: now, or on arrival. */
interface Payment {
  amount: number;
  surcharges: CostItem[];
}

/** The same payments in both forms that the app shows. */
const payments = (
  now: Payment | undefined,
  onArrival: Payment | undefined,
  { hotel, request }: RateContext,
): Pick<Price, 'payNow' | 'payOnArrival' | 'paymentScheduleBreakdown'> => {
  const shown = (amount: number) => money(amount, request);
  const currency = localCurrencyOf(hotel);
  const isExchanged = currency !== request.currency;
  const local = money(exchange(onArrival?.amount ?? 0, request.currency, currency), { ...request, currency });
  const info = isExchanged
    ? { text: `You pay the hotel ${local}. Your bank may charge a little more or less than shown here.` }
    : undefined;
  const asScheduled = ({ amount }: Payment, terms: Omit<ScheduledPayment, 'text'>) => ({
    text: shown(amount),
    ...terms,
  });
  return {
    payNow: now && { text: shown(now.amount), surcharges: now.surcharges },
    payOnArrival: onArrival && {
      text: shown(onArrival.amount),
      surcharges: onArrival.surcharges,
      localAmountText: isExchanged ? local : undefined,
      info,
    },
    paymentScheduleBreakdown: {
      payNow: now && asScheduled(now, { baselineDelta: 'neutral' }),
      payOnArrival:
        onArrival && asScheduled(onArrival, { baselineDelta: 'negative', color: stillToPay, info }),
    },
  };
};

/** The lines of a breakdown add up to the total: the nights, in whole amounts, and the taxes. */
export const priceOfRate = (offer: SampleOffer, context: RateContext): Price => {
  const { hotel, stay, request } = context;
  const shown = (amount: number) => money(amount, request);
  const nights = nightsOf(stay);
  const { nightlyBase, taxes, cityTax } = taxesOf(offer, hotel, stay);
  const base = nightlyBase * nights;
  const fees: CostItem[] = [{ name: 'Taxes and fees', amount: shown(taxes - cityTax) }];
  const cityFees: CostItem[] = cityTax > 0 ? [{ name: 'City tax', amount: shown(cityTax) }] : [];
  const { paymentScheduleBreakdown, payNow, payOnArrival } = offer.payOnArrival
    ? payments(undefined, { amount: offer.total, surcharges: [...fees, ...cityFees] }, context)
    : payments(
        { amount: offer.total - cityTax, surcharges: fees },
        cityTax > 0 ? { amount: cityTax, surcharges: cityFees } : undefined,
        context,
      );
  const total = shown(offer.total);
  return {
    total,
    perNight: shown(offer.perNight),
    base: shown(base),
    baseTotal: shown(base),
    totalWithTaxes: total,
    perNightWithTaxes: shown(offer.perNight),
    perNightWithoutTaxes: shown(nightlyBase),
    rawTotal: offer.total,
    rawPerNight: offer.perNight,
    rawTotalWithTaxes: offer.total,
    isPriceIncludeTaxes: request.market !== 'US',
    daily: Array.from({ length: nights }, (_, index) => ({
      date: dateAfter(stay.checkin, index),
      price: shown(nightlyBase),
    })),
    surcharges: { title: 'Taxes and fees', totalTaxes: shown(taxes), content: [...fees, ...cityFees] },
    paymentScheduleBreakdown: { totalWithTaxes: total, ...paymentScheduleBreakdown },
    payNow,
    payOnArrival,
  };
};
