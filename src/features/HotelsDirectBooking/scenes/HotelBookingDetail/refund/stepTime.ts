import { dateFormatter } from '@/platform/dateFormatter';
import { readDate } from '@/platform/dates';

const MINUTES = 60;

/** Whole hours from UTC on this device at that moment: "GMT+08". */
const zoneAt = (date: Date) => {
  const offset = -date.getTimezoneOffset();
  const hours = Math.floor(Math.abs(offset) / MINUTES);
  return `GMT${offset < 0 ? '-' : '+'}${String(hours).padStart(2, '0')}`;
};

/** When a step was taken, on the traveller's clock; an empty text for a time that can't be read. */
export const stepTimeOf = (timestamp: string | undefined): string => {
  const date = readDate(timestamp, 'utc');
  return date ? `${dateFormatter.getDateTime(date)}(${zoneAt(date)})` : '';
};
