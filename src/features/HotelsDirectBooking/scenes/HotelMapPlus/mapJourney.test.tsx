/*
 * Plays whole visits to the large map, opened alone or over the results, with sample replies and a
 * fake clock. A test opens the screens, tells the map where it rests with show(), lets time pass
 * with wait(), and then checks the requests, the recorded map operations, the screen or the store.
 * The order of these steps is what is tested: a move before the results are in, or after the map
 * was sent somewhere, means something else than the same move later.
 */
import { mapOperations, markerOperations } from '@preview/host/mapsForTests';
import type { Opening } from '@preview/openings';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { delay } from 'es-toolkit/promise/delay';
import { Dimensions } from 'react-native';
import { LocationBridge } from '@/platform/host/LocationBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelDayViewPageKey, hotelMapplusKey } from '@/platform/screenKeys';
import { setFilter, setFilterSortType } from '@/store/actions/filters';
import { setSearchFinished } from '@/store/actions/search';
import type { MapRegion, SearchResultsResponse } from '@/store/model/search';
import { goTo } from '@/testing/goTo';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { lisbon } from '@/testing/samples';
import { wait } from '@/testing/wait';
import { RecentSearchesProvider } from '../../components/searchControls/RecentSearchesProvider';

beforeEach(() => {
  // Months count from zero, so it is noon on 1 June 2030, and the stays later that June lie ahead.
  jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) });
  // Empties the recorded calls of the shared map mocks, so that counts begin at zero, but leaves
  // their implementations.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/** A search polls for this long. */
const SEARCH = 4000;

/**
 * Opens the map by itself or, if the test has opened the results before, on top of them.
 */
const openMap = async () => {
  const map = await openScreen(hotelMapplusKey, {
    searchParameters: lisbon,
    filters: {},
    PriceOption: 'totalprice',
    filtersSortOption: '-relevance',
  });
  await wait(100);
  return map;
};

/** From results that have been there for so long. */
const openFromResults = async (milliseconds = SEARCH) => {
  await openScreen(hotelDayViewPageKey, { searchParameters: lisbon });
  // By default the results' search has ended when the map opens. With 200 it is still running,
  // which is what the tests of an early map need.
  await wait(milliseconds);
  return openMap();
};

const { animateToRegion, animateCamera } = mapOperations;
/** Without those of the small map in the results, which say how long they take. */
const journeys = () => animateToRegion.mock.calls.filter(({ length }) => length === 1);

/**
 * The map reaches from 38.66 to 38.76 in latitude. Moves in the tests are to be read against that
 * height of 0.1: to 38.72 is a tenth of it, to 38.8 nearly all of it.
 */
const around = { latitude: 38.71, longitude: -9.14, latitudeDelta: 0.1, longitudeDelta: 0.05 };
/**
 * The map in the tests doesn't report a move of its own. After a recorded flight the test has to
 * call this with its target, as a phone would on arrival.
 */
const show = (change: Partial<MapRegion> = {}) =>
  fireEvent(screen.getByTestId('HotelMapPlus_MapView'), 'regionChangeComplete', { ...around, ...change });

/**
 * Leaves out what the results screen asks for, as both screens use the same endpoint.
 */
const searches = () => asked('search').filter(({ query }) => query.get('fromPage') === 'HotelMapplus');
/** The areas searched; each is polled for. */
const areas = () => [
  ...new Set(
    searches()
      .map(({ query }) => query.get('mapCenter'))
      .filter(Boolean),
  ),
];
/**
 * A pin's label is the hotel's name, a comma and the price, so the comma keeps the card's text
 * from matching. This one throws if there is no pin, while card gives null.
 */
const pin = (hotel: string) => screen.getByRole('button', { name: new RegExp(`^${hotel}, `) });
const card = (hotel: string) => screen.queryByText(hotel);

