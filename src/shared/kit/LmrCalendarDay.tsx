/*
 * Draws one day of the calendar as a button: a disc with the number, behind it the band that joins
 * the days of a range, and small colour marks under the number. Everything it shows comes from its
 * properties, and the comparison in `memo` decides whether it is drawn again. That comparison only
 * helps while `onPress` stays the same function between renders.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from './appearance';
import type { Day } from './calendarDays';
import type { DayPlace } from './calendarSelection';
import { LmrText } from './LmrText';
import { colors, tokens } from './tokens';

export interface CalendarDayLook {
  day: Day;
  name: string;
  /**
   * Unset for a day that isn't selected. A day `between` the ends of a range is announced as
   * selected too, though its disc isn't filled.
   */
  place?: DayPlace;
  disabled: boolean;
  /**
   * Plain colours, already resolved for light or dark. They are left out on a filled or disabled
   * day.
   */
  colors: string[];
  spokenState?: string;
  /** The band of a range is rounded off where its line begins and ends. */
  opensLine: boolean;
  /**
   * A range that starts on such a day gets no band there, only its disc; a day `between` gets one
   * with rounded end corners.
   */
  closesLine: boolean;
}

/**
 * Also the height of a week's line in the calendar, which adds it up to place the months, so a
 * change here moves the list's offsets too.
 */
export const DAY_HEIGHT = 48;
/**
 * Leaves (48 - 40) / 2 = 4 above and below. The band has the same height, so its edges meet those
 * of the disc.
 */
const DISC = 40;

const CalendarDay = (props: CalendarDayLook & { onPress: (day: Day) => void }) => {
  const { day, name, place, disabled, colors: marks, spokenState, opensLine, closesLine, onPress } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  const isFilled = place !== undefined && place !== 'between';
  // The first and the last day of a range reach out to their neighbour, if their line has one.
  const hasBand =
    place === 'between' || (place === 'start' && !closesLine) || (place === 'end' && !opensLine);
  return (
    <Pressable
      accessibilityLabel={name}
      accessibilityRole="button"
      accessibilityState={{ disabled, selected: place !== undefined }}
      accessibilityValue={spokenState ? { text: spokenState } : undefined}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={styles.place}
    >
      {({ pressed }) => (
        <>
          {hasBand && (
            <View
              style={[
                styles.band,
                place === 'start' && styles.fromMiddle,
                place === 'end' && styles.toMiddle,
                opensLine && styles.opening,
                closesLine && styles.closing,
              ]}
            />
          )}
          <View style={[styles.disc, pressed && styles.pressed, isFilled && styles.filled]}>
            <LmrText
              style={[styles.number, disabled && styles.disabledNumber, isFilled && styles.filledNumber]}
              weight={isFilled ? 'emphasized' : 'regular'}
            >
              {new Date(day).getUTCDate()}
            </LmrText>
            {!isFilled && !disabled && marks.length > 0 && (
              <View style={styles.marks}>
                {marks.map(color => (
                  <View key={color} style={[styles.mark, { backgroundColor: color }]} />
                ))}
              </View>
            )}
          </View>
        </>
      )}
    </Pressable>
  );
};

/** Compared by content: a press redraws only the days whose look it changes. */
const MemoisedDay = memo(CalendarDay, isEqual);

export { MemoisedDay as LmrCalendarDay };

/**
 * Serves both the band and a pressed disc. It is translucent, so the ground shows through.
 */
const wash = {
  light: setOpacity(colors.colorZephBlue, 0.12),
  dark: setOpacity(colors.colorZephBlueTint01, 0.2),
};

/**
 * `start` and `end` instead of left and right let the band follow the writing direction.
 * `fromMiddle` and `toMiddle` come after `band` in the style list and replace one of its edges, so
 * the band begins or stops at the centre, hidden by the filled disc.
 */
const sheet = LmrDynamicStyleSheet.create({
  place: { flex: 1, height: DAY_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: (DAY_HEIGHT - DISC) / 2,
    height: DISC,
    start: 0,
    end: 0,
    backgroundColor: wash,
  },
  fromMiddle: { start: '50%' },
  toMiddle: { end: '50%' },
  opening: { borderTopStartRadius: DISC / 2, borderBottomStartRadius: DISC / 2 },
  closing: { borderTopEndRadius: DISC / 2, borderBottomEndRadius: DISC / 2 },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: wash },
  filled: { backgroundColor: colors.primaryColor },
  number: { fontVariant: ['tabular-nums'] },
  disabledNumber: { color: { light: '#A9AFAF', dark: '#56646A' } },
  filledNumber: { color: { light: colors.colorWhite, dark: colors.colorBlack } },
  marks: { position: 'absolute', bottom: 5, width: 20, height: 4, flexDirection: 'row', gap: 2 },
  mark: { flex: 1, borderRadius: tokens.borderRadiusPill },
});
