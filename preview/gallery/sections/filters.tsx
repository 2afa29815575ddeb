/*
 * Shows the search filters outside their modal: the sections for price, stars, rating and chips,
 * the footer in its several states, and the sheet of sort options. A test store holds the applied
 * filters, and the sections get their share of them through a selector. Clearing and applying are
 * signalled by flags passed down through SectionSignals, which the component around the sections
 * flips.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { ChipFilter } from '@/features/HotelsDirectBooking/components/filters/ChipFilter';
import { FilterApplyFooter } from '@/features/HotelsDirectBooking/components/filters/FilterApplyFooter';
import { getShownFilters } from '@/features/HotelsDirectBooking/components/filters/linkedFilters';
import { OptionsSemiModal } from '@/features/HotelsDirectBooking/components/filters/OptionsSemiModal';
import { PriceFilter } from '@/features/HotelsDirectBooking/components/filters/PriceFilter';
import { RatingFilter } from '@/features/HotelsDirectBooking/components/filters/RatingFilter';
import { StarRatingFilter } from '@/features/HotelsDirectBooking/components/filters/StarRatingFilter';
import { SectionSignals } from '@/features/HotelsDirectBooking/components/filters/useSectionSignals';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import type { FilterFacet } from '@/store/model/filters';
import type { SearchProgress } from '@/store/model/search';
import { createTestStore } from '@/store/testing';
import { type GallerySection, Specimen } from '../Section';

/**
 * Builds a facet from labels alone. Ids are the positions as strings, so in ['Hotel', 'Hostel']
 * the second has id '1'; applied ids in the store must follow that numbering, and reordering
 * labels changes what is selected. Each value has a count of 3.
 */
const facet = (type: string, labels: string[], title = ''): FilterFacet => ({
  type,
  title,
  values: labels.map((label, index) => ({ id: String(index), label, count: 3 })),
});

/**
 * The first bucket is closed at 300, while the other two have null as their maximum. The applied
 * range of 150 to 600 in the store starts within the first bucket and ends beyond it.
 */
const prices: FilterFacet = {
  type: 'price_buckets',
  values: [
    { id: '0', label: '', minPrice: 90, maxPrice: 300 },
    { id: '1', label: '', minPrice: 300, maxPrice: null },
    { id: '2', label: '', minPrice: 900, maxPrice: null },
  ],
};

/**
 * Mixes values that have ids and linkage types of their own with facets built from labels. The
 * labels vary on purpose in length, script and number, from one short word to a long compound and
 * a right-to-left name, to show how the chips wrap.
 */
const chipFacets = [
  {
    type: 'covid',
    title: 'Plans may change',
    values: [
      { id: 'free_cancellation', label: 'Free cancellation', linkageType: 'cancellation' },
      { id: 'RoomRates_option_payOnArrival', label: 'Pay on arrival', linkageType: 'pay_type' },
    ],
  },
  facet('discounts', ['Discounts', 'Coupons']),
  facet('property_type', ['Hotel', 'Ferienwohnung', 'Hostel', 'Gasthaus', 'Bed & Breakfast']),
  facet('district', [
    'Alfama',
    'مدينة الملك عبد الله الاقتصادية',
    'Donaudampfschifffahrtsgesellschaftsviertel am Hauptbahnhof',
    'Belém',
    'Chiado',
    'Graça',
  ]),
  facet('chain', ['Northlight', 'Ferrand'], 'Hotel chain'),
];

/**
 * The same status is used for the search and for its first page, so a call describes a search by
 * status and number of hotels alone.
 */
const results = (status: SearchProgress, totalHotelsFiltered: number) => ({
  searchStatus: { status, firstPageStatus: status, completionPercentage: 50, searchId: '' },
  totalHotelsFiltered,
});

const doNothing = () => undefined;