test('a moved map searches where it rests, and only when it shows something else', async () => {
  await openFromResults();
  show();
  show({ latitude: 38.72 });
  await wait(SEARCH);
  expect(areas()).toEqual([]);

  // The moves come 200 ms apart, too fast for any of them to be searched. Only the last, to 38.74,
  // rests for the 600 ms up to the check, so one area is searched: 0.03 away is enough where 0.01
  // was not.
  for (const latitude of [38.76, 38.78, 38.74]) {
    show({ latitude });
    await wait(200);
  }
  expect(areas()).toEqual([]);
  await wait(400);
  expect(screen.getByText('Searching')).toBeTruthy();
  expect(areas()).toHaveLength(1);
  expect(JSON.parse(areas()[0]!).longitude).toBe(around.longitude);

  // Moved on meanwhile, it no longer polls for the area before.
  const [before] = areas();
  show({ latitude: 38.8 });
  await wait(SEARCH);
  // Both areas were asked for, but the first only once: its polling ended with the move.
  expect(areas()).toHaveLength(2);
  expect(searches().filter(({ query }) => query.get('mapCenter') === before)).toHaveLength(1);
});

test('cards and pins follow each other; a pin out of view is shown without a search', async () => {
  await openFromResults();
  show();
  const cards = screen.getByTestId('HotelMapPlus_HotelCards');
  // Sends what a phone sends for a finished swipe: the scroll, the end of the drag and the end of
  // the momentum, all at one offset. In a window 750 wide, 718 brings the second card to the
  // middle.
  const swipeTo = (offset: number) => {
    const layout = { contentSize: { width: 9000 }, layoutMeasurement: { width: 750 } };
    const event = { nativeEvent: { contentOffset: { x: offset }, ...layout } };
    fireEvent.scroll(cards, event);
    fireEvent(cards, 'scrollEndDrag', event);
    fireEvent(cards, 'momentumScrollEnd', event);
  };
  const selected = () => screen.getAllByRole('button', { selected: true })[0]?.props.accessibilityLabel;
  expect(selected()).toBe('Quinta do Miradouro, £179');
  screen.getByText('£179 a night');

  swipeTo(718);
  expect(selected()).toMatch('Terraço da Colina');
  expect(animateCamera).not.toHaveBeenCalled();

  // In Belém, far to the west.
  const before = pin('Varanda da Rosa');
  fireEvent.press(before);
  expect(selected()).toMatch('Varanda da Rosa');
  // Android’s map would keep the old one as it was.
  expect(pin('Varanda da Rosa') === before).toBe(false);
  expect(animateCamera).toHaveBeenCalledTimes(1);
  // The camera's target is reported as reached. The map was sent there by a pin, so its arrival is
  // no reason to search.
  show(animateCamera.mock.lastCall![0].center);
  await wait(SEARCH);
  expect(areas()).toEqual([]);
});

test('a chosen hotel stays chosen when the map is zoomed, and its card stands there', async () => {
  await openFromResults();
  show();
  fireEvent.press(pin('Palacete da Rosa'));
  // The centre stays and both spans double, which is enough to search the area again.
  show({ latitudeDelta: 0.2, longitudeDelta: 0.1 });
  await wait(SEARCH);
  expect(areas()).toHaveLength(1);
  expect(pin('Palacete da Rosa').props.accessibilityState).toEqual({ selected: true });
  expect(card('Palacete da Rosa')).toBeTruthy();
});

test('the map follows card after card without a search, and searches where a finger leads it', async () => {
  await openFromResults();
  show();
  // The centres of all camera flights so far, in order, so that a test can report each arrival.
  const flown = () => animateCamera.mock.calls.map(([{ center }]) => center);
  // Far to the west, and back to the middle.
  fireEvent.press(pin('Varanda da Rosa'));
  await wait(400);
  show(flown()[0]);
  await wait(300);
  fireEvent.press(pin('Quinta do Miradouro'));
  // In view where the map goes, though not where it was.
  fireEvent.press(pin('Terraço da Colina'));
  // Three pins were pressed, but the third is already in view at the second flight's target, so
  // there is no flight for it.
  expect(flown()).toHaveLength(2);
  await wait(400);
  show(flown()[1]);
  await wait(SEARCH);
  expect(areas()).toEqual([]);

  fireEvent.press(pin('Varanda da Rosa'));
  await wait(400);
  show(flown()[2]);
  // The arrival itself isn't searched. Then the same centre with four times the spans comes as
  // from a finger, and that one is.
  show({ ...flown()[2], latitudeDelta: 0.4, longitudeDelta: 0.2 });
  // In view now, though not where the map had gone: a move to it would take the place of the search.
  fireEvent.press(pin('Terraço da Colina'));
  await wait(SEARCH);
  expect(areas()).toHaveLength(1);
});

