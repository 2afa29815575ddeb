import { handedOver } from '../slice';

export type OpenedFromHotelsBrowsedState = boolean;

export const openedFromHotelsBrowsed = handedOver(false);
