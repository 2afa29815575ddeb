/*
 * Checks how replies for several hotels add up in the reducer when they come one after another, as
 * in polling: which record wins, in what order, and with which status.
 */
import { MULTI_HOTELS_CLEAR, MULTI_HOTELS_ERROR_SET, MULTI_HOTELS_SET } from '../actionTypes';
import { type MultiHotelsState, multiHotels } from './multiHotels';

/**
 * The status is given for the reply only; the reducer stamps it on each hotel.
 */
const reply = (status: string, ...hotels: [hotelId: string, name: string][]) => ({
  type: MULTI_HOTELS_SET,
  result: {
    hotels: hotels.map(([hotelId, name]) => ({ hotelId, name })),
    nightsForPrice: '2 nights',
    meta: { status, searchId: 's', offers: hotels.length, requestId: 'r' },
  },
});

const after = (...actions: Parameters<typeof multiHotels>[1][]) =>
  actions.reduce<MultiHotelsState | undefined>(multiHotels, undefined)!;

/**
 * Shortens each hotel to id, name and status, so one comparison covers order, winner and stamp.
 */
const listed = ({ result }: MultiHotelsState) =>
  result.hotels.map(hotel => `${hotel.hotelId} ${hotel.name} ${hotel.status}`);

// In the second case "1" and "2" are held when "3" and "2" arrive: the arrivals lead, the old "2"
// gives way and "1" follows. A first reply skips this merge, which is why its duplicates stay.
test.each([
  [
    'the first reply is taken whole, duplicates included',
    [reply('PENDING', ['1', 'a'], ['1', 'b'])],
    ['1 a PENDING', '1 b PENDING'],
  ],
  [
    'newer records win and come first; the others stay with the status they came with',
    [reply('PENDING', ['1', 'old'], ['2', 'old']), reply('COMPLETED', ['3', 'new'], ['2', 'new'])],
    ['3 new COMPLETED', '2 new COMPLETED', '1 old PENDING'],
  ],
  ['an empty reply keeps every hotel', [reply('PENDING', ['1', 'a']), reply('COMPLETED')], ['1 a PENDING']],
  [
    'a failure keeps every hotel',
    [reply('PENDING', ['1', 'a']), { type: MULTI_HOTELS_ERROR_SET, errorMessage: 'x' }],
    ['1 a PENDING'],
  ],
  ['clearing forgets them', [reply('PENDING', ['1', 'a']), { type: MULTI_HOTELS_CLEAR }], []],
])('%s', (_, actions, expected) => {
  expect(listed(after(...actions))).toEqual(expected);
});

test('the newest reply gives the status that decides about the next poll', () => {
  // An empty reply adds no hotel but still replaces `meta`.
  expect(after(reply('PENDING', ['1', 'a']), reply('COMPLETED')).result.meta.status).toBe('COMPLETED');
});