test('opened early, the map waits for the results and goes where their hotels are', async () => {
  await openFromResults(200);
  show();
  show({ latitude: 20 });
  await wait(600);
  // Even a move to latitude 20 sends nothing: while the results are still searching, the map waits
  // for them.
  expect(searches()).toEqual([]);
  expect(screen.getByText('Searching')).toBeTruthy();

  await waitFor(() => expect(journeys()).not.toHaveLength(0));
  expect(card('Quinta do Miradouro')).toBeTruthy();
  // It is on its way to all of them: a move to this one would end that.
  fireEvent.press(pin('Terraço da Colina'));
  expect(animateCamera).not.toHaveBeenCalled();
  // From here on the usual rule holds: 0.01 away searches nothing, while 38.8 further down does.
  show({ latitude: 38.72 });
  await wait(SEARCH);
  expect(areas()).toEqual([]);
  show({ latitude: 38.8 });
  await wait(SEARCH);
  expect(areas()).toHaveLength(1);
});

const initialRegion = () => screen.getByTestId('HotelMapPlus_MapView').props.initialRegion;

test.each([
  ['before the map shows anything, it begins there', false],
  ['later, it begins with the place’s box, and goes there', true],
])('where the results come %s', async (_, showsAnything) => {
  await openFromResults(200);
  const box = initialRegion();
  expect(box.latitude).toBeCloseTo(38.7, 1);
  // A first reported region is what counts as the map showing something.
  if (showsAnything) show();
  await waitFor(() => expect(journeys()).not.toHaveLength(0));
  // A map that has shown nothing can still take the hotels' region as its beginning, so the two
  // are equal. Once it has shown something its beginning stays the box, and only the journey leads
  // to the hotels.
  expect(initialRegion()).toEqual(showsAnything ? box : journeys()[0]![0]);
  expect(journeys()[0]![0]).not.toEqual(box);
});

test('opened before the first reply, the map goes to the place’s box as soon as that is known', async () => {
  // Holds back each reply for a second, so the map opens without knowing the place's box and has
  // no region to begin with.
  changeReplies('search', reply => delay(1000).then(() => reply));
  await openFromResults(200);
  expect(initialRegion()).toBeUndefined();
  show({ latitude: 0 });
  await wait(1000);
  // One journey has been made while the search still goes on: the box comes with the first reply,
  // before the hotels are complete.
  expect(journeys()).toHaveLength(1);
  expect(screen.getByText('Searching')).toBeTruthy();
});

