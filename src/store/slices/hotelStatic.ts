import {
  HOTEL_ERROR_CLEAR,
  HOTEL_ERROR_SET,
  HOTEL_SCROLL_ANCHOR_SET,
  HOTEL_SCROLL_ANCHORS_CLEAR,
  HOTEL_SCROLL_REF_SET,
  HOTEL_SET,
} from '../actionTypes';
import type { HotelContent } from '../model/hotel';
import { type LoadingState, loadingSlice } from '../slice';

/** What other pages need of the details page's scrolling view, to bring the details page back to its offers. */
export interface ScrollingView {
  scrollTo(position: { x?: number; y?: number; animated?: boolean }): void;
}

export interface SectionView {
  measure(
    onMeasured: (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void,
  ): void;
}

/** The details page's sections that can be scrolled to. */
export type ScrollAnchor = 'seeRates' | 'availableDeals' | 'hotelRating' | 'location' | 'hotelDescription';
export type ScrollAnchors = Partial<Record<ScrollAnchor, SectionView | null>>;

export interface HotelStaticState extends LoadingState {
  /** Never false again: a store loads one hotel's content once, even when that failed. */
  finishedLoading: boolean;
  hotel: HotelContent;
  scrollRef: ScrollingView | null;
  scrollAnchors: ScrollAnchors;
}

const initialState: HotelStaticState = {
  error: false,
  finishedLoading: false,
  hotel: {},
  scrollRef: null,
  scrollAnchors: {},
};

const loading = loadingSlice(initialState, {
  data: { type: HOTEL_SET, payload: 'hotel', field: 'hotel', also: { finishedLoading: true } },
  failed: { type: HOTEL_ERROR_SET, also: { finishedLoading: true } },
  recovered: { type: HOTEL_ERROR_CLEAR },
});

type Action =
  | { type: typeof HOTEL_SCROLL_REF_SET; ref: ScrollingView | null }
  | { type: typeof HOTEL_SCROLL_ANCHOR_SET; anchor: ScrollAnchors }
  | { type: typeof HOTEL_SCROLL_ANCHORS_CLEAR }
  | Parameters<typeof loading>[1];

export const hotelStatic = (state: HotelStaticState = initialState, action: Action): HotelStaticState => {
  switch (action.type) {
    case HOTEL_SCROLL_REF_SET:
      return { ...state, scrollRef: action.ref };
    case HOTEL_SCROLL_ANCHOR_SET:
      return { ...state, scrollAnchors: { ...state.scrollAnchors, ...action.anchor } };
    case HOTEL_SCROLL_ANCHORS_CLEAR:
      return { ...state, scrollRef: null, scrollAnchors: {} };
    default:
      return loading(state, action);
  }
};
