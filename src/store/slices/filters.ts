/*
 * Keeps the applied filters in a record whose key order is the order in which searches send them.
 * The initial record is built from a fixed list of types, and a set action replaces one entry
 * after cutting it down to the fields its type has. Clearing builds a new record instead of
 * reusing one.
 */
import { DAYVIEW_FILTER_SET, DAYVIEW_FILTERS_CLEAR } from '../actionTypes';
import {
  AMENITIES,
  CANCELLATION,
  CHAIN,
  COVID,
  DISCOUNTS,
  DISTRICT,
  GUEST_RATING,
  GUEST_TYPE,
  MEAL_PLAN,
  PAY_TYPE,
  POI,
  PRICE_BUCKETS,
  PROPERTY_TYPE,
  RATING,
  STARS,
} from '../constants';
import type { AppliedFilter } from '../model/filters';

/** The applied filters by type. Searches send them in the order of this record. */
export type FiltersState = Record<string, AppliedFilter>;

type Action =
  { type: typeof DAYVIEW_FILTER_SET; filter: AppliedFilter } | { type: typeof DAYVIEW_FILTERS_CLEAR };

/**
 * The order matters: `Object.fromEntries` inserts the keys in this sequence, and the record keeps
 * it.
 */
const FILTER_TYPES = [
  PRICE_BUCKETS,
  DISCOUNTS,
  STARS,
  GUEST_RATING,
  GUEST_TYPE,
  MEAL_PLAN,
  CANCELLATION,
  AMENITIES,
  PROPERTY_TYPE,
  DISTRICT,
  'more_filters',
  RATING,
  CHAIN,
  'cleanliness',
  COVID,
  POI,
  PAY_TYPE,
];

const emptyFilter = (type: string): AppliedFilter => {
  // A new `ids` array per call, so no two filters share one.
  const filter = { type, ids: [] };
  if (type === PRICE_BUCKETS) return { ...filter, price_min: null, price_max: null, nightType: 'total' };
  if (type === POI) return { ...filter, poi: null };
  return filter;
};

/** Made anew each time: the details page writes into the stored filters, which would reach every later store. */
const createInitialFilters = (): FiltersState =>
  Object.fromEntries(FILTER_TYPES.map(type => [type, emptyFilter(type)]));

const filterToStore = ({ type, ids, price_min, price_max, nightType, poi }: AppliedFilter): AppliedFilter => {
  switch (type) {
    case PRICE_BUCKETS:
      // `||` rather than `??`, so that 0 becomes null too: bounds 0 and 300 are stored as null and
      // 300.
      return { ids, type, price_min: price_min || null, price_max: price_max || null, nightType };
    case POI:
      return { ids, poi, type };
    default:
      return { ids, type };
  }
};

export const filters = (state: FiltersState = createInitialFilters(), action: Action): FiltersState => {
  switch (action.type) {
    case DAYVIEW_FILTER_SET:
      // An existing type keeps its place in the order, an unknown one goes to the end.
      return { ...state, [action.filter.type]: filterToStore(action.filter) };
    case DAYVIEW_FILTERS_CLEAR:
      return createInitialFilters();
    default:
      return state;
  }
};