test('opened early, the map stays where it has gone, though the results search on for a link’s filters', async () => {
  const searchParameters = { ...lisbon, prefilters: '{"stars":"5"}' };
  const { store } = await openScreen(hotelDayViewPageKey, { searchParameters });
  await wait(200);
  const { close } = await openMap();
  await goTo('Rome');
  // Only replies for Lisbon are held back, so that those of the results arrive after the map has
  // gone to Rome.
  changeReplies('search', async reply => {
    if ((reply as SearchResultsResponse).entity?.name === 'Lisbon') await delay(2000);
    return reply;
  });
  await wait(3 * SEARCH);
  expect(card('Dimora dei Tetti')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Explore Rome' })).toBeTruthy();

  // The next map gets what the results find from now on.
  close();
  // Makes the results search once more after the map is closed; what they find must reach the
  // map's part of the store again.
  act(() => store.dispatch(setFilterSortType('price')));
  await wait(3 * SEARCH);
  const { hotelMapPlus, searchResults, poiFilter } = store.getState();
  expect(hotelMapPlus.results).toEqual(searchResults.results);
  expect(poiFilter.entity?.name).toBe('Lisbon');
});

test('where the results have failed the map searches by itself', async () => {
  // Only the first search fails. The flag is cleared before the throw, so the next one gets its
  // reply.
  let isLost = true;
  changeReplies('search', reply => {
    if (!isLost) return reply;
    isLost = false;
    throw new Error('The connection was lost');
  });
  await openScreen(hotelDayViewPageKey, { searchParameters: lisbon });
  await wait(10);
  await openMap();
  await wait(SEARCH);
  expect(card('Quinta do Miradouro')).toBeTruthy();
});

test.each([
  ['foreground', true],
  // Closed, but not removed yet.
  ['background', false],
] as const)(
  'where only the search for a link’s filters has failed, a map in the %s searches by itself: %s',
  async (turn, isFound) => {
    jest.spyOn(console, 'warn').mockReturnValue();
    const searchParameters = { ...lisbon, prefilters: '{"stars":"5"}' };
    const { store } = await openScreen(hotelDayViewPageKey, { searchParameters });
    await wait(200);
    const map = await openMap();
    map.turn(turn);
    // Lets the first search through and fails once the link's stars are set as a filter. As soon
    // as the store knows of the error replies come again, so a map that searches by itself can
    // succeed.
    changeReplies('search', reply => {
      const { filters, searchResults } = store.getState();
      if (filters.stars!.ids.length > 0 && !searchResults.error) throw new Error('The connection was lost');
      return reply;
    });
    await wait(3 * SEARCH);
    expect(store.getState().searchResults.error).toBe(true);
    // In the background the map must not start a search: it still says that it is searching and
    // has no cards.
    expect(screen.queryByText('Searching') === null).toBe(isFound);
    expect(screen.queryByTestId('HotelMapPlus_HotelCards') !== null).toBe(isFound);
  },
);

test('a phone that is turned searches nothing', async () => {
  await openFromResults();
  show();
  const { window, screen: whole } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
  // Width and height change places, and the region reported next is wide and low around the same
  // centre. It differs as much as a zoom would, but comes from the turn.
  const turned = { ...window, width: window.height, height: window.width };
  act(() => Dimensions.set({ window: turned, screen: whole }));
  show({ latitudeDelta: 0.03, longitudeDelta: 0.2 });
  await wait(SEARCH);
  // The dimensions are shared by all tests, so they are put back before the check that could fail.
  act(() => Dimensions.set({ window, screen: whole }));
  expect(areas()).toEqual([]);
});

test('a search in vain is told, and the next move tries again', async () => {
  const { store, close } = await openFromResults();
  show();
  changeReplies('search', () => {
    throw new Error('The connection was lost');
  });
  show({ latitude: 38.8 });
  await wait(SEARCH);
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(card('Quinta do Miradouro')).toBeTruthy();

  // Only 0.001 from the last place, which would normally be too little. After a failure it is
  // searched all the same, which makes two areas.
  show({ latitude: 38.801 });
  await wait(SEARCH);
  expect(areas()).toHaveLength(2);
  close();
  // Closing clears the error, or the next map would begin with it.
  expect(store.getState().hotelMapPlus.error).toBe(false);
});

test('left in the middle of a search, the next map begins with the results', async () => {
  const { store, close } = await openFromResults();
  const { results } = store.getState().searchResults;
  const { poiFilter, covidFilter } = store.getState();
  show();
  show({ latitude: 41 });
  await wait(1000);
  expect(store.getState().hotelMapPlus.searchFinished).toBe(false);

  close();
  // The search was cut off, yet the store says finished and holds the first 15 hotels of the
  // results, so the next map can start from them.
  const left = store.getState().hotelMapPlus;
  expect(left).toMatchObject({ searchFinished: true, results: { hotels: results!.hotels!.slice(0, 15) } });
  await wait(SEARCH);
  // Another four seconds show that no late reply of the abandoned search gets into the store.
  expect(store.getState()).toMatchObject({ hotelMapPlus: left, poiFilter, covidFilter });
});

test('closed in the middle of a search elsewhere and removed late, it leaves the results alone', async () => {
  const results = await openScreen(hotelDayViewPageKey, { searchParameters: lisbon });
  await wait(SEARCH);
  const { store, close } = await openMap();
  // The results lie under the map, so they are turned to the background while the map goes to
  // Rome.
  results.turn('background');
  await goTo('Rome');
  expect(store.getState().poiFilter.entity).toBeNull();

  // Coming back, the results put their own filters in place although the map hasn't been removed
  // yet.
  results.turn('foreground');
  expect(store.getState().poiFilter.entity?.name).toBe('Lisbon');
  act(() => store.dispatch(setFilterSortType('price')));
  await wait(2 * SEARCH);
  const left = store.getState();
  expect(left.poiFilter.entity?.name).toBe('Lisbon');
  expect(left.hotelMapPlus.results).toEqual(left.searchResults.results);
  close();
  // Removing the map late must change nothing, or it would undo what the results have found
  // meanwhile.
  expect(store.getState()).toEqual(left);
});

test('left while the results load their next page, the next map has no search to wait for', async () => {
  const { store, close } = await openFromResults();
  // Puts the store into the state it has while a next page loads, without a reply that would ever
  // end it.
  act(() => store.dispatch(setSearchFinished(false)));
  close();
  await openMap();
  expect(screen.queryByText('Searching')).toBeNull();
});

test('over another city there is a way to search it; its hotels then show where they are', async () => {
  const { store, close } = await openFromResults();
  const filters = () => [store.getState().poiFilter, store.getState().covidFilter];
  const ofResults = filters();
  show();
  // No hotels and no boundary: the map finds nothing at Rome's coordinates, but can still look up
  // which city it is over.
  changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), hotels: [], mapBoundary: {} }));
  show({ latitude: 41.9, longitude: 12.48 });
  await wait(SEARCH);
  expect(screen.getByText('Moving to Rome')).toBeTruthy();
  // The back end learns of it before the traveller asks for its hotels.
  const rome = '27539793';
  expect(searches().at(-1)!.query.get('entityId')).toBe(rome);

  changeReplies('search', reply => reply);
  fireEvent.press(screen.getByRole('button', { name: 'Search this area' }));
  expect(screen.queryByText('Moving to Rome')).toBeNull();
  await wait(SEARCH);
  expect(card('Dimora dei Tetti')).toBeTruthy();
  expect(journeys()).toHaveLength(1);
  // Still the one area from before: the button searches Rome as a place, so the map travels to its
  // hotels.
  expect(areas()).toHaveLength(1);

  // The other city offers filters of its own, which the results mustn't keep.
  for (const [place, filter] of filters().entries()) expect(filter).not.toEqual(ofResults[place]);
  close();
  expect(filters()).toEqual(ofResults);
  expect(store.getState().hotelMapPlus.results.entity?.name).toBe('Lisbon');
});

