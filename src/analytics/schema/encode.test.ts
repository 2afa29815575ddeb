/*
 * Checks the bytes that `encodeMiniEvent` writes, first against hex written out by hand, then
 * against the schema library as a second opinion. The tables name an event, give a record and
 * compare the whole output as text, so field order counts as much as the values. `readSchema`
 * supplies the descriptors for the checks that walk the entire schema; from these, `sampleOf` and
 * `filled` build records by calling each other. The last tests decode an event back into names and
 * hold the builder types against what the encoder does at run time.
 */
import { create, type DescField, type DescMessage, ScalarType, toBinary } from '@bufbuild/protobuf';
import { decodeMiniEvent, readSchema } from './decode';
import { encodeMiniEvent } from './encode';
import { Money_Unit } from './generated/enumerations/commons';
import { BookingStatusType } from './generated/enumerations/hotel';
import { ActionType, BookingStatus } from './generated/enumerations/hotels_frontend';
import { TappedIntention } from './generated/enumerations/trips_saved_item';
import type { MiniEvent } from './miniEvent';

/**
 * The lookahead puts a space after every pair of digits but the last, so no trailing space spoils
 * a comparison, and no bytes give an empty string.
 */
const toHex = (bytes: Uint8Array) =>
  Buffer.from(bytes)
    .toString('hex')
    .toUpperCase()
    .replace(/..(?=.)/g, '$& ');

/**
 * Takes the first two parts of the dotted name and drops any further ones. A nested name such as
 * `TripsAction.SaveTapped` would therefore lose its end here, which is why the test of refusals
 * calls `encodeMiniEvent` itself.
 */
const encode = (eventName: string, record: object) => {
  const [packageName = '', messageName = ''] = eventName.split('.');
  return toHex(encodeMiniEvent(packageName, messageName, record));
};

/**
 * The constructor makes `message` an own property that can't be enumerated, while `Object.assign`
 * adds `traceback` as an ordinary one. The encoder has to find both: 12 02 6E 6F is "no" and 1A 01
 * 74 is "t".
 */
const failure = Object.assign(new TypeError('no'), { traceback: 't' });
/**
 * The 0 and the false are there on purpose: the row that spreads this expects them as 20 00 and 38
 * 00.
 */
const checkout = { hotelId: 12, roomId: 'r', rateId: 't', cugType: 0, isPriceConsistencyCheck: false };

