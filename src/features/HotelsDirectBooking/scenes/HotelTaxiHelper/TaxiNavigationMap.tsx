/*
 * Lays a close button and a directions chip over a map that fills the screen. A press on the chip
 * runs `start` from `useDirections`, which opens a link at once or raises the sheet of
 * applications. That sheet goes to `PageUnderSheet`, so that it covers the map and its controls.
 */
import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { SafeArea, topInset, useRoomForClock } from '@/shared/ui/SafeArea';
import type { Coordinates } from '@/store/model/hotel';
import { floatingOnMap } from '../../components/maps/floatingOnMap';
import { HotelMap } from '../../components/maps/HotelMap';
import type { MapApplication } from './mapApplications';
import { useDirections } from './useDirections';

type TaxiNavigationMapProps = {
  position: Coordinates;
  applications: MapApplication[];
  onClose: () => void;
};

/** The hotel's surroundings over the whole screen, to look around in. */
export const TaxiNavigationMap = ({ position, applications, onClose }: TaxiNavigationMapProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const roomForClock = useRoomForClock();
  // The place 'map' gives the logged events their `NaviModal_` prefix, which tells them from those
  // of the page. The returned sheet is renamed because `sheet` already names the styles below.
  const { start, sheet: applicationSheet } = useDirections(applications, 'map');
  // The map comes first, so the controls are drawn over it. Their two wrappers span the screen as
  // well: without `box-none` they would swallow the drags and pinches meant for the map.
  return (
    <PageUnderSheet sheet={applicationSheet}>
      <HotelMap position={position} style={StyleSheet.absoluteFill} />
      <SafeArea pointerEvents="box-none" style={[styles.controls, { paddingTop: topInset + roomForClock }]}>
        <View pointerEvents="box-none" style={styles.corners}>
          <LmrIconButton
            icon="close"
            accessibilityLabel={spokenName('close')}
            onPress={onClose}
            style={[styles.floating, styles.close]}
          />
          <LmrChip
            label={translate('hotel_taxi_helper_home_button_directions_to_hotel')}
            leadingAccessoryView={<LmrIcon icon="navigation" small />}
            onPress={start}
            style={styles.directions}
            innerChipStyle={styles.floating}
          />
        </View>
      </SafeArea>
    </PageUnderSheet>
  );
};

/**
 * `space-between` sends the cross to the top and the chip to the bottom. `close` stands after
 * `floating` in the style list, so its radius has the last word.
 */
const sheet = LmrDynamicStyleSheet.create({
  controls: { flex: 1 },
  corners: { flex: 1, justifyContent: 'space-between', padding: tokens.spacingBase },
  floating: { borderWidth: 0, ...floatingOnMap },
  close: { borderRadius: tokens.borderRadiusPill },
  directions: { alignSelf: 'flex-end' },
});
