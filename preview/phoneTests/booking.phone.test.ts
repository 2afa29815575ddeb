/*
 * Books a room in the bundle of each platform, from a hotel's day view to the confirmation, by
 * what can be read on the page.
 */
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import { card, guest } from '@/testing/sampleEntries';
import { startPhone } from './phone';
import { travellerWith } from './traveller';

const stay = { checkindate: '2030-06-12', checkoutdate: '2030-06-14', guests: '2', rooms: '1' };

// Has to come before `startPhone`, which hands the bundle the timers and `Date` of that moment.
// Months count from 0, so it is noon UTC on 1 June 2030, eleven days before the stay.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

test.each(['android', 'ios'] as const)('a room is booked with the bundle for %s', async platform => {
  const phone = startPhone(platform);
  const { press, see, type } = travellerWith(phone);

  phone.open(hotelDayViewPageKey, { placeid: '27539877', placename: 'Edinburgh', ...stay });
  await press('Skerry Mews');
  await press('Select');
  await type(guest);
  await press('Next');
  await type(card);
  await press('Book now');
  await see('Your room is booked');
});
