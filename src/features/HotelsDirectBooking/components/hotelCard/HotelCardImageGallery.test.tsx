/*
 * Renders the gallery and drives it with made-up touch, scroll, press and load events, then reads
 * back which photos are drawn and which callbacks and logs were called. The default row has two
 * photos and so three cells of 300: the scroll offsets are chosen against that width. Clearing the
 * mocks before each test lets the exact call lists hold.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, Image, ScrollView } from 'react-native';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { HotelCardImageGallery, type HotelCardImageGalleryProps } from './HotelCardImageGallery';

const onPress = jest.fn();
const onSwipe = jest.fn();
beforeEach(() => jest.clearAllMocks());

const show = (props: Partial<HotelCardImageGalleryProps> = {}) =>
  render(
    <HotelCardImageGallery
      urls={['one', 'two']}
      width={300}
      height={100}
      onPress={onPress}
      onSwipe={onSwipe}
      {...props}
    />,
  );

/**
 * The content is 900 wide and the window 300, so 600 is the furthest offset, a number that matters
 * once the row is measured from the right.
 */
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { x, y: 0 },
      contentSize: { width: 900, height: 100 },
      layoutMeasurement: { width: 300, height: 100 },
    },
  });

/**
 * Cells away from the view are plain empty views without an image, so this list shows what is
 * really drawn.
 */
const photos = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);

// Offset 600 is cell 2, and one page is kept on either side: cells 1 to 3, here 'two' to 'four'.
// The end cell stays empty.
test('draws the photos beside the visible one only for who leafs through them', () => {
  show({ urls: ['one', 'two', 'three', 'four'] });
  expect(photos()).toEqual(['one']);
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'touchStart');
  expect(photos()).toEqual(['one', 'two']);
  scrollTo(600);
  expect(photos()).toEqual(['two', 'three', 'four']);
});

// At 140 the nearest cell is still 0, as 140 + 150 is less than 300. Both 600 and 590 give cell 2,
// so the swipe is told once, and logged as page 3.
test('follows the pages, and tells the end cell from the photos', () => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  show();
  scrollTo(140);
  expect(onSwipe).not.toHaveBeenCalled();
  scrollTo(600);
  scrollTo(590);
  expect(onSwipe.mock.calls).toEqual([[2]]);
  expect(log.mock.calls).toEqual([['Hotels_DayView_ImageGallery_Scroll', { page: 3 }]]);

  fireEvent.press(screen.getByText('See all photos'));
  expect(onPress.mock.calls).toEqual([[true]]);
});

test('begins at the right where lines run from right to left', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  show();
  scrollTo(600);
  expect(onSwipe).not.toHaveBeenCalled();
  scrollTo(300);
  expect(onSwipe.mock.calls).toEqual([[1]]);
});

test.each([
  ['one photo', ['one']],
  ['no photo', []],
])('%s makes no row', (_, urls) => {
  show({ urls });
  expect(screen.UNSAFE_queryByType(ScrollView)).toBeNull();
  fireEvent.press(screen.UNSAFE_getByType(Image));
  expect(onPress.mock.calls).toEqual([[false]]);
});

// Only indexes 0 and 1 are measured. Without a touch a single photo is drawn, which the lookup by
// type needs, as it throws on several.
test.each([
  [0, true, 1],
  [1, true, 1],
  [2, true, 0],
  [0, false, 0],
])('card %d, measuring %s: %d load times', (index, needLogImageLoadedTime, times) => {
  const duration = jest.spyOn(HotelsActionEvents, 'logImageOptimizationDuration').mockReturnValue();
  show({ index, needLogImageLoadedTime });
  // Android loads it once more when the page comes back.
  for (const _ of ['first', 'again']) fireEvent(screen.UNSAFE_getByType(Image), 'load');
  expect(duration).toHaveBeenCalledTimes(times);
});
