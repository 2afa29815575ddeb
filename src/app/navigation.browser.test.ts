import { openPreview } from '@preview/browserTests/openPreview';
import type { Locator, Page } from 'playwright-core';

/** Calls the app's own navigation from within the running bundle, as its screens do. */
const navigate = (page: Page, calls: string) =>
  page.evaluate(`{
    const [id] = [...__r.getModules()].find(([, module]) => module.verboseName === 'src/app/navigation.ts');
    const navigation = __r(id);
    ${calls};
  }`);

/** Waits in the page itself: its timers end in the order in which they began, however busy the machine is. */
const waitOutDoubleTap = (page: Page) => page.evaluate('new Promise(resolve => setTimeout(resolve, 1000))');

test('screens open over one another, once per double tap, and close again', async () => {
  const { page } = await openPreview({ screen: 'HotelsDayView' });
  const [results, details, gallery] = ['HotelsDayView', 'HDBHotelDetails', 'HDBGallery'].map(name =>
    page.getByRole('region', { name }),
  ) as [Locator, Locator, Locator];

  const openDetails = 'navigation.goToHotelDetails({ prevState: { openedFromHotelsDayView: true } })';
  await navigate(page, `${openDetails}; ${openDetails}`);
  await results.waitFor({ state: 'hidden' });
  expect(await details.count()).toBe(1);

  await waitOutDoubleTap(page);
  await navigate(page, 'navigation.goToGallery({ analyticsScreen: "", imageSource: "hotelDetails" })');
  await details.waitFor({ state: 'hidden' });

  await navigate(page, 'navigation.popPage()');
  await gallery.waitFor({ state: 'detached' });
  expect(await details.isVisible()).toBe(true);
  await navigate(page, 'navigation.popPage()');
  await details.waitFor({ state: 'detached' });
  expect(await results.isVisible()).toBe(true);
});
