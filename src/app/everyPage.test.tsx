/*
 * Opens the app's pages against sample replies and checks that they survive good, broken and
 * patchy data. The first test looks for a page's text and its way back. The other two open a page
 * once undisturbed to learn which endpoints it asks, then change those replies and open it again,
 * watching for crash reports.
 */
import { type Ask, type Opening, openings } from '@preview/openings';
import { fireEvent, screen } from '@testing-library/react-native';
import { Alert, Platform, ScrollView } from 'react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import * as pages from '@/platform/screenKeys';
import { withoutNulls } from '@/services/withoutNulls';
import { ask } from '@/testing/ask';
import { askedEndpoints, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';
import type { PageName } from './payloads';

/** What stands on the page once it has loaded, or a part of it; also the name of a button. */
const texts: Record<PageName, string> = {
  [pages.hotelDayViewPageKey]: 'hotels in Lisbon',
  [pages.hotelDetailsPageKey]: 'Quinta do Miradouro',
  [pages.similarHotelsPageKey]: 'Quinta do Miradouro',
  [pages.hotelRecommendPageKey]: 'Quinta do Miradouro',
  [pages.hotelRatesPageKey]: 'View deal',
  [pages.checkoutPageKey]: 'Your booking',
  [pages.bookingConfirmationPageKey]: 'Your room is booked',
  [pages.hotelMapplusKey]: 'Explore Lisbon',
  [pages.galleryPageKey]: 'By travellers',
  [pages.newHotelReviewsPageKey]: 'Value for money',
  [pages.hotelBookingDetailPageKey]: 'Cancel booking',
  [pages.hotelsBrowsedKey]: 'Terraço da Colina',
  [pages.hotelPoliciesPageKey]: 'Breakfast',
  [pages.webViewPageKey]: 'Forward',
  [pages.hotelAmenitiesPageKey]: 'To unwind',
  [pages.hotelBookingDetailEmailKey]: 'Send',
  [pages.hotelTaxiHelperKey]: 'Directions',
  [pages.nearbyMapPlusPageKey]: 'View deals',
};

/**
 * These are opened with the platform set to iOS, and the tests with changed replies leave them
 * out.
 */
const onlyOnIos: PageName[] = [pages.similarHotelsPageKey, pages.hotelRecommendPageKey];
/** The checkout asks first, and nobody goes back from a booking into its checkout. */
const withoutWayBack: PageName[] = [pages.checkoutPageKey, pages.bookingConfirmationPageKey];

// Month 5 is June: the clock starts at noon, local time, on 1 June 2030, so what a page derives
// from today doesn't vary between runs.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

const open = async <Page extends PageName>(page: Page, properties?: Opening<Page>) => {
  if (onlyOnIos.includes(page)) jest.replaceProperty(Platform, 'OS', 'ios');
  const opened = await openScreen(page, properties);
  // In steps: nothing is drawn before one ends, and what is drawn may ask for more.
  for (let step = 0; step < 10; step++) await wait(500);
  return opened;
};

/**
 * The Record type demands a text for every PageName, so a new page fails the type check until it
 * has one, and is then tested here.
 */
const everyPage = Object.keys(texts) as PageName[];
const onAndroid = everyPage.filter(page => !onlyOnIos.includes(page));

test.each(everyPage)('%s opens, and its own button leads back', async page => {
  const pop = jest.spyOn(NavigationBridge, 'pop');
  await open(page);
  const text = texts[page];
  const found = [
    ...screen.queryAllByText(text, { exact: false }),
    ...screen.queryAllByLabelText(text, { exact: false }),
  ];
  // The text may stand on the page or in an accessibility label, and a part of either is enough.
  expect(found).not.toEqual([]);
  // Else a touch of the clock wouldn't lead an iPhone's page back to its top.
  const rows = screen.UNSAFE_queryAllByType(ScrollView).filter(({ props }) => props.horizontal);
  // A page without a horizontal ScrollView passes, since every holds for an empty list.
  expect(rows.every(({ props }) => props.scrollsToTop === false)).toBe(true);

  if (withoutWayBack.includes(page)) return;
  fireEvent.press(screen.getAllByRole('button', { name: /^(Back|Close)$/ })[0]!);
  expect(pop).toHaveBeenCalledTimes(1);
});

/**
 * Each function takes the place of a reply's body; the first throws instead of returning one.
 */
const troubles: Record<string, (body: unknown) => unknown> = {
  fails: () => {
    throw new Error('The connection was lost');
  },
  'answers nothing': () => '',
  'answers an empty record': () => ({}),
  'answers rubbish': () => '<html>Rubbish</html>',
};

test.each(onAndroid)('%s leaves a way on whatever the back end does', async page => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const report = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
  const { close } = await open(page);
  const endpoints = askedEndpoints();
  close();

  // Gathered rather than asserted at once, so that a single run names each failing pair of
  // endpoint and trouble.
  const deadEnds: string[] = [];
  for (const endpoint of endpoints) {
    for (const [trouble, change] of Object.entries(troubles)) {
      // Both mocks outlive an opening. Without clearing, an alert or crash from an earlier round
      // would count for this one.
      alert.mockClear();
      report.mockClear();
      changeReplies(endpoint, change);
      const opened = await open(page);
      const hasWayOn = alert.mock.calls.length > 0 || screen.queryAllByRole('button').length > 0;
      const hasCrashed = report.mock.calls.some(call => call.includes('Page_Crashed'));
      // A crash counts as a dead end even if an alert or a button offers a way on.
      if (!hasWayOn || hasCrashed) deadEnds.push(`${endpoint} ${trouble}`);
      opened.close();
    }
    // Passes the body through unchanged, so that one endpoint at a time is in trouble.
    changeReplies(endpoint, body => body);
  }
  expect(deadEnds).toEqual([]);
});

