/*
 * Gives the rows of the nearby list their common look: a square picture at the start, and beside
 * it the name with further lines below. The rows for hotels, sights and stations pass their own
 * lines as children, and build them partly from the kind label and distance kept here. photoFrom
 * belongs with the row, since the size it asks for follows from the picture frame.
 */
import type { ReactNode } from 'react';
import { type ImageProps, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { readingColumn } from '../../../components/subPage/readingColumn';

type PlaceRowProps = {
  /**
   * An empty name drops the whole first line, and afterName with it.
   */
  name: string;
  /** Beside the name. */
  afterName?: ReactNode;
  picture: ImageProps['source'];
  /** Photos fill their frame, drawn pictures are shown whole. */
  isPhoto: boolean;
  /**
   * Tints the background, and is also told to screen readers through the accessibility state.
   */
  isSelected: boolean;
  onPress: () => void;
  /** The lines below the name. */
  children: ReactNode;
};

/** One place near the hotel. */
export const PlaceRow = ({
  name,
  afterName,
  picture,
  isPhoto,
  isSelected,
  onPress,
  children,
}: PlaceRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The empty alt leaves the picture without a description of its own; the name beside it says
  // what the place is.
  return (
    <LmrTouchable
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.8}
      onPress={onPress}
      style={isSelected && styles.selected}
    >
      <View style={styles.row}>
        <LmrImage alt="" source={picture} resizeMode={isPhoto ? 'cover' : 'contain'} style={styles.picture} />
        <View style={styles.facts}>
          {name !== '' && (
            <View style={styles.line}>
              <LmrText weight="emphasized" numberOfLines={1} style={styles.name}>
                {name}
              </LmrText>
              {afterName}
            </View>
          )}
          {children}
        </View>
      </View>
    </LmrTouchable>
  );
};

/** What kind of place it is. Some kinds have no word of their own. */
export const KindLabel = ({ text }: { text: string | undefined }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Covers an empty text as well as a missing one. Returning nothing avoids an empty pill, and
  // also the gap that the parent would put around it.
  if (!text) return null;
  return (
    <View style={styles.kind}>
      <LmrText textStyle="xs" numberOfLines={1} style={styles.small}>
        {text}
      </LmrText>
    </View>
  );
};

export const DistanceFromHotel = ({ text }: { text: string | undefined }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The icon goes together with the text, so that no pin stands there without a distance.
  if (!text) return null;
  return (
    <View style={styles.distance}>
      <LmrIcon icon="location" small style={styles.secondary} />
      <LmrText textStyle="xs" numberOfLines={1} style={[styles.small, styles.secondary]}>
        {text}
      </LmrText>
    </View>
  );
};

/**
 * Width and height of the frame. A photo is asked for at 2 * 72 = 144, so changing this changes
 * the requested size too.
 */
const PICTURE = 72;

/** Asked for in twice the frame's width: most photos are wider than high, and fill it. */
export const photoFrom = (template: string) => ({ uri: pictureAddress(template, 2 * PICTURE) });

/**
 * React Native doesn't shrink items by default. The flexShrink on the name lets a long one be cut
 * off within its line and leaves room for the stars; on the labels it does the same for long
 * texts. The facts take all the width that the picture leaves. A colour given as a light and dark
 * pair is why the styles are read through the hook.
 */
const sheet = LmrDynamicStyleSheet.create({
  selected: { backgroundColor: colors.softGroundColor },
  row: {
    ...readingColumn,
    flexDirection: 'row',
    gap: tokens.spacingSm + tokens.spacingMd,
    paddingVertical: tokens.spacingSm + tokens.spacingMd,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: tokens.borderRadiusXs },
  facts: { flex: 1, justifyContent: 'center', gap: tokens.spacingSm },
  line: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  name: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  small: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },
  kind: {
    flexShrink: 1,
    alignSelf: 'flex-start',
    paddingVertical: tokens.spacingSm / 2,
    paddingHorizontal: tokens.spacingMd,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint04 },
  },
  distance: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
});
