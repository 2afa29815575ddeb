/*
 * Drives ModuleVisibility with app state changes and page events, then checks the two flags that
 * reach its child. Body prints the properties it is given as JSON and told parses that text back,
 * so an assertion sees what was really handed down. Events are applied one after another, which
 * lets a row of the table check how a later one builds on an earlier one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter, Text } from 'react-native';
import { ModuleVisibility, type ModuleVisibilityProperties } from './ModuleVisibility';

const Body = (properties: Partial<ModuleVisibilityProperties> & { title?: string }) => (
  <Text>{JSON.stringify(properties)}</Text>
);
const told = () => JSON.parse(String(screen.getByText(/^{/).props.children));

const appTurns = (state: string) => ['app', state] as const;
/**
 * The defaults match the page rendered in the table test. Another moduleUUID or another moduleName
 * makes it an event for some other page, which must leave the flags alone.
 */
const pageTurns = (state: string, moduleUUID = 'page-1', moduleName = 'HotelsDayView') =>
  ['page', { state, moduleUUID, moduleName }] as const;

const inFront = { screenIsInForeground: true, isModuleInForeground: true };
/**
 * The screen flag is the app flag and the module flag together: with the app away, false and true
 * give false, while the module flag stays true.
 */
const appAway = { screenIsInForeground: false, isModuleInForeground: true };
const covered = { screenIsInForeground: false, isModuleInForeground: false };

// App and page are tracked apart. With the app in the background, a foreground event for the page
// still leaves the screen out of sight, and a state that is neither foreground nor background
// doesn't uncover a covered page.
it.each([
  ['opened', [], inFront],
  ['another app in front', [appTurns('background')], appAway],
  ['the app half hidden', [appTurns('inactive')], appAway],
  ['the app back', [appTurns('background'), appTurns('active')], inFront],
  ['behind another page', [pageTurns('background')], covered],
  ['uncovered', [pageTurns('background'), pageTurns('foreground')], inFront],
  ['uncovered while the app is away', [appTurns('background'), pageTurns('foreground')], appAway],
  ['another opening of the same page covered', [pageTurns('background', 'page-2')], inFront],
  ['another page covered', [pageTurns('background', 'page-1', 'HDBGallery')], inFront],
  ['an unknown state', [pageTurns('background'), pageTurns('closing')], covered],
])('%s', (_, events, expected) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(
    <ModuleVisibility moduleName="HotelsDayView" moduleUUID="page-1">
      <Body />
    </ModuleVisibility>,
  );
  // Effects have run by the time render returns, so the listener is already recorded. Argument 1
  // is the callback; argument 0 is the event name.
  const tellAppState = listen.mock.lastCall![1] as (state: string) => void;
  for (const [source, event] of events) {
    act(() =>
      source === 'app' ? tellAppState(event) : DeviceEventEmitter.emit('componentVisibilityChanged', event),
    );
  }
  expect(told()).toMatchObject(expected);
});

it('hands its own properties down, over those of the child', () => {
  render(
    <ModuleVisibility title="from the host" screenIsInForeground={false}>
      <Body title="written at the child" />
    </ModuleVisibility>,
  );
  // The false from the host is overridden, because the computed flags are spread after the
  // handed-down properties.
  expect(told()).toEqual({ title: 'from the host', ...inFront });
});
