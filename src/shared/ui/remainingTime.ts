import { ONE_DAY, ONE_HOUR, ONE_MINUTE } from '@/platform/dates';

type Translate = (key: string, ...args: unknown[]) => string;

const plural = (count: number) => (count > 1 ? 's' : '');

const wordDays = (translate: Translate, days: number) =>
  translate(days === 1 ? 'hdb_directDiscount_days1' : 'hdb_directDiscount_daysOther', days);

/** Some languages mark the place of the number with "@@hours@@" instead of a placeholder in braces. */
const wordHours = (translate: Translate, hours: number) =>
  translate(`hdb_DirectDiscount_banner_hour${plural(hours)}`, hours).replace('@@hours@@', String(hours));

/**
 * Words how long an offer still lasts. From one day on in days and started hours, below that in hours and started
 * minutes; nothing when it is over.
 */
export const formatRemainingTime = ({
  translate,
  timeRemain = 0,
}: {
  translate: Translate;
  timeRemain?: number;
}): string => {
  if (!(timeRemain > 0)) return '';
  const days = Math.floor(timeRemain / ONE_DAY);

  if (days >= 1) {
    const hours = Math.ceil((timeRemain / ONE_HOUR) % 24);
    if (hours === 0) return wordDays(translate, days);
    if (hours === 24) return wordDays(translate, days + 1);
    return translate(`hdb_DirectDiscount_banner_time_day${plural(days)}_hour${plural(hours)}`, days, hours);
  }

  const hours = Math.floor(timeRemain / ONE_HOUR);
  const minutes = Math.ceil((timeRemain / ONE_MINUTE) % 60);
  if (minutes === 60) return hours === 23 ? wordDays(translate, 1) : wordHours(translate, hours + 1);
  if (minutes === 0) return wordHours(translate, hours);
  if (hours === 0) {
    return minutes === 1
      ? translate('hdb_DirectDiscount_banner_time_minute')
      : translate('hdb_DirectDiscount_banner_time_minutes', minutes);
  }
  return translate(
    `hdb_DirectDiscount_banner_time_hour${plural(hours)}_minute${plural(minutes)}`,
    hours,
    minutes,
  );
};
