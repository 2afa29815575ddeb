/*
 * Renders wrapped screens and spies on the host's module to settle which page is current at each
 * moment and what the host is told. The page stack belongs to the module and outlasts a test, so
 * the tests unmount the screens they render: one left behind could pass for the current page of
 * the next test.
 */
import { render } from '@testing-library/react-native';
import { Component, type PropsWithChildren, StrictMode } from 'react';
import { analyticsProvider, getLastPage, logMiniEvent, logUIEvent } from './analyticsBridge';
import { CoreAnalyticsBridge } from './host/CoreAnalyticsBridge';

const mockEncode = jest.fn();
// The factory runs when the first mini event loads the schema; by then `mockEncode` has its value,
// although Jest lifts this call above the imports.
jest.mock('@/analytics/schema/encode', () => ({ encodeMiniEvent: mockEncode }));

const screen = (page: string) => {
  const drawn = jest.fn();
  const Screen = analyticsProvider(page)((properties: object) => {
    drawn(getLastPage(), properties);
    return null;
  });
  return { Screen, drawn };
};

test('a screen is the current page from its first drawing until it is gone', () => {
  const results = screen('Results');
  const details = screen('Details');
  const first = render(<results.Screen />);
  const second = render(<details.Screen />);
  // Drawing the page behind once more must not make it current: it is on the stack already, so
  // `openingPage` stays unset.
  first.rerender(<results.Screen />);
  expect(results.drawn.mock.calls[0]?.[0]).toBe('Results');
  expect(getLastPage()).toBe('Details');
  second.unmount();
  expect(getLastPage()).toBe('Results');
  first.unmount();
  expect(getLastPage()).toBeUndefined();
});

test('strict mode, which draws and mounts twice, counts a page and its loading once', () => {
  const loads = jest.spyOn(CoreAnalyticsBridge, 'logPageDidLoad');
  const { Screen } = screen('Results');
  const { unmount } = render(
    <StrictMode>
      <Screen reactNativeScreenStartTime={Date.now()} />
    </StrictMode>,
  );
  expect(getLastPage()).toBe('Results');
  // The effect runs, is undone and runs again, while the refs last: `isReported` stops a second
  // report, and push, pop, push leaves one entry for `unmount`.
  expect(loads).toHaveBeenCalledTimes(1);
  unmount();
  expect(getLastPage()).toBeUndefined();
});

class Boundary extends Component<PropsWithChildren> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render = () => !this.state.hasFailed && this.props.children;
}

const Failing = () => {
  throw new Error('no hotel');
};

// React draws the failing screen again before it mounts anything. Both drawings only set
// `openingPage`; a push while drawing would leave an entry behind after the unmount.
test('a screen that fails when it is first drawn leaves nothing behind', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Screen = analyticsProvider('Details')(() => (
    <Boundary>
      <Failing />
    </Boundary>
  ));
  const { unmount } = render(<Screen />);
  expect(getLastPage()).toBe('Details');
  unmount();
  expect(getLastPage()).toBeUndefined();
});

const start = Date.UTC(2030, 5, 3);

// The clock stands at `start + 300`. A deep link made 500 before `start` adds its own 800 to the
// 300, hence 1100. Without a start time nothing is reported, deep link or not.
test.each([
  [{ reactNativeScreenStartTime: start }, [['Results', 300, false]]],
  [{ reactNativeScreenStartTime: start, deepLinkCreationTimeStamp: start - 500 }, [['Results', 1100, true]]],
  [{ deepLinkCreationTimeStamp: start }, []],
])('opened with %j the screen reports %j', (properties, reports) => {
  const loads = jest.spyOn(CoreAnalyticsBridge, 'logPageDidLoad');
  jest.spyOn(Date, 'now').mockReturnValue(start + 300);
  const { Screen } = screen('Results');
  render(<Screen {...properties} />).unmount();
  expect(loads.mock.calls).toEqual(reports);
});

test("the host's own properties stay outside the screen", () => {
  const { Screen, drawn } = screen('Results');
  const hostProperties = { reactNativeScreenStartTime: start, rootTag: 11, deepLinkCreationTimeStamp: start };
  render(<Screen {...hostProperties} {...{ hotelId: '7' }} />).unmount();
  // Only the start time and `rootTag` are taken out; the deep link's time is passed on.
  expect(drawn).toHaveBeenCalledWith('Results', { hotelId: '7', deepLinkCreationTimeStamp: start });
});

test('events of the traveller name their page, and need one', () => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logUIEvent');
  logUIEvent('Tapped', {});
  expect(events).not.toHaveBeenCalled();

  const { Screen } = screen('Results');
  const { unmount } = render(<Screen />);
  logUIEvent('Tapped', { position: 2 });
  expect(events).toHaveBeenCalledWith('Results_Tapped', { position: 2, CurrentPage: 'Results' });
  unmount();
});

test('a mini event goes to the host as base64 text and answers its GUID', async () => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockResolvedValue('guid');
  // Four bytes are one group of three and one left over, hence the two padding signs.
  mockEncode.mockReturnValue(Uint8Array.of(8, 150, 1, 255));
  await expect(logMiniEvent('hotels_frontend', 'HotelsAction', { actionType: 1 })).resolves.toBe('guid');
  expect(mockEncode).toHaveBeenCalledWith('hotels_frontend', 'HotelsAction', { actionType: 1 });
  expect(events).toHaveBeenCalledWith('hotels_frontend.HotelsAction', 'CJYB/w==');
});

test('a message that the schema does not know never reaches the host', async () => {
  const events = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent');
  // Encoding comes before the call to the host and outside `quietly`, so the caller gets the error
  // as a rejection.
  mockEncode.mockImplementation(() => {
    throw new Error('sandbox package does not exist in proto schemas.');
  });
  await expect(logMiniEvent('sandbox', 'Nothing', {})).rejects.toThrow('sandbox package');
  expect(events).not.toHaveBeenCalled();
});
