/*
 * Shows the calendar and the guests panel, each once filled in and once with as little as it
 * takes. Days are counted from today, so the prices and holidays lie ahead whenever the gallery is
 * opened. `nights` is sorted into the buckets of `prices`, and `marks` hands the calendar either
 * these or `holidays`, depending on the platform.
 */
import { Platform } from 'react-native';
import { CalendarModal } from '@/features/HotelsDirectBooking/components/searchControls/CalendarModal';
import { RoomsGuestsModal } from '@/features/HotelsDirectBooking/components/searchControls/RoomsGuestsModal';
import { formatDate } from '@/platform/format';
import type { DayPrice } from '@/store/model/calendar';
import type { HolidaysState } from '@/store/slices/holidays';
import type { IndiciativePricingState } from '@/store/slices/indiciativePricing';
import { dateAfter, today } from '../../backend/dates';
import { type GallerySection, PanelSpecimen } from '../Section';

const dayIn = (days: number) => dateAfter(today(), days);

/**
 * `dayOfMonth` holds milliseconds since 1970, not a number from 1 to 31. The weekday is read in
 * UTC, as the phone's time zone could shift it by a day. It sets the price: Sunday (0) costs 80,
 * Wednesday (3) 140 and Saturday (6) 200.
 */
const nights = Array.from({ length: 90 }, (_, days): DayPrice & { weekday: number } => {
  const dayOfMonth = Date.parse(dayIn(days));
  const weekday = new Date(dayOfMonth).getUTCDay();
  return { dayOfMonth, weekday, medianPrice: 80 + 20 * weekday };
});

/**
 * The weekday picks the bucket, not the price. The three conditions cover 0 to 6 without overlap,
 * so a night is in exactly one of them.
 */
const prices: IndiciativePricingState = {
  priceBucket: {
    cheap: nights.filter(({ weekday }) => weekday >= 1 && weekday <= 3),
    moderate: nights.filter(({ weekday }) => weekday === 0 || weekday === 4),
    expensive: nights.filter(({ weekday }) => weekday >= 5),
  },
};

/**
 * Both ranges name the same two days, 9 and 12 days ahead, which is after the stay chosen in the
 * first panel. Change a day in both.
 */
const holidays: HolidaysState = {
  error: false,
  errorMessage: '',
  finishedLoading: true,
  data: {
    dayrange: { [dayIn(9)]: '', [dayIn(12)]: '' },
    monthrange: {
      [dayIn(9)]: [{ date: formatDate(dayIn(9), 'D MMM'), name: 'Portugal Day' }],
      [dayIn(12)]: [
        { date: formatDate(dayIn(12), 'D MMM'), name: 'Saint Anthony’s Day, patron of the city' },
      ],
    },
  },
};

const doNothing = () => undefined;

const calendar = {
  analyticsPrefix: 'Hotels_',
  analyticsScreen: 'DayView',
  dismiss: doNothing,
  onPressApply: doNothing,
};

const guests = { analyticsScreen: 'DayView', dismiss: doNothing, onPressApply: doNothing };

/** The app loads prices for the one platform and holidays for the other. */
const marks = Platform.OS === 'ios' ? { indiciativePricingResult: prices } : { holidays };

export const searchPanels: GallerySection = {
  title: 'Search panels',
  // The dates of the stay are worked out at each render, but `prices` and `holidays` once, when
  // the module loads.
  Content: () => (
    <>
      <PanelSpecimen name="Calendar with prices on iOS, with holidays on Android">
        <CalendarModal {...calendar} {...marks} checkin={dayIn(3)} checkout={dayIn(6)} />
      </PanelSpecimen>
      <PanelSpecimen name="Nothing chosen yet">
        <CalendarModal {...calendar} />
      </PanelSpecimen>
      <PanelSpecimen name="Guests with children">
        <RoomsGuestsModal {...guests} childrenAges="0,5,12" guests={2} rooms={1} />
      </PanelSpecimen>
      <PanelSpecimen name="Two adults">
        <RoomsGuestsModal {...guests} guests={2} rooms={1} />
      </PanelSpecimen>
    </>
  ),
};
