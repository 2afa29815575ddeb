/*
 * Opens the hotel results screen through the test host, lets fake time pass and checks what a
 * traveller then sees and what is sent or opened. Replies to a search are changed through
 * `changeReplies`, before the search that is to receive them, and `asked` tells which searches
 * went out. Tests that need the finished results go through `open`; those that look at a search
 * under way call `openScreen` and choose their own waits. Presses go by accessible name or by
 * text, so the wording on the screen is part of what is checked.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Alert, FlatList, type FlatListProps, Keyboard, Platform } from 'react-native';
import { listenForMiniEvents } from '@/analytics/testing';
import { requestCulture } from '@/platform/culture';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { AppliedFilter } from '@/store/model/filters';
import type { SearchResultsResponse } from '@/store/model/search';
import { goTo } from '@/testing/goTo';
import { openDialog } from '@/testing/openDialog';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { lisbon } from '@/testing/samples';
import { wait } from '@/testing/wait';
import { HotelCardPlaceholders } from '../components/HotelCardPlaceholders';
import type { ResultRow } from '../components/resultRows';

// Months count from 0, so this is noon on 1 June 2030, eleven days before the check-in on 12 June
// that tests below expect.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
// The faked clock is put back after each test, so that the next one starts from a new one.
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;

/**
 * Only `undefined` brings in the default, so `null` does open the screen without a search. The
 * five seconds let the first search finish.
 */
const open = async (searchParameters: typeof lisbon | null = lisbon, flags = {}) => {
  await openScreen(hotelDayViewPageKey, { searchParameters }, flags);
  await wait(5000);
};

/**
 * A string has to equal a whole text, while a pattern may match a part of one. The order of the
 * keys counts: `shownParts` keeps it.
 */
const parts = {
  prompt: 'Where would you like to stay?',
  nothing: 'No rooms left here for these dates',
  summary: /hotels in Lisbon/,
  map: 'Map',
  filter: 'Sort and filter',
  searched: 'Pensão Rosa Alfama',
  full: /^This hotel has no rooms for your dates/,
  others: /^Other hotels near/,
};
/**
 * Names the parts in the order of `parts`, not in that of the screen: expected lists must follow
 * it, as in summary, map, filter. The query gives an empty array for an absent text instead of
 * throwing.
 */
const shownParts = () =>
  Object.entries(parts)
    .filter(([, text]) => screen.queryAllByText(text).length > 0)
    .map(([name]) => name);
/**
 * Null when there is no card, so that a test can check for its absence too.
 */
const firstCard = () => screen.queryByTestId('hdb_search_result_card_0');

/**
 * Shorter than the name of the pivot, "Pensão Rosa Alfama": as strings match whole texts, this
 * name alone can't make the part `searched` count as shown.
 */
const pension = { name: 'Pensão Rosa', mapping_entity_type: 'Hotel' };

// Each row holds its title, what is laid over the search reply, the flags and the parts expected.
// Without hotels, for instance, the summary stays, but the way to the filters goes.
test.each<[string, Partial<SearchResultsResponse>, object, string[]]>([
  ['hotels', {}, {}, ['summary', 'filter']],
  [
    'hotels, with a bar that leads to the map',
    {},
    { HotelDayviewFilterMapEntryOnAndroid: true },
    ['summary', 'map', 'filter'],
  ],
  [
    'hotels, and filters with a null',
    { filters: [{ type: 'stars', values: [null] }] as never, QUICKFILTER_OFFSET: 1 },
    {},
    ['summary', 'filter'],
  ],
  ['no hotels', { hotels: [] }, {}, ['nothing', 'summary']],
  [
    'the hotel searched for, and others around it',
    { entity: pension, hotelPivot: { hotelId: '27544008199', name: 'Pensão Rosa Alfama' } },
    {},
    ['summary', 'filter', 'searched', 'others'],
  ],
  [
    'hotels around the one searched for, which is full',
    { entity: pension },
    {},
    ['summary', 'filter', 'full', 'others'],
  ],
])('a search finds %s', async (_, change, flags, expected) => {
  // Has to come before `open`, whose search takes the reply. The spread is shallow: `hotels: []`
  // replaces the whole list.
  changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), ...change }));
  await open(lisbon, flags);
  expect(shownParts()).toEqual(expected);
  // A row that doesn't touch `hotels` keeps those of the usual reply and must show a card; `[]`
  // must show none.
  expect(Boolean(firstCard())).toBe(change.hotels === undefined);
});

