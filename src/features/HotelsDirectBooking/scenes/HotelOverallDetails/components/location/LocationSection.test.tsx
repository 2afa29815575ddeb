/*
 * Checks the location section through the links it renders, and the choice of icon and marker
 * through the plain functions behind it. One helper renders the section with a fixed distance and
 * a searched point of interest, so the tests vary only the location and the surroundings. A single
 * mock stands for the navigation, and its recorded calls show which tab and marker each row asks
 * for.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceFacts } from '@/platform/host/DeviceFacts';
import type { AppliedFilter } from '@/store/model/filters';
import type { NearbyPlaces } from '@/store/model/poi';
import { LocationSection, type LocationSectionProps } from './LocationSection';
import { iconOfDistance, placeOfDistance } from './measuredFrom';

describe('the location', () => {
  const coordinates = { latitude: 38.7, longitude: -9.1 };
  const nearbyInfo: NearbyPlaces = {
    poiInfo: [],
    transportations: [],
    nearestTransportation: {
      description: 'Rossio, 3 min on foot',
      nearestOne: {
        id: 'station',
        type: 'MetroStation',
        name: 'Rossio',
        coordinate: coordinates,
        linearDistance: 240,
        distanceFromHotel: '',
      },
    },
    attractionsSummary: 'Castle and 3 more',
  };
  // Empties only the description and keeps the station itself, because it is the missing text that
  // removes the station's row and lets the sights appear.
  const nothingKnown = {
    ...nearbyInfo,
    nearestTransportation: { ...nearbyInfo.nearestTransportation, description: '' },
  };
  const goToNearbyMapPlus = jest.fn();
  // The filters are empty, so the marker of the distance row can come only from the searched
  // entity, 'castle'.
  const sectionOf = (location: LocationSectionProps['location'], nearby = nearbyInfo) => (
    <LocationSection
      distance="0.6 km from the centre"
      location={location}
      nearbyInfo={nearby}
      filters={[]}
      entity={{ levelOfEntityType: 'POI', entity_id: 'castle' }}
      hotelId="1"
      goToNearbyMapPlus={goToNearbyMapPlus}
    />
  );
  // The `queryAll` form gives an empty list where `getAll` would throw, which the checks for zero
  // links rely on.
  const links = () => screen.queryAllByRole('link');

  it('leads to the map of its surroundings, with the place that was pressed', () => {
    render(sectionOf({ address: 'Rua 1', coordinates }));
    for (const link of links()) fireEvent.press(link);
    // In order from top to bottom: the map, the address, the distance and the station. The sights
    // have no row here because the station has a description. `flat` unwraps the argument list of
    // each call.
    expect(goToNearbyMapPlus.mock.calls.flat()).toEqual([
      { type: 'things_to_do', selectedMarkerId: '' },
      { type: 'things_to_do', selectedMarkerId: '' },
      { type: 'things_to_do', selectedMarkerId: 'castle' },
      { type: 'transportations', selectedMarkerId: 'station' },
    ]);
  });

  it('tells of sights where no station is near, and of nothing that isn’t known', () => {
    // Without an address that row goes as well, which leaves three links.
    render(sectionOf({ coordinates }, nothingKnown));
    expect(screen.getByText('Castle and 3 more')).toBeVisible();
    // The map, the distance and the sights.
    expect(links()).toHaveLength(3);
  });

  it('only tells where there is no map to lead to', () => {
    render(sectionOf({ address: 'Rua 1' }));
    expect(screen.getByText('Rua 1')).toBeVisible();
    expect(links()).toHaveLength(0);
    screen.unmount();

    // The coordinates are given this time, so the device alone takes the links away: the section
    // leaves out the map, and each row drops its press handler.
    jest.replaceProperty(DeviceFacts, 'is_maps_available', false);
    render(sectionOf({ address: 'Rua 1', coordinates }));
    expect(screen.getByText('Rua 1')).toBeVisible();
    expect(links()).toHaveLength(0);
  });
});

/**
 * Fills in only the fields that the functions under test read, hence the cast through unknown.
 */
const from = (type: string, sub_poi_type = '') =>
  ({ type: 'poi', ids: [], poi: { id: 'chosen', type, sub_poi_type } }) as unknown as AppliedFilter;

// Each row holds a label, the filters, the entity, the expected icon and the expected marker. A
// filter whose `poi` is null counts as no choice. With both a chosen museum and a searched 'E',
// the icon still follows the museum while the marker is 'E'. A searched city gives no marker even
// though it has an id.
test.each([
  ['the centre', [{ type: 'poi', ids: [], poi: null }], {}, 'city-center', ''],
  ['an airport', [from('Airport')], {}, 'airports', 'chosen'],
  ['an airport among transport', [from('Transport', 'Airport')], {}, 'airports', 'chosen'],
  ['a museum', [from('Museum')], {}, 'landmark', 'chosen'],
  ['what was searched', [from('Museum')], { levelOfEntityType: 'POI', entity_id: 'E' }, 'landmark', 'E'],
  ['a searched city', [], { levelOfEntityType: 'City', entity_id: 'E' }, 'city-center', ''],
])('distance from %s', (_, filters, entity, icon, place) => {
  expect([iconOfDistance(filters), placeOfDistance(filters, entity)]).toEqual([icon, place]);
});
