/*
 * Shows the small views around hotel results: summary, progress, map, banners, empty states,
 * loading overlays and reminders of old prices. Most are fixed samples placed in a Frame that
 * gives them the height or ground they need. Overlay and Reminder hold state instead, because
 * their views appear in answer to a press, and each instance has a store of its own made from the
 * same searching state. The empty state with filters in force reads another store, filtered, built
 * when the module loads.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { ProgressBar } from '@/features/HotelsDirectBooking/components/page/ProgressBar';
import { AboutResultsBanner } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/AboutResultsBanner';
import { AboutResultsSheet } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/AboutResultsSheet';
import { DirectDiscountBanner } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/DirectDiscountBanner';
import { HotelCardPlaceholders } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/HotelCardPlaceholders';
import { DiscountLoadingModal } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/LoadingView/DiscountLoadingModal';
import { LoadingView } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/LoadingView/LoadingView';
import { MapWindow } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/MapWindow';
import { NoResultsView } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/NoResultsView';
import { PriceChangeReminder } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/PriceChangeReminder';
import { PricePolicyBanner } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/PricePolicyBanner';
import { ResultsSummary } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/ResultsSummary';
import { StaleSearchReminder } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/StaleSearchReminder';
import { StartSearchPrompt } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/StartSearchPrompt';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { createTestStore } from '@/store/testing';
import { type GallerySection, Specimen } from '../Section';

const doNothing = () => undefined;

/**
 * The keys header, explanation, mapFrame and prompt are chosen by name through Frame, while
 * overlays belongs to Overlay. Its fixed height and hidden overflow clip whatever the placeholders
 * or the loading view draw beyond 480.
 */
const sheet = LmrDynamicStyleSheet.create({
  header: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: tokens.spacingBase,
    backgroundColor: { light: colors.colorZephGray, dark: colors.colorBlackTint01 },
  },
  mapFrame: {
    height: 2 * tokens.spacingXxl,
    marginHorizontal: tokens.spacingMd,
    borderWidth: tokens.borderSizeXl,
    borderRadius: tokens.spacingMd,
    borderColor: { light: colors.colorWhite, dark: colors.colorBlackTint04 },
    boxShadow: tokens.cardShadow,
  },
  prompt: { height: 500 },
  explanation: { height: 520, backgroundColor: colors.backgroundTertiaryColor },
  overlays: { height: 480, overflow: 'hidden' },
});

/**
 * The names in the union must be keys of sheet, since Frame uses the value directly to look up the
 * style; a new kind of frame needs both.
 */
type FrameProps = { as: 'header' | 'explanation' | 'mapFrame' | 'prompt'; children: ReactNode };

/** What holds the view in the results. */
const Frame = ({ as, children }: FrameProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return <View style={styles[as]}>{children}</View>;
};

/**
 * North-east and south-west corners of the map's area: latitude from 38.695 to 38.745, longitude
 * from -9.19 to -9.1.
 */
const lisbon = { n_e_lat: 38.745, n_e_lng: -9.1, s_w_lat: 38.695, s_w_lng: -9.19 };
/**
 * Fifteen points computed without chance, so the map looks the same each time. The sine keeps
 * latitude within 0.012 of 38.722, and longitude grows by 0.0053 a step from -9.182 to about
 * -9.108 at index 14. All of them therefore lie inside the lisbon boundary; more points or a wider
 * step could leave it.
 */
const hotels = Array.from({ length: 15 }, (_, index) => ({
  latitude: 38.722 + Math.sin(index * 5) * 0.012,
  longitude: -9.182 + index * 0.0053,
}));

const summary = {
  resultsSummary: '214 hotels in Lisbon',
  selectedSortType: '-relevance',
  market: 'UK',
  partners: ['Staylark', 'Citadine', 'Keypost'],
};

const sheetCallbacks = {
  openBottomSheet: doNothing,
  closeBottomSheet: doNothing,
  getRenderContent: doNothing,
};

/**
 * The expiry is counted from the moment of the call, so the samples don't go out of date. An hour
 * is 3,600,000 ms: coupon(2.4) expires 8,640,000 ms later, which is 2 hours and 24 minutes. The
 * calls sit in the section's Content, so rendering it again starts the time anew.
 */
const coupon = (hours: number) => ({
  discountType: 2,
  discountPercentage: 15,
  expirationDateTime: new Date(Date.now() + hours * 3_600_000).toISOString(),
});
/**
 * The banners' filter callbacks do nothing, so pressing one doesn't switch it between its two
 * states; appliedFilters sets the state shown.
 */
const filterDeeds = {
  setFilter: doNothing,
  setSelectedFilter: doNothing,
  setSelectedFilterForDayview: doNothing,
  setSelectedAllFilters: doNothing,
};

/**
 * Given to the stores of both Overlay and Reminder, so a change here affects the loading views as
 * well as the reminders.
 */
const searching = { searchParameters: { entityId: '27544008' }, config: { minutesBeforeRefreshPrices: 15 } };

/**
 * Two chosen filters of different types, for the one NoResultsView that is wrapped in this store.
 */
const filtered = createTestStore({
  selectedFiltersForDayview: [
    { type: 'stars', id: '5', label: '5 stars' },
    { type: 'meal_plan', id: 'breakfast', label: 'Breakfast included' },
  ],
});

