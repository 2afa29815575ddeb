import { colorBucketHighlight } from '@/shared/kit/calendarBuckets';
import { type HolidaysState, holidayInitialState } from '@/store/slices/holidays';
import { listHolidays, markHolidays, markPrices, medianPriceOf } from './calendarMarks';

const on = (day: string, medianPrice: number) => ({ dayOfMonth: Date.parse(day), medianPrice });

const pricing = {
  priceBucket: {
    expensive: [on('2024-04-07', 210), on('2024-04-08', 0)],
    cheap: [on('2024-04-08', 80)],
    moderate: [on('2024-04-07', 120), on('2024-04-26', 130)],
  },
};

test.each([
  ['2024-04-07', 210],
  ['2024-04-08', 80],
  ['2024-04-26', 130],
  ['2024-04-27', undefined],
])('the median price of %s is %s', (day, price) => {
  expect(medianPriceOf(day, pricing)).toBe(price);
});

test('each price level with days gives a colour', () => {
  const days = ['2024-04-07', '2024-04-08', '2024-04-26'].map(Date.parse);
  expect(markPrices(pricing).map(({ matches }) => days.map(matches))).toEqual([
    [true, true, false],
    [false, true, false],
    [true, false, true],
  ]);
  expect(markPrices({ priceBucket: { cheap: pricing.priceBucket.cheap, moderate: [] } })).toHaveLength(1);
  expect(markPrices(undefined)).toEqual([]);
});

const holidays: HolidaysState = {
  ...holidayInitialState,
  finishedLoading: true,
  data: {
    dayrange: { '2024-04-26': 'x', '2024-10-06': 'x' },
    monthrange: {
      '2024-04-01': [
        { date: '25 Apr', name: 'Freedom Day' },
        { date: '26 Apr', name: 'Bridge day' },
      ],
      '2024-10': [{ date: '6 Oct', name: 'Republic Day' }],
    },
  },
};

test('holidays are marked and listed under their months', () => {
  const [mark] = markHolidays(holidays);
  const days = ['2024-04-25', '2024-04-26', '2024-10-05', '2024-10-06', '2024-10-07'];
  expect(days.filter(day => mark?.matches(Date.parse(day)))).toEqual(['2024-04-26', '2024-10-06']);
  const note = { descriptionOnly: true, color: colorBucketHighlight };
  expect(listHolidays(holidays)).toEqual([
    { ...note, date: new Date('2024-04-01'), description: '  25 Apr  Freedom Day' },
    { ...note, date: new Date('2024-04-01'), description: '  26 Apr  Bridge day' },
    { ...note, date: new Date('2024-10-01'), description: '  6 Oct  Republic Day' },
  ]);
});

test.each([
  ['missing', undefined],
  ['loading', { ...holidays, finishedLoading: false }],
  ['failed', { ...holidays, error: true }],
  ['none', { ...holidayInitialState, finishedLoading: true }],
])('holidays that are %s show nothing', (_, state) => {
  expect([...markHolidays(state), ...listHolidays(state)]).toEqual([]);
});
