/*
 * Drives the panel of adults, children and rooms through its buttons. Events, handed-back values
 * and dismissals all land in one list, deeds, so the tests can check their order as well as their
 * content. The storage is real to the panel except where a test replaces a write, and settle lets
 * its answers arrive.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { CloseRequestObserverImpl } from './CloseRequestObserverImpl';
import { RoomsGuestsModal, type RoomsGuestsModalProps } from './RoomsGuestsModal';

/**
 * The leading space is part of the key. Without it the panel wouldn't find the ages stored here.
 */
const KEY = ' last_setting_children_ages';
const deeds: unknown[] = [];

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  // Emptied in place, because the callbacks of every test push into this same array.
  deeds.length = 0;
  jest
    .spyOn(CoreAnalyticsBridge, 'logBackgroundEvent')
    .mockImplementation(name => deeds.push(name.replace('Hotels_DayView_', '')));
});

/**
 * Three adults and one room unless a test says otherwise. Dismissing is only noted, so the panel
 * stays on the screen after a cancel.
 */
const Panel = (props: Partial<RoomsGuestsModalProps>) => (
  <RoomsGuestsModal
    analyticsScreen="DayView"
    dismiss={() => deeds.push('dismissed')}
    guests={3}
    onPressApply={(...values) => deeds.push(values)}
    rooms={1}
    {...props}
  />
);

/**
 * The minus is the typographic sign that the button's name uses, not a hyphen.
 */
const step = (row: string, sign: '+' | '−') =>
  fireEvent.press(screen.getByRole('button', { name: `${row} ${sign}` }));
/**
 * An empty async act lets waiting promises and the drawings they cause finish, such as the read of
 * the remembered ages.
 */
const settle = () => act(async () => undefined);
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
/**
 * Events and dismissals are texts, so the first array is what onPressApply was given.
 */
const handedBack = () => deeds.find(Array.isArray);

// Mind the order: a row gives adults and then rooms, but expects rooms and then adults, as
// onPressApply passes them. With three of each, one more room makes four rooms and raises the
// adults to four.
test.each<[string, number, number, [string, '+' | '−'][], [number, number]]>([
  ['more rooms than adults', 3, 3, [['Rooms', '+']], [4, 4]],
  ['fewer adults than rooms', 3, 3, [['Adults', '−']], [2, 2]],
  ['more adults', 3, 1, [['Adults', '+']], [1, 4]],
  ['no adult fewer than one', 1, 1, [['Adults', '−']], [1, 1]],
  ['no more than ten adults', 10, 1, [['Adults', '+']], [1, 10]],
  ['no more than five rooms', 10, 5, [['Rooms', '+']], [5, 10]],
  ['numbers that a link left out', Number.NaN, Number.NaN, [['Adults', '+']], [1, 2]],
  ['numbers that come as texts', JSON.parse('"2"'), JSON.parse('"1"'), [['Adults', '+']], [1, 3]],
])('%s', async (_, guests, rooms, steps, expected) => {
  render(<Panel guests={guests} rooms={rooms} />);
  for (const [row, sign] of steps) step(row, sign);
  await press('Apply');
  // No ages were passed in and none were changed, so the third value stays undefined.
  expect(handedBack()).toEqual([...expected, undefined]);
});

test('two quick presses add two children, with the ages of last time', async () => {
  await AsyncStorage.setItem(KEY, '5,8,12');
  render(<Panel childrenAges="3" />);
  step('Children', '+');
  step('Children', '+');
  await settle();
  // The child of three keeps its age. The second and third take 8 and 12, the remembered ages at
  // their own positions.
  for (const child of ['1: 3 years', '2: 8 years', '3: 12 years']) {
    screen.getByRole('button', { name: `Children ${child}` });
  }
  step('Children', '−');
  await settle();
  expect(screen.queryByRole('button', { name: /12 years/ })).toBeNull();
  await press('Apply');
  expect(handedBack()).toEqual([1, 3, '3,8']);
});

test('an age is chosen in the list, which opens at the child’s, and reported when the list closes', async () => {
  render(<Panel childrenAges="4,7" />);
  await press('Children 2: 7 years');
  screen.getByRole('button', { name: '7 years', selected: true });
  await press('9 years');
  // The new age is chosen but not yet reported, as the list is still open.
  expect(deeds).toEqual([]);
  // The panel's header has an Apply as well; the list's own button is the last one.
  fireEvent.press(screen.getAllByRole('button', { name: 'Apply' }).at(-1)!);
  expect(deeds).toEqual(['ChildrenModal_ChildrenAge_Changed']);
  screen.getByRole('button', { name: 'Children 2: 9 years' });
});

test('apply remembers the ages before it hands back, and once for two presses', async () => {
  // The write is noted among the deeds, which shows that it comes before the hand-back. The second
  // press arrives while the first still waits for it, and is ignored.
  jest.spyOn(AsyncStorage, 'setItem').mockImplementation(async (...entry) => void deeds.push(entry));
  render(<Panel childrenAges="4,9" />);
  fireEvent.press(screen.getByTestId('RoomsGuestsSaveButton'));
  fireEvent.press(screen.getByTestId('RoomsGuestsSaveButton'));
  await settle();
  expect(deeds).toEqual([
    'RoomsGuestsChildrenAgesModal_Apply_Tapped',
    [KEY, '4,9'],
    [1, 3, '4,9'],
    'RoomsGuestsModal_Apply_Tapped',
  ]);
});

test('ages that can’t be written are handed back all the same', async () => {
  // The failed write must not stop apply, or the traveller could not leave with the new numbers.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  render(<Panel childrenAges="4" />);
  await press('Apply');
  expect(handedBack()).toEqual([1, 3, '4']);
});

test('a cancel restores adults and rooms, but not the children', async () => {
  const observer = new CloseRequestObserverImpl();
  render(<Panel childrenAges="4" closeRequestObserver={observer} />);
  step('Adults', '+');
  step('Children', '−');
  await settle();
  // Drops the events of the two steps, so that only those of the cancel remain.
  deeds.length = 0;
  act(() => observer.notifyAll());
  expect(deeds).toEqual(['dismissed', 'RoomsGuestsModal_Cancel_Tapped']);
  await press('Apply');
  // The adults are back from four to three. The removed child stays removed, which makes the ages
  // an empty text and not undefined.
  expect(handedBack()).toEqual([1, 3, '']);
});
