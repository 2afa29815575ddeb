import { memo, useEffect, useMemo, useRef } from 'react';
import { Animated, Platform, type ScrollView, StyleSheet, useAnimatedValue, View } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { tokens } from '@/shared/kit/tokens';
import { setHotelScrollRef } from '@/store/actions/hotel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHotelImagesGallery } from '@/store/selectors/hotelContent';
import { OverallGallery } from '../../../components/galleries/OverallGallery';
import type { DetailsOperations } from '../detailsOperations';
import { HotelOverallDetailsBody } from '../HotelOverallDetailsBody';
import { GALLERY_HEIGHT } from './galleryHeight';
import type { PageScroll } from './pageScroll';

const isIos = Platform.OS === 'ios';

type DetailsScrollViewProps = { scroll: PageScroll; operations: DetailsOperations };

/** The photos, and the sections below them. */
export const DetailsScrollView = memo(({ scroll, operations }: DetailsScrollViewProps) => {
  const dispatch = useAppDispatch();
  const images = useAppSelector(getHotelImagesGallery);
  const shade = useLmrDynamicValue(headerShade);
  const view = useRef<ScrollView>(null);
  useEffect(() => {
    dispatch(setHotelScrollRef(view.current));
  }, [dispatch]);

  const offset = useAnimatedValue(0);
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
        listener: scroll.onScroll,
      }),
    [offset, scroll],
  );

  return (
    <Animated.ScrollView
      ref={view}
      testID="HotelsOverallDetail_ScrollView"
      scrollEventThrottle={16}
      // iOS can draw the bar in the middle of the page otherwise.
      scrollIndicatorInsets={{ right: 1 }}
      onScroll={onScroll}
      onContentSizeChange={scroll.measure}
      // Keeps the part in view where it is when something above it loads.
      maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
    >
      <View ref={scroll.setStart} collapsable={false}>
        <OverallGallery
          images={images}
          height={GALLERY_HEIGHT}
          resizeMode="cover"
          countLabelBottom={tokens.spacingXxl + tokens.spacingSm}
          countLabelRightMargin={tokens.spacingBase}
          onPress={operations.goToGallery}
        >
          <Animated.View
            style={[styles.shade, { transform: [{ translateY: offset.interpolate(stayInView) }] }]}
          >
            <GradientView colors={shade} style={StyleSheet.absoluteFill} />
          </Animated.View>
        </OverallGallery>
      </View>
      <HotelOverallDetailsBody operations={operations} />
    </Animated.ScrollView>
  );
});

const fading = (rgb: string) => [`rgba(${rgb},0.86)`, `rgba(${rgb},0)`];
/**
 * Behind the header's white icons, however far the photo below them is scrolled. On iPhones the icons have circles, and
 * it only lies under the clock, which is dark in the light appearance.
 */
const headerShade = { light: fading(isIos ? '255,255,255' : '0,0,0'), dark: fading('0,0,0') };
const stayInView: Animated.InterpolationConfigType = {
  inputRange: [0, GALLERY_HEIGHT],
  outputRange: [0, GALLERY_HEIGHT],
  extrapolate: 'clamp',
};

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: (isIos ? 2.5 : 4) * tokens.spacingXxl,
  },
});
