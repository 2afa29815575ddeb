import { pick } from 'es-toolkit/object/pick';
import { useEffect, useState } from 'react';
import { tracePerformance } from '@/platform/host/PerformanceTrace';
import { useLatest } from '@/shared/kit/useLatest';
import { PRICE_BUCKETS } from '@/store/constants';
import { createSelector } from '@/store/createSelector';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { getNights } from '@/store/selectors/dayView';
import type { HotelCardContent } from './HotelCard';
import type { HotelCardContainerProps } from './hotelCardProps';
import { isWholeStayPrice, locationText, priceStageOf } from './hotelCardRules';
import { logHotelCardImageSwipe, pressHotelCard } from './pressHotelCard';
import { SteadyHotelCard } from './SteadyHotelCard';

/** Of the search, what changes the look of its cards. They all get the same record, made once per change. */
const getSearchLook = createSelector(
  [
    (state: RootState) => state.searchResults.results?.searchStatus?.firstPageStatus,
    (state: RootState) => state.config.hotelsSearchPerformanceImprovement,
    (state: RootState) => state.filters[PRICE_BUCKETS]?.nightType,
    getNights,
    (state: RootState) => state.config.hotelsPoiFilterEnabled,
    (state: RootState) => state.config.hotelsCurrencySwitchEnabled,
  ],
  (firstPageStatus, searchVariant, priceType, nights, isPoiFilterEnabled, hasCurrencySwitch) => ({
    firstPageStatus,
    priceStage: priceStageOf(firstPageStatus, searchVariant),
    isWholeStay: isWholeStayPrice(priceType, nights),
    isPoiFilterEnabled,
    hasCurrencySwitch,
  }),
);
type SearchLook = ReturnType<typeof getSearchLook>;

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
    'searchCompleted',
    'testID',
    'needLogImageLoadedTime',
  ]),
  ...pick(card.queryParameters, ['hotelId', 'trafficSource', 'impressionId']),
  priceStage: search.priceStage,
  isWholeStay: search.isWholeStay,
  location: locationText(card, search.isPoiFilterEnabled),
  hasSpaceAbove: card.firstItem && !search.hasCurrencySwitch,
  isNameBelowPhotos: card.hotelsDayviewCardStyle === 'C',
  style: card.hotelCardStyle,
});

/** A hotel of the results, of the hotel searched by name, or of those viewed before. */
export const HotelCardContainer = (card: HotelCardContainerProps) => {
  const store = useAppStore();
  const search = useAppSelector(getSearchLook);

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
