/*
 * Renders the galleries and feeds them hand-made scroll, layout and press events, because the test
 * renderer neither lays out nor scrolls by itself. The helpers pick the paging rows, scroll them
 * and read back the addresses of the drawn pictures. The tests then compare these addresses, the
 * counter text and the calls of two shared mocks, which are cleared before each test so that
 * counts start from zero.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Dimensions, I18nManager, Image, ScrollView } from 'react-native';
import type { GalleryImage } from '@/store/model/hotel';
import { MediaGallery, OverallGallery, SimpleGallery } from '.';
import { entryWithCategory } from './galleryEntry';

const { width, scale } = Dimensions.get('window');
const onPress = jest.fn();
const onSwipe = jest.fn();
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

/**
 * Paging rows in tree order: the first holds the large photos, and in the media gallery the second
 * holds the thumbnails. Scroll views that don't page are left out.
 */
const rows = () => screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.pagingEnabled);

/** Scrolls a row whose pages are as wide as the window. */
const scrollTo = (x: number, contentWidth: number, row = rows()[0]!) =>
  fireEvent.scroll(row, {
    nativeEvent: {
      contentOffset: { x, y: 0 },
      contentSize: { width: contentWidth, height: 300 },
      layoutMeasurement: { width, height: 300 },
    },
  });

/**
 * One element per picture, in tree order, so a picture laid over another comes after it. A source
 * without an address gives undefined.
 */
const addresses = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);
const named = (count: number) => Array.from({ length: count }, (_, index) => `https://photos/${index + 1}`);

test('asks for photos in the window’s width', () => {
  render(<SimpleGallery urls={['http://photos/WxH/WxH', 'https://photos/done?url=1']} />);
  // Only the first WxH is replaced, with the width in pixels and a height of 0: 400 points at
  // scale 2 would give 800x0. The plain http address also becomes https.
  expect(addresses()).toEqual([`https://photos/${width * scale}x0/WxH`, 'https://photos/done?url=1']);
});

test('a turned phone lays a finer photo over the one on show, but over no thumbnail', () => {
  const [small, large] = [width, 2 * width].map(points => `https://photos/${points * scale}x0`);
  const window = Dimensions.get('window');
  const turn = (next: number) =>
    act(() => Dimensions.set({ window: { ...window, width: next }, screen: window }));
  render(<SimpleGallery urls={['https://photos/WxH']} />);
  turn(2 * width);
  // The photo already on show stays beneath while the finer one lies over it.
  expect(addresses()).toEqual([small, large]);
  turn(width);
  expect(addresses()).toEqual([small]);
  // With two photos to a page these are thumbnails, which keep their one picture however wide the
  // window gets.
  render(<SimpleGallery urls={['https://photos/WxH', 'https://photos/WxH']} itemsPerPage={2} />);
  turn(2 * width);
  expect(addresses()).toEqual([small, small]);
  // Dimensions is shared by the whole file, and later tests count on the width read at the top.
  turn(width);
});

test('follows the photos, names the partner and reports a press on the one in view', () => {
  render(<SimpleGallery urls={named(3)} photoPartners={['', 'Agoda']} onPress={onPress} onSwipe={onSwipe} />);
  expect(screen.queryByText('Agoda')).toBeNull();
  // The nearest page counts: 0.4 of a page is still photo 0, while 0.6 is already photo 1.
  // Arriving at the full page then reports nothing new.
  scrollTo(0.4 * width, 3 * width);
  expect(onSwipe).not.toHaveBeenCalled();
  scrollTo(0.6 * width, 3 * width);
  scrollTo(width, 3 * width);
  expect(onSwipe.mock.calls).toEqual([[1]]);
  screen.getByText('2/3');
  screen.getByText('Agoda');
  expect(screen.getAllByRole('button')).toHaveLength(1);
  // The label counts from 1 and the callback from 0, so 2/3 is reported as 1.
  fireEvent.press(screen.getByLabelText('See all photos, 2/3'));
  expect(onPress.mock.calls).toEqual([[1]]);
});

