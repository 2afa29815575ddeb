import { handedOver } from '../slice';

export type OpenedFromHotelsMapState = boolean;

export const openedFromHotelsMap = handedOver(false);
