/*
 * Drives the calendar by its buttons under a fake clock and checks the choice, the limits and the
 * way out. Callbacks and events are written to one shared list, deeds, so a test can check their
 * order among each other as well as their content.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { CalendarModal, type CalendarModalProps } from './CalendarModal';
import { CloseRequestObserverImpl } from './CloseRequestObserverImpl';

const deeds: unknown[] = [];
const onPressApply = (...stay: string[]) => deeds.push(stay);
const dismiss = () => deeds.push('dismissed');

beforeEach(() => {
  // Emptied in place, because the callbacks hold on to this very array.
  deeds.length = 0;
  // Which days can be pressed depends on today, so the tests start from noon on 1 April 2024.
  jest.useFakeTimers({ now: new Date('2024-04-01T12:00:00') });
  jest
    .spyOn(CoreAnalyticsBridge, 'logBackgroundEvent')
    .mockImplementation(name => deeds.push(name.replace('Hotels_DayView_CalendarModal_', '')));
});

const Calendar = (props: Partial<CalendarModalProps>) => (
  <CalendarModal
    analyticsPrefix="Hotels_"
    analyticsScreen="DayView"
    dismiss={dismiss}
    onPressApply={onPressApply}
    {...props}
  />
);

/**
 * A day's button is named by its full date, such as "Friday, 12 April 2024", so months can't be
 * mixed up.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const day = (name: string) => screen.getByRole('button', { name });

// On each of these nights the clocks change at midnight somewhere: Santiago, Cairo, Sydney, Beirut.
test.each([
  [
    '2024-04-01',
    'Sunday, 7 April 2024',
    'Friday, 26 April 2024',
    ['7 Apr', '26 Apr'],
    ['2024-04-07', '2024-04-26'],
  ],
  [
    '2024-10-01',
    'Sunday, 6 October 2024',
    'Sunday, 27 October 2024',
    ['6 Oct', '27 Oct'],
    ['2024-10-06', '2024-10-27'],
  ],
])('from %s on, the pressed days are shown, reported and handed back', (today, start, end, shown, stay) => {
  jest.setSystemTime(new Date(`${today}T12:00:00`));
  // A date without a time is parsed as midnight in UTC, whatever the local zone. Only the
  // check-out has a price, so the event below carries 90 for it and undefined for the check-in.
  const cheap = [{ dayOfMonth: Date.parse(stay[1]!), medianPrice: 90 }];
  render(<Calendar currentPage="HotelsDayView" indiciativePricingResult={{ priceBucket: { cheap } }} />);
  // Applying needs both days; one alone leaves the button disabled.
  expect(day('Apply')).toBeDisabled();
  press(start);
  expect(day('Apply')).toBeDisabled();
  press(end);
  for (const text of shown) screen.getByText(text);
  expect(CoreAnalyticsBridge.logBackgroundEvent).toHaveBeenLastCalledWith(
    'Hotels_DayView_CalendarModal_CheckInDate_And_CheckOutDate',
    {
      IndicativePricingCheckInDate: stay[0],
      IndicativePricingCheckOutDate: stay[1],
      MedianPriceForCheckInDate: undefined,
      MedianPriceForCheckOutDate: 90,
      CurrentPage: 'HotelsDayView',
    },
  );
  press('Apply');
  expect(deeds).toEqual(['CheckInDate', 'CheckInDate_And_CheckOutDate', 'Apply_Tapped', stay]);
});

test('a pressed check-in limits the stay to 30 nights, an opening one does not', () => {
  // The check-in is only given here, not pressed, so 3 May is open although it is 31 nights away.
  // Pressing 2 April sets the limit: 30 nights on is 2 May, and 3 May is shut.
  render(<Calendar checkin="2024-04-02" />);
  expect(day('Friday, 3 May 2024')).toBeEnabled();
  press('Tuesday, 2 April 2024');
  expect(day('Thursday, 2 May 2024')).toBeEnabled();
  expect(day('Friday, 3 May 2024')).toBeDisabled();
  press('Wednesday, 3 April 2024');
  expect(day('Friday, 3 May 2024')).toBeEnabled();
});

test('past midnight the open calendar takes yesterday no more', () => {
  const [yesterday, later] = ['Monday, 1 April 2024', 'Thursday, 4 April 2024'];
  render(<Calendar />);
  press(yesterday);
  press(later);
  // The day changes without a new drawing, so the button can still be pressed. The press is
  // reported, but no stay is handed on, and the button is disabled afterwards.
  jest.setSystemTime(new Date('2024-04-02T00:10:00'));
  press('Apply');
  expect(deeds.at(-1)).toBe('Apply_Tapped');
  expect(day('Apply')).toBeDisabled();

  // The clock goes back so that 1 April can be pressed again; this time midnight falls between the
  // two presses. The outdated check-in is dropped, 4 April becomes the new one, and 5 April ends
  // the stay.
  jest.setSystemTime(new Date('2024-04-01T23:50:00'));
  screen.rerender(<Calendar />);
  press(yesterday);
  jest.setSystemTime(new Date('2024-04-02T00:10:00'));
  press(later);
  press('Friday, 5 April 2024');
  press('Apply');
  expect(deeds.at(-1)).toEqual(['2024-04-04', '2024-04-05']);
  expect(day(yesterday)).toBeDisabled();
});

test('a close request is a cancel: the stay searched for is chosen again', () => {
  const observer = new CloseRequestObserverImpl();
  const stay = { checkin: '2024-04-02', checkout: '2024-04-04', closeRequestObserver: observer };
  render(<Calendar {...stay} />);
  press('Friday, 12 April 2024');
  act(() => observer.notifyAll());
  // The press on 12 April began a new stay. The cancel puts 2 to 4 April back, which is reported
  // as a choice of both days, and dismisses last.
  expect(deeds).toEqual(['CheckInDate', 'Cancel_Tapped', 'CheckInDate_And_CheckOutDate', 'dismissed']);

  screen.rerender(<Calendar {...stay} visible={false} />);
  // A hidden calendar must not answer close requests: the list stays at four entries.
  observer.notifyAll();
  expect(deeds).toHaveLength(4);
  screen.rerender(<Calendar {...stay} />);
  screen.getByText('2 Apr');
});

test('without a whole stay to return to, a cancel keeps the choice', () => {
  render(<Calendar checkin="2024-04-02" />);
  // With 2 April given, this press completes the stay. The cancel has no whole stay to go back to,
  // so it reports no further choice.
  press('Friday, 12 April 2024');
  press('Cancel');
  expect(deeds).toEqual(['CheckInDate_And_CheckOutDate', 'Cancel_Tapped', 'dismissed']);
  screen.getByText('12 Apr');
});

test('the calendar follows the search', () => {
  render(<Calendar checkin="2024-04-02" checkout="2024-04-04" />);
  screen.rerender(<Calendar checkin="2024-04-09" checkout="2024-04-11" />);
  screen.getByText('9 Apr');
  // Losing the dates doesn't clear the choice; the last stay remains.
  screen.rerender(<Calendar />);
  screen.getByText('11 Apr');
  // The change to 9 to 11 April is reported, while the stay the calendar opened with is not.
  expect(deeds).toEqual(['CheckInDate_And_CheckOutDate']);
});
