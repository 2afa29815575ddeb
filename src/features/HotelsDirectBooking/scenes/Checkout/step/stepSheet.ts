import { useMemo, useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/shared/kit/BottomSheet';

export type SheetName = 'rateDetails' | 'priceBreakdown';

/** Each step has one bottom sheet for all that it explains. */
export interface StepSheet {
  /** Null while the sheet is closed, whoever closed it. */
  shown: SheetName | null;
  open(name: SheetName): void;
  close(): void;
}

interface Opening {
  content: SheetName | null;
  isOpen: boolean;
}

export const useStepSheet = () => {
  const ref = useRef<BottomSheetHandle>(null);
  const [{ content, isOpen }, setSheet] = useState<Opening>({ content: null, isOpen: false });
  const sheet = useMemo<StepSheet>(
    () => ({
      shown: isOpen ? content : null,
      open: name => {
        setSheet({ content: name, isOpen: true });
        ref.current?.snapTo(0);
      },
      close: () => ref.current?.snapTo(1),
    }),
    [content, isOpen],
  );
  return {
    ref,
    sheet,
    /** What was shown last, so that the sheet isn't empty while it closes. Null until it is first opened. */
    content,
    onSnap: (index: number) => setSheet(last => ({ ...last, isOpen: index === 0 })),
  };
};
