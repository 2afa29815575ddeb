/*
 * Opens the amenities screen with made-up groups and checks which headings appear, in which order,
 * and when a group is folded. Groups come from a small builder, and headings are read by their
 * accessibility role.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { hotelAmenitiesPageKey } from '@/platform/screenKeys';
import type { AmenityGroup } from '@/store/model/hotel';
import { openScreen } from '@/testing/openScreen';

/**
 * A count of 0 gives a group with an empty list, which the page should leave out.
 */
const group = (id: string, count = 1): AmenityGroup => ({
  id,
  category: id,
  items: Array.from({ length: count }, (_, index) => ({ description: `${id} ${index + 1}` })),
});
const open = (amenities: AmenityGroup[]) =>
  openScreen(hotelAmenitiesPageKey, { amenities, HDScrollPosition: 0 });
const headings = () => screen.getAllByRole('header').map(({ props }) => props.children);

test('what sets the hotel apart comes first, and the summary stays out', async () => {
  await open([group('PopularAndEssential'), group('Food'), group('ExclusiveFacilities'), group('Rooms')]);
  // Comparing the last three headings ignores those that the page puts above the groups.
  expect(headings().slice(-3)).toEqual(['ExclusiveFacilities', 'Food', 'Rooms']);
});

test('a summary of nothing else is shown', async () => {
  await open([group('PopularAndEssential'), group('Food', 0)]);
  expect(headings().at(-1)).toBe('PopularAndEssential');
});

test('only a group of more than ten is folded', async () => {
  await open([group('Food', 10), group('Rooms', 11)]);
  // The last item of a group tells whether it is folded: "Rooms 11" is the eleventh, the first to
  // be cut.
  const lastOnes = () => [screen.queryByText('Food 10'), screen.queryByText('Rooms 11')].map(Boolean);
  expect(lastOnes()).toEqual([true, false]);
  fireEvent.press(screen.getByRole('button', { name: 'View more' }));
  expect(lastOnes()).toEqual([true, true]);
  fireEvent.press(screen.getByRole('button', { name: 'View less' }));
  expect(lastOnes()).toEqual([true, false]);
});
