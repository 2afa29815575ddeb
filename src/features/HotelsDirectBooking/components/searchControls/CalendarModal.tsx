/*
 * Lets a traveller pick a check-in and a check-out day, and hands them over only on apply. The
 * chosen stay is the component's own state, opened from the searched stay. Taps in the calendar, a
 * changed search and a cancel can all end in choose, which stores the stay and logs it. Apply
 * hands over a complete stay whose check-in is still ahead, and starts again with an empty one if
 * that day has passed. While hidden it draws nothing but stays mounted, so the state lives on and
 * a changed search is still followed.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { culture } from '@/platform/culture';
import { readUtcDay } from '@/platform/dates';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DateMatchers } from '@/shared/kit/calendarBuckets';
import { makeRangeSelection } from '@/shared/kit/calendarSelection';
import { LmrCalendar } from '@/shared/kit/LmrCalendar';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import type { HolidaysState } from '@/store/slices/holidays';
import type { IndiciativePricingState } from '@/store/slices/indiciativePricing';
import { panelColumn } from '../page/panelColumn';
import type { CloseRequestObserver } from './CloseRequestObserverImpl';
import { listHolidays, markHolidays, markPrices, medianPriceOf } from './calendar/calendarMarks';
import {
  type ChosenStay,
  chooseStay,
  firstCalendarDay,
  isAhead,
  isComplete,
  lastCalendarDay,
  openStay,
  toDay,
} from './calendar/chosenStay';
import { PriceLegend } from './calendar/PriceLegend';
import { SearchPanelHeader } from './SearchPanelHeader';
import { formatShortDay } from './shortDateFormatsByLocale';
import { useCloseRequests } from './useCloseRequests';

export type CalendarModalProps = {
  /** A hidden calendar keeps what is chosen. */
  visible?: boolean;
  /** The stay searched for, as "YYYY-MM-DD". */
  checkin?: string;
  checkout?: string;
  /** The caller takes the stay over and closes the calendar. */
  onPressApply: (checkin: string, checkout: string) => void;
  /**
   * Called on every cancel, after the searched stay is put back. Apply doesn't call it.
   */
  dismiss: () => void;
  closeRequestObserver?: CloseRequestObserver;
  /** Event names begin with these two. */
  analyticsPrefix: string;
  analyticsScreen: string;
  /**
   * Goes only into the record of a logged choice.
   */
  currentPage?: string;
  /**
   * Feeds the coloured days, the legend and the median prices in the log.
   */
  indiciativePricingResult?: IndiciativePricingState;
  holidays?: HolidaysState;
  /** Keeps clear of the status bar on iOS, in a window of the calendar's own. */
  paddingTopValid?: boolean;
};

/**
 * Built once outside the component, so that every drawing hands the calendar the same selection
 * type.
 */
const range = makeRangeSelection({
  startDateSelectHint: '_',
  endDateSelectHint: '_',
  startDateSelectedState: '_',
  endDateSelectedState: '_',
  endAndStartDateSelectedState: '_',
  dateBetweenStartAndEndSelectedState: '_',
  makeNextSelectionPrompt: '_',
});

