import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Dimensions, Platform } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { tokens } from '@/shared/kit/tokens';
import { headerBarHeight } from '@/shared/ui/commonStyles';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';

interface Filling {
  height: number;
  content: ReactNode;
}

/** The screen has one bottom sheet; whoever opens it also fills it. */
export const useSharedSheet = () => {
  const ref = useRef<BottomSheetHandle>(null);
  const [{ height, content }, fill] = useState<Filling>({ height: 0, content: null });
  const [operations] = useState(() => ({
    getRenderContent: (height: number, content: ReactNode) => fill({ height, content }),
    openBottomSheet: () => ref.current?.snapTo(0),
    closeBottomSheet: () => ref.current?.snapTo(1),
  }));
  // Kept, or every change of the screen would draw the closed sheet, too.
  const view = useMemo(
    () => (
      <BottomSheet ref={ref} snapPoints={[height, 0]} dimsBackground>
        {content}
      </BottomSheet>
    ),
    [height, content],
  );
  return { view, operations };
};

/** How high the sheet can be and leave the page's header free. */
export const highestSheet = () =>
  Dimensions.get('window').height -
  (Platform.OS === 'ios' ? getStatusBarHeight() : 0) -
  headerBarHeight -
  11.25 * tokens.spacingSm;

export type SheetOperations = ReturnType<typeof useSharedSheet>['operations'];
