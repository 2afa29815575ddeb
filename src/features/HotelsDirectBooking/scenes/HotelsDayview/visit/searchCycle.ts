import { isNightOver } from '@/store/isNightOver';
import { isUnchanged } from '@/store/keepUnchanged';
import type { SearchParameters, SearchResults } from '@/store/model/search';
import { hasDestination } from '../../../components/searchControls/hasDestination';
import { hasReply } from '../hasReply';
import type { ResultsState } from '../resultsScreen';

const hasGuests = ({ adults, rooms }: SearchParameters) => Number(adults) > 0 && Number(rooms) > 0;

/** There is something to draw results for. */
export const queryCanBePerformed = (search: SearchParameters) =>
  hasDestination(search) && Boolean(search.checkin && search.checkout);

/** There is all that the back end needs. */
const canPerformQuery = (search: SearchParameters) => queryCanBePerformed(search) && hasGuests(search);

/** Whether a search lacks its stay or guests, or lies in the past. */
export const isUnusable = (search: SearchParameters) => {
  const { checkin, checkout } = search;
  return !checkin || !checkout || isNightOver(checkin) || !hasGuests(search);
};

/** Never empty while a search can run, so that the traveller sees that something happens. */
export const completionPercentageOf = (search: SearchParameters, results: SearchResults) => {
  if (!canPerformQuery(search)) return 0;
  return (hasReply(results) && results.searchStatus?.completionPercentage) || 1;
};

const isComplete = ({ searchResults }: ResultsState) => searchResults.searchStatus?.status === 'COMPLETED';

/** What is still to be done with the results of the current search. */
interface Unfinished {
  preFilters: boolean;
  recommendations: boolean;
}

const hasOtherFilters = (before: ResultsState, after: ResultsState) =>
  after.filterSortType !== before.filterSortType || !isUnchanged(before.queryFilters, after.queryFilters);

const hasOtherSearch = (before: ResultsState, after: ResultsState) =>
  !isUnchanged(before.searchParameters, after.searchParameters);

/** The traveller narrows or sorts what is on the screen already. */
export const changesOnlyFilters = (before: ResultsState, after: ResultsState) =>
  hasOtherFilters(before, after) && !hasOtherSearch(before, after);

const isNewSearch = (before: ResultsState, after: ResultsState) =>
  !after.awaitsDiscount &&
  canPerformQuery(after.searchParameters) &&
  (after.searchResultsShouldRefresh || hasOtherSearch(before, after) || hasOtherFilters(before, after));

const isNewlyComplete = (before: ResultsState, after: ResultsState) =>
  isComplete(after) && after.searchResults !== before.searchResults;

/** Whether one of the fields says something else. Absent, null and empty all say nothing. */
export const differ = (
  before: SearchParameters,
  after: SearchParameters,
  ...fields: (keyof SearchParameters)[]
) => fields.some(field => (before[field] || null) !== (after[field] || null));

const isBackInFront = (before: ResultsState, after: ResultsState) =>
  after.screenIsInForeground && !before.screenIsInForeground;

type Rule = (before: ResultsState, after: ResultsState, unfinished: Unfinished) => boolean;

/** What a change of the screen's state calls for, in the order in which it has to be done. */
const rules = {
  closeMap: isBackInFront,
  loadSavedHotels: isBackInFront,
  startSearch: isNewSearch,
  getPriceHints: (before, after) =>
    Boolean(after.indicativePricingInHotelMonthlyCalendarExperiment) &&
    after.cultureParameters.market === 'UK' &&
    differ(before.searchParameters, after.searchParameters, 'entityId', 'entityName', 'placeId'),
  getHolidays: (before, after) => differ(before.searchParameters, after.searchParameters, 'entityId'),
  applyPreFilters: (_, after, { preFilters }) =>
    preFilters && isComplete(after) && Boolean(after.searchResults.filters?.length),
  /** Each search asks once. With results that a new search is about to replace, it would be that one's turn. */
  getRecommendations: (before, after, { recommendations }) =>
    recommendations && isNewlyComplete(before, after) && !isNewSearch(before, after),
  logSearchFinished: isNewlyComplete,
} satisfies Record<string, Rule>;

export type CycleStep = keyof typeof rules;

export const stepsAfterChange = (
  before: ResultsState,
  after: ResultsState,
  unfinished: Unfinished,
): CycleStep[] => (Object.keys(rules) as CycleStep[]).filter(step => rules[step](before, after, unfinished));