test('over other cities the map only says where it is; back over its own, it searches', async () => {
  const { store } = await openFromResults();
  const { hotels } = store.getState().searchResults.results!;
  const answerWith = (change: Partial<SearchResultsResponse>) =>
    changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), ...change }));
  const news = () => screen.queryAllByText(/^Moving to|^\d+ of/).map(({ props }) => props.children);
  // Counted beforehand, so that the wait below ends with the look-up for Rome and not with an
  // earlier one.
  const lookUps = asked('currentlocation').length;
  show();
  answerWith({ hotels: [] });
  show({ latitude: 41.9, longitude: 12.48 });
  await waitFor(() => expect(asked('currentlocation').length).toBeGreaterThan(lookUps));
  // Who moves on before the city is known still gets its hotels.
  answerWith({ hotels, totalHotels: 40 });
  // Half the map's height further on, so it is searched as a second area while the city is still
  // being looked up.
  show({ latitude: 41.95, longitude: 12.48 });
  await wait(100);
  expect(news()).toEqual(['Moving to Rome']);
  await wait(2000);
  expect(news()).toEqual(['15 of 40 hotels', 'Moving to Rome']);
  // The count stays for three seconds. It was there after two, so another three take it away,
  // while the place remains.
  await wait(3000);
  expect(news()).toEqual(['Moving to Rome']);

  show({ latitude: 43.3, longitude: 5.37 });
  await wait(SEARCH);
  expect(news()).toEqual(['Moving to Marseille']);
  // Marseille added none to the two areas near Rome: with the other city known, the map only names
  // it. Back at the start it searches again, which makes three.
  expect(areas()).toHaveLength(2);
  show();
  await wait(SEARCH);
  expect(news()).toEqual([]);
  expect(areas()).toHaveLength(3);
});

