/*
 * Walks through a hotel booking screen by screen and checks that the host is told of the steps.
 * Three methods of CoreAnalyticsBridge are spied on, and what they receive is collected as lists
 * of words in `heard`. expectReports waits for a deed, empties that list and looks for the
 * expected words in it. NavigationBridge.push is mocked in the long test, so a page opens only
 * when the test takes the last push and opens it itself; its steps therefore depend on their
 * order.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { decodeMiniEvent } from '@/analytics/schema/decode';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelBookingDetailPageKey, hotelDayViewPageKey, hotelRatesPageKey } from '@/platform/screenKeys';
import { openScreen } from '@/testing/openScreen';
import { card, guest } from '@/testing/sampleEntries';
import { wait } from '@/testing/wait';
import type { PageName, ResultsLink } from './payloads';

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  refresh: jest.fn(async () => ({ isConnected: true })),
}));

/** The words of each event that the host has heard since the last deed. */
let heard: string[][] = [];
/**
 * Keys and values alike become words, cut at whatever is not a letter, digit, underscore or dot.
 * So clients.Search stays one word, while 2030-06-12 becomes three.
 */
const hear = (event: unknown[]) => void heard.push(JSON.stringify(event).match(/[\w.]+/g)!);

beforeEach(() => {
  // Months count from 0, so this is noon UTC on 1 June 2030, before the check-in on 12 June that
  // the search below asks for.
  jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) });
  heard = [];
  jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent').mockImplementation((...event) => hear(event));
  jest.spyOn(CoreAnalyticsBridge, 'logNewRelicEvents').mockImplementation((...event) => hear(event));
  // The payload arrives encoded, so it is decoded before its words can be compared.
  jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockImplementation(async (name, payload) => {
    hear([name, decodeMiniEvent(name, payload)]);
    return 'guid';
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Each report is an event with these words. What else is told, how often and in which order, doesn't matter. A new event
 * gets a line at the deed that it tells of, with the words that its readers rely on.
 */
const expectReports = async (deed: Promise<unknown>, ...reports: string[]) => {
  // The deed has already begun when it is passed in; this waits for its end.
  await deed;
  // Emptying the list keeps an event from answering for a later deed. Events of steps that ran
  // without expectReports are still in it and count for the next call.
  const events = heard.splice(0);
  // One single event must hold all words of the report, in any order and as whole words: 183 is
  // not found in 1830.
  const isMissing = (report: string) =>
    !events.some(event => report.split(' ').every(word => event.includes(word)));
  const missing = reports.filter(isMissing);
  const heardInstead = missing.length ? events.map(event => event.join(' ').slice(0, 200)) : [];
  // Comparing both in one object makes a failure show the missing reports next to what was heard,
  // each event cut to 200 characters.
  expect({ missing, heardInstead }).toEqual({ missing: [], heardInstead: [] });
};

/**
 * 2000 is beyond the 1000 ms in which navigation.ts drops a second navigation, so a press isn't
 * lost to the one before it.
 */
const pressOn = async (found: ReturnType<typeof screen.getByText>) => {
  fireEvent.press(found);
  await wait(2000);
};
/**
 * Where several elements match, the last one is pressed; where none does, the query throws.
 */
const press = (name: string | RegExp, role: 'button' | 'link' = 'button') =>
  pressOn(screen.getAllByRole(role, { name }).at(-1)!);
const type = (values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values))
    fireEvent.changeText(screen.getByLabelText(label), text);
};

/** The first hotel there has offers of every kind. */
const edinburgh: ResultsLink = {
  placeid: '27539877',
  placename: 'Edinburgh',
  checkindate: '2030-06-12',
  checkoutdate: '2030-06-14',
  guests: '2',
  rooms: '1',
};

