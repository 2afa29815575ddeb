import type { HotelCardContainerProps } from './hotelCardProps';

/** For tests: an ordinary hotel of the results, with the given fields in place of its own. */
export const sampleCard = (fields: Partial<HotelCardContainerProps> = {}): HotelCardContainerProps => ({
  index: 0,
  hotelName: 'Casa do Miradouro',
  stars: 4,
  distance: '0.6 km from the centre',
  images: ['https://photos.test/1_WxH.webp', 'https://photos.test/2_WxH.webp'],
  reviewSummary: {
    value: 4.6,
    formatValue: '4.6',
    description: 'Excellent',
    count: 1204,
    formatCount: '1,204',
  },
  price: '€148',
  rawPrice: 148,
  cheapestOffer: 'dbook',
  cheapestOfferPartnerId: 'd_st',
  cheapestOfferPartnerName: 'Staylark',
  cheapestOfferRateId: 'rate-1',
  offerTypes: 'dbookAndMeta',
  queryParameters: { hotelId: '27544008001', trafficSource: 'home', impressionId: 'visit-1' },
  searchId: 'search-1',
  searchCompleted: true,
  requestId: 'request-1',
  testID: 'card',
  ...fields,
});
