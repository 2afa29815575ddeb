import { AppRoot } from '@/app/AppRoot';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { useAppSelector } from '@/store/hooks';
import { HotelsBrowsedList } from './HotelsBrowsedList';
import { HotelsBrowsedLocalList } from './HotelsBrowsedLocalList';

const HotelsBrowsedSwitch = (opening: HotelsBrowsedNavigation) => {
  const isKeptByBackend = useAppSelector(({ config }) => config.hotelsNewViewHistoryListEnable);
  return isKeptByBackend ? <HotelsBrowsedList {...opening} /> : <HotelsBrowsedLocalList {...opening} />;
};

/** The hotels that the traveller has looked at, opened from the results. */
const HotelsBrowsedScreen = (opening: HotelsBrowsedNavigation) => (
  <AppRoot {...opening}>
    <HotelsBrowsedSwitch {...opening} />
  </AppRoot>
);

export default HotelsBrowsedScreen;
