import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrMapMarker } from '@/shared/kit/LmrMap';
import { LmrText } from '@/shared/kit/LmrText';
import { useRedrawing } from '@/shared/kit/MapPin';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { SearchResultHotel } from '@/store/model/search';
import { positionOf } from '../visit/positions';
import { isIos } from './isIos';

type PinState = 'selected' | 'soldOut' | 'common' | 'viewed';

type PinProps = { hotel: SearchResultHotel; isSelected: boolean; isViewed: boolean };

const pinState = ({ hotel, isSelected, isViewed }: PinProps): PinState => {
  if (isSelected) return 'selected';
  if (!hotel.price) return 'soldOut';
  return isViewed ? 'viewed' : 'common';
};

const arrows = {
  blue: require('@/features/HotelsDirectBooking/assets/img/map_pin_default.png'),
  grey: require('@/features/HotelsDirectBooking/assets/img/map_pin_disabled.png'),
};

const MapPricePin = memo(({ state, label }: { state: PinState; label: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.pin}>
      <View style={[styles.bubble, styles[state]]}>
        <LmrText
          style={[styles.label, styles[`${state}Label`]]}
          textStyle={state === 'selected' ? 'base' : 'sm'}
          weight="emphasized"
        >
          {label}
        </LmrText>
      </View>
      <LmrImage
        alt=""
        resizeMode="contain"
        source={state === 'soldOut' ? arrows.grey : arrows.blue}
        style={styles.arrow}
      />
    </View>
  );
});

/** For a price that other pins would hide. */
const SmallPin = ({ state }: { state: PinState }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.smallTarget}>
      <View style={[styles.small, styles[state], styles.smallBorder]} />
    </View>
  );
};

type HotelMarkerProps = PinProps & {
  /** The chosen one takes it. */
  hasRoom: boolean;
  onPress: (hotel: SearchResultHotel) => void;
};

/** A hotel's price, where it stands. A phone's map takes a new picture of it only while that changes. */
export const HotelMarker = memo(({ hasRoom, onPress, ...pin }: HotelMarkerProps) => {
  const { hotel, isSelected } = pin;
  const state = pinState(pin);
  const label = hotel.price || translate('hdb_sold_out');
  const showsPrice = hasRoom || isSelected;
  const isRedrawing = useRedrawing(`${label} ${state} ${showsPrice}`);
  if (!hotel.coordinates) return null;
  const press = () => onPress(hotel);
  return (
    <LmrMapMarker
      anchor={showsPrice ? TIP : MIDDLE}
      centerOffset={showsPrice ? TIP_FROM_MIDDLE : undefined}
      coordinate={positionOf(hotel.coordinates)}
      isPreselected={isSelected}
      onPress={press}
      // Android sends it with every press as well.
      onSelect={isIos ? press : undefined}
      stopPropagation
      tracksViewChanges={isRedrawing}
      zIndex={isSelected ? 2 : Number(showsPrice)}
    >
      <View
        accessibilityLabel={[hotel.name, label].filter(Boolean).join(', ')}
        accessibilityRole="button"
        accessibilityState={{ selected: isSelected }}
        accessible
      >
        {showsPrice ? <MapPricePin label={label} state={state} /> : <SmallPin state={state} />}
      </View>
    </LmrMapMarker>
  );
});

const ARROW_HEIGHT = 0.75 * tokens.spacingMd;
const OVERLAP = tokens.spacingSm / 4;
const HEIGHT = tokens.lineHeightBase + 2 * tokens.borderSizeLg + ARROW_HEIGHT - OVERLAP;

/** Its tip is the hotel. Apple's map knows no anchor, only how far a pin is moved from its middle. */
const TIP = { x: 0.5, y: 1 };
const MIDDLE = { x: 0.5, y: 0.5 };
const TIP_FROM_MIDDLE = { x: 0, y: -HEIGHT / 2 };

const sheet = LmrDynamicStyleSheet.create({
  pin: { alignItems: 'center' },
  bubble: {
    flexDirection: 'row',
    paddingHorizontal: tokens.spacingMd,
    borderWidth: tokens.borderSizeLg,
    borderRadius: tokens.borderRadiusLg / 4,
    boxShadow: '0px 1px 4px rgba(12,40,48,0.3)',
  },
  label: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  arrow: { width: tokens.spacingBase, height: ARROW_HEIGHT, marginTop: -OVERLAP },

  /** Room for a finger. */
  smallTarget: { padding: tokens.spacingMd },
  small: {
    width: 16,
    height: 16,
    // Not round: that is where the traveller is.
    borderRadius: tokens.borderRadiusLg / 4,
    borderWidth: tokens.borderSizeLg,
  },
  smallBorder: { borderColor: colors.colorWhite },

  // The ground is the map, not the page: the same in both appearances.
  selected: { backgroundColor: colors.colorWhite, borderColor: colors.colorZephBlue },
  selectedLabel: { color: colors.colorZephBlue },
  soldOut: { backgroundColor: colors.colorZephGrayTint07, borderColor: colors.colorZephGrayTint07 },
  soldOutLabel: { color: colors.colorZephGrayTint02 },
  common: { backgroundColor: colors.colorZephBlue, borderColor: colors.colorZephBlue },
  commonLabel: { color: colors.colorWhite },
  viewed: { backgroundColor: colors.colorZephBlue, borderColor: colors.colorZephBlue },
  viewedLabel: { color: colors.colorZephGrayTint05 },
});
