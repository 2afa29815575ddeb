/*
 * Draws the tabs above the list of places, leaving out those kinds that have no place. It holds no
 * state: the selected tab comes from the parent, and a press goes back to it with the tab's id.
 */
import { Platform, StyleSheet } from 'react-native';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrHorizontalNavItem } from '@/shared/kit/LmrHorizontalNavItem';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { HORIZONTAL_NAV_IDS } from '../../../components/hotelContent/nearbyPlaceTypes';
import type { Place, TabId } from '../places';

/**
 * The order here is the order on screen. As constants, the ids and title keys keep their exact
 * types, which onPress and translate are given.
 */
const tabs = [
  { id: HORIZONTAL_NAV_IDS.THINGS_TO_DO, titleKey: 'hdb_nearby_map_thingsToDo' },
  { id: HORIZONTAL_NAV_IDS.TRANSPORTATIONS, titleKey: 'hdb_nearby_map_transportation' },
  { id: HORIZONTAL_NAV_IDS.NEARBY_HOTELS, titleKey: 'hdb_nearby_map_nearbyHotels' },
] as const;

type NearbyMapTabsProps = {
  selectedId: TabId | undefined;
  /**
   * Must be the places of all kinds. If given only those of the chosen tab, the filter would
   * remove every other tab and leave no way back.
   */
  places: readonly Place[];
  onPress: (tab: TabId) => void;
};

/** The kinds of places of which there are any. */
export const NearbyMapTabs = ({ selectedId, places, onPress }: NearbyMapTabsProps) => (
  <LmrHorizontalNav selectedId={selectedId} spaceAround>
    {tabs
      .filter(({ id }) => places.some(({ tab }) => tab === id))
      .map(({ id, titleKey }) => (
        <LmrHorizontalNavItem
          key={id}
          id={id}
          title={translate(titleKey)}
          small
          onPress={() => onPress(id)}
          textStyle={styles.title}
        />
      ))}
  </LmrHorizontalNav>
);

const styles = StyleSheet.create({
  // On Android each weight is a family of its own.
  title:
    Platform.OS === 'android'
      ? { fontFamily: tokens.fontFamilyHeavy }
      : { fontWeight: tokens.textHeavyFontWeight },
});
