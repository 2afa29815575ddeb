/*
 * Joins the dates, adults, children and rooms of a query into one line of translated parts, in
 * that order.
 */
import { dateFormatter } from '@/platform/dateFormatter';
import { translate } from '@/shared/translations/translate';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { readChildrenAges } from '../../../../components/searchControls/guests/childrenAges';

/** The stay in one line: "12 – 15 Jun 2030, 2 adults, 1 room". */
export const staySummary = (query: QueryParameters): string => {
  const children = readChildrenAges(query.childrenAges).length;
  // Numbers that come from a link are texts.
  const rooms = Number(query.rooms);
  // Without children the third part is `false` and is filtered out, so no empty place is left
  // between the commas.
  return [
    dateFormatter.formatRange(query.checkinDate, query.checkoutDate),
    translate('dbook_adult_num', Number(query.adults)),
    children > 0 && translate('dbook_chilren_num', children),
    rooms === 1 ? translate('hdb_rooms_1_room') : translate('hdb_rooms_X_rooms', rooms),
  ]
    .filter(Boolean)
    .join(', ');
};
