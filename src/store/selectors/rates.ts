import { APPLE_PAY_CARD_NETWORKS_MAPPINGS } from '../constants';
import { createSelector } from '../createSelector';
import type { Price, Rate, RatePartner } from '../model/prices';
import type { RootState } from '../rootReducer';
import type { SelectedRoomRateIds } from '../slices/selectedRoomRateIds';
import { getDBookBrandedPartnerLogo } from './hotelContent';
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
    if (partnerId === undefined || roomId === undefined || rateId === undefined) return null;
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

export const getRoomMappingSelectedRatePrice = (state: RootState) => getRoomMappingSelectedRate(state)?.price;
export const getRoomMappingSelectedDropRatePrice = (state: RootState) =>
  getRoomMappingSelectedRate(state)?.dropPrice ?? NO_PRICE;
export const getRoomMappingStickySummaryString = (state: RootState) =>
  getRoomMappingSelectedRate(state)?.stickySummary;
export const getRoomMappingAcceptedCards = (state: RootState) =>
  getRoomMappingSelectedRate(state)?.acceptedCards;

export const getRoomMappingSelectedDBookPartner = (state: RootState) =>
  getRoomMappingSelectedRate(state)?.partner ?? NO_PARTNER;
export const selectDBookPartnerName = (state: RootState) => getRoomMappingSelectedDBookPartner(state).name;
export const selectDBookPartnerLogoNonBranded = (state: RootState) =>
  getRoomMappingSelectedDBookPartner(state).logo;
export const selectDBookPartnerId = (state: RootState) => getRoomMappingSelectedDBookPartner(state).partnerId;
/** Who the booking is made with: the hotel's brand where it has a logo, else the chosen rate's partner. */
export const selectPartnerLogo = (state: RootState) =>
  getDBookBrandedPartnerLogo(state) || selectDBookPartnerLogoNonBranded(state);

// The names in "UsingExperiment" outlived their experiment.

export const getChildrenAgesSupportEnabled = (state: RootState) =>
  state.config?.childrenAgesSupportEnabled ?? false;

export const getSelectedRateUsingExperiment = getRoomMappingSelectedRate;
export const getSelectedRateTotalWithTaxesUsingExperiment = (state: RootState) =>
  getRoomMappingSelectedRatePrice(state)?.totalWithTaxes;
export const getSelectedRateDropTotalWithTaxesUsingExperiment = (state: RootState) =>
  getRoomMappingSelectedDropRatePrice(state).totalWithTaxes;
export const getRawTotalWithTaxesUsingExperiment = (state: RootState) =>
  getRoomMappingSelectedRatePrice(state)?.rawTotalWithTaxes;

/** A payment card as the payment forms list it; `key` is its card code. */
export interface AcceptedCardOption {
  title: string;
  key: string;
  /** Missing for cards that the device's own payment doesn't know. */
  cardNetwork?: string;
}

export const getAcceptedCardsUsingExperiment = createSelector(
  [getRoomMappingAcceptedCards],
  (cards): AcceptedCardOption[] => (cards ?? []).map(({ name, code }) => ({ title: name, key: code })),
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
