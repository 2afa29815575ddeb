/*
 * Arranges partner, price and button in two layouts that share their props and styles.
 * RatePriceBlock puts them in one row, while TotalCostPriceBlock stacks the deals and the price,
 * the total, and then partner and button. Both take out the props they use themselves and pass the
 * rest, such as nightType and totalNights, to RatePrice. Neither holds state of its own: a press
 * on the price or the button ends in the caller's callbacks.
 */
import { View } from 'react-native';
import { culture } from '@/platform/culture';
import { formatCurrency } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { PartnerMark, type PartnerMarkProps } from './PartnerMark';
import { RateDeals } from './RateDeals';
import { RatePrice, type RatePriceProps } from './RatePrice';
import { SelectRateButton } from './SelectRateButton';

type RatePriceBlockProps = PartnerMarkProps &
  Omit<RatePriceProps, 'onPress'> & {
    /**
     * Becomes the onPress of RatePrice, which is why that prop is omitted above.
     */
    openPriceBreakdown: () => void;
    onSelect: () => void;
  };

/** Who sells the rate, what it costs, and the button that books it. */
export const RatePriceBlock = ({
  rate,
  openBottomSheet,
  openPriceBreakdown,
  onSelect,
  ...price
}: RatePriceBlockProps) => {
  // The button below has the rate's rateRef as its key: when another rate takes this place, React
  // mounts a new button, and whatever state the old one held is dropped.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <PartnerMark rate={rate} openBottomSheet={openBottomSheet} />
      <View style={styles.priceAndButton}>
        <RatePrice rate={rate} {...price} onPress={openPriceBreakdown} />
        <SelectRateButton key={rate.href.rateRef} hasSpinner onSelect={onSelect} />
      </View>
    </View>
  );
};

/** The same where the total cost leads: deals and total stand around the price, the button below. */
export const TotalCostPriceBlock = ({
  rate,
  analyticsScreen,
  openBottomSheet,
  openPriceBreakdown,
  onSelect,
  ...price
}: RatePriceBlockProps & { analyticsScreen?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A number, so it is formatted below in the current currency. The check against undefined lets a
  // total of 0 show; a bare 0 before && would end up in the View, outside a text, which React
  // Native doesn't allow.
  const total = rate.price?.rawTotalWithTaxes;
  return (
    <View style={styles.totalCost}>
      <View style={styles.dealsAndPrice}>
        <RateDeals rate={rate} analyticsScreen={analyticsScreen} isRow />
        <RatePrice rate={rate} {...price} onPress={openPriceBreakdown} />
      </View>
      {total !== undefined && (
        <LmrText textStyle="xs" style={styles.total}>
          {translate('hotels_main_price_total_with_taxe_fee', formatCurrency(total, culture.currencyCode, 0))}
        </LmrText>
      )}
      <View style={styles.row}>
        <PartnerMark rate={rate} openBottomSheet={openBottomSheet} />
        <SelectRateButton key={rate.href.rateRef} hasSpinner={false} onSelect={onSelect} />
      </View>
    </View>
  );
};

/**
 * Rows wrap where the width runs out. Price and button are wrapped in one view, so they move down
 * together, and the automatic start margin keeps them at the end even where no partner stands
 * before them.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingMd,
  },
  priceAndButton: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: tokens.spacingMd,
    marginStart: 'auto',
  },
  totalCost: { gap: tokens.spacingSm },
  dealsAndPrice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: tokens.spacingMd,
  },
  total: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs, textAlign: 'right' },
});
