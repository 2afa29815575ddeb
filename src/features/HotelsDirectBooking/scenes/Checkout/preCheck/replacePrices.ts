import { Platform } from 'react-native';
import { setPrices, setPricesFinishedLoading } from '@/store/actions/prices';
import type { Prices } from '@/store/model/prices';
import type { AppThunk } from '@/store/types';

/** Also for the hotel's page below, which takes up new prices once their loading has finished. */
export const replacePrices =
  (prices: Prices): AppThunk =>
  dispatch => {
    const finish = () => dispatch(setPricesFinishedLoading(true));
    dispatch(setPricesFinishedLoading(false));
    dispatch(setPrices(prices));
    // Android needs a moment to draw the page without prices first.
    if (Platform.OS === 'android') setTimeout(finish);
    else finish();
  };
