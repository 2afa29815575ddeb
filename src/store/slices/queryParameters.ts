import { addDays, now, readLocalDay, toDayText } from '@/platform/dates';
import { QUERY_PARAMETERS_SET } from '../actionTypes';
import { isNightOver } from '../isNightOver';

/** Which hotel the details page shows, and for which stay. Values from a link stay texts. */
export interface QueryParameters {
  hotelId?: string;
  /** "YYYY-MM-DD" */
  checkinDate?: string;
  checkoutDate?: string;
  adults?: number | string;
  rooms?: number | string;
  /** Ages joined by commas. */
  childrenAges?: string;
  entityId?: string;
  entityName?: string;
  searchText?: string;
  trafficSource?: string;
  impressionId?: string;
  priceRepresentation?: string;
  latitude?: number | string;
  longitude?: number | string;
  sorting?: string;
  sortingVersion?: string;
  closedUserGroups?: (string | number)[];
  /** The culture and filters that the details page adds to its requests. */
  locale?: string;
  currency?: string;
  market?: string;
  /** The applied filters as percent-encoded JSON. */
  filters?: string;
}

type Action = { type: typeof QUERY_PARAMETERS_SET; params: QueryParameters };

/**
 * Moves a stay whose check-in has passed to tonight. It writes into the sender's own record on purpose: the
 * details page goes on to use that record for its hotel, price and review requests.
 */
const moveToTonightWhenPast = (params: QueryParameters) => {
  const checkin = readLocalDay(params.checkinDate);
  if (!checkin || !isNightOver(toDayText(checkin))) return;
  const today = now();
  params.checkinDate = toDayText(today);
  params.checkoutDate = toDayText(addDays(today, 1));
};

export const queryParameters = (state: QueryParameters = {}, action: Action): QueryParameters => {
  if (action.type !== QUERY_PARAMETERS_SET) return state;
  moveToTonightWhenPast(action.params);
  return { ...state, ...action.params };
};
