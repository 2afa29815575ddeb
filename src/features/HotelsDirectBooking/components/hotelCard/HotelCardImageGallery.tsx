import { isEqual } from 'es-toolkit/predicate/isEqual';
import { memo, useRef, useState } from 'react';
import {
  type ImageProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { setOpacity } from '@/shared/kit/appearance';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { useOwnSidewaysDrags } from '@/shared/kit/sidewaysDrag';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, photoShade, photoTextShadow, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import type { PLACEMENT_TYPEENUM } from '@/store/constants';
import { offsetFromStart } from '../page/offsetFromStart';
import { cellInView, type GalleryCell, galleryCells } from './galleryCells';
import { ImageCountDots } from './ImageCountDots';

export type HotelCardImageGalleryProps = {
  /** Ready addresses, in display order. */
  urls?: readonly string[];
  width: number;
  height?: number;
  /** Cells side by side. */
  itemsPerPage?: number;
  showImageCount?: boolean;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageProps['resizeMode'];
  /** Gets whether the end cell was pressed, which promises more photos. */
  onPress?: (isEndEntry: boolean) => void;
  /** A finger came down on a photo, or left it. */
  onPressedChange?: (isPressed: boolean) => void;
  onSwipe?: (index: number) => void;
  onImageLoaded?: () => void;
  /** Reports how long the photos of the first cards take. */
  needLogImageLoadedTime?: boolean;
  /** Place of the card in its list. */
  index?: number;
  trafficSource?: string;
  impressionId?: string;
  placementType?: (typeof PLACEMENT_TYPEENUM)[keyof typeof PLACEMENT_TYPEENUM];
};

/** Only the first cards are in view from the start, so only their times say how long a traveller waits. */
const MEASURED_CARDS = 2;

/** The shade has its full depth where the name stands, and leaves the upper part of the photo bright. */
const SHADE_LOCATIONS = [0.3, 0.75];

type PhotoProps = {
  address: string | undefined;
  size: { width: number; height: number };
  resizeMode: ImageProps['resizeMode'];
  isShaded?: boolean;
  onLoaded: (milliseconds: number) => void;
};

const Photo = ({ address, size, resizeMode, isShaded = true, onLoaded }: PhotoProps) => {
  const [shownAt] = useState(Date.now);
  const hasLoaded = useRef(false);
  /** Android loads a photo anew, and says so, whenever its page comes back. */
  const reportFirst = () => {
    if (!hasLoaded.current) onLoaded(Date.now() - shownAt);
    hasLoaded.current = true;
  };
  return (
    <>
      <LoadingImage
        image={address}
        style={size}
        resizeMode={resizeMode}
        onImageLoaded={address ? reportFirst : undefined}
      />
      {isShaded && <GradientView colors={photoShade} locations={SHADE_LOCATIONS} style={styles.cover} />}
    </>
  );
};

/** The photos of a hotel card, to be leafed through. Their number and size are settled when the card appears. */
const Gallery = ({
  urls = [],
  width,
  height = 300,
  itemsPerPage = 1,
  showImageCount = true,
  style,
  resizeMode,
  onPress,
  onPressedChange,
  onSwipe,
  onImageLoaded,
  needLogImageLoadedTime = false,
  index = 0,
  trafficSource,
  impressionId,
  placementType = 'UNSET_HOTEL_IMAGE_PLACEMENT_TYPE',
}: HotelCardImageGalleryProps) => {
  const [cells] = useState(() => galleryCells(urls));
  const [cellSize] = useState({ width: width / itemsPerPage, height });
  const [current, setCurrent] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const ownDrags = useOwnSidewaysDrags();

  const reportLoaded = (milliseconds: number) => {
    if (needLogImageLoadedTime && index < MEASURED_CARDS) {
      HotelsActionEvents.logImageOptimizationDuration(
        trafficSource,
        impressionId,
        milliseconds,
        placementType,
      );
    }
    onImageLoaded?.();
  };

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIsTouched(true);
    const row = { cellWidth: cellSize.width, itemsPerPage, cellCount: cells.length };
    const next = cellInView(offsetFromStart(nativeEvent), row);
    if (next < 0 || next === current) return;
    onSwipe?.(next);
    setCurrent(next);
    reporterOf(hotelDayViewPageKey).log('ImageGallery_Scroll', { page: next + 1 });
  };

  /** The card around the photos speaks for them, and answers presses as a whole. */
  const partOfCard = {
    accessible: false,
    accessibilityRole: 'none',
    tabIndex: -1,
    activeOpacity: 1,
    onPressIn: () => onPressedChange?.(true),
    onPressOut: () => onPressedChange?.(false),
  } as const;

  /** Most cards are never leafed through: until the first touch, empty room stands for the cells out of view. */
  const drawnCells = isTouched ? cells : cells.slice(0, itemsPerPage);
  const roomBehind = (cells.length - drawnCells.length) * cellSize.width;

  const isNearView = (cell: number) => cell >= current - itemsPerPage && cell < current + 2 * itemsPerPage;

  const renderCell = ({ address, isEnd }: GalleryCell, cell: number) =>
    isNearView(cell) ? (
      <LmrTouchable
        key={cell}
        {...partOfCard}
        onPress={() => onPress?.(isEnd)}
        style={[cellSize, itemsPerPage > 1 && styles.framed]}
      >
        <Photo
          address={address}
          size={cellSize}
          resizeMode={resizeMode}
          isShaded={!isEnd}
          onLoaded={reportLoaded}
        />
        {isEnd && (
          <View style={[styles.cover, styles.end]}>
            <LmrText weight="emphasized" style={styles.endLabel}>
              {translate('Search_image_label')}
            </LmrText>
          </View>
        )}
      </LmrTouchable>
    ) : (
      <View key={cell} style={cellSize} />
    );

  if (cells.length === 0) {
    return (
      <LmrTouchable
        {...partOfCard}
        onPress={() => onPress?.(false)}
        style={[styles.box, { width, height }, style]}
      >
        <Photo
          address={urls[0]}
          size={{ width, height }}
          resizeMode={urls[0] ? resizeMode : 'cover'}
          onLoaded={reportLoaded}
        />
      </LmrTouchable>
    );
  }
  return (
    <View {...ownDrags} style={[styles.box, { width, height }, style]}>
      <ScrollView
        {...sidewaysRow}
        pagingEnabled
        bounces={false}
        scrollEventThrottle={32}
        onTouchStart={() => setIsTouched(true)}
        onScroll={followScroll}
      >
        {drawnCells.map(renderCell)}
        {roomBehind > 0 && <View style={{ width: roomBehind }} />}
      </ScrollView>
      {showImageCount && (
        <ImageCountDots totalItems={cells.length} currentItem={current} style={styles.dots} />
      )}
    </View>
  );
};

/** Compared by value: a new price on the card is no reason to draw its photos again. */
export const HotelCardImageGallery = memo(Gallery, isEqual);

const FRAME = 3;

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  cover: StyleSheet.absoluteFill,
  framed: { borderWidth: FRAME, borderColor: colors.colorBlack },
  end: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: setOpacity(colors.colorZephGray, 0.5),
  },
  endLabel: { color: colors.colorWhite, ...photoTextShadow },
  dots: { position: 'absolute', top: tokens.spacingBase, start: 0, end: 0 },
});
