/*
 * Exercises the dialog on both platforms: on Android the properties and events that pass between
 * it and the host's view, on iOS the card that the kit draws. The tests share one set of
 * properties and three mock callbacks, whose calls are cleared before each test so that every
 * count starts at zero. The Android tests set no platform and rely on Android being the one in
 * force.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { LmrDialog, type LmrDialogProps } from './LmrDialog';
import { PageInFront } from './pageInFront';

const refresh = jest.fn();
const later = jest.fn();
const scrim = jest.fn();

/**
 * The third action has no callback on purpose: one test presses it to see that nothing breaks.
 */
const dialog: LmrDialogProps = {
  title: 'Are these prices still right?',
  icon: { iconId: 'native-android--close', iconColor: 'colorAmber' },
  actions: [
    { text: 'Refresh', type: 'primary', callback: refresh },
    { text: 'Later', type: 'secondary', callback: later },
    { text: 'Nothing', type: 'secondary' },
  ],
  scrimAction: { enabled: true, callback: scrim },
  isOpen: true,
};

beforeEach(() => jest.clearAllMocks());
// Undoes the fake timers of the last tests here, so that it happens even when one of them fails.
afterEach(() => jest.useRealTimers());

describe('on Android', () => {
  const show = (props: Partial<LmrDialogProps> = {}) =>
    render(<LmrDialog {...dialog} {...props} />).UNSAFE_getByType('AndroidLMRDialogView' as never);

  test('the host’s view is told everything in the host’s own names', () => {
    // Each hyphen becomes an underscore behind the prefix, so two hyphens in a row give two
    // underscores. In the colour's name, `color` gives way to `lmr`.
    expect(show().props).toMatchObject({
      dialogType: 'alert',
      title: dialog.title,
      icon: { iconId: 'lmr_native_android__close', iconColor: 'lmrAmber' },
      scrimEnabled: true,
      isOpen: true,
    });
  });

  test('its events reach the callback that they belong to', () => {
    const view = show();
    const tell = (nativeEvent: object) => fireEvent(view, 'change', { nativeEvent });
    // Indexes count from zero, so 1 is the button "Later".
    tell({ actionType: 'BUTTON_ACTION', actionIndex: 1 });
    expect(later).toHaveBeenCalledTimes(1);
    expect(refresh).not.toHaveBeenCalled();
    tell({ actionType: 'SCRIM_ACTION' });
    expect(scrim).toHaveBeenCalledTimes(1);
    // An action without a callback and an unknown kind of event must both pass without throwing.
    tell({ actionType: 'BUTTON_ACTION', actionIndex: 2 });
    tell({ actionType: 'SOMETHING_ELSE' });
  });

  test('only the title is needed', () => {
    const { props } = show({
      icon: undefined,
      actions: undefined,
      scrimAction: undefined,
      isOpen: undefined,
    });
    // Properties left undefined take their defaults, so the view is handed an empty list and
    // `false`, not undefined.
    expect(props).toMatchObject({ actions: [], scrimEnabled: false, isOpen: false });
  });
});

test('a colour that isn’t the kit’s is refused', () => {
  // React logs errors thrown while drawing; this keeps the expected one out of the output.
  jest.spyOn(console, 'error').mockImplementation();
  // A colour value is refused even if a token has the same one, because the check looks for a
  // token's name.
  const draw = () => render(<LmrDialog {...dialog} icon={{ iconId: 'close', iconColor: '#C68206' }} />);
  expect(draw).toThrow('iconColor is not a lumora color');
});

test('on iOS the kit draws it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(<LmrDialog {...dialog} />);
  expect(screen.getByText(dialog.title)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Later' }));
  expect(later).toHaveBeenCalledTimes(1);
  expect(refresh).not.toHaveBeenCalled();
});

/**
 * No phone puts the modal on screen here, so the test sends the event that would report it.
 */
const phoneShowsIt = () => fireEvent(screen.UNSAFE_getByType(Modal), 'show');
const answerIt = () => fireEvent.press(screen.getByRole('button', { name: 'Later' }));

// Each row gives the steps taken before the page is covered and whether the dialog is still there
// afterwards.
test.each([
  ['stays below it until the traveller is back', [phoneShowsIt], true],
  ['goes once it was answered', [phoneShowsIt, answerIt], false],
  ['goes if the phone never showed it', [], false],
])('on iOS, a dialog that closes as another page covers it %s', (_, deeds, stays) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const page = (isInFront: boolean, isOpen: boolean) => (
    <PageInFront value={isInFront}>
      <LmrDialog {...dialog} isOpen={isOpen} />
    </PageInFront>
  );
  const isThere = () => screen.queryByText(dialog.title) !== null;
  render(page(true, true));
  for (const deed of deeds) deed();
  // Closing and being covered arrive in the same render, which is the case under test.
  screen.rerender(page(false, false));
  expect(isThere()).toBe(stays);
  screen.rerender(page(true, false));
  expect(isThere()).toBe(false);
  // A dialog that went when the traveller came back mustn't return when the page is covered again.
  screen.rerender(page(false, false));
  expect(isThere()).toBe(false);
});
