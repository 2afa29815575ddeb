import { debounce } from 'es-toolkit/function/debounce';
import { createRef } from 'react';
import { Dimensions, Platform } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { describeFailure } from '@/platform/describeFailure';
import { LocationBridge } from '@/platform/host/LocationBridge';
import { getCurrentLocation } from '@/services/actions/currentLocation';
import type { LmrMapHandle, LmrMapMarkerHandle } from '@/shared/kit/LmrMap';
import { isUnchanged } from '@/store/keepUnchanged';
import type { PoiOption } from '@/store/model/poi';
import type { MapRegion, SearchParameters, SearchResultHotel } from '@/store/model/search';
import type { AppStore } from '@/store/types';
import { readPosition } from '../../../components/maps/readPosition';
import { mapEvents } from '../mapEvents';
import { isInView, isOtherArea, visibleRegion } from './areaRules';
import { coveredMap } from './coveredMap';
import { latLonOf, MapSearches } from './MapSearches';
import {
  changeSearch,
  type MapState,
  placeUnderCentre,
  type SelectedPoi,
  type Step,
  selectHotel,
  selectPoi,
  stepsAfter,
} from './mapState';
import { parsePosition } from './parsePosition';
import { regionOfFound } from './pinRules';

/** Milliseconds for which the map must rest before anything is asked for. */
const REST = 500;
/** A phone's map may report one move twice. */
const SECOND_REPORT = 10;
/** Where the map shows a place already, it reports no move at all. */
const LONGEST_JOURNEY = 1500;
/** So far from its goal, in parts of its size, a map hasn't come by itself. */
const ASTRAY = 0.1;
/** A press on a pin may reach the map first. */
const PIN_PRESS = 500;
/** What is shown around a point of interest, in degrees. */
const POI_SPAN = { longitudeDelta: 0.12151101950000953, latitudeDelta: 0.1321500000000002 };

/** One visit to the map: decides when it searches, and moves it. What is drawn stands in the `MapState`. */
export class MapVisit {
  readonly map = createRef<LmrMapHandle>();
  readonly devicePin = createRef<LmrMapMarkerHandle>();
  /** By their ids. */
  readonly poiPins = new Map<string, LmrMapMarkerHandle>();

  private readonly searches: MapSearches;
  /** What the results have searched for. */
  private readonly opening: SearchParameters;
  private shown?: MapRegion;
  private searched?: MapRegion;
  /** Where the map was last sent: there is nothing to search. */
  private goal?: MapRegion;
  /** When it is there for certain. */
  private atGoalBy = 0;
  private windowWidth?: number;
  private mayDeselect = false;
  private hasPressedHotel = false;
  private isClosed = false;
  private arrival?: ReturnType<typeof setTimeout>;
  private rest?: ReturnType<typeof setTimeout>;
  private readonly presses = new Set<ReturnType<typeof setTimeout>>();

  constructor(
    private readonly store: AppStore,
    private readonly change: (change: (state: MapState) => MapState) => void,
    /** As it was last drawn. */
    private state: MapState,
  ) {
    this.searches = new MapSearches(store);
    this.opening = state.search;
  }

  open() {
    const { found, isDeviceHere, search } = this.state;
    if (isDeviceHere) mapEvents.locationButtonShown();
    if (!found.device.city) this.locateDevice();
    if (!found.isSearching) this.searches.announceCity(search, found.city?.entity_id);
    else if (!found.awaitsResults) this.search();
  }

  /** Does what the change since the last drawing calls for. */
  drawn(state: MapState) {
    const before = this.state;
    this.state = state;
    for (const step of stepsAfter(before, state)) this.steps[step]();
  }

  close() {
    this.isClosed = true;
    this.searches.close();
    this.lookUpSoon.cancel();
    clearTimeout(this.rest);
    clearTimeout(this.arrival);
    for (const press of this.presses) clearTimeout(press);
    mapEvents.closed();
  }

