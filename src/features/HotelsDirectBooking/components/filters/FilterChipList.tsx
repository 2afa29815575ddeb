import { StyleSheet, View } from 'react-native';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { setFiterSeeMoreStatus } from '@/store/actions/filters';
import { CHAIN, DISTRICT, FILTER_ITEM_NUMBER, GUEST_TYPE, PROPERTY_TYPE } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { pressFilterValue } from './filterActions';
import { filterEvents } from './filterEvents';
import { chosenIds } from './linkedFilters';
import type { FilterSectionProps } from './sectionContract';

/** Filters that can have many values: they show the first few, and the others on demand. */
const foldedTypes: readonly string[] = [PROPERTY_TYPE, GUEST_TYPE, DISTRICT, CHAIN];

type FilterChipListProps = Pick<FilterSectionProps, 'facet' | 'applied' | 'analyticsScreen'>;

/**
 * A filter's values as chips. What is chosen stands in the store alone: a press writes it at once, and clearing the
 * filters empties the chips by itself.
 */
export const FilterChipList = ({ facet, applied, analyticsScreen }: FilterChipListProps) => {
  const dispatch = useAppDispatch();
  const isUnfolded = useAppSelector(state => state.filtersSeeMoreStatus[facet.type] ?? false);
  const chosen = chosenIds(facet, applied);
  // Values that no hotel has are left out, but a chosen one must stay within reach.
  const values = facet.values.filter(({ id, count }) => count !== 0 || chosen.includes(id));
  const canFold = foldedTypes.includes(facet.type) && values.length > FILTER_ITEM_NUMBER;

  const toggleFold = () => {
    dispatch(setFiterSeeMoreStatus({ [facet.type]: !isUnfolded }));
    filterEvents.viewMorePressed(analyticsScreen, facet.type, !isUnfolded);
  };

  return (
    <View style={styles.list}>
      <View style={styles.chips}>
        {(canFold && !isUnfolded ? values.slice(0, FILTER_ITEM_NUMBER) : values).map(value => (
          <LmrChip
            key={value.id}
            label={value.label}
            onPress={() => dispatch(pressFilterValue(facet, value, analyticsScreen))}
            selected={chosen.includes(value.id)}
            style={styles.chip}
          />
        ))}
      </View>
      {canFold && (
        <LmrTextButton
          accessibilityState={{ expanded: isUnfolded }}
          onPress={toggleFold}
          style={styles.fold}
          title={translate(isUnfolded ? 'hdb_label_viewLess' : 'hdb_label_viewMore')}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: tokens.spacingBase },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  chip: { maxWidth: '100%' },
  fold: { alignSelf: 'flex-start' },
});
