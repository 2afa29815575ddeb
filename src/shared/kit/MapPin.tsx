import { type ReactNode, useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import {
  LmrDynamicStyleSheet,
  useLmrColorScheme,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from './appearance';
import { LmrMapMarker, MIDDLE } from './LmrMap';
import { colors, tokens } from './tokens';
import { TOUCH_SIZE } from './touchSize';

export const MARKER_STATUSES = { default: 'default', focused: 'focused' } as const;

export type MapPinProps = {
  latitude: number;
  longitude: number;
  status?: keyof typeof MARKER_STATUSES;
  /** Focused from the start, until a status says otherwise. */
  isPreselected?: boolean;
  zIndex?: number;
  onPress?: () => void;
};

const ground = { light: colors.colorZephBlue, dark: colors.colorZephBlueTint01 };
const writing = { light: colors.colorWhite, dark: colors.colorZephBlueShade03 };
const focusedGround = { light: colors.colorZephGray, dark: colors.colorWhite };
const focusedWriting = { light: colors.colorWhite, dark: colors.colorZephGray };

const sheet = LmrDynamicStyleSheet.create({
  target: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: tokens.borderSizeLg,
    borderColor: { light: colors.colorWhite, dark: colors.colorBlackTint01 },
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: ground,
  },
  disc: { width: 32, height: 32 },
  pill: { height: 30, paddingHorizontal: tokens.spacingMd + tokens.spacingSm / 2 },
  focused: { backgroundColor: focusedGround },
});

const SETTLING = 500;

/** A phone's map keeps a picture of each marker. It may take a new one only for a moment after a change. */
export const useRedrawing = (look: string) => {
  const [settledLook, setSettledLook] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettledLook(look), SETTLING);
    return () => clearTimeout(timer);
  }, [look]);
  return look !== settledLook;
};

/**
 * On Android a marker keeps its picture when a new one is as large, and its place above or below the others: another
 * look is another marker there.
 */
export const markerKey = (look: string) => (Platform.OS === 'android' ? look : undefined);

type Shape = {
  shape: 'disc' | 'pill';
  /** What is drawn, in a word: the map takes a new picture of the pin when it changes. */
  content: string;
  accessibilityLabel?: string;
  children: (color: string) => ReactNode;
};

/** What all markers of the kit are made of: a coloured shape with something on it, dark while it is focused. */
export const MapPin = ({
  latitude,
  longitude,
  status,
  isPreselected = false,
  zIndex,
  onPress,
  shape,
  content,
  accessibilityLabel,
  children,
}: MapPinProps & Shape) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isFocused = status ? status === 'focused' : isPreselected;
  const color = useLmrDynamicValue(isFocused ? focusedWriting : writing);
  const look = `${content} ${isFocused} ${useLmrColorScheme()}`;
  const isRedrawing = useRedrawing(look);
  return (
    <LmrMapMarker
      key={markerKey(look)}
      anchor={MIDDLE}
      coordinate={{ latitude, longitude }}
      onPress={onPress}
      tracksViewChanges={isRedrawing}
      zIndex={zIndex}
    >
      <View
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        accessibilityState={{ selected: isFocused }}
        accessible
        style={styles.target}
      >
        <View style={[styles.marker, styles[shape], isFocused && styles.focused]}>{children(color)}</View>
      </View>
    </LmrMapMarker>
  );
};
