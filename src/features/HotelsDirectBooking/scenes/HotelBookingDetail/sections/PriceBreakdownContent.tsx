/*
 * Lists what makes up the price of a stay, then its totals. The sums come from bookingPriceOf,
 * while this component picks the rows and formats each amount in its currency. Above the dashed
 * rule stand the room, each tax and the discount; below it stand the total and what is paid
 * already or due at the hotel, depending on the payment type.
 */
import { ScrollView, View } from 'react-native';
import { formatCurrency } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DashedRule } from '@/shared/kit/DashedRule';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import type { BookedPrice, BookingDetails } from '@/store/model/bookingDetails';
import { nightsOr } from '@/store/selectors/stayDates';
import { AmountRow, type AmountRowProps } from '../../../components/rates/priceBreakdown/AmountRow';
import { PriceItem } from '../../../components/rates/priceBreakdown/PriceItem';
import { bookingPriceOf } from './bookingPrice';

/**
 * With a paymentType other than the two named below, or none, the line for the booked price is
 * left out; taxes due on arrival still show.
 */
type PriceBreakdownContentProps = {
  bookingInfo: BookingDetails['bookingInfo'];
  priceInfo: BookedPrice;
  /** "PayOnArrival" or "Prepaid". */
  paymentType?: string;
};

/** What the stay cost, and what of it is still to be paid at the hotel. */
export const PriceBreakdownContent = ({
  bookingInfo,
  priceInfo,
  paymentType,
}: PriceBreakdownContentProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { checkIn, checkOut, currency } = bookingInfo;
  // For a price of 100, an original price of 120, an included tax of 10 and an excluded one of 5,
  // the discount is 20, the room 100 + 20 − 10 = 110 and the total 105. The rows then add up: 110
  // + 10 + 5 − 20 = 105.
  const { room, discount, excluded, total, foreignOnArrival } = bookingPriceOf(priceInfo, currency);
  // Only for amounts in the booking's own currency; a tax that may carry another one is formatted
  // with its own.
  const amountOf = (amount: number) => formatCurrency(amount, currency);
  const onArrival = { weight: 'emphasized', color: styles.onArrival.color } as const;

  // A prepaid stay shows the paid line only when something is excluded, since the paid amount
  // would otherwise repeat the total. For payment on arrival, the booked price and the excluded
  // taxes are separate lines under the same name. The coupon badge tests the percentage against
  // undefined, so a share rounded down to 0 still gets its badge.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PriceItem name={translate('hdb_nights', nightsOr(1)(checkIn, checkOut))} amount={amountOf(room)} />
      {priceInfo.taxesAndFees?.map((tax, place) => (
        <PriceItem
          key={place}
          name={tax.title}
          amount={formatCurrency(tax.price, tax.currency || currency)}
        />
      ))}
      {discount && (
        <AmountRow
          name={
            discount.isCoupon && discount.percent !== undefined ? (
              <CouponBadge couponDiscount={discount.percent} />
            ) : (
              ''
            )
          }
          amount={`-${amountOf(discount.amount)}`}
        />
      )}
      <DashedRule />
      <View style={styles.totals}>
        <TotalLine
          name={translate('hdb_price_breakdown_total')}
          amount={amountOf(total)}
          textStyle="base"
          weight="emphasized"
        />
        {paymentType === 'Prepaid' && excluded > 0 && (
          <TotalLine
            name={translate('hdb_booking_detail_label_paid')}
            amount={amountOf(priceInfo.price)}
            color={styles.paid.color}
          />
        )}
        {paymentType === 'PayOnArrival' && (
          <TotalLine
            name={translate('hdb_pay_on_arrival')}
            amount={amountOf(priceInfo.price)}
            {...onArrival}
          />
        )}
        {excluded > 0 && (
          <TotalLine name={translate('hdb_pay_on_arrival')} amount={amountOf(excluded)} {...onArrival} />
        )}
        {foreignOnArrival.map((tax, place) => (
          <TotalLine
            key={place}
            name={translate('hdb_pay_on_arrival')}
            amount={formatCurrency(tax.price, tax.currency)}
            {...onArrival}
          />
        ))}
      </View>
    </ScrollView>
  );
};

/**
 * The style comes after the spread, so it replaces one passed in with the line.
 */
const TotalLine = (line: AmountRowProps) => <AmountRow {...line} style={{ justifyContent: 'flex-end' }} />;

const sheet = LmrDynamicStyleSheet.create({
  content: {
    gap: tokens.spacingBase,
    paddingHorizontal: tokens.spacingBase,
    paddingBottom: tokens.spacingLg,
  },
  totals: { gap: tokens.spacingSm },
  paid: { color: colors.textSecondaryColor },
  onArrival: { color: ink.colorCoral },
});
