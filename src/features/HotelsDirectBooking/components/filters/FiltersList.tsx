import { type ComponentType, memo, useDeferredValue, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import {
  AMENITIES,
  CANCELLATION,
  CHAIN,
  COVID,
  DISCOUNTS,
  DISTRICT,
  GUEST_TYPE,
  MEAL_PLAN,
  PRICE_BUCKETS,
  PROPERTY_TYPE,
  RATING,
  STARS,
} from '@/store/constants';
import { useAppSelector } from '@/store/hooks';
import { isUnchanged } from '@/store/keepUnchanged';
import { isUnderWay } from '@/store/model/search';
import { AmenitiesFilter } from './AmenitiesFilter';
import { ChipFilter } from './ChipFilter';
import { getShownFilters } from './linkedFilters';
import { isWorthShowing, keepPlaces, offeredFilters } from './offeredFilters';
import { PriceFilter } from './PriceFilter';
import { RatingFilter } from './RatingFilter';
import { StarRatingFilter } from './StarRatingFilter';
import type { FilterSectionProps } from './sectionContract';

/**
 * Every reply brings new records for all filters. A section is drawn anew only when what they say of it has changed,
 * so that a press shows at once.
 */
const steady = (Section: ComponentType<FilterSectionProps>) => memo(Section, isUnchanged);

const chipSection = steady(ChipFilter);

/** Filters of other types are applied by other ways and have no section. */
const sections = new Map([
  [PRICE_BUCKETS, steady(PriceFilter)],
  [STARS, steady(StarRatingFilter)],
  [RATING, steady(RatingFilter)],
  [AMENITIES, steady(AmenitiesFilter)],
  [COVID, chipSection],
  [PROPERTY_TYPE, chipSection],
  [DISCOUNTS, chipSection],
  [GUEST_TYPE, chipSection],
  [DISTRICT, chipSection],
  [CANCELLATION, chipSection],
  [CHAIN, chipSection],
  [MEAL_PLAN, chipSection],
]);

/** As many as fill a screen. The others follow right after, so that the modal opens at once. */
const SECTIONS_AT_FIRST = 4;

type FiltersListProps = Omit<FilterSectionProps, 'facet' | 'applied'>;

const DrawnFiltersList = (shared: FiltersListProps) => {
  const searchResultsFilters = useAppSelector(state => state.searchResultsFilters);
  const covidFilter = useAppSelector(state => state.covidFilter);
  const shownFilters = useAppSelector(getShownFilters, isUnchanged);
  const isSearching = useAppSelector(({ searchResults }) =>
    isUnderWay(searchResults.results?.searchStatus?.status),
  );

  const offered = offeredFilters(searchResultsFilters, covidFilter).filter(facet =>
    isWorthShowing(facet, shownFilters[facet.type]),
  );
  // Forgotten when the modal closes: at the next opening the filters stand in their usual order.
  const [shown, setShown] = useState(offered);
  const facets = keepPlaces(offered, shown, isSearching);
  if (!isUnchanged(shown, facets)) setShown(facets);
  const limit = useDeferredValue(facets.length, SECTIONS_AT_FIRST);

  return (
    <>
      <LmrText accessibilityRole="header" textStyle="lg" weight="emphasized" style={styles.title}>
        {translate('LABEL_DAYVIEW_FILTERS_filters')}
      </LmrText>
      {facets.slice(0, limit).map(facet => {
        const Section = sections.get(facet.type);
        return (
          Section && <Section key={facet.type} facet={facet} applied={shownFilters[facet.type]} {...shared} />
        );
      })}
    </>
  );
};

/** A section for each filter that the search offers. Polls of the running search don't draw it anew. */
export const FiltersList = memo(DrawnFiltersList);

const styles = StyleSheet.create({
  title: { marginTop: tokens.spacingXl, lineHeight: tokens.lineHeightLg },
});
