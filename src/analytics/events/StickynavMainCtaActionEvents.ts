/*
 * Sends one StickynavMainCallToAction event for a tap on the main button; the action type is fixed
 * here, and callers supply the position, the two partner ids and the two flags unchanged.
 */
import { harmless } from '@/analytics/harmless';
import { StickynavMainCallToActionType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import type { Flag, Text } from './values';

export const StickynavMainCtaActionEvents = harmless({
  logStickynavMainCtaAction: (
    position: Text,
    isHotelDbook: Flag,
    dbookPartnerId: Text,
    isExperimentVariant: Flag,
    partnerId: Text,
  ) =>
    sendMiniEvent('hotel', 'StickynavMainCallToAction', {
      actionType: StickynavMainCallToActionType.STICKYNAV_MAIN_CALL_TO_ACTION_TAPPED,
      position,
      isHotelDbook,
      dbookPartnerId,
      isExperimentVariant,
      partnerId,
    }),
});
