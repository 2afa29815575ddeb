/*
 * Checks the small helpers and controls of the shared UI: addresses, rating pictures, two buttons
 * and two kinds of image. The images load nothing here; the tests send them "load" and "error" by
 * hand and look at the source, the spinner and the ground behind.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { colors } from '@/shared/kit/tokens';
import { ensureHttps } from './ensureHttps';
import { getRatingBubblesImage } from './getRatingBubblesImage';
import { LazyImage } from './LazyImage';
import { LoadingImage } from './LoadingImage';
import { SeeMoreOrLessButton } from './SeeMoreOrLessButton';
import { SpinnerButton } from './SpinnerButton';

test.each([
  ['', ''],
  [undefined, undefined],
  ['http://a.example/http://b', 'https://a.example/http://b'],
  ['https://a.example', 'https://a.example'],
  ['a.example/x.png', 'https://a.example/x.png'],
  ['HTTP://a.example', 'https://HTTP://a.example'],
])('ensureHttps(%j) is %j', (address, expected) => {
  expect(ensureHttps(address)).toBe(expected);
});

test('there are bubbles for half steps only, and others for the dark', () => {
  expect(getRatingBubblesImage('4.5')).not.toBe('');
  expect(getRatingBubblesImage('4.5', false)).not.toEqual(getRatingBubblesImage('4.5'));
  // "5" lacks its decimal, and "constructor" is a name that every object inherits; neither may be
  // taken for an entry.
  expect(['4.3', '5', '', 'constructor'].map(score => getRatingBubblesImage(score))).toEqual([
    '',
    '',
    '',
    '',
  ]);
});

test('SpinnerButton takes one press in two seconds', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<SpinnerButton isCustom={false} spinnerLocation="rateInfo" title="Select" onPress={onPress} />);
  // The second arrives before the first has redrawn anything.
  act(() => {
    // Both presses share one `act`, so the second still meets the old button. The pending timer
    // has to stop it, as the spinner isn't there yet.
    fireEvent.press(screen.getByText('Select'));
    fireEvent.press(screen.getByText('Select'));
  });
  expect(screen.queryByText('Select')).toBeNull();
  act(() => jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getByText('Select'));
  // The first press and the one after the pause count; the one in between is dropped.
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('SeeMoreOrLessButton names its section before it toggles it', () => {
  const deeds: unknown[] = [];
  jest
    .spyOn(CoreAnalyticsBridge, 'logBackgroundEvent')
    .mockImplementation((name, record) => deeds.push([name, record]));
  const toggle = () => deeds.push('toggled');
  // The empty text gives way to the translated "See less".
  render(<SeeMoreOrLessButton source="roomAmenities" seeLessText="" isActive onPress={toggle} />);
  fireEvent.press(screen.getByText('See less'));
  // The reporter puts the page's prefix before the event's name. One list for both deeds shows
  // that the log comes first.
  expect(deeds).toEqual([
    ['Hotels_HotelOverallDetailsPage_SeeMoreOrLessButton_Tapped', { source: 'roomAmenities' }],
    'toggled',
  ]);
  // Without `isActive` the section counts as closed, so the text for "more" is shown.
  screen.rerender(<SeeMoreOrLessButton seeMoreText="All amenities" />);
  expect(screen.getByText('All amenities')).toBeTruthy();
});

/**
 * Gives null when there is no spinner, so that its absence can be checked, too.
 */
const spinner = () => screen.UNSAFE_queryByType(ActivityIndicator);
const sourceOf = () => screen.UNSAFE_getByType(Image).props.source;

test.each([
  [
    'LazyImage',
    (image: string) => <LazyImage image={image} alt="Hotel" height={100} style={{ width: 100 }} />,
  ],
  ['LoadingImage', (image: string) => <LoadingImage image={image} alt="Hotel" />],
])('%s falls back to the no-image picture, and starts afresh with another address', (_name, picture) => {
  render(picture('https://a.example/1.png'));
  expect(sourceOf()).toEqual({ uri: 'https://a.example/1.png' });
  expect(spinner()).toBeTruthy();

  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  // Asks only that the failed address is gone, not which picture replaces it.
  expect(sourceOf()).not.toHaveProperty('uri', 'https://a.example/1.png');
  expect(spinner()).toBeNull();

  // The same component gets a new address, as happens in a recycled row. A failure remembered from
  // the first would keep the second from being tried.
  screen.rerender(picture('https://a.example/2.png'));
  expect(sourceOf()).toEqual({ uri: 'https://a.example/2.png' });
  expect(spinner()).toBeTruthy();
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  expect(spinner()).toBeNull();
});

test('touches go through the spinner of a photo: one that it took would be lost when it goes', () => {
  render(<LoadingImage image="https://a.example/1.png" />);
  // With "none" the touch reaches what lies beneath. Otherwise a press begun on the spinner would
  // end with it as soon as the photo has loaded.
  expect(StyleSheet.flatten(spinner()?.props.style)).toHaveProperty('pointerEvents', 'none');
});

test.each([
  ['cover', colors.softGroundColor.light],
  // It would show as bars beside the photo.
  ['contain', undefined],
] as const)('a photo with "%s" fades in over the ground that it has loaded on: %s', (resizeMode, ground) => {
  render(<LoadingImage image="https://a.example/1.png" loadingPlaceHolder resizeMode={resizeMode} />);
  const groundNow = () => StyleSheet.flatten(screen.root.props.style).backgroundColor;
  expect(groundNow()).toBe(ground);
  // The first image is taken from a list, as a single query would throw if more than one were
  // drawn.
  fireEvent(screen.UNSAFE_getAllByType(Image)[0]!, 'load');
  // The ground must outlast the loading: taken away at once, it would leave the photo fading in
  // over whatever lies behind.
  expect(groundNow()).toBe(ground);
});
