import type { IconName } from '@/shared/kit/LmrIcon';
import { translate } from '@/shared/translations/translate';
import type { BookedRate, BookedRoom, CancelPolicy } from '@/store/model/bookingDetails';
import { formatNight } from '../../../components/rates/formatNight';

export interface RoomFact {
  icon: IconName;
  title: string;
  /** What there is to say of it, each on a line of its own. */
  details: string[];
}

/** What was booked, in the order in which travellers look for it. What the booking doesn't tell is left out. */
export const roomFactsOf = (
  { size, bedsInfo }: BookedRoom,
  { mealPlan, mealDetails = [], paymentType }: BookedRate,
  { description = '', shortDescription = '' }: Partial<CancelPolicy>,
): RoomFact[] => {
  const facts: (RoomFact | false | 0 | undefined)[] = [
    size?.min && {
      icon: 'collapse',
      title: translate(
        size.unit === 'm2' ? 'hdb_RoomRates_label_roomSizeM2' : 'hdb_RoomRates_label_roomSizeFt2',
        size.min,
      ),
      details: [],
    },
    bedsInfo && { icon: 'hotels', title: bedsInfo.title, details: [] },
    mealPlan && {
      icon: mealPlan.baselineDelta === 'neutral' ? 'breakfast-cross' : 'breakfast-tick',
      title: mealPlan.title,
      details: mealDetails
        .filter(({ mealsInfo }) => mealsInfo)
        .map(({ date, mealsInfo }) => [formatNight(date, 'DD MMM'), mealsInfo].filter(Boolean).join(': ')),
    },
    (description !== '' || shortDescription !== '') && {
      icon: 'hotel-flexible',
      title: shortDescription,
      details: description ? [description] : [],
    },
    paymentType && { icon: 'paid', title: paymentType.title, details: [] },
  ];
  return facts.filter(fact => !!fact).filter(({ title, details }) => title || details.length > 0);
};
