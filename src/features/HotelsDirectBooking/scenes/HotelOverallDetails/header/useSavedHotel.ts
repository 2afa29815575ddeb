import { useCallback, useEffect, useRef, useState } from 'react';
import { describeFailure } from '@/platform/describeFailure';
import { savedHotelsBridge } from '@/platform/savedHotelsBridge';

/**
 * Whether the hotel is saved for these days, as the host says. `follow` takes what the host answers to a change. Only
 * the newest call counts, and while one is under way a change would build on an answer that is about to be replaced.
 */
export const useSavedHotel = (checkin: string, checkout: string, hotelId: string) => {
  const [isHotelSaved, setIsHotelSaved] = useState(false);
  const newest = useRef<Promise<boolean>>(null);

  const follow = useCallback(async (call: Promise<boolean>) => {
    newest.current = call;
    try {
      const isSaved = await call;
      if (newest.current === call) setIsHotelSaved(isSaved);
    } catch (failure) {
      // The heart stays as it was, which is what the traveller's list still says.
      console.warn('Failed to deleteHotelFromTrip/saveHotelToTrip', describeFailure(failure));
    }
    if (newest.current === call) newest.current = null;
  }, []);

  useEffect(() => {
    // A link may name the hotel alone: its days follow.
    if (!checkin || !checkout) return;
    follow(savedHotelsBridge.isHotelSaved(checkin, checkout, hotelId).catch(() => false));
    return () => {
      newest.current = null;
    };
  }, [checkin, checkout, hotelId, follow]);

  return { isHotelSaved, follow, isAsking: () => newest.current !== null };
};
