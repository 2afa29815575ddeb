/*
 * Sets a price and the step's button side by side in a bar that wraps when space is short. The
 * price takes one of three forms, tried in a fixed order: a config flag in the store comes first,
 * then a deposit on the payment step, and the plain total is what remains. Both halves work on the
 * `sheet` from the props: the price opens and closes the breakdown, and the button closes whatever
 * is open before it leads on.
 */
import { View } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { useAppSelector } from '@/store/hooks';
import { isPaidOnArrival } from '@/store/selectors/rates';
import { panelColumn } from '../../../components/page/panelColumn';
import { RatesButton } from '../../../components/rates/RatesButton';
import { AmountDueNow } from './AmountDueNow';
import { amountDue } from './amountDue';
import type { FooterProps } from './footerProps';
import { PreAuthorisedPrice } from './PreAuthorisedPrice';
import { TotalPrice } from './TotalPrice';

/** What the booking costs and the button that leads on, below each step and again in its price breakdown. */
export const CheckoutPriceFooter = (props: FooterProps) => {
  const { button, sheet } = props;
  const styles = useLmrDynamicStyleSheet(styleSheet);
  // The timer isn't tied to this component, so the step still moves on when the bar stands in the
  // sheet and goes away with it. It also calls `onPress` without the press event.
  const leadOn = () => {
    if (sheet.shown) sheet.close();
    // The sheet begins to close first: the next step has one of its own.
    setTimeout(button.onPress);
  };
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.price}>
          <Price {...props} />
        </View>
        <RatesButton
          title={button.title}
          icon={button.hasLock ? 'lock' : undefined}
          iconAlignment="leading"
          disabled={button.isDisabled}
          onPress={leadOn}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const Price = ({ rate, hasPriceDropped, currentStep, analyticsEventPrefix, sheet }: FooterProps) => {
  const leadsWithTotalCost = useAppSelector(({ config }) => Boolean(config.hotelsTotalCostUpfrontEnabled));
  const isPayment = currentStep === 1;
  const deposit = rate.guaranteePolicy?.depositAmount;
  const isBreakdownOpen = sheet.shown === 'priceBreakdown';
  // Only opening is logged: closing returns before the event. With the prefix
  // "Hotels_Checkout_YourDetails" the event is "Hotels_Checkout_YourDetails_SeeDetailsTapped".
  const toggleBreakdown = () => {
    if (isBreakdownOpen) return sheet.close();
    logBackgroundEvent(`${analyticsEventPrefix}_SeeDetailsTapped`, {});
    sheet.open('priceBreakdown');
  };

  // Has to come before the deposit check: `amountDue` weighs deposits itself, and shows one when
  // nothing is charged now.
  if (leadsWithTotalCost) return <AmountDueNow {...amountDue(rate, isPayment)} onPress={toggleBreakdown} />;
  // On the guest details step the same rate falls through to its full total, as it does with a
  // missing or empty deposit.
  if (isPayment && deposit && isPaidOnArrival(rate))
    return <PreAuthorisedPrice deposit={deposit} total={rate.price?.totalWithTaxes} />;
  return (
    <TotalPrice
      total={rate.price?.totalWithTaxes}
      totalBefore={hasPriceDropped ? rate.dropPrice?.totalWithTaxes : undefined}
      isBreakdownOpen={isBreakdownOpen}
      onPress={toggleBreakdown}
    />
  );
};

/**
 * The grow factors 999 and 1 divide the spare width: of 100 points left in the row, the price gets
 * 99.9. A button that has wrapped is alone on its line, where a factor of 1 is enough to fill it.
 */
const styleSheet = LmrDynamicStyleSheet.create({
  bar: {
    paddingVertical: tokens.spacingSm + tokens.spacingMd,
    borderTopWidth: tokens.borderSizeSm,
    borderTopColor: colors.lineColor,
    backgroundColor: colors.backgroundElevation01Color,
  },
  row: {
    ...panelColumn,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: tokens.spacingBase,
    rowGap: tokens.spacingMd,
  },
  /** Takes what the button leaves. One with a long title stands below, as wide as the bar: it has to say all of it. */
  price: { flexBasis: 128, flexGrow: 999 },
  button: { minWidth: 136, flexGrow: 1 },
});