  private readonly steps: Record<Step, () => void> = {
    showPlace: () => this.showArea(),
    tellEmptySearch: () => mapEvents.emptySearch(),
    lookUpCentre: () => this.lookUpCentre(),
    tellNoHotelsHere: () => {
      const { found, entityId, hasLeftPlace } = this.state;
      mapEvents.noHotelsShown(placeUnderCentre(found)?.id ?? entityId, entityId, hasLeftPlace);
    },
    offerOtherPlace: () => {
      const { found, entityId, search } = this.state;
      mapEvents.otherPlaceShown(placeUnderCentre(found)?.id, entityId);
      this.searches.announceCity(search, found.centre.city?.id);
    },
    tellDeviceHere: () => mapEvents.locationButtonShown(),
    goToPlace: () => this.goToPlace(),
    search: () => this.search(),
    tellSearchButton: () => mapEvents.searchButtonShown(this.opening),
  };

  private async locateDevice() {
    try {
      if ((await LocationBridge.getLocationPermissionStatus()) === 'GRANTED') {
        const place = await LocationBridge.getLocationPlace();
        if (this.isClosed) return;
        this.store.dispatch(getCurrentLocation({ ...requestCulture, lat_lon: latLonOf(place) }));
        return;
      }
    } catch (failure) {
      console.warn('hotel map get location error', describeFailure(failure));
    }
    this.change(state => ({ ...state, isDeviceHere: false }));
  }

  // Searching

  /** The whole of a place that the map is to go to, and otherwise what it shows. */
  private search() {
    const { isGoingToPlace, entityId, search, selectedHotel } = this.state;
    const seen = this.shown && visibleRegion(this.shown, coveredMap(Boolean(selectedHotel)));
    const area = isGoingToPlace ? null : seen;
    if (area === undefined) return;
    this.searched = this.shown;
    clearTimeout(this.arrival);
    this.searches.search({ ...search, entityId: entityId || search.entityId }, area);
    this.change(state => ({ ...state, isOnItsOwn: true, hasNoHotels: false }));
  }

  private searchSoon() {
    clearTimeout(this.rest);
    // On its way, a phone's map may still report the journey before.
    const way = this.atGoalBy - performance.now();
    this.rest = setTimeout(() => this.searchOtherArea(), Math.max(REST, way));
  }

  private isAtGoal() {
    return !isOtherArea(this.goal, this.shown, ASTRAY);
  }

  private searchOtherArea() {
    const isAtGoal = this.isAtGoal();
    this.goal = undefined;
    // After a failure any move tries again.
    const searched = this.state.found.hasFailed ? undefined : this.searched;
    if (!isAtGoal && isOtherArea(searched, this.shown)) this.search();
  }

  private lookUpCentre() {
    if (this.shown) this.searches.lookUp(this.shown);
  }

  private readonly lookUpSoon = debounce(() => this.lookUpCentre(), REST);

  readonly changeSearch = (search: SearchParameters, bySearchBar = true) => {
    mapEvents.searchChanged(this.state.entityId, search.entityId, bySearchBar);
    this.change(state => changeSearch(state, search));
  };

  readonly searchThisArea = () => {
    const place = placeUnderCentre(this.state.found);
    if (!place) return;
    mapEvents.searchButtonPressed(this.opening);
    const named = { entityId: place.id, entityName: place.name, searchText: place.name };
    this.changeSearch({ ...this.state.search, ...named }, false);
    mapEvents.areaSearched(place.id, place.name);
  };

  readonly hideCount = () => this.change(state => ({ ...state, showsCount: false }));

  // Moving

  readonly onRegionChange = (region: MapRegion) => {
    if (isUnchanged(this.shown, region)) return;
    this.shown = region;
    // From now on only fingers move it.
    if (this.isAtGoal()) this.atGoalBy = 0;
    const { width } = Dimensions.get('window');
    // Nobody has moved a map that shows its first region, or that was turned with the phone.
    const isSameWindow = width === this.windowWidth;
    this.windowWidth = width;
    const { hasLeftPlace, found } = this.state;
    const isGoingToPlace = this.state.isGoingToPlace && !found.hasFailed;
    if (!isSameWindow || isGoingToPlace) {
      // An upright phone shows much more than the box of the hotels that it was moved to.
      this.searched = region;
      if (isGoingToPlace && !found.isSearching) this.arriveIn(SECOND_REPORT);
    } else if (hasLeftPlace) {
      this.lookUpSoon();
    } else {
      this.searchSoon();
      mapEvents.moved(region);
    }
  };

