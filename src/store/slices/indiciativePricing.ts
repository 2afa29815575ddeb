/*
 * Keeps the price bucket of the latest indicative pricing result until it is cleared. The slice
 * has no loading or error flags.
 */
import { INDICATIVE_PRICING_RESULT_CLEAR, INDICATIVE_PRICING_RESULT_SET } from '../actionTypes';
import type { PriceBucket } from '../model/calendar';

/** Key, payload and file are misspelled alike: what hands a state over relies on the key. */
export interface IndiciativePricingState {
  priceBucket: PriceBucket;
}

type Action =
  | { type: typeof INDICATIVE_PRICING_RESULT_SET; indiciativePricingResult: PriceBucket }
  | { type: typeof INDICATIVE_PRICING_RESULT_CLEAR };

const initialState: IndiciativePricingState = { priceBucket: {} };

export const indiciativePricing = (
  state: IndiciativePricingState = initialState,
  action: Action,
): IndiciativePricingState => {
  switch (action.type) {
    case INDICATIVE_PRICING_RESULT_SET:
      // The new bucket replaces the old one whole; nothing is merged.
      return { ...state, priceBucket: action.indiciativePricingResult };
    case INDICATIVE_PRICING_RESULT_CLEAR:
      // Clearing hands back the same object each time, so clearing twice gives no new reference to
      // react to.
      return initialState;
    default:
      return state;
  }
};
