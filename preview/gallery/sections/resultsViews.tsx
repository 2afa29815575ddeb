import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { ProgressBar } from '@/features/HotelsDirectBooking/components/ProgressBar';
import { AboutResultsBanner } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/AboutResultsBanner';
import { AboutResultsSheet } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/AboutResultsSheet';
import { DirectDiscountBanner } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/DirectDiscountBanner';
import { DiscountLoadingModal } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/DiscountLoadingModal';
import { HotelCardPlaceholders } from '@/features/HotelsDirectBooking/scenes/HotelsDayview/components/HotelCardPlaceholders';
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

const sheet = LmrDynamicStyleSheet.create({
  /** To the edges of the screen, as in the results. */
  wide: { marginHorizontal: -tokens.spacingBase },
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

const Wide = ({
  children,
  as,
}: {
  children: ReactNode;
  as?: 'header' | 'explanation' | 'mapFrame' | 'prompt';
}) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return <View style={styles.wide}>{as ? <View style={styles[as]}>{children}</View> : children}</View>;
};

const lisbon = { n_e_lat: 38.745, n_e_lng: -9.1, s_w_lat: 38.695, s_w_lng: -9.19 };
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

const coupon = (hours: number) => ({
  discountType: 2,
  discountPercentage: 15,
  expirationDateTime: new Date(Date.now() + hours * 3_600_000).toISOString(),
});
const filterDeeds = {
  setFilter: doNothing,
  setSelectedFilter: doNothing,
  setSelectedFilterForDayview: doNothing,
  setSelectedAllFilters: doNothing,
};

const searching = { searchParameters: { entityId: '27544008' }, config: { minutesBeforeRefreshPrices: 15 } };

const filtered = createTestStore({
  selectedFiltersForDayview: [
    { type: 'stars', id: '5', label: '5 stars' },
    { type: 'meal_plan', id: 'breakfast', label: 'Breakfast included' },
  ],
});

/** An overlay moves only when it comes up while its screen is there. */
const Overlay = ({ of: Content, label }: { of: typeof LoadingView; label: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [store] = useState(() => createTestStore(searching));
  const [isHidden, setHidden] = useState(true);
  return (
    <View style={[styles.wide, styles.overlays]}>
      <LmrButton title={isHidden ? label : 'Stop'} onPress={() => setHidden(!isHidden)} />
      <HotelCardPlaceholders />
      <Provider store={store}>
        <Content noNeedDisplayLoadingBar={isHidden} />
      </Provider>
    </View>
  );
};

const Reminder = ({ of: Content }: { of: typeof PriceChangeReminder | typeof StaleSearchReminder }) => {
  const [store] = useState(() => createTestStore(searching));
  const [completedAt, setCompletedAt] = useState<Date | null>(null);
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
  Content: () => (
    <>
      <Specimen name="Summary and progress: searching, finished" stacked>
        <Wide as="header">
          <ResultsSummary
            {...summary}
            {...sheetCallbacks}
            searchFinished={false}
            hotelsSearchPerformanceImprovement="B"
          />
        </Wide>
        <Wide>
          <ProgressBar percentage={64} />
        </Wide>
        <Wide as="header">
          <ResultsSummary {...summary} {...sheetCallbacks} searchFinished />
        </Wide>
      </Specimen>
      <Specimen name="What its button opens" stacked>
        <Wide as="explanation">
          <AboutResultsSheet sortedBest onClose={doNothing} />
        </Wide>
      </Specimen>
      <Specimen name="Map of the results; before there are any" stacked>
        <Wide as="mapFrame">
          <MapWindow boundary={lisbon} coordinates={hotels} searchFinished />
        </Wide>
        <Wide as="mapFrame">
          <MapWindow searchFinished />
        </Wide>
      </Specimen>
      <Specimen name="What the prices include; what France reads besides" stacked>
        <Wide>
          <AboutResultsBanner />
          <PricePolicyBanner
            hasSelectedFilters
            pricePolicyText="Prices are for one night and one room, taxes and fees included."
          />
        </Wide>
      </Specimen>
      <Specimen name="Direct discount; with deals only" stacked>
        <Wide>
          <DirectDiscountBanner coupon={coupon(30)} appliedFilters={{}} {...filterDeeds} />
          <DirectDiscountBanner
            coupon={coupon(2.4)}
            appliedFilters={{ discounts: { type: 'discounts', ids: ['2'] } }}
            {...filterDeeds}
          />
        </Wide>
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
      <Specimen name="Nothing to search for yet" stacked>
        <Wide as="prompt">
          <StartSearchPrompt toggleLocationModal={doNothing} />
        </Wide>
      </Specimen>
      <Specimen name="Loading" stacked>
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
