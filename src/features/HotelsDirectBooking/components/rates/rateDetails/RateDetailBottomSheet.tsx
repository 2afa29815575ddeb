import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { translate } from '@/shared/translations/translate';
import type { ChildrenAndExtraBed as ChildrenAndExtraBedContent } from '@/store/model/hotel';
import type { Rate, RoomType } from '@/store/model/prices';
import { ChildrenAndExtraBed } from './ChildrenAndExtraBed';
import { RateDetails } from './RateDetails';
import { SheetScrollView } from './SheetScrollView';

export const rateDetailSheetHeight = '90%';

type RateDetailBottomSheetProps = {
  /** Missing before a choice, and after newer prices that lack the rate. */
  selectedRate?: Rate | null;
  /** The rate's own room is looked for among them. */
  roomTypes: RoomType[];
  childrenAndExtraBed?: ChildrenAndExtraBedContent;
  closeBottomSheet: () => void;
  policyChanged?: string;
};

/** The content of a sheet about the rate that is being booked. */
export const RateDetailBottomSheet = ({
  selectedRate,
  roomTypes,
  childrenAndExtraBed,
  closeBottomSheet,
  policyChanged,
}: RateDetailBottomSheetProps) => (
  <BottomSheetFrame title={translate('hdb_title_rateDetails')} bottomSheetClose={closeBottomSheet}>
    {selectedRate ? (
      <RateDetails
        rate={selectedRate}
        roomType={roomTypes.find(({ id }) => id === selectedRate.roomId)}
        childrenAndExtraBed={childrenAndExtraBed}
        policyChanged={policyChanged}
      />
    ) : (
      !!childrenAndExtraBed?.content?.length && (
        <SheetScrollView>
          <ChildrenAndExtraBed childrenAndExtraBed={childrenAndExtraBed} />
        </SheetScrollView>
      )
    )}
  </BottomSheetFrame>
);
