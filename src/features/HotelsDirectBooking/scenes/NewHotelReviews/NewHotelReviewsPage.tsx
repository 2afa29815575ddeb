/*
 * Shows a hotel's reviews on one scrolling page: the title and rating, then the Tripadvisor list,
 * then the Trip list with its filters. `useOpeningReviews` supplies the first reviews, which
 * decide which lists and tabs there are; `useTripReviews` continues from them and supplies the
 * paging. `usePartnerTabs` measures the parts as they are laid out and follows the scroll
 * position, so that the tabs can mark a list and lead to it. The layout and the tabs have to share
 * one scroll ref for that.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { reporterOf } from '@/analytics/screenEvents';
import { nameInCrashReports } from '@/app/crashReport';
import type { FromHotelDetails, HotelReviewsNavigation } from '@/app/payloads';
import { newHotelReviewsPageKey } from '@/platform/screenKeys';
import { Later } from '@/shared/kit/Later';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { HotelRatingSummary } from '../../components/hotelContent/HotelRatingSummary';
import { isScore } from '../../components/hotelContent/isScore';
import { useSharedSheet } from '../../components/page/useSharedSheet';
import { reviewsOf, TRIP, TRIPADVISOR } from '../../components/reviews/partners';
import { DetailSubPageLayout } from '../../components/subPage/DetailSubPageLayout';
import { readingColumn } from '../../components/subPage/readingColumn';
import { SubPageTitle } from '../../components/subPage/SubPageTitle';
import { ReviewsFiltersBar } from './filters/ReviewsFiltersBar';
import { groupsOnOffer } from './filters/reviewFilters';
import { TaReviewsList } from './lists/TaReviewsList';
import { TripReviewsList } from './lists/TripReviewsList';
import { ReviewTabs } from './ReviewTabs';
import { useOpeningReviews } from './useOpeningReviews';
import { usePartnerTabs } from './usePartnerTabs';
import { useTripReviews } from './useTripReviews';

const { eventName } = reporterOf(newHotelReviewsPageKey);

/**
 * The navigation values are optional, so the page has to cope without reviews, title or rating
 * summary.
 */
type NewHotelReviewsPageProps = Partial<HotelReviewsNavigation> & FromHotelDetails;

const NEAR_THE_END = 0.1;

/** The reviews of both partners one below the other, with tabs that lead to each. */
export const NewHotelReviewsPage = ({
  hotelReviews,
  reviewRatingSummary,
  HDScrollPosition,
}: NewHotelReviewsPageProps) => {
  const { openingReviews, isWaiting } = useOpeningReviews(hotelReviews);
  const { reviews = [], searchStatus, pageTitle } = openingReviews;
  // With `||` an empty title falls back to the translation as well.
  const title = pageTitle || translate('hdb_new_reviews_title');
  const taReviews = reviewsOf(TRIPADVISOR, reviews);
  // Taken from the opening reviews and not from `tripReviews`: if filters leave no Trip review,
  // the list and its filter bar still stay, and the filters can be changed again.
  const hasTripReviews = reviewsOf(TRIP, reviews).length > 0;
  // Tabs make sense only with two lists to choose between. They are the layout's second child,
  // hence the sticky index 1 below; without them nothing may stick, or the index would point at
  // something else.
  const hasTabs = taReviews.length > 0 && hasTripReviews;
  const partners = searchStatus?.reviewPartner ?? [];
  // The search status sets the order of the tabs. When it names no partner, Tripadvisor comes
  // first, as in the lists. The first id also counts as selected until `tabs` has one.
  const partnerIds = partners.length > 0 ? partners.map(({ partnerId }) => partnerId) : [TRIPADVISOR, TRIP];

  const shownHotelId = useAppSelector(state => state.queryParameters.hotelId);
  // The reviews' own hotel id goes first, and the shown hotel's id stands in when it is missing or
  // empty. Without Trip reviews the hook gets no id at all.
  const hotelId = hasTripReviews ? reviews[0]?.hotelId || shownHotelId : undefined;
  const { tripReviews, ...paging } = useTripReviews(hotelId, openingReviews);
  const applied = useAppSelector(state => state.reviewsFilters);
  const groups = groupsOnOffer(openingReviews.filters, tripReviews.filters, applied);
  // One sheet in two halves: its view goes to `PageUnderSheet`, outside the scrolling content, and
  // its operations to the filter bar that uses it.
  const sheet = useSharedSheet();
  const scrollView = useRef<ScrollView>(null);
  const tabs = usePartnerTabs(scrollView);

  return (
    <PageUnderSheet sheet={sheet.view}>
      <DetailSubPageLayout
        titleText={title}
        eventPrefix={eventName}
        HDScrollPosition={HDScrollPosition}
        scrollViewRef={scrollView}
        scrollListener={(position, isEndReached) => {
          // The tabs follow each reported position, but more reviews are asked for only near the
          // end. After a failure scrolling no longer asks, or each further move at the end would
          // repeat the request.
          tabs.followScrolling(position);
          if (isEndReached && !paging.hasFailed) paging.askForMore();
        }}
        onEndReachedThreshold={NEAR_THE_END}
        stickyHeaderIndices={hasTabs ? [1] : []}
        contentContainerStyle={readingColumn}
      >
        <View onLayout={tabs.measureAbove}>
          <SubPageTitle style={styles.title}>{title}</SubPageTitle>
          {isScore(reviewRatingSummary?.formatScore) && (
            <View style={styles.rating}>
              <HotelRatingSummary reviewRatingSummary={reviewRatingSummary} />
            </View>
          )}
        </View>
        {hasTabs && (
          <ReviewTabs
            partnerIds={partnerIds}
            selectedId={tabs.selectedId ?? partnerIds[0]}
            onPress={tabs.goToList}
          />
        )}
        <View>
          {isWaiting && <LmrSpinner />}
          {taReviews.length > 0 && (
            <View onLayout={tabs.measureList(TRIPADVISOR)} style={styles.list}>
              <TaReviewsList reviews={taReviews} hasTripReviews={hasTripReviews} />
            </View>
          )}
          {hasTripReviews && (
            <Later isFirst={taReviews.length === 0}>
              <View onLayout={tabs.measureList(TRIP)} style={styles.list}>
                <TripReviewsList
                  reviews={reviewsOf(TRIP, tripReviews.reviews)}
                  filters={
                    groups.length > 0 && <ReviewsFiltersBar groups={groups} sheet={sheet.operations} />
                  }
                  {...paging}
                />
              </View>
            </Later>
          )}
        </View>
      </DetailSubPageLayout>
    </PageUnderSheet>
  );
};
nameInCrashReports('HotelReviewsScreen', NewHotelReviewsPage);

const styles = StyleSheet.create({
  title: { marginBottom: tokens.spacingBase },
  rating: { paddingBottom: tokens.spacingXxl },
  list: { paddingTop: tokens.spacingLg },
});
