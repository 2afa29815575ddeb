import {
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { isMotionReduced } from '@/shared/kit/motion';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { cellInView } from '../hotelCard/galleryCells';
import { offsetFromLeft, offsetFromStart } from '../page/offsetFromStart';

type PagedRowProps = {
  cellCount: number;
  /** Cells side by side. */
  itemsPerPage?: number;
  height: number;
  /** The row opens at the page that holds it. */
  initialCell?: number;
  /** When it changes, the row glides to the page that holds it. */
  leadingCell?: number;
  /** Another page came into view. Gets its first cell, or the last cell at the row's end. */
  onMove?: (cell: number) => void;
  renderCell: (cell: number, size: { width: number; height: number }) => ReactNode;
};

/**
 * Cells to be leafed through, a page of them as wide as the room that the row gets. When that changes, as it does when
 * the phone is turned, the row stays at its page. Only the cells near it are drawn.
 */
export const PagedRow = ({
  cellCount,
  itemsPerPage = 1,
  height,
  initialCell = 0,
  leadingCell,
  onMove,
  renderCell,
}: PagedRowProps) => {
  // Most rows are as wide as the window: those aren't drawn anew for their own width.
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const cellWidth = width / itemsPerPage;
  const rowWidth = cellCount * cellWidth;

  const scroll = useRef<ScrollView>(null);
  const [cell, setCell] = useState(initialCell);
  // Two reports of the same page may come before the next draw.
  const reported = useRef(initialCell);
  const leader = useRef(leadingCell);
  const pageOf = (index: number) => Math.floor(index / itemsPerPage);

  const offset = useRef(0);
  const offsetOfPage = (index: number) => Math.max(0, Math.min(pageOf(index) * width, rowWidth - width));
  const scrollToPageOf = useEffectEvent((index: number, animated: boolean) =>
    scroll.current?.scrollTo({ x: offsetFromLeft(offsetOfPage(index), rowWidth, width), animated }),
  );

  const glidingTo = useRef<number>(undefined);
  /** At another width its page lies elsewhere. Until the row is there, what it reports is no move of the traveller's. */
  const returningTo = useRef(initialCell > 0 ? initialCell : undefined);
  const noteReturn = () => {
    if (returningTo.current === undefined) return;
    // Phones round to their own pixels.
    if (Math.abs(offset.current - offsetOfPage(returningTo.current)) < 1) returningTo.current = undefined;
  };
  const returnHome = useEffectEvent(() => {
    if (returningTo.current !== undefined) scrollToPageOf(returningTo.current, false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the width sends it back
  useLayoutEffect(() => {
    returnHome();
    // Within a frame, Android scrolls before it lays out, and the row may end up elsewhere.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        returnHome();
        noteReturn();
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      returningTo.current = glidingTo.current ?? reported.current;
    };
  }, [width]);

  useEffect(() => {
    if (leadingCell !== undefined && leadingCell !== leader.current) {
      glidingTo.current = leadingCell;
      scrollToPageOf(leadingCell, !isMotionReduced());
    }
    leader.current = leadingCell;
  }, [leadingCell]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The room has changed already, and the cells are still as wide as before.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) >= 1) return;
    offset.current = offsetFromStart(nativeEvent);
    noteReturn();
    if (returningTo.current !== undefined) return;
    const next = cellInView(offset.current, { cellWidth, itemsPerPage, cellCount });
    if (glidingTo.current !== undefined && pageOf(next) === pageOf(glidingTo.current))
      glidingTo.current = undefined;
    // Pulled beyond its start, or without any width yet, the row has no cell in view.
    const hasCell = next >= 0;
    if (!hasCell || next === reported.current) return;
    reported.current = next;
    setCell(next);
    onMove?.(next);
  };

  const firstInView = Math.max(0, Math.min(pageOf(cell) * itemsPerPage, cellCount - itemsPerPage));
  // First what is in view, then the pages beside it.
  const beside = useDeferredValue(itemsPerPage, 0);
  const firstDrawn = Math.max(0, firstInView - beside);
  const endOfDrawn = Math.min(cellCount, firstInView + itemsPerPage + beside);
  const drawnCells = Array.from({ length: endOfDrawn - firstDrawn }, (_, place) => firstDrawn + place);

  return (
    <View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}
      style={[styles.row, { height }]}
    >
      <ScrollView
        ref={scroll}
        {...sidewaysRow}
        pagingEnabled
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          returningTo.current = undefined;
          glidingTo.current = undefined;
        }}
        onScroll={follow}
        contentContainerStyle={{ width: rowWidth, paddingStart: firstDrawn * cellWidth }}
      >
        {drawnCells.map(index => (
          <View key={index} style={{ width: cellWidth, height }}>
            {renderCell(index, { width: cellWidth, height })}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', overflow: 'hidden' },
});
