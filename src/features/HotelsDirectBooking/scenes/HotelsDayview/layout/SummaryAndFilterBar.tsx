import type { ReactNode } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { ControlLink } from './ControlLink';
import { SUMMARY_HEIGHT } from './SummaryLine';

type SummaryAndFilterBarProps = {
  /** Moves the bar up behind the search header. */
  offset: Animated.Value;
  /** The summary of the results. */
  children: ReactNode;
  /** Before there are hotels, the buttons’ place is empty. */
  hasHotels: boolean;
  choiceCount: number;
  isMuted: boolean;
  onPressFilter: () => void;
  onPressMap: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Floats below the search header and gives way while the traveller scrolls down. */
export const SummaryAndFilterBar = ({
  offset,
  children,
  hasHotels,
  choiceCount,
  isMuted,
  onPressFilter,
  onPressMap,
  onLayout,
}: SummaryAndFilterBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View pointerEvents="box-none" onLayout={onLayout} style={styles.frame}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {children}
        <View style={styles.row}>
          {hasHotels && (
            <>
              <ControlLink
                icon="filter"
                title={translate('hdb_dayview_sort_filter_button')}
                count={choiceCount}
                isMuted={isMuted}
                onPress={onPressFilter}
                style={styles.link}
              />
              <View style={styles.divider} />
              <ControlLink icon="map" title={translate('hdb_map')} onPress={onPressMap} style={styles.link} />
            </>
          )}
        </View>
      </Animated.View>
    </View>
  );
};

const ROW_HEIGHT = 10.5 * tokens.spacingSm + tokens.borderSizeSm;

/** With a summary of one line, as it usually is: what lies under the bar needs the room before it is measured. */
export const USUAL_BAR_HEIGHT = SUMMARY_HEIGHT + ROW_HEIGHT;

const sheet = LmrDynamicStyleSheet.create({
  frame: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    backgroundColor: colors.backgroundColor,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
  },
  link: { flex: 1, alignSelf: 'stretch' },
  divider: {
    width: tokens.borderSizeSm,
    height: 4.5 * tokens.spacingSm,
    backgroundColor: colors.lineColor,
  },
});
