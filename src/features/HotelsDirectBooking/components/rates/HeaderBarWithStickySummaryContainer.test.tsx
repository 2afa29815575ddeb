/*
 * Mounts the header over a test store, calls its handle as a page would, and then draws the
 * content that it hands over, to see that the chosen rate is in it.
 */
import { render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/store/testing';
import { pricesOf, rateOf } from '@/testing/samples';
import {
  HeaderBarWithStickySummaryContainer,
  type StickySummaryHandle,
} from './HeaderBarWithStickySummaryContainer';

test('the header opens the page’s sheet and fills it with the chosen rate', () => {
  const store = createTestStore({
    hotelPrices: { prices: pricesOf([rateOf({ roomName: 'Classic double' })]) },
    selectedRoomRateIds: { partnerId: 'p', roomId: 'r', rateId: '1' },
  });
  const header = createRef<StickySummaryHandle>();
  // Both callbacks write to one list, so that the order of opening and filling is checked, too.
  const deeds: string[] = [];
  let content: ReactElement | undefined;
  render(
    <Provider store={store}>
      <HeaderBarWithStickySummaryContainer
        ref={header}
        leftButton={{ icon: 'back', onPress: () => undefined }}
        titleText="Your booking"
        openBottomSheet={() => deeds.push('opened')}
        getRenderContent={sheet => {
          deeds.push(`filled to ${sheet.height}`);
          content = sheet.content as ReactElement;
        }}
        closeBottomSheet={() => undefined}
      />
    </Provider>,
  );
  expect(screen.getByText('Your booking')).toBeTruthy();
  header.current!.openBottomSheet();
  expect(deeds).toEqual(['opened', 'filled to 90%']);
  // Drawn by itself, without the store's provider: the rate was already read from the store when
  // the handle was called. From here on, `screen` means this second rendering.
  render(content!);
  expect(screen.getByText('Classic double')).toBeTruthy();
});
