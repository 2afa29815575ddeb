/*
 * Draws the view as on iOS and checks both ways in which its heading can reach a screen reader:
 * the spoken announcement and the live region.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { LostConnectionView } from './LostConnectionView';

test('a screen reader says at once that the line is lost', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<LostConnectionView tryAgain={jest.fn()} />);
  // Comparing the whole list also proves that the heading is announced just once.
  expect(announce.mock.calls.map(([news]) => news)).toEqual(['We couldn’t connect']);
  // Android reads the heading itself.
  expect(screen.getByRole('header')).toHaveProp('accessibilityLiveRegion', 'polite');
});
