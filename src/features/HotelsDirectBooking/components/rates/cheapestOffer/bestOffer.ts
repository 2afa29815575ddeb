import type { CheapestPrice, Prices, RateItem } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import {
  getCheapestHotelDetailsFunnelType,
  isHotelDbook,
  selectCheapestDBookPartner,
} from '@/store/selectors/prices';

const NO_OFFER: CheapestPrice = {};

export const getCheapestOffer = ({ hotelPrices }: RootState) => hotelPrices.prices.cheapestPrice ?? NO_OFFER;

/** The best offer is booked in the app. */
export const isBookedHere = (state: RootState) =>
  isHotelDbook(state) && getCheapestHotelDetailsFunnelType(state) === 'dbook';

/**
 * The partners' best offer: the button leads to it where nothing better is booked in the app. Partners may come in an
 * order of their own, and the price on show is that of one of them.
 */
export const partnerOfferOf = ({ cheapestPrice, metaInfo }: Prices): RateItem | undefined => {
  const offers = metaInfo?.rates ?? [];
  const isOfPartner = ({ partnerId }: RateItem) => partnerId === cheapestPrice?.partnerId;
  const isBest = (offer: RateItem) => isOfPartner(offer) && offer.rawPrice === cheapestPrice?.rawPrice;
  // The amount may be rounded in one of the two places.
  return offers.find(isBest) ?? offers.find(isOfPartner) ?? offers[0];
};

export const getPartnerOffer = ({ hotelPrices }: RootState) => partnerOfferOf(hotelPrices.prices);

export const getOfferPartnerName = (state: RootState) =>
  isBookedHere(state) ? selectCheapestDBookPartner(state)?.name : getPartnerOffer(state)?.partnerName;

export const getOfferPartnerLogo = (state: RootState) =>
  isBookedHere(state) ? selectCheapestDBookPartner(state)?.logo : getPartnerOffer(state)?.partnerLogo;

/** The hotel sells the room on its own site: its name stands in place of a logo. */
export const isHotelsOwnOffer = (state: RootState) =>
  !isBookedHere(state) && Boolean(getPartnerOffer(state)?.isShowHotelName);

/** A reply for this stay has come, even if later requests have failed. */
export const hasPrices = ({ hotelPrices }: RootState) => Object.keys(hotelPrices.prices).length > 0;

/** What there is to show. Prices stay on show while newer ones are on their way, and when those fail. */
export const offerStage = (state: RootState): 'offer' | 'soldOut' | 'awaited' => {
  if (getCheapestOffer(state).price) return 'offer';
  const { finishedLoading, error } = state.hotelPrices;
  return finishedLoading && (!error || hasPrices(state)) ? 'soldOut' : 'awaited';
};
