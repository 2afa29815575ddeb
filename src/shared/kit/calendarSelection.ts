import type { Day } from './calendarDays';

/** Where a chosen day stands among the chosen ones; `alone` when no other belongs to it. */
export type DayPlace = 'alone' | 'start' | 'between' | 'end';

/** How presses on days become a choice. */
export interface CalendarSelection {
  choose(selected: readonly Day[], pressed: Day): Day[];
  placeOf(selected: readonly Day[], day: Day): DayPlace | undefined;
  /** What a screen reader adds to the date of a chosen day. */
  describe?(selected: readonly Day[], day: Day): string | undefined;
  /** What it says about the next press. */
  prompt?(selected: readonly Day[]): string | undefined;
}

const eachAlone = (selected: readonly Day[], day: Day) => (selected.includes(day) ? 'alone' : undefined);

export const makeSingleSelection = (): CalendarSelection => ({
  choose: (_selected, pressed) => [pressed],
  placeOf: eachAlone,
});

export const makeMultipleSelection = (): CalendarSelection => ({
  choose: (selected, pressed) =>
    selected.includes(pressed)
      ? selected.filter(day => day !== pressed)
      : [...selected, pressed].sort((one, other) => one - other),
  placeOf: eachAlone,
});

const placeInRange = ([start, end]: readonly Day[], day: Day): DayPlace | undefined => {
  if (start === undefined) return undefined;
  if (end === undefined || end === start) return day === start ? 'alone' : undefined;
  if (day === start) return 'start';
  if (day === end) return 'end';
  return day > start && day < end ? 'between' : undefined;
};

interface RangeSelectionTexts {
  startDateSelectHint: string;
  endDateSelectHint: string;
  startDateSelectedState: string;
  endDateSelectedState: string;
  endAndStartDateSelectedState: string;
  dateBetweenStartAndEndSelectedState: string;
  makeNextSelectionPrompt: string;
}

/** Callers without a text pass "_", which would be read out as "underscore". */
const spoken = (text: string) => (text === '_' ? undefined : text);

/** A start and an end. A press on the start itself, on an earlier day or after both are chosen begins anew. */
export const makeRangeSelection = (texts: RangeSelectionTexts): CalendarSelection => ({
  choose: ([start, end], pressed) =>
    start !== undefined && end === undefined && pressed > start ? [start, pressed] : [pressed],

  placeOf: placeInRange,

  describe: (selected, day) => {
    const states: Record<DayPlace, string> = {
      alone: selected[1] === undefined ? texts.startDateSelectedState : texts.endAndStartDateSelectedState,
      start: texts.startDateSelectedState,
      between: texts.dateBetweenStartAndEndSelectedState,
      end: texts.endDateSelectedState,
    };
    const place = placeInRange(selected, day);
    return place && spoken(states[place]);
  },

  prompt: ([start, end]) => {
    if (start === undefined) return spoken(texts.startDateSelectHint);
    return spoken(end === undefined ? texts.endDateSelectHint : texts.makeNextSelectionPrompt);
  },
});