/** Nothing can be found or told apart without them. */
const essential = /^(id|hotelId|key|type|status)$/;
/**
 * Turns run from 0 to 6. Turn 1 empties fields 1, 8 and 15, turn 0 empties 7, 14 and 21, so after
 * all seven each counted field has been null once.
 */
const TURNS = 7;

/** Every seventh field is null, another one at each turn. */
const withGaps =
  (turn: number, kept = essential) =>
  (body: unknown) => {
    // Starts afresh for each body, so the same reply gets the same gaps whenever it is asked for
    // in a turn.
    let place = 0;
    return JSON.parse(JSON.stringify(body), (name, value) => {
      // Array items have numeric names and are not counted. Nor are objects, arrays, values
      // already null and kept names: the count rises for fields that could be emptied, and no turn
      // is spent on the others.
      const isField = Number.isNaN(Number(name)) && typeof value !== 'object' && !kept.test(name);
      return isField && ++place % TURNS === turn ? null : value;
    });
  };

/** A page is handed every id, and neither half a place nor a rate that can’t be booked: loading leaves those out. */
const handedOn = new RegExp(`${essential.source}|^(latitude|longitude|offerType|.+Ref|.+Id|description)$`);

/** What the page before has loaded has gaps, too. */
const askWithGaps =
  (turn: number): Ask =>
  async (address, body) => {
    const reply = await ask(address, body);
    // Uses the wider list of kept names: a bookingId survives, a title may go.
    return withoutNulls(withGaps(turn, handedOn)(reply)) as never;
  };

test.each(onAndroid)('%s does without what is null', async page => {
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(Alert, 'alert').mockReturnValue();
  const report = jest.spyOn(CoreAnalyticsBridge, 'logNewRelicErrorEvents');
  const { close } = await open(page);
  const endpoints = askedEndpoints();
  close();

  for (let turn = 0; turn < TURNS; turn++) {
    // Unlike the test before, this changes all the endpoints together, with the same turn.
    for (const endpoint of endpoints) changeReplies(endpoint, withGaps(turn));
    // The opening properties are built from replies with gaps as well, so what an earlier page
    // hands over is as patchy as what this one loads.
    const opened = await open(page, await openings[page](askWithGaps(turn)));
    expect(report.mock.calls.filter(call => call.includes('Page_Crashed'))).toEqual([]);
    // Whole words only: "null nights" is caught, "annulled" is not.
    const odd = /\b(undefined|null|NaN)\b/;
    const oddities = [...screen.queryAllByText(odd), ...screen.queryAllByLabelText(odd)];
    // Compares the texts themselves instead of a count, so a failure shows the wording at fault.
    expect(oddities.map(({ props, children }) => props.accessibilityLabel ?? children.join(''))).toEqual([]);
    opened.close();
  }
});
