/*
 * Connects the nearby map to the store and to navigation. It selects the hotel, its surroundings
 * and the similar hotels, merges the latter two into one list of places, and gives the view
 * callbacks for opening a hotel and for going back to the deals.
 */
import { useEffect, useMemo } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import { goToHotelDetails, popPage } from '@/app/navigation';
import type { FromHotelDetails, NearbyMapNavigation } from '@/app/payloads';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { handOverOfNearbyHotel } from '../../components/hotelCard/hotelDetailsHandOver';
import { scrollHotelDetails } from '../../components/subPage/scrollHotelDetails';
import { NearbyMapView } from './NearbyMapView';
import { nearbyMapEvents } from './nearbyMapEvents';
import { placesAround } from './places';

type NearbyMapContainerProps = Pick<NearbyMapNavigation, 'type' | 'selectedMarkerId'> & FromHotelDetails;

/** Loads nothing: the hotel's details, which lie below, have it all. */
export const NearbyMapContainer = ({ type, selectedMarkerId, HDScrollPosition }: NearbyMapContainerProps) => {
  const { getState } = useAppStore();
  const { location, general } = useAppSelector(state => state.hotelStatic.hotel);
  const surroundings = useAppSelector(state => state.nearbyMap.results);
  const hotels = useAppSelector(state => state.similarHotels.data);
  // Keeps the same array until either source changes, so other drawings don't build the places
  // anew.
  const places = useMemo(() => placesAround(surroundings, hotels), [surroundings, hotels]);

  useEffect(() => {
    // Reads the query parameters without subscribing to them, so a later change doesn't report the
    // page as loaded again.
    nearbyMapEvents.pageLoaded(getState().queryParameters);
  }, [getState]);

  const backToDeals = () => {
    popPage();
    // The page is closed first, then the details below are scrolled to their rates. The event is
    // sent only if scrollHotelDetails gives a truthy result.
    if (scrollHotelDetails(getState().hotelStatic, 'seeRates', HDScrollPosition))
      nearbyMapEvents.dealsPressed();
  };

  return (
    <NearbyMapView
      position={location?.coordinates}
      hotelName={general?.name ?? ''}
      places={places}
      wantedTab={type}
      wantedPlace={selectedMarkerId}
      onOpenHotel={hotelId => goToHotelDetails({ prevState: handOverOfNearbyHotel(hotelId, getState()) })}
      onBackToDeals={backToDeals}
    />
  );
};
nameInCrashReports('NearbyMapPlus', NearbyMapContainer);
