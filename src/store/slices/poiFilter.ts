/*
 * Reducer for the filter and its quick-select options. Setting merges a partial record over the
 * held one. Choosing and resetting both go through one helper that first drops the earlier choice,
 * so a new choice replaces the last one instead of piling up in front.
 */
import {
  POI_FILTER_CLEAR,
  POI_FILTER_SET,
  POI_QUICKSELECT_OPTION_RESET,
  POI_QUICKSELECT_OPTION_SET,
} from '../actionTypes';
import type { PoiFilter, PoiOption } from '../model/poi';

type Action =
  | { type: typeof POI_FILTER_SET; poiFilter: Partial<PoiFilter> }
  | { type: typeof POI_QUICKSELECT_OPTION_SET; poi: PoiOption }
  | { type: typeof POI_QUICKSELECT_OPTION_RESET }
  | { type: typeof POI_FILTER_CLEAR };

/**
 * Clearing returns this very object, and the search results start with it too, so it must not be
 * changed in place.
 */
export const emptyPoiFilter: PoiFilter = {
  entity: null,
  defaultPoiItem: null,
  poiFilterTitle: '',
  poiRecommendCardTitle: '',
  poiTypeIconMapping: {},
  translations: {},
  quickSelectOptions: [],
  allOptions: [],
  clusterList: [],
  QUICKSELECT_OPTIONS_LIMIT: 4,
};

/** The chosen option, if any, stands before the default one. Without a default, the first option counts as chosen. */
const withoutChosenOption = ({ quickSelectOptions, defaultPoiItem }: PoiFilter): PoiOption[] => {
  // With default d, 'cdab' loses c and 'dab' stays whole. With no default, 'ab' becomes 'b'. An
  // empty list stays empty.
  const [first] = quickSelectOptions;
  return first && first.id === defaultPoiItem?.id ? quickSelectOptions : quickSelectOptions.slice(1);
};

export const poiFilter = (state: PoiFilter = emptyPoiFilter, action: Action): PoiFilter => {
  switch (action.type) {
    case POI_FILTER_SET:
      return { ...state, ...action.poiFilter };
    case POI_QUICKSELECT_OPTION_SET:
      return { ...state, quickSelectOptions: [action.poi, ...withoutChosenOption(state)] };
    case POI_QUICKSELECT_OPTION_RESET:
      return { ...state, quickSelectOptions: withoutChosenOption(state) };
    case POI_FILTER_CLEAR:
      return emptyPoiFilter;
    default:
      return state;
  }
};
