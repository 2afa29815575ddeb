/*
 * Checks the line of dates as plain text, and the score through what is drawn.
 */
import { render, screen } from '@testing-library/react-native';
import type { Review } from '@/store/model/reviews';
import { ReviewContent, reviewDates } from './ReviewContent';

const written = { commentDateDesc: 'Written on', commentDate: '2030-06-12' };

// The third case is midnight on 1 May at +14:00, which is still 30 April in UTC. Read as a moment,
// it would give April in most time zones; cut to its day, it gives May. The fourth has no label
// for the stay, so that part is missing.
test.each<[Partial<Review>, string]>([
  [{ review: written }, 'Written on 12 Jun 2030'],
  [
    { review: written, checkinDate: '2030-05-30', checkinDateDesc: 'Stayed in' },
    'Written on 12 Jun 2030 | Stayed in May 2030',
  ],
  [
    { review: written, checkinDate: '2030-05-01T00:00:00+14:00', checkinDateDesc: 'Stayed in' },
    'Written on 12 Jun 2030 | Stayed in May 2030',
  ],
  [{ review: written, checkinDate: '2030-05-30' }, 'Written on 12 Jun 2030'],
  [{}, ''],
])('the dates of %j', (review, expected) => {
  expect(reviewDates({ reviewId: '1', ...review })).toBe(expected);
});

test('a review without a score shows none', () => {
  // The rating of 0 must not give way to the formatted "0.0".
  render(<ReviewContent review={{ reviewId: '1', partner: 'h_vs', rating: 0, formatRating: '0.0' }} />);
  expect(screen.queryByText('0.0')).toBeNull();
  expect(screen.queryByTestId('scoreLogoImage')).toBeNull();
});

test.each<[string, Partial<Review>, 'picture' | 'words']>([
  ['Tripadvisor’s own score', { partner: 'h_vs', rating: 4.5 }, 'picture'],
  ['the same as text', { partner: 'h_vs', rating: '4.5' }, 'picture'],
  ['a score that has no picture', { partner: 'h_vs', rating: 4.3 }, 'words'],
  ['another partner’s', { partner: 'd_ct', rating: 4.5 }, 'words'],
])('%s is shown as %j: %s', (_, review, expected) => {
  render(<ReviewContent review={{ reviewId: '1', scoreDesc: 'Very good', ...review }} />);
  // Picture and words exclude each other, so both are looked for: showing the two together, or
  // neither, fails one of these lines.
  expect(screen.queryByTestId('scoreLogoImage') ? 'picture' : 'words').toBe(expected);
  expect(screen.queryByText('Very good') ? 'words' : 'picture').toBe(expected);
});
