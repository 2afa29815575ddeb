/*
 * Remembers which filter sections are expanded, merging each action's entries into the record.
 */
import { FILTER_SEEMORE_STATUS_SET } from '../actionTypes';

/** Filter type → whether its section shows all values. */
export type FiltersSeeMoreStatusState = Record<string, boolean>;

type Action = { type: typeof FILTER_SEEMORE_STATUS_SET; filterSeeMoreStatus: FiltersSeeMoreStatusState };

/**
 * Types that the action leaves out keep their value: { stars: true } followed by { chain: true }
 * leaves both open.
 */
export const filtersSeeMoreStatus = (
  state: FiltersSeeMoreStatusState = {},
  action: Action,
): FiltersSeeMoreStatusState =>
  action.type === FILTER_SEEMORE_STATUS_SET ? { ...state, ...action.filterSeeMoreStatus } : state;
