/*
 * Presses both kinds of chip and looks at what changed in the records that were passed in, and at
 * what the callbacks got.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RoomFilterChips } from './RoomFilterChips';

test('a chip sets its filter in the page’s own record; that of the bed types opens their sheet', () => {
  const meals = { key: 'mealPlan', filterName: 'Breakfast', selected: false };
  const beds = {
    key: 'bedType',
    filterName: 'Beds',
    selected: false,
    bedTypes: [
      { title: 'Twin', value: 'twin' },
      { title: 'Double', value: 'double' },
    ],
  };
  const sortFilter = jest.fn();
  const openRoomTypeBottomSheet = jest.fn();
  const chips = (bedTypeSelectedString: string) => (
    <RoomFilterChips
      roomFilters={[beds, meals]}
      bedTypeSelectedString={bedTypeSelectedString}
      sortFilter={sortFilter}
      openRoomTypeBottomSheet={openRoomTypeBottomSheet}
    />
  );
  render(chips(''));
  fireEvent.press(screen.getByText('Breakfast'));
  expect(meals.selected).toBe(true);
  // The place in the list as passed: meals stand second, after beds, hence 1.
  expect(sortFilter.mock.calls).toEqual([[1]]);

  fireEvent.press(screen.getByText('Beds'));
  expect(openRoomTypeBottomSheet.mock.calls).toEqual([[190]]);
  // Opening the sheet chooses nothing yet, so the record stays as it was.
  expect(beds.selected).toBe(false);

  // Drawn again, the bed chip reads the chosen types instead of its filter's name, and the meal
  // chip shows the state that the press left in its record.
  screen.rerender(chips('Twin'));
  expect(screen.getByText('Twin')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Breakfast' })).toBeSelected();
});
