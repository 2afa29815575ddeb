import { type ReactNode, type Ref, useDeferredValue, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { topInset } from '../ui/SafeArea';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { HeadingsAround, useHeadings, useLedReader } from './leadReader';
import { isPull, SheetAroundList, useSheetAroundList } from './listInSheet';
import { useCoversPage } from './PageUnderSheet';
import { useBackButton } from './pageInFront';
import { heightsOf, type SnapPoint } from './snapPoints';
import { colors, tokens } from './tokens';
import { useMovingFinger } from './useMovingFinger';
import { useSheetMotion } from './useSheetMotion';

export type { SnapPoint } from './snapPoints';

export interface BottomSheetHandle {
  snapTo(index: number): void;
}

type BottomSheetProps = {
  ref?: Ref<BottomSheetHandle>;
  /** How far the sheet reaches up, the tallest first: `[height, 0]` is a sheet that opens and closes. */
  snapPoints: readonly SnapPoint[];
  /** Index of the snap point to begin at; the lowest unless given. */
  initialSnap?: number;
  /** Follows the sheet: 0 at the first snap point, 1 at the last. */
  position?: Animated.Value;
  /** Stands below the handle and drags the sheet like it. */
  header?: ReactNode;
  /** A list among it takes its properties from `useListInSheet`. */
  children?: ReactNode;
  /**
   * Darkens what lies behind the open sheet and keeps touches from it; `PageUnderSheet` keeps screen readers from it,
   * too. The device's back button closes the sheet.
   */
  dimsBackground?: boolean;
  onBackgroundPress?: () => void;
  /** Told where the sheet goes, whoever moved it. */
  onSnap?: (index: number) => void;
};

/** Android measures no safe area for what has no height of its own. */
const LEAST_HEIGHT = 1;

/** A panel that rises from the bottom of its parent. One component serves every screen. */
export const BottomSheet = ({
  ref,
  snapPoints,
  initialSnap = snapPoints.length - 1,
  position: callersPosition,
  header,
  children,
  dimsBackground = false,
  onBackgroundPress,
  onSnap,
}: BottomSheetProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [frameHeight, setFrameHeight] = useState(Number.POSITIVE_INFINITY);
  const [unsafeEdge, setUnsafeEdge] = useState(0);
  const heights = heightsOf(snapPoints, useWindowDimensions().height).map(wanted =>
    wanted > 0 ? Math.min(wanted + unsafeEdge, frameHeight - topInset) : 0,
  );
  const tallest = heights[0]!;

  const { snap, snapTo, isAway, height, position, opacity, followFinger } = useSheetMotion({
    heights,
    initialSnap,
    position: callersPosition,
    onSnap,
  });
  useImperativeHandle(ref, () => ({ snapTo }));
  const { aroundList, pullsSheet } = useSheetAroundList(snap === 0);
  const handleFinger = useMovingFinger(
    { ...followFinger, mayStart: isPull },
    { isFirst: true, takesTouch: true },
  );
  const contentFinger = useMovingFinger({ ...followFinger, mayStart: pullsSheet }, { isFirst: true });

  const isOpen = snap === 0 && tallest > 0;
  const blocksPage = dimsBackground && isOpen;
  const close = () => {
    snapTo(heights.length - 1);
    return true;
  };
  useBackButton(close, blocksPage);
  useCoversPage(blocksPage);
  useEffect(() => {
    // On phones a press leaves it open: it would hide the sheet.
    if (blocksPage) Keyboard.dismiss();
  }, [blocksPage]);
  const headings = useHeadings();
  useLedReader(blocksPage, headings.first);

  // A closed sheet is drawn after its page. It can be told to open before that, and is then drawn at once.
  const canBeDrawn = useDeferredValue(true, false);
  if (isAway && !canBeDrawn) return null;

  return (
    <View
      style={styles.frame}
      pointerEvents="box-none"
      testID="sheet-frame"
      onLayout={({ nativeEvent }) => setFrameHeight(nativeEvent.layout.height)}
    >
      <SafeAreaView
        edges={['bottom']}
        style={styles.unsafeEdge}
        pointerEvents="none"
        onLayout={({ nativeEvent: { layout } }) =>
          setUnsafeEdge(layout.height > LEAST_HEIGHT ? layout.height : 0)
        }
      />
      {dimsBackground && (
        <Animated.View
          style={[
            styles.scrim,
            { opacity: position.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] }) },
          ]}
          pointerEvents={isOpen ? 'auto' : 'none'}
        >
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={onBackgroundPress}
            accessible={false}
            tabIndex={-1}
            testID="sheet-background"
          />
        </Animated.View>
      )}
      <Animated.View
        style={[
          styles.sheet,
          { height: tallest, opacity, transform: [{ translateY: Animated.subtract(tallest, height) }] },
          { paddingBottom: unsafeEdge },
          isAway && styles.away,
        ]}
        accessibilityViewIsModal={blocksPage}
        testID="sheet"
        onAccessibilityEscape={blocksPage ? close : undefined}
      >
        <HeadingsAround value={headings}>
          <View {...handleFinger} testID="sheet-handle">
            <View style={styles.strip}>
              <View style={styles.handle} />
            </View>
            {header}
          </View>
          <View style={styles.content} {...contentFinger} testID="sheet-content">
            <SheetAroundList value={aroundList}>{children}</SheetAroundList>
          </View>
        </HeadingsAround>
        <View style={[styles.ground, { top: tallest }]} />
      </Animated.View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  frame: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, overflow: 'hidden' },
  /** As high as the device's own bar, where the sheet reaches down to it. */
  unsafeEdge: { position: 'absolute', bottom: 0, start: 0, end: 0, minHeight: LEAST_HEIGHT },
  scrim: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    backgroundColor: { light: colors.colorBlackTint02, dark: colors.colorBlack },
  },
  sheet: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    backgroundColor: colors.backgroundTertiaryColor,
    borderTopStartRadius: tokens.borderRadiusMd,
    borderTopEndRadius: tokens.borderRadiusMd,
    boxShadow: { light: '0px -2px 16px rgba(12,40,48,0.12)', dark: 'none' },
  },
  /** Closed, the content keeps its state but can't be reached by touch, keyboard or screen reader. */
  away: { display: 'none' },
  strip: { height: 5 * tokens.spacingSm, alignItems: 'center', justifyContent: 'center' },
  handle: {
    width: tokens.spacingXxl,
    height: tokens.spacingSm,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint05 },
  },
  content: { flex: 1 },
  /** Covers the gap below a sheet that is just giving way to a lower one. */
  ground: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: 1000,
    backgroundColor: colors.backgroundTertiaryColor,
  },
});
