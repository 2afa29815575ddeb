/*
 * A flag slice made by the `handedOver` helper, given false.
 */
import { handedOver } from '../slice';

export const openedFromHotelsDayView = handedOver(false);
