import { getTypeConstants } from '@/services/poiFilterState';
import type { SearchResultHotel } from '@/store/model/search';
import { PAGE_SIZE } from '../../../components/searchControls/hotelSearchRequest';
import { leaveHotelsOut } from '../filterState';
import type { ResultsState } from '../resultsScreen';

/** Everything that can stand in the list of results, from top to bottom. */
export type ResultRow =
  | { type: 'lostConnection' }
  | { type: 'noHotels'; hasFilters: boolean }
  /** The hotels below it lie outside the searched place. */
  | { type: 'nearbyDivider'; placeName?: string }
  | HotelRow
  | { type: 'quickFilters' }
  | { type: 'poiCard'; pageIndex: number }
  | { type: 'guestHotels' }
  | { type: 'generalHotels' }
  | { type: 'loadingMore' }
  | { type: 'end'; placeName: string; hasFilters: boolean; offersFilterChips: boolean };

interface HotelRow {
  type: 'hotel';
  hotel: SearchResultHotel;
  /** Among the hotels of the list, from 0. */
  place: number;
  /** The same, with a searched hotel above the list counted in. */
  index: number;
}

/** What decides on the rows. */
export type ListContents = Pick<
  ResultsState,
  | 'searchResults'
  | 'searchFinished'
  | 'searchResultsHasError'
  | 'searchResultsEndReached'
  | 'queryFilters'
  | 'filterSortType'
  | 'hotelsPoiFilterEnabled'
  | 'hotelsDayviewInlineCarouselDisplay'
  | 'recommendGuestHotels'
  | 'recommendGuestHotelsFinished'
  | 'recommendGeneralHotels'
  | 'showGuestHotels'
  | 'showGeneralHotels'
> & {
  /** That of the first page; the others come with their hotels. */
  isPoiCardLate?: boolean;
};

/** Where the carousels stand as long as their recommendations don't say. */
const GUEST_PLACE = 3;
const GENERAL_PLACE = 17;

const variantsWithQuickFilters = ['A', 'D'];
const variantsWithCarousels = ['A', 'C'];

const allows = (variants: string[], { hotelsDayviewInlineCarouselDisplay }: ListContents) =>
  variants.includes(hotelsDayviewInlineCarouselDisplay ?? '');

const hotelCount = ({ searchResults }: ListContents) => searchResults.hotels?.length ?? 0;

export const isCompleted = ({ searchResults }: ListContents) =>
  searchResults.searchStatus?.status === 'COMPLETED';

/** Above the hotels around a searched one the list's header has the divider already. */
const nearbyDividerPlace = ({ searchResults: { entity, outBoundIndex } }: ListContents) => {
  const isHotel = [entity?.entity_type, entity?.mapping_entity_type].includes('Hotel');
  return entity && !isHotel && outBoundIndex ? outBoundIndex : null;
};

const quickFiltersPlace = (contents: ListContents) => {
  const { QUICKFILTER_OFFSET, QUICKFILTER_MIN_RESULTS, entity } = contents.searchResults;
  const apply =
    allows(variantsWithQuickFilters, contents) &&
    QUICKFILTER_OFFSET &&
    QUICKFILTER_MIN_RESULTS &&
    entity?.entity_type !== 'Hotel' &&
    hotelCount(contents) > QUICKFILTER_MIN_RESULTS;
  return apply ? QUICKFILTER_OFFSET - 1 : null;
};

/** Its place on every page of hotels. */
export const poiCardPlace = (contents: ListContents) => {
  const { POICARD_OFFSET, POICARD_MIN_RESULTS, entity } = contents.searchResults;
  const apply =
    contents.hotelsPoiFilterEnabled &&
    POICARD_OFFSET &&
    POICARD_MIN_RESULTS &&
    !['poi', 'hotel'].includes(getTypeConstants(entity?.entity_type)) &&
    contents.filterSortType !== 'distance' &&
    hotelCount(contents) > POICARD_MIN_RESULTS;
  return apply ? POICARD_OFFSET - 1 : null;
};

