/*
 * Draws the amenities section: chips for the wanted amenities, a line with other chosen ones, and
 * a button that opens the picker. What is chosen comes from the applied filter, not from local
 * state; a press on a chip works out the new ids and dispatches them, and the chips change when
 * the store's answer comes back through the props. Only whether the picker is open is kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppDispatch } from '@/store/hooks';
import { AmenitiesModal } from './AmenitiesModal';
import { AmenityIcon } from './AmenityIcon';
import { pressAmenity } from './amenityActions';
import { chosenAfterPress, otherChosenLabels, wantedAmenities } from './amenityGroups';
import { filterEvents } from './filterEvents';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';

/** The amenities that a hotel must have: the most wanted ones as chips, all of them in a picker. */
export const AmenitiesFilter = (props: FilterSectionProps) => {
  const { facet, applied, analyticsScreen } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // The picker stays mounted while closed and is merely told that it isn't visible. It needs that:
  // its work after "apply" is done once it has been hidden, which would be lost if it were drawn
  // only while open.
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  // Without an applied filter nothing is chosen, and a press starts from an empty list.
  const chosen = applied?.ids ?? [];
  const wanted = wantedAmenities(facet.values);
  const others = otherChosenLabels(facet.values, chosen);

  // Opens from the button here and closes from within the picker, so the event is logged in both
  // directions.
  const togglePicker = () => {
    filterEvents.amenitiesToggled(analyticsScreen);
    setIsPickerOpen(!isPickerOpen);
  };

  return (
    <SectionFrame
      title={translate('hdb_amenities')}
      accessory={<LmrTextButton onPress={togglePicker} title={translate('hdb_label_viewMore')} />}
    >
      {others.length > 0 && (
        <LmrText numberOfLines={1} style={styles.others} textStyle="sm">
          {others.join(', ')}
        </LmrText>
      )}
      {wanted.length > 0 && (
        <View style={styles.chips}>
          {wanted.map(amenity => (
            <LmrChip
              key={amenity.id}
              label={amenity.label}
              leadingAccessoryView={<AmenityIcon amenityId={amenity.id} />}
              onPress={() =>
                dispatch(
                  pressAmenity({
                    amenity,
                    ids: chosenAfterPress(chosen, amenity.id),
                    component: 'AmenitiesFilter',
                    analyticsScreen,
                  }),
                )
              }
              selected={chosen.includes(amenity.id)}
              style={styles.chip}
            />
          ))}
        </View>
      )}
      <AmenitiesModal {...props} toggle={togglePicker} visible={isPickerOpen} />
    </SectionFrame>
  );
};

/**
 * A chip with a long label is held to the width of the row instead of running off the screen.
 */
const sheet = LmrDynamicStyleSheet.create({
  others: { color: colors.textSecondaryColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  chip: { maxWidth: '100%' },
});
