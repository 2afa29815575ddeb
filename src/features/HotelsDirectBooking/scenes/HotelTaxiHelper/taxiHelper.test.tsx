/*
 * Opens the whole screen with a prepared reply, then presses buttons and compares texts, opened
 * links and logged events. `open` has to come first in each test, after any change of platform or
 * window metrics. Tests that don't set iOS expect the behaviour of Android.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { Clipboard, Dimensions, Linking, Modal, Platform, StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import * as safeArea from 'react-native-safe-area-context';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { hotelTaxiHelperKey } from '@/platform/screenKeys';
import { topInset } from '@/shared/ui/SafeArea';
import type { TaxiHelperResults } from '@/store/slices/taxiHelper';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';

// `__esModule` makes the namespace import hand out this very object. Without it the import could
// be a copy, and metrics replaced in a test wouldn't reach the components.
jest.mock('react-native-safe-area-context', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: null,
}));

const hotelId = '27544008001';

let openUrl: jest.SpyInstance;
let events: unknown[][];

// Every application counts as installed, so iOS offers all that the card allows.
beforeEach(() => {
  jest.useFakeTimers();
  openUrl = jest.spyOn(Linking, 'openURL');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  events = [];
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Longitude first: [135.8, 35] becomes "35,135.8" in a link. The traveller's street is empty, as a
 * reply may leave it.
 */
const card: Partial<TaxiHelperResults> = {
  native_hotel_name: '古都の宿',
  locale_hotel_name: 'Old Town Inn',
  native_street_address: '京都市東山区1',
  locale_street_address: '',
  coordinates: [135.8, 35],
};

/**
 * The reply must be in place before the screen asks for it. Events are recorded only after the
 * wait, which keeps those of the opening out of the lists.
 */
const open = async (reply: Partial<TaxiHelperResults> = card) => {
  changeReplies('taxihelper', () => reply);
  await openScreen(hotelTaxiHelperKey, { hotelId });
  await wait(1000);
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation((...event) => {
    events.push(event);
  });
};

test('both languages are there, and what the driver reads can be copied', async () => {
  // The framework advises to take a package in place of its clipboard.
  jest.spyOn(console, 'warn').mockReturnValue();
  const copy = jest.spyOn(Clipboard, 'setString').mockReturnValue();
  await open();
  screen.getByText('古都の宿');
  screen.getByText('Old Town Inn');
  // The second button belongs to the address, the first to the name.
  fireEvent.press(screen.getAllByText('Copy')[1]!);
  expect(copy.mock.calls).toEqual([['京都市東山区1']]);
  screen.getByText('Address copied');
  expect(events).toEqual([['Hotels_TaxiHelper_location_copy_info', { hotelId }]]);
  await wait(2500);
  expect(screen.queryByText('Address copied')).toBeNull();
});

test('on Android directions open at once, and the phone’s button closes the large map', async () => {
  await open();
  press('Directions');
  expect(openUrl.mock.calls).toEqual([['geo:35,135.8?q=35,135.8']]);
  press('Location');
  await wait(1000);
  screen.getByRole('button', { name: 'Close' });
  within(screen.UNSAFE_getByType(Modal)).UNSAFE_getByType(MapView);
  // The modal gets this event when Android's back button is pressed.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await wait(1000);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  // No `onMapOptionPress` here: the only application opens without a choice.
  expect(events.map(([name]) => name)).toEqual([
    'Hotels_TaxiHelper_onNavigationPress',
    'Hotels_TaxiHelper_NaviModal_show',
    'Hotels_TaxiHelper_NaviModal_dismiss',
  ]);
});

test('on iOS the traveller chooses an application, also over the large map', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await open();
  press('Directions');
  await wait(1000);
  // Closing the sheet without a choice still logs one, with `app` undefined.
  press('Cancel');
  await wait(1000);
  expect(openUrl).not.toHaveBeenCalled();

  press('Location');
  await wait(1000);
  // The page under the map has the same label, so the last match is the map's.
  fireEvent.press(screen.getAllByText('Directions').at(-1)!);
  await wait(1000);
  press('Waze');
  await wait(1000);
  press('Close');
  expect(openUrl.mock.calls).toEqual([['https://waze.com/ul?ll=35%2C135.8']]);
  expect(events).toEqual([
    ['Hotels_TaxiHelper_onNavigationPress', expect.anything()],
    ['Hotels_TaxiHelper_onMapOptionPress', { app: undefined }],
    ['Hotels_TaxiHelper_NaviModal_show', {}],
    ['Hotels_TaxiHelper_NaviModal_onNavigationPress', expect.anything()],
    [
      'Hotels_TaxiHelper_NaviModal_onMapOptionPress',
      { app: { url: openUrl.mock.calls[0][0], name: 'Waze' } },
    ],
    ['Hotels_TaxiHelper_NaviModal_dismiss', {}],
  ]);
});

test('an iPhone’s large map has its cross below the clock while it still slides in', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const insets = { top: 59, right: 0, bottom: 34, left: 0 };
  const frame = { x: 0, y: 0, ...Dimensions.get('window') };
  jest.replaceProperty(safeArea, 'initialWindowMetrics', { frame, insets });
  await open();
  // No wait follows, on purpose: the padding has to be right from the first moment, here
  // `topInset` + 59.
  press('Location');
  const areas = screen.UNSAFE_getAllByType(safeArea.SafeAreaView);
  const rooms = areas.map(({ props }) => StyleSheet.flatten(props.style)?.paddingTop);
  expect(rooms).toContain(topInset + insets.top);
});

// Each inner list holds the arguments of one run, so the coordinates are first an empty list, then
// null.
test.each([[[]], [null]])(
  'with coordinates %j there is no map, and nothing that would need them',
  async coordinates => {
    await open({ ...card, coordinates: coordinates as number[] });
    screen.getByText('Old Town Inn');
    expect(screen.queryByRole('button', { name: /Directions|Location/ })).toBeNull();
  },
);

test('a failure is told, and can be tried again', async () => {
  // An empty reply gives a blank card, which shows the same notice as a failure. Two requests are
  // expected in the end: one from the opening, one from the button.
  await open({});
  changeReplies('taxihelper', () => card);
  press('Try again');
  await wait(1000);
  screen.getByText('Old Town Inn');
  expect(asked('taxihelper')).toHaveLength(2);
});
