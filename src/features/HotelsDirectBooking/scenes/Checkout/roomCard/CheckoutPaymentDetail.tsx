/*
 * Shows the total of a rate, how it divides into a part paid online and a part paid on arrival,
 * and a note about the deposit if there is one. All of it is derived from the rate on each render,
 * with no state kept here. The button at the end works on the step's sheet, which the caller owns:
 * it closes whatever is shown, or else opens the price breakdown.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { AmountRow } from '../../../components/rates/priceBreakdown/AmountRow';
import { PaymentNote } from '../../../components/rates/priceBreakdown/PaymentNote';
import type { StepSheet } from '../step/stepSheet';
import { SummaryCard } from './SummaryCard';

type CheckoutPaymentDetailProps = { rate: Rate; sheet: StepSheet };

/** What is paid when, above the payment's form. */
export const CheckoutPaymentDetail = ({ rate, sheet }: CheckoutPaymentDetailProps) => {
  const styles = useLmrDynamicStyleSheet(styleSheet);
  // A rate without a price leaves all three undefined: the total's row still stands, without an
  // amount, and the payment rows stay away.
  const { totalWithTaxes, payNow, payOnArrival } = rate.price ?? {};
  const deposit = rate.guaranteePolicy?.depositAmount;
  // It takes both texts to split. With both, two rows follow the total; with only one of them, the
  // total stands alone, since a single row would repeat it.
  const isSplit = Boolean(payNow?.text && payOnArrival?.text);

  // Names who debits the online payment. It is built once and shown in at most one place: under
  // the total when all is paid online, under the online row when split, and nowhere when
  // everything is paid on arrival.
  const debitedBy = (
    <LmrText textStyle="sm" style={styles.debitedBy}>
      {translate('hotels_price_break_down_debited_by', rate.partner?.name)}
    </LmrText>
  );

  return (
    <SummaryCard>
      <View>
        <AmountRow
          textStyle="lg"
          weight="emphasized"
          name={translate('hdb_price_breakdown_total')}
          amount={totalWithTaxes}
        />
        {payNow?.text && !isSplit && debitedBy}
      </View>
      {isSplit && (
        <View style={styles.payments}>
          <View>
            <AmountRow
              textStyle="base"
              name={translate('hotels_price_break_down_pay_online')}
              amount={payNow?.text}
            />
            {debitedBy}
          </View>
          <AmountRow
            textStyle="base"
            name={translate('hotels_price_break_down_pay_on_arrival')}
            amount={payOnArrival?.text}
          />
        </View>
      )}
      {deposit && (
        <View style={styles.deposit}>
          <PaymentNote deposit={deposit} />
        </View>
      )}
      <LmrTextButton
        title={translate('hdb_label_viewMore')}
        style={styles.more}
        onPress={() => (sheet.shown ? sheet.close() : sheet.open('priceBreakdown'))}
      />
    </SummaryCard>
  );
};

/**
 * Created after the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const styleSheet = LmrDynamicStyleSheet.create({
  debitedBy: {
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightSm,
    // The end of the line: right-to-left layouts turn it round.
    textAlign: 'right',
  },
  payments: { gap: tokens.spacingMd },
  deposit: {
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  more: { alignSelf: 'flex-start' },
});
