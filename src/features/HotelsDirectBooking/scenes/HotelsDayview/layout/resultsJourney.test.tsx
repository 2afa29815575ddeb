import { handle } from '@preview/backend/router';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import axios from 'axios';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { createHotelsClient } from '@/services/createHotelsClient';
import type { SearchParameters, SearchResultsResponse } from '@/store/model/search';
import { createTestStore, type SomeState } from '@/store/testing';
import { HotelsDayviewContainer } from '../HotelsDayviewContainer';

const lisbon: SearchParameters = {
  entityId: '27544008',
  entityName: 'Lisbon',
  checkin: '2030-06-12',
  checkout: '2030-06-14',
  adults: 2,
  rooms: 1,
};

/** What the sample back end's search gets wrong or leaves out, for a test. */
let changeReply: (reply: SearchResultsResponse) => Partial<SearchResultsResponse>;

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) });
  changeReply = () => ({});
  axios.defaults.adapter = async config => {
    const { pathname, search } = new URL(config.url!);
    const { body, headers = {} } = handle({ address: pathname + search });
    const isSearch = pathname.split('/')[5] === 'search';
    const data = isSearch ? { ...(body as object), ...changeReply(body as SearchResultsResponse) } : body;
    return { status: 200, data: JSON.stringify(data), headers, statusText: '', config };
  };
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const open = async (searchParameters: SearchParameters | null = lisbon, config: SomeState['config'] = {}) => {
  const hotelsClient = createHotelsClient({ bffVersion: 'v41', backendForFrontendUrl: 'http://localhost' });
  render(
    <Provider store={createTestStore({ config }, { hotelsClient })}>
      <HotelsDayviewContainer searchParameters={searchParameters} />
    </Provider>,
  );
  await wait(5000);
};

const parts = {
  prompt: 'Where would you like to stay?',
  nothing: 'No rooms left here for these dates',
  summary: /hotels in Lisbon/,
  map: 'Map',
  filter: 'Sort and filter',
  others: /^Other hotels near/,
};
const shownParts = () =>
  Object.entries(parts)
    .filter(([, text]) => screen.queryAllByText(text).length > 0)
    .map(([name]) => name);
const firstCard = () => screen.queryByTestId('hdb_search_result_card_0');

test.each<[string, Partial<SearchResultsResponse>, SomeState['config'], string[]]>([
  ['hotels', {}, {}, ['summary', 'filter']],
  [
    'hotels, with a bar that leads to the map',
    {},
    { hotelsDayViewFilterMapEntryEnabled: true },
    ['summary', 'map', 'filter'],
  ],
  ['no hotels', { hotels: [] }, {}, ['nothing', 'summary']],
  [
    'hotels around the one searched for',
    { entity: { name: 'Pensão Rosa', mapping_entity_type: 'Hotel' } },
    {},
    ['summary', 'filter', 'others'],
  ],
])('a search finds %s', async (_, change, config, expected) => {
  changeReply = () => change;
  await open(lisbon, config);
  expect(shownParts()).toEqual(expected);
  expect(Boolean(firstCard())).toBe(change.hotels === undefined);
});

test('without a search there is a way to one', async () => {
  await open(null);
  expect(shownParts()).toEqual(['prompt']);
});

test('pressing a hotel opens its details', async () => {
  const push = jest.spyOn(NavigationBridge, 'push');
  await open();
  fireEvent.press(screen.getAllByTestId('touchableCard')[0]!);
  expect(push).toHaveBeenCalledWith(
    'HDBHotelDetails',
    expect.objectContaining({
      prevState: expect.objectContaining({
        queryParameters: expect.objectContaining({ checkinDate: '2030-06-12', entityId: '27544008' }),
      }),
    }),
    expect.anything(),
  );
});

test('behind the filters the results stand still; then they show from their top what was chosen', async () => {
  const firstHotel = () => screen.getAllByTestId('touchableCard')[0]!.props.accessibilityLabel as string;
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  await open();
  const before = firstHotel();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');

  press('Sort and filter');
  await wait(1000);
  press('5');
  press('3');
  await wait(5000);
  expect(firstHotel()).toBe(before);
  expect(scroll).toHaveBeenCalledTimes(2);

  press(/^Show/);
  await wait(1000);
  expect(firstHotel()).not.toBe(before);
});
