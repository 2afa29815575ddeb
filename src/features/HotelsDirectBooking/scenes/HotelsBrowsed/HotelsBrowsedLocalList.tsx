import { useState } from 'react';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { type BrowsedList, browsedCitiesStore, browsedHotelsStore } from '@/services/browsedHotelsStore';
import { hotelsOfDevice } from './browsedHotels';
import { HotelsBrowsed } from './HotelsBrowsed';
import { hotelsBrowsedEvents } from './hotelsBrowsedEvents';
import type { HistoryKeeper } from './useBrowsedHotels';
import { useHistorySwitch } from './useHistorySwitch';

/** A storage that can't be read counts as empty. */
const historyOfDevice = (): HistoryKeeper => {
  let browsedList: BrowsedList = {};
  const read = async () => {
    const [list, cities] = await Promise.all([
      browsedHotelsStore.getHotelList().catch(() => browsedList),
      browsedCitiesStore.getCityName().catch(() => ({})),
    ]);
    browsedList = list;
    return hotelsOfDevice(list, cities);
  };

  return {
    read,
    remove: async ({ date, cityId, hotelId }) => {
      await browsedHotelsStore.deleteSpecific({ sectionKey: date, cityId, hotelId });
      return read();
    },
    clear: () => {
      hotelsBrowsedEvents.deviceHistoryCleared(browsedList);
      return browsedHotelsStore.clearList();
    },
  };
};

/** The hotels viewed as this device keeps them; they show only while the traveller wants them kept. */
export const HotelsBrowsedLocalList = (opening: HotelsBrowsedNavigation) => {
  const [keeper] = useState(historyOfDevice);
  const { isKept } = useHistorySwitch();
  return <HotelsBrowsed {...opening} keeper={keeper} isListed={isKept} />;
};
