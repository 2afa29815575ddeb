import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { BedTypeFilterSheet } from '../../../components/rates/BedTypeFilterSheet';
import { offeredBedTypes } from './roomFilters';
import type { RoomChoice } from './useRoomChoice';

export interface BedTypeSheetHandle {
  open(height: number): void;
}

/** Where bed types are chosen. A press beside it does nothing: the choice is to be confirmed or cleared. */
export const BedTypeSheet = ({ ref, choice }: { ref: Ref<BedTypeSheetHandle>; choice: RoomChoice }) => {
  const sheet = useRef<BottomSheetHandle>(null);
  const [height, setHeight] = useState(0);
  const close = () => sheet.current?.snapTo(1);

  useImperativeHandle(ref, () => ({
    open: height => {
      setHeight(height);
      sheet.current?.snapTo(0);
    },
  }));

  return (
    <BottomSheet ref={sheet} snapPoints={[height, 0]} dimsBackground>
      <BottomSheetFrame showCloseBtn={false}>
        <BedTypeFilterSheet
          {...choice}
          bedTypes={offeredBedTypes(choice.roomFilters)}
          closeRoomTypeBottomSheet={close}
        />
      </BottomSheetFrame>
    </BottomSheet>
  );
};
