/*
 * Draws the block at the head of the list of viewed hotels: a caption, and under it the stay as
 * `staySummary` words it from the dates and the other search parameters. It keeps no state of its
 * own. `memo` compares `searchParameters` by identity, so a copy with equal contents is drawn
 * again, while a change made inside the same object wouldn't show.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import { staySummary } from '../../../components/searchControls/staySummary';

/** The stay that all prices on the page are for. The list above which it stands is drawn anew with every price. */
export const YourSearchSummary = memo(({ searchParameters }: { searchParameters: SearchParameters }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.block}>
      <LmrText textStyle="sm" style={styles.caption}>
        {translate('hdb_hotelsbrowsed_your_search')}
      </LmrText>
      <LmrText weight="emphasized" style={styles.summary}>
        {staySummary(searchParameters.checkin, searchParameters.checkout, searchParameters)}
      </LmrText>
    </View>
  );
});

/**
 * The line at the bottom sets the block apart from the first day's title.
 */
const sheet = LmrDynamicStyleSheet.create({
  block: {
    padding: tokens.spacingBase,
    gap: tokens.spacingSm,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
    backgroundColor: colors.backgroundColor,
  },
  caption: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  summary: { lineHeight: tokens.lineHeightBase },
});
