import { translate } from '@/shared/translations/translate';
import type { Price, ScheduledPayment } from '@/store/model/prices';
import { formatNight } from '../formatNight';

interface PriceLine {
  /** May hold marked spans. */
  name: string;
  amount?: string;
}

/** The nights, one by one where they are priced so, and what comes on top. */
export const priceLines = (price: Price, nights: number): PriceLine[] => {
  const { daily, baseTotal, base, surcharges } = price;
  const room = daily?.length
    ? daily.map(night => ({ name: formatNight(night.date), amount: night.price }))
    : [{ name: translate('hdb_nights', nights), amount: baseTotal || base }];
  return [...room, ...(surcharges?.content ?? [])];
};

interface PaymentLine {
  name: string;
  payment: ScheduledPayment;
}

/** What is paid when. The back end sends a plain amount where there is nothing more to say of it. */
export const paymentLines = ({ paymentScheduleBreakdown }: Price): PaymentLine[] =>
  [
    { name: translate('hdb_pay_now'), payment: paymentScheduleBreakdown?.payNow },
    { name: translate('hdb_pay_on_arrival'), payment: paymentScheduleBreakdown?.payOnArrival },
  ].flatMap(({ name, payment }) => {
    const scheduled = typeof payment === 'string' ? { text: payment } : payment;
    return scheduled?.text ? [{ name, payment: scheduled }] : [];
  });
