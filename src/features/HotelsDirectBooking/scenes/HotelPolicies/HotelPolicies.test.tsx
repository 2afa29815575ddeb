import { fireEvent, screen } from '@testing-library/react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelPoliciesPageKey } from '@/platform/screenKeys';
import type { HotelPolicy } from '@/store/model/hotel';
import type { PolicyTranslation } from '@/store/model/reviews';
import { createInitialState } from '@/store/rootReducer';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';

// Months count from zero, so this is noon on 1 June 2030. The fixed clock keeps dates in the
// replies and the store from depending on the day of the run.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * Pressing a name that is not on the page throws here, so each press also asserts that its link
 * exists. The index counts only buttons of that same name, not notices.
 */
const press = async (name: string, index = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name })[index]!);
  await wait(1000);
};
/**
 * Labels come in page order, so place 0 belongs to the hotel's notice and place 1 to the city's.
 * Comparing the whole array also catches a link too many.
 */
const links = () =>
  screen
    .queryAllByRole('button', { name: /^(Translate|See original)$/ })
    .map(link => link.props.accessibilityLabel);
const shows = (text: RegExp) => screen.queryAllByText(text).length > 0;

const ofHotel = { original: /taxa turística/, translation: /city tax/ };
const ofCity = { original: /centro histórico/, translation: /Cars need a permit/ };

test('each notice is translated and brought back, though only one translation is held', async () => {
  const { store, close } = await openScreen(hotelPoliciesPageKey);
  // An impatient traveller asks once.
  fireEvent.press(screen.getAllByRole('button', { name: 'Translate' })[0]!);
  await press('Translate', 0);
  // Two presses came before the first reply, yet a single request went out.
  expect([asked('policyTranslation').length, shows(ofHotel.translation), links()]).toEqual([
    1,
    true,
    ['See original', 'Translate'],
  ]);

  // The first notice now says "See original", so the one "Translate" left, at index 0, is the
  // second notice's. Translating it turns the first back to its own words.
  await press('Translate', 0);
  expect([shows(ofHotel.original), shows(ofCity.translation)]).toEqual([true, true]);
  expect(links()).toEqual(['Translate', 'See original']);

  await press('See original');
  expect([shows(ofCity.original), links()]).toEqual([true, ['Translate', 'Translate']]);
  // The count stays at 2, one request for each notice: the city's translation is shown again
  // without a third.
  await press('Translate', 1);
  expect([shows(ofCity.translation), asked('policyTranslation').length]).toEqual([true, 2]);

  // With the request failing, both notices fall back to their originals and keep a link, so the
  // traveller can try again.
  changeReplies('policyTranslation', () => {
    throw new Error('The connection was lost');
  });
  await press('Translate', 0);
  expect([shows(ofHotel.original), links()]).toEqual([true, ['Translate', 'Translate']]);

  // A reply without values still counts as an answer, and the link turns to "See original".
  changeReplies('policyTranslation', reply => ({ ...(reply as PolicyTranslation), values: null }));
  await press('Translate', 0);
  expect(links()).toEqual(['See original', 'Translate']);

  // Closing unmounts the page, whose effect cleanup must take the held translation out of the
  // store.
  close();
  expect(store.getState().policyTranslation.results.key).toBe('');
});

const notice: HotelPolicy = {
  key: 'ImportantNoticeFromTheHotel',
  type: 'From the hotel',
  values: [{ content: 'Aviso' }],
  needTranslation: true,
  locale: 'pt-PT',
};

// Each row overrides fields of the notice above. With no change it gets one link; any single
// change listed here is enough to remove it.
test.each<[string, Partial<HotelPolicy>, number]>([
  ['a notice in another language', {}, 1],
  ['one in the traveller’s own', { locale: 'en-GB' }, 0],
  ['one in an unknown language', { locale: undefined }, 0],
  ['one that is a translation', { translated: true }, 0],
  ['one that needs none', { needTranslation: false }, 0],
  ['another policy', { key: 'Pets' }, 0],
])('%s: links to translate', async (_, change, expected) => {
  await openScreen(hotelPoliciesPageKey, {
    hotelPolicies: { title: 'House rules', content: [{ ...notice, ...change }] },
    HDScrollPosition: 0,
  });
  expect(links()).toHaveLength(expected);
});

// The anchor reports 600 as its sixth measured value, the position on the page, while the details
// lie scrolled by 250. Only the single call to scrollTo is checked here, not its target.
test('“View deals” closes the page and brings the hotel’s details to their rates', async () => {
  const pop = jest.spyOn(NavigationBridge, 'pop');
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  const scrollTo = jest.fn();
  const { hotelStatic, hotelPrices } = createInitialState();
  await openScreen(hotelPoliciesPageKey, {
    hotelPolicies: { title: 'House rules', content: [] },
    HDScrollPosition: 250,
    prevState: {
      hotelPrices: { ...hotelPrices, prices: { cheapestPrice: { price: '£90', rawPrice: 90 } } },
      hotelStatic: {
        ...hotelStatic,
        scrollRef: { scrollTo },
        scrollAnchors: { seeRates: { measure: onMeasured => onMeasured(0, 0, 0, 0, 0, 600) } },
      },
    },
  });
  await press('View deals');
  expect(pop).toHaveBeenCalled();
  expect(log.mock.calls.map(([name]) => name)).toContain('Hotels_HotelPoliciesPage_FloatingActionBar_Tapped');
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
