/*
 * Offers a chip for each number of stars and one for hotels without stars, any of which can be
 * combined. A press changes the held choice and the list of selected chips at once and tells the
 * modal. The filter itself is written on the apply signal, from the choice held by then, so
 * several presses end in one write.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { deleteSelectedFilter, setFilter, setSelectedFilter } from '@/store/actions/filters';
import { STARS } from '@/store/constants';
import { useAppDispatch } from '@/store/hooks';
import { reportFilterUse } from './filterActions';
import { filterEvents } from './filterEvents';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';
import { useHeldChoice } from './useHeldChoice';
import { useSectionSignals } from './useSectionSignals';

/**
 * Doubles as the filter id and as the end of the translation key, so changing it affects both.
 */
const NO_STARS = 'no_stars';

/** In the order in which they are shown and written. */
const starIds = ['5', '4', '3', '2', '1', NO_STARS];

/** The stars that a hotel may have. Choices are written with those of the other sections, when the modal says so. */
export const StarRatingFilter = ({ applied, filterModalApply, analyticsScreen }: FilterSectionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // Brings the applied ids into the order of starIds and drops unknown ones: 3, 5 and x become 5
  // and 3. No applied ids give an empty choice.
  const [chosen, setChosen] = useHeldChoice(applied, (ids = []) => starIds.filter(id => ids.includes(id)));

  const press = (pressed: string) => {
    // The state after the press: true when the pressed id wasn't chosen before.
    const isSelected = !chosen.includes(pressed);
    const chip = { type: STARS, id: pressed, label: translate(`hdb_stars_${pressed}`) };
    // Filtering the full list keeps the fixed order without sorting. With 5 and 3 chosen, pressing
    // 4 gives 5, 4, 3, and pressing 5 gives 3 alone.
    setChosen(starIds.filter(id => (id === pressed ? isSelected : chosen.includes(id))));
    dispatch(isSelected ? setSelectedFilter(chip) : deleteSelectedFilter(chip));
    filterEvents.touched(analyticsScreen, { type: STARS, isSelected });
    filterModalApply();
  };

  useSectionSignals({
    apply: () => {
      // An empty choice is written too, as an empty list; that is how unticking the last chip
      // reaches the filter.
      dispatch(setFilter({ type: STARS, ids: chosen }));
      dispatch(reportFilterUse(STARS, 'StarRatingFilter'));
    },
  });

  return (
    <SectionFrame title={translate('hdb_star_rating')}>
      <View style={styles.chips}>
        {starIds.map(id => {
          const selected = chosen.includes(id);
          // The chip without stars shows words instead of a digit, so it gets neither the star
          // icon nor the fixed width.
          const hasStars = id !== NO_STARS;
          return (
            <LmrChip
              key={id}
              innerChipStyle={[styles.chip, hasStars && styles.starChip]}
              label={hasStars ? id : translate('hdb_stars_no_stars')}
              onPress={() => press(id)}
              selected={selected}
              trailingAccessoryView={
                hasStars ? (
                  <LmrIcon icon="star" small style={[styles.star, !selected && styles.amber]} />
                ) : null
              }
            />
          );
        })}
      </View>
    </SectionFrame>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  chip: { height: 9 * tokens.spacingSm },
  starChip: { width: 12.5 * tokens.spacingSm, paddingHorizontal: 0, gap: tokens.spacingSm },
  star: { fontSize: tokens.fontSizeXs },
  amber: { color: colors.colorAmber },
});
