/*
 * Lays out the row that floats over the top of the map: the back button, the search box and, where
 * a location is available, the button that goes to it. It also works out where the search box
 * stands on the screen, as the modals need that place. Changes and presses go straight to the
 * visit.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import type { SearchParameters } from '@/store/model/search';
import { floatingOnMap } from '../../../components/maps/floatingOnMap';
import { SEARCH_FIELD_HEIGHT } from '../../../components/searchControls/searchBox/SearchField';
import { topOfBar } from '../visit/coveredMap';
import type { MapVisit } from '../visit/MapVisit';
import { MapSearchControls } from './MapSearchControls';

const { spacingSm, spacingMd, spacingXxl, spacingBase } = tokens;

/** Below the bar, for what the map has to say. */
export const topOfNews = () => getStatusBarHeight() + spacingXxl + spacingBase + spacingMd;

type TopBarProps = { search: SearchParameters; hasLocation: boolean; visit: MapVisit };

/** Leads back, changes the search, and finds the traveller on the map. */
export const TopBar = memo(({ search, hasLocation, visit }: TopBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // What a round button takes from the screen's edge: the bar's margin, the button, and the gap to
  // the box.
  const besideButton = spacingMd + TOUCH_SIZE + spacingMd;
  // Must agree with the bar and box styles below. The field is centred in a box as high as a
  // button, so half the difference is added on top: with a button of 44 and a field of 36 that
  // would be 4. Without the location button the box reaches up to the margin.
  const place = {
    paddingTop: topOfBar() + (TOUCH_SIZE - SEARCH_FIELD_HEIGHT) / 2,
    paddingStart: besideButton + spacingSm,
    paddingEnd: (hasLocation ? besideButton : spacingMd) + spacingSm,
  };
  // With box-none the bar itself takes no touches, so the gaps between its parts still belong to
  // the map.
  return (
    <View pointerEvents="box-none" style={[styles.bar, { top: topOfBar() }]}>
      <LmrIconButton
        accessibilityLabel={spokenName('back')}
        icon="chevron-left"
        onPress={popPage}
        style={styles.round}
      />
      <View style={styles.box}>
        <MapSearchControls onParametersChanged={visit.changeSearch} place={place} searchParameters={search} />
      </View>
      {hasLocation && (
        <LmrIconButton
          accessibilityLabel={translate('hdb_hotelmap_your_location')}
          icon="use-location"
          onPress={visit.goToDevice}
          style={styles.round}
        />
      )}
    </View>
  );
});

const sheet = LmrDynamicStyleSheet.create({
  bar: {
    position: 'absolute',
    start: spacingMd,
    end: spacingMd,
    flexDirection: 'row',
    gap: spacingMd,
  },
  round: { borderRadius: tokens.borderRadiusPill, ...floatingOnMap },
  box: {
    flex: 1,
    height: TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: spacingSm,
    borderRadius: tokens.borderRadiusSm,
    ...floatingOnMap,
  },
});