// Both rows aim at the same offset. From left to right photo 4 lies at 4 * 400 = 1600; from right
// to left the order is mirrored, so photo 0 lies at (5 - 1 - 0) * 400 = 1600.
test.each([
  ['left to right', false, 4, 800],
  ['right to left', true, 0, 0],
])('%s: keeps its photo when the phone is turned', (_, isRTL, selectedIndex, onTheWay) => {
  jest.useFakeTimers();
  jest.replaceProperty(I18nManager, 'isRTL', isRTL);
  const scroll = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
  render(<SimpleGallery urls={named(5)} onSwipe={onSwipe} selectedIndex={selectedIndex} />);
  // The layout handler sits two levels above the scroll view, so this line depends on how the
  // gallery nests its views.
  const room = rows()[0]!.parent!.parent!;
  fireEvent(room, 'layout', { nativeEvent: { layout: { width: 400 } } });
  const place = { x: 4 * 400, animated: false };
  expect(scroll).toHaveBeenLastCalledWith(place);
  const report = (x: number) =>
    fireEvent.scroll(rows()[0]!, {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 2000 },
        layoutMeasurement: { width: 400 },
      },
    });
  // An offset from before the row has arrived. Taken at its word it would mean photo 2 from left
  // to right, or photo 4 from right to left, and the chosen photo would be lost.
  report(onTheWay);
  expect(onSwipe).not.toHaveBeenCalled();
  screen.getByText(`${selectedIndex + 1}/5`);

  // Android lays out only now.
  scroll.mockClear();
  // The same scroll is repeated once within these 100 ms, for a row that could not yet follow the
  // first one.
  act(() => jest.advanceTimersByTime(100));
  expect(scroll.mock.calls).toEqual([[place]]);
  // In its own pixels.
  report(1599.6);
  // 1599.6 is near enough to 1600 to count as the place aimed at, so it is no swipe.
  expect(onSwipe).not.toHaveBeenCalled();
  // From here on offsets count again: 1200 is one page away from 1600 in both directions of
  // reading.
  report(1200);
  expect(onSwipe).toHaveBeenCalledTimes(1);
});

test('begins at the right where lines run from right to left', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  render(<SimpleGallery urls={named(3)} onSwipe={onSwipe} />);
  // The first photo is at the far right, at (3 - 1) * width, so this offset reports nothing and
  // the next one reports photo 1.
  scrollTo(2 * width, 3 * width);
  scrollTo(width, 3 * width);
  expect(onSwipe.mock.calls).toEqual([[1]]);
});

