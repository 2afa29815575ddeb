/*
 * Checks what a traveller reads about a rate: which sections stand there and in what order, how a
 * long list and a hotel's remarks unfold, and when a policy is marked as changed. Small builders
 * make the sample features and numbered items, and the headings are read off the screen as they
 * are rendered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { RateFeature } from '@/store/model/prices';
import { rateOf } from '@/testing/samples';
import { ChildrenAndExtraBed } from './ChildrenAndExtraBed';
import { PolicyItem } from './PolicyItem';
import { RateDetailBottomSheet } from './RateDetailBottomSheet';

/**
 * A date goes only to meal plans, so ('mealPlan', 'Breakfast', 'for two') is expected on screen as
 * "Mar 5th: for two". Without lines the descriptions are an empty array.
 */
const feature = (key: string, title: string, ...lines: string[]): RateFeature => ({
  key,
  title,
  descriptions: lines.map(text => ({ text, date: key === 'mealPlan' ? '2027-03-05' : undefined })),
});

const partner = { partnerId: 'p', name: '$taylark' };
/**
 * The confirmation comes before the meals here but after them on screen, so the order must come
 * from the code under test. The bed type and the second meal plan get no heading.
 */
const rateFeatures = [
  feature('confirmationType', 'Confirmed', '{Partner} confirms this.'),
  feature('bedType', '1 king bed'),
  feature('mealPlan', 'Breakfast', 'for two'),
  feature('mealPlan', 'Dinner'),
];
const names = (count: number) => Array.from({ length: count }, (_, index) => ({ name: `Item ${index + 1}` }));
const titles = () => screen.getAllByRole('header').map(({ props }) => props.children);

test('a rate’s details stand in their order and leave out what it lacks', () => {
  const rate = rateOf({ roomId: 'r', partner, rateFeatures, priceIncludes: names(13) });
  // The id equals the rate's roomId. Another room type stands first in the list, so taking the
  // first one would show "Twin room" and fail.
  const roomType = { id: 'r', name: 'Classic double', amenities: [{ value: 'Desk' }, { value: 'Desk' }] };
  const sheet = {
    roomTypes: [{ id: 'other', name: 'Twin room' }, roomType],
    childrenAndExtraBed: { title: 'Children', content: [{ key: 'HotelRemarks' }] },
    closeBottomSheet: () => {},
  };
  render(<RateDetailBottomSheet {...sheet} selectedRate={rate} />);
  expect(titles()).toEqual([
    'About this rate',
    'Classic double',
    'Breakfast',
    'Confirmed',
    'What the price includes',
    'In the room',
    'Children',
  ]);
  expect(screen.getByText('Mar 5th: for two')).toBeTruthy();
  expect(screen.getByText('$taylark confirms this.')).toBeTruthy();
  expect(screen.getByText('Booked here, provided by $taylark')).toBeTruthy();

  expect(screen.queryByText('Item 13')).toBeNull();
  fireEvent.press(screen.getByText('See more'));
  expect(screen.getByText('Item 13')).toBeTruthy();
  fireEvent.press(screen.getByText('See less'));
  expect(screen.queryByText('Item 13')).toBeNull();

  // The same rate as a partner's offer: only the title and the terms keep their headings.
  screen.rerender(<RateDetailBottomSheet {...sheet} selectedRate={{ ...rate, offerType: 'meta' }} />);
  expect(titles()).toEqual(['About this rate', 'Breakfast', 'Confirmed']);
  expect(screen.getByText('You book this on the website of $taylark')).toBeTruthy();
});

test('a hotel’s remarks unfold, and React finds no fault with it', () => {
  // React reports faults such as missing keys through console.error. The empty mock records such
  // calls without printing them.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const content = [{ key: 'HotelRemarks', values: [{ content: 'No cots in the tower' }] }];
  render(<ChildrenAndExtraBed childrenAndExtraBed={{ content }} />);
  fireEvent.press(screen.getByText('See more'));
  expect(screen.getByText('No cots in the tower')).toBeVisible();
  expect(logged).not.toHaveBeenCalled();
});

// Only the pair of cancellationPolicy and "bad" is marked; each other row changes one half of it.
test.each([
  ['cancellationPolicy', 'bad', true],
  ['cancellationPolicy', 'neutral', false],
  ['cancellationPolicy', undefined, false],
  ['mealPlan', 'bad', false],
])('%s with the change "%s" is marked: %s', (key, policyChanged, isMarked) => {
  render(<PolicyItem policyItem={feature(key, 'Terms')} policyChanged={policyChanged} />);
  expect(screen.queryAllByText('New terms')).toHaveLength(isMarked ? 1 : 0);
});