// Each field opens with a key, its number times 8 plus the wire type. In the Money row, 0A is
// field 1 with a length, 03 counts the letters of RUB, 10 7D is field 2 with 125 and 18 03 is
// field 3, although the record gives `unit` first. Keys above 127 take two bytes: field 1998 gives
// 15986, written F2 7C. A negative int32 is extended to 64 bits and fills ten bytes, whereas the
// sint types fold the sign in, so -5 becomes 9.
test.each<[rule: string, eventName: string, record: object, bytes: string]>([
  ['nothing for an empty record', 'hotels_frontend.HotelsAction', {}, ''],
  ['nothing for undefined and null', 'commons.Money', { currency: undefined, amount: null }, ''],
  ['nothing for a name that is no field', 'hotel.HotelCardAction', { offer: 1 }, ''],
  [
    'fields in ascending number',
    'commons.Money',
    { unit: 3, currency: 'RUB', amount: 125 },
    '0A 03 52 55 42 10 7D 18 03',
  ],
  ['0 that was given', 'commons.DateTime', { unixTimeMillis: 0 }, '08 00'],
  ['false that was given', 'hotels_frontend.HotelsAction', { isBot: false }, '98 01 00'],
  ['"" that was given', 'hotels_frontend.AdditionalInfoPricesLoaded', { searchId: '' }, '3A 00'],
  [
    'a time beyond 32 bits',
    'commons.DateTime',
    { unixTimeMillis: 1_700_000_000_000, dateTimeKind: 2 },
    '08 80 D0 95 FF BC 31 20 02',
  ],
  [
    'a full 64-bit number',
    'identity.AuditMessage',
    { statusCode: 2n ** 64n - 1n },
    '28 FF FF FF FF FF FF FF FF FF 01',
  ],
  ['a negative int32', 'car_hire.Quote', { vendorId: -1 }, '48 FF FF FF FF FF FF FF FF FF 01'],
  ['a negative sint32', 'car_hire.CarHireNoImageCar', { vendorId: -1 }, '28 01'],
  ['a negative sint64', 'commons.GeoMeasurement', { amount: -5, precision: 1 }, '08 09 10 01'],
  ['a float', 'car_hire.Coordinates', { latitude: 51.5 }, '0D 00 00 4E 42'],
  [
    'a double',
    'hotels_frontend.PoiInfo',
    { poiId: 7, distanceInMeters: 250.5 },
    '08 07 11 00 00 00 00 00 50 6F 40',
  ],
  ['empty bytes', 'direct_booking.PartnerTrackingValues', { response: new Uint8Array() }, '12 00'],
  ['a number outside its enumeration', 'commons.DateTime', { dateTimeKind: 3 }, '20 03'],
  [
    'a record within',
    'hotels_frontend.HotelsAction',
    { actionType: 1, pageLoad: { pageName: 'DayView' }, device: 2, isBot: false },
    '10 01 1A 09 0A 07 44 61 79 56 69 65 77 90 01 02 98 01 00',
  ],
  ['an empty record within', 'commons.Location', { geo: {} }, '12 00'],
  [
    'records three deep',
    'rail.Itinerary',
    { legs: [{ segments: [{ carrier: { name: 'abc' } }] }] },
    '0A 09 0A 07 12 05 0A 03 61 62 63',
  ],
  ['nothing for empty lists and maps', 'commons.EventHeader', { abTests: {}, touchpoints: [] }, ''],
  [
    'a list of numbers, packed',
    'hotels_frontend.AdditionalInfoSearchFinished',
    { couponHotels: [7, 300] },
    '62 03 07 AC 02',
  ],
  [
    'a list of floats, packed',
    'hotel.SearchParameters',
    { rating: [4.5, 3] },
    '82 03 08 00 00 90 40 00 00 40 40',
  ],
  ['a list of enumeration values, packed', 'hotel.HotelCardAction', { offerTypes: [1, 4] }, '2A 02 01 04'],
  [
    'a list of texts, one by one',
    'coupon.HotelCouponPriceProcessEvent',
    { candidateCampaignIds: ['', 'x'] },
    '22 00 22 01 78',
  ],
  [
    'a map',
    'commons.LocationAttribute',
    { locationDescriptors: { CITY: '' } },
    '32 08 0A 04 43 49 54 59 12 00',
  ],
  [
    'two members of a oneof',
    'direct_booking.Booking',
    { paymentStep: {}, faresStep: {} },
    'FA 01 00 8A 02 00',
  ],
  [
    'field 1998 last',
    'clients.SearchViewMoreSelected',
    { vastroReceiveTimestamp: {}, searchGuid: 'g' },
    '12 01 67 F2 7C 00',
  ],
  [
    'a name with an underscore, given without',
    'clients.FareAttributeOption',
    { fareAttributes: { fareLegDetails: { leg1: {} } } },
    '0A 04 12 02 0A 00',
  ],
  [
    'an error as the record',
    'hotel.SomethingWentWrong',
    { exceptionInfo: failure },
    '2A 07 12 02 6E 6F 1A 01 74',
  ],
  [
    'the price check of a checkout',
    'hotels_frontend.AdditionalInfoCheckoutPreCheckState',
    { ...checkout, searchCycleId: 's', preCheckState: 14, redirectId: 'd' },
    '08 0C 12 01 72 1A 01 74 20 00 38 00 4A 01 73 50 0E 5A 01 64',
  ],
  [
    'a move to another results list',
    'dayview_crosslink.UserCrosslinkNavigation',
    { fromPage: 2, toPage: 1 },
    '10 02 18 01',
  ],
])('writes %s', (_rule, eventName, record, bytes) => {
  expect(encode(eventName, record)).toBe(bytes);
});

// Whoever receives an event knows its fields and their values by number alone.
test.each<[eventName: string, record: object, bytes: string]>([
  [
    'hotels_frontend.HotelsAction',
    {
      actionType: ActionType.BOOKING_PERFORMED,
      bookingPerformedInfo: { bookingId: 'b', bookingStatus: BookingStatus.BOOKING_CONFIRMED },
    },
    '10 71 E2 02 05 0A 01 62 10 06',
  ],
  ['hotel.HotelsBook', { partnerId: 'p', partnerName: 'n' }, '22 01 70 2A 01 6E'],
  ['hotel.BookingUpdate', { status: BookingStatusType.CONFIRMED, partnerId: 'p' }, '18 01 22 01 70'],
  ['hotel.BookingError', { status: BookingStatusType.FAILED, partnerId: 'p' }, '18 05 32 01 70'],
  ['hotel_prices.HotelPricesAction', { priceSelectedInfo: { partnerId: 'p' } }, '32 03 1A 01 70'],
  ['trips.TripsAction', { saveTapped: { tappedIntention: TappedIntention.SAVE } }, 'B2 01 02 10 01'],
])('%s keeps its numbers', (eventName, record, bytes) => {
  // The records use the generated constants, so a changed field number or enumeration value shows
  // up here. In the first row, 10 71 carries 113 for `BOOKING_PERFORMED`, and E2 02 is the key of
  // field 44.
  expect(encode(eventName, record)).toBe(bytes);
});

