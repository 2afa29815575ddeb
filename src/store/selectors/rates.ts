import { APPLE_PAY_CARD_NETWORKS_MAPPINGS } from '../constants';
import { createSelector } from '../createSelector';
import type { Price, Rate, RatePartner, RateReference } from '../model/prices';
import type { RootState } from '../rootReducer';
import type { SelectedRoomRateIds } from '../slices/selectedRoomRateIds';
import { getDBookBrandedPartnerLogo } from './hotelContent';
import { selectRoomTypes } from './prices';

const NO_CHOICE: SelectedRoomRateIds = {};
const NO_PARTNER: Partial<RatePartner> = {};
const NO_PRICE: Price = {};

/** A stored rate may lack its reference. */
export const isSameRate = (stored: RateReference | undefined, other: RateReference) =>
  stored?.partnerRef === other.partnerRef &&
  stored.roomRef === other.roomRef &&
  stored.rateRef === other.rateRef;

const getBookableRates = createSelector([selectRoomTypes], (roomTypes): Rate[] =>
  roomTypes.flatMap(roomType => roomType.rateGroups ?? []).flatMap(group => group.rates ?? []),
);

/** At a new price, the reference may no longer say so. */
export const isPaidOnArrival = ({ href, paymentType }: Rate) =>
  (href.paymentType ?? paymentType) === 'PayOnArrival';

/** A rate as the newest prices have it; undefined once they lack it. */
export const getNewestRate = (state: RootState, { href }: Rate) =>
  getBookableRates(state).find(rate => isSameRate(rate.href, href));

/**
 * The direct-booking rate that the traveller chose, found again in the current prices: null before a choice,
 * and after newer prices that lack the rate.
 */
export const getChosenRate = createSelector(
  [(state: RootState) => state.selectedRoomRateIds ?? NO_CHOICE, getBookableRates],
  ({ partnerId, roomId, rateId }, rates): Rate | null => {
    if (partnerId === undefined || roomId === undefined || rateId === undefined) return null;
    const chosen = { partnerRef: partnerId, roomRef: roomId, rateRef: rateId };
    return rates.find(({ offerType, href }) => offerType === 'dbook' && isSameRate(href, chosen)) ?? null;
  },
);

/** The same by its former names. */
export { getChosenRate as getRoomMappingSelectedRate, getChosenRate as getSelectedRateUsingExperiment };

export const getRoomMappingSelectedRatePrice = (state: RootState) => getChosenRate(state)?.price;
export const getRoomMappingSelectedDropRatePrice = (state: RootState) =>
  getChosenRate(state)?.dropPrice ?? NO_PRICE;
export const getRoomMappingStickySummaryString = (state: RootState) => getChosenRate(state)?.stickySummary;
export const getRoomMappingAcceptedCards = (state: RootState) => getChosenRate(state)?.acceptedCards;

export const getRoomMappingSelectedDBookPartner = (state: RootState) =>
  getChosenRate(state)?.partner ?? NO_PARTNER;
export const selectDBookPartnerName = (state: RootState) => getRoomMappingSelectedDBookPartner(state).name;
export const selectDBookPartnerLogoNonBranded = (state: RootState) =>
  getRoomMappingSelectedDBookPartner(state).logo;
export const selectDBookPartnerId = (state: RootState) => getRoomMappingSelectedDBookPartner(state).partnerId;
/**
 * Who the booking is made with: the hotel's brand where it has a logo, else the rate's partner. Pages that hold on to
 * their rate name it, as newer prices may lack it.
 */
export const selectPartnerLogo = (
  state: RootState,
  rate: Rate | null = getChosenRate(state),
): string | undefined => getDBookBrandedPartnerLogo(state) || rate?.partner?.logo;

// The names in "UsingExperiment" outlived their experiment.

export const getChildrenAgesSupportEnabled = (state: RootState) =>
  state.config?.childrenAgesSupportEnabled ?? false;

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