test('"Near me" searches around the traveller, and says so, where nobody knows the place or a hotel', async () => {
  const here = { id: '', name: '', latitude: 41.5, longitude: 12.9 };
  jest.spyOn(LocationBridge, 'getLocationPlace').mockResolvedValue(here);
  // The look-up knows neither city nor district here, so no name can come from it.
  changeReplies('currentlocation', () => ({ city: null, district: null, lat_lon: '41.5,12.9' }));
  await openFromResults();
  const nothing = { entity: null, location: [], hotels: [] };
  changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), ...nothing }));
  const destination = () => screen.getByRole('button', { name: /^Destination: / });
  fireEvent.press(destination());
  await wait(600);
  fireEvent.changeText(screen.getByPlaceholderText('Destination or hotel'), '');
  await wait(600);
  fireEvent.press(screen.getByRole('button', { name: 'Near me' }));
  await wait(200);
  expect(screen.getByText('Searching')).toBeTruthy();
  expect(destination().props.accessibilityLabel).toBe('Destination: Your location');

  await wait(SEARCH);
  expect(destination().props.accessibilityLabel).toBe('Destination: Your location');
  screen.getByText('No hotels here');
  const { query } = searches().at(-1)!;
  // Without an id the search goes by the coordinates, so the latitude is sent and the entity is
  // not.
  expect([query.get('entityId'), query.get('latitude')]).toEqual([null, '41.5']);
});

test('a neighbourhood chosen among the results narrows down their city alone', async () => {
  const { store } = await openFromResults();
  const alfama = '2754400810';
  act(() => store.dispatch(setFilter({ type: 'district', ids: [alfama] })));
  show();
  show({ latitude: 38.8 });
  await wait(SEARCH);
  // Within Lisbon the neighbourhood goes along with the map's search; the step to Rome then has to
  // find hotels without it.
  expect(searches().at(-1)!.query.get('filters')).toMatch(alfama);

  await goTo('Rome');
  await wait(SEARCH);
  expect(card('Dimora dei Tetti')).toBeTruthy();
});

test('a press on the map puts the card away, another brings it back', async () => {
  await openFromResults();
  const map = screen.getByTestId('HotelMapPlus_MapView');
  // Counts with queryAll, as having no selected pin is a valid outcome here and must not throw.
  const selected = () => screen.queryAllByRole('button', { selected: true }).length;
  fireEvent.press(map);
  fireEvent.press(pin('Terraço da Colina'));
  // Gives the card time to come or go before the next press.
  await wait(600);
  expect(selected()).toBe(1);
  fireEvent.press(map);
  await wait(600);
  expect(selected()).toBe(0);
  fireEvent.press(map);
  await wait(600);
  expect(selected()).toBe(1);
});

test('a sight is chosen from the list: the map stays with it, and its pin brings its card', async () => {
  await openFromResults();
  show();
  fireEvent.press(screen.getByRole('button', { name: 'Explore Lisbon' }));
  fireEvent.press(screen.getByText('Belém Tower'));
  expect(animateToRegion).toHaveBeenCalledWith(
    expect.objectContaining({ latitude: 38.6916, longitude: -9.216 }),
  );
  expect(animateCamera).not.toHaveBeenCalled();
  fireEvent.press(screen.getAllByLabelText('Belém Tower')[0]!);
  expect(card('Quinta do Miradouro')).toBeNull();
  // Once the list is gone.
  await wait(600);
  expect(card('Belém Tower')).toBeTruthy();
});

