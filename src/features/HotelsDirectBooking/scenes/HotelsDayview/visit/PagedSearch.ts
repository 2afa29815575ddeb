import { delay } from 'es-toolkit/promise/delay';
import { ONE_SECOND } from '@/platform/dates';
import { isOffline } from '@/platform/isOffline';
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
  /** Makes the last request once more, which clears nothing. */
  repeat = () => {};

  constructor(private readonly dispatch: AppDispatch) {}

  start(state: ResultsState, searchStartFinishCycleId: string) {
    this.isFirstPageSettled = false;
    this.isNextPageWanted = true;
    const request = firstPageRequest(state);
    const correlationId = createUuid();
    const ask = (isFirstPass: boolean) => {
      const canceller = this.replaceCanceller();
      this.dispatch(
        getSearchResultsFirstPage(request, searchStartFinishCycleId, canceller, correlationId, isFirstPass),
      );
    };
    this.repeat = () => ask(false);
    ask(true);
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
    const request = nextPageRequest(state);
    this.repeat = () => {
      this.dispatch(paginateSearchResults(request, this.replaceCanceller(), createUuid()));
    };
    this.repeat();
  }

  /** The last page failed: the next call asks for it again. */
  retryPage() {
    this.isNextPageWanted = true;
  }

  /** Goes on once the device has a network again, unless another request has followed by then or the page is left. */
  async onceOnline(goOn: () => void) {
    const { canceller } = this;
    const isWaitedFor = () => !canceller.isCanceled && !canceller.isClosed;
    do {
      await delay(ONE_SECOND);
    } while (isWaitedFor() && (await isOffline()));
    if (isWaitedFor()) goOn();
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
