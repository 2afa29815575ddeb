/*
 * Checks the offers page in two respects: where a press on an offer leads, and when the list gives
 * way to waiting. The first test needs both kinds of offer in its opening data, one with a link to
 * a partner and one booked in the app. The second drives the store directly, to reach states
 * between two loads of prices.
 */
import { openings } from '@preview/openings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelRatesPageKey } from '@/platform/screenKeys';
import { setHotelScrollAnchor, setHotelScrollRef } from '@/store/actions/hotel';
import { setPrices, setPricesFinishedLoading } from '@/store/actions/prices';
import { ask } from '@/testing/ask';
import { openScreen } from '@/testing/openScreen';
import { coveredHeight } from '../../components/subPage/scrollHotelDetails';

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

test('an offer leads to its partner, or back to the rooms that are booked here; once a press', async () => {
  // Both link calls are replaced, so no address is really opened and the test can count the
  // attempts.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openUrl = jest.spyOn(NativeLinks, 'openUrl').mockReturnValue();
  const pop = jest.spyOn(NavigationBridge, 'pop');
  const scrollTo = jest.fn();
  const opening = await openings[hotelRatesPageKey](ask);
  const { store } = await openScreen(hotelRatesPageKey, { ...opening, HDScrollPosition: 400 });
  // The details page is not mounted here, so its scroll view and its anchor for the rooms are put
  // into the store by hand.
  act(() => {
    store.dispatch(setHotelScrollRef({ scrollTo }));
    store.dispatch(
      setHotelScrollAnchor({ availableDeals: { measure: onMeasured => onMeasured(0, 0, 0, 0, 0, 900) } }),
    );
  });

  fireEvent.press(screen.getAllByText('View deal')[0]!);
  // Lets pending promises settle, since opening a link is not finished within the press itself.
  await act(async () => {});
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(openUrl.mock.calls[0]![0]).toMatch(/^https:/);
  expect(pop).not.toHaveBeenCalled();

  // Only an offer without a partner link has a button of this name. The page closes and the
  // details scroll once, while the count of opened links stays at 1 from the earlier press.
  fireEvent.press(screen.getAllByRole('button', { name: 'View details' })[0]!);
  expect([pop, scrollTo, openUrl].map(call => call.mock.calls.length)).toEqual([1, 1, 1]);
  // The anchor was measured at 900 on a page already scrolled by 400, so it lies at 1300 in the
  // content. The covered height is taken off to keep it from ending up under what overlays the
  // top.
  expect(scrollTo.mock.calls[0]![0].y).toBe(400 + 900 - coveredHeight());
});

test('it waits for the first prices, and keeps those on show while newer ones are on their way', async () => {
  const { store } = await openScreen(hotelRatesPageKey);
  const { prices } = store.getState().hotelPrices;
  // Both dispatches share one act, so the page is checked only after prices and loading flag have
  // changed together.
  const change = (...[next, isFinished]: [typeof prices, boolean]) =>
    act(() => {
      store.dispatch(setPrices(next));
      store.dispatch(setPricesFinishedLoading(isFinished));
    });
  const hasList = () => screen.queryByTestId('OtaRatesView_MainView') !== null;

  // Prices at hand outweigh the unfinished flag, so the offers stay.
  change(prices, false);
  expect(screen.getAllByText('View deal')).not.toEqual([]);
  // With neither prices nor a finished load the list goes, but the way back must remain.
  change({}, false);
  expect(hasList()).toBe(false);
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
});
