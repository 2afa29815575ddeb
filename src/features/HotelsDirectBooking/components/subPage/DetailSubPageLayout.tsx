import type { ReactNode, Ref } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  useAnimatedValue,
  View,
} from 'react-native';
import { popPage } from '@/app/navigation';
import type { FromHotelDetails } from '@/app/payloads';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import type { HeaderIcon } from '@/shared/ui/headerIcons';
import { useAppStore } from '@/store/hooks';
import { scrollHotelDetails } from './scrollHotelDetails';
import { ViewDealsBar } from './ViewDealsBar';

type DetailSubPageLayoutProps = FromHotelDetails & {
  titleText?: string;
  /** "Hotels_" and the page's name in events. */
  eventPrefix: string;
  backIcon?: HeaderIcon;
  /** Told how far the page is scrolled, in whole points, and whether that is its end. */
  scrollListener?: (position: number, isEndReached: boolean) => void;
  /** How near the end counts as the end, as a share of what can be scrolled. */
  onEndReachedThreshold?: number;
  scrollViewRef?: Ref<ScrollView>;
  /** Counted over the children that are drawn. */
  stickyHeaderIndices?: number[];
  contentContainerStyle?: ScrollViewProps['contentContainerStyle'];
  children: ReactNode;
};

/** The page's own title scrolls away between these offsets; the header's takes its place. */
const TITLE_LEAVES = [50, 70];
const CLEAR = 0.01;

const clearLineColor = {
  light: setOpacity(colors.colorWhite, CLEAR),
  dark: setOpacity(colors.lineDarkColor, CLEAR),
};

/** Whether a scrolled page has come to its end, or as near to it as the threshold says. */
export const isAtEnd = (
  { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
  threshold: number,
): boolean =>
  Math.round(contentOffset.y) >=
  Math.round((contentSize.height - layoutMeasurement.height) * (1 - threshold));

/**
 * The frame of the pages that the hotel details open for one of their sections. It joins the store of the details
 * and leads back to their deals.
 */
export const DetailSubPageLayout = ({
  titleText = '',
  eventPrefix,
  backIcon = 'back',
  HDScrollPosition,
  scrollListener,
  onEndReachedThreshold = 0,
  scrollViewRef,
  stickyHeaderIndices,
  contentContainerStyle,
  children,
}: DetailSubPageLayoutProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const store = useAppStore();
  const offset = useAnimatedValue(0);
  const fade = (outputRange: number[] | string[]) =>
    offset.interpolate({ inputRange: TITLE_LEAVES, outputRange, extrapolate: 'clamp' });

  const scrollToSeeRates = () => {
    popPage();
    logBackgroundEvent(`${eventPrefix}_FloatingActionBar_Tapped`, {});
    scrollHotelDetails(store.getState().hotelStatic, 'seeRates', HDScrollPosition);
  };

  return (
    <View style={styles.page}>
      <HeaderBar
        leftButton={{
          icon: backIcon,
          onPress: popPage,
          eventName: `${eventPrefix}_Navigation_BackToOverallDetails`,
        }}
        titleText={titleText}
        textOpacity={fade([0, 1])}
        bottomLine
        borderColor={fade([useLmrDynamicValue(clearLineColor), useLmrDynamicValue(colors.lineColor)])}
        theme={{ backgroundColor: 'transparent' }}
      />
      <ScrollView
        ref={scrollViewRef}
        style={styles.scroll}
        contentContainerStyle={contentContainerStyle}
        stickyHeaderIndices={stickyHeaderIndices}
        scrollIndicatorInsets={{ right: 1 }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: false,
          listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            scrollListener?.(
              Math.round(nativeEvent.contentOffset.y),
              isAtEnd(nativeEvent, onEndReachedThreshold),
            ),
        })}
      >
        {children}
      </ScrollView>
      <ViewDealsBar onPress={scrollToSeeRates} />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
  scroll: { flex: 1 },
});
