import { handedOver } from '../slice';

export type OpenedFromHotelsDetailForIOSState = boolean;

export const openedFromHotelsDetailForIOS = handedOver(false);
