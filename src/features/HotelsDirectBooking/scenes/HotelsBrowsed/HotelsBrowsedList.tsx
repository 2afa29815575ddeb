import { useState } from 'react';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { requestCulture } from '@/platform/culture';
import { deleteHotelsViewHistory, getHotelsViewHistory } from '@/services/actions/viewHistory';
import { browsedHotelsStore } from '@/services/browsedHotelsStore';
import type { DeleteViewHistoryRequest } from '@/services/endpoints/viewHistory';
import { useAppStore } from '@/store/hooks';
import type { LoadingState } from '@/store/slice';
import type { AppStore } from '@/store/types';
import { hotelsOfReply } from './browsedHotels';
import { HotelsBrowsed } from './HotelsBrowsed';
import type { HistoryKeeper } from './useBrowsedHotels';

const throwFailure = ({ error, errorMessage }: LoadingState) => {
  if (error) throw new Error(errorMessage ?? '');
};

const historyOfBackend = ({ dispatch, getState }: AppStore): HistoryKeeper => {
  const deleteViews = async (views: Pick<DeleteViewHistoryRequest, 'histories' | 'all'>) => {
    await dispatch(deleteHotelsViewHistory({ ...requestCulture, ...views }));
    throwFailure(getState().deleteHotelsViewHistory);
  };

  return {
    read: async () => {
      await dispatch(getHotelsViewHistory(requestCulture));
      const { results, ...outcome } = getState().getHotelsViewHistory;
      throwFailure(outcome);
      return hotelsOfReply(results.results);
    },
    remove: async ({ hotelId, originalViewDate = '' }) => {
      await deleteViews({ histories: [{ hotel_id: hotelId, view_date: originalViewDate }], all: false });
      return undefined;
    },
    // The device may hold hotels of its own, from before: they would be back if it kept the history again.
    clear: async () => {
      await Promise.all([deleteViews({ histories: [], all: true }), browsedHotelsStore.clearList()]);
    },
  };
};

/** The hotels viewed as the back end keeps them. */
export const HotelsBrowsedList = (opening: HotelsBrowsedNavigation) => {
  const store = useAppStore();
  const [keeper] = useState(() => historyOfBackend(store));
  return <HotelsBrowsed {...opening} keeper={keeper} isListed />;
};
