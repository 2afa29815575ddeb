/*
 * Prepares tests of the panels that stand among the hotels: an element is rendered with a store of
 * its own, and the analytics events it logs are read back from a spy that is cleared before a test
 * and restored after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { HotelsActionEvents } from '@/analytics/events/HotelsActionEvents';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import type { PoiOption } from '@/store/model/poi';
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { createTestStore, type SomeState } from '@/store/testing';
import { PoiRecommendCard } from './poiRecommendCard/PoiRecommendCard';
import { QuickFilters } from './quickFilters/QuickFilters';
import { RecommendGeneralHotelsContainer } from './recommended/RecommendGeneralHotelsContainer';
import { RecommendGuestHotelsContainer } from './recommended/RecommendGuestHotelsContainer';

/**
 * Works only while the spy is in place, and keeps just the name and record of a call.
 */
const events = () =>
  jest
    .mocked(CoreAnalyticsBridge.logBackgroundEvent)
    .mock.calls.map(([name, record]) => [name, record]);

beforeEach(() => {
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockClear();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Hands back the store, so that a test can follow its state after rendering.
 */
const show = (element: ReactElement, state: SomeState = {}) => {
  const store = createTestStore(state);
  render(<Provider store={store}>{element}</Provider>);
  return store;
};