test('the host hears of every step from a search to a booking and its end, and of each price on the way', async () => {
  // Keeps the pages from opening and records what they would have been opened with.
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const open = async (...page: Parameters<typeof openScreen>) => {
    await openScreen(...page);
    await wait(3000);
  };
  // Opens what the app pushed last, with the very properties it passed, so the payload between two
  // screens is tested too. The checkout is pushed with null, hence the empty record.
  const openNext = () => {
    const [page, properties] = push.mock.lastCall!;
    return open(page as PageName, properties ?? {});
  };

  await expectReports(
    open(hotelDayViewPageKey, edinburgh),
    'PAGE_LOAD DayView',
    'Hotels_DayView_Loaded',
    'Hotels_DayView__Auto_Triggered_Recent_Search Edinburgh',
    'SEARCH_STARTED 27539877',
    'clients.Search HOTEL Edinburgh',
    'Search HotelsDayView Edinburgh',
    'Hotels_DayView_FirstByteLoaded',
    'Hotels_ContentLoaded DayView firstContent',
    'Hotels_ContentLoaded DayView fullContent',
    'hotel.HotelsContentLoaded DayView FULL_CONTENT',
    'SEARCH_FINISHED 27539877',
    'Hotels_DayView_HasCoupon Edinburgh',
  );
  await expectReports(
    pressOn(screen.getAllByTestId('touchableCard')[0]!),
    'Hotels_DayView_HotelCard_Tapped',
    'DAY_VIEW_HOTEL_CARD_CLICKED m_bl 183',
    'HOTEL_CARD_TAPPED META',
    'searchResultSelected m_bl',
    'clients.SearchResultsPage',
    'clients.SearchResultSelected 183',
    'Dayview_Card_Tapped 27539877001',
  );
  await expectReports(
    openNext(),
    'hotel_app_details_page_loaded',
    'USER_DISCREPANCY_EQUALS m_bl',
    'PRICES_LOADED m_bl 183',
  );
  await expectReports(press('Save'), 'trips.TripsAction SAVE rooms guests 183');
  await expectReports(press(/Edinburgh/, 'link'), 'DETAIL_PAGE_NEARBY_MAP_CLICK');
  await expectReports(press('View deal'), 'MAIN_CTA_CARD m_bl 183', 'hotel.HotelsBook m_bl 183');
  await expectReports(press(/£193/), 'MOST_POPULAR_RATE_CARD m_of 193', 'hotel.HotelsBook m_of 193');
  // Must stay the last press before openNext, which takes the newest push only.
  await expectReports(
    press('Select'),
    'DETAIL_RATE_CARD_CTA_BOOK d_sl 202',
    'SPECIFIC_RATE_BOOK_BUTTON_CLICKED',
    'dbook_price_selected',
  );

  await expectReports(
    openNext(),
    'PRE_CHECK_STATE RATE_AVAILABLE',
    'UNIFIED_PAYMENT_INTEGRATION INIT SUCCESSFUL',
  );
  type(guest);
  await expectReports(press('Next'), 'YOUR_DETAILS_NEXT_BUTTON_CLICKED', 'PAGE_LOAD Checkout');
  type(card);
  // The rate card told of 202 and the booking tells of 404: twice the rate, for a stay of two
  // nights.
  await expectReports(
    press('Book now'),
    'BOOKING_SUMMARY_BOOK_TAPPED',
    'CHECKOUT_FORM_BOOK_BUTTON_CLICKED',
    'booking__submitted cardPay',
    'UNIFIED_PAYMENT_INTEGRATION UPDATE SUCCESSFUL',
    'BOOKING_PERFORMED BOOKING_CONFIRMED d_sl 404',
  );

  // Opened directly by its key, not from a recorded push.
  await open(hotelBookingDetailPageKey);
  await press('Cancel booking');
  await expectReports(press('Cancel booking'), 'BOOKING_DETAIL_CANCEL_BOOKING_BUTTON_CLICK');
});

test('the host hears which of all offers leads to its partner', async () => {
  await openScreen(hotelRatesPageKey);
  fireEvent.press(screen.getAllByText('View deal')[0]!);
  // The press has already happened, so the deed is only a wait that lets its remaining work
  // finish.
  await expectReports(wait(0), 'RATE_CARD_IN_MODAL m_of 185', 'hotel.HotelsBook m_of 185');
});