/** Stands in for the sort-and-filter modal, whose signals the sections answer. */
const Sections = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const applied = useSelector(getShownFilters);
  // What counts is the change of the flag, not its value: each signal flips it, so a second press
  // is a change again. Setting it to true each time would go unnoticed after the first.
  const [isSetApply, setIsSetApply] = useState(false);
  const [toSetClear, setToSetClear] = useState(false);
  // Common to all sections. A section that calls filterModalApply flips the apply flag, which then
  // reaches every section within SectionSignals.
  const shared = {
    filterModalApply: () => setIsSetApply(flag => !flag),
    nights: 3,
    analyticsScreen: 'Gallery',
  };
  // Joins a facet to the filter applied under its type. For a type with no entry in the result,
  // applied is undefined, which a section has to accept.
  const section = (facet: FilterFacet) => ({ facet, applied: applied[facet.type], ...shared });
  return (
    <View style={styles.ground}>
      <LmrTextButton title="Clear" onPress={() => setToSetClear(flag => !flag)} />
      <SectionSignals value={{ isSetApply, toSetClear }}>
        <PriceFilter {...section(prices)} />
        <StarRatingFilter {...section(facet('stars', []))} />
        <RatingFilter {...section(facet('rating', []))} />
        {chipFacets.map(facet => (
          <ChipFilter key={facet.type} {...section(facet)} />
        ))}
      </SectionSignals>
    </View>
  );
};

/**
 * The padding is counted within the width, so adding it twice to the maximum leaves 560 for the
 * sections themselves.
 */
const sheet = LmrDynamicStyleSheet.create({
  ground: {
    width: '100%',
    maxWidth: 560 + 2 * tokens.spacingBase,
    alignSelf: 'center',
    padding: tokens.spacingBase,
    backgroundColor: colors.backgroundColor,
  },
});

const sortOptions = [
  { type: '-relevance', optionName: 'Best' },
  { type: 'price', optionName: 'Cheapest' },
  {
    type: 'distance',
    optionName: 'Entfernung vom Hauptbahnhof und allen anderen Sehenswürdigkeiten der Stadt',
  },
];

/**
 * Choosing an option only closes the sheet, just as pressing the backdrop does. The selected type
 * is fixed, so 'price' is marked again at the next opening.
 */
const Sort = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <LmrButton title="Sort" type="secondary" onPress={() => setIsOpen(true)} />
      <OptionsSemiModal
        isVisible={isOpen}
        onBackdropPress={() => setIsOpen(false)}
        onSortOptionSelected={() => setIsOpen(false)}
        selectedSortType="price"
        sortOptions={sortOptions}
      />
    </>
  );
};

const Content = () => {
  // Created once per mount, so filters changed in the sections survive a new render. Keys match
  // the facet types, and ids match those the facets carry: district '1' is the second label in its
  // list. Types left out here, such as chain, start with nothing applied.
  const [store] = useState(() =>
    createTestStore({
      filters: {
        price_buckets: { type: 'price_buckets', ids: [], price_min: 150, price_max: 600, nightType: 'total' },
        stars: { type: 'stars', ids: ['5', '4'] },
        rating: { type: 'rating', ids: ['4'] },
        district: { type: 'district', ids: ['1'] },
      },
    }),
  );
  return (
    <Provider store={store}>
      <Specimen name="Sections" stacked>
        <Sections />
      </Specimen>
      <Specimen name="Footer: searching, done, no hotels, searching in the fast variant" stacked>
        <FilterApplyFooter searchResults={results('PENDING', 0)} onPressApply={doNothing} />
        <FilterApplyFooter searchResults={results('COMPLETED', 12)} onPressApply={doNothing} />
        <FilterApplyFooter searchResults={results('COMPLETED', 0)} onPressApply={doNothing} />
        <FilterApplyFooter
          hotelsSearchPerformanceImprovement="B"
          searchResults={results('PENDING', 0)}
          onPressApply={doNothing}
        />
      </Specimen>
      <Specimen name="One of a few options">
        <Sort />
      </Specimen>
    </Provider>
  );
};

/**
 * Rendered as a component by the gallery, so each mount of the section gets a fresh store with the
 * starting filters.
 */
export const filters: GallerySection = { title: 'Filters', Content };
