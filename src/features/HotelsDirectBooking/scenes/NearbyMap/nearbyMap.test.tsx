/*
 * Opens the whole nearby map screen on a prepared store and checks that map and list agree on what
 * is shown and chosen, what gets logged, and where its buttons lead. Each test calls `open` with
 * sights, stops and hotels, then presses pins or rows and looks at the mocked map, the bridges or
 * `events`. Timers are faked, so a test has to `wait` for the map to get ready and for camera
 * moves. `events` is shared by the tests and emptied before each.
 */
import { GETTING_READY, mapOperations as map } from '@preview/host/mapsForTests';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { FlatList, Platform } from 'react-native';
import type { PageProperties } from '@/app/payloads';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelDetailsPageKey, nearbyMapPlusPageKey } from '@/platform/screenKeys';
import { setNearbyMapResults } from '@/store/actions/map';
import type { NearbyPoi, NearbyTransportation } from '@/store/model/poi';
import type { SimilarHotel } from '@/store/model/recommendations';
import { stateOf } from '@/store/testing';
import { openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';
import { coveredHeight } from '../../components/subPage/scrollHotelDetails';
import { streetsAround } from './map/mapMoves';

const at = (latitude: number) => ({ latitude, longitude: 0 });

/**
 * The name doubles as the id, so tests can select a sight and read logged ids by its name.
 */
const sight = (name: string, more?: Partial<NearbyPoi>): NearbyPoi => ({
  entityId: name,
  poiName: name,
  poiType: 'Lake',
  coordinate: at(1),
  distanceFromHotel: '1 km',
  ...more,
});
const stop: NearbyTransportation = {
  id: 'Bridge',
  name: 'Bridge',
  type: 'BusStation',
  coordinate: at(2),
  linearDistance: 100,
  distanceFromHotel: '2 km',
};
const inn = (name: string, more?: Partial<SimilarHotel>): SimilarHotel => ({
  hotelId: name,
  name,
  coordinate: at(3),
  price: '£80',
  ...more,
});

/**
 * Two sights, one stop and two hotels are exactly the five places that still go without tabs;
 * `six` adds the one that brings them.
 */
const five = { sights: [sight('Lake'), sight('Dome')], stops: [stop], hotels: [inn('Inn'), inn('Ibis')] };
const six = { ...five, sights: [...five.sights, sight('Tower')] };

const scrollRef = { scrollTo: jest.fn() };
const seeRates = { measure: jest.fn() };

/**
 * Builds complete slices with `stateOf` and hands them over as `prevState`, the way the page
 * receives its store from the hotel page. `properties` come before `prevState`, so a test can set
 * the others but not replace the state.
 */
const open = async (
  { sights, stops, hotels }: typeof five,
  properties: Partial<PageProperties[typeof nearbyMapPlusPageKey]> = {},
) => {
  const { hotelStatic, similarHotels, queryParameters, nearbyMap } = stateOf({
    hotelStatic: {
      hotel: { general: { name: 'Casa' }, location: { coordinates: at(0) } } as never,
      scrollRef,
      scrollAnchors: { seeRates },
    },
    similarHotels: { data: hotels },
    queryParameters: { hotelId: 'casa', checkinDate: '2030-06-12', checkoutDate: '2030-06-14' },
    nearbyMap: { results: { ...stateOf().nearbyMap.results, poiInfo: sights, transportations: stops } },
  });
  return openScreen(nearbyMapPlusPageKey, {
    HDScrollPosition: 0,
    ...properties,
    prevState: { hotelStatic, similarHotels, queryParameters, nearbyMap },
  });
};

let events: unknown[][];

beforeEach(() => {
  // Months count from 0, so this is noon on 1 June 2030, before the check-in on 12 June.
  jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) });
  // Latitudes run from −10 to 10, a span of 20. The list covers the map up to −10 + 0.58 × 20 =
  // 1.6, so a sight at latitude 1 is hidden while it is listed under things to do.
  map.getMapBoundaries.mockResolvedValue({ southWest: at(-10), northEast: { latitude: 10, longitude: 10 } });
  events = [];
  // Keeps only this page's events and cuts their common prefix, so expectations hold just the last
  // part of the name. Events of other origin are dropped silently.
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation((name, record) => {
    if (name.startsWith('Hotels_HotelNearbyMap_'))
      events.push([name.replace('Hotels_HotelNearbyMap_', ''), record]);
  });
});
afterEach(() => jest.useRealTimers());

