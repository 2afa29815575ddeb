import type { AutoSuggestionRequest, SearchRequest } from '@/services/endpoints/search';
import type { AppliedFilter, SelectedFilter } from '@/store/model/filters';
import type { SearchParameters, SearchResultHotel } from '@/store/model/search';
import type { StoredResults } from './storedResults';

/** The results screen as its layout sees it: what to draw, and what the traveller can do. */
export interface ResultsScreen {
  state: ResultsState;
  /** The same record for as long as the screen is open. */
  operations: ResultsOperations;
}

type CultureParameters = Pick<SearchRequest, 'market' | 'locale' | 'currency'>;

/** What changes on the screen itself; everything else comes from the store or follows from both. */
export interface OwnState {
  /** Once the search that the screen was opened with is taken up, it goes out, if it can; then the screen is ready. */
  stage: 'new' | 'takenUp' | 'ready';
  /** The search on show; without a destination until there is one to search. */
  searchParameters: SearchParameters;
  /** The same search is to be made again. */
  searchResultsShouldRefresh: boolean;
  /** The search is on show, but its campaign’s prices can’t be asked for before their discount exists. */
  awaitsDiscount: boolean;
  /** The place input of the search controls. */
  showLocationModal: boolean;
  locationInputAutoFocus: boolean;
  showGuestHotels: boolean;
  showGeneralHotels: boolean;
  /** Flipped to send the list to its top; the value itself means nothing. */
  gotoTopFlag: boolean;
  /** Only the filters or the sort changed: no loading overlay. */
  noNeedDisplayLoadingBar: boolean;
  /** The place's sights were there before the current search. Otherwise they come when it is complete. */
  hadSights: boolean;
  /** The current search is complete and has shown its hotels. */
  dayviewSearchFinished: boolean;
  /** When that was. From then on prices grow stale; null while they are being refreshed. */
  dayviewSearchCompletedTime: Date | null;
}

/** A value that stays equal also stays the same object: memoised parts redraw only for what they are given. */
export interface ResultsState extends StoredResults, OwnState {
  cultureParameters: CultureParameters;
  screenIsInForeground: boolean;
  discountsEnabled: boolean;

  /** There is a destination and a stay: draw the results, not the prompt to search. */
  queryCanBePerformed: boolean;
  /** 0 to 100; never 0 while a search can run. */
  completionPercentage: number;
  /** The last search's texts stand until a new one brings its own. */
  resultsSummary?: string;
  pricePolicy?: string;
  /** Whether the last reply had hotels; a search that is starting doesn't change it. */
  hasHotel: boolean;
}

export interface ResultsOperations {
  /** Takes the whole edited search. */
  onParametersChanged(search?: SearchParameters): void;
  toggleLocationModal(autoFocus?: boolean): void;
  getAutoSuggestion(request: AutoSuggestionRequest): Promise<void>;

  setSelectedSortType(sortType: string): void;
  clearFilters(): void;
  setFilter(filter: AppliedFilter): void;
  setSelectedFilter(filter: SelectedFilter): void;
  setSelectedAllFilters(filters: SelectedFilter[]): void;
  setSelectedFilterForDayview(filters: SelectedFilter[]): void;

  /** To be called whenever the list nears its end. The first call after a page only makes the next one count. */
  tryGetMoreHotels(): void;
  setRecommendGuestHotelsEnabled(isEnabled: boolean): void;
  setRecommendGeneralHotelsEnabled(isEnabled: boolean): void;

  onPressMap(): void;
  pressHotelsBrowsed(): void;
  /** The index counts the list's rows; the searched hotel's own card has 0. */
  onNativeHotelCardPress(hotel: SearchResultHotel, index: number): void;
  onNativeHotelCardImageSwipe(): void;

  /** Searches again for fresh prices. */
  setSearchResultsShouldRefresh(): void;
  /** Prices count as fresh from now on. */
  updateDayviewSearchhCompletedTime(): void;
  setSearchStartFinishCycleId(searchStartFinishCycleId: string): void;
}
