import type { Config } from '@/platform/configuration';
import { CONFIG_SET } from '../actionTypes';

/** Partial: a store is created a moment before its configuration is stored. Holds the API key: never log it. */
export type ConfigState = Partial<Config>;

type Action = { type: typeof CONFIG_SET; config: ConfigState };

export const config = (state: ConfigState = {}, action: Action): ConfigState =>
  action.type === CONFIG_SET ? { ...state, ...action.config } : state;

/** The traveller may choose a point of interest to measure distances from. */
export const isPoiFilterEnabled = ({ config }: { config: ConfigState }) =>
  config.hotelsPoiFilterEnabled === true;
