/*
 * Mounts `AppRoot` the way the host opens pages and follows which store each screen gets, when
 * stores enter and leave `storeStack`, and how failures are reported and told. A screen with
 * `initializeStore` starts a journey with its own store; one without it joins the journey in
 * front. The host's part is played by events for visibility and by spies on its bridges.
 * `storeStack` is shared by all tests here, so the journey tests unmount their screens at the end,
 * often checking what remains.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Activity, useEffect } from 'react';
import { Alert, DeviceEventEmitter, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { ConfigurationBridge } from '@/platform/host/ConfigurationBridge';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { updateBooking } from '@/store/actions/booking';
import type { PrevState, RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { wait } from '@/testing/wait';
import { AppRoot, type AppRootProps } from './AppRoot';
import { nameInCrashReports } from './crashReport';
import { storeStack } from './storeStack';

/** Shows whose store it got. */
const Body = () => (
  <Text>{useSelector((state: RootState) => `store of ${state.queryParameters.hotelId}`)}</Text>
);

/** Says when it is drawn, and when it tidies up. */
const Visit = ({ name, tell }: { name: string; tell: (deed: string) => void }) => {
  // Told during rendering, so each drawing counts. The cleanup below tells of leaving when the
  // page is emptied or removed, and would also do so if `tell` were a new function on a later
  // drawing.
  tell(`${name} drawn`);
  useEffect(() => () => tell(`${name} left`), [name, tell]);
  return null;
};

const from = (hotelId: string): PrevState => ({ queryParameters: { hotelId } });

/**
 * The properties are spread after `prevState`, so a test can replace the state that is made from
 * the id.
 */
const element = (hotelId: string, properties: Omit<AppRootProps, 'children'> = {}) => (
  <AppRoot prevState={from(hotelId)} {...properties}>
    <Body />
  </AppRoot>
);

const openScreen = async (hotelId: string, properties: Omit<AppRootProps, 'children'> = {}) => {
  const opened = render(element(hotelId, properties));
  // The empty `act` lets the promises of the configuration settle; until then a screen that starts
  // a journey has no store.
  await act(async () => {});
  return opened;
};

const startsJourney = { initializeStore: true };
/** The host tells a page apart by its number. */
const numbered = (moduleUUID: string) => ({ moduleName: 'HDBHotelDetails', moduleUUID });
/**
 * The event reaches every mounted page, and `moduleUUID` says which one it is about. `act` makes
 * React finish the resulting updates before the test goes on.
 */
const turn = (moduleUUID: string, state: 'foreground' | 'background') =>
  act(() => DeviceEventEmitter.emit('componentVisibilityChanged', { ...numbered(moduleUUID), state }));
/**
 * Undefined means that the stack is empty or that its top store has no hotel.
 */
const topHotel = () => storeStack.top()?.getState().queryParameters.hotelId;

