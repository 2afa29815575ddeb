import { Platform } from 'react-native';
import { setPrices, setPricesFinishedLoading } from '@/store/actions/prices';
import type { Prices } from '@/store/model/prices';
import type { AppThunk } from '@/store/types';

const acceptedPrices = new WeakSet<Prices>();

/** Whether the traveller has been told of these prices. */
export const isAccepted = (prices: Prices) => acceptedPrices.has(prices);

/** Also for the hotel's page below, which takes up new prices once their loading has finished. */
export const replacePrices =
  (prices: Prices): AppThunk =>
  (dispatch, getState) => {
    const finish = () => dispatch(setPricesFinishedLoading(true));
    dispatch(setPricesFinishedLoading(false));
    dispatch(setPrices(prices));
    // The store makes a record of its own, which is the one to remember. Nothing is drawn before this line.
    acceptedPrices.add(getState().hotelPrices.prices);
    // Android needs a moment to draw the page without prices first.
    if (Platform.OS === 'android') setTimeout(finish);
    else finish();
  };
