import { useState } from 'react';
import { View } from 'react-native';
import { dateFormatter } from '@/platform/dateFormatter';
import { now, toDayText } from '@/platform/dates';
import { formatDate } from '@/platform/format';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { maskWhileTyping, PatternMask } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import type { FieldProperties } from '../fields/fieldProperties';
import { useEntry } from './useEntry';

/** The mask takes two digits for each day and month, even where the language would write one. */
const pattern = dateFormatter.getPlaceholder().replace(/D+/, 'DD').replace(/M+/, 'MM');
const mask = new PatternMask(dateFormatter.getMask());

/** "1/2/1991": a mask with two places for each day and month would fill them up with the digits that follow. */
const padDays = (text: string) => text.replace(/(^|\D)(\d)(?=\D)/g, '$10$2');

const fitToMask = (text: string) => mask.mask(padDays(withPlainDigits(text)));

/** "YYYY-MM-DD" of a whole date up to today; otherwise an empty text. */
const readBirthday = (typed: string) => {
  const day = dateFormatter.toISOString(fitToMask(typed), pattern);
  return day <= toDayText(now()) ? day : '';
};

const typedFrom = (day: string) => formatDate(day, pattern);

/** A day in the past, typed as the traveller's language writes it. */
export const DateOfBirthField = (field: FieldProperties) => {
  const { value, onChange, label, help, config } = field;
  const [typed, setTyped] = useState(() => typedFrom(value));
  const [drawnValue, setDrawnValue] = useState(value);
  if (value !== drawnValue) {
    setDrawnValue(value);
    // Filled in by somebody else.
    if (value !== readBirthday(typed)) setTyped(typedFrom(value));
  }

  // The form doesn't learn of a date that can't be: for it, the field is empty.
  const isWrong = typed !== '' && readBirthday(typed) === '';
  const { isActive, input } = useEntry(
    isWrong ? { ...field, hasError: true, error: config.defaultErrorMessage ?? '' } : field,
    typed,
  );

  return (
    <View testID="DateOfBirthField">
      <LmrTextInput
        {...input}
        description={help}
        keyboardType="phone-pad"
        label={label}
        onChangeText={text => {
          setTyped(maskWhileTyping(fitToMask, text, typed));
          onChange(readBirthday(text));
        }}
        placeholder={pattern}
        value={isActive || isWrong ? typed : formatDate(readBirthday(typed), 'll')}
      />
    </View>
  );
};
