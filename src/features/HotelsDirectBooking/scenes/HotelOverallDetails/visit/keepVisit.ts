/*
 * Records the opened hotel either through the view history request or in the store of browsed
 * hotels, depending on a config flag. The traveller's setting is read first, and nothing is
 * recorded if it is off.
 */
import { saveHotelsViewHistory } from '@/services/actions/viewHistory';
import { browsedHotelsStore } from '@/services/browsedHotelsStore';
import { historySwitchStore } from '@/services/historySwitchStore';
import type { AppThunk } from '@/store/types';
import { viewHistoryRequest } from './requests';

/** Keeps the hotel among those that the traveller has looked at, unless they don't want that. */
export const keepVisit =
  (dayViewPrice?: number): AppThunk =>
  async (dispatch, getState) => {
    // A setting that can't be read counts as a refusal. The state is read after this wait, so it
    // is current.
    const isKept = await historySwitchStore.getHistorySwitch().catch(() => false);
    if (!isKept) return;
    const { config, queryParameters, hotelStatic, hotelPrices } = getState();
    if (config.hotelsNewViewHistoryListEnable) {
      // The loaded price comes first; the one handed over by the opener fills in when there is
      // none.
      const price = hotelPrices.prices.cheapestPrice?.rawPrice ?? dayViewPrice;
      dispatch(saveHotelsViewHistory(viewHistoryRequest(getState(), price)));
    } else if (queryParameters.hotelId) {
      browsedHotelsStore.saveHotelAndCity(queryParameters.hotelId, hotelStatic.hotel.location?.rawAddress);
    }
  };
