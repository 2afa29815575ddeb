/*
 * Shows a card of chips for stars and prices and applies the chosen one to the store.
 * getQuickFiltersOptions works out what is on offer from the applied filters, the facets and the
 * number of nights. A tap is logged and then runs applyOption, which adds the chips of the choice
 * and sets the filter itself. Once that filter comes back through appliedFilters, its kind is no
 * longer offered.
 */
import { ScrollView } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCard } from '@/shared/kit/LmrCard';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { setFilter, setSelectedFilter, setSelectedFilterForDayview } from '@/store/actions/filters';
import { STARS } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FilterFacet } from '@/store/model/filters';
import { getNights } from '@/store/selectors/dayView';
import type { FiltersState } from '@/store/slices/filters';
import type { AppThunk } from '@/store/types';
import { cardMargin } from '../../../../components/hotelCard/cardSize';
import { InsertHeader } from '../InsertHeader';
import { useDismissal } from '../useDismissal';
import { chipsOf, filterOf, getQuickFiltersOptions, type QuickFilterOption } from './quickFilterOptions';

/**
 * A thunk, so the chips already chosen are read from the store at the time of the tap and not from
 * the last render.
 */
const applyOption =
  (option: QuickFilterOption, appliedFilters: FiltersState): AppThunk =>
  (dispatch, getState) => {
    // For "4+" these are the chips 4 and 5. They are added singly to the first list, while the
    // second is written whole as 5, 4 and then the earlier ones.
    const chips = chipsOf(option);
    for (const chip of chips) dispatch(setSelectedFilter(chip));
    // The newest stands first, as in the other list.
    dispatch(setSelectedFilterForDayview([...[...chips].reverse(), ...getState().selectedFiltersForDayview]));
    dispatch(setFilter(filterOf(option, appliedFilters)));
  };

type QuickFiltersProps = { appliedFilters: FiltersState; availableFilters: FilterFacet[] };

/** Stars and prices to narrow the results down with one tap. */
export const QuickFilters = ({ appliedFilters, availableFilters }: QuickFiltersProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // Reports the rendering even when there are no options, so it stands before the early return.
  const { isDismissed, dismiss, log } = useDismissal('Quick_Filter');

  // The selector is a hook too and must run on each render, whether or not the row was closed.
  const options = getQuickFiltersOptions(appliedFilters, availableFilters, useAppSelector(getNights));
  if (isDismissed || options.length === 0) return null;

  // Stars are logged with the values they cover, such as "3,4,5"; a price is logged by its type
  // alone.
  const choose = (option: QuickFilterOption) => {
    const { type } = option;
    log('Tapped', type === STARS ? { type, id: option.id } : { type });
    dispatch(applyOption(option, appliedFilters));
  };

  return (
    <LmrCard style={styles.card} innerStyle={styles.content}>
      <InsertHeader title={translate('hdb_label_room_filter')} onClose={dismiss} />
      <ScrollView {...sidewaysRow} style={styles.row} contentContainerStyle={styles.chips}>
        {options.map(option => (
          <LmrChip
            key={`${option.type}_${option.label}`}
            label={option.label}
            onPress={() => choose(option)}
            trailingAccessoryView={
              option.type === STARS ? <LmrIcon icon="star" small style={styles.star} /> : null
            }
          />
        ))}
      </ScrollView>
    </LmrCard>
  );
};

/**
 * The row's negative margin and the chips' padding are both CHIP_REACH and cancel out. The card
 * keeps its height, while the scroll view grows enough to hold the touch area around the chips,
 * which would otherwise end at its edge.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: { marginHorizontal: cardMargin, marginBottom: tokens.spacingBase },
  content: { paddingHorizontal: 0, gap: tokens.spacingSm + tokens.spacingMd },
  row: { marginVertical: -CHIP_REACH },
  chips: { gap: tokens.spacingMd, paddingHorizontal: tokens.spacingBase, paddingVertical: CHIP_REACH },
  star: { fontSize: tokens.fontSizeXs, color: colors.colorAmber },
});
