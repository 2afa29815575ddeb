import { omit } from 'es-toolkit/object/omit';
import type { HostProperties, HotelDetailsLink, HotelDetailsOpening } from '@/app/payloads';
import { childrenAgesText } from '../../components/searchControls/guests/childrenAges';
import { readStay } from '../../components/searchControls/readStay';

const linkKeys = [
  'hotelid',
  'hotelId',
  'checkindate',
  'checkinDate',
  'checkoutdate',
  'checkoutDate',
  'guests',
  'rooms',
  'childrenAges',
  'childrenages',
  'entityId',
  'pricerepresentation',
  'priceRepresentation',
  'trafficSource',
  'impressionId',
  'dayViewPrice',
  'dayViewCheapestOfferRateId',
  'searchId',
  'gatewayServedBy',
  'openedFromHotelsDayView',
  'navigationStartTimestamp',
] as const satisfies readonly (keyof HotelDetailsLink)[];

/** How many guests or rooms a link names. What can't be a number of them is as if left out. */
const readCount = (text = '') => (/^[1-9]\d?$/.test(text) ? text : undefined);

/** A link with any of these is for a stay of its own. Dates that it leaves out mean tonight. */
const namesStay = (link: HotelDetailsLink) =>
  Boolean(
    link.checkindate ||
      link.checkinDate ||
      link.checkoutdate ||
      link.checkoutDate ||
      link.guests ||
      link.rooms ||
      link.hotelid,
  );

const stayOf = (link: HotelDetailsLink) => {
  if (!namesStay(link)) return {};
  const { checkin, checkout } = readStay({
    checkindate: link.checkindate || link.checkinDate,
    checkoutdate: link.checkoutdate || link.checkoutDate,
  });
  return { checkinDate: checkin, checkoutDate: checkout };
};

/** Turns a link's values into the state that the page opens with. They win over what was handed over. */
export const deeplinkPropsTransformer = (opening: HotelDetailsOpening & HostProperties) => {
  const link = {
    ...opening,
    guests: readCount(opening.guests),
    rooms: readCount(opening.rooms),
    childrenAges: childrenAgesText(opening.childrenAges) || childrenAgesText(opening.childrenages),
    // Hosts also hand over null.
    prevState: opening.prevState ?? {},
  };
  const { prevState, ...others } = omit(link, [...linkKeys]);
  const { appState } = prevState;
  const queryParameters = prevState.queryParameters ?? {};
  return {
    ...others,
    prevState: {
      ...prevState,
      queryParameters: {
        ...queryParameters,
        ...stayOf(link),
        // Hosts also hand over numbers, which saved and viewed hotels don't take.
        hotelId: (link.hotelid || link.hotelId || queryParameters.hotelId)?.toString(),
        adults: link.guests || queryParameters.adults,
        rooms: link.rooms || queryParameters.rooms,
        childrenAges: link.childrenAges || childrenAgesText(queryParameters.childrenAges),
        entityId: (link.entityId || queryParameters.entityId)?.toString(),
        priceRepresentation:
          link.pricerepresentation || link.priceRepresentation || queryParameters.priceRepresentation,
        trafficSource: link.trafficSource || queryParameters.trafficSource,
        impressionId: link.impressionId || queryParameters.impressionId,
      },
      dayViewPrice: link.dayViewPrice || prevState.dayViewPrice,
      dayViewCheapestOfferRateId: link.dayViewCheapestOfferRateId || prevState.dayViewCheapestOfferRateId,
      gatewayServedBy: link.gatewayServedBy || prevState.gatewayServedBy,
      searchId: link.searchId || prevState.searchId,
      openedFromHotelsDayView: link.openedFromHotelsDayView || prevState.openedFromHotelsDayView,
      appState: {
        navigationStartTimestamp:
          link.navigationStartTimestamp || appState?.navigationStartTimestamp || Date.now(),
      },
    },
  };
};
