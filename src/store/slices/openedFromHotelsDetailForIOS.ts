/*
 * Uses `handedOver` with false, like the other `openedFrom` flags.
 */
import { handedOver } from '../slice';

export const openedFromHotelsDetailForIOS = handedOver(false);
