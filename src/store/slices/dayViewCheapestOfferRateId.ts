import { DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR } from '../actionTypes';

/** The offer that the results card showed: only a preloaded state sets it, and new dates clear it. */
type DayViewCheapestOfferRateIdState = string | null;

type Action = { type: typeof DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR };

export const dayViewCheapestOfferRateId = (
  state: DayViewCheapestOfferRateIdState = null,
  action: Action,
): DayViewCheapestOfferRateIdState => (action.type === DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR ? null : state);
