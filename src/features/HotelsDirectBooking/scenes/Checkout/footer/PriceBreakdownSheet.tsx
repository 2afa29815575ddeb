/*
 * Puts the parts of the price into a bottom sheet, in one of two forms. The config flag that
 * chooses the form is the one the price footer reads, so both change together. The sheet receives
 * the footer's own props, takes the rate from them and passes them on whole to a second footer
 * below the scrolling content.
 */
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { cugDealOf } from '../../../components/rates/cugDealOf';
import { PriceBreakdown } from '../../../components/rates/priceBreakdown/PriceBreakdown';
import { TotalCostPriceBreakdownContainer } from '../../../components/rates/priceBreakdown/TotalCostPriceBreakdownContainer';
import { SheetScrollView } from '../../../components/rates/rateDetails/SheetScrollView';
import { CheckoutPriceFooter } from './CheckoutPriceFooter';
import type { FooterProps } from './footerProps';

/** What the price is made of. */
export const PriceBreakdownSheet = (footer: FooterProps) => {
  const { rate, sheet } = footer;
  const leadsWithTotalCost = useAppSelector(({ config }) => Boolean(config.hotelsTotalCostUpfrontEnabled));
  const legalAgreements = useAppSelector(state => state.checkoutData.data.legalAgreements);
  // Shared by both forms. The partner's name in the legal agreements goes before the one on the
  // rate, which steps in when the first is null or undefined.
  const breakdown = {
    prices: rate.price ?? {},
    cugInfo: cugDealOf(rate),
    couponDeal: rate.couponDeal,
    partnerName: legalAgreements?.partnerName ?? rate.partner?.name,
  };
  // The footer stands outside the scroll view, so the total and the button stay in sight however
  // long the breakdown is.
  return (
    <BottomSheetFrame
      title={translate('hdb_bottom_sheet_price_breakdown')}
      bottomSheetClose={() => sheet.close()}
    >
      <SheetScrollView>
        {leadsWithTotalCost ? (
          <TotalCostPriceBreakdownContainer {...breakdown} guaranteePolicy={rate.guaranteePolicy} />
        ) : (
          <PriceBreakdown {...breakdown} showFSSInfo />
        )}
      </SheetScrollView>
      {!leadsWithTotalCost && <CheckoutPriceFooter {...footer} />}
    </BottomSheetFrame>
  );
};
