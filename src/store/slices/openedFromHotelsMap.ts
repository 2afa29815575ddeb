/*
 * One more `handedOver` flag, given false like its siblings.
 */
import { handedOver } from '../slice';

export const openedFromHotelsMap = handedOver(false);
