import type { Store } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
import type { BookingSetEvents } from '@/analytics/events/BookingSetEvents';
import type { HotelsBookEvents } from '@/analytics/events/HotelsBookEvents';
import type { logBackgroundEvent } from '@/platform/analyticsBridge';
import type { MarketingAnalyticsModule } from '@/platform/host/MarketingAnalyticsBridge';
import type { HotelsClient } from '@/services/createHotelsClient';
import type { RootAction, RootState } from './rootReducer';

/** What every loading action gets handed in, so that a test can hand in others. */
export interface Services {
  logBackgroundEvent: typeof logBackgroundEvent;
  BookingSetEvents: typeof BookingSetEvents;
  HotelsBookEvents: typeof HotelsBookEvents;
  MarketingAnalyticsBridge: MarketingAnalyticsModule;
  hotelsClient: HotelsClient;
}

export type AppDispatch = ThunkDispatch<RootState, Services, RootAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, Services, RootAction>;
export type AppStore = Store<RootState, RootAction> & { dispatch: AppDispatch };

/**
 * Stands for a journey in what is remembered beside its store: each store has a `getState` of its own, which every
 * loading action gets handed. A `WeakMap` by this key forgets the journey together with its store.
 */
export type JourneyKey = () => RootState;
