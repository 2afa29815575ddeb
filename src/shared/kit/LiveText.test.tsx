/*
 * Renders changing texts and compares what is handed to the screen reader, call by call. The
 * platform is set before the first render, since iOS gets explicit announcements while Android
 * must get none and relies on the live region.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { LiveText } from './LiveText';
import { PageInFront } from './pageInFront';

test.each([
  ['ios', ['110 hotels', '96 hotels']],
  // It follows the live region there: said again, the news would be heard twice.
  ['android', []],
] as const)('on %s it says by itself %j', (os, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  // Spying on a method that is still spied on returns the same mock, so calls from an earlier row
  // are cleared first.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  render(<LiveText />);
  for (const text of ['110 hotels', '110 hotels', '96 hotels']) screen.rerender(<LiveText>{text}</LiveText>);
  expect(announce.mock.calls.map(([news]) => news)).toEqual(expected);
  expect(screen.getByText('96 hotels').props.accessibilityLiveRegion).toBe('polite');
});

test('a value that stood there before is no news', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  // The first label counts as told already, so only the change to 3 is said.
  render(<LiveText quietAtFirst accessibilityLabel="2 adults" />);
  screen.rerender(<LiveText quietAtFirst accessibilityLabel="3 adults" />);
  expect(announce.mock.calls.map(([news]) => news)).toEqual(['3 adults']);
});

test('a page behind another keeps its news until it is in front again', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const page = (isInFront: boolean, text: string) => (
    <PageInFront value={isInFront}>
      <LiveText>{text}</LiveText>
    </PageInFront>
  );
  render(page(true, '110 hotels'));
  screen.rerender(page(false, '103 hotels'));
  screen.rerender(page(false, '96 hotels'));
  // Only the first text so far. 103 is never said, as on return just the text that stands there
  // then is compared with the last one told.
  expect(announce).toHaveBeenCalledTimes(1);
  screen.rerender(page(true, '96 hotels'));
  expect(announce.mock.calls.map(([news]) => news)).toEqual(['110 hotels', '96 hotels']);
});
