/*
 * Checks that a picture gets a label just when its name has more than blanks; `/./` matches any
 * label of one character or more.
 */
import { render, screen } from '@testing-library/react-native';
import { LmrImage } from './LmrImage';

test.each([
  ['Visa', 1],
  [' ', 0],
  // From a reply that leaves it out.
  [undefined, 0],
])('of a picture with the name %j screen readers tell %i', (alt, told) => {
  render(<LmrImage alt={alt} source={{ uri: 'https://cards/visa' }} />);
  expect(screen.queryAllByLabelText(/./)).toHaveLength(told);
});
