/*
 * Checks the spoken label on both sides of the finish: from 100 on, nothing has the progressbar
 * role.
 */
import { render, screen } from '@testing-library/react-native';
import { ProgressBar } from './ProgressBar';

test.each([
  [0, '0'],
  [42.5, '42.5'],
  [99.9, '99.9'],
  [100, null],
  [150, null],
])('%d per cent are read out as %j', (percentage, label) => {
  render(<ProgressBar percentage={percentage} />);
  expect(screen.queryByRole('progressbar')?.props.accessibilityLabel ?? null).toBe(label);
});
