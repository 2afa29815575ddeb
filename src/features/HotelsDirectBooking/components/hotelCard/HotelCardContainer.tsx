import { pick } from 'es-toolkit/object/pick';
import { useEffect, useState } from 'react';
import { tracePerformance } from '@/platform/host/PerformanceTrace';
import { useLatest } from '@/shared/kit/useLatest';
import { PRICE_BUCKETS } from '@/store/constants';
import { createSelector } from '@/store/createSelector';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { nightsOr } from '@/store/selectors/stayDates';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { HotelCardContent } from './HotelCard';
import type { HotelCardContainerProps } from './hotelCardProps';
import { isWholeStayPrice, locationText, priceStageOf } from './hotelCardRules';
import { logHotelCardImageSwipe, pressHotelCard } from './pressHotelCard';
import { SteadyHotelCard } from './SteadyHotelCard';

/** What the look of all cards depends on in the search. They share one record, made once per change. */
const getSearchLook = createSelector(
  [
    (state: RootState) => state.searchResults.results?.searchStatus?.firstPageStatus,
    (state: RootState) => state.config.hotelsSearchPerformanceImprovement,
    (state: RootState) => state.filters[PRICE_BUCKETS]?.nightType,
    (state: RootState) => state.config.hotelsPoiFilterEnabled,
    (state: RootState) => state.config.hotelsCurrencySwitchEnabled,
  ],
  (firstPageStatus, searchVariant, priceType, isPoiFilterEnabled, hasCurrencySwitch) => ({
    firstPageStatus,
    priceStage: priceStageOf(firstPageStatus, searchVariant),
    priceType,
    isPoiFilterEnabled,
    hasCurrencySwitch,
  }),
);
type SearchLook = ReturnType<typeof getSearchLook>;

/** Hotels viewed before get their prices apart from any search: the page may have been opened without one. */
const withoutSearch = { firstPageStatus: 'COMPLETED', priceStage: 'settled' } as const;

const nightsOf = ({ checkinDate, checkoutDate }: QueryParameters) => nightsOr(1)(checkinDate, checkoutDate);

const contentOf = (card: HotelCardContainerProps, search: SearchLook): HotelCardContent => ({
  ...pick(card, [
    'index',
    'isBrowseDayView',
    'hotelName',
    'stars',
    'distance',
    'price',
    'cheapestOfferPartnerName',
    'reviewSummary',
    'cug',
    'coupon',
    'images',
    'rateFeatures',
    'isUpSorted',
    'testID',
    'needLogImageLoadedTime',
  ]),
  ...pick(card.queryParameters, ['hotelId', 'trafficSource', 'impressionId']),
  priceStage: search.priceStage,
  isWholeStay: isWholeStayPrice(search.priceType, nightsOf(card.queryParameters)),
  // Makes no difference to a card that has its price.
  searchCompleted: !card.price && card.searchCompleted,
  location: locationText(card, search.isPoiFilterEnabled),
  hasSpaceAbove: card.firstItem && !search.hasCurrencySwitch,
  isNameBelowPhotos: card.hotelsDayviewCardStyle === 'C',
  style: card.hotelCardStyle,
});

/** A hotel of the results, of the hotel searched by name, or of those viewed before. */
export const HotelCardContainer = (card: HotelCardContainerProps) => {
  const store = useAppStore();
  const search = { ...useAppSelector(getSearchLook), ...(card.isBrowseDayView && withoutSearch) };

  // A poll changes much that only a press needs: that is looked up at the press and redraws nothing.
  const latest = useLatest(card);
  const [deeds] = useState(() => ({
    onPress: (isEndEntry: boolean) => pressHotelCard(latest.current, store.getState(), isEndEntry),
    onImageSwipe: () => logHotelCardImageSwipe(latest.current),
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first result has been received once only
  useEffect(() => {
    if (card.firstItem) tracePerformance('onFirstResultReceived');
  }, []);

  return (
    <SteadyHotelCard content={contentOf(card, search)} firstPageStatus={search.firstPageStatus} {...deeds} />
  );
};
