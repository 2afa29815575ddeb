/*
 * Draws a plain header bar and gives its page a handle, through `ref`, that opens the sheet with
 * the chosen rate. The sheet isn't drawn here: the handle reads the store, opens the page's sheet
 * and passes it a height and the content. Whatever isn't needed for that goes on to the bar
 * unchanged.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import type { SnapPoint } from '@/shared/kit/BottomSheet';
import { HeaderBar, type HeaderBarProps } from '@/shared/ui/HeaderBar';
import { useAppStore } from '@/store/hooks';
import { selectRoomTypes } from '@/store/selectors/prices';
import { getRoomMappingSelectedRate } from '@/store/selectors/rates';
import { RateDetailBottomSheet, rateDetailSheetHeight } from './rateDetails/RateDetailBottomSheet';

export interface StickySummaryHandle {
  /** Shows the chosen rate in the page's sheet. */
  openBottomSheet(): void;
}

export type HeaderBarWithStickySummaryProps = Pick<
  HeaderBarProps,
  'leftButton' | 'titleText' | 'showLock'
> & {
  ref?: Ref<StickySummaryHandle>;
  /** The page's sheet: opened first, then filled. */
  openBottomSheet: () => void;
  getRenderContent: (sheet: { height: SnapPoint; content: ReactNode }) => void;
  closeBottomSheet: () => void;
};

/** The header of pages that continue a booking. */
export const HeaderBarWithStickySummaryContainer = ({
  ref,
  openBottomSheet,
  getRenderContent,
  closeBottomSheet,
  ...bar
}: HeaderBarWithStickySummaryProps) => {
  // The store itself rather than a selector, so that changes of state don't draw the header anew;
  // the state is read when the handle is called.
  const store = useAppStore();
  // Without a list of dependencies the handle is made again after each render, and so calls the
  // latest callbacks.
  useImperativeHandle(ref, () => ({
    openBottomSheet: () => {
      const state = store.getState();
      openBottomSheet();
      // The props are taken from the state of this moment; a later choice shows only after another
      // call.
      getRenderContent({
        height: rateDetailSheetHeight,
        content: (
          <RateDetailBottomSheet
            selectedRate={getRoomMappingSelectedRate(state)}
            roomTypes={selectRoomTypes(state)}
            childrenAndExtraBed={state.hotelStatic?.hotel.childrenAndExtraBed}
            closeBottomSheet={closeBottomSheet}
          />
        ),
      });
    },
  }));
  return <HeaderBar {...bar} />;
};