// Numbers are bent into the form of their field: -1 in an unsigned 32-bit field becomes
// 4294967295, hence FF FF FF FF 0F. The long digit text is 2 to the power of 53 plus 1, which a
// JavaScript number can't hold, so it must reach `BigInt` as text. List items are filtered before
// the length is written, so two gaps around a 4 leave a length of 1.
test.each<[value: string, eventName: string, record: object, bytes: string]>([
  ['a fraction as its whole part', 'commons.Money', { amount: 129.9 }, '10 81 01'],
  ['a digit text as a number', 'hotel.HotelCardEvent', { hotelId: '42' }, '18 2A'],
  [
    'a long digit text to the last digit',
    'commons.Money',
    { amount: '9007199254740993' },
    '10 81 80 80 80 80 80 80 10',
  ],
  ['a negative count in 32 bits', 'hotel.HotelCardEvent', { hotelId: -1 }, '18 FF FF FF FF 0F'],
  ['a number as a text', 'hotel.BookingUpdate', { hotelId: 42 }, '2A 02 34 32'],
  ['no NaN', 'commons.Money', { amount: Number.NaN, unit: 3 }, '18 03'],
  ['no word where a number belongs', 'app_stats.Error', { severity: 'error', component: 'x' }, '2A 01 78'],
  [
    'no empty text where a number or a map belongs',
    'app_stats.Error',
    { httpStatusCode: '', userInfo: '' },
    '',
  ],
  ['no object where a text belongs', 'app_stats.Error', { description: { name: 'x' } }, ''],
  ['no gap in a list', 'hotel.HotelCardAction', { offerTypes: [undefined, 4, null] }, '2A 01 04'],
])('of unfit values it writes %s', (_value, eventName, record, bytes) => {
  // An unfit value costs its own field and nothing else: the row with the word for `severity`
  // still writes `component`, and none of these records may throw.
  expect(encode(eventName, record)).toBe(bytes);
});

test('writes texts as UTF-8, half a surrogate pair as U+FFFD', () => {
  // Covers each length of UTF-8: one byte for Z, two for ü, three for 東 and four for the hotel
  // sign.
  const text = 'Zürich 東京 🏨';
  const bytes = encodeMiniEvent('commons', 'LinkingGUID', { id: text });
  // Skips one byte of key and one of length. That holds while the text stays below 128 bytes, and
  // this one has 19; a longer text would need a larger slice.
  expect(Buffer.from(bytes.slice(2)).toString()).toBe(text);
  expect(encode('commons.LinkingGUID', { id: '\ud83c' })).toBe('0A 03 EF BF BD');
});

// `constructor` exists on every plain object, so this row fails if the package lookup stops asking
// for own properties. `HTTPStatusType` is refused because enumerations are not messages, and a
// dotted name is refused even if the schema has such a nested message.
test.each([
  ['hotelz', 'HTTPRequest', 'hotelz package does not exist in proto schemas.'],
  ['constructor', 'name', 'constructor package does not exist in proto schemas.'],
  ['hotel', 'Request', 'Request message does not exist in proto package hotel.'],
  ['hotel', 'HTTPStatusType', 'HTTPStatusType message does not exist in proto package hotel.'],
  [
    'trips',
    'TripsAction.SaveTapped',
    'TripsAction.SaveTapped message does not exist in proto package trips.',
  ],
  ['google', 'protobuf', 'protobuf message does not exist in proto package google.'],
])('refuses %s.%s', (packageName, messageName, error) => {
  // The record is empty, so the error can come from the lookup of the names alone.
  expect(() => encodeMiniEvent(packageName, messageName, {})).toThrow(error);
});

test('holds every message and enumeration', () => {
  // Each package maps to its number of messages and of enumerations, top level only: nested ones
  // are not counted. Since the package is the key, two files of one package would overwrite each
  // other.
  const counts = Array.from(readSchema().files, file => [
    file.proto.package,
    [file.messages.length, file.enums.length],
  ]);
  // Must be updated along with the schema. A package too many fails as well as one that is gone.
  expect(Object.fromEntries(counts)).toEqual({
    app_stats: [23, 3],
    apps: [7, 2],
    apps_hotel: [2, 2],
    autosuggest: [2, 1],
    car_hire: [17, 4],
    clients: [43, 2],
    commons: [35, 16],
    coupon: [13, 11],
    dayview_crosslink: [1, 1],
    direct_booking: [33, 8],
    experiment_choke_point: [2, 0],
    flights: [9, 1],
    flights_search: [1, 0],
    hotel: [52, 23],
    hotel_prices: [2, 0],
    hotels_frontend: [83, 47],
    identity: [13, 1],
    pqs: [7, 0],
    rail: [8, 1],
    sandbox: [34, 14],
    trips: [3, 10],
    trips_saved_item: [4, 4],
    vehicle: [0, 2],
  });
});

