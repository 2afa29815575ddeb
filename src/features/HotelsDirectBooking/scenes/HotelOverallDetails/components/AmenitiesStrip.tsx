import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, ScrollView, View } from 'react-native';
import type { HotelAmenitiesNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, isIconName } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Amenity, AmenityGroup } from '@/store/model/hotel';
import { edgeToEdge } from '../../../components/page/edgeToEdge';
import { offsetFromStart } from '../../../components/page/offsetFromStart';

type AmenitiesStripProps = {
  amenities: AmenityGroup[];
  goToHotelAmenities: (page: HotelAmenitiesNavigation) => void;
};

/** The row counts as pulled, not merely scrolled, once it is this many points past its end. */
const PULL = 3;

/** Tiles that all fit are narrower than the row. Its own width counts then, or it would look pulled from the start. */
export const isPulledPastEnd = (scroll: NativeScrollEvent): boolean => {
  const { contentSize, layoutMeasurement } = scroll;
  const width = Math.max(contentSize.width, layoutMeasurement.width);
  const offset = offsetFromStart({ ...scroll, contentSize: { ...contentSize, width } });
  return offset + layoutMeasurement.width >= width + PULL;
};

/** Elsewhere a row can't be pulled past its last tile. */
const canBePulled = Platform.OS === 'ios';

const AmenityTile = ({ icon, description }: Amenity) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.tile}>
      <DirectedIcon icon={isIconName(icon) ? icon : 'long-arrow-right'} style={styles.icon} />
      <LmrText textStyle="sm" style={styles.text}>
        {description}
      </LmrText>
    </View>
  );
};

/**
 * The amenities that guests want most. Pulling the row past its end, or pressing there, opens the page of all
 * amenities.
 */
export const AmenitiesStrip = ({ amenities, goToHotelAmenities }: AmenitiesStripProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [isPulled, setIsPulled] = useState(false);
  /** On iOS a quick swipe bounces past the end by itself: only the finger's pull counts. */
  const isHeld = useRef(false);
  const items = amenities.find(({ id }) => id === 'PopularAndEssential')?.items ?? [];

  const openWhenPulled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isHeld.current || isPulled || !isPulledPastEnd(nativeEvent)) return;
    setIsPulled(true);
    goToHotelAmenities({ amenities });
  };

  return (
    <ScrollView
      {...sidewaysRow}
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        isHeld.current = true;
        setIsPulled(false);
      }}
      onScroll={openWhenPulled}
      onScrollEndDrag={event => {
        openWhenPulled(event);
        isHeld.current = false;
      }}
      onMomentumScrollEnd={() => setIsPulled(false)}
      style={edgeToEdge.row}
      contentContainerStyle={[edgeToEdge.content, styles.tiles]}
    >
      {items.map((amenity, place) => (
        <AmenityTile key={place} {...amenity} />
      ))}
      <LmrTouchable
        accessibilityRole="link"
        hitSlop={tokens.spacingMd}
        onPress={() => goToHotelAmenities({ amenities })}
        style={styles.end}
      >
        <LmrText textStyle="sm" style={styles.endInk}>
          {translate('hdb_label_viewMore')}
        </LmrText>
        <DirectedIcon
          icon={canBePulled && !isPulled ? 'long-arrow-left' : 'long-arrow-right'}
          style={styles.endInk}
        />
      </LmrTouchable>
    </ScrollView>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  tiles: { gap: tokens.spacingLg / 2 },
  tile: {
    minWidth: 2.475 * tokens.spacingXxl,
    minHeight: 2.2 * tokens.spacingXxl,
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    padding: tokens.spacingMd,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  icon: { color: ink.colorZephGrayTint03 },
  text: { lineHeight: tokens.lineHeightSm },
  end: { justifyContent: 'center', gap: tokens.spacingMd, paddingHorizontal: tokens.spacingMd },
  endInk: { color: ink.colorZephGrayTint03 },
});
