import { culture } from '@/platform/culture';
import { formatDate } from '@/platform/format';
import { formatShortDay } from '../searchControls/shortDateFormatsByLocale';

/** A night of the stay, given as "YYYY-MM-DD": "Jun 12th". That order is English; other languages have their own. */
export const formatNight = (day: string, inEnglish = 'MMM Do') =>
  culture.fullLocale.startsWith('en') ? formatDate(day, inEnglish, false) : formatShortDay(day);
