/*
 * Draws a scrolling calendar of months between two dates and reports a new list of dates when a
 * day is pressed. Incoming dates become `Day` values, `layOut` measures each month before anything
 * is drawn, and the list uses those measures to open at the month of the first selected day. What
 * a press selects and how a day is marked and spoken come from `selectionType`. The calendar holds
 * no selection of its own: a new choice shows only once the owner passes it back in
 * `selectedDates`.
 */
import { useEffect, useMemo } from 'react';
import { AccessibilityInfo, FlatList, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import {
  LmrDynamicStyleSheet,
  unpackLmrDynamicValue,
  useLmrAppearance,
  useLmrDynamicStyleSheet,
  useLmrDynamicValue,
} from './appearance';
import type { ColorBucket, DateMatcher, HighlightedDay, HighlightedDaysFooter } from './calendarBuckets';
import { type Day, dayOf, isInMonth, type Month, monthsBetween, weeksOf } from './calendarDays';
import type { CalendarSelection } from './calendarSelection';
import { type CalendarTexts, createCalendarTexts } from './calendarTexts';
import { type CalendarDayLook, DAY_HEIGHT, LmrCalendarDay } from './LmrCalendarDay';
import { LmrText } from './LmrText';
import { colors, tokens } from './tokens';
import { useSteadyCallback } from './useSteadyCallback';
import { widths } from './widths';

type LmrCalendarProps = {
  /** The traveller's full locale: it names months and days and says which day a week begins on. */
  locale: string;
  selectionType: CalendarSelection;
  /** Days are dates at midnight UTC, here and in every other property. */
  selectedDates: readonly (Date | null | undefined)[];
  /**
   * Receives the complete new selection, not just the pressed day.
   */
  onChangeSelectedDates: (dates: Date[]) => void;
  /**
   * Can itself be chosen, as can `maxDate`: only days before the one or after the other are
   * disabled.
   */
  minDate: Date;
  maxDate: Date;
  /**
   * Asked only about days within the two limits, because those outside are disabled before it
   * would be called.
   */
  disabledDates?: DateMatcher;
  /**
   * A day gets the colour of each bucket that matches it, in the order of this list.
   */
  colorBuckets?: readonly ColorBucket[];
  /** Notes under the months. The iOS calendar goes without. */
  androidFooterView?: HighlightedDaysFooter;
  style?: StyleProp<ViewStyle>;
};

/**
 * These heights serve both the sums in `layOut` and the sheet below. A row drawn higher than it
 * was counted would shift the months after it away from their offsets.
 */
const TITLE_HEIGHT = 48;
const NOTE_HEIGHT = 24;
const GAP = tokens.spacingBase;

interface MonthPage {
  month: Month;
  /**
   * `undefined` marks a place in a line that holds no day of this month; it is drawn as an empty
   * box to keep the columns aligned.
   */
  weeks: (Day | undefined)[][];
  notes: HighlightedDay[];
  /** Known beforehand, so that the list can open at any month without drawing those before it. */
  offset: number;
  height: number;
}

/**
 * Adds up the height of each month and the offset at which it begins. A month of five weeks with
 * two notes takes 48 + 5 × 48 + 2 × 24 = 336, plus the gap.
 */
const layOut = (months: Month[], firstWeekday: number, notes: HighlightedDaysFooter): MonthPage[] => {
  let offset = 0;
  return months.map(month => {
    const weeks = weeksOf(month, firstWeekday);
    // A note whose date lies in none of the months ends up on no page.
    const ownNotes = notes.filter(({ date }) => isInMonth(dayOf(date), month));
    const height = TITLE_HEIGHT + weeks.length * DAY_HEIGHT + ownNotes.length * NOTE_HEIGHT + GAP;
    const page = { month, weeks, notes: ownNotes, offset, height };
    // Raised only after the page has taken its own offset, so the first month begins at 0 and the
    // second at the height of the first.
    offset += height;
    return page;
  });
};

/**
 * One shared array: a fresh `[]` at each render would count as a changed dependency and lay out
 * all the pages again.
 */
const noNotes: HighlightedDaysFooter = [];
const noBuckets: readonly ColorBucket[] = [];

/** Months below each other, of which only those near the window are drawn. */
export const LmrCalendar = ({
  locale,
  selectionType,
  selectedDates,
  onChangeSelectedDates,
  minDate,
  maxDate,
  disabledDates,
  colorBuckets = noBuckets,
  androidFooterView = noNotes,
  style,
}: LmrCalendarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const appearance = useLmrAppearance();
  const texts = useMemo(() => createCalendarTexts(locale), [locale]);
  const [first, last] = [dayOf(minDate), dayOf(maxDate)];
  // Emptied before the layout, so that no height is kept free for notes that aren't drawn.
  const notes = Platform.OS === 'android' ? androidFooterView : noNotes;
  const pages = useMemo(
    () => layOut(monthsBetween(first, last), texts.firstWeekday, notes),
    [first, last, texts, notes],
  );
  // Empty entries drop out first, so the unset end of a range never turns into a day. The others
  // keep their order, and the first of them decides the opening month.
  const selected = selectedDates.filter(date => date != null).map(dayOf);

  // Days are compared by content, but functions only by identity. If this one changed from render
  // to render, every drawn day would be drawn again.
  const onPressDay = useSteadyCallback((day: Day) =>
    onChangeSelectedDates(selectionType.choose(selected, day).map(chosen => new Date(chosen))),
  );

  // Said once, not as a hint on each day: every press would change them all.
  const prompt = selectionType.prompt?.(selected);
  // Runs after the first drawing and then only when the text changes, so a press that leaves the
  // prompt as it was isn't announced again.
  useEffect(() => {
    if (prompt) AccessibilityInfo.announceForAccessibility(prompt);
  }, [prompt]);

  // Gathers all that one day shows as plain data. `weekday` is the place in the line, from 0 to 6,
  // not a fixed day of the week. If a month begins at place 2, its first day still opens the line,
  // because the places before it are empty.
  const lookOf = (day: Day, weekday: number, { month }: MonthPage): CalendarDayLook => ({
    day,
    name: texts.day(day),
    place: selectionType.placeOf(selected, day),
    disabled: day < first || day > last || (disabledDates?.(day) ?? false),
    colors: colorBuckets
      .filter(({ matches }) => matches(day))
      .map(({ color }) => unpackLmrDynamicValue(color, appearance)),
    spokenState: selectionType.describe?.(selected, day),
    opensLine: weekday === 0 || day === month.first,
    closesLine: weekday === 6 || day === month.last,
  });

  // This is -1 if nothing is selected or the first selected day lies outside the months; the list
  // then opens at index 0.
  const openingMonth = pages.findIndex(
    ({ month }) => selected[0] !== undefined && isInMonth(selected[0], month),
  );

  return (
    <View style={[styles.calendar, style]}>
      <Weekdays texts={texts} />
      <FlatList
        data={pages}
        getItemLayout={(_, index) => ({ index, offset: pages[index]!.offset, length: pages[index]!.height })}
        initialNumToRender={2}
        initialScrollIndex={Math.max(0, openingMonth)}
        keyExtractor={({ month }) => String(month.first)}
        maxToRenderPerBatch={2}
        renderItem={({ item: page }) => (
          <View style={{ height: page.height }}>
            <LmrText accessibilityRole="header" style={styles.title} weight="emphasized">
              {texts.month(page.month.first)}
            </LmrText>
            {page.weeks.map((week, line) => (
              <View key={line} style={styles.week}>
                {week.map((day, weekday) =>
                  day === undefined ? (
                    <View key={weekday} style={styles.emptyPlace} />
                  ) : (
                    <LmrCalendarDay key={weekday} {...lookOf(day, weekday, page)} onPress={onPressDay} />
                  ),
                )}
              </View>
            ))}
            {page.notes.map((note, index) => (
              <Note key={index} {...note} />
            ))}
          </View>
        )}
        showsVerticalScrollIndicator={false}
        windowSize={3}
      />
    </View>
  );
};

/**
 * Stands outside the list, so the names stay in place while the months scroll.
 */
const Weekdays = ({ texts }: { texts: CalendarTexts }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    // Every day is read out with its weekday.
    <View aria-hidden style={styles.weekdays}>
      {texts.weekdays.map(name => (
        <LmrText key={name} style={styles.weekday} textStyle="xs">
          {name}
        </LmrText>
      ))}
    </View>
  );
};

/**
 * The text is held to one line because `layOut` counted exactly `NOTE_HEIGHT` for each note.
 */
const Note = ({ description, color }: HighlightedDay) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const backgroundColor = useLmrDynamicValue(color);
  return (
    <View style={styles.note}>
      <View style={[styles.noteMark, { backgroundColor }]} />
      <LmrText numberOfLines={1} style={styles.noteText} textStyle="xs">
        {description.trim()}
      </LmrText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  calendar: { flex: 1, width: '100%', maxWidth: widths.form, alignSelf: 'center' },
  weekdays: {
    flexDirection: 'row',
    paddingVertical: tokens.spacingMd,
    borderBottomWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  weekday: { flex: 1, textAlign: 'center', color: colors.textSecondaryColor },
  title: {
    height: TITLE_HEIGHT,
    paddingTop: tokens.spacingBase,
    lineHeight: tokens.lineHeightBase,
  },
  week: { flexDirection: 'row', height: DAY_HEIGHT },
  emptyPlace: { flex: 1 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    height: NOTE_HEIGHT,
  },
  noteMark: { width: 20, height: 4, borderRadius: tokens.borderRadiusPill },
  noteText: { flex: 1, color: colors.textSecondaryColor },
});
