import dayjs from 'dayjs';
import { DATES_FORMAT, readUtcDay } from '@/platform/dates';
import { isNightOver } from '@/store/isNightOver';
import type { SearchParameters } from '@/store/model/search';

/** The library reads 30 February as 2 March. */
const isNoRealDay = (text: string) => {
  const [, year = '', month = '', day = ''] = /^(\d{4})[-/]?(\d{1,2})[-/]?(\d{0,2})/.exec(text) ?? [];
  return day !== '' && !readUtcDay(`${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`);
};

/** "YYYY-MM-DD"; today for a missing text, nothing for an unreadable one. */
const readDay = (text: string | undefined) => {
  const date = dayjs(text);
  return date.isValid() && !isNoRealDay(text ?? '') ? date.format(DATES_FORMAT) : undefined;
};

interface StayInLink {
  checkindate?: string;
  checkoutdate?: string;
}

/** The stay that a link names. It always lasts a night at least, and begins today where the link doesn't say. */
export const readStay = ({ checkindate, checkoutdate }: StayInLink) => {
  const checkin = readDay(checkindate) ?? dayjs().format(DATES_FORMAT);
  const checkout = readDay(checkoutdate) ?? '';
  return {
    checkin,
    checkout: checkout > checkin ? checkout : dayjs(checkin).add(1, 'day').format(DATES_FORMAT),
  };
};

/** A search whose first night is over goes on from tonight. The day of departure stays, if it is still to come. */
export const fromTonight = (search: SearchParameters): SearchParameters =>
  isNightOver(search.checkin) ? { ...search, ...readStay({ checkoutdate: search.checkout }) } : search;
