import { isEqual } from 'es-toolkit/predicate/isEqual';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';
import { clearHotelScrollAnchors, setHotelScrollAnchor } from '@/store/actions/hotel';
import type { ScrollAnchor, SectionView } from '@/store/slices/hotelStatic';
import type { AppStore } from '@/store/types';
import { coveredHeight } from '../../../components/subPage/scrollHotelDetails';
import type { AnchorPlaces } from './anchorTabs';

/** Room left above the prices, so that what comes before them can be seen, too. */
const ROOM_ABOVE_PRICES = Platform.OS === 'ios' ? 80 : 85;

const topOf = (view: SectionView) =>
  new Promise<number>(resolve => {
    view.measure((_x, _y, _width, _height, _pageX, pageY) => resolve(pageY));
  });

/**
 * Where the page is scrolled to, and where its parts begin. Only the header follows it: no section is drawn anew for
 * scrolling. The store keeps the views of the parts, for the pages that scroll this one from afar.
 */
export const createPageScroll = ({ dispatch, getState }: AppStore) => {
  const listeners = new Set<() => void>();
  let offset = 0;
  let places: AnchorPlaces = {};
  /**
   * The first view of the page. Others are measured from it, so that it doesn't matter how far the page is scrolled.
   */
  let start: SectionView | null = null;

  const notify = () => {
    for (const listener of listeners) listener();
  };

  const placeOf = async (anchor: ScrollAnchor) => {
    const view = getState().hotelStatic.scrollAnchors[anchor];
    if (!view || !start) return undefined;
    const [top, startTop] = await Promise.all([topOf(view), topOf(start)]);
    return Math.ceil(top - startTop);
  };

  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** In whole points. */
    getOffset: () => offset,
    getPlaces: () => places,

    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset = Math.ceil(nativeEvent.contentOffset.y);
      notify();
    },
    setStart: (view: SectionView | null) => {
      start = view;
      // The page ends. The clean-up of an effect wouldn't tell: it may only begin anew.
      if (!view) dispatch(clearHotelScrollAnchors());
    },
    setAnchor: (anchor: ScrollAnchor, view: SectionView | null) =>
      dispatch(setHotelScrollAnchor({ [anchor]: view })),

    /** To be called whenever the page has become longer or shorter: its parts have moved. */
    measure: async () => {
      const anchors = Object.keys(getState().hotelStatic.scrollAnchors) as ScrollAnchor[];
      const measured = await Promise.all(
        anchors.map(async anchor => [anchor, await placeOf(anchor)] as const),
      );
      const moved: AnchorPlaces = Object.fromEntries(measured);
      if (isEqual(moved, places)) return;
      places = moved;
      notify();
    },

    scrollTo: async (anchor: ScrollAnchor) => {
      const place = await placeOf(anchor);
      if (place === undefined) return;
      const roomAbove = anchor === 'seeRates' ? ROOM_ABOVE_PRICES : 0;
      getState().hotelStatic.scrollRef?.scrollTo({
        y: Math.max(place - coveredHeight() - roomAbove, 0),
        animated: true,
      });
    },
  };
};

export type PageScroll = ReturnType<typeof createPageScroll>;
