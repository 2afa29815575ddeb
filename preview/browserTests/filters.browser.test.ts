/*
 * Drives the sort-and-filter modal in a real browser and checks what each choice makes the app ask
 * the server for. The helpers turn search requests into a sorting and its chosen filters, and pair
 * each deed with the first search that differs from the last one. The test is one long chain:
 * every expected search contains the choices made before it, so steps can't be reordered or
 * dropped alone. At the end the chips above the results take the choices back.
 */
import type { Locator, Page, Request } from 'playwright-core';
import type { AppliedFilter } from '@/store/model/filters';
import { openPreview } from './openPreview';

/**
 * A filter without ids still counts when it has a price limit or a poi, as the price filter does
 * with its empty ids. A limit of 0 counts as none.
 */
const isChosen = ({ ids, price_min, price_max, poi }: AppliedFilter) =>
  ids.length > 0 || Boolean(price_min || price_max || poi);

/** What a search was asked for, the filters without a choice left out; nothing for other requests. */
const searchOf = (request: Request) => {
  const { pathname, searchParams } = new URL(request.url());
  if (!pathname.endsWith('/search/')) return undefined;
  const filters: AppliedFilter[] = JSON.parse(searchParams.get('filters')!);
  return { sorting: searchParams.get('sorting'), filters: filters.filter(isChosen) };
};

/** Hands on the next search that asks for something else than the last one, which may go on being polled. */
const followSearches = (page: Page) => {
  // What the screen asks for by itself on opening, so that this first search isn't taken for the
  // answer to a deed.
  let last = JSON.stringify({ sorting: '-relevance', filters: [] });
  return async (deed: () => Promise<void>) => {
    // The wait begins before the deed, or a quick request would be missed. A deed that changes
    // nothing in the search lets the wait run out, and the test fails.
    const request = page.waitForRequest(request => {
      const search = searchOf(request);
      return search !== undefined && JSON.stringify(search) !== last;
    });
    await deed();
    const search = searchOf(await request);
    last = JSON.stringify(search);
    return search;
  };
};

/** Modals slide in by script, and on a busy machine they halt on their way: a press would miss. */
const pressAtRest = async (button: Locator) => {
  const place = async () => JSON.stringify(await button.boundingBox());
  // Ends when two readings 250 milliseconds apart agree. The empty text equals no reading, so
  // there is at least one such pause.
  for (let before = ''; before !== (await place()); await button.page().waitForTimeout(250)) {
    before = await place();
  }
  await button.click();
};

/** Pulls a slider's thumb along a part of the track. */
const pull = async (page: Page, thumb: Locator, distance: number) => {
  await thumb.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await thumb.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 8 });
  await page.mouse.up();
};

test('each choice in the sort-and-filter modal is searched for; the chips above the results take it back', async () => {
  const { page, errors } = await openPreview({
    screen: 'HotelsDayView',
    properties: {
      placeid: '27544008',
      placename: 'Lisbon',
      checkindate: '2094-06-12',
      checkoutdate: '2094-06-15',
      guests: '2',
      rooms: '1',
    },
  });
  const dialog = page.getByRole('dialog');
  const openModal = () => page.getByRole('button', { name: 'Sort and filter' }).click();
  // Gives back a function, as the press must not happen before the wait for its search has begun.
  // Where no search is awaited, the function is called on the spot.
  const press = (name: string) => () => pressAtRest(dialog.getByRole('button', { name, exact: true }).last());
  const countHotels = async () => {
    const text = await dialog.getByRole('button', { name: /^Show \d+ hotels$/ }).textContent();
    return Number(text?.match(/\d+/)?.[0]);
  };
  const searchAfter = followSearches(page);

  await openModal();
  const allHotels = await countHotels();
  await press('Sort by, Best')();
  expect(await searchAfter(press('Lowest price'))).toEqual({ sorting: 'price', filters: [] });

  // Highest first, though 4 is pressed before 5: the order of the ids isn't that of the presses.
  const stars = { type: 'stars', ids: ['5', '4'] };
  await searchAfter(press('4'));
  expect(await searchAfter(press('5'))).toEqual({ sorting: 'price', filters: [stars] });

  const [cheapest, dearest] = [
    dialog.getByRole('slider', { name: 'Price' }).first(),
    dialog.getByRole('slider', { name: 'Price' }).last(),
  ];
  await searchAfter(() => pull(page, cheapest, 60));
  const priced = await searchAfter(() => pull(page, dearest, -100));
  // The limits are for the whole stay, the chip's for a night. From 12 to 15 June are three
  // nights: 363 / 3 = 121 and 1197 / 3 = 399, hence the chip "£ 121-399".
  const prices = { type: 'price_buckets', ids: [], price_min: 363, price_max: 1197, nightType: 'per' };
  expect(priced).toEqual({ sorting: 'price', filters: [prices, stars] });

  const rating = { type: 'rating', ids: ['3.5'] };
  const rated = await searchAfter(() =>
    pull(page, dialog.getByRole('slider', { name: 'Guest rating' }), 130),
  );
  expect(rated).toEqual({ sorting: 'price', filters: [prices, stars, rating] });

  await searchAfter(press('Free Wi-Fi'));
  await pressAtRest(dialog.getByRole('button', { name: 'View more' }).first());
  const amenities = { type: 'amenities', ids: ['WifiService', 'Pool'] };
  // Amenities stand before the rating although they were chosen after it: the filters, too, keep
  // an order of their own.
  expect(await searchAfter(press('Pool'))).toEqual({
    sorting: 'price',
    filters: [prices, stars, amenities, rating],
  });

  const matchingHotels = await countHotels();
  // A count that can't be read is NaN, which fails both comparisons.
  expect(matchingHotels).toBeGreaterThan(0);
  expect(matchingHotels).toBeLessThan(allHotels);

  await dialog
    .getByRole('button', { name: `Show ${matchingHotels} hotels` })
    .last()
    .click();
  await dialog.first().waitFor({ state: 'detached' });
  const chips = page.getByRole('button', { name: /^(Pool|Free Wi-Fi|3.5 \+|£ 121-399|5 stars|4 stars)$/ });
  // The results catch up once the modal gives way.
  await chips.nth(5).waitFor();
  // The wait above proves at least six chips, one for each id, the price and the rating; this
  // proves that there is no seventh.
  expect(await chips.count()).toBe(6);

  const withoutPool = await searchAfter(() =>
    page.getByRole('button', { name: 'Pool', exact: true }).click(),
  );
  const wifi = { type: 'amenities', ids: ['WifiService'] };
  expect(withoutPool).toEqual({ sorting: 'price', filters: [prices, stars, wifi, rating] });

  // Clears the filters alone: the sorting by price stays.
  const withoutAny = await searchAfter(() => page.getByRole('button', { name: 'Clear all' }).click());
  expect(withoutAny).toEqual({ sorting: 'price', filters: [] });
  expect(await chips.count()).toBe(0);
  expect(errors).toEqual([]);
});
