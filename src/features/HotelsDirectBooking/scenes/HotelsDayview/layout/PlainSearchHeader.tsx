/*
 * Draws a fixed bar from the search parameters alone: a back button that pops the page, and two
 * lines of text cut to one line each. It holds no state and offers no way to change the search.
 */
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { formatDateRange } from '@/platform/format';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon, withRtlSupport } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { topInset } from '@/shared/ui/SafeArea';
import type { SearchParameters } from '@/store/model/search';

/**
 * Wrapped once, outside the component: wrapping it during a render would make a new component type
 * each time, and React would mount the icon afresh.
 */
const BackIcon = withRtlSupport(LmrIcon);

/** Place, dates and guests of the search. */
export const PlainSearchHeader = ({ searchParameters }: { searchParameters: SearchParameters }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // An empty search text gives way to the entity's name. Dates are shown as a pair or not at all,
  // and a missing number of adults counts as 0.
  const { searchText, entityName, checkin, checkout, adults = 0 } = searchParameters;
  return (
    <View style={styles.bar}>
      <LmrTouchable accessibilityLabel={spokenName('back')} onPress={popPage} style={styles.back}>
        <BackIcon icon="native-android--back" style={styles.text} />
      </LmrTouchable>
      <View style={styles.texts}>
        <LmrText weight="emphasized" numberOfLines={1} style={styles.text}>
          {searchText || entityName}
        </LmrText>
        <LmrText textStyle="xs" numberOfLines={1} style={styles.quiet}>
          {checkin && checkout && formatDateRange(checkin, checkout)} · {translate('dbook_adult_num', adults)}
        </LmrText>
      </View>
    </View>
  );
};

/**
 * The inset is in the height because the padding takes it away again: with an inset of 40 the bar
 * is 104 high, and 64 are left for the content.
 */
const sheet = LmrDynamicStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64 + topInset,
    paddingTop: topInset,
    paddingEnd: tokens.spacingBase,
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  text: { color: colors.colorWhite },
  quiet: { color: colors.textSecondaryDarkColor },
});
