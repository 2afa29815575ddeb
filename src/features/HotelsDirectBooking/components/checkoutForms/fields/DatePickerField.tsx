/*
 * A button shows the chosen day as text and opens a bottom panel with a calendar; a press on a day
 * closes the panel and reports that day. The form's dates count from local midnight and the
 * calendar's from UTC midnight, so the bounds and the selection go in through toCalendar and the
 * answer comes out through fromCalendar.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { culture } from '@/platform/culture';
import { now, readLocalDay, readUtcDay, toDayText } from '@/platform/dates';
import { formatDate } from '@/platform/format';
import { BottomPanel } from '@/shared/kit/BottomPanel';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { makeSingleSelection } from '@/shared/kit/calendarSelection';
import { LmrCalendar } from '@/shared/kit/LmrCalendar';
import { SelectButton } from '@/shared/kit/SelectButton';
import { tokens } from '@/shared/kit/tokens';
import { withRefusal } from './entryVerdict';
import type { FieldProperties } from './fieldProperties';
import { useDropdown } from './useDropdown';

interface DatePickerFieldProps extends FieldProperties<Date | '' | null> {
  minimumDate?: Date;
  maximumDate?: Date;
}

const singleDay = makeSingleSelection();
/** Years before and after today, where nothing else is said. */
const REACH = 100;

/**
 * Built from year, month and day alone, so the time of day is dropped and the bound is a local
 * midnight. On 14 June 2030, REACH gives 14 June 1930 and 14 June 2130.
 */
const inYears = (years: number) => {
  const today = now();
  return new Date(today.getFullYear() + years, today.getMonth(), today.getDate());
};

/** The field's days begin at midnight here, those of the calendar at midnight UTC. */
const toCalendar = (day: Date) => readUtcDay(toDayText(day))!;
/**
 * toISOString writes UTC, so its first ten characters are the very day that was pressed:
 * 2030-06-14T00:00:00.000Z becomes 2030-06-14, whatever the time zone.
 */
const fromCalendar = (day: Date) => readLocalDay(day.toISOString().slice(0, 10))!;

/** A day, chosen from a calendar. */
export const DatePickerField = ({
  value,
  label,
  hasError,
  error,
  refusal,
  config,
  path,
  onChange,
  minimumDate = inYears(-REACH),
  maximumDate = inYears(REACH),
}: DatePickerFieldProps) => {
  const { height } = useWindowDimensions();
  const { name, viewRef, isOpen, open, close } = useDropdown({ path, config, value });

  // Without a value the button's label stays blank while the calendar marks today. The
  // requiredErrorMessage then goes before any other error.
  return (
    <View testID={name}>
      <SelectButton
        ref={viewRef}
        caption={label}
        focused={isOpen}
        label={value ? formatDate(value, 'LL') : ''}
        onPress={open}
        {...withRefusal(refusal, {
          valid: hasError ? false : null,
          validationMessage: (!value && config.requiredErrorMessage) || error,
        })}
      />
      <BottomPanel isOpen={isOpen} onClose={close} style={{ height: height * 0.7 }}>
        <BottomSheetFrame bottomSheetClose={close} title={label}>
          <LmrCalendar
            locale={culture.fullLocale}
            maxDate={toCalendar(maximumDate)}
            minDate={toCalendar(minimumDate)}
            onChangeSelectedDates={([day]) => {
              close();
              onChange(fromCalendar(day!));
            }}
            selectedDates={[toCalendar(value || now())]}
            selectionType={singleDay}
            style={styles.calendar}
          />
        </BottomSheetFrame>
      </BottomPanel>
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: tokens.spacingMd },
});
