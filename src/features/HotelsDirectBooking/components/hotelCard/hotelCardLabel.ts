/*
 * Builds the text that a screen reader speaks for a hotel card. Each part is worked out by itself
 * and comes out empty or false when its data is missing; the empty parts are then dropped and the
 * rest joined with blanks. The order of the list is the order of speaking.
 */
import { translate } from '@/shared/translations/translate';
import { DISCOUNT_TYPE } from '@/store/constants';
import type { HotelRateFeature, SearchResultHotel } from '@/store/model/search';
import { isScore } from '../hotelContent/isScore';

type Spoken = Pick<
  SearchResultHotel,
  'stars' | 'price' | 'coupon' | 'cheapestOfferPartnerName' | 'reviewSummary' | 'rateFeatures' | 'distance'
> & {
  index: number;
  /** One of the hotels viewed, each of which has the index 0: its place is left out. */
  isBrowseDayView?: boolean;
  hotelName?: string;
  isWholeStay: boolean;
};

const discountWords = ({ coupon, cheapestOfferPartnerName, isWholeStay }: Spoken) => {
  // Other coupons give an empty text, which the label drops.
  if (coupon?.discountType !== DISCOUNT_TYPE.directDiscount) return '';
  const oldPrice = isWholeStay ? 'hdb_aria_originPriceTotal' : 'hdb_aria_originPriceOneNight';
  // The partner is optional and is filtered out before joining, so no double blank is left.
  return [
    translate('hdb_aria_discount', coupon.discountPercentage),
    cheapestOfferPartnerName && translate('hdb_aria_partner', cheapestOfferPartnerName),
    `${translate(oldPrice, coupon.priceWithoutCoupon)}.`,
  ]
    .filter(Boolean)
    .join(' ');
};

const featureWords = (features: HotelRateFeature[] = []) => {
  const texts = features.map(({ text }) => text).filter(Boolean);
  // Taking the last text off leaves only the others for the joined list: breakfast, parking and
  // wifi become "breakfast,parking" and "wifi". With no texts it is undefined.
  const last = texts.pop();
  if (last === undefined) return '';
  return texts.length > 0
    ? translate('hdb_aria_multiAmenity', texts.join(','), last)
    : translate('hdb_aria_oneAmenity', last);
};

/** The whole card in one sentence after the other, for screen readers. */
export const hotelCardLabel = (hotel: Spoken): string => {
  const { hotelName, stars = 0, price, isWholeStay, reviewSummary, rateFeatures, distance } = hotel;
  const priceWord = isWholeStay ? 'hdb_dayview_hotel_card_total' : 'hdb_dayview_hotel_card_a_night';
  // Each part brings its own full stop, in its translation or added here, as the join puts only a
  // blank between them. A review count of 0 is dropped by the filter, and the score with it.
  return [
    !hotel.isBrowseDayView && translate('hdb_aria_option', hotel.index + 1),
    hotelName && `${hotelName}.`,
    `${translate(`hdb_stars_${Math.floor(stars)}`)}.`,
    price && `${price} ${translate(priceWord)}.`,
    discountWords(hotel),
    isScore(reviewSummary?.value) &&
      reviewSummary.count &&
      `${translate('hdb_aria_trip_advisor_reviews_and_ratings', reviewSummary.value, reviewSummary.count)}.`,
    featureWords(rateFeatures),
    distance && `${distance}.`,
  ]
    .filter(Boolean)
    .join(' ');
};
