import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { getThemeAttributes, useLmrTheme } from '@/shared/kit/theme';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

export type SearchFieldName = 'location' | 'dates' | 'guestsrooms';

type SearchFieldProps = {
  /** In the sheet only the open field shows; the others keep their places in the row. */
  look: 'inHeader' | 'open' | 'hidden';
  /** Absent while the field is written into. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** One field of the search box. The open one points at the sheet below it. */
export const SearchField = ({ look, onPress, style, children, ...touchable }: SearchFieldProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const themed = getThemeAttributes(['dayviewBorderWidth'], useLmrTheme());
  const borderWidth = look === 'open' || !themed ? tokens.borderSizeSm : themed.dayviewBorderWidth;
  const isHidden = look === 'hidden';
  return (
    <View
      aria-hidden={isHidden}
      pointerEvents={isHidden ? 'none' : 'auto'}
      style={[style, isHidden && styles.hidden]}
    >
      <LmrTouchable
        {...touchable}
        onPress={isHidden ? undefined : onPress}
        hitSlop={{ top: reach, bottom: reach }}
        style={[
          styles.field,
          look === 'open' && styles.openField,
          // With another border the content stays where it is.
          { borderWidth, paddingHorizontal: tokens.spacingMd - borderWidth },
        ]}
      >
        {children}
      </LmrTouchable>
      {look === 'open' && <View style={styles.caret} />}
    </View>
  );
};

/** From the field to the sheet's body, which begins where the header ends. */
export const CARET_ROOM = tokens.spacingMd;
const CARET_SIZE = 10;

export const SEARCH_FIELD_HEIGHT = tokens.spacingXl;
const reach = reachAround(SEARCH_FIELD_HEIGHT);

const sheet = LmrDynamicStyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_FIELD_HEIGHT,
    borderRadius: tokens.borderRadiusXs,
    borderColor: 'transparent',
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 },
  },
  openField: {
    backgroundColor: colors.backgroundTertiaryColor,
    borderColor: { light: colors.colorZephGrayTint02, dark: colors.primaryLightColor },
  },
  hidden: { opacity: 0 },
  caret: {
    position: 'absolute',
    start: '50%',
    marginStart: -CARET_SIZE / 2,
    // Only its upper corner stands out of the sheet's body, whose colour it has.
    bottom: -CARET_ROOM - CARET_SIZE / 2 - 2,
    width: CARET_SIZE,
    height: CARET_SIZE,
    backgroundColor: colors.backgroundTertiaryColor,
    transform: [{ rotate: '45deg' }],
  },
});
