/*
 * Lists places in the sheet, choosing the row component by each place's tab. The list scrolls by
 * itself to the selected place once laid out, and later whenever the parent calls scrollTo through
 * the ref. Both ways share one function, which turns an id into an index; rows not yet measured
 * are reached by an estimate.
 */
import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useListInSheet } from '@/shared/kit/listInSheet';
import { useAppSelector } from '@/store/hooks';
import { getNightType } from '@/store/selectors/prices';
import { getNights } from '@/store/selectors/stayDates';
import { isWholeStayPrice } from '../../../components/hotelCard/hotelCardRules';
import { HORIZONTAL_NAV_IDS } from '../../../components/hotelContent/nearbyPlaceTypes';
import type { Place } from '../places';
import { NearbyHotelItem } from './NearbyHotelItem';
import { NearbyPoiItem } from './NearbyPoiItem';
import { NearbyTransportationItem } from './NearbyTransportationItem';

export interface PlacesListHandle {
  /**
   * Does nothing if no place in the present list has exactly this id.
   */
  scrollTo(id: string): void;
}

type PlaceItemProps = {
  place: Place;
  isSelected: boolean;
  isWholeStay: boolean;
  onPress: (place: Place) => void;
};

/**
 * Memoised, so that a new selection redraws just the rows whose isSelected changes. That holds
 * only while the parent passes an onPress and places of steady identity.
 */
const PlaceItem = memo(({ place, isSelected, isWholeStay, onPress }: PlaceItemProps) => {
  const row = { isSelected, onPress: () => onPress(place) };
  // The tab tells the kinds of place apart, and with it TypeScript knows which of poi, station and
  // hotel is there.
  switch (place.tab) {
    case HORIZONTAL_NAV_IDS.THINGS_TO_DO:
      return <NearbyPoiItem poiItem={place.poi} {...row} />;
    case HORIZONTAL_NAV_IDS.TRANSPORTATIONS:
      return <NearbyTransportationItem transportationItem={place.station} {...row} />;
    case HORIZONTAL_NAV_IDS.NEARBY_HOTELS:
      return <NearbyHotelItem hotel={place.hotel} isWholeStay={isWholeStay} {...row} />;
  }
});

type PlacesListProps = {
  ref: Ref<PlacesListHandle>;
  places: readonly Place[];
  selectedId: string | undefined;
  /** Of what covers the list's lower end. */
  coveredHeight: number;
  onPress: (place: Place) => void;
};

/** The places in the sheet. It opens at the selected one. */
export const PlacesList = ({ ref, places, selectedId, coveredHeight, onPress }: PlacesListProps) => {
  const inSheet = useListInSheet();
  const list = useRef<FlatList<Place>>(null);
  // Worked out once for the whole list and handed down, so rows needn't read the store. Only hotel
  // rows use it.
  const isWholeStay = isWholeStayPrice(useAppSelector(getNightType), useAppSelector(getNights));

  const scrollTo = (wanted: string | undefined, animated: boolean) => {
    // Gives -1 for an unknown or undefined id, in which case the list stays where it is.
    const index = places.findIndex(({ id }) => id === wanted);
    if (index >= 0) list.current?.scrollToIndex({ index, animated });
  };
  // Without a dependency list the handle is renewed at each drawing, so scrollTo searches the
  // current places.
  useImperativeHandle(ref, () => ({ scrollTo: id => scrollTo(id, true) }));

  // Keys join tab and id, as a mixed list may hold the same id under two kinds. The selected id is
  // passed as extraData because FlatList otherwise wouldn't redraw its rows when only the
  // selection changes. A jump past the measured rows fails and is estimated instead: index 30 at
  // an average height of 100 scrolls to 3000.
  return (
    <FlatList
      ref={list}
      data={places}
      keyExtractor={({ tab, id }) => `${tab} ${id}`}
      renderItem={({ item }) => (
        <PlaceItem
          place={item}
          isSelected={item.id === selectedId}
          isWholeStay={isWholeStay}
          onPress={onPress}
        />
      )}
      extraData={selectedId}
      initialNumToRender={20}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={<View style={{ height: coveredHeight }} />}
      // Rows report their positions just after the list does.
      onLayout={() => setTimeout(() => scrollTo(selectedId, false))}
      // Rows of one list are about as high as each other.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false })
      }
      {...inSheet}
    />
  );
};
