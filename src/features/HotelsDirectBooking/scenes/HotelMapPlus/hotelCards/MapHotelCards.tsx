/*
 * Ties the carousel of cards to the visit: a swipe selects the hotel it rests on, a press selects
 * the hotel and opens its details, and both report an event. Hotels, selection and dates come from
 * the map's state, the night type from the store.
 */
import { goToHotelDetails } from '@/app/navigation';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { SearchResultHotel } from '@/store/model/search';
import { getNightType } from '@/store/selectors/prices';
import { nightsOr } from '@/store/selectors/stayDates';
import { handOverOfMapHotel } from '../../../components/hotelCard/hotelDetailsHandOver';
import { mapEvents } from '../mapEvents';
import { filtersOnMap } from '../visit/filtersOnMap';
import type { MapVisit } from '../visit/MapVisit';
import type { MapState } from '../visit/mapState';
import { MapHotelCard } from './MapHotelCard';
import { MapHotelCardsCarousel } from './MapHotelCardsCarousel';

type MapHotelCardsProps = { state: MapState; visit: MapVisit };

export const MapHotelCards = ({ state, visit }: MapHotelCardsProps) => {
  const { found, search, selectedHotel } = state;
  const { hotels = [], searchStatus } = found.results;
  const { checkin, checkout } = search;
  const store = useAppStore();
  const nightType = useAppSelector(getNightType);
  const nights = nightsOr(1)(checkin, checkout);

  const openDetail = (hotel: SearchResultHotel) => {
    // Without both dates a press does nothing at all: no selection, no details, no event.
    if (!checkin || !checkout) return;
    // It may have been the map's choice until now. Keyboards and screen readers reach the cards beside it, too.
    visit.selectHotel(hotel);
    // Read at the moment of the press and not through a selector, so the details get the store's
    // latest state and the cards needn't redraw for it.
    const held = store.getState();
    // As this hotel was found: its page narrows down other hotels by them.
    const filters = filtersOnMap(search, held);
    // The filters replace the store's own only in the copy that is handed over; the store keeps
    // what it has.
    goToHotelDetails({
      prevState: handOverOfMapHotel(hotel, search, searchStatus?.searchId, { ...held, filters }),
    });
    mapEvents.cardPressed(hotel, search);
  };

  const swipeTo = (hotel: SearchResultHotel) => {
    visit.selectHotel(hotel);
    mapEvents.cardSwiped(hotel.hotelId, search);
  };

  return (
    <MapHotelCardsCarousel
      currentHotel={selectedHotel}
      hotels={hotels}
      onSwipe={swipeTo}
      renderCard={hotel => (
        <LmrTouchable activeOpacity={0.8} onPress={() => openDetail(hotel)}>
          <MapHotelCard hotel={hotel} nightType={nightType} nights={nights} />
        </LmrTouchable>
      )}
    />
  );
};
