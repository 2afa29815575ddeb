/*
 * Lays out the total, the average per night, the payment sections and the note on how payment is
 * taken, with rules between them. costSections turns prices and deals into the sections that
 * PaymentScheduleSections gets. The exchange text of the payment on arrival governs the one piece
 * of state: the callback handed to the sections sets it, and PriceNote's onClose clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { CouponDeal, CugDeal, GuaranteePolicy, Price } from '@/store/model/prices';
import { AmountRow } from './AmountRow';
import { costSections } from './costSections';
import { PaymentNote } from './PaymentNote';
import { PaymentScheduleSections } from './PaymentScheduleSections';
import { PriceNote } from './PriceNote';

export type TotalCostPriceBreakdownProps = {
  prices: Price;
  /**
   * The average shows above 1 and where taxes are included; costSections needs the number for the
   * room.
   */
  nights: number;
  partnerName?: string;
  /** With one, the partner blocks a deposit instead of charging the card. */
  guaranteePolicy?: GuaranteePolicy | null;
  cugInfo?: CugDeal | null;
  couponDeal?: CouponDeal | null;
};

/** What the stay costs in all, what of it is paid when, and how the partner takes the money. */
export const TotalCostPriceBreakdown = ({
  prices,
  nights,
  partnerName,
  guaranteePolicy,
  cugInfo,
  couponDeal,
}: TotalCostPriceBreakdownProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Kept here because the sections open the note, while the note itself is their sibling.
  const [isExchangeExplained, setIsExchangeExplained] = useState(false);
  // The two payments also decide what PaymentNote gets as charged. With £201 now and £6 on arrival
  // it is £201; without a text on arrival it is totalWithTaxes.
  const { totalWithTaxes, perNightWithTaxes, isPriceIncludeTaxes, payNow, payOnArrival } = prices;
  // Where this is missing, the sections get no callback, and neither the text nor the note is
  // rendered.
  const exchange = payOnArrival?.info?.text;

  return (
    <View>
      <AmountRow
        textStyle="lg"
        weight="emphasized"
        name={translate('hdb_price_breakdown_total')}
        amount={totalWithTaxes}
      />
      {isPriceIncludeTaxes && nights > 1 && (
        <AmountRow
          textStyle="base"
          name={translate('hotels_price_break_down_average_price_total')}
          amount={perNightWithTaxes}
          color={styles.secondary.color}
          style={styles.average}
        />
      )}
      <Rule style={styles.divider} />
      <PaymentScheduleSections
        sections={costSections(prices, nights, { cugInfo, couponDeal })}
        localAmountText={payOnArrival?.localAmountText}
        explainExchange={exchange ? () => setIsExchangeExplained(true) : undefined}
      />
      {/* The amount in the hotel's currency opens it. Where all is paid at the hotel, that isn't listed. */}
      {exchange && !payNow?.text && (
        <LmrText textStyle="sm" style={styles.exchange}>
          {exchange}
        </LmrText>
      )}
      <Rule style={styles.divider} />
      <PaymentNote
        charged={payOnArrival?.text ? payNow?.text : totalWithTaxes}
        partnerName={partnerName}
        deposit={guaranteePolicy?.depositAmount}
      />
      {exchange && (
        <PriceNote
          about="exchange"
          text={exchange}
          isVisible={isExchangeExplained}
          onClose={() => setIsExchangeExplained(false)}
        />
      )}
    </View>
  );
};

/**
 * No element gets secondary as its style: its colour is read from it, since AmountRow takes a
 * colour as a prop.
 */
const sheet = LmrDynamicStyleSheet.create({
  average: { marginTop: tokens.spacingMd },
  exchange: {
    marginTop: tokens.spacingBase,
    lineHeight: tokens.lineHeightSm,
    color: colors.textSecondaryColor,
  },
  secondary: { color: colors.textSecondaryColor },
  divider: { marginVertical: tokens.spacingBase + tokens.spacingSm },
});
