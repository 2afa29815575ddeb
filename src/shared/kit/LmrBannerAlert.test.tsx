/*
 * Checks the rules for properties that don't go together, then the banner as its caller drives it.
 * The banner never changes `expanded` or `show` itself, so these tests press, look at the
 * callback, and render again with the new value.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  dismissableLabelPropType,
  dismissablePropType,
  toggleExpandedButtonLabelPropType,
} from './bannerAlertChecks';
import { LmrBannerAlert } from './LmrBannerAlert';

const child = <Text>Why</Text>;

// A row holds a check, its property, the props, the value expected in the error and the reason
// that ends the message. A value of null stands for props that the check accepts, for which it
// returns false. A property that is missing appears in the message as "undefined".
test.each([
  [
    dismissablePropType,
    'dismissable',
    { dismissable: true, children: child },
    'true',
    ' Banner alert cannot be expanded to show children if it is dismissable.',
  ],
  [dismissablePropType, 'dismissable', { dismissable: true, children: null }, null, ''],
  [toggleExpandedButtonLabelPropType, 'toggleExpandedButtonLabel', { children: child }, 'undefined', ''],
  [toggleExpandedButtonLabelPropType, 'toggleExpandedButtonLabel', { children: null }, null, ''],
  [dismissableLabelPropType, 'dismissButtonLabel', { dismissable: true, dismissButtonLabel: '' }, '', ''],
  [dismissableLabelPropType, 'dismissButtonLabel', { dismissable: true, dismissButtonLabel: 'OK' }, null, ''],
])('%p %s %j', (check, name, props, value, reason) => {
  const failure = check(props, name, 'Banner');
  if (value === null) expect(failure).toBe(false);
  else
    expect(failure).toEqual(
      new Error(`Invalid prop \`${name}\` with value \`${value}\` supplied to \`Banner\`.${reason}`),
    );
});

test('a press on the strip asks for its content; the caller opens it', async () => {
  const onToggleExpanded = jest.fn();
  const banner = (expanded: boolean) => (
    <LmrBannerAlert
      expanded={expanded}
      message="The price has changed"
      onToggleExpanded={onToggleExpanded}
      toggleExpandedButtonLabel="Why"
      type="warn"
    >
      <Text>€12 more</Text>
    </LmrBannerAlert>
  );
  render(banner(false));
  expect(screen.queryByText('€12 more')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Why' }));
  // The press has only been reported; the content appears with the next render, when the caller
  // passes `expanded`.
  expect(onToggleExpanded).toHaveBeenCalledTimes(1);
  screen.rerender(banner(true));
  expect(screen.getByText('€12 more')).toBeOnTheScreen();
});

test('a dismissed banner folds away and leaves nothing behind', async () => {
  jest.useFakeTimers();
  const onDismiss = jest.fn();
  const banner = (show: boolean) => (
    <LmrBannerAlert
      dismissButtonLabel="Got it"
      dismissable
      message="No card fee"
      onDismiss={onDismiss}
      show={show}
      testID="banner"
      type="success"
    />
  );
  render(banner(true));
  // The simulated press waits on timers. As these are faked here, it has to be given the means to
  // advance them, or it would never finish.
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText('Got it'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  screen.rerender(banner(false));
  expect(screen.queryByText('No card fee')).toBeNull();
  // While it folds, the banner is still mounted but hidden from screen readers, so only a query
  // that includes hidden elements finds it.
  expect(screen.getByText('No card fee', { includeHiddenElements: true })).toBeTruthy();
  // Once the time for folding has passed, not even an empty view may remain.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
