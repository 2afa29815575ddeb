import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

/** How a hotel stands on the map. */
export type PinState = 'selected' | 'soldOut' | 'common' | 'viewed';

const arrows = {
  blue: require('@/features/HotelsDirectBooking/assets/img/map_pin_default.png'),
  grey: require('@/features/HotelsDirectBooking/assets/img/map_pin_disabled.png'),
};

/** A hotel's price, in a bubble that points at the hotel. */
export const MapPricePin = memo(({ state, label }: { state: PinState; label: string }) => {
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
export const SmallPin = ({ state }: { state: PinState }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.smallTarget}>
      <View style={[styles.small, styles[state], styles.smallBorder]} />
    </View>
  );
};

const ARROW_HEIGHT = 0.75 * tokens.spacingMd;
const OVERLAP = tokens.spacingSm / 4;
export const PRICE_PIN_HEIGHT = tokens.lineHeightBase + 2 * tokens.borderSizeLg + ARROW_HEIGHT - OVERLAP;

const sheet = LmrDynamicStyleSheet.create({
  pin: { alignItems: 'center' },
  bubble: {
    flexDirection: 'row',
    paddingHorizontal: tokens.spacingMd,
    borderWidth: tokens.borderSizeLg,
    borderRadius: tokens.borderRadiusLg / 4,
    // In parts: a text would be taken apart anew for every pin.
    boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 4, color: 'rgba(12,40,48,0.3)' }],
  },
  label: { lineHeight: tokens.lineHeightBase, fontVariant: ['tabular-nums'] },
  arrow: { width: tokens.spacingBase, height: ARROW_HEIGHT, marginTop: -OVERLAP },

  /** Room for a finger. An iPhone's marker that held a price takes this size only if it is higher. */
  smallTarget: {
    height: PRICE_PIN_HEIGHT + 1,
    paddingHorizontal: tokens.spacingMd,
    justifyContent: 'center',
  },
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
