/*
 * Makes the slice of this flag with `handedOver`, given false.
 */
import { handedOver } from '../slice';

export const openedFromHotelsBrowsed = handedOver(false);
