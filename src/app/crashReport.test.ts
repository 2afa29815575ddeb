/*
 * Checks which known screen name crashedScreen finds in a component path.
 */
import { crashedScreen } from './crashReport';

// The first path holds two known names. HotelsDayview wins by coming earlier in the list of names,
// though later in the path.
it.each([
  ['at Price\n at HotelMapView\n at HotelsDayview', 'HotelsDayview'],
  ['at HotelsBrowsed (bundle:1:1)', 'HotelsBrowsed'],
  ['at GestureRoot\n at Provider', undefined],
])('finds the screen of the path %j', (componentPath, screen) => {
  expect(crashedScreen(componentPath)).toBe(screen);
});
