import { APPLE_PAY_CARD_NETWORKS_MAPPINGS } from '../constants';
import { createSelector } from '../createSelector';
import type { Price, Rate, RatePartner } from '../model/prices';
import type { RootState } from '../rootReducer';
import type { SelectedRoomRateIds } from '../slices/selectedRoomRateIds';
import { selectRoomTypes } from './prices';

const NO_CHOICE: SelectedRoomRateIds = {};
const NO_PARTNER: Partial<RatePartner> = {};
const NO_PRICE: Price = {};

/**
 * The direct-booking rate that the traveller chose, found again in the current prices: null before a choice,
 * and after newer prices that lack the rate.
 */
export const getRoomMappingSelectedRate = createSelector(
  [(state: RootState) => state.selectedRoomRateIds ?? NO_CHOICE, selectRoomTypes],
  ({ partnerId, roomId, rateId }, roomTypes): Rate | null => {
    if (!partnerId || !roomId || !rateId) return null;
    return (
      roomTypes
        .flatMap(roomType => roomType.rateGroups ?? [])
        .flatMap(group => group.rates ?? [])
        .find(
          ({ offerType, href }) =>
            offerType === 'dbook' &&
            href?.partnerRef === partnerId &&
            href.roomRef === roomId &&
            href.rateRef === rateId,
        ) ?? null
    );
  },
);

export const getRoomMappingSelectedRatePrice = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.price,
);
export const getRoomMappingSelectedDropRatePrice = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.dropPrice ?? NO_PRICE,
);
export const getRoomMappingStickySummaryString = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.stickySummary,
);
export const getRoomMappingAcceptedCards = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.acceptedCards,
);

export const getRoomMappingSelectedDBookPartner = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.partner ?? NO_PARTNER,
);
export const selectDBookPartnerName = createSelector(
  [getRoomMappingSelectedDBookPartner],
  partner => partner.name,
);
export const selectDBookPartnerLogoNonBranded = createSelector(
  [getRoomMappingSelectedDBookPartner],
  partner => partner.logo,
);
export const selectDBookPartnerId = createSelector(
  [getRoomMappingSelectedDBookPartner],
  partner => partner.partnerId,
);

// The names in "UsingExperiment" outlived their experiment.

export const getChildrenAgesSupportEnabled = (state: RootState) =>
  state.config?.childrenAgesSupportEnabled ?? false;

export const getSelectedRateUsingExperiment = getRoomMappingSelectedRate;
export const getSelectedRateTotalWithTaxesUsingExperiment = createSelector(
  [getRoomMappingSelectedRatePrice],
  price => price?.totalWithTaxes,
);
export const getSelectedRateDropTotalWithTaxesUsingExperiment = createSelector(
  [getRoomMappingSelectedDropRatePrice],
  price => price.totalWithTaxes,
);
export const getRawTotalWithTaxesUsingExperiment = createSelector(
  [getRoomMappingSelectedRate],
  rate => rate?.price?.rawTotalWithTaxes,
);

/** A payment card as the payment forms list it; `key` is its card code. */
export interface AcceptedCardOption {
  title: string;
  key: string;
  /** Missing for cards that the device's own payment doesn't know. */
  cardNetwork?: string;
}

export const getAcceptedCardsUsingExperiment = createSelector(
  [getRoomMappingAcceptedCards],
  (cards = []): AcceptedCardOption[] => cards.map(({ name, code }) => ({ title: name, key: code })),
);

export const getAcceptedCardsWithNetworks = createSelector(
  [getAcceptedCardsUsingExperiment],
  (cards): AcceptedCardOption[] =>
    cards.map(card => ({
      ...card,
      cardNetwork: APPLE_PAY_CARD_NETWORKS_MAPPINGS.find(({ cardCode }) => cardCode === card.key)
        ?.cardNetwork,
    })),
);
