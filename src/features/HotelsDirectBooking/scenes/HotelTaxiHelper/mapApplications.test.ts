/*
 * Checks the links made from one card on either platform, then which applications remain once the
 * phone has been asked. The first test sets no platform and so relies on a default other than iOS.
 */
import { Linking, Platform } from 'react-native';
import { installedOf, linkedApplications } from './mapApplications';
import { taxiCardOf } from './taxiCard';

/**
 * The two languages differ, so a link shows which one was taken: the traveller's name, the
 * driver's street. "&" and "ß" show the escaping, as %26 and %C3%9F. Coordinates put the longitude
 * first, while the links put the latitude first.
 */
const card = taxiCardOf({
  locale_hotel_name: 'Bed & Bath',
  native_hotel_name: 'Bett',
  locale_street_address: 'Oak Street 1',
  native_street_address: 'Eichenstraße 1',
  coordinates: [13.4, 52.5],
});
const links = (from = card) => linkedApplications(from).map(({ url }) => url);

test('on Android one link leads to every map application', () => {
  expect(links()).toEqual(['geo:52.5,13.4?q=52.5,13.4']);
  expect(links({ ...card, position: undefined })).toEqual([]);
});

describe('on iOS', () => {
  beforeEach(() => jest.replaceProperty(Platform, 'OS', 'ios'));

  test('each application has a link of its own', () => {
    expect(links()).toEqual([
      'comgooglemaps://?daddr=Bed%20%26%20Bath+Eichenstra%C3%9Fe%201&center=52.5%2C13.4',
      'http://maps.apple.com/?daddr=Bed%20%26%20Bath+Eichenstra%C3%9Fe%201',
      'https://waze.com/ul?ll=52.5%2C13.4',
      'baidumap://map/marker?location=52.5%2C13.4&title=Bed%20%26%20Bath&content=Eichenstra%C3%9Fe%201' +
        '&coord_type=wgs84&mode=driving&src=com.quorvel.hotels',
    ]);
  });

  // Waze and Baidu need a position and drop out; Google's link only loses its `center`. The empty
  // international name gives way to "Bett".
  test('without a position only those are left that can look the address up', () => {
    expect(links({ ...card, position: undefined, name: { forDriver: 'Bett', forTraveller: '' } })).toEqual([
      'comgooglemaps://?daddr=Bett+Eichenstra%C3%9Fe%201',
      'http://maps.apple.com/?daddr=Bett+Eichenstra%C3%9Fe%201',
    ]);
  });

  // The phone is asked about `checkLink`, not about the link that opens. An error counts as not
  // installed and doesn't spoil the other answers.
  test('the phone says which of them it has', async () => {
    jest.spyOn(Linking, 'canOpenURL').mockImplementation(async link => {
      if (link === 'baidumap://map/marker') throw new Error('Not declared');
      return link === 'maps:' || link === 'waze://';
    });
    const installed = await installedOf(linkedApplications(card));
    expect(installed.map(({ name }) => name)).toEqual(['Apple Maps', 'Waze']);
  });
});
