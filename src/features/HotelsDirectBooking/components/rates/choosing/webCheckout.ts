import { goToDBookWebView } from '@/app/navigation';
import { logError } from '@/platform/analyticsBridge';
import { culture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import { always, path, whenPresent, withQuery } from '@/services/endpoints/address';
import type { Price, Rate } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getNightType } from '@/store/selectors/prices';
import { getNights } from '@/store/selectors/stayDates';
import { getSearchId } from '@/store/slices/searchId';

/** The web checkout counts in whole amounts a night, unless the traveller compares whole stays. */
const priceAmount = ({ rawTotal = 0 }: Price, state: RootState) =>
  getNightType(state) === 'total' ? rawTotal : Math.ceil(Math.round(rawTotal) / getNights(state));

/**
 * The checkout of a rate on the web. Throws when one of its ids would lead somewhere else: they come from links and
 * replies, and the page opens signed in.
 */
export const webCheckoutAddress = (state: RootState, rate: Rate): string => {
  const { queryParameters: query, hotelPrices, config } = state;
  const { partnerRef, roomRef, rateRef } = rate.href;
  return withQuery(
    `https://${culture.market.domain}${path`/hotels/book/${query.hotelId}/${partnerRef}/checkout/${roomRef}/${rateRef}`}`,
    [
      ...always({
        adults: query.adults,
        bookingData: rate.bookingData,
        checkin: query.checkinDate,
        checkout: query.checkoutDate,
        impression_id: query.impressionId,
        localCurrency: hotelPrices.prices.localCurrency,
        paymentCode: encodeURIComponent(rate.paymentCode ?? ''),
        priceAmount: priceAmount(rate.price ?? {}, state),
        priceCurrency: query.currency,
        requestId: hotelPrices.prices.requestId,
        rooms: query.rooms,
        searchEntityId: query.entityId,
        search_cycle_id: getSearchId(state),
        trackingId: rate.trackingId,
        cugOverride: query.closedUserGroups?.join(),
        market: query.market?.toUpperCase(),
        currency: query.currency,
        locale: query.locale,
        trafficSource: query.trafficSource,
        thirdPaymentOnWebviewEnabled: Boolean(config.thirdPaymentOnWebviewEnabled),
        pre_redirect_id: state.correlationId,
      }),
      ...whenPresent({ children_ages: query.childrenAges }),
    ],
  );
};

/** Opens nothing when the address can't be trusted. */
export const openDBookWebCheckout = async (state: RootState, rate: Rate): Promise<void> => {
  let address: string;
  try {
    address = webCheckoutAddress(state, rate);
  } catch (failure) {
    logError('The web checkout has no safe address', describeFailure(failure));
    return;
  }
  await goToDBookWebView(address);
};
