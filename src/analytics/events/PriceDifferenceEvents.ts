/*
 * Sends PriceDifference events for two kinds of discrepancy, which share one event name and differ
 * in the type they report. The user's kind names the partner on both pages, the partner's kind
 * only the one from the results list.
 */
import { harmless } from '@/analytics/harmless';
import { PriceDifferenceType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { PropositionEnum } from './valueTables';

/**
 * Keeps the keys of PriceDifferenceType that begin with the given party, so a key starting with
 * PARTNER_DISCREPANCY_ passed to logUserDiscrepancy does not compile.
 */
type Discrepancy<Party extends string> = Extract<
  keyof typeof PriceDifferenceType,
  `${Party}_DISCREPANCY_${string}`
>;

/** The price on the results list against the one on the hotel page. */
export const PriceDifferenceEvents = harmless({
  logUserDiscrepancy: (
    difference: Discrepancy<'USER'>,
    device: Text,
    dayViewCheapestOfferPartnerId: Text,
    hotelDetailsPartnerId: Text,
    country: Text,
    funnelType?: Text,
  ) =>
    sendMiniEvent('hotel', 'PriceDifference', {
      priceDifferenceType: PriceDifferenceType[difference],
      device,
      dayViewCheapestOfferPartnerId,
      hotelDetailsPartnerId,
      cultureSettings: { country },
      funnelType: lookUp(PropositionEnum, funnelType),
    }),

  logPartnerDiscrepancy: (
    difference: Discrepancy<'PARTNER'>,
    device: Text,
    dayViewCheapestOfferPartnerId: Text,
    country: Text,
    funnelType?: Text,
  ) =>
    sendMiniEvent('hotel', 'PriceDifference', {
      priceDifferenceType: PriceDifferenceType[difference],
      device,
      dayViewCheapestOfferPartnerId,
      cultureSettings: { country },
      funnelType: lookUp(PropositionEnum, funnelType),
    }),
});
