/*
 * Drives the swipe row with drags and presses, to check that it removes a hotel only once
 * confirmed, and a single time. Each test runs on fake timers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { drag } from '@/testing/finger';
import { BrowsedHotelSwipeRow } from './BrowsedHotelSwipeRow';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const swipe = (distance: number) => drag('browsed-hotel', distance);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a hotel is removed at the second press, once, and a row that was closed asks again', () => {
  const onDelete = jest.fn();
  render(
    <BrowsedHotelSwipeRow onOpen={() => {}} onDelete={onDelete}>
      <Text>Casa do Miradouro</Text>
    </BrowsedHotelSwipeRow>,
  );
  swipe(-200);
  press('Remove');
  // Closing the row has to take back the first press, so that the next "Remove" only asks again.
  swipe(200);
  swipe(-200);
  press('Remove');
  expect(onDelete).not.toHaveBeenCalled();
  press('Really remove?');
  // The mock leaves the row in place, so this press does reach the button.
  press('Really remove?');
  expect(onDelete).toHaveBeenCalledTimes(1);
});
