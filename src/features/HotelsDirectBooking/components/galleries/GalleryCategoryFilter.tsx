/*
 * Draws a button for each category in a row that scrolls sideways, and hands a press to the caller
 * as title and index together. It keeps no state: the highlighted button changes only when the
 * caller passes another `selectedIndex`. The selected one stands at full opacity and is marked as
 * selected for screen readers too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LmrButton } from '@/shared/kit/LmrButton';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, tokens } from '@/shared/kit/tokens';

export type CategoryChoice = {
  /** The button's title. */
  key: string;
  /**
   * Place in `categories`, counted from 0. It tells two categories with the same title apart, as
   * it does in the buttons' React keys.
   */
  index: number;
};

type GalleryCategoryFilterProps = {
  categories?: readonly string[];
  selectedIndex?: number;
  onSelect: (choice: CategoryChoice) => void;
};

/** The categories of a hotel's photos, on the gallery's dark ground. */
export const GalleryCategoryFilter = ({
  categories = [],
  selectedIndex = 0,
  onSelect,
}: GalleryCategoryFilterProps) => (
  <View>
    <ScrollView {...sidewaysRow} contentContainerStyle={styles.row}>
      {categories.map((key, index) => (
        <LmrButton
          key={`${index} ${key}`}
          type="secondary"
          title={key}
          theme={onDarkGround}
          accessibilityState={{ selected: index === selectedIndex }}
          onPress={() => onSelect({ key, index })}
          style={index !== selectedIndex && styles.other}
        />
      ))}
    </ScrollView>
  </View>
);

/**
 * Made once, outside the component, so the buttons get the same object at every draw.
 */
const onDarkGround = {
  buttonSecondaryTextColor: colors.colorWhite,
  buttonSecondaryBackgroundColor: 'transparent',
  buttonSecondaryBorderColor: colors.colorBlackTint05,
};

const styles = StyleSheet.create({
  row: { gap: tokens.spacingMd, paddingHorizontal: tokens.spacingBase, paddingVertical: 5 },
  /** Less than this, and neither text nor outline could be made out. */
  other: { opacity: 0.6 },
});
