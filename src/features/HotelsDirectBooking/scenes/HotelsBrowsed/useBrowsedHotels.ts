import { useEffect, useState } from 'react';
import { describeFailure } from '@/platform/describeFailure';
import { makeRoom } from '@/shared/kit/motion';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import type { BrowsedHotelInfo } from './browsedHotels';

/** Who keeps the hotels viewed: the back end or the device. What fails there is shown to the traveller. */
export interface HistoryKeeper {
  read(): Promise<BrowsedHotelInfo[]>;
  /** Resolves to the new history where no request is needed for it, and to undefined otherwise. */
  remove(hotel: BrowsedHotelInfo): Promise<BrowsedHotelInfo[] | undefined>;
  clear(): Promise<void>;
}

const NO_HOTELS: readonly BrowsedHotelInfo[] = [];

/** The hotels viewed, as they were kept when the page opened, less those that the traveller has removed since. */
export const useBrowsedHotels = (keeper: HistoryKeeper, handleError: (error: string) => void) => {
  const [reading, setReading] = useState<'underWay' | 'done' | 'failed'>('underWay');
  const [hotels, setHotels] = useState(NO_HOTELS);

  useEffect(() => {
    const read = async () => {
      try {
        setHotels(await keeper.read());
        setReading('done');
      } catch (failure) {
        setReading('failed');
        handleError(describeFailure(failure).message ?? '');
      }
    };
    read();
  }, [keeper, handleError]);

  /** What the traveller removes goes at once. */
  const deleteSpecificBrowsedHistory = useSteadyCallback(async (hotel: BrowsedHotelInfo) => {
    makeRoom();
    setHotels(current => current.filter(({ rowKey }) => rowKey !== hotel.rowKey));
    try {
      const anew = await keeper.remove(hotel);
      if (anew) setHotels(anew);
    } catch (failure) {
      handleError(`Failed to delete browsed hotel, ${describeFailure(failure).message}`);
    }
  });

  const clearBrowsedHistory = async () => {
    setHotels(NO_HOTELS);
    try {
      await keeper.clear();
    } catch (failure) {
      handleError(`Failed to clear browsed hotels, ${describeFailure(failure).message}`);
    }
  };

  return { reading, hotels, deleteSpecificBrowsedHistory, clearBrowsedHistory };
};
