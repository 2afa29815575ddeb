import { dateFormatter } from '@/platform/dateFormatter';
import { translate } from '@/shared/translations/translate';
import { readChildrenAges } from './guests/childrenAges';

/** Numbers that come from a link are texts. */
interface Party {
  adults?: number | string;
  rooms?: number | string;
  childrenAges?: string;
}

/** "2 adults, 1 child, 1 room" */
export const partySummary = ({ adults, rooms, childrenAges }: Party): string => {
  const children = readChildrenAges(childrenAges).length;
  return [
    translate('dbook_adult_num', Number(adults)),
    children > 0 && translate('dbook_chilren_num', children),
    Number(rooms) === 1 ? translate('hdb_rooms_1_room') : translate('hdb_rooms_X_rooms', Number(rooms)),
  ]
    .filter(Boolean)
    .join(', ');
};

/** The stay in one line: "12 – 15 Jun 2030, 2 adults, 1 room". */
export const staySummary = (checkin: string | undefined, checkout: string | undefined, party: Party) =>
  [dateFormatter.formatRange(checkin, checkout), partySummary(party)].filter(Boolean).join(', ');
