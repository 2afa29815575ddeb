/*
 * Reports a tap on a hotel card as one 'HotelCardAction' event. The two offer arguments arrive as
 * text and become Proposition members, while position, cugType and impressionId go out as given.
 */
import { harmless } from '@/analytics/harmless';
import { Proposition } from '@/analytics/schema/generated/enumerations/commons';
import { HotelCardActionType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { PropositionEnum } from './valueTables';

/** Never empty: an unknown type of offer is reported as one. */
const offerTypesOf = (offerTypes: Text) =>
  offerTypes === 'dbookAndMeta'
    ? [Proposition.DBOOK, Proposition.META]
    : [lookUp(PropositionEnum, offerTypes) ?? Proposition.UNSET_PROPOSITION];

export const HotelCardActionEvents = harmless({
  // cheapestOffer has no fallback, whereas offerTypes does: 'dbookAndMeta' becomes [DBOOK, META],
  // and other text becomes a list of one.
  logHotelCardAction: (
    position: Text,
    cheapestOffer: Text,
    offerTypes: Text,
    cugType?: Text,
    impressionId?: Text,
  ) =>
    sendMiniEvent('hotel', 'HotelCardAction', {
      actionType: HotelCardActionType.HOTEL_CARD_TAPPED,
      position,
      cheapestOffer: lookUp(PropositionEnum, cheapestOffer),
      offerTypes: offerTypesOf(offerTypes),
      cugType,
      impressionId,
    }),
});
