/*
 * Shows the calendar with a stay that can be changed, days coloured by bucket and a footer that
 * names the holidays. `Stay` holds the chosen dates and works out from them how far the traveller
 * may choose. The dates are fixed, so the specimen looks the same whatever the day.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { culture } from '@/platform/culture';
import {
  colorBucket,
  colorBucketHighlight,
  colorBucketNegative,
  colorBucketNeutral,
  colorBucketPositive,
  DateMatchers,
  highlightedDaysFooterView,
} from '@/shared/kit/calendarBuckets';
import { makeRangeSelection } from '@/shared/kit/calendarSelection';
import { LmrCalendar } from '@/shared/kit/LmrCalendar';
import { type GallerySection, Specimen } from '../Section';

/**
 * Midnight in UTC. Without the Z it would be local time, which can fall on the neighbouring day in
 * UTC.
 */
const day = (text: string) => new Date(`${text}T00:00:00Z`);
/**
 * The padding keeps the date in ISO form: 5 becomes 2027-06-05.
 */
const days = (month: string, ...numbers: number[]) =>
  numbers.map(number => day(`${month}-${String(number).padStart(2, '0')}`));

const range = makeRangeSelection({
  startDateSelectHint: 'Chooses check-in',
  endDateSelectHint: 'Chooses check-out',
  startDateSelectedState: 'Check-in',
  endDateSelectedState: 'Check-out',
  endAndStartDateSelectedState: 'Check-in and check-out',
  dateBetweenStartAndEndSelectedState: 'In your stay',
  makeNextSelectionPrompt: 'Chooses another check-in',
});

/**
 * The first three lists share out 10 to 30 June without overlap. The 10th and 24th are neutral and
 * highlighted as well, matching the holidays in the footer.
 */
const buckets = [
  colorBucket(colorBucketNegative, DateMatchers.any(...days('2027-06', 11, 12, 18, 19, 25, 26))),
  colorBucket(colorBucketPositive, DateMatchers.any(...days('2027-06', 14, 15, 21, 22, 28, 29))),
  colorBucket(colorBucketNeutral, DateMatchers.any(...days('2027-06', 10, 13, 16, 17, 20, 23, 24, 27, 30))),
  colorBucket(colorBucketHighlight, DateMatchers.any(...days('2027-06', 10, 24))),
];

const holidays = highlightedDaysFooterView({
  days: [
    { name: 'Portugal Day', number: '10' },
    { name: 'St John’s Day', number: '24' },
  ].map(({ name, number }) => ({
    descriptionOnly: true,
    date: day('2027-06-01'),
    description: `  2027-06-${number}  ${name}`,
    color: colorBucketHighlight,
  })),
});

const Stay = () => {
  const [dates, setDates] = useState(days('2027-06', 15, 23));
  // With only check-in chosen, days more than 30 later are disabled: 15 June leaves check-out open
  // until 15 July. Otherwise the limit is the calendar's own last day.
  const lastDay = dates.length === 1 ? dates[0]!.getTime() + 30 * 24 * 3600_000 : day('2028-06-08');
  return (
    <LmrCalendar
      androidFooterView={holidays}
      colorBuckets={buckets}
      disabledDates={DateMatchers.after(lastDay)}
      locale={culture.fullLocale}
      maxDate={day('2028-06-08')}
      minDate={day('2027-06-09')}
      onChangeSelectedDates={setDates}
      selectedDates={dates}
      selectionType={range}
    />
  );
};

export const calendar: GallerySection = {
  title: 'Calendar',
  Content: () => (
    <Specimen name="LmrCalendar" stacked>
      <View style={{ height: 560 }}>
        <Stay />
      </View>
    </Specimen>
  ),
};
