import type { AppStore } from '@/store/types';
import type { Opening } from '../openingSearch';
import type { OwnState, ResultsState } from '../resultsScreen';
import type { PagedSearch } from './PagedSearch';
import type { SavedHotels } from './savedHotels';

/** One visit of the results screen, as the parts of its logic share it. */
export interface Visit {
  readonly opening: Opening;
  readonly store: AppStore;
  readonly hotels: PagedSearch;
  readonly savedHotels: SavedHotels;
  /** The screen as last drawn. */
  state: ResultsState;
  /** Redraws the screen, if anything differs. */
  change(change: Partial<OwnState> | ((own: OwnState) => Partial<OwnState>)): void;
}