test('without a search there is a way to one', async () => {
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await open(null);
  expect(shownParts()).toEqual(['prompt']);
  press('Cancel');
  // The input has to be gone first, or finding it at the end wouldn't show that the button brought
  // it.
  expect(screen.queryByPlaceholderText('Destination or hotel')).toBeNull();
  press('Search hotels');
  await wait(100);
  // Needs no `expect`: a `getBy` query throws unless it finds exactly one match.
  screen.getByPlaceholderText('Destination or hotel');
});

test('where the filters of a link leave no hotel, they can be taken back', async () => {
  // All values of a link are strings, and its filters are a JSON text within one.
  const link = { placeid: '27544008', guests: '2', rooms: '1', filters: '{"stars":"1"}' };
  await openScreen(hotelDayViewPageKey, link);
  await wait(5000);
  screen.getByText('No hotel matches all your filters.');
  // The filter stands as a button under the message; pressing it takes it back, and the new search
  // has hotels again.
  fireEvent.press(screen.getByRole('button', { name: '1 star' }));
  await wait(5000);
  expect(firstCard()).not.toBeNull();
});

test('above the hotels stand a warning for the place, a map of them and, on a press, how they are sorted', async () => {
  const warningCrisis = { title: 'Storm warning', content: 'Ferries may stay in port until Friday.' };
  changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), warningCrisis }));
  await open();
  screen.getByText('Storm warning');
  // The option finds the map even where it is hidden from accessibility, which such a query may
  // otherwise skip.
  expect(screen.getByTestId('map-window', { includeHiddenElements: true }).children).toHaveLength(15);
  fireEvent.press(screen.getByRole('button', { name: 'About these results' }));
  screen.getByText('How we sort');
});

test('in France the page says without a press where its prices come from', async () => {
  jest.replaceProperty(requestCulture, 'market', 'FR');
  await open();
  screen.getByText(/We compare offers from hotels and booking sites/);
  // The button that the test above presses must be absent here, as its text is already on the
  // page.
  expect(screen.queryByRole('button', { name: 'About these results' })).toBeNull();
});

test('a hotel’s details, the map and the hotels viewed before open with what was searched for', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  // `push` takes a third argument, and `toMatchObject` wants arrays of equal length: without the
  // slice no pair would match.
  const opened = () => push.mock.lastCall!.slice(0, 2);
  const press = async (name: string | RegExp) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await wait(1000);
  };
  // With this flag the bar has the "Map" button that is pressed further down.
  await open(lisbon, { HotelDayviewFilterMapEntryOnAndroid: true });
  fireEvent.press(screen.getAllByTestId('touchableCard')[0]!);
  const queryParameters = { checkinDate: '2030-06-12', entityId: '27544008' };
  expect(opened()).toMatchObject(['HDBHotelDetails', { prevState: { queryParameters } }]);

  // The choice of 5 stars is applied by "Show" and must then travel to the map as `ids: ['5']`.
  await press('Sort and filter');
  await press('5');
  await press(/^Show/);
  await press('Map');
  expect(opened()).toMatchObject(['HotelMapplus', { filters: { stars: { ids: ['5'] } } }]);

  await press('Hotels you’ve viewed');
  const searchParameters = { checkin: '2030-06-12', checkout: '2030-06-14' };
  expect(opened()).toMatchObject(['HotelsBrowsed', { searchParameters }]);
});