test('from the small map to the large one: the traveller’s own place, two sights, then another stay', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  // The results stay mounted below the map and may have buttons of the same name, so the last
  // match is taken, which is the upper screen's.
  const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  const flags = { HotelMapPoiFilterAndroid: false };
  await openScreen(hotelDayViewPageKey, { searchParameters: lisbon }, flags);
  await wait(SEARCH);
  fireEvent.press(screen.getByTestId('map-window', { includeHiddenElements: true }));
  // The press on the small map only records a push. The large map is opened by hand with exactly
  // what was pushed, so the handover between the two is tested as well.
  await openScreen(hotelMapplusKey, push.mock.lastCall![1] as Opening<typeof hotelMapplusKey>, flags);
  await wait(100);
  show();

  const marker = (name: string) => screen.getAllByLabelText(name)[0]!;
  fireEvent.press(pin('Terraço da Colina'));
  for (const _ of ['once', 'twice']) fireEvent.press(marker('Your location'));
  await wait(600);
  expect(pin('Terraço da Colina').props.accessibilityState).toEqual({ selected: true });
  // After a hotel’s pin, phones don’t do it by themselves.
  expect(markerOperations.showCallout).toHaveBeenCalledTimes(1);
  press('Your location');
  expect(animateCamera).toHaveBeenLastCalledWith({ center: { latitude: 38.7139, longitude: -9.1394 } });

  const sights = ['São Jorge Castle', 'Belém Tower', 'Tile Museum'];
  for (const name of sights.slice(0, 2)) fireEvent.press(marker(name));
  // Reads the state from the image's file name: map_poi_focused gives 'focused'. The castle was
  // pressed first and counts as viewed, the tower is selected, the museum is untouched.
  expect(sights.map(name => marker(name).props.image.testUri.match(/poi_(\w+)/)[1])).toEqual([
    'disabled',
    'focused',
    'default',
  ]);

  press(/Check-in: 12 Jun/);
  // A cancelled modal must be gone and must open again, so the same field is pressed twice.
  press('Cancel');
  await wait(600);
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  press(/Check-in: 12 Jun/);
  press('Friday, 21 June 2030');
  press('Sunday, 23 June 2030');
  press('Apply');
  await wait(600);
  press(/^Adults: 2/);
  press('Adults +');
  press('Apply');
  await wait(SEARCH);
  // The last search has both changes together, and still the centre the map rests at: a new stay
  // searches the area in view, which is why no journey follows.
  expect(Object.fromEntries(searches().at(-1)!.query)).toMatchObject({
    checkin: '2030-06-21',
    checkout: '2030-06-23',
    adults: '3',
    mapCenter: expect.stringContaining(`"longitude":${around.longitude},`),
  });
  expect(journeys()).toEqual([]);
  expect(card('Quinta do Miradouro')).toBeTruthy();
  // Read through a new provider, so the search must have been stored and not just kept by the
  // screen.
  const [recent] = await new RecentSearchesProvider().getNewRecentSearches();
  expect(recent).toMatchObject({ newSuggestion: { checkin: '2030-06-21', adults: 3 } });
});

test('a card opens its hotel, also the one beside the middle', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  await openFromResults();
  // The place in the list also gives the hotel's id: 0 and 1 become ids that end in 1 and 2.
  for (const [place, name] of ['Quinta do Miradouro', 'Terraço da Colina'].entries()) {
    await wait(1000);
    fireEvent.press(card(name)!);
    // A press on the card beside the middle selects its pin too, before the hotel opens.
    expect(pin(name).props.accessibilityState).toEqual({ selected: true });
    expect(push).toHaveBeenLastCalledWith(
      'HDBHotelDetails',
      {
        prevState: expect.objectContaining({
          openedFromHotelsMap: true,
          dayViewPrice: expect.any(Number),
          queryParameters: expect.objectContaining({
            checkinDate: lisbon.checkin,
            hotelId: `2754400800${place + 1}`,
          }),
        }),
      },
      expect.anything(),
    );
  }
});
