/*
 * Draws the section in which a guest rating is picked with one slider, and writes it in two
 * stages. While the thumb moves, only the held choice changes, which feeds the label and the
 * thumb. On release the place is rounded, the chip is set and the modal is told. The filter itself
 * is written later, when the section gets the apply signal.
 */
import { Image, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { clearOfEdges, LmrSlider } from '@/shared/kit/LmrSlider';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink } from '@/shared/kit/tokens';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import { setFilter } from '@/store/actions/filters';
import { RATING } from '@/store/constants';
import { useAppDispatch } from '@/store/hooks';
import { reportFilterUse, setRangeChip } from './filterActions';
import { filterEvents } from './filterEvents';
import { appliedChoice, choiceAt, ratingChipOf, TOP_PLACE } from './ratingChoice';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';
import { useHeldChoice } from './useHeldChoice';
import { useSectionSignals } from './useSectionSignals';

const smile = {
  light: require('@/features/HotelsDirectBooking/assets/img/guestRating.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/guestRatingDark.png'),
};

/** The lowest guest rating that a hotel may have. */
export const RatingFilter = ({ applied, filterModalApply, analyticsScreen }: FilterSectionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const thumb = useLmrDynamicValue(smile);
  const dispatch = useAppDispatch();
  // The held choice starts from the applied filter, read through appliedChoice. Its place drives
  // the slider, its label the text, and its ids are what apply writes.
  const [choice, setChoice] = useHeldChoice(applied, appliedChoice);

  // Runs once at the end of a drag, so chip, modal callback and report don't fire for every step
  // of 0.01 on the way.
  const letGo = (place: number) => {
    // The slider moves in steps of 0.01, but a choice is settled on a whole place: letting go at
    // 2.6 picks place 3, and the new choice moves the thumb there.
    const chosen = choiceAt(Math.round(place));
    setChoice(chosen);
    dispatch(setRangeChip(RATING, ratingChipOf(chosen)));
    filterModalApply();
    dispatch(reportFilterUse(RATING, 'RatingFilter'));
  };

  useSectionSignals({
    apply: () => {
      // Writes the ids held at this moment; until then a released thumb has changed the chip but
      // not the filter.
      dispatch(setFilter({ type: RATING, ids: choice.ids }));
      filterEvents.touched(analyticsScreen, { type: RATING });
    },
  });

  const title = translate('hdb_guest_rating');
  return (
    <SectionFrame
      title={title}
      accessory={
        choice.label !== '' && (
          <LmrText textStyle="sm" style={styles.label}>
            {keepLeftToRight(choice.label)}
          </LmrText>
        )
      }
    >
      <View style={clearOfEdges}>
        <View style={styles.faces}>
          <LmrIcon icon="face--blank" style={styles.face} />
          <LmrIcon icon="face--happy" style={styles.face} />
        </View>
        <LmrSlider
          accessibilityLabels={[title]}
          accessibilityStep={1}
          describeValue={() => choice.label}
          max={TOP_PLACE}
          min={0}
          onChange={([place]) => setChoice(choiceAt(place))}
          onChangeEnd={([place]) => letGo(place)}
          step={0.01}
          thumb={<Image source={thumb} />}
          values={[choice.place]}
        />
      </View>
    </SectionFrame>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  label: { color: colors.textSecondaryColor },
  faces: { flexDirection: 'row', justifyContent: 'space-between' },
  face: { color: ink.colorZephGrayTint03 },
});
