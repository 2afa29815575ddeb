import { now, ONE_DAY, readUtcDay, toDayText } from '@/platform/dates';

/**
 * The days chosen on the calendar, as "YYYY-MM-DD". As points in time they would turn into the day before
 * wherever the clocks change at midnight.
 */
export interface ChosenStay {
  checkin?: string;
  checkout?: string;
  /** No later day can be chosen. */
  lastDay: string;
}

const DAYS_AHEAD = 365;
const MOST_NIGHTS = 30;

/** The calendar gives and takes days as midnights in UTC. */
export const toDay = (date: Date) => date.toISOString().slice(0, 10);

const readDay = (text: string | undefined) => (readUtcDay(text) ? text : undefined);

const daysAfter = (day: string, count: number) => toDay(new Date(Date.parse(day) + count * ONE_DAY));

export const firstCalendarDay = () => toDayText(now());
export const lastCalendarDay = () => daysAfter(firstCalendarDay(), DAYS_AHEAD);
/** A stay can begin on that day. */
export const isAhead = (day: string) => day >= firstCalendarDay();

/** The stay that the calendar opens with. A check-in without a check-out limits nothing yet. */
export const openStay = (checkin?: string, checkout?: string): ChosenStay => ({
  checkin: readDay(checkin),
  checkout: readDay(checkout),
  lastDay: lastCalendarDay(),
});

/** A check-in alone leaves the check-outs that a stay can end on. Without a check-in there is no choice. */
export const chooseStay = (start?: string, end?: string): ChosenStay | undefined => {
  const [checkin, checkout] = [readDay(start), readDay(end)];
  if (!checkin) return undefined;
  return checkout && checkout !== checkin
    ? { checkin, checkout, lastDay: lastCalendarDay() }
    : { checkin, lastDay: daysAfter(checkin, MOST_NIGHTS) };
};

type CompleteStay = ChosenStay & Required<Pick<ChosenStay, 'checkin' | 'checkout'>>;

export const isComplete = (stay: ChosenStay): stay is CompleteStay =>
  Boolean(stay.checkin && stay.checkout && stay.checkin !== stay.checkout);
