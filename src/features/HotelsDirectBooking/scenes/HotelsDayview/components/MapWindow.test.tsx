import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { LmrMap, type LmrMapHandle } from '@/shared/kit/LmrMap';
import { MapWindow, type MapWindowProps } from './MapWindow';

const boundary = { n_e_lat: 22.723149, n_e_lng: 114.25042, s_w_lat: 22.489923, s_w_lng: 113.818043 };
const region = { latitude: 38.7, longitude: -9.1, latitudeDelta: 0.1, longitudeDelta: 0.2 };
const hotel = { latitude: 38.71, longitude: -9.13 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(600));

/** The mocked map's operations are the same for all maps. */
const journeys = () => {
  const map = createRef<LmrMapHandle>();
  const { unmount } = render(<LmrMap ref={map} />);
  const { animateToRegion } = map.current as LmrMapHandle;
  unmount();
  return animateToRegion as jest.Mock;
};

test('shows the searched area once it is known', () => {
  const area = (props: Partial<MapWindowProps>) => <MapWindow searchFinished {...props} />;
  render(area({}));
  expect(screen.queryByTestId('map-window')).toBeNull();
  screen.rerender(area({ boundary, coordinates: [hotel] }));
  const shown = screen.getByTestId('map-window').props.region;
  expect(shown.latitude).toBeCloseTo(22.606536);
  expect(shown.longitude).toBeCloseTo(114.0342315);
  expect(shown.latitudeDelta).toBeCloseTo(0.233226);
  expect(shown.longitudeDelta).toBeCloseTo(0.432377);
});

test('moves to the hotels with the first update after the one that finished the search', () => {
  const animateToRegion = journeys();
  const area = (searchFinished: boolean, target: typeof region | null = region) => (
    <MapWindow boundary={boundary} region={target} searchFinished={searchFinished} />
  );
  render(area(false));
  screen.rerender(area(true));
  settle();
  expect(animateToRegion).not.toHaveBeenCalled();
  screen.rerender(area(true, null));
  settle();
  expect(animateToRegion).not.toHaveBeenCalled();
  screen.rerender(area(true));
  settle();
  expect(animateToRegion.mock.calls).toEqual([[region, 1000]]);
});
