/*
 * Draws one filter as a titled section around its list of chips. It holds no state and passes the
 * facet and what is applied on to the list, which does the choosing.
 */
import { translate } from '@/shared/translations/translate';
import {
  CANCELLATION,
  COVID,
  DISCOUNTS,
  DISTRICT,
  GUEST_TYPE,
  MEAL_PLAN,
  PROPERTY_TYPE,
} from '@/store/constants';
import { FilterChipList } from './FilterChipList';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';

/** The other filters bring a title with them. */
const titleKeys = new Map<string, string>([
  [PROPERTY_TYPE, 'hdb_accommodationType'],
  [DISCOUNTS, 'hdb_label_deals'],
  [GUEST_TYPE, 'hdb_guest_type'],
  [DISTRICT, 'hdb_neighbourhoods'],
  [CANCELLATION, 'hdb_cancellation_policy'],
  [MEAL_PLAN, 'hdb_meal_plan'],
]);

/** The section of every filter whose values are chosen by tapping chips. */
export const ChipFilter = ({ facet, applied, analyticsScreen }: FilterSectionProps) => {
  // A translated title wins over the one that the facet brings; with neither, the title is empty.
  const titleKey = titleKeys.get(facet.type);
  return (
    <SectionFrame
      icon={facet.type === COVID ? 'hotel-flexible' : undefined}
      title={titleKey ? translate(titleKey) : (facet.title ?? '')}
    >
      <FilterChipList facet={facet} applied={applied} analyticsScreen={analyticsScreen} />
    </SectionFrame>
  );
};
