/*
 * Shows places on a map and in a sheet over it, and keeps the two in step. The chosen tab and the
 * chosen place are held here; both the map and the list draw from them, and each is moved through
 * its ref when the other is pressed. A marker scrolls the list and opens the sheet, a row moves
 * the map, and a tab changes what both show. Moves that fit the map to its places wait a moment,
 * so that the sheet is in position first.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { Later } from '@/shared/kit/Later';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import { isSameId } from '@/store/isSameId';
import type { Coordinates } from '@/store/model/hotel';
import { HORIZONTAL_NAV_IDS } from '../../components/hotelContent/nearbyPlaceTypes';
import { floatingOnMap } from '../../components/maps/floatingOnMap';
import { ViewDealsBar } from '../../components/subPage/ViewDealsBar';
import { NearbyMapTabs } from './list/NearbyMapTabs';
import { PlacesList, type PlacesListHandle } from './list/PlacesList';
import { SurroundingsMap, type SurroundingsMapHandle } from './map/SurroundingsMap';
import { nearbyMapEvents } from './nearbyMapEvents';
import { needsTabs, openingTab, type Place, placesOnTab, type TabId } from './places';

type NearbyMapViewProps = {
  position: Coordinates | undefined;
  hotelName: string;
  places: readonly Place[];
  wantedTab?: string;
  /** The place to begin with. */
  wantedPlace?: string;
  onOpenHotel: (hotelId: string) => void;
  onBackToDeals: () => void;
};

/** The sheet with the places, open and pulled down to its tabs. */
const SHEET_HEIGHTS = ['56%', 3.85 * tokens.spacingXxl] as const;
/**
 * An index into SHEET_HEIGHTS: 0 stands for the height of 56%.
 */
const OPEN = 0;
/** The map moves once everything over it stands. */
const SETTLING = 300;

/** A map of the hotel's surroundings, and below it the same places in a list. */
export const NearbyMapView = ({
  position,
  hotelName,
  places,
  wantedTab,
  wantedPlace,
  onOpenHotel,
  onBackToDeals,
}: NearbyMapViewProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Places may still arrive: the page stays as the traveller has come to know it.
  const [hasTabs] = useState(needsTabs(places));
  // Only the first drawing's places and wanted tab count here; after that the tab changes by
  // pressing alone.
  const [tab, setTab] = useState(openingTab(places, wantedTab));
  // Holds the wanted id even while no such place is there. Once the place arrives, the line below
  // finds it and it becomes the selected one.
  const [chosenId, select] = useState(wantedPlace);
  // Takes the id from the place found and not the chosen one, because PlacesList compares ids with
  // ===.
  const selectedId = places.find(({ id }) => isSameId(id, chosenId))?.id ?? '';
  // Measured from the deals bar when it is laid out, and given to the list as the height of its
  // footer, so that the last row can be scrolled clear of the bar.
  const [barHeight, setBarHeight] = useState(0);
  const map = useRef<SurroundingsMapHandle>(null);
  const list = useRef<PlacesListHandle>(null);
  const placesSheet = useRef<BottomSheetHandle>(null);

  // Without tabs all places stand in one list, whatever their kind.
  const listed = hasTabs ? placesOnTab(places, tab) : places;
  // The ref is read when the timer fires, 300 ms later, and not when it is set. If no map is
  // mounted by then, nothing happens.
  const fitSoon = (shown: readonly Place[]) => setTimeout(() => map.current?.fit(shown), SETTLING);

  // The sheet comes with the first places, and would hide the hotel.
  const hasSheet = places.length > 0;
  // An effect event sees the latest places without being a dependency. The effect thus runs when
  // the sheet appears, and places that arrive afterwards don't move the map under the traveller's
  // hands.
  const clearSheet = useEffectEvent(() => fitSoon(listed));
  useEffect(() => {
    if (hasSheet) clearSheet();
  }, [hasSheet]);

  const pressTab = (pressed: TabId) => {
    // The tab is also the list's key, so a new tab mounts a fresh list, which doesn't keep the
    // scroll position of the old one.
    setTab(pressed);
    // Works out the places of the pressed tab itself, since listed still holds those of the former
    // tab until the next drawing.
    fitSoon(placesOnTab(places, pressed));
    placesSheet.current?.snapTo(OPEN);
    nearbyMapEvents.tabPressed(pressed);
  };

  // Markers and rows are drawn anew only for news of their own.
  const pressMarker = useSteadyCallback(({ id }: Place) => {
    // A marker of any kind, a hotel's too, only selects its place. The details of a hotel open
    // from its row in the list.
    select(id);
    list.current?.scrollTo(id);
    placesSheet.current?.snapTo(OPEN);
    nearbyMapEvents.markerPressed(tab, id);
  });

  const pressListed = useSteadyCallback((place: Place) => {
    // A hotel's row leaves for that hotel's details at once: it is neither selected nor shown on
    // the map, and no placePressed event is sent.
    if (place.tab === HORIZONTAL_NAV_IDS.NEARBY_HOTELS) return onOpenHotel(place.id);
    select(place.id);
    map.current?.show(place, places, tab);
    nearbyMapEvents.placePressed(tab, place.id);
  });

  const close = () => {
    popPage();
    nearbyMapEvents.closed();
  };

  // While tabs are needed but none is chosen, the map gets an empty list and shows the hotel
  // without places.
  return (
    <View style={styles.page}>
      <Later>
        <SurroundingsMap
          ref={map}
          position={position}
          hotelName={hotelName}
          places={hasTabs && !tab ? [] : listed}
          selectedId={selectedId}
          onPressPlace={pressMarker}
          onReady={() => fitSoon(listed)}
        />
      </Later>
      <LmrIconButton
        icon="chevron-left"
        accessibilityLabel={spokenName('back')}
        onPress={close}
        style={[styles.back, { top: getStatusBarHeight() + tokens.spacingMd }]}
      />
      {hasSheet && (
        <BottomSheet
          ref={placesSheet}
          snapPoints={SHEET_HEIGHTS}
          initialSnap={OPEN}
          header={hasTabs && <NearbyMapTabs selectedId={tab} places={places} onPress={pressTab} />}
        >
          <PlacesList
            key={tab}
            ref={list}
            places={listed}
            selectedId={selectedId}
            coveredHeight={barHeight}
            onPress={pressListed}
          />
        </BottomSheet>
      )}
      <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)} style={styles.bar}>
        <ViewDealsBar isSteady title={translate('hdb_label_view_deals')} onPress={onBackToDeals} />
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundSecondaryColor },
  back: {
    position: 'absolute',
    start: tokens.spacingMd,
    borderRadius: tokens.borderRadiusPill,
    ...floatingOnMap,
  },
  bar: { position: 'absolute', bottom: 0, start: 0, end: 0 },
});
