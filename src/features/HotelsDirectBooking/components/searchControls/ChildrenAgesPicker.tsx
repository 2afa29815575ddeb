/*
 * Steps the number of children up and down and lets each age be picked from a single list that
 * serves all the fields. The ages are held twice: in state for drawing, and in a ref for handlers
 * that run after a wait or before the next drawing. Both are written together in change. A new
 * count is reported as soon as it is made, a new age only when the list closes.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrPicker, LmrPickerItem } from '@/shared/kit/LmrPicker';
import { LmrSelectField } from '@/shared/kit/LmrSelectField';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import {
  addChild,
  MOST_CHILDREN,
  OLDEST_CHILD,
  readChildrenAges,
  rememberedAges,
} from './guests/childrenAges';
import { TravellerCount } from './guests/TravellerCount';

type ChildrenAgesPickerProps = {
  /** Joined by commas. Read once: from then on the picker keeps the ages itself and reports them. */
  childrenAges?: string;
  /**
   * Gets the whole list, which can be empty, and is also called when the list closes with no age
   * changed.
   */
  onChangeChildrenAges: (ages: number[]) => void;
};

/**
 * The index is the age, from 0 to OLDEST_CHILD, so ageLabels[7] is the label of a child of seven.
 */
const ageLabels = Array.from({ length: OLDEST_CHILD + 1 }, (_, age) => translate('dbook_children_ages', age));

/** How many children travel, and how old each of them is. */
export const ChildrenAgesPicker = ({ childrenAges, onChangeChildrenAges }: ChildrenAgesPickerProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [ages, setAges] = useState(() => readChildrenAges(childrenAges));
  const latestAges = useRef(ages);
  const [isOpen, setIsOpen] = useState(false);
  const [selectedIndex, setSelectedIndex] = useState(0);

  // Every change has to go through here. If only the state were set, the next handler would start
  // from old ages in the ref.
  const change = (next: number[]) => {
    latestAges.current = next;
    setAges(next);
  };

  // Only the direction is taken from the count. Two quick presses at one child can both ask for
  // two; as each adds to the latest ages once the storage has answered, three children come out.
  const changeCount = async (count: number) => {
    const isOneMore = count > ages.length;
    const remembered = await rememberedAges.read();
    // Another press may have changed the children meanwhile.
    const current = latestAges.current;
    change(isOneMore ? addChild(current, remembered) : current.slice(0, -1));
    // The ages of this closure are still those from before the press, so the ref is reported.
    onChangeChildrenAges(latestAges.current);
  };

  // The index decides which age the list shows as selected and which one chooseAge replaces.
  const open = (index: number) => {
    setSelectedIndex(index);
    setIsOpen(true);
  };

  // The list deals in texts, the ages are numbers.
  const chooseAge = (age: string) => {
    change(latestAges.current.map((other, index) => (index === selectedIndex ? Number(age) : other)));
  };

  const close = () => {
    setIsOpen(false);
    onChangeChildrenAges(latestAges.current);
  };

  return (
    <>
      <TravellerCount
        label={translate('hdb_children')}
        max={MOST_CHILDREN}
        min={0}
        onChange={changeCount}
        value={ages.length}
      />
      {ages.length > 0 && (
        <View style={styles.ages}>
          <LmrText accessibilityRole="header" style={styles.title} textStyle="xl" weight="emphasized">
            {translate('HotelStay_label_Ages_of_children')}
          </LmrText>
          <View style={styles.fields}>
            {ages.map((age, index) => {
              // An age above OLDEST_CHILD has no label and shows as the bare number.
              const label = ageLabels[age] ?? String(age);
              return (
                <LmrSelectField
                  // Two children of one age would sound the same.
                  accessibilityLabel={`${translate('hdb_children')} ${index + 1}: ${label}`}
                  key={index}
                  label={label}
                  onPress={() => open(index)}
                  style={styles.field}
                />
              );
            })}
          </View>
          <LmrPicker
            doneLabel={translate('hdb_apply')}
            isOpen={isOpen}
            onClose={close}
            onValueChange={chooseAge}
            selectedValue={ages[selectedIndex]}
          >
            {ageLabels.map((label, age) => (
              <LmrPickerItem key={label} label={label} value={String(age)} />
            ))}
          </LmrPicker>
        </View>
      )}
    </>
  );
};

/**
 * Two fields of 47% share a row, and the space between them takes the remaining 6%. A third one
 * wraps.
 */
const sheet = LmrDynamicStyleSheet.create({
  ages: {
    gap: tokens.spacingBase,
    paddingVertical: tokens.spacingBase,
    borderTopWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  title: { lineHeight: tokens.lineHeightXl },
  fields: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: tokens.spacingBase,
  },
  field: { width: '47%' },
});
