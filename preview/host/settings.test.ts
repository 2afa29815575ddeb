/*
 * Holds the settings reader and writer to being each other's inverse, from an address to settings
 * and back, and checks the fallbacks and the back end's path.
 */
import { backendPath, readSettings, writeSettings } from './settings';

// No row may spell out a default, because the writer drops it: `os=Android` would fail the last
// check. `direction=ltr` stays, as Arabic defaults to rtl.
test.each([
  [''],
  ['os=iOS&culture=de-DE&appearance=dark&signedIn=true'],
  ['culture=ar-AE&direction=ltr'],
  ['location=DENIED_ERROR_REQUIRE_RATIONALE'],
  ['flag.HotelsPoiFilterAndroid=false&flag.t_version=7&trouble.search=slow&trouble.*=fail'],
  ['screen=HotelsDayView&prop.placeid=27544008&props=%7B%22rooms%22%3A2%7D'],
  ['screen=HDBCheckout&sample'],
])('a state survives its own address: %s', address => {
  const settings = readSettings(new URLSearchParams(address));
  expect(readSettings(writeSettings(settings))).toEqual(settings);
  // Sorted, since the writer has an order of its own.
  expect([...writeSettings(settings)].sort()).toEqual([...new URLSearchParams(address)].sort());
});

test('what is unknown or unreadable falls back', () => {
  const address = 'os=Symbian&culture=xx&trouble.search=explode&props=%7Bbroken';
  expect(readSettings(new URLSearchParams(address))).toEqual(readSettings(new URLSearchParams()));
});

test('an Arabic culture writes from right to left unless told otherwise', () => {
  expect(readSettings(new URLSearchParams('culture=ar-AE')).direction).toBe('rtl');
});

test('the back end’s address carries its troubles', () => {
  expect(backendPath({ search: 'slow', prices: 'fail' })).toBe('/backend/trouble:search=slow,prices=fail');
});
