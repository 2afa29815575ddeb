/*
 * Runs the real action creators through the map search reducer, following one search from its
 * failure to the restart and the clearing of its error.
 */
import {
  clearMapPluslError,
  hotelMapPlusEntitySet,
  hotelMapPlusSet,
  setMapPlusError,
  setMapPlusLodingFinished,
} from '../actions/map';
import { createInitialState } from '../rootReducer';
import { hotelMapPlus } from './hotelMapPlus';

test('a map search ends with searchFinished, and a new search leaves only its place', () => {
  const failed = [hotelMapPlusSet({ totalHotels: 3 }), setMapPlusError('no network')].reduce(
    hotelMapPlus,
    createInitialState().hotelMapPlus,
  );
  expect(failed).toMatchObject({
    error: true,
    errorMessage: 'no network',
    searchFinished: true,
    finishedLoading: false,
  });

  // The second step starts from `failed`, so it shows what a new search inherits.
  const restarted = [setMapPlusLodingFinished(false), hotelMapPlusEntitySet({ name: 'Porto' })].reduce(
    hotelMapPlus,
    failed,
  );
  // Restarting does not lift the error; that takes the clearing action checked last.
  expect(restarted).toMatchObject({ error: true, searchFinished: false, finishedLoading: false });
  expect(restarted.results).toEqual({ entity: { name: 'Porto' } });
  expect(hotelMapPlus(restarted, clearMapPluslError()).error).toBe(false);
});
