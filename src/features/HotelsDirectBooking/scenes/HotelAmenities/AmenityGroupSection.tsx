/*
 * Draws one category of amenities as a heading and a column of rows, and folds the column when it
 * grows too long. The section keeps the fold state, cuts the list to fit it and hands the
 * remaining items to the row component. A row looks up its id in a shared list to decide on its
 * colour, and shows either an icon or a plain dot. Both components read the style sheet at the
 * bottom, which has separate light and dark colours for highlighted items.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Amenity, AmenityGroup } from '@/store/model/hotel';
import { highlightedAmenityIds } from './highlightedAmenityIds';

/**
 * A group of exactly this size is shown whole and has no button. With 11 items, 10 are shown and
 * the button reveals the last one.
 */
const ITEMS_WHEN_FOLDED = 10;

const AmenityRow = ({ id = '', icon, description }: Amenity) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The id decides about colour alone. An unknown icon name still gives a dot, so the text stays
  // aligned with that of its neighbours.
  const isHighlighted = highlightedAmenityIds.includes(id);
  return (
    <View style={styles.item}>
      <View style={styles.sign}>
        {isIconName(icon) ? (
          <LmrIcon icon={icon} small style={[styles.icon, isHighlighted && styles.highlighted]} />
        ) : (
          <View style={[styles.dot, isHighlighted && styles.highlightedDot]} />
        )}
      </View>
      <LmrText style={[styles.description, isHighlighted && styles.highlighted]}>{description}</LmrText>
    </View>
  );
};

/** A long group starts folded. */
export const AmenityGroupSection = ({ category, items = [] }: AmenityGroup) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The state belongs to this one section, so unfolding it leaves the other groups as they are.
  const [isFolded, setIsFolded] = useState(true);
  // Cutting from the front keeps the index of the first ten rows, and with it their keys, so they
  // stay mounted when the group unfolds.
  const shown = isFolded ? items.slice(0, ITEMS_WHEN_FOLDED) : items;
  return (
    <View style={styles.group}>
      <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
        {category}
      </LmrText>
      {shown.map((amenity, index) => (
        <AmenityRow key={`${amenity.description}-${index}`} {...amenity} />
      ))}
      {items.length > ITEMS_WHEN_FOLDED && (
        <LmrTextButton
          title={translate(isFolded ? 'hdb_label_viewMore' : 'hdb_label_viewLess')}
          accessibilityState={{ expanded: !isFolded }}
          onPress={() => setIsFolded(!isFolded)}
          style={styles.more}
        />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  group: { gap: tokens.spacingMd, paddingVertical: tokens.spacingLg },
  title: { lineHeight: tokens.lineHeightBase, marginBottom: tokens.spacingSm },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: tokens.spacingMd },
  sign: { width: tokens.spacingBase, height: tokens.lineHeightBase, justifyContent: 'center' },
  icon: { color: ink.colorZephGrayTint03 },
  dot: {
    alignSelf: 'center',
    width: tokens.spacingSm,
    height: tokens.spacingSm,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: ink.colorZephGrayTint03,
  },
  description: { flex: 1, lineHeight: tokens.lineHeightBase, color: colors.textSecondaryColor },
  highlighted: { color: { light: colors.colorFern, dark: colors.colorSage } },
  highlightedDot: { backgroundColor: { light: colors.colorFern, dark: colors.colorSage } },
  more: { alignSelf: 'flex-start', marginTop: tokens.spacingMd },
});
