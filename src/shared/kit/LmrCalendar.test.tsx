/*
 * Plays a traveller choosing a stay in a calendar for June 2030 to June 2031 and checks what is
 * reported, drawn and disabled. A small wrapper keeps the chosen dates and hands them back, as a
 * real page would. Days are found by their full British English names, which are also what a
 * screen reader says.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorBucket, DateMatchers, highlightedDaysFooterView } from './calendarBuckets';
import { makeRangeSelection } from './calendarSelection';
import { LmrCalendar } from './LmrCalendar';

/**
 * The Z fixes midnight in UTC, so the dates are the same in whatever time zone the tests run.
 */
const day = (text: string) => new Date(`${text}T00:00:00Z`);
/**
 * Fills the hints that the selection type asks for; no test here reads them.
 */
const nothing = '_';
const range = makeRangeSelection({
  startDateSelectHint: nothing,
  endDateSelectHint: nothing,
  startDateSelectedState: nothing,
  endDateSelectedState: nothing,
  endAndStartDateSelectedState: nothing,
  dateBetweenStartAndEndSelectedState: nothing,
  makeNextSelectionPrompt: nothing,
});

/**
 * Shared by the holiday's bucket and its line in the footer, and used below to recognise the
 * marked day.
 */
const sand = '#D6D3CD';
/**
 * One mock serves all the tests and isn't cleared here, so they look at its last call and not at a
 * count.
 */
const onChange = jest.fn<void, [Date[]]>();

const Stay = ({ initially }: { initially: Date[] }) => {
  const [dates, setDates] = useState(initially);
  return (
    <LmrCalendar
      androidFooterView={highlightedDaysFooterView({
        days: [
          { descriptionOnly: true, date: day('2030-06-01'), description: '  Portugal Day', color: sand },
        ],
      })}
      colorBuckets={[colorBucket(sand, DateMatchers.any(day('2030-06-10')))]}
      disabledDates={DateMatchers.after(day('2030-07-10'))}
      locale="en-GB"
      maxDate={day('2031-06-03')}
      minDate={day('2030-06-03')}
      onChangeSelectedDates={chosen => {
        onChange(chosen);
        // Without the dates handed back, the second press would find no first day to make a range
        // with.
        setDates(chosen);
      }}
      selectedDates={dates}
      selectionType={range}
    />
  );
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('two presses choose a stay, given as midnights in UTC', () => {
  render(<Stay initially={[]} />);
  press('Wednesday, 12 June 2030');
  expect(onChange).toHaveBeenLastCalledWith([day('2030-06-12')]);
  press('Saturday, 15 June 2030');
  expect(onChange).toHaveBeenLastCalledWith([day('2030-06-12'), day('2030-06-15')]);
  // The 12th, 13th, 14th and 15th: the days between count as selected, too.
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(4);
});

test('days outside the limits are shown, but not chosen', () => {
  render(<Stay initially={[]} />);
  // One day before `minDate`, and one day after the 10 July of `disabledDates`. `maxDate` is
  // almost a year later, so it isn't what disables the second.
  for (const name of ['Sunday, 2 June 2030', 'Thursday, 11 July 2030']) {
    expect(screen.getByRole('button', { name })).toBeDisabled();
  }
  expect(screen.getByRole('button', { name: 'Monday, 3 June 2030' })).toBeEnabled();
});

test('opens at the month of the chosen days, without drawing the whole year', () => {
  render(<Stay initially={[day('2030-12-30')]} />);
  expect(screen.getByText('December 2030')).toBeOnTheScreen();
  // June 2031 lies within the limits, so it is absent only because months far from the opening one
  // aren't drawn yet.
  expect(screen.queryByText('June 2031')).toBeNull();
});

test('a holiday is marked, and named under its month', () => {
  render(<Stay initially={[]} />);
  // The colour may sit on any view inside a day's button, so all of them are searched. The day of
  // the footer's line, 1 June, must not be among those found.
  const marked = screen.getAllByRole('button').filter(button =>
    within(button)
      .UNSAFE_queryAllByType(View)
      .some(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor === sand),
  );
  expect(marked.map(({ props }) => props.accessibilityLabel)).toEqual(['Monday, 10 June 2030']);
  const lines = screen.getAllByText(/^(June 2030|Portugal Day|July 2030)$/);
  // The order shows that the line stands below its own month and above the next. The description
  // was given with two spaces in front and is drawn without them.
  expect(lines.flatMap(({ children }) => children)).toEqual(['June 2030', 'Portugal Day', 'July 2030']);
});