test('the host’s own card is told all about its hotel, and its press opens the details', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  // Added to the features of the hotel, yet missing from those expected on the card below: the
  // test fails if the card is told of it.
  const paidLater = { key: 'RoomRates_option_payOnArrival', text: 'Pay on arrival', color: 'colorFern' };
  changeReplies('search', reply => {
    const { hotels, ...rest } = reply as SearchResultsResponse;
    // One hotel is kept, so the first card found is the one changed here.
    const [first] = hotels!;
    return { ...rest, hotels: [{ ...first, rateFeatures: [...first!.rateFeatures!, paidLater] }] };
  });
  await open(lisbon, { HotelCardNativeComposeOnAndroid: true });
  const card = screen.UNSAFE_getAllByType('NativeHotelCard' as never)[0]!;
  // `toEqual` compares the whole record: a further property with a value would fail, as would a
  // third rate feature. The space before "a night" lets it follow the price: "£179 a night".
  expect(card.props.hotelInfo).toEqual({
    images: expect.arrayContaining([expect.stringMatching(/27544008001_WxH.webp$/)]),
    imageIndex: 0,
    hotelName: 'Quinta do Miradouro',
    stars: 4,
    distance: '0.6 km from the centre',
    reviewSummary: expect.objectContaining({ formatValue: '4.2', formatCount: '625' }),
    rateFeature: [
      expect.objectContaining({ text: 'Free cancellation' }),
      expect.objectContaining({ text: 'Breakfast included' }),
    ],
    price: '£179',
    nightsForPrice: ' a night',
    showPriceLoading: false,
  });
  // The id expected in the details is the one in the image names, 27544008001.
  fireEvent.press(card);
  expect(push).toHaveBeenLastCalledWith(
    'HDBHotelDetails',
    {
      prevState: expect.objectContaining({
        queryParameters: expect.objectContaining({ hotelId: '27544008001' }),
      }),
    },
    expect.anything(),
  );
});

test('a search for other guests is reported from its start, too', async () => {
  const miniEvents = listenForMiniEvents();
  // Several buttons may bear the same name; the last in the tree is pressed.
  const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await open();
  press(/^Adults: 2/);
  press('Adults +');
  press('Apply');
  await wait(5000);
  // Each event comes as a pair whose second item may have an `actionType`; those without one are
  // dropped by the filter below.
  const reports = miniEvents().map(([, event]) => (event as { actionType?: string }).actionType);
  // One pair for the opening and one for the changed guests. Order and number both count: a second
  // search without its start would leave three entries.
  expect(reports.filter(report => report?.match(/^SEARCH_(STARTED|FINISHED)/))).toEqual([
    'SEARCH_STARTED',
    'SEARCH_FINISHED',
    'SEARCH_STARTED',
    'SEARCH_FINISHED',
  ]);
});

test('behind the filters the results stand still; then they show from their top what was chosen, or all again', async () => {
  // The label of the first card stands for the hotel: equal labels mean that the same one is on
  // top.
  const firstHotel = () => screen.getAllByTestId('touchableCard')[0]!.props.accessibilityLabel as string;
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  await open();
  const before = firstHotel();
  // Spied on only after the opening, so that just the scrolling from here on is counted. The spy
  // still calls the real method.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');

  press('Sort and filter');
  await wait(1000);
  press('5');
  press('3');
  await wait(5000);
  expect(firstHotel()).toBe(before);
  // Two choices, two scrolls: `useListScroll` sends the list to its top at each change of its
  // flag, though the filters cover it.
  expect(scroll).toHaveBeenCalledTimes(2);

  press(/^Show/);
  await wait(1000);
  // Only after "Show" does the first hotel change; until then the old results stood behind the
  // filters.
  expect(firstHotel()).not.toBe(before);

  press('Sort and filter');
  await wait(1000);
  press('Clear');
  press(/^Show/);
  await wait(5000);
  expect(firstHotel()).toBe(before);
});

// The last column is how often the reminder must show: once if nothing is chosen, not at all if a
// filter pressed after the wait has started a new search.
test.each([
  ['a reminder follows them', [], 1],
  ['the search that they have begun is spared it', ['5'], 0],
])('when prices grow old behind the filters, %s', async (_, choices, reminders) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  await open();
  press('Sort and filter');
  // Prices grow old while the filters are open; the choices come only afterwards.
  await wait(20 * MINUTE);
  choices.forEach(press);
  await wait(5000);
  press(/^Show/);
  await wait(1000);
  // Only now is the modal gone, and a reminder may come.
  await wait(1000);
  expect(screen.queryAllByText('Welcome back').length).toBe(reminders);
});

