import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { ScrollView as WebScrollView } from 'react-native-web';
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

export const ScrollView = settings.direction === 'rtl' ? RightToLeftScrollView : WebScrollView;
