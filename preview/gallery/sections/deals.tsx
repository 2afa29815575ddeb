/*
 * Shows the discount badges and the countdown text with short, long and absent descriptions, in
 * both alignments, and with and without an expiry. The timed specimens share one moment of expiry.
 */
import { CountdownText } from '@/shared/ui/CountdownText';
import { CouponBadge } from '@/shared/ui/CouponBadge';
import { CugBadgePlus } from '@/shared/ui/CugBadgePlus';
import { type GallerySection, Specimen } from '../Section';

/**
 * Worked out once, when the module loads: 30 × 3,600,000 ms is 108,000,000 ms from then. The time
 * left therefore shrinks while the gallery stays open and starts afresh only on a reload.
 */
const inThirtyHours = new Date(Date.now() + 30 * 3_600_000).toISOString();

export const deals: GallerySection = {
  title: 'Deals',
  Content: () => (
    <>
      <Specimen name="CugBadgePlus, align right and left" stacked>
        <CugBadgePlus description="Members’ price" discount="−12%" />
        <CugBadgePlus description="Members’ price" discount="−12%" align="left" />
        <CugBadgePlus discount="−9% on mobile" align="left" />
        <CugBadgePlus
          description="A price for travellers who have been with us for longer than a whole year"
          discount="−12%"
        />
      </Specimen>
      <Specimen name="CouponBadge: press the first">
        <CouponBadge couponDiscount={15} partnerName="Staylark" expirationDateTime={inThirtyHours} />
        <CouponBadge couponDiscount={15} />
      </Specimen>
      <Specimen name="CountdownText" stacked>
        <CountdownText
          textStyle="sm"
          translationString="Selected hotels for another {strong}{time}{/strong}"
          timePlaceholder="{time}"
          expirationDateTime={inThirtyHours}
        />
      </Specimen>
    </>
  ),
};