describe('the journey’s store', () => {
  it('is the opener’s for a screen that joins, and its own for one that starts a journey', async () => {
    const results = await openScreen('results', startsJourney);
    const details = await openScreen('details', startsJourney);
    // Three screens but two stores: 'rates' brings its own id in `prevState`, yet shows the one of
    // the store it joined.
    const rates = await openScreen('rates');
    expect(rates.getByText('store of details')).toBeOnTheScreen();

    rates.unmount();
    details.unmount();
    // Closing 'details' takes its store away, which uncovers that of 'results'.
    expect(topHotel()).toBe('results');
    results.unmount();
    expect(topHotel()).toBeUndefined();
  });

  it('is there at once for a screen that joins, even when the configuration can’t be had any more', async () => {
    const results = await openScreen('results', startsJourney);
    // The flags are refused only after 'results' has its store, so the refusal could harm nobody
    // but the joining screen. That one is rendered without waiting, which proves that it needs no
    // answer.
    jest.spyOn(ConfigurationBridge, 'getBoolean').mockRejectedValue(new Error('no flags'));
    const rates = render(element('rates'));
    expect(rates.getByText('store of results')).toBeOnTheScreen();
    rates.unmount();
    results.unmount();
  });

  // A null in place of the state or of one slice must count as not given: the slice starts with
  // its defaults, and the hotel is undefined.
  it.each([
    ['the whole', null],
    ['a slice', { queryParameters: null as never }],
  ])('begins with nothing when the host hands over null for %s', async (_, prevState) => {
    const results = await openScreen('', { ...startsJourney, prevState });
    expect(results.getByText('store of undefined')).toBeOnTheScreen();
    results.unmount();
  });

  it('comes to be although one answer of the configuration was lost', async () => {
    // Only the first answer is refused and later ones come through, so a single loss must not keep
    // the page empty. The case 'is lost twice' below shows where this ends.
    jest.spyOn(ConfigurationBridge, 'getBoolean').mockRejectedValueOnce(new Error('no flags'));
    const results = await openScreen('results', startsJourney);
    expect(results.getByText('store of results')).toBeOnTheScreen();
    results.unmount();
  });

  it('goes with its last screen when screens close out of order', async () => {
    const lower = await openScreen('lower', startsJourney);
    const upper = await openScreen('upper', startsJourney);
    // The lower store leaves from beneath, and the top stays as it was.
    lower.unmount();
    expect(topHotel()).toBe('upper');
    const joining = await openScreen('joining');
    expect(joining.getByText('store of upper')).toBeOnTheScreen();
    // The screen that made the store is gone, but 'joining' still uses it, so it must stay until
    // that one closes too.
    upper.unmount();
    expect(topHotel()).toBe('upper');
    joining.unmount();
    expect(topHotel()).toBeUndefined();
  });

  it('is that of the page in front, while the one that was closed above it isn’t removed yet', async () => {
    const lower = await openScreen('lower', { ...startsJourney, ...numbered('1') });
    const closed = await openScreen('closed', { ...startsJourney, ...numbered('2') });
    // 'closed' is still mounted and was opened last. Bringing page '1' to the front has to put its
    // store ahead, or the next screen would join the wrong journey.
    turn('1', 'foreground');
    const joining = await openScreen('joining');
    expect(joining.getByText('store of lower')).toBeOnTheScreen();
    for (const page of [closed, joining, lower]) page.unmount();
  });

  it.each<[string, string, 'foreground' | 'background']>([
    ['the page below is in front again', '1', 'foreground'],
    ['its own page is covered', '2', 'background'],
  ])('isn’t joined when it comes to be after %s', async (_, moduleUUID, state) => {
    const lower = await openScreen('lower', { ...startsJourney, ...numbered('1') });
    // Rendered without waiting, so the page changes its visibility while its store doesn't exist
    // yet.
    const late = render(element('late', { ...startsJourney, ...numbered('2') }));
    turn(moduleUUID, state);
    await act(async () => {});
    expect(late.getByText('store of late')).toBeOnTheScreen();
    // The late store serves its own page but takes its place below the one in front. It rises to
    // the top only when page '2' itself comes to the front.
    expect(topHotel()).toBe('lower');
    turn('2', 'foreground');
    expect(topHotel()).toBe('late');
    for (const page of [late, lower]) page.unmount();
  });

  it('has each of its pages filled once: what was closed before, or lies below, tidies up first', async () => {
    const done: string[] = [];
    const openMap = async (visit: string) => {
      const map = render(
        <AppRoot {...numbered(visit)}>
          <Visit name={visit} tell={deed => done.push(deed)} />
        </AppRoot>,
      );
      await act(async () => {});
      return map;
    };
    const results = await openScreen('results', startsJourney);
    const first = await openMap('first');
    const second = await openMap('second');
    // Opening the second page empties the first, although that is still mounted, and does so
    // before the second is drawn.
    expect(done).toEqual(['first drawn', 'first left', 'second drawn']);

    turn('first', 'foreground');
    await act(async () => {});
    // Back in front, the first page is drawn again, after the second has tidied up.
    expect(done.slice(3)).toEqual(['second left', 'first drawn']);
    second.unmount();
    // The second page was emptied before, so removing it tells nothing more and the count stays at
    // 5.
    expect(done).toHaveLength(5);

    const otherResults = await openScreen('other results', startsJourney);
    const theirMap = await openMap('theirs');
    // Pages of another journey don't empty each other: nothing is told of the first map.
    expect(done.slice(5)).toEqual(['theirs drawn']);
    for (const page of [theirMap, otherResults, first, results]) page.unmount();
  });

  it('goes on when React begins the page’s effects anew, as after its file was saved', async () => {
    // A hidden `Activity` runs the cleanups of its effects but keeps the state, and showing it
    // again starts the effects anew. To the page this looks like closing and opening.
    const page = (mode: 'visible' | 'hidden') => (
      <Activity mode={mode}>{element('results', startsJourney)}</Activity>
    );
    const results = render(page('visible'));
    await act(async () => {});
    const journey = storeStack.top();
    results.rerender(page('hidden'));
    results.rerender(page('visible'));
    await act(async () => {});
    expect(journey).toBeDefined();
    // It must be the very same store, not an equal one, or the journey's state would be lost.
    expect(storeStack.top()).toBe(journey);
    results.unmount();
    expect(topHotel()).toBeUndefined();
  });

  it('never comes to be for a screen that closes before its configuration is there', async () => {
    const below = await openScreen('below', startsJourney);
    // Unmounted in the same breath, before the configuration can arrive. The wait after it gives a
    // late answer the chance to add a store, which must not happen.
    render(element('hasty', startsJourney)).unmount();
    await act(async () => {});
    expect(topHotel()).toBe('below');
    below.unmount();
  });

  it('holds the host’s configuration under the loaded one, and drops keys that are no slices', async () => {
    const config = {
      environment: 'test',
      fraudDetection: { partners: [], timeout: 1 },
      sortingVersion: 'old',
    };
    const prevState = { config, dayViewPrice: 90 };
    const { unmount } = await openScreen('', { ...startsJourney, prevState });
    const state = storeStack.top()!.getState();
    // Where both know a key the loaded value wins: the timeout of 1 gives way to 60, and the empty
    // partners to two. The environment, which only the host gave, stays.
    expect(state.config).toMatchObject({
      environment: 'test',
      sortingVersion: '',
      fraudDetection: { partners: ['d_ct', 'd_sg'], timeout: 60 },
    });
    expect(state).not.toHaveProperty('dayViewPrice');
    unmount();
  });

  it('gives loading actions the services, and reports the plain actions that they send', async () => {
    const { unmount } = await openScreen('1', startsJourney);
    // The spy comes after the opening, so it counts only what the action below sends.
    const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    const load: AppThunk = (dispatch, _, { hotelsClient }) => {
      expect(hotelsClient.getPrices).toEqual(expect.any(Function));
      dispatch(updateBooking({ status: 'PENDING' }));
    };
    storeStack.top()!.dispatch(load);
    // The function itself is no plain action and isn't reported; the update that it dispatches is.
    expect(log.mock.calls.map(([name]) => name)).toEqual(['BOOKING_UPDATED_SET']);
    unmount();
  });

  it('hears of a booking that fails later, once', async () => {
    const opened = await openScreen('1', startsJourney);
    const store = storeStack.top()!;
    const dispatch = jest.spyOn(store, 'dispatch');
    const failed = (bookingError: boolean) => ({
      booking: { result: { errorReason: 'declined' }, bookingError, bookingInitialError: '' },
    });

    // The host passes news through a new `prevState`. One without a failed booking must cause no
    // dispatch.
    opened.rerender(element('1', { ...startsJourney, prevState: failed(false) }));
    expect(dispatch).not.toHaveBeenCalled();
    // The failure comes three times, once after a state that lacks it, and must still be
    // dispatched just once.
    for (const prevState of [failed(true), failed(true), {}, failed(true)])
      opened.rerender(element('1', { ...startsJourney, prevState }));
    expect(dispatch).toHaveBeenCalledTimes(1);
    expect(store.getState().booking).toMatchObject(failed(true).booking);
    opened.unmount();
  });
});

