import { type ComponentRef, createContext, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { Keyboard, ScrollView as WebScrollView } from 'react-native-web';
import { useLatest } from '@/shared/kit/useLatest';
import { mouseDrag, pageAfterDrag } from './mouseDrag';
import { settings } from './settings';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A row that begins at the right: phones still count from its left end, the browser downwards from its beginning. */
const asOnPhone = (event: ScrollEvent): ScrollEvent => {
  const { contentOffset, contentSize, layoutMeasurement, ...rest } = event.nativeEvent;
  const x = contentSize.width - layoutMeasurement.width + contentOffset.x;
  const nativeEvent = { ...rest, contentSize, layoutMeasurement, contentOffset: { x, y: contentOffset.y } };
  return { ...event, nativeEvent };
};

type ScrollHandle = ComponentRef<typeof WebScrollView>;
type Position = { x?: number; y?: number; animated?: boolean };

const RightToLeftScrollView = ({ ref, onScroll, ...rest }: ScrollViewProps & { ref?: Ref<ScrollHandle> }) => {
  const scroll = useRef<ScrollHandle>(null);
  useImperativeHandle(ref, () => {
    const handle = scroll.current!;
    const { scrollTo } = handle;
    const fromBeginning = (x: number) => {
      const { scrollWidth, clientWidth }: HTMLElement = handle.getScrollableNode();
      return x - (scrollWidth - clientWidth);
    };
    return Object.assign(handle, {
      scrollTo: ({ x = 0, ...others }: Position) => scrollTo({ ...others, x: fromBeginning(x) }),
    });
  }, []);
  return (
    <WebScrollView
      {...rest}
      ref={scroll}
      onScroll={onScroll && ((event: ScrollEvent) => onScroll(asOnPhone(event)))}
    />
  );
};

const PlainScrollView = settings.direction === 'rtl' ? RightToLeftScrollView : WebScrollView;

/**
 * From right to left, Safari moves a row that snaps on by a page whenever its content changes: a hotel's photos run
 * through to the last one. There, it comes to rest on a page by itself.
 */
const canSnap = settings.direction === 'ltr' || !navigator.vendor.startsWith('Apple');

const drags = ['wheel', 'touchmove', mouseDrag];

const listenToDrags = (area: HTMLElement, onDrag: () => void) => {
  for (const name of drags) area.addEventListener(name, onDrag, { passive: true });
  return () => {
    for (const name of drags) area.removeEventListener(name, onDrag);
  };
};

/** Phones let a row come to rest at certain places, and tell when it has. */
export const ScrollView = ({
  ref,
  keyboardDismissMode,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollHandle> }) => {
  const scroll = useRef<ScrollHandle>(null);
  const latest = useLatest(props);
  const isBroughtToPages = Boolean(props.pagingEnabled && !canSnap);
  const restsSomewhere = Boolean(props.onMomentumScrollEnd || props.snapToInterval || isBroughtToPages);
  useImperativeHandle(ref, () => scroll.current!, []);

  // The browser's own would also leave a field that the return key has just led to and scrolled into view.
  useEffect(() => {
    if (keyboardDismissMode !== 'on-drag') return;
    return listenToDrags(scroll.current!.getScrollableNode(), () => Keyboard.dismiss());
  }, [keyboardDismissMode]);

  useEffect(() => {
    if (!restsSomewhere) return;
    const row: HTMLElement = scroll.current!.getScrollableNode();
    let isHeld = false;
    let restedAt = row.scrollLeft;
    const rest = () => {
      const { snapToInterval, onScrollEndDrag, onMomentumScrollEnd } = latest.current;
      const inBrowser = {
        nativeEvent: {
          contentOffset: { x: row.scrollLeft, y: row.scrollTop },
          contentSize: { width: row.scrollWidth, height: row.scrollHeight },
          layoutMeasurement: { width: row.clientWidth, height: row.clientHeight },
        },
      } as ScrollEvent;
      const event = settings.direction === 'rtl' ? asOnPhone(inBrowser) : inBrowser;
      if (isHeld) onScrollEndDrag?.(event);
      isHeld = false;
      let left = row.scrollLeft;
      if (isBroughtToPages) left = pageAfterDrag(row, restedAt);
      else if (snapToInterval) left = Math.round(left / snapToInterval) * snapToInterval;
      // Another rest follows this one. The row's own `scrollTo` is that of phones.
      if (Math.abs(left - row.scrollLeft) > 1) return row.scroll({ left, behavior: 'smooth' });
      restedAt = left;
      onMomentumScrollEnd?.(event);
    };
    const stopListening = listenToDrags(row, () => {
      isHeld = true;
    });
    row.addEventListener('scrollend', rest);
    return () => {
      stopListening();
      row.removeEventListener('scrollend', rest);
    };
  }, [restsSomewhere, isBroughtToPages, latest]);

  // Browsers stop at what scrolls and holds no other stop: at a hotel's photos, once more after its card.
  return (
    <ScrollView.Context value={props.horizontal ? sideways : upright}>
      <PlainScrollView
        tabIndex={props.horizontal ? -1 : undefined}
        {...props}
        pagingEnabled={props.pagingEnabled && canSnap}
        ref={scroll}
      />
    </ScrollView.Context>
  );
};

const sideways = { horizontal: true };
const upright = { horizontal: false };
/** There a list finds out that what is around it scrolls the same way, and complains. */
ScrollView.Context = createContext<typeof upright | null>(null);
