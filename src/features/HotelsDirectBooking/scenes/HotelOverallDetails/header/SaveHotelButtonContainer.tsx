/*
 * Connects the heart in the header to the store and to the host's saved hotels. `useSavedHotel`
 * tells whether the hotel is saved for the current days; a press reports the intention, then hands
 * the host's promise to `follow`. What is saved is read from the store at the moment of the press,
 * so the price and guests are current without a subscription to them.
 */
import { type HotelToSave, savedHotelsBridge } from '@/platform/savedHotelsBridge';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getCheapestHotelDetailsPartnerId, getCheapestRawPrice } from '@/store/selectors/prices';
import { getAdults, getRooms } from '@/store/selectors/stayDates';
import { detailsEvents } from '../detailsEvents';
import type { HeaderGround } from './headerColors';
import { SaveHotelButton } from './SaveHotelButton';
import { useSavedHotel } from './useSavedHotel';

/** The host saves a hotel with its price and partner, so both must be known. */
const hasOffer = (state: RootState) =>
  Boolean(getCheapestRawPrice(state) && getCheapestHotelDetailsPartnerId(state));

const destinationOf = ({ hotelStatic }: RootState) => {
  const { city, adm1, nation } = hotelStatic.hotel.location?.rawAddress ?? {};
  // `||` also skips empty texts: with no city and 'Algarve' as `adm1`, the destination is
  // 'Algarve'.
  return city || adm1 || nation || '';
};

/** Guests and rooms of a link are texts, which the host doesn't take. */
const hotelToSave = (state: RootState): HotelToSave => {
  const { checkinDate = '', checkoutDate = '', hotelId = '', childrenAges } = state.queryParameters;
  return {
    checkin: checkinDate,
    checkout: checkoutDate,
    hotelId,
    hotelName: getHotelName(state) ?? '',
    rawPrice: getCheapestRawPrice(state) ?? 0,
    adults: Number(getAdults(state)),
    rooms: Number(getRooms(state)),
    childrenAges,
    destination: destinationOf(state),
  };
};

/** Keeps the hotel among the traveller's saved ones, for the days on show, or takes it out again. */
export const SaveHotelButtonContainer = ({ ground }: { ground: HeaderGround }) => {
  const store = useAppStore();
  const {
    checkinDate = '',
    checkoutDate = '',
    hotelId = '',
  } = useAppSelector(state => state.queryParameters);
  const saveToListEnabled = useAppSelector(state => Boolean(state.config.saveToListEnabled));
  const canBeSaved = useAppSelector(hasOffer);
  const { isHotelSaved, follow, isAsking } = useSavedHotel(checkinDate, checkoutDate, hotelId);

  const press = () => {
    // Comes before the report, so that a second press during a request neither logs nor saves
    // again.
    if (isAsking()) return;
    const state = store.getState();
    const hotel = hotelToSave(state);
    // Must get the state from before the request, as it decides between a report of saving and one
    // of removing.
    detailsEvents.heartPressed(isHotelSaved, hotel, getCheapestHotelDetailsPartnerId(state));
    follow(
      isHotelSaved
        ? savedHotelsBridge.deleteHotelFromTrip(checkinDate, checkoutDate, hotelId)
        : savedHotelsBridge.saveHotelToTrip(hotel),
    );
  };

  // A saved hotel can be taken out even without an offer, since removing needs only the days and
  // the id.
  return (
    <SaveHotelButton
      isHotelSaved={isHotelSaved}
      enabled={canBeSaved || isHotelSaved}
      saveToListEnabled={saveToListEnabled}
      ground={ground}
      onPress={press}
    />
  );
};