  private goToPlace() {
    const { search, found } = this.state;
    this.arriveIn(LONGEST_JOURNEY);
    this.showArea();
    this.searches.announceCity(search, found.city?.entity_id);
  }

  private showArea() {
    const region = regionOfFound(this.state.found.results);
    if (!region) return;
    this.headFor(region);
    this.map.current?.animateToRegion(region);
  }

  /** Ends the rest after the journey before, which would search halfway. */
  private headFor(goal: MapRegion | undefined) {
    clearTimeout(this.rest);
    this.goal = goal;
    this.atGoalBy = performance.now() + LONGEST_JOURNEY;
  }

  private arriveIn(milliseconds: number) {
    clearTimeout(this.arrival);
    this.arrival = setTimeout(
      () => this.change(state => ({ ...state, isGoingToPlace: false })),
      milliseconds,
    );
  }

  readonly goToDevice = () => {
    mapEvents.locationPressed();
    const center = parsePosition(this.state.found.device.lat_lon);
    if (center) this.map.current?.animateCamera({ center });
  };

  // Choosing

  /** Brings the hotel's pin into view. */
  readonly selectHotel = (hotel: SearchResultHotel) => {
    this.mayDeselect = false;
    this.change(state => ({ ...selectHotel(state, hotel), isHotelChosen: true }));
    const center = readPosition(hotel.coordinates);
    const { shown } = this;
    // What it shows on its way is gone in a moment.
    const seen = performance.now() < this.atGoalBy ? this.goal : shown;
    if (!center || this.state.found.isSearching || isInView(center, seen, coveredMap(true))) return;
    this.headFor(shown && { ...shown, ...center });
    this.map.current?.animateCamera({ center });
  };

  readonly pressHotel = (hotel: SearchResultHotel) => {
    mapEvents.hotelPressed(hotel, this.state.viewedHotels.includes(hotel.hotelId), this.opening);
    this.selectHotel(hotel);
    this.hasPressedHotel = true;
    if (Platform.OS !== 'ios') this.change(state => ({ ...state, selectedPoi: undefined }));
  };

  readonly pressPoi = (poi: SelectedPoi) => {
    mapEvents.poiPressed(poi);
    this.mayDeselect = false;
    this.showNameOf(this.poiPins.get(String(poi.id)));
    this.change(state => selectPoi(state, poi));
  };

  readonly pressDevice = () => {
    this.mayDeselect = false;
    this.showNameOf(this.devicePin.current);
  };

  /** After a hotel's pin the map doesn't do it by itself. */
  private showNameOf(pin: LmrMapMarkerHandle | null | undefined) {
    if (!this.hasPressedHotel || !pin) return;
    pin.showCallout();
    this.hasPressedHotel = false;
  }

  readonly showPoiCard = () => {
    this.mayDeselect = false;
    if (this.state.found.isSearching) return;
    this.change(state => ({ ...state, showsPoiCard: true }));
  };

  /** Its first hotel is selected too, but the map stays with the point of interest. */
  readonly goToPoi = ({ id, name, type, image_url, coordinate }: PoiOption) => {
    const center = parsePosition(coordinate, 'longitudeFirst');
    if (!center) return;
    this.mayDeselect = false;
    this.map.current?.animateToRegion({ ...center, ...POI_SPAN });
    const poi: SelectedPoi = {
      id,
      name,
      type,
      image_url,
      coordinate: [center.longitude, center.latitude],
    };
    this.change(state => {
      const [first] = state.found.results.hotels ?? [];
      return selectPoi(first ? selectHotel(state, first) : state, poi);
    });
  };

  readonly pressMap = () => {
    this.mayDeselect = !this.state.selectedPoi;
    const press = setTimeout(() => {
      this.presses.delete(press);
      if (this.mayDeselect) this.toggleHotel();
    }, PIN_PRESS);
    this.presses.add(press);
  };

  private toggleHotel() {
    const { selectedHotel, viewedHotels, found } = this.state;
    mapEvents.mapPressed(Boolean(selectedHotel));
    if (selectedHotel) return this.change(state => ({ ...state, selectedHotel: undefined }));
    const { hotels = [] } = found.results;
    const hotel = hotels.find(({ hotelId }) => hotelId === viewedHotels.at(-1)) ?? hotels[0];
    if (hotel) this.selectHotel(hotel);
  }
}
