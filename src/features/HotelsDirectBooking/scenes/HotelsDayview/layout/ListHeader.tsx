/*
 * Decides from the state which warnings, banners and controls precede the hotels, and in what
 * order. Each part hangs on a condition of its own, so they come and go independently as replies
 * arrive. The deal comes from the hotels themselves, and the searched hotel closes the block,
 * right above the list.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import type { HotelCardCoupon, SearchResultHotel } from '@/store/model/search';
import { SelectedFiltersBarContainer } from '../../../components/filters/SelectedFiltersBarContainer';
import { AboutResultsBanner } from '../components/AboutResultsBanner';
import { DirectDiscountBanner } from '../components/DirectDiscountBanner';
import { PricePolicyBanner } from '../components/PricePolicyBanner';
import { hasReply } from '../hasReply';
import type { ResultsScreen } from '../resultsScreen';
import { MapPanel } from './MapPanel';
import { SearchedHotel } from './SearchedHotel';
import { CrimeaWarning, CrisisCard } from './SearchWarnings';

/**
 * Goes by truthiness: a discount of 0 or an empty date or type makes the coupon incomplete, and
 * the lookup moves on to the next hotel.
 */
const isComplete = ({ discountPercentage, expirationDateTime, discountType }: HotelCardCoupon) =>
  Boolean(discountPercentage && expirationDateTime && discountType);

/** The deal to announce. Its kind doesn't matter here: the banner passes over those that it has no words for. */
const firstCompleteCoupon = (hotels: SearchResultHotel[] = []) =>
  hotels.find(({ coupon }) => coupon && isComplete(coupon))?.coupon;

type ListHeaderProps = ResultsScreen & { showsMap: boolean };

/** What stands above the hotels and scrolls away with them. */
export const ListHeader = ({ state, operations, showsMap }: ListHeaderProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { searchResults, pricePolicy, selectedFilters } = state;
  const { warningCrisis, hotels, entity } = searchResults;
  // The first complete coupon in list order wins, not the largest: with 10 percent on the first
  // hotel and 20 on the second, 10 is announced. Before there are hotels this is undefined, and
  // the banner stays away.
  const coupon = firstCompleteCoupon(hotels);
  // The searched hotel stands beside the header view rather than in it, so it doesn't take on the
  // header's background. The policy banner is drawn with an empty text until there is a reply; if
  // that brings no policy, the banner goes.
  return (
    <>
      <View style={styles.header}>
        {searchResults.showCrimeaWarning && <CrimeaWarning />}
        {warningCrisis && <CrisisCard {...warningCrisis} />}
        {state.cultureParameters.market === 'FR' && <AboutResultsBanner />}
        {showsMap && <MapPanel state={state} onPress={operations.onPressMap} />}
        {/* Has its room from the start, or the hotels below would jump when it comes. */}
        {(pricePolicy || !hasReply(searchResults)) && (
          <PricePolicyBanner
            pricePolicyText={pricePolicy ?? ''}
            hasSelectedFilters={selectedFilters.length > 0}
          />
        )}
        {(state.hasHotel || searchResults.hotelPivot) && <SelectedFiltersBarContainer />}
        {coupon && (
          <DirectDiscountBanner
            coupon={coupon}
            appliedFilters={state.appliedFilters}
            selectedFilters={selectedFilters}
            setFilter={operations.setFilter}
            setSelectedFilter={operations.setSelectedFilter}
            setSelectedFilterForDayview={operations.setSelectedFilterForDayview}
            setSelectedAllFilters={operations.setSelectedAllFilters}
          />
        )}
      </View>
      {entity?.mapping_entity_type === 'Hotel' && <SearchedHotel state={state} operations={operations} />}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  header: { backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.backgroundDarkColor } },
});
