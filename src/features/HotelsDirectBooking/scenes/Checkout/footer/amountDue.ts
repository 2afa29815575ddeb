import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { isPaidOnArrival } from '@/store/selectors/rates';

export interface AmountDue {
  amount: string;
  /** What it is, and what comes on top. */
  lines: string[];
}

/** What the traveller pays, or lets be held, with the booking itself. The payment step leaves out the rest. */
export const amountDue = (rate: Rate, isPayment: boolean): AmountDue => {
  const { price = {}, guaranteePolicy } = rate;
  const now = price.payNow?.text;
  const onArrival = price.payOnArrival?.text;
  const deposit = guaranteePolicy?.depositAmount;
  const paidNow = translate('hotels_price_break_down_to_pay_now', '');
  const rest = onArrival ? translate('hotels_price_break_down_to_pay_arrival', onArrival) : '';

  const show = (amount: string, about: string, more: string) => ({
    amount,
    lines: (isPayment ? [about] : [about, more]).filter(line => line !== ''),
  });
  if (now && onArrival) return show(now, paidNow, rest);
  // Beside a price that is charged now, a deposit comes on top.
  if (deposit && !now) return show(deposit, translate('hotels_price_break_down_to_pay_both_preauth'), rest);
  const isPaidLater = !now && (onArrival || isPaidOnArrival(rate));
  const paid = isPaidLater ? translate('hotels_price_break_down_pay_on_arrival') : paidNow;
  return show(
    price.totalWithTaxes ?? '',
    isPayment ? paid : '',
    translate('hotels_price_break_down_taxe_fees_included'),
  );
};
