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

const RightToLeftScrollView = ({ onScroll, ...rest }: ScrollViewProps) => (
  <WebScrollView {...rest} onScroll={onScroll && ((event: ScrollEvent) => onScroll(asOnPhone(event)))} />
);

export const ScrollView = settings.direction === 'rtl' ? RightToLeftScrollView : WebScrollView;
