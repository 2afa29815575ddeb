/*
 * Checks the hotel list and the map by what a traveller can see and press: what covers what, how a
 * card answers finger and mouse, and which card appears first. Each test opens a screen directly
 * through `openPreview`, with a fixed search or sample data. Positions are measured in the page,
 * and the host's log tells whether a gesture also opened a hotel.
 */
import type { Locator } from 'playwright-core';
import { openPreview } from './openPreview';

/**
 * Three nights, from 12 to 15 June, so far ahead that the stay doesn't slip into the past.
 */
const lisbon = {
  placeid: '27544008',
  placename: 'Lisbon',
  checkindate: '2094-06-12',
  checkoutdate: '2094-06-15',
  guests: '2',
  rooms: '1',
};

/** Both at one moment, so that it doesn't matter how long a busy machine takes. */
const isReachableWhileSearching = `(() => {
  const button = document.querySelector('[aria-label="About these results"]');
  if (!button || !document.body.innerText.includes('Searching Booking.com')) return false;
  const { x, y, width, height } = button.getBoundingClientRect();
  return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
})()`;

/** The search that hides hotels until it knows all prices. */
const veiled = { HotelsSearchPerformanceImprovementV2IOS: 'A' };

// Each row adds one flag to `veiled`, which puts a different neighbour beside the summary. The
// first value only names the test.
test.each([
  ['with the way to flights above it', { iOS_HotelsToFlights_DayView_Crosslink: true }],
  ['with the filters below it', { HotelDayviewFilterMapEntryOnIOS: true }],
])('while prices are looked up the summary stays clear, %s', async (_, flags) => {
  const { page } = await openPreview({
    os: 'iOS',
    screen: 'HotelsDayView',
    properties: lisbon,
    flags: { ...veiled, ...flags },
    trouble: { search: 'slow' },
  });
  // The expression is evaluated again and again until it yields true, so one moment with the
  // button uncovered during the search is enough.
  await page.waitForFunction(isReachableWhileSearching);
});

test('a hotel answers a finger on its photo as a whole', async () => {
  const { page } = await openPreview({ screen: 'HotelsDayView', properties: lisbon });
  // Waits until nothing covers the photo any more.
  await page
    .getByTestId('touchableCard')
    .first()
    .hover({ position: { x: 180, y: 60 } });
  // The button stays down, because the card is dimmed only while it is pressed.
  await page.mouse.down();
  await page.waitForFunction(
    'getComputedStyle(document.querySelector("[data-testid=touchableCard]")).opacity === "0.6"',
  );
});

test('the mouse turns a hotel’s photos without opening the hotel', async () => {
  const { page, toldToHost } = await openPreview({ screen: 'HotelsDayView', properties: lisbon });
  // `from` counts from the card's left edge, `to` from that of the window. The five steps send
  // moves in between, as a real drag does, instead of one jump.
  const pull = async (from: number, to: number) => {
    await page
      .getByTestId('touchableCard')
      .first()
      .hover({ position: { x: from, y: 60 } });
    await page.mouse.down();
    await page.mouse.move(to, 300, { steps: 5 });
    await page.mouse.up();
  };
  // Nothing lies before the first photo. Afterwards a short pull is still enough for the next one.
  await pull(150, 280);
  await pull(280, 150);
  // The log has to show the scroll before it is searched for `push`; read earlier, it could lack
  // the entry only because nothing had happened yet.
  await page.waitForFunction('hostLog.some(({ args }) => args[0] === "Hotels_DayView_ImageGallery_Scroll")');
  expect(await toldToHost()).not.toContain('push HDBHotelDetails');
});

test('a small Android’s own three buttons cover neither the way to the filters nor a price on the map', async () => {
  const smallest = { width: 360, height: 640 };
  // Edges are in pixels from the top of the window: y 560 with a height of 40 gives a bottom of
  // 600. An element that isn't visible has no box, and the test fails here.
  const edgeOf = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return { top: y, bottom: y + height };
  };
  const results = await openPreview({ screen: 'HotelsDayView', properties: lisbon }, smallest);
  const bar = await edgeOf(results.page.locator('#homeBar'));
  const filters = results.page.getByRole('button', { name: 'Sort and filter' });
  await filters.waitFor();
  expect((await edgeOf(filters)).bottom).toBeLessThan(bar.top);

  // A second page, yet `bar` still holds for it, as both windows are 360 by 640.
  const map = await openPreview({ screen: 'HotelMapplus', sample: true }, smallest);
  await map.page.getByLabel('Quinta do Miradouro, £156').first().click();
  const price = map.page.getByTestId('HotelMapPlus_HotelCards').getByText('£156');
  // A box is measured at once, wherever the card is just then, so its movement gets a second to
  // end.
  await map.page.waitForTimeout(1000);
  expect((await edgeOf(price)).bottom).toBeLessThanOrEqual(bar.top);
});

test('after a search on the map, the chosen hotel’s card is the first to be seen', async () => {
  const { page } = await openPreview({ screen: 'HotelMapplus', sample: true });
  const cards = page.getByTestId('HotelMapPlus_HotelCards');
  await page
    .getByLabel(/^Terraço da Colina, /)
    .first()
    .click();
  await cards.getByText('Terraço da Colina').waitFor();
  // The wheel acts on what lies under the pointer, so that is put on the map first, halfway across
  // the 390 wide window.
  await page.mouse.move(195, 340);
  await page.mouse.wheel(0, -200);
  await page.mouse.wheel(0, -200);
  await cards.waitFor({ state: 'detached' });
  // Looking starts while the cards are gone, so that their first frame is caught. Each frame notes
  // whether the card at that point is the chosen one. A set keeps each verdict once: another hotel
  // in a single frame adds false, and no card at all leaves it empty. Both fail the comparison
  // with [true].
  await page.evaluate(`
    window.seen = new Set();
    const look = () => {
      const card = document.elementFromPoint(195, 770)?.closest('[data-testid=HotelMapPlus_HotelCards] > * > *');
      if (card) seen.add(card.innerText.includes('Terraço da Colina'));
      requestAnimationFrame(look);
    };
    look();
  `);
  await cards.waitFor();
  await page.waitForTimeout(500);
  expect(await page.evaluate('[...seen]')).toEqual([true]);
});
