/*
 * Checks the two header bars and the choice of their icons. The bars are drawn for real, and the
 * analytics bridge at their far end is replaced by a recorder, so that the order of logging and
 * leaving can be seen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { HeaderBar } from './HeaderBar';
import { getIcon } from './headerIcons';
import { NavigationBar } from './NavigationBar';

test.each([
  ['close', 'native-ios-close', 'native-android--close'],
  ['back', 'chevron-left', 'native-android--back'],
  ['search', 'search', 'search'],
] as const)('the icon "%s" is "%s" on iOS and "%s" on Android', (kind, ios, android) => {
  // This holds only while the tests start on a platform other than iOS. `getIcon` reads the
  // platform at each call, so replacing it afterwards is enough.
  expect(getIcon(kind)).toBe(android);
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(getIcon(kind)).toBe(ios);
});

test.each([
  [
    'HeaderBar',
    (onPress: () => void, eventName?: string) => (
      <HeaderBar leftButton={{ icon: 'back', onPress, eventName }} titleText="Lisbon" />
    ),
  ],
  [
    'NavigationBar',
    (onPress: () => void, eventName?: string) => (
      <NavigationBar icon="back" onPress={onPress} onPressEventName={eventName} titleText="Lisbon" />
    ),
  ],
])('%s logs the named event before it leaves, and none without a name', (_name, bar) => {
  // Both deeds go into one list: two separate mocks would show that each happened, but not which
  // came first.
  const deeds: string[] = [];
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation(name => deeds.push(name));
  const leave = () => deeds.push('left');

  render(bar(leave, 'Hotels_Checkout_BackTapped'));
  expect(screen.getByRole('header')).toHaveTextContent('Lisbon');
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // An empty name counts as none, so the second press adds just "left" to the list.
  screen.rerender(bar(leave, ''));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(deeds).toEqual(['Hotels_Checkout_BackTapped', 'left', 'left']);
});

test('HeaderBar leaves title and lock out for null, and draws no empty right button', () => {
  const leftButton = { icon: 'close', onPress: jest.fn() } as const;
  // Finds the lock even if it is hidden from screen readers. Without this, the last check could
  // pass with a lock still drawn.
  const hidden = { includeHiddenElements: true };
  render(
    <HeaderBar
      leftButton={leftButton}
      titleText="Card"
      showLock
      rightButtons={[{}, { element: <Text>Save</Text> }]}
    />,
  );
  expect(screen.getByTestId('lock_icon', hidden)).toBeTruthy();
  expect(screen.getByText('Save')).toBeTruthy();

  screen.rerender(<HeaderBar leftButton={leftButton} titleText={null} showLock />);
  expect(screen.queryByTestId('title_text')).toBeNull();
  expect(screen.queryByTestId('lock_icon', hidden)).toBeNull();
});