/** Where the traveller chooses check-in and check-out. */
export const CalendarModal = ({
  visible = true,
  checkin,
  checkout,
  onPressApply,
  dismiss,
  closeRequestObserver,
  analyticsPrefix,
  analyticsScreen,
  currentPage,
  indiciativePricingResult,
  holidays,
  paddingTopValid = false,
}: CalendarModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Opened from the props on the first drawing only. Later changes of the props come in through
  // the effect below.
  const [stay, setStay] = useState(() => openStay(checkin, checkout));

  // No separator is put between prefix and screen, so the prefix has to bring its own: "A_" and
  // "B" give "A_B_CalendarModal_Cancel_Tapped".
  const log = (deed: string, record = {}) =>
    logBackgroundEvent(`${analyticsPrefix}${analyticsScreen}_CalendarModal_${deed}`, record);

  // One event for each choice: a check-in alone is logged as CheckInDate, a complete stay as a
  // single event that carries both days and both prices.
  const logChoice = (chosen: ChosenStay) => {
    const arrival = {
      IndicativePricingCheckInDate: chosen.checkin,
      MedianPriceForCheckInDate: medianPriceOf(chosen.checkin, indiciativePricingResult),
      CurrentPage: currentPage,
    };
    if (!isComplete(chosen)) return log('CheckInDate', arrival);
    log('CheckInDate_And_CheckOutDate', {
      ...arrival,
      IndicativePricingCheckOutDate: chosen.checkout,
      MedianPriceForCheckOutDate: medianPriceOf(chosen.checkout, indiciativePricingResult),
    });
  };

  // When chooseStay returns nothing, the present stay stands and nothing is logged.
  const choose = (start?: string, end?: string) => {
    const chosen = chooseStay(start, end);
    if (!chosen) return;
    setStay(chosen);
    logChoice(chosen);
  };

  // The effect below gets the latest choose, and so the latest prices for the log, without
  // depending on it. As a dependency, choose would run the effect again after every drawing.
  const followSearch = useEffectEvent(choose);
  // Holds the pair of days last followed. On mount it equals the props, so the effect leaves at
  // once; otherwise opening the calendar would log a choice that nobody made.
  const searched = useRef({ checkin, checkout });
  useEffect(() => {
    if (searched.current.checkin === checkin && searched.current.checkout === checkout) return;
    searched.current = { checkin, checkout };
    followSearch(checkin, checkout);
  }, [checkin, checkout]);

  // Puts the searched stay back only if both days were given; without them the unfinished choice
  // remains. As choose logs too, such a cancel leaves two events, the tap and then the restored
  // stay.
  const cancel = () => {
    log('Cancel_Tapped');
    if (checkin && checkout) choose(checkin, checkout);
    dismiss();
  };
  useCloseRequests(visible, cancel, closeRequestObserver);

  // The calendar can be open past midnight: then yesterday is no choice any more, and the next drawing shows that.
  const chooseFromToday = (days: string[]) => {
    // The order is kept, so the first day left becomes the start. If of two days only the second
    // is still ahead, it turns from check-out into check-in, and the check-out is open again.
    const [start, end] = days.filter(isAhead);
    if (start) choose(start, end);
    else setStay(openStay());
  };

  const apply = () => {
    log('Apply_Tapped');
    // The tap is logged even when the stay is incomplete, but nothing is handed over.
    if (!isComplete(stay)) return;
    // The stay may have been chosen before midnight. If its check-in is no longer ahead, the
    // calendar stays open and begins anew.
    if (isAhead(stay.checkin)) onPressApply(stay.checkin, stay.checkout);
    else setStay(openStay());
  };

  const prices = useMemo(() => markPrices(indiciativePricingResult), [indiciativePricingResult]);
  const holidayMarks = useMemo(() => markHolidays(holidays), [holidays]);
  const holidayNames = useMemo(() => listHolidays(holidays), [holidays]);

  // This return has to come after all the hooks: React needs the same hooks in the same order
  // whether the calendar is shown or not.
  if (!visible) return null;
  return (
    <View
      style={[styles.panel, paddingTopValid && Platform.OS === 'ios' && { paddingTop: getStatusBarHeight() }]}
    >
      <SearchPanelHeader
        applyDisabled={!isComplete(stay)}
        onApply={apply}
        onCancel={cancel}
        title={translate('hdb_select_your_dates')}
      />
      <View style={styles.stay}>
        <StayDay day={stay.checkin} name={translate('hdb_check_in')} />
        <StayDay day={stay.checkout} name={translate('hdb_check_out')} />
      </View>
      {prices.length > 0 && <PriceLegend />}
      <LmrCalendar
        androidFooterView={holidayNames}
        colorBuckets={[...prices, ...holidayMarks]}
        disabledDates={DateMatchers.after(new Date(stay.lastDay))}
        locale={culture.fullLocale}
        maxDate={new Date(lastCalendarDay())}
        minDate={new Date(firstCalendarDay())}
        onChangeSelectedDates={days => chooseFromToday(days.map(toDay))}
        selectedDates={[readUtcDay(stay.checkin), readUtcDay(stay.checkout)]}
        selectionType={range}
      />
    </View>
  );
};

/**
 * Without a day the name stands twice, as the label and, paler, in the day's place. The pair is
 * one element for a screen reader.
 */
const StayDay = ({ name, day }: { name: string; day?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View accessible style={styles.stayDay}>
      <LmrText style={styles.dayName} textStyle="sm">
        {name}
      </LmrText>
      <LmrText numberOfLines={1} style={[styles.day, !day && styles.missingDay]} weight="emphasized">
        {day ? formatShortDay(day) : name}
      </LmrText>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  panel: { ...panelColumn, flex: 1 },
  stay: {
    flexDirection: 'row',
    paddingBottom: tokens.spacingBase,
    borderBottomWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  stayDay: { flex: 1 },
  dayName: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  day: { lineHeight: tokens.lineHeightBase },
  missingDay: { color: colors.textQuaternaryColor },
});
