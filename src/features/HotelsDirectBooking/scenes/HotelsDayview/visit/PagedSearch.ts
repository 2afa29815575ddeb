import { createUuid } from '@/platform/uuid';
import { getSearchResultsFirstPage, paginateSearchResults } from '@/services/actions/searchResults';
import { RequestCanceller } from '@/services/RequestCanceller';
import type { AppDispatch } from '@/store/types';
import type { ResultsState } from '../resultsScreen';
import { firstPageRequest, nextPageRequest } from './searchRequest';

/** The requests for hotels. A new one, of either kind, replaces the one under way. */
export class PagedSearch {
  private canceller = new RequestCanceller();
  private isFirstPageSettled = false;
  private isNextPageWanted = true;

  constructor(private readonly dispatch: AppDispatch) {}

  start(state: ResultsState, searchStartFinishCycleId: string) {
    this.isFirstPageSettled = false;
    this.isNextPageWanted = true;
    const canceller = this.replaceCanceller();
    const request = firstPageRequest(state);
    this.dispatch(getSearchResultsFirstPage(request, searchStartFinishCycleId, canceller, createUuid()));
  }

  /** The results have stopped changing: further pages continue them. */
  settleFirstPage() {
    this.isFirstPageSettled = true;
  }

  /**
   * The list asks at every chance near its end, even when a page has just made it longer. So the first call after a
   * page asks for nothing.
   */
  getMore(state: ResultsState) {
    // A page from place 0 would be a new search, and its first, empty reply would count as results grown old.
    const hasNothingToContinue = !state.searchResults.hotels?.length;
    if (state.searchResultsEndReached || hasNothingToContinue || state.searchResultsHasError) return;
    if (!this.isNextPageWanted) {
      this.isNextPageWanted = true;
      return;
    }
    if (!this.isFirstPageSettled || !state.searchFinished) return;
    this.isNextPageWanted = false;
    this.dispatch(paginateSearchResults(nextPageRequest(state), this.replaceCanceller(), createUuid()));
  }

  /** The last page failed: the next call asks for it again. */
  retryPage() {
    this.isNextPageWanted = true;
  }

  /** The request under way may finish, but no other follows it. */
  close() {
    this.canceller.close();
  }

  private replaceCanceller() {
    this.canceller.cancel();
    this.canceller = new RequestCanceller();
    return this.canceller;
  }
}
