/*
 * Holds the screen's one bottom sheet: an opener hands over height and content, which become state
 * for the screen to render, and moves the sheet through the ref.
 */
import { type ReactNode, useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/shared/kit/BottomSheet';

interface Filling {
  height: number;
  content: ReactNode;
}

/** The screen has one bottom sheet; whoever opens it also fills it. */
export const useSharedSheet = () => {
  const ref = useRef<BottomSheetHandle>(null);
  const [filling, fill] = useState<Filling>({ height: 0, content: null });
  // Made once, so that the operations keep their identity between renders; before the sheet is
  // mounted, opening and closing do nothing.
  const [operations] = useState(() => ({
    getRenderContent: (height: number, content: ReactNode) => fill({ height, content }),
    openBottomSheet: () => ref.current?.snapTo(0),
    closeBottomSheet: () => ref.current?.snapTo(1),
  }));
  return { ref, ...filling, operations };
};

export type SheetOperations = ReturnType<typeof useSharedSheet>['operations'];
