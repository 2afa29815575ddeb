/*
 * Puts into words how the map's search stands. While hotels are searched or a place is looked up,
 * the searching indicator takes the place of everything else; otherwise a pill may give the hotel
 * count and another the place the map has moved to. A timer reports the count as read, and the
 * owner of the state then has to hide it.
 */
import { useEffect } from 'react';
import { ToastPill } from '@/shared/kit/ToastPill';
import { translate } from '@/shared/translations/translate';
import type { MapState } from '../visit/mapState';
import { MapSearchingIndicator } from './MapSearchingIndicator';

const COUNT_STAYS = 3000;

type MapNewsProps = { state: MapState; onCountRead: () => void };

/** How the search stands, below the search box. */
export const MapNews = ({ state, onCountRead }: MapNewsProps) => {
  const { found, showsCount, hasLeftPlace } = state;
  useEffect(() => {
    if (!showsCount) return;
    // A new onCountRead restarts the three seconds, so the caller must pass a stable function.
    const timer = setTimeout(onCountRead, COUNT_STAYS);
    return () => clearTimeout(timer);
  }, [showsCount, onCountRead]);

  if (found.isSearching || found.isLookingUp) return <MapSearchingIndicator />;
  const { hotels = [], totalHotels } = found.results;
  const { city, district } = found.centre;
  const place = hasLeftPlace && (city?.name || district?.name);
  return (
    <>
      {showsCount && hotels.length > 0 && (
        <ToastPill content={translate('hdb_hotel_map_cur_of_total', hotels.length, totalHotels)} />
      )}
      {place && <ToastPill content={translate('hdb_hotel_map_moving_to', place)} />}
    </>
  );
};