/** An overlay moves for as long as it is there: it comes up at a press. */
const Overlay = ({ of: Content, label }: { of: typeof LoadingView; label: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Created once per Overlay, so the two loading views don't share a store and can run side by
  // side.
  const [store] = useState(() => createTestStore(searching));
  // True at first, so nothing moves until the button is pressed. The view stays mounted throughout
  // and learns through noNeedDisplayLoadingBar whether to show itself; the same button, then
  // titled Stop, hides it again.
  const [isHidden, setHidden] = useState(true);
  return (
    <View style={styles.overlays}>
      <LmrButton title={isHidden ? label : 'Stop'} onPress={() => setHidden(!isHidden)} />
      <HotelCardPlaceholders />
      <Provider store={store}>
        <Content noNeedDisplayLoadingBar={isHidden} />
      </Provider>
    </View>
  );
};

/**
 * Both reminders get one common set of props, so a prop that either of them needs has to be passed
 * here.
 */
const Reminder = ({ of: Content }: { of: typeof PriceChangeReminder | typeof StaleSearchReminder }) => {
  const [store] = useState(() => createTestStore(searching));
  // Null means that no search has been completed. The button sets new Date(0), the start of 1970,
  // which is far older than the 15 minutes in searching.
  const [completedAt, setCompletedAt] = useState<Date | null>(null);
  // Serves as both the refresh action and the update of the completed time. Either one returns the
  // date to null, and the button can then bring the old search back.
  const forget = () => setCompletedAt(null);
  return (
    <Provider store={store}>
      <LmrButton title="An old search" onPress={() => setCompletedAt(new Date(0))} />
      <Content
        startTimeDate={completedAt}
        screenIsInForeground
        searchResultsStale={false}
        setSearchStartFinishCycleId={doNothing}
        onRefreshAction={forget}
        updateDayviewSearchhCompletedTime={forget}
        analyticsScreen="Gallery"
      />
    </Provider>
  );
};

export const resultsViews: GallerySection = {
  title: 'Results: small views',
  // Specimens with several views follow the order in their names. The summary appears before and
  // after the search ends, with the progress bar between; the map is given with and without
  // boundary and coordinates. The second discount banner starts with a discounts filter applied
  // and its coupon closer to expiry. Of the three empty states, the middle one alone is wrapped in
  // filtered and offers to reset filters.
  Content: () => (
    <>
      <Specimen name="Summary and progress: searching, finished" wide>
        <Frame as="header">
          <ResultsSummary
            {...summary}
            {...sheetCallbacks}
            searchFinished={false}
            hotelsSearchPerformanceImprovement="B"
          />
        </Frame>
        <ProgressBar percentage={64} />
        <Frame as="header">
          <ResultsSummary {...summary} {...sheetCallbacks} searchFinished />
        </Frame>
      </Specimen>
      <Specimen name="What its button opens" wide>
        <Frame as="explanation">
          <AboutResultsSheet sortedBest onClose={doNothing} />
        </Frame>
      </Specimen>
      <Specimen name="Map of the results; before there are any" wide>
        <Frame as="mapFrame">
          <MapWindow boundary={lisbon} coordinates={hotels} searchFinished />
        </Frame>
        <Frame as="mapFrame">
          <MapWindow searchFinished />
        </Frame>
      </Specimen>
      <Specimen name="What the prices include; what France reads besides" wide>
        <View>
          <AboutResultsBanner />
          <PricePolicyBanner
            hasSelectedFilters
            pricePolicyText="Prices are for 1 night and 2 rooms, taxes and fees included."
          />
        </View>
      </Specimen>
      <Specimen name="Direct discount; with deals only" wide>
        <View>
          <DirectDiscountBanner
            coupon={coupon(30)}
            appliedFilters={{}}
            selectedFilters={[]}
            {...filterDeeds}
          />
          <DirectDiscountBanner
            coupon={coupon(2.4)}
            appliedFilters={{ discounts: { type: 'discounts', ids: ['2'] } }}
            selectedFilters={[]}
            {...filterDeeds}
          />
        </View>
      </Specimen>
      <Specimen name="No hotels: nothing left, filters in force, a hotel searched by name" stacked>
        <NoResultsView message={translate('hdb_no_hotels_available')} showResetFilters={false} />
        <Provider store={filtered}>
          <NoResultsView showResetFilters />
        </Provider>
        <NoResultsView
          searchForHotelText={translate('hdb_searchPageError_label_filters_no_hotels_view_other_options')}
          showResetFilters={false}
        />
      </Specimen>
      <Specimen name="Nothing to search for yet" wide>
        <Frame as="prompt">
          <StartSearchPrompt toggleLocationModal={doNothing} />
        </Frame>
      </Specimen>
      <Specimen name="Loading" wide>
        <Overlay of={LoadingView} label="Search" />
        <Overlay of={DiscountLoadingModal} label="Look for deals" />
      </Specimen>
      <Specimen name="Reminders of old prices">
        <Reminder of={PriceChangeReminder} />
        <Reminder of={StaleSearchReminder} />
      </Specimen>
    </>
  ),
};