const hasGuessedTab = ({ recommendGuestHotels: { guestHotelsTabs, guessedGuest } }: ListContents) =>
  Boolean(guestHotelsTabs?.some(({ type }) => type === guessedGuest));

/** The hotel that each carousel follows, or null. */
export const guestHotelsPlace = (contents: ListContents) => {
  const { guestHotelsList, position } = contents.recommendGuestHotels;
  const apply =
    allows(variantsWithCarousels, contents) &&
    guestHotelsList?.length &&
    contents.showGuestHotels &&
    hasGuessedTab(contents);
  return apply ? (position ?? GUEST_PLACE) : null;
};

/**
 * Takes the place of the hotels by kind of guest when those have nothing for this traveller. Until that is known it
 * stays out: it would show there and be gone again.
 */
export const generalHotelsPlace = (contents: ListContents) => {
  const { recommendGuestHotels: guest, recommendGeneralHotels: general } = contents;
  const apply =
    allows(variantsWithCarousels, contents) &&
    contents.recommendGuestHotelsFinished &&
    Object.keys(general.generalHotelsList ?? {}).length > 0 &&
    contents.showGeneralHotels;
  if (!apply) return null;
  return hasGuessedTab(contents) ? (general.position ?? GENERAL_PLACE) : (guest.position ?? GUEST_PLACE);
};

const hotelRows = (contents: ListContents): ResultRow[] => {
  const { hotels = [], hotelPivot, entity } = contents.searchResults;
  const dividerPlace = nearbyDividerPlace(contents);
  const filtersPlace = quickFiltersPlace(contents);
  const poiPlace = poiCardPlace(contents);
  const guestPlace = guestHotelsPlace(contents);
  const generalPlace = generalHotelsPlace(contents);

  return hotels.flatMap((hotel, place) => {
    const rows: ResultRow[] = [];
    if (place === dividerPlace) rows.push({ type: 'nearbyDivider', placeName: entity?.name });
    rows.push({ type: 'hotel', hotel, place, index: hotelPivot ? place + 1 : place });
    if (place === filtersPlace) rows.push({ type: 'quickFilters' });
    if (place % PAGE_SIZE === poiPlace && !(place === poiPlace && contents.isPoiCardLate)) {
      rows.push({ type: 'poiCard', pageIndex: Math.floor(place / PAGE_SIZE) });
    }
    if (place === guestPlace) rows.push({ type: 'guestHotels' });
    if (place === generalPlace) rows.push({ type: 'generalHotels' });
    return rows;
  });
};

const footerRows = (contents: ListContents): ResultRow[] => {
  const { searchFinished, searchResultsEndReached, queryFilters, searchResults } = contents;
  const { entity, hotelPivot, totalHotels } = searchResults;
  const isOnlyTheSearchedHotel =
    Boolean(hotelPivot) && (totalHotels === 1 || (hotelCount(contents) === 0 && isCompleted(contents)));
  if (!searchResultsEndReached && !isOnlyTheSearchedHotel) {
    return searchFinished ? [] : [{ type: 'loadingMore' }];
  }
  if (!entity?.name) return [];
  const shownHotels = hotelCount(contents) + (hotelPivot ? 1 : 0);
  return [
    {
      type: 'end',
      placeName: entity.name,
      hasFilters: leaveHotelsOut(queryFilters),
      offersFilterChips: shownHotels > 2,
    },
  ];
};

/** None while there is nothing to say yet. */
export const resultRows = (contents: ListContents): ResultRow[] => {
  if (hotelCount(contents) > 0 || contents.searchResults.hotelPivot) {
    return [...hotelRows(contents), ...footerRows(contents)];
  }
  if (contents.searchResultsHasError) return [{ type: 'lostConnection' }];
  return isCompleted(contents)
    ? [{ type: 'noHotels', hasFilters: leaveHotelsOut(contents.queryFilters) }]
    : [];
};

export const rowKey = (row: ResultRow) => {
  switch (row.type) {
    case 'hotel':
      return row.hotel.hotelId;
    case 'poiCard':
      return `${row.type}-${row.pageIndex}`;
    default:
      return row.type;
  }
};
