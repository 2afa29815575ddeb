/*
 * Turns the stay and the guests of a search into the short texts of the search box. A missing day
 * gives way to a prompt, so both labels can be shown as they are.
 */
import { culture } from '@/platform/culture';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import { readChildrenAges } from '../guests/childrenAges';
import { formatShortDay } from '../shortDateFormatsByLocale';

const labelDay = (day: string | undefined, placeholder: string) => {
  const { fullLocale } = culture;
  const label = day ? formatShortDay(day) : placeholder;
  // Lower case covers the prompt as well as the month: "Check-in" becomes "check-in".
  return fullLocale === 'pt-BR' ? label.toLowerCase() : label;
};

export const labelStay = ({ checkin, checkout }: SearchParameters) => ({
  checkin: labelDay(checkin, translate('hdb_check_in')),
  checkout: labelDay(checkout, translate('hdb_check_out')),
});

/** Adults and children together. A search without a number of adults is one for one traveller. */
export const countGuests = ({ adults, childrenAges }: SearchParameters) =>
  (Number(adults) || 1) + readChildrenAges(childrenAges).length;
