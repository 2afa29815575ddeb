import { memo } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { airAboveBar, clearOfBar } from '@/shared/ui/SafeArea';
import { ControlLink } from './ControlLink';

const linkColor = { light: colors.colorZephBlue, dark: colors.colorWhite };

type SortAndFilterButtonProps = { choiceCount: number; isMuted: boolean; onPressFilter: () => void };

const SortAndFilter = ({ choiceCount, isMuted, onPressFilter }: SortAndFilterButtonProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <SafeAreaView edges={clearOfBar} pointerEvents="box-none" style={[styles.bottom, styles.line]}>
      <View pointerEvents="none" style={styles.start} />
      <ControlLink
        icon="filter"
        title={translate('hdb_dayview_sort_filter_button')}
        count={choiceCount}
        isMuted={isMuted}
        color={linkColor}
        onPress={onPressFilter}
        style={[styles.floating, styles.pill]}
      />
      <View pointerEvents="none" style={styles.end} />
    </SafeAreaView>
  );
};

/** Floats over the list: in its middle, or beside the round button where a long title needs the room. */
export const SortAndFilterButton = memo(SortAndFilter);

const clock = {
  light: require('@/features/HotelsDirectBooking/assets/img/history-clock.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/history-clockDark.png'),
};

const HotelsBrowsed = ({ onPress }: { onPress: () => void }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const picture = useLmrDynamicValue(clock);
  return (
    <SafeAreaView edges={clearOfBar} pointerEvents="box-none" style={[styles.bottom, styles.corner]}>
      <LmrTouchable
        accessibilityLabel={translate('hdb_hotelsbrowsed_page_title')}
        onPress={onPress}
        style={[styles.floating, styles.round]}
      >
        <LmrImage alt="" source={picture} resizeMode="contain" style={styles.clock} />
      </LmrTouchable>
    </SafeAreaView>
  );
};

/** Leads to the hotels viewed before. */
export const HotelsBrowsedButton = memo(HotelsBrowsed);

const SIZE = tokens.spacingXxl + tokens.spacingMd;
/** As wide as the round button with what is to be free on both of its sides. */
const END = tokens.spacingBase + SIZE + tokens.spacingMd;

const sheet = LmrDynamicStyleSheet.create({
  floating: {
    height: SIZE,
    marginBottom: airAboveBar,
    borderRadius: tokens.borderRadiusPill,
    // The ground lets a little of the list through, the writing on it doesn't.
    backgroundColor: {
      light: setOpacity(colors.colorWhite, 0.96),
      dark: setOpacity(colors.colorBlackTint02, 0.96),
    },
    boxShadow: { light: `0px 4px 16px ${setOpacity(colors.colorZephGray, 0.24)}`, dark: 'none' },
  },
  /** The same for both buttons, so that they stand in one line. */
  bottom: {
    position: 'absolute',
    end: 0,
    bottom: 0,
    zIndex: 1,
    paddingBottom: 3.75 * tokens.spacingMd - airAboveBar,
  },
  line: { start: 0, flexDirection: 'row', justifyContent: 'center' },
  start: { width: tokens.spacingBase, flexGrow: 1, maxWidth: END },
  end: { width: END },
  pill: { flexShrink: 1, paddingHorizontal: tokens.spacingLg },
  /** Not by a padding: the safe area sets its own, and right to left these count instead. */
  corner: { end: tokens.spacingBase },
  round: { width: SIZE, alignItems: 'center', justifyContent: 'center' },
  clock: { width: 0.6 * SIZE, height: 0.6 * SIZE },
});
