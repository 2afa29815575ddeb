/*
 * Shows a small spinner beside a live text in a half-transparent pill, so that the map stays
 * visible behind it. It takes no props and keeps no state: whoever renders it decides when a
 * search is running, and its colours follow the light or dark appearance.
 */
import { View } from 'react-native';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/**
 * The opposite of the appearance: a dark spinner on the light pill, a light one on the dark pill.
 */
const spinnerType = { light: 'dark', dark: 'light' } as const;

export const MapSearchingIndicator = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.pill}>
      <LmrSpinner small type={useLmrDynamicValue(spinnerType)} />
      <LiveText style={styles.text} textStyle="xs">
        {translate('hdb_dayview_searching_text')}
      </LiveText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: {
      light: setOpacity(colors.colorWhite, 0.8),
      dark: setOpacity(colors.colorBlackTint01, 0.6),
    },
  },
  text: { color: { light: colors.colorZephGray, dark: colors.colorWhite } },
});
