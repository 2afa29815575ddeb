import { Fragment, memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { BottomSheet, type BottomSheetHandle, type SnapPoint } from '@/shared/kit/BottomSheet';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { useLowWindow } from '@/shared/kit/useLowWindow';

export interface SheetContent {
  content: ReactNode;
  /** In points, or as a share of the window such as "50%", which follows the window when the phone turns. */
  height: SnapPoint;
  title: string;
  /** False where the content has buttons that close the sheet. */
  hasCloseButton?: boolean;
}

export interface ContentSheetHandle {
  open(sheet: SheetContent): void;
  close(): void;
}

/** On a phone held sideways, a smaller share would be filled by the sheet's title and its button. */
const SHARE_OF_LOW_WINDOW = '90%';

const closed: SheetContent & { opening: number } = { content: null, height: 0, title: '', opening: 0 };

type ContentSheetProps = {
  ref: Ref<ContentSheetHandle>;
  /** Whether a press beside the sheet closes it. */
  closesOutside?: boolean;
};

/**
 * A sheet for whatever its page has to explain: whoever opens it also fills it. Neither is drawn anew with the other.
 */
export const ContentSheet = memo(({ ref, closesOutside = true }: ContentSheetProps) => {
  const sheet = useRef<BottomSheetHandle>(null);
  const [{ content, height, title, hasCloseButton, opening }, fill] = useState(closed);
  const isLow = useLowWindow();
  const close = () => sheet.current?.snapTo(1);

  useImperativeHandle(ref, () => ({
    open: filling => {
      fill(last => ({ ...filling, opening: last.opening + 1 }));
      sheet.current?.snapTo(0);
    },
    close,
  }));

  return (
    <BottomSheet
      ref={sheet}
      snapPoints={[isLow && typeof height === 'string' ? SHARE_OF_LOW_WINDOW : height, 0]}
      dimsBackground
      onBackgroundPress={closesOutside ? close : undefined}
    >
      <BottomSheetFrame title={title} bottomSheetClose={close} showCloseBtn={hasCloseButton}>
        {/* Begins anew each time, at its top and with nothing unfolded. */}
        <Fragment key={opening}>{content}</Fragment>
      </BottomSheetFrame>
    </BottomSheet>
  );
});
