/*
 * Gives section lists their header and passes on the parts they share with flat lists under names
 * of their own. The header has two looks, a tinted band on iOS and a ruled row elsewhere, and
 * `onIos` picks the box, the title colour and the text size together.
 */
import { Platform, SectionList, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { LmrText } from './LmrText';
import { colors, tokens } from './tokens';

export {
  LmrFlatListItem as LmrSectionListItem,
  LmrFlatListItemSeparator as LmrSectionListItemSeparator,
  LmrFlatListNoResultsText as LmrSectionListNoResultsText,
  LmrFlatListSearchField as LmrSectionListSearchField,
} from './LmrFlatList';
/** The framework's own list; the kit adds what is drawn inside it. */
export { SectionList as LmrSectionList };

const onIos = Platform.OS === 'ios';

/**
 * The choice of look is made once, when the module loads. The iOS band grows with its text and
 * padding, while the other row has a fixed height of 48 and centres its title.
 */
const sheet = LmrDynamicStyleSheet.create({
  box: onIos
    ? {
        paddingHorizontal: tokens.spacingBase,
        paddingVertical: tokens.spacingSm,
        backgroundColor: { light: colors.surfaceHighlightDay, dark: colors.surfaceHighlightNight },
      }
    : {
        flexDirection: 'row',
        alignItems: 'center',
        height: 48,
        paddingHorizontal: tokens.spacingBase,
        borderTopWidth: 1,
        borderColor: colors.lineColor,
      },
  title: { color: onIos ? colors.textPrimaryColor : colors.textSecondaryColor },
});

export const LmrSectionListHeader = ({ title }: { title: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.box}>
      <LmrText
        accessibilityRole="header"
        style={styles.title}
        textStyle={onIos ? 'base' : 'sm'}
        weight="emphasized"
      >
        {title}
      </LmrText>
    </View>
  );
};
