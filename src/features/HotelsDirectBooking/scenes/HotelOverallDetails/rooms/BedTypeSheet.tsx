import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { BedTypeFilterSheet } from '../../../components/rates/BedTypeFilterSheet';
import { offeredBedTypes } from './roomFilters';
import type { RoomChoice } from './useRoomChoice';

export interface BedTypeSheetHandle {
  open(height: number): void;
}

/**
 * Where bed types are chosen. They count only once they are confirmed: otherwise their chip would name beds that the
 * rooms below it lack. A press beside the sheet does nothing, or the choice would be lost.
 */
export const BedTypeSheet = ({ ref, choice }: { ref: Ref<BedTypeSheetHandle>; choice: RoomChoice }) => {
  const sheet = useRef<BottomSheetHandle>(null);
  const [height, setHeight] = useState(0);
  const [bedTypes, chooseBedTypes] = useState(choice.bedTypeSelected);
  const close = () => sheet.current?.snapTo(1);

  useImperativeHandle(ref, () => ({
    open: height => {
      setHeight(height);
      chooseBedTypes(choice.bedTypeSelected);
      sheet.current?.snapTo(0);
    },
  }));

  return (
    <BottomSheet ref={sheet} snapPoints={[height, 0]} dimsBackground>
      {/* Nothing until it is first opened. */}
      {height > 0 && (
        <BottomSheetFrame showCloseBtn={false}>
          <BedTypeFilterSheet
            bedTypes={offeredBedTypes(choice.roomFilters)}
            bedTypeSelected={bedTypes}
            getBedTypesSelected={chooseBedTypes}
            roomFilters={choice.roomFilters}
            sortFilter={place => {
              choice.getBedTypesSelected(bedTypes);
              choice.sortFilter(place);
            }}
            closeRoomTypeBottomSheet={close}
          />
        </BottomSheetFrame>
      )}
    </BottomSheet>
  );
};