const drawnMap = () => screen.getByTestId('surroundings-map');
/**
 * Looks inside the map only, as the list holds the same names.
 */
const pin = (name: string) => within(drawnMap()).getByLabelText(name);
const pins = () =>
  within(drawnMap())
    .queryAllByRole('button')
    .map(({ props }) => props.accessibilityLabel);
/**
 * The pattern is anchored at the start only, because a row's accessible name may go on after the
 * place's name.
 */
const row = (name: string) =>
  within(screen.getByTestId('sheet')).getByRole('button', { name: new RegExp(`^${name}`) });

// Five is the upper limit: `needsTabs` asks for more than five. The pins follow the order of
// `placesAround`: sights, stops, hotels.
test('up to five places are shown together', async () => {
  await open(five);
  expect(pins()).toEqual(['Lake', 'Dome', 'Bridge', 'Inn, £80', 'Ibis, £80']);
  expect(screen.queryByText('TRANSPORT')).toBeNull();
});

test('more of them are shown by their kind', async () => {
  // No type is asked for, so the page opens on the tab of the first place, which is a sight.
  await open(six);
  expect(pins()).toEqual(['Lake', 'Dome', 'Tower']);
  fireEvent.press(screen.getByText('TRANSPORT'));
  expect(pins()).toEqual(['Bridge']);
  expect(screen.queryByText('Tower')).toBeNull();
  screen.getByText('2 km');
  await wait(1000);
  // A lone station is fitted together with the two corners of `streetsAround`, or the map would
  // zoom in on one point.
  expect(map.fitToCoordinates).toHaveBeenLastCalledWith(
    [at(2), ...streetsAround([at(2)])],
    expect.anything(),
  );
  expect(events).toEqual([['navigation_transportations_tap', { type: 'transportations' }]]);
});

const { stops } = five;
const inns = ['Inn', 'Ibis', 'Ritz', 'Palace', 'Hostel', 'Lodge'].map(name => inn(name));
const allInns = inns.map(({ name }) => `${name}, £80`);

test.each<[string, string | undefined, typeof five, string[]]>([
  ['the address, before the sights have come', undefined, { sights: [], stops: [], hotels: inns }, allInns],
  ['the map, where there are no sights', 'things_to_do', { sights: [], stops, hotels: inns }, ['Bridge']],
  ['stations that don’t exist', 'transportations', { sights: six.sights, stops: [], hotels: inns }, []],
])('a press on %s: what the page begins with', async (_, type, places, expected) => {
  await open(places, { type });
  expect(pins()).toEqual(expected);
  // A kind of which there are none has no tab.
  expect(screen.queryByText('TRANSPORT') !== null).toBe(places.stops.length > 0);
});

test('the sight that was searched is marked as soon as it comes, even if the search has a number for its id', async () => {
  // The id is a number here and a string in the sight below, so the two match only if the page
  // compares them as the same type. The cast gets the number past the declared type.
  const { store } = await open({ sights: [], stops: [], hotels: [] }, { selectedMarkerId: 27539 as never });
  const poiInfo = [sight('Castle', { entityId: '27539' })];
  // The other results are spread in so that only the sights change. `act` lets the screen draw
  // them before the pin is looked up.
  act(() => store.dispatch(setNearbyMapResults({ ...store.getState().nearbyMap.results, poiInfo })));
  expect(pin('Castle')).toBeSelected();
});

test('what is chosen on the map is chosen in the list, and the other way round', async () => {
  await open(six, { selectedMarkerId: 'Dome' });
  await wait(GETTING_READY);
  expect(row('Dome')).toBeSelected();
  // Set up after the opening, so a scroll to the preselected Dome isn't recorded.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  fireEvent(pin('Tower'), 'press');
  expect(row('Tower')).toBeSelected();
  // Tower is third after Lake and Dome, hence index 2.
  expect(scroll).toHaveBeenCalledWith(expect.objectContaining({ index: 2 }));
  expect(row('Dome')).not.toBeSelected();

  fireEvent.press(row('Lake'));
  expect(pin('Lake')).toBeSelected();
  // The bounds come from a promise, so the camera moves only some time after the press.
  await wait(1000);
  // It was hidden by the list.
  expect(map.animateCamera).toHaveBeenCalledWith({ center: at(1 - 6) }, { duration: 300 });
  expect(events).toEqual([
    ['things_to_do_marker_tap', { id: 'Tower' }],
    ['things_to_do_scroll_item_tap', { id: 'Lake' }],
  ]);
});