describe('a failure', () => {
  const monitored = () => jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
  // The arguments in the order in which the host's method gets them; the tests vary the message
  // and the record.
  const crashEvent = (message: string, record: unknown) => [
    'HotelsVerticalErrorEvents',
    'tarvin-app-events',
    'HDBHotelDetails',
    null,
    'Page_Crashed',
    'Scene_Screen_Error_Handle',
    'Error',
    message,
    record,
  ];

  /** The only way on from an empty page. */
  const pressOk = () => {
    // Checks on the way that the alert was shown exactly once, then presses its first button,
    // which must close the page through the host.
    const alert = jest.mocked(Alert.alert);
    expect(alert.mock.calls.map(([title]) => title)).toEqual(['Something went wrong']);
    const pop = jest.spyOn(NavigationBridge, 'pop');
    alert.mock.calls[0]?.[2]?.[0]?.onPress?.();
    expect(pop).toHaveBeenCalledTimes(1);
  };

  beforeEach(() => {
    // Replaces the real alert, so that its buttons can be read from the recorded call.
    jest.spyOn(Alert, 'alert').mockReturnValue();
  });

  it('while the body is drawn is reported under the screen’s name and told once the page is in front', async () => {
    // React writes caught errors to the console as well; this keeps the output of the test quiet.
    jest.spyOn(console, 'error').mockImplementation();
    const log = monitored();
    const logMiniEvent = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent');
    // A plain variable outside React: changing it redraws nothing, so the page breaks at the next
    // drawing and not before.
    let price: string | undefined = '£90';
    const Breaking = nameInCrashReports('HotelsDetailsContainer', () => {
      if (!price) throw new TypeError('no price');
      return <Text>{price}</Text>;
    });
    render(
      <AppRoot initializeStore moduleName="HDBHotelDetails" moduleUUID="1">
        <Breaking />
      </AppRoot>,
    );
    await act(async () => {});
    price = undefined;
    // This turn brings on the drawing that fails. The page lies in the background then, so the
    // failure is reported but the alert has to wait.
    turn('1', 'background');
    expect(screen.queryByText('£90')).toBeNull();
    expect(Alert.alert).not.toHaveBeenCalled();
    turn('1', 'foreground');
    pressOk();
    const record = {
      reactNativeStacktrace: expect.stringMatching(/AppRoot\.test\.tsx:\d+.*HotelsDetailsContainer/s),
    };
    expect(log.mock.calls).toEqual([crashEvent('no price', record)]);
    expect(logMiniEvent.mock.calls.map(([name]) => name)).toEqual([
      'app_stats.Error',
      'hotel.SomethingWentWrong',
    ]);
    // The page is empty but still mounted, so its store stays on the stack.
    expect(storeStack.top()).toBeDefined();
  });

  it.each<[string, () => Promise<boolean>, string]>([
    [
      'is lost twice',
      () => Promise.reject(new Error('no flags')),
      expect.stringMatching(/^Hotels\w+: no flags$/),
    ],
    ['never comes', () => new Promise(() => {}), 'The operation was timed out'],
  ])(
    'of a configuration that %s is reported, and told once its page is in front',
    async (_, answer, message) => {
      // The fake clock must be set before the render, so that the time limit of the page runs on
      // it.
      jest.useFakeTimers();
      // Every call gets the same answer, so asking again doesn't help, unlike in the test with one
      // lost answer.
      jest.spyOn(ConfigurationBridge, 'getBoolean').mockImplementation(answer);
      const log = monitored();
      const { unmount } = render(element('1', { ...startsJourney, ...numbered('1') }));
      turn('1', 'background');
      // The wait has to outlast the time limit for the answer that never comes; otherwise no crash
      // would be recorded yet.
      await wait(30_000);
      expect(screen.queryByText(/store of/)).toBeNull();
      // No component broke here, so the record is empty and holds no stack.
      expect(log.mock.calls).toEqual([crashEvent(message, {})]);
      expect(Alert.alert).not.toHaveBeenCalled();
      turn('1', 'foreground');
      pressOk();
      unmount();
      jest.useRealTimers();
    },
  );
});
