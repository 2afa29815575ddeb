/*
 * Shows the chosen text on a button and opens a modal list of all the choices when it is pressed.
 * The index of the current value in the options ties the two together: it gives the button its
 * text, marks the row in the list and decides how far the list is scrolled at first. A pressed row
 * closes the list and reports its value; the button changes once the form hands that value back.
 */
import { useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { fieldLabel } from '@/shared/kit/FieldFrame';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { SelectButton } from '@/shared/kit/SelectButton';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { useAppSelector } from '@/store/hooks';
import type { Choice } from '../schema/fieldOptions';
import { withRefusal } from './entryVerdict';
import type { FieldProperties } from './fieldProperties';
import { useDropdown } from './useDropdown';

/**
 * Padding above and below plus one line of text. The row style, the box height and getItemLayout
 * share this number, so rows must keep to one line or the computed offsets no longer match.
 */
const ROW_HEIGHT = 2 * tokens.spacingBase + tokens.lineHeightBase;
/** A little less than a row: what was chosen far down the list opens lower in the box. */
const SCROLL_STEP = 51;
/**
 * One array for all renders, so that a field without options doesn't hand the list new data each
 * time.
 */
const noChoices: readonly Choice[] = [];

/** A choice among many, from a list that opens over the form. */
export const SelectPicker = ({
  value,
  options = noChoices,
  label = '',
  hasError,
  refusal,
  config,
  path,
  onChange,
}: FieldProperties) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { name, viewRef, isOpen, open, close } = useDropdown({ path, config, value });
  const isAllChecked = useAppSelector(({ checkoutData }) => checkoutData.checkAllValidity);
  // This is -1 when the value isn't among the options; then no row is marked and the button shows
  // a blank, which the accessibility label leaves out.
  const place = options.findIndex(option => option.value === value);
  const chosen = options[place]?.text ?? ' ';
  // With null the field is neither right nor wrong: that holds until something is chosen or the
  // whole form is checked. A refusal overrides both.
  const verdict = withRefusal(refusal, {
    valid: value || isAllChecked ? !hasError : null,
    validationMessage: (!value && config.requiredErrorMessage) || config.defaultErrorMessage,
  });

  return (
    <View testID={name}>
      <LmrText
        style={[styles.label, isOpen && styles.openLabel, verdict.valid === false && styles.wrongLabel]}
        testID="pickerLabel"
        textStyle="sm"
      >
        {label}
      </LmrText>
      <SelectButton
        ref={viewRef}
        accessibilityLabel={[label, chosen].filter(text => text.trim()).join(', ')}
        focused={isOpen}
        label={chosen}
        onPress={open}
        {...verdict}
      />
      <ModalWrapper
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropOpacity={0.6}
        isFloating
        isVisible={isOpen}
        onBackButtonPress={close}
        onBackdropPress={close}
        style={styles.area}
      >
        <Choices
          choices={options}
          onChoose={choice => {
            close();
            onChange(choice);
          }}
          place={place}
        />
      </ModalWrapper>
    </View>
  );
};

type ChoicesProps = { choices: readonly Choice[]; place: number; onChoose: (value: string) => void };

const Choices = ({ choices, place, onChoose }: ChoicesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const list = useRef<FlatList<Choice>>(null);
  // Keeps the place from the first render, so a later change of the choice doesn't scroll the list
  // under the user's finger.
  const openingPlace = useRef(place).current;
  useEffect(() => {
    // Nothing is chosen, so the list stays at its top. Otherwise place 10, for example, scrolls to
    // 510.
    if (openingPlace < 0) return;
    // The list is laid out by then.
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset: SCROLL_STEP * openingPlace }));
    return () => clearTimeout(timer);
  }, [openingPlace]);

  return (
    <View accessibilityViewIsModal style={styles.box}>
      <FlatList
        ref={list}
        data={choices}
        getItemLayout={(_, index) => ({ index, offset: index * ROW_HEIGHT, length: ROW_HEIGHT })}
        keyExtractor={({ value }) => value}
        renderItem={({ item, index }) => (
          <LmrTouchable
            accessibilityState={{ selected: index === place }}
            onPress={() => onChoose(item.value)}
            style={styles.row}
          >
            <LmrText numberOfLines={1} style={[styles.text, index === place && styles.chosenText]}>
              {item.text}
            </LmrText>
          </LmrTouchable>
        )}
      />
    </View>
  );
};

/**
 * Shared by the field and its list. The box is six rows high, and longer lists scroll inside it.
 */
const sheet = LmrDynamicStyleSheet.create({
  label: fieldLabel,
  openLabel: { color: colors.primaryColor },
  wrongLabel: { color: ink.colorCrimson },
  area: { alignItems: 'center', padding: tokens.spacingBase },
  box: {
    width: '100%',
    maxWidth: widths.form,
    height: 6 * ROW_HEIGHT,
    overflow: 'hidden',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint02 },
  },
  row: { height: ROW_HEIGHT, padding: tokens.spacingBase },
  text: { lineHeight: tokens.lineHeightBase },
  chosenText: { color: colors.primaryColor },
});
