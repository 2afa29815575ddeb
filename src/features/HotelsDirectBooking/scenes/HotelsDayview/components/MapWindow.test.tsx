/*
 * Checks when MapWindow puts a real map in place of the drawn one, and when that map travels to
 * the hotels. The map's movements are read from a mock, and fake timers control the timeout that
 * starts them.
 */
import { mapOperations } from '@preview/host/mapsForTests';
import { render, screen } from '@testing-library/react-native';
import { wait } from '@/testing/wait';
import { MapWindow, type MapWindowProps } from './MapWindow';

const boundary = { n_e_lat: 22.723149, n_e_lng: 114.25042, s_w_lat: 22.489923, s_w_lng: 113.818043 };
const region = { latitude: 38.7, longitude: -9.1, latitudeDelta: 0.1, longitudeDelta: 0.2 };
const hotel = { latitude: 38.71, longitude: -9.13 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows the searched area once it is known', () => {
  const area = (props: Partial<MapWindowProps>) => <MapWindow searchFinished {...props} />;
  render(area({}));
  expect(screen.queryByTestId('map-window')).toBeNull();
  // A latitude that comes as text doesn't count as a known area, so there is still no map.
  screen.rerender(area({ boundary: { ...boundary, n_e_lat: '22.723149' as never } }));
  expect(screen.queryByTestId('map-window')).toBeNull();
  screen.rerender(area({ boundary, coordinates: [hotel] }));
  // The middle and the span of the boundary: (22.723149 + 22.489923) / 2 = 22.606536, and
  // 22.723149 - 22.489923 = 0.233226.
  const shown = screen.getByTestId('map-window').props.region;
  expect(shown.latitude).toBeCloseTo(22.606536);
  expect(shown.longitude).toBeCloseTo(114.0342315);
  expect(shown.latitudeDelta).toBeCloseTo(0.233226);
  expect(shown.longitudeDelta).toBeCloseTo(0.432377);
});

test('moves to the hotels with the first update after the one that finished the search', async () => {
  const { animateToRegion } = mapOperations;
  const area = (searchFinished: boolean, target: typeof region | null = region) => (
    <MapWindow boundary={boundary} region={target} searchFinished={searchFinished} />
  );
  render(area(false));
  // This update only records that the search has finished; the move needs another one after it.
  screen.rerender(area(true));
  await wait(600);
  expect(animateToRegion).not.toHaveBeenCalled();
  // Both updates are late enough for a move, so it is the missing or empty region alone that
  // prevents it.
  for (const nowhere of [null, {} as never]) {
    screen.rerender(area(true, nowhere));
    await wait(600);
    expect(animateToRegion).not.toHaveBeenCalled();
  }
  screen.rerender(area(true));
  await wait(600);
  expect(animateToRegion.mock.calls).toEqual([[region, 1000]]);
});
