/*
 * Opens the gallery page over a prepared store, and the carousel on its own, and checks them by
 * the position on show, such as 2/3. `open` supplies `journey` as the earlier state, with three
 * photos for the hotel and two for the booking, so the total also tells where the photos came
 * from. Events and closing are caught by spies on the host bridges.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import type { GalleryNavigation } from '@/app/payloads';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { galleryPageKey } from '@/platform/screenKeys';
import type { PrevState } from '@/store/rootReducer';
import { createInitialState } from '@/store/rootReducer';
import { openScreen } from '@/testing/openScreen';
import { ImageCarousel } from './ImageCarousel';

const photo = (dynamic: string) => ({ dynamic, category: 'House' });
const { hotelStatic, bookingDetailV2 } = createInitialState();
const journey = {
  hotelStatic: {
    ...hotelStatic,
    hotel: { gallery: { images: ['a', 'b', 'c'].map(photo), categories: [{ name: 'All' }] } },
  },
  bookingDetailV2: {
    ...bookingDetailV2,
    data: { ...bookingDetailV2.data, hotelInfo: { images: ['d', 'e'].map(photo) } },
  },
} as PrevState;

/**
 * `more` comes last, so a test can put its own `prevState` in place of `journey`.
 */
const open = (
  imageSource: GalleryNavigation['imageSource'],
  more: Partial<GalleryNavigation> & { prevState?: PrevState },
) => openScreen(galleryPageKey, { analyticsScreen: 'Opener', imageSource, prevState: journey, ...more });

test.each<[GalleryNavigation['imageSource'], Partial<GalleryNavigation>, string]>([
  ['hotelDetails', { initialRenderIndex: 1 }, '2/3'],
  ['bookingDetails', { initialRenderIndex: 1 }, '2/2'],
  ['hotelRoomMapping', { images: ['f', 'g', 'h', 'i'], initialRenderIndex: 3 }, '4/4'],
  ['hotelReviews', { images: ['f'] }, '1/1'],
])('%s opens at the chosen photo', async (source, more, position) => {
  await open(source, more);
  screen.getByText(position);
});

test('a category chosen before opens the gallery at its first photo', async () => {
  await open('hotelDetails', {
    initialRenderIndex: 1,
    prevState: { ...journey, selectedGalleryCategory: 'House' },
  });
  // All three photos are 'House', so the total stays 3 and only the index tells: 1/3, where the
  // one handed over would give 2/3.
  screen.getByText('1/3');
});

test.each<GalleryNavigation['imageSource']>(['hotelDetails', 'hotelRoomMapping'])(
  '%s: swipes and closing are reported under the opener’s name',
  async source => {
    const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
    const pop = jest.spyOn(NavigationBridge, 'pop');
    const { width } = Dimensions.get('window');
    await open(source, { images: ['f', 'g'] });
    // Whatever was logged while the page opened isn't counted.
    log.mockClear();
    // `GalleryFrame` scrolls too, so the photos are told apart by their paging.
    const photos = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.pagingEnabled)!;
    // One width along is the second photo.
    fireEvent.scroll(photos, {
      nativeEvent: { contentOffset: { x: width }, contentSize: {}, layoutMeasurement: { width } },
    });
    fireEvent.press(screen.getByLabelText('Close'));
    expect(log.mock.calls).toEqual([
      ['Hotels_Opener_ImageGallery_Swiped', {}],
      ['Hotels_Opener_ImageGallery_CloseTapped', {}],
    ]);
    expect(pop).toHaveBeenCalledTimes(1);
  },
);

test('another category of a carousel begins at its first photo', () => {
  const select = jest.fn();
  const carousel = (selectedCategory: string, imageUrls: string[]) => (
    <ImageCarousel
      imageUrls={imageUrls}
      initialRenderIndex={2}
      onSwipe={jest.fn()}
      categories={[{ name: 'Rooms' }, { name: 'Pool', displayName: 'To swim' }]}
      selectedCategory={selectedCategory}
      onGalleryFilterSelected={select}
    />
  );
  render(carousel('Rooms', ['a', 'b', 'c']));
  screen.getByText('3/3');
  // The selected category is pressed first and reports nothing; the other is reported by its
  // `name`, not by the 'To swim' on its button.
  fireEvent.press(screen.getByText('Rooms'));
  fireEvent.press(screen.getByText('To swim'));
  expect(select.mock.calls).toEqual([['Pool']]);
  // Stands in for a parent that answers the choice. The new `key` mounts the gallery afresh, and
  // the index, set to 0 at the press, turns 3/3 into 1/2.
  screen.rerender(carousel('Pool', ['d', 'e']));
  screen.getByText('1/2');
  screen.getByLabelText('1/2');
});
