/*
 * Draws sights and stations as markers, either all that the search has found or the single one
 * chosen from the list. Both kinds go through PoiMarker, which enters its pin in visit.poiPins so
 * that the visit can reach it. Presses go to the visit, and the images follow from the state it
 * then gives.
 */
import { useEffect } from 'react';
import { type ImageRequireSource, Platform } from 'react-native';
import { LmrMapMarker, MIDDLE } from '@/shared/kit/LmrMap';
import { isSameId } from '@/store/isSameId';
import type { MapPoi } from '@/store/model/poi';
import { readPosition } from '../../../components/maps/readPosition';
import { mapEvents } from '../mapEvents';
import type { MapVisit } from '../visit/MapVisit';
import type { MapState, SelectedPoi } from '../visit/mapState';

const images = {
  default: require('@/features/HotelsDirectBooking/assets/img/map_poi_default.png'),
  focused: require('@/features/HotelsDirectBooking/assets/img/map_poi_focused.png'),
  viewed: require('@/features/HotelsDirectBooking/assets/img/map_poi_disabled.png'),
  areaCentre: require('@/features/HotelsDirectBooking/assets/img/mapplus_area_center.png'),
};

type PoiMarkerProps = {
  poi: SelectedPoi;
  image: ImageRequireSource;
  visit: MapVisit;
  isAbove?: boolean;
  isPreselected?: boolean;
  onPress?: () => void;
};

const PoiMarker = ({ poi, image, visit, isAbove, isPreselected, onPress }: PoiMarkerProps) => (
  <LmrMapMarker
    ref={pin => {
      // The ids are made strings, as they may come as numbers too. React passes null when the
      // marker goes, and may also do so before handing over the pin again on a new render, so an
      // entry can be renewed at any time.
      if (pin) visit.poiPins.set(String(poi.id), pin);
      else visit.poiPins.delete(String(poi.id));
    }}
    anchor={MIDDLE}
    coordinate={readPosition(poi.coordinate)}
    image={image}
    isPreselected={isPreselected}
    onPress={onPress}
    // Android sends it with every press as well.
    onSelect={Platform.OS === 'ios' ? onPress : undefined}
    stopPropagation
    title={poi.name}
    zIndex={isAbove ? 2 : undefined}
  />
);

type MarkersProps = { state: MapState; visit: MapVisit };

/**
 * Being selected goes before having been viewed: a sight that is pressed again turns from viewed
 * back to focused.
 */
const imageOf = ({ id }: MapPoi, { selectedPoi, viewedPois }: MapState) => {
  if (selectedPoi && isSameId(id, selectedPoi.id)) return images.focused;
  return viewedPois.includes(String(id)) ? images.viewed : images.default;
};

/** The sights and stations of the searched place. The one that was searched for is marked as the centre. */
export const FoundPois = ({ state, visit }: MarkersProps) => {
  const { found, searchedPlace, selectedPoi } = state;
  const { pois } = found.results;
  // Runs for each new pois array, not for each render; an empty or missing list is not reported.
  useEffect(() => {
    if (pois?.length) mapEvents.poisShown(pois);
  }, [pois]);

  // The searched place gets no onPress, so a press on it never reaches visit.pressPoi.
  return pois?.map(poi =>
    isSameId(poi.id, searchedPlace?.entity_id) ? (
      <PoiMarker
        key={`poi_map_marker_${poi.id}`}
        image={images.areaCentre}
        isAbove
        isPreselected={isSameId(poi.id, selectedPoi?.id)}
        poi={poi}
        visit={visit}
      />
    ) : (
      <PoiMarker
        key={`poi_map_marker_${poi.id}`}
        image={imageOf(poi, state)}
        onPress={() => visit.pressPoi(poi)}
        poi={poi}
        visit={visit}
      />
    ),
  );
};

/** The one chosen from the list. Its card opens by a press. */
export const ChosenPoi = ({ state: { selectedPoi, showsPoiCard }, visit }: MarkersProps) =>
  selectedPoi && (
    <PoiMarker
      key={`poi_map_marker_${selectedPoi.id}`}
      image={showsPoiCard ? images.focused : images.default}
      isAbove
      onPress={visit.showPoiCard}
      poi={selectedPoi}
      visit={visit}
    />
  );
