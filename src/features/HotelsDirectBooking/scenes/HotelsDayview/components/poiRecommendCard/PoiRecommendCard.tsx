/*
 * Offers a sideways row of points of interest taken from the store for one page of hotels.
 * Choosing a point changes three things in turn: the sort order through the parent's callback, the
 * point filter, and the quick choices if the point is not among them yet. useDismissal supplies
 * the closing, the logging and the memory of a card that was closed. A closed card and a page
 * without points both draw nothing.
 */
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCard } from '@/shared/kit/LmrCard';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, tokens } from '@/shared/kit/tokens';
import { setFilter } from '@/store/actions/filters';
import { setPoiQuickSelectOption } from '@/store/actions/poi';
import { POI } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PoiOption } from '@/store/model/poi';
import { cardMargin } from '../../../../components/hotelCard/cardSize';
import { InsertHeader } from '../InsertHeader';
import { InsertPanel } from '../InsertPanel';
import { useDismissal } from '../useDismissal';

type PoiRecommendCardProps = {
  /** Each page of hotels is followed by points of interest of its own. */
  pageIndex: number;
  /**
   * Called with "distance" when a point is chosen.
   */
  setSelectedSortType: (sortType: string) => void;
};

/** Sights and stations near the hotels above. One tap sorts the results by their distance from it. */
export const PoiRecommendCard = ({ pageIndex, setSelectedSortType }: PoiRecommendCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  const poiFilter = useAppSelector(state => state.poiFilter);
  // Has to run before the early return below, both for the order of hooks and because a card
  // without points still reports that it was rendered.
  const { isDismissed, dismiss, log } = useDismissal('Poi_Recommend_Card', pageIndex);

  // clusterList may have no entry for this page; the empty list then leads to the same null as a
  // page with no points.
  const points = poiFilter.clusterList[pageIndex] ?? [];
  if (isDismissed || points.length === 0) return null;

  // The order matters to the tests, which expect the sort action before the filter. The filter
  // carries the whole point and an empty ids list.
  const choose = (poi: PoiOption) => {
    log('Tapped', { poi });
    setSelectedSortType('distance');
    dispatch(setFilter({ type: POI, ids: [], poi }));
    // Points are compared by id, not by object. With castle "1" on offer, choosing tower "2" adds
    // a copy of it, while choosing castle again adds nothing.
    const isOffered = poiFilter.quickSelectOptions.some(({ id }) => id === poi.id);
    if (!isOffered) dispatch(setPoiQuickSelectOption({ ...poi }));
  };

  // An icon name that the kit does not know is skipped, and the type name then stands alone.
  return (
    <InsertPanel ground={ground}>
      <InsertHeader title={poiFilter.poiRecommendCardTitle} onClose={dismiss} />
      <ScrollView {...sidewaysRow} contentContainerStyle={styles.cards}>
        {points.map(point => (
          <LmrCard key={String(point.id)} style={styles.card} onPress={() => choose(point)}>
            <View style={styles.type}>
              {isIconName(point.icon) && <LmrIcon icon={point.icon} small style={styles.secondary} />}
              <LmrText numberOfLines={1} textStyle="xs" style={[styles.secondary, styles.typeName]}>
                {poiFilter.translations[point.type]}
              </LmrText>
            </View>
            <LmrText numberOfLines={2} textStyle="sm" weight="emphasized" style={styles.name}>
              {point.name}
            </LmrText>
          </LmrCard>
        ))}
      </ScrollView>
    </InsertPanel>
  );
};

/**
 * Kept outside the component, so InsertPanel gets the same object on each render.
 */
const ground = {
  light: setOpacity(colors.colorZephGrayTint06, 0.5),
  dark: setOpacity(colors.colorBlackTint02, 0.5),
};

/**
 * The horizontal padding belongs to the scrolled content and moves along with the cards. The
 * minimum height of the type line keeps the names level when a card has no icon or no type name.
 */
const sheet = LmrDynamicStyleSheet.create({
  cards: {
    gap: tokens.spacingMd,
    paddingTop: tokens.spacingSm + tokens.spacingMd,
    paddingBottom: tokens.spacingBase,
    paddingHorizontal: cardMargin,
  },
  card: { width: 4.1 * tokens.spacingXxl, backgroundColor: colors.backgroundTertiaryColor },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingSm,
    minHeight: tokens.lineHeightXs,
    marginBottom: tokens.spacingSm,
  },
  typeName: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
  secondary: { color: colors.textSecondaryColor },
  name: { lineHeight: tokens.lineHeightSm },
});