test('what came too late to stand among the hotels is there once they are sorted', async () => {
  const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  // Read afresh at each call, because the props, and the rows in them, are replaced as results
  // come in.
  const list = () => screen.UNSAFE_getAllByType(FlatList)[0]!.props as FlatListProps<ResultRow>;
  // The test renderer has no layout and never reports rows as visible, so the list's own callback
  // is called with the row at that place.
  const see = (place: number) =>
    list().onViewableItemsChanged!({
      viewableItems: [{ item: list().data![place]!, key: '', index: place, isViewable: true }],
      changed: [],
    });
  // The kinds of the inserted rows in list order; all other rows are left out.
  const inserts = () =>
    Array.from(list().data!, ({ type }) => type).filter(type => /^(poiCard|guestHotels)$/.test(type));

  await openScreen(hotelDayViewPageKey, { searchParameters: lisbon });
  await wait(1000);
  // Row 12 counts as seen one second after the opening, so the five seconds that follow may no
  // longer add either kind of row.
  see(12);
  await wait(5000);
  expect(inserts()).toEqual([]);

  press('Sort and filter');
  await wait(1000);
  press('Sort by, Best');
  press('Most stars');
  // The new order is looked at from its first row, so both inserts still find their places.
  see(0);
  await wait(5000);
  press(/^Show/);
  await wait(1000);
  expect(inserts()).toEqual(['guestHotels', 'poiCard']);
});

test('a place whose search has finished without texts doesn’t stand under those of the last one', async () => {
  const shownTexts = () =>
    [/hotels in Lisbon/, /taxes and fees included/].map(text => screen.queryAllByText(text).length > 0);
  await open();
  // Lisbon’s search is already over, so only the one for Rome gets the reply without texts.
  changeReplies('search', reply => ({
    ...(reply as SearchResultsResponse),
    resultsSummary: '',
    pricePolicy: null,
  }));
  // Shows that both texts were there; without this their absence at the end would prove nothing.
  expect(shownTexts()).toEqual([true, true]);
  await goTo('Rome');
  await wait(5000);
  expect(shownTexts()).toEqual([false, false]);
});

