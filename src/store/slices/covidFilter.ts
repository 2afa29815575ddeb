/*
 * Holds the covid filter on offer together with the destination it belongs to; setting it replaces
 * the whole record, and clearing goes back to the empty one.
 */
import { COVID_FILTER_CLEAR, COVID_FILTER_SET } from '../actionTypes';
import type { CovidFilter } from '../model/filters';

export interface CovidFilterState extends CovidFilter {
  /** The destination that the filter is offered for. */
  entityId?: string | null;
}

type Action =
  { type: typeof COVID_FILTER_SET; covidFilter: CovidFilterState } | { type: typeof COVID_FILTER_CLEAR };

const initialState: CovidFilterState = { entityId: null, title: '', filterOptions: [] };

export const covidFilter = (state: CovidFilterState = initialState, action: Action): CovidFilterState => {
  switch (action.type) {
    case COVID_FILTER_SET:
      // No merge with the old state: options of the previous destination must not remain.
      return { ...action.covidFilter };
    case COVID_FILTER_CLEAR:
      return initialState;
    default:
      return state;
  }
};
