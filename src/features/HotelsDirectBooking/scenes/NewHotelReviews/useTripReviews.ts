import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { requestCulture } from '@/platform/culture';
import { getReviewsResults, paginateReviewsResults } from '@/services/actions/reviews';
import { RequestCanceller } from '@/services/RequestCanceller';
import {
  clearReviewsFilters,
  setReviews,
  setReviewsEndReached,
  setReviewsFilters,
} from '@/store/actions/reviews';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import type { ReviewsResults } from '@/store/model/reviews';
import type { HotelReviewsState } from '@/store/slices/hotelReviews';
import type { ReviewsFiltersState } from '@/store/slices/reviewsFilters';
import { reviewsOf, TRIP } from '../../components/reviews/partners';

/** So many pages in a row without one review to show: there is hardly any more. */
const MOST_PAGES_IN_VAIN = 10;

/** In the order of the groups, even those without a choice. */
const queryFilters = (filters: ReviewsFiltersState) =>
  encodeURIComponent(JSON.stringify(Object.values(filters)));

const isLastPage = ({ results, reviewsEndReached }: HotelReviewsState): boolean => {
  const { reviews, searchStatus } = results;
  if (!reviews?.length || reviewsEndReached) return true;
  return searchStatus?.completed === true || reviews.length === searchStatus?.total;
};

/**
 * The reviews that can be filtered and come page by page. They live in the store of the hotel details, which get
 * their unfiltered first page back when the page closes. Without a hotel nothing is asked for.
 */
export const useTripReviews = (hotelId: string | undefined, openingReviews: ReviewsResults) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const held = useAppSelector(state => state.hotelReviews);
  const filters = useAppSelector(state => state.reviewsFilters);
  const [state, setState] = useState<'idle' | 'reloading' | 'failed'>('idle');
  const pending = useRef<RequestCanceller>(undefined);
  const askedWith = useRef(filters);
  const shownWith = useRef(filters);

  // A failed request leaves an empty record in the store for a moment.
  const [shown, setShown] = useState(held.results);
  if (held.results.reviews && held.results !== shown) setShown(held.results);

  /** Takes the place of the request under way. After a failure the store gets `otherwise`. */
  const ask = async (
    load: typeof paginateReviewsResults,
    offset: number,
    chosen: string,
    otherwise: ReviewsResults,
  ): Promise<'loaded' | 'failed' | 'overtaken'> => {
    pending.current?.cancel();
    const canceller = new RequestCanceller();
    pending.current = canceller;
    await dispatch(load({ ...requestCulture, hotelId, filters: chosen, offset }, canceller));
    if (pending.current !== canceller) return 'overtaken';
    pending.current = undefined;
    if (store.getState().hotelReviews.results.reviews) return 'loaded';
    dispatch(setReviews(otherwise));
    return 'failed';
  };

  /** Asks for pages until there are more than the `seen` reviews: a page may hold the other partner's alone. */
  const readOn = async (seen: number, pagesLeft = MOST_PAGES_IN_VAIN): Promise<void> => {
    const before = store.getState().hotelReviews;
    const { reviews = [] } = before.results;
    if (reviewsOf(TRIP, reviews).length > seen || isLastPage(before)) return;
    if (pagesLeft === 0) {
      dispatch(setReviewsEndReached(true));
      return;
    }
    const outcome = await ask(paginateReviewsResults, reviews.length, queryFilters(filters), before.results);
    if (outcome === 'failed') setState('failed');
    if (outcome === 'loaded') return readOn(seen, pagesLeft - 1);
  };

  const reload = async () => {
    askedWith.current = filters;
    setState('reloading');
    const outcome = await ask(getReviewsResults, 0, queryFilters(filters), shown);
    if (outcome === 'overtaken') return;
    setState('idle');
    if (outcome === 'loaded') {
      shownWith.current = filters;
      return readOn(0);
    }
    // The choice goes back to what the reviews on show were asked with, so that it can be made again.
    askedWith.current = shownWith.current;
    for (const filter of Object.values(shownWith.current)) dispatch(setReviewsFilters(filter));
  };

  const askForMore = () => {
    if (!hotelId || pending.current) return;
    setState('idle');
    readOn(reviewsOf(TRIP, held.results.reviews).length);
  };

  const followFilters = useEffectEvent(() => {
    if (hotelId && !isEqual(askedWith.current, filters)) reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a choice of filters is what asks for other reviews
  useEffect(() => followFilters(), [filters]);

  const leave = useEffectEvent(() => {
    if (!hotelId) return;
    dispatch(clearReviewsFilters());
    // At once, or reviews that are opened again before the reply would begin with what the filters left.
    dispatch(setReviews(openingReviews));
    ask(getReviewsResults, 0, '', openingReviews);
  });
  useEffect(() => () => leave(), []);

  return {
    tripReviews: shown,
    isReloading: state === 'reloading',
    hasFailed: state === 'failed',
    isFinished: state === 'idle' && isLastPage(held),
    askForMore,
  };
};
