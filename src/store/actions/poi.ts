/*
 * Builds the actions for the POI filter and for its quick-select option, each with a setter and a
 * clearing action of its own.
 */
import {
  POI_FILTER_CLEAR,
  POI_FILTER_SET,
  POI_QUICKSELECT_OPTION_RESET,
  POI_QUICKSELECT_OPTION_SET,
} from '../actionTypes';
import type { PoiFilter, PoiOption } from '../model/poi';

/**
 * A Partial: the caller may pass just some of the fields.
 */
export const setPoiFilter = (poiFilter: Partial<PoiFilter>) => ({ type: POI_FILTER_SET, poiFilter });
export const setPoiQuickSelectOption = (poi: PoiOption) => ({ type: POI_QUICKSELECT_OPTION_SET, poi });
export const resetPoiQuickSelectOption = () => ({ type: POI_QUICKSELECT_OPTION_RESET });
export const clearPoiFilter = () => ({ type: POI_FILTER_CLEAR });