// The press comes before the map is ready, where `show` returns without asking for bounds.
// Clearing the mock after the wait leaves out earlier calls, so the single fit counted belongs to
// the second that follows.
test('a map that isn’t ready is asked nothing; once it is, it shows the places', async () => {
  await open(five);
  fireEvent.press(row('Lake'));
  await wait(GETTING_READY);
  map.fitToCoordinates.mockClear();
  await wait(1000);
  expect(map.fitToCoordinates).toHaveBeenCalledTimes(1);
});

test('another hotel opens for the same stay', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  await open(five);
  fireEvent.press(screen.getByText('Inn'));
  // Only the hotel id differs from the state that `open` prepared; both dates are carried over.
  expect(push).toHaveBeenCalledWith(
    hotelDetailsPageKey,
    {
      prevState: expect.objectContaining({
        queryParameters: { hotelId: 'Inn', checkinDate: '2030-06-12', checkoutDate: '2030-06-14' },
        openedFromHotelsDayView: false,
      }),
    },
    expect.anything(),
  );
});

test('leads back to the deals', async () => {
  const pop = jest.spyOn(NavigationBridge, 'pop');
  // The callback's sixth argument is the vertical position in the window. The hotel page was
  // scrolled by 100, so the anchor lies at 100 + 900 in its content, less the height that is
  // covered there.
  seeRates.measure.mockImplementation(tell => tell(0, 0, 0, 0, 0, 900));
  await open(five, { HDScrollPosition: 100 });
  fireEvent.press(screen.getByText('View deals'));
  expect(pop).toHaveBeenCalledTimes(1);
  const y = 100 + 900 - coveredHeight();
  expect(scrollRef.scrollTo.mock.calls).toEqual([[expect.objectContaining({ y })]]);
  expect(events).toEqual([['tap_view_deals', {}]]);
});

test('on iOS the hotel’s name can be closed', async () => {
  // The callout with its own press handler and event is drawn on iOS only.
  jest.replaceProperty(Platform, 'OS', 'ios');
  await open(five);
  fireEvent.press(within(drawnMap()).getByText('Casa'));
  expect(events).toEqual([['close_hotel_name_callout', { hotelName: 'Casa' }]]);
});

// Each row holds what differs from a plain hotel, the texts that must appear and those that must
// not. A discount is shown only while the deal has no label of its own, and an empty price hides
// the former price too. A rating of 0.0 leaves just the count.
test.each<[string, Partial<SimilarHotel>, string[], string[]]>([
  ['a price for two nights', {}, ['£80/total'], ['Not available']],
  [
    'a deal',
    { cug: { cugWithoutLabel: 'Members', discount: '-10%', priceWithoutDiscount: '£90' } },
    ['Members', '£90 £80/total'],
    ['-10%'],
  ],
  ['a deal without a name', { cug: { discount: '-10%' } }, ['-10%'], []],
  ['no price', { price: '', cug: { priceWithoutDiscount: '£90' } }, ['Not available'], [/£90/, /total/]],
  [
    'a rating',
    { rating: { value: 4.5, formatValue: '4.5', description: 'Good', count: 9 } },
    ['4.5', 'Good', '(9)'],
    [],
  ],
  [
    'no rating yet',
    { rating: { value: '0.0', formatValue: '0.0', taImage: true, count: 0 } },
    ['(0)'],
    ['0.0'],
  ],
] as never)('a hotel with %s', async (_, more, there, missing) => {
  await open({ sights: [], stops: [], hotels: [inn('Inn', more)] });
  // `getByText` throws when there is no match, so it needs no `expect`.
  for (const text of there) screen.getByText(text);
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('a sight tells what is known of it', async () => {
  // Lake has a score and reviews; Soup has no score and a count of 0, which must not appear as
  // “(0)”. For hotels without a rating it does.
  const rated = sight('Lake', { formatReviewScore: '4.5', reviewCount: 120 });
  await open({
    ...five,
    sights: [rated, sight('Soup', { poiType: 'Restaurant', reviewCount: 0 })],
    stops: [],
    hotels: [],
  });
  screen.getByText('4.5/5');
  screen.getByText('(120)');
  // Once only: Lake is of that kind, the restaurant isn't.
  expect(screen.getAllByText('Nature')).toHaveLength(1);
  expect(screen.queryByText('(0)')).toBeNull();
});
