import { handedOver } from '../slice';

export type OpenedFromHotelsDayViewState = boolean;

export const openedFromHotelsDayView = handedOver(false);
