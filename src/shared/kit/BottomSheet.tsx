import {
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Keyboard,
  Platform,
  Pressable,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { topInset } from '../ui/SafeArea';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { HeadingsAround, useHeadings, useLedReader } from './leadReader';
import { type ListInSheet, SheetAroundList } from './listInSheet';
import { entrance, exit, isMotionReduced } from './motion';
import { useCoversPage } from './PageUnderSheet';
import { useBackButton } from './pageInFront';
import { heightsOf, nearestSnap, positionOf, type SnapPoint, within } from './snapPoints';
import { colors, tokens } from './tokens';
import { useMovingFinger } from './useMovingFinger';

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

interface Drag {
  start(): void;
  move(distance: number): void;
  end(distance: number, speed: number): void;
}

/** How far a finger may slip and still press, as in any list. */
const SLIP = 8;
/** Where a list lies under the finger, Android gives it the finger by then: the sheet could never be pulled down. */
const SLIP_ON_LIST = Platform.OS === 'android' ? 4 : SLIP;

const useVerticalDrag = (drag: Drag, mayStart: (distance: number) => boolean, isHandle = false) =>
  useMovingFinger(
    {
      mayStart: ({ dx, dy }) => Math.abs(dy) > Math.abs(dx) && mayStart(dy),
      start: drag.start,
      move: ({ dy }) => drag.move(dy),
      end: ({ dy, vy }) => drag.end(dy, vy),
    },
    { isFirst: true, takesTouch: isHandle },
  );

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

  const [snap, setSnap] = useState(initialSnap);
  const [isResting, setIsResting] = useState(true);
  const height = useAnimatedValue(heights[initialSnap]!);
  const ownPosition = useAnimatedValue(positionOf(heights[initialSnap]!, heights, initialSnap));
  const position = callersPosition ?? ownPosition;
  const opacity = useAnimatedValue(1);

  const currentHeight = heights[snap]!;
  const settledHeight = useRef(currentHeight);

  /** Fades in where the sheet is to stand, or out where it stands. */
  const fadeTo = (target: number) => {
    if (target > 0) height.setValue(target);
    // A sheet that was dragged and let go is only put back.
    if (target > 0 && target !== settledHeight.current) opacity.setValue(0);
    return { value: opacity, toValue: target > 0 ? 1 : 0 };
  };

  const moveTo = (index: number) => {
    const target = heights[index]!;
    setSnap(index);
    setIsResting(false);
    const motion = { ...(index === heights.length - 1 ? exit : entrance), useNativeDriver: true };
    // Two animations on their own: callers may set the position themselves, which ends only that one.
    Animated.timing(position, { ...motion, toValue: positionOf(target, heights, index) }).start();
    const { value, toValue } = isMotionReduced() ? fadeTo(target) : { value: height, toValue: target };
    Animated.timing(value, { ...motion, toValue }).start(({ finished }) => {
      if (!finished) return;
      height.setValue(target);
      opacity.setValue(1);
      setIsResting(true);
    });
  };

  const snapTo = (index: number) => {
    moveTo(index);
    if (index !== snap) onSnap?.(index);
  };
  useImperativeHandle(ref, () => ({ snapTo }));

  // The content may be replaced by a taller or lower one while the sheet is open, or just after it was told to open.
  useEffect(() => {
    if (settledHeight.current !== currentHeight) moveTo(snap);
    settledHeight.current = currentHeight;
  });

  const heightAtStart = useRef(0);
  const drag: Drag = {
    start: () => {
      heightAtStart.current = heights[snap]!;
      height.stopAnimation(value => {
        heightAtStart.current = value;
      });
    },
    move: distance => {
      const dragged = within(heights, heightAtStart.current - distance);
      height.setValue(dragged);
      position.setValue(positionOf(dragged, heights, snap));
    },
    end: (distance, speed) => snapTo(nearestSnap(heights, heightAtStart.current - distance, speed)),
  };
  const headerDrag = useVerticalDrag(drag, distance => Math.abs(distance) > SLIP, true);
  const list = useRef<ListInSheet | null>(null);
  const aroundList = useMemo(() => ({ isFullyOpen: snap === 0, list }), [snap]);
  const contentDrag = useVerticalDrag(drag, distance => {
    if (!list.current) return false;
    if (snap > 0) return Math.abs(distance) > SLIP;
    const { offset, isTouched } = list.current;
    return offset <= 0 && distance > (isTouched ? SLIP_ON_LIST : SLIP);
  });

  const isOpen = snap === 0 && tallest > 0;
  const isAway = isResting && currentHeight === 0;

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
          <View {...headerDrag} testID="sheet-handle">
            <View style={styles.strip}>
              <View style={styles.handle} />
            </View>
            {header}
          </View>
          <View style={styles.content} {...contentDrag} testID="sheet-content">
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