test('a search looks under way from its start, and no longer once it has failed', async () => {
  jest.spyOn(Alert, 'alert').mockReturnValue();
  await openScreen(hotelDayViewPageKey, { searchParameters: lisbon });
  // Looked for without any wait: the bar stands at 1, not 0, from the first moment.
  screen.getByRole('progressbar', { value: { now: 1 } });
  screen.UNSAFE_getByType(HotelCardPlaceholders);
  await wait(5000);
  // A reply that throws makes the search fail, which must take the progress bar away as well.
  changeReplies('search', () => {
    throw new Error('The connection was lost');
  });
  await goTo('Rome');
  await wait(1000);
  screen.getByText('We couldn’t connect');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('in the next city distances are measured from where the traveller says there', async () => {
  const press = async (name: string | RegExp) => {
    fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
    await wait(100);
  };
  // Reads the point from the `filters` of the latest search, a JSON list. That search must carry
  // the parameter, even as an empty list, or `find` would be called on null; without a point the
  // result is undefined.
  const measuredFrom = () =>
    (JSON.parse(asked('search').at(-1)!.query.get('filters')!) as AppliedFilter[]).find(({ poi }) => poi)?.poi
      ?.name;
  await open();
  await goTo('Rome');
  await wait(5000);
  await press('Sort and filter');
  await press('Sort by, Best');
  await press('Distance');
  await press('Colosseum');
  await press('4');
  await press(/^Show/);
  expect(measuredFrom()).toBe('Colosseum');

  // The point has now been a filter and a destination itself; neither may bring it into the search
  // for Lisbon.
  await goTo('Colosseum');
  await wait(5000);
  await goTo('Lisbon');
  await wait(200);
  // The filters are opened before the search has told which points there are.
  changeReplies('search', () => new Promise(() => {}));
  await press('Sort and filter');
  await press('Sort by, Best');
  await press('Distance');
  await press(/^Show/);
  expect(measuredFrom()).toBeUndefined();
});

test('"Near me" is offered again among the recent searches, with the keyboard out of the way', async () => {
  const press = async (text: string | RegExp) => {
    fireEvent.press(screen.getAllByText(text).at(-1)!);
    await wait(600);
  };
  const input = () => screen.getByPlaceholderText('Destination or hotel');
  // Presses the place on show to reach the input, then empties it, so that what is offered doesn't
  // depend on typed text.
  const startAnew = async (place: string) => {
    await press(place);
    fireEvent.changeText(input(), '');
    await wait(600);
  };
  await open();
  await startAnew('Lisbon');
  await press('Near me');
  await goTo('Rome');
  await wait(100);

  await startAnew('Rome');
  // Spied on only here, so that the one call counted is that of submitting the empty input.
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  fireEvent(input(), 'submitEditing');
  expect(dismiss).toHaveBeenCalledTimes(1);
  await press('Baixa');
  await wait(5000);
  screen.getByText(/hotels in Baixa/);
});

test('a campaign’s deals are looked up, shown alone on a press, and fresh again when the traveller says so', async () => {
  const searchParameters = { ...lisbon, trafficSource: 'notification_push', campaignId: 'summer' };
  const flags = { HotelsSearchPerformanceImprovementV2Android: 'C' };
  // Not through `open`: the text about the deals is there after 100 ms and gone once the search is
  // complete.
  await openScreen(hotelDayViewPageKey, { searchParameters }, flags);
  await wait(100);
  screen.getByText('Looking up your deals');
  await wait(5000);
  expect(screen.queryByText('Looking up your deals')).toBeNull();
  screen.getByText('110 hotels in Lisbon');
  fireEvent.press(screen.getByText('Show me all deals'));
  await wait(5000);
  // The deals alone are fewer, 50 instead of 110, and the button that led to them has gone.
  screen.getByText('50 hotels in Lisbon');
  expect(screen.queryByText('Show me all deals')).toBeNull();

  // Counted before the waiting, to tell later whether a press has searched again.
  const searches = asked('search').length;
  const [REFRESH, BACK] = [0, 1];
  // The dialog comes after 15 minutes. Going back starts the count again without a search: 14
  // minutes later there is no dialog, and one minute more brings it.
  await wait(15 * MINUTE);
  expect(openDialog().title).toBe('Prices may have changed');
  openDialog().press(BACK);
  await wait(14 * MINUTE);
  expect(openDialog().title).toBeUndefined();
  expect(asked('search')).toHaveLength(searches);
  await wait(MINUTE);
  openDialog().press(REFRESH);
  await wait(5000);
  expect(openDialog().title).toBeUndefined();
  expect(asked('search').length).toBeGreaterThan(searches);
});

test('a short list leads from a warning past all that stands among its hotels to its end; a sight sorts it', async () => {
  changeReplies('search', reply => {
    const { hotels = [], ...rest } = reply as SearchResultsResponse;
    const sights = { POICARD_OFFSET: 5, POICARD_MIN_RESULTS: 5 };
    // Six hotels keep the list short enough to be drawn to its end.
    return { ...rest, ...sights, hotels: hotels.slice(0, 6), outBoundIndex: 4, showCrimeaWarning: true };
  });
  await open();
  const warning = screen.getByText('Before you book');
  // Pages asked for from now on are empty, so the list ends after its six hotels.
  changeReplies('search', reply => ({ ...(reply as SearchResultsResponse), hotels: [] }));
  // The list draws a few rows at a time, and asks for more once it has drawn the last.
  for (let height = 500; height <= 3500; height += 500) {
    // Content and window have the same height and the offset is 0, so in each of the seven rounds
    // the list finds itself at its end. The events are fired on the warning and climb to the list
    // around it.
    const size = { width: 390, height };
    fireEvent(warning, 'contentSizeChange', size.width, size.height);
    fireEvent.scroll(warning, {
      nativeEvent: { contentSize: size, layoutMeasurement: size, contentOffset: { x: 0, y: 0 } },
    });
    await wait(100);
  }
  const before = [
    'Narrow it down',
    'Palacete da Rosa',
    'Other hotels near ',
    'Jardim das Andorinhas',
    'Stay close to what you came for',
  ];
  const [others, end] = ['Travellers like you stayed here', 'No more hotels near Lisbon'];
  // A text may consist of several children, and the first is compared: "Other hotels near " ends
  // in a space because the place follows as a child of its own.
  const shown = () =>
    screen
      .getAllByText(new RegExp([...before, others, end].join('|')))
      .map(({ props }) => [props.children].flat()[0]);
  expect(shown()).toEqual([...before, others, end]);
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1)!);
  // Closing takes away the section about other travellers and nothing else.
  expect(shown()).toEqual([...before, end]);

  fireEvent.press(screen.getByText('Belém Tower'));
  await wait(100);
  expect(asked('search').at(-1)!.query.get('sorting')).toBe('distance');
});
