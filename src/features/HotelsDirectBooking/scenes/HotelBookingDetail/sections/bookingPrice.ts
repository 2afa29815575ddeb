import type { BookedPrice } from '@/store/model/bookingDetails';

type Tax = NonNullable<BookedPrice['taxesAndFees']>[number];

const sumOf = (taxes: readonly Tax[]) => taxes.reduce((sum, { price }) => sum + price, 0);

/** Amounts in whole hundredths: their fractions would spoil what is worked out from them. */
const hundredths = (amount: number) => Math.round(amount * 100);

interface BookedDiscount {
  isCoupon: boolean;
  amount: number;
  /** In whole per cent; missing where there is nothing that it could be a share of. */
  percent?: number;
}

const discountOf = ({ price, discount }: BookedPrice, included: number): BookedDiscount | undefined => {
  if (!discount?.originalPrice) return undefined;
  const saved = hundredths(discount.originalPrice - price);
  const base = hundredths(discount.originalPrice - included);
  if (saved <= 0) return undefined;
  return {
    isCoupon: discount.discountType === 'Coupon',
    amount: saved / 100,
    percent: base > 0 ? Math.floor((saved * 100) / base) : undefined,
  };
};

/**
 * What a stay cost. Only taxes in the booking's own currency can be added up; what is due in another one on arrival
 * stands by itself.
 */
export const bookingPriceOf = (bookedPrice: BookedPrice, currency: string | undefined) => {
  const { price, taxesAndFees = [] } = bookedPrice;
  const isForeign = (tax: Tax) => Boolean(tax.currency) && tax.currency !== currency;
  const own = taxesAndFees.filter(tax => !isForeign(tax));
  const included = sumOf(own.filter(({ isIncluded }) => isIncluded));
  const excluded = sumOf(own.filter(({ isIncluded }) => !isIncluded));
  const discount = discountOf(bookedPrice, included);
  return {
    room: price + (discount?.amount ?? 0) - included,
    discount,
    excluded,
    total: price + excluded,
    foreignOnArrival: taxesAndFees.filter(tax => isForeign(tax) && !tax.isIncluded),
  };
};