test('has room in every mini event for what the host adds', () => {
  const miniEvents = Array.from(readSchema().files, file => file.messages)
    .flat()
    .filter(({ field, typeName }) => {
      // A mini event is recognised by the type of its `header`, not by its name.
      const isMiniEvent = field.header?.message?.typeName === 'commons.MiniHeader';
      return isMiniEvent && typeName !== 'commons.BaseMiniEvent';
    });
  // A message without the field yields undefined here, which differs from 1998 too, so absence and
  // a wrong number are both caught.
  const lacking = miniEvents.filter(({ field }) => field.vastroReceiveTimestamp?.number !== 1998);
  expect(lacking.map(({ typeName }) => typeName)).toEqual([]);
});

/**
 * Maps must be asked for first, because their descriptor also carries the type of their values and
 * would pass for a plain field further down. Enumerations have no scalar type and end up with the
 * field number. No sample is 0, false or '', since the library leaves those out of proto3 fields
 * without presence while the encoder writes them.
 */
const sampleOf = (field: DescField, depth: number): unknown => {
  if (field.fieldKind === 'map') return { key: 'value' };
  if (field.message) return depth > 0 ? filled(field.message, depth - 1) : {};
  if (field.scalar === ScalarType.STRING) return field.name;
  if (field.scalar === ScalarType.BYTES) return new Uint8Array([1, 2]);
  return field.scalar === ScalarType.BOOL ? true : field.number;
};

/**
 * `depth` ends the recursion, which a message that contains itself would otherwise keep going.
 * With 2, the message and two levels below it are filled, and records beneath those are empty.
 * Lists get their value twice, so that packing and repeated keys are both exercised.
 */
const filled = (message: DescMessage, depth: number): Record<string, unknown> =>
  Object.fromEntries(
    message.fields.map(field => {
      const value = sampleOf(field, depth);
      return [field.localName, field.fieldKind === 'list' ? [value, value] : value];
    }),
  );

test('writes every message as the schema library does', () => {
  for (const { messages, proto } of readSchema().files)
    for (const message of messages) {
      const record = filled(message, 2);
      const expected = toBinary(message, create(message, record));
      // The type name stands on both sides so that a mismatch tells which message it belongs to.
      expect([message.typeName, toHex(encodeMiniEvent(proto.package, message.name, record))]).toEqual([
        message.typeName,
        toHex(expected),
      ]);
    }
});

test('can be read back with its names', () => {
  const price = { amount: 99, unit: Money_Unit.WHOLE };
  const event = encodeMiniEvent('hotels_frontend', 'HotelsAction', {
    actionType: ActionType.SEARCH_RESULT_LOADED,
    isBot: false,
    searchResultLoaded: { price },
  });
  // Goes in as base64 to take the text branch of the decoder. The amount returns as '99' because
  // protobuf's JSON form writes 64-bit integers as strings.
  expect(decodeMiniEvent('hotels_frontend.HotelsAction', Buffer.from(event).toString('base64'))).toEqual({
    actionType: 'SEARCH_RESULT_LOADED',
    isBot: false,
    searchResultLoaded: { price: { amount: '99', unit: 'WHOLE' } },
  });
});

test('lets builders give only what a message holds', () => {
  type Action = MiniEvent<'hotels_frontend', 'HotelsAction'>;
  const records: Action[] = [
    { actionType: ActionType.PAGE_LOAD, pageLoad: { pageName: 'DayView' } },
    // @ts-expect-error no such field
    { actionTyp: ActionType.PAGE_LOAD },
    // @ts-expect-error a text for a number
    { actionType: 'PAGE_LOAD' },
    // @ts-expect-error a number for a text, one level down
    { pageLoad: { pageName: 1 } },
    // @ts-expect-error the host fills the header
    { header: {} },
  ];
  // The types are stricter than the encoder: the unknown key and the word for a number vanish, but
  // the page name 1 is written as the text "1" (31), and an empty header goes out as 0A 00.
  expect(records.map(record => encode('hotels_frontend.HotelsAction', record))).toEqual([
    '10 01 1A 09 0A 07 44 61 79 56 69 65 77',
    '',
    '',
    '1A 03 0A 01 31',
    '0A 00',
  ]);
});