test.each([
  ['no photo', [], 1, 1],
  ['one photo', ['one'], 1, 1],
  ['a strip without photos', [], 5, 0],
  ['a strip of one photo', ['one'], 5, 0],
])('%s: nothing to leaf through', (_, urls, itemsPerPage, pictures) => {
  render(<SimpleGallery urls={urls} itemsPerPage={itemsPerPage} photoPartners={['Agoda']} />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(pictures);
  // The slash stands for the counter. Neither it nor the partner's name appears, even where there
  // is one photo.
  expect(screen.queryByText(/\/|Agoda/)).toBeNull();
});

test('an entry may bring the category of its photo', () => {
  const address = 'https://photos/a?size=1&b=2';
  // The address has an ampersand of its own, which must survive being packed into the entry and
  // read back.
  const video = entryWithCategory(address, 'Video');
  render(<SimpleGallery urls={[entryWithCategory(address, '')]} />);
  expect(addresses()).toEqual([address]);
  // The mark over a video is a picture too, but its source has no uri.
  const playMark = undefined;
  render(<SimpleGallery urls={[video]} />);
  expect(addresses()).toEqual([address, playMark]);
});

test('a photo without its address has a picture that says so', () => {
  render(<SimpleGallery urls={['', entryWithCategory('', 'Rooms')]} />);
  expect(addresses()).toEqual([undefined, undefined]);
});

const image = (dynamic: string, category: string, more: Partial<GalleryImage> = {}): GalleryImage => ({
  dynamic,
  category,
  ...more,
});

test('a traveller’s photo says so, and in the main view also how they travelled', () => {
  const photo = image('a', 'Traveller', { guest_type: 'solo', travel_type_info: 'Travelled alone' });
  // Outside the main view the category is shown even though the photo brings a travel text.
  render(<OverallGallery images={[photo]} />);
  screen.getByText('Traveller');
  render(<OverallGallery images={[photo]} className="mainGallery" />);
  screen.getByText('Travelled alone');
  render(<OverallGallery images={[image('a', 'Traveller')]} className="mainGallery" />);
  screen.getByText('Traveller');
});

describe('the media gallery', () => {
  // Twelve photos, five thumbnails to a page: indexes 0 to 4 are on the first page, 5 to 9 on the
  // second. Those of Rooms have no thumbnail of their own.
  const items = [
    ...named(10).map(address => image(address, 'House', { thumbnail: `${address}-small` })),
    image('https://photos/11', 'Rooms'),
    image('https://photos/12', 'Rooms'),
  ];
  // All narrows nothing, Rooms is shown under its display name, and no photo belongs to Pool.
  const categories = [{ name: 'All' }, { name: 'Rooms', displayName: 'Where you sleep' }, { name: 'Pool' }];
  const swipeTo = (index: number, of = 12) => scrollTo(index * width, of * width);
  const thumbnails = () => within(rows()[1]!);

  test('thumbnails go along page by page, and lead to their photo', () => {
    const scroll = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
    render(<MediaGallery items={items} categories={categories} onSwipe={onSwipe} />);
    // Forgets scrolls made while mounting, so that only those caused by swipes are counted.
    scroll.mockClear();
    for (const index of [1, 2, 3, 4]) swipeTo(index);
    expect(scroll).not.toHaveBeenCalled();
    swipeTo(5);
    expect(scroll.mock.calls).toEqual([[{ x: width, animated: true }]]);
    swipeTo(4);
    expect(scroll).toHaveBeenLastCalledWith({ x: 0, animated: true });
    // Five swipes forward and one back. The press on a thumbnail below must not add a seventh.
    expect(onSwipe).toHaveBeenCalledTimes(6);

    fireEvent.press(thumbnails().getByLabelText('1/12'));
    screen.getByText('1/12');
    expect(addresses()).toContain('https://photos/1');
    expect(onSwipe).toHaveBeenCalledTimes(6);
  });

  test('thumbnails go along again after a press on one of an earlier page', () => {
    const scroll = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
    render(<MediaGallery items={items} />);
    swipeTo(5);
    // By hand.
    scrollTo(0, (12 / 5) * width, rows()[1]);
    // The strip was moved back by hand, so photo 3 is pressed on the first page although the strip
    // was last sent to the second.
    fireEvent.press(thumbnails().getByLabelText('4/12'));
    scroll.mockClear();
    for (const index of [3, 4]) swipeTo(index);
    expect(scroll).not.toHaveBeenCalled();
    // Would bring no scroll if the strip still took itself to be on the second page.
    swipeTo(5);
    expect(scroll.mock.calls).toEqual([[{ x: width, animated: true }]]);
  });

  test('a category narrows both views', () => {
    render(<MediaGallery items={items} categories={categories} initialItemIndex={7} />);
    screen.getByText('8/12');
    fireEvent.press(screen.getByText('Where you sleep'));
    // A new category starts at its first photo instead of keeping index 7, which the shorter list
    // doesn't have.
    screen.getByText('1/2');
    expect(thumbnails().getAllByLabelText(/\/2/)).toHaveLength(2);
    fireEvent.press(screen.getByText('Pool'));
    expect(screen.queryByText(/\//)).toBeNull();
    fireEvent.press(screen.getByText('All'));
    screen.getByText('1/12');
  });
});
