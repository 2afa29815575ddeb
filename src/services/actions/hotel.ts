import { isPosition } from '@/platform/isPosition';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import { setGatewayServedBy } from '@/store/actions/common';
import {
  clearHotelError,
  clearMultiHotelsError,
  setHotel,
  setHotelError,
  setMultiHotels,
  setMultiHotelsError,
} from '@/store/actions/hotel';
import type { HotelContent } from '@/store/model/hotel';
import { isPoiFilterEnabled } from '@/store/slices/config';
import { multiHotelInitialState } from '@/store/slices/multiHotels';
import { getSearchId } from '@/store/slices/searchId';
import type { AppThunk } from '@/store/types';
import type { HotelRequest, MultiHotelsRequest } from '../endpoints/hotel';
import type { RequestCanceller } from '../RequestCanceller';
import { load } from './load';
import { expectAnyOf, reportUnusableReply } from './reportUnusableReply';

const HOTEL_PARTS: (keyof HotelContent)[] = ['general', 'location', 'gallery'];

/** A hotel with half a position has a place on no map. */
const withWholePosition = ({ location, ...hotel }: HotelContent): HotelContent => ({
  ...hotel,
  location: location && {
    ...location,
    coordinates: isPosition(location.coordinates) ? location.coordinates : undefined,
  },
});

/** The hotel's content. A store asks for it once, even when that failed. */
export const getHotel = (request: HotelRequest) =>
  load({
    recover: state => state.hotelStatic.error && clearHotelError(),
    isNeeded: state => !state.hotelStatic.finishedLoading,
    ask: async (client, state) =>
      expectAnyOf(HOTEL_PARTS, await client.getDetailHotel(request, isPoiFilterEnabled(state))),
    loaded: ({ data, headers }) => [
      setGatewayServedBy(headers['x-gateway-servedby']),
      setHotel(withWholePosition(data)),
    ],
    failed: (message, _, failure) => [
      setHotelError(message || 'BFF error'),
      reportUnusableReply(hotelDetailsPageKey, 'getHotel', message, failure),
    ],
  });

const POLLING_PAUSE = 1000;

/**
 * A page of hotels. As long as the back end is still collecting prices, it is asked again: the screen cancels that
 * when it closes, or the prices of one stay would arrive among those of the next. Asking again takes back no failure,
 * which may be that of another page.
 */
export const getMultiHotels = (
  request: MultiHotelsRequest,
  canceller?: RequestCanceller,
  isFirstPass = true,
) =>
  load({
    canceller,
    recover: state => isFirstPass && state.multiHotels.error && clearMultiHotelsError(),
    ask: (client, state, cancelToken) =>
      client.getMultiHotels(request, getSearchId(state), state.gatewayServedBy, cancelToken),
    loaded: ({ data, headers }) => {
      const meta = { ...multiHotelInitialState.result.meta, ...data.meta };
      return [
        setGatewayServedBy(headers['x-gateway-servedby']),
        setMultiHotels({ ...data, meta }),
        ...(meta.status === 'PENDING' ? [askAgain(request, canceller)] : []),
      ];
    },
    failed: message => [setMultiHotelsError(message || 'BFF error')],
  });

const askAgain =
  (request: MultiHotelsRequest, canceller?: RequestCanceller): AppThunk =>
  dispatch => {
    setTimeout(() => dispatch(getMultiHotels(request, canceller, false)), POLLING_PAUSE);
  };
