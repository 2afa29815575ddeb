/*
 * Lays out the hotel map page: the map, a top bar, a strip for news and an area at the bottom for
 * cards, buttons and messages. What was found comes in as a prop; useMapVisit combines it with the
 * search into the state shown here and the `visit` actions that the children call. Points of
 * interest are an addition switched on by the configuration, chosen from a list in a sheet over
 * the page.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { nameInCrashReports } from '@/app/crashReport';
import { LmrButton } from '@/shared/kit/LmrButton';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { ToastPill } from '@/shared/kit/ToastPill';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import type { SearchParameters } from '@/store/model/search';
import { ContentSheet, type ContentSheetHandle } from '../../components/page/ContentSheet';
import { ExploreButton, exploreTitle } from './explore/ExploreButton';
import { getMapPoiFilterGroups } from './explore/getMapPoiFilterGroups';
import { MapPoiCard } from './explore/MapPoiCard';
import { MapPoiFilterList } from './explore/MapPoiFilterList';
import type { Found } from './foundHotels';
import { MapHotelCards } from './hotelCards/MapHotelCards';
import { BottomArea } from './layout/BottomArea';
import { HotelsMap } from './layout/HotelsMap';
import { MapNews } from './layout/MapNews';
import { TopBar, topOfNews } from './layout/TopBar';
import { useMapVisit } from './visit/useMapVisit';

const EXPLORE_HEIGHT = 620;

type HotelMapPlusViewProps = { found: Found; searchParameters: SearchParameters };

export const HotelMapPlusView = ({ found, searchParameters }: HotelMapPlusViewProps) => {
  const { state, visit } = useMapVisit(found, searchParameters);
  const { selectedHotel, selectedPoi, showsPoiCard, hasLeftPlace, hasNoHotels } = state;
  const { results, city, hasFailed, isSearching } = found;
  // Hotel cards and the explore button both give way during a search and while a point of interest
  // has its card.
  const showsHotels = !isSearching && !showsPoiCard;

  // Compared with true, so a missing setting counts as off.
  const hasPoiList = useAppSelector(({ config }) => config.hotelsMapPoiFilterEnabled === true);
  // With the feature off the list is empty, which also keeps the explore button away. The memo
  // spares regrouping on renders that change neither input.
  const poiGroups = useMemo(
    () => (hasPoiList ? getMapPoiFilterGroups(results.poiFilter) : []),
    [hasPoiList, results.poiFilter],
  );
  const sheet = useRef<ContentSheetHandle>(null);
  // The sheet is opened through its ref, not through state, so its content is the element built at
  // the moment of the press, with the groups and city name of that render.
  const explore = () =>
    sheet.current?.open({
      title: exploreTitle(city?.name),
      height: EXPLORE_HEIGHT,
      content: (
        <MapPoiFilterList
          groups={poiGroups}
          onChoose={poi => {
            // The sheet is told to close before the map moves to the chosen point, which it would
            // otherwise cover.
            sheet.current?.close();
            visit.goToPoi(poi);
          }}
        />
      ),
    });

  // Needs all three: the feature, the wish to show the card and a chosen point.
  const poiCard = hasPoiList && showsPoiCard && selectedPoi && (
    <View style={styles.poiCard}>
      <MapPoiCard {...selectedPoi} />
    </View>
  );
  // Never there together with the card above, since showsHotels is false whenever showsPoiCard is
  // true.
  const hotelCards = showsHotels && Boolean(results.hotels?.length) && (
    <MapHotelCards state={state} visit={visit} />
  );
  // The news strip lets touches through to the map, and its top is worked out on each render, not
  // fixed in the stylesheet. The bottom area is raised for a point's card or a selected hotel, not
  // for hotel cards alone. The two messages exclude each other: after a failure only the error
  // shows, and a new search hides it.
  return (
    <PageUnderSheet sheet={<ContentSheet ref={sheet} />}>
      <HotelsMap hasPoiList={hasPoiList} state={state} visit={visit} />
      <TopBar hasLocation={Boolean(state.isDeviceHere)} search={state.search} visit={visit} />
      <View pointerEvents="none" style={[styles.news, { top: topOfNews() }]}>
        <MapNews onCountRead={visit.hideCount} state={state} />
      </View>
      <BottomArea cards={poiCard || hotelCards || null} isRaised={Boolean(poiCard || selectedHotel)}>
        {hasLeftPlace && (
          <LmrButton
            icon="search"
            iconAlignment="trailing"
            large
            onPress={visit.searchThisArea}
            title={translate('hdb_hotel_map_search_this_area')}
            type="secondary"
          />
        )}
        {showsHotels && poiGroups.length > 0 && <ExploreButton city={city?.name} onPress={explore} />}
        {hasFailed && !isSearching && <ToastPill content={translate('hdb_something_went_wrong')} />}
        {hasNoHotels && !hasFailed && <ToastPill content={translate('hdb_hotel_map_no_hotels')} />}
      </BottomArea>
    </PageUnderSheet>
  );
};
nameInCrashReports('HotelMapPlus', HotelMapPlusView);

const styles = StyleSheet.create({
  news: {
    position: 'absolute',
    start: tokens.spacingBase,
    end: tokens.spacingBase,
    alignItems: 'center',
    gap: tokens.spacingMd,
  },
  poiCard: { paddingHorizontal: tokens.spacingBase, paddingBottom: tokens.spacingXl },
});
