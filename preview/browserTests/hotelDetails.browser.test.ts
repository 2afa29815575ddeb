/*
 * Checks the hotel page in a real browser, mostly for things that move: scroll places kept on the
 * way back, tabs that find their part, and headings that stay put while slow answers arrive. Each
 * test opens its own preview, so none depends on another. Positions are measured from the top of
 * the window, before and after a deed, with pauses between them for the layout to settle.
 */
import type { Page } from 'playwright-core';
import { openPreview } from './openPreview';

const lisbon = {
  placeid: '27544008',
  placename: 'Lisbon',
  checkindate: '2094-06-12',
  checkoutdate: '2094-06-15',
};
const hotel = {
  hotelid: '27544008001',
  entityId: '27544008',
  checkindate: '2094-06-12',
  checkoutdate: '2094-06-15',
};

const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
/**
 * A heading that isn't there gives -1, which is outside the range that the tab test accepts.
 */
const topOf = async (page: Page, name: string) => (await heading(page, name).first().boundingBox())?.y ?? -1;
const scroll = async (page: Page, points: number) => {
  // The wheel turns whatever lies under the pointer, so the pointer is first put over the page.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, points);
  await page.waitForTimeout(500);
};

test('from the list into a hotel, and back to the same place', async () => {
  const { page, errors } = await openPreview({
    screen: 'HotelsDayView',
    properties: { ...lisbon, guests: '2', rooms: '1' },
  });
  const card = page.getByTestId('touchableCard').nth(3);
  await card.waitFor();
  await page.waitForTimeout(3000);
  // Brings the card to 300 below the top edge: one found at 900 is scrolled by 600. Its place is
  // measured again afterwards, as the list may have ended sooner.
  await scroll(page, ((await card.boundingBox())?.y ?? 0) - 300);
  const before = await card.boundingBox();
  await card.click({ position: { x: 180, y: 60 } });

  await heading(page, 'Good to know').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await heading(page, 'Good to know').waitFor({ state: 'hidden' });
  expect(await card.boundingBox()).toEqual(before);
  expect(errors).toEqual([]);
});

test('the photos also answer between the buttons that lie over them', async () => {
  const { page, toldToHost } = await openPreview({ screen: 'HDBHotelDetails', properties: hotel });
  await page.getByLabel('See all photos').waitFor();
  await page.mouse.click(195, 50);
  expect(await toldToHost()).toContain('push HDBGallery');
});

test('each tab brings its part to the header, also after other parts have grown', async () => {
  // Slow reviews and prices make parts of the page grow late, so places noted at the start would
  // no longer be right.
  const { page } = await openPreview({
    screen: 'HDBHotelDetails',
    properties: hotel,
    trouble: { reviews: 'slow', prices: 'slow' },
  });
  await heading(page, 'What guests say').waitFor();
  await scroll(page, 1000);
  for (const [tab, title] of [
    ['DETAILS', 'Good location'],
    ['REVIEWS', 'Guest rating'],
  ] as const) {
    await page.getByText(tab, { exact: true }).first().click();
    await page.waitForTimeout(1000);
    const top = await topOf(page, title);
    // Just under the header: a title above 120 would be too high, one below 200 wouldn't have been
    // brought up far enough.
    expect(top).toBeGreaterThan(120);
    expect(top).toBeLessThan(200);
  }
});

test.each(['Guest rating', 'About this hotel'])(
  '%s stays where it is while prices arrive above',
  async title => {
    const { page } = await openPreview({
      screen: 'HDBHotelDetails',
      properties: hotel,
      trouble: { prices: 'slow' },
    });
    await heading(page, title).waitFor();
    // Leaves the title 250 from the top, so that what arrives above it has room to push it if
    // nothing makes up for the growth.
    await scroll(page, (await topOf(page, title)) - 250);
    const before = await topOf(page, title);
    // Being in the document is enough, as the rooms may lie outside the part on show.
    await page.getByText('Rooms you can book right here').waitFor({ state: 'attached' });
    await page.waitForTimeout(500);
    // With -1 as its precision, the comparison allows a difference of less than 5 pixels.
    expect(await topOf(page, title)).toBeCloseTo(before, -1);
  },
);

test('the keyboard stays in an open sheet', async () => {
  const { page } = await openPreview({ screen: 'HDBHotelDetails', properties: hotel });
  await page.getByTestId('BookButton').first().waitFor();
  await page.getByRole('button', { name: 'View details' }).last().click();
  await heading(page, 'About this rate').waitFor();
  // Forwards and backwards, as the focus could leave the sheet at either end. Focus that falls
  // back to the body fails as well.
  for (const key of ['Tab', 'Tab', 'Shift+Tab']) {
    await page.keyboard.press(key);
    expect(await page.evaluate('document.activeElement.closest("[data-testid=sheet]") !== null')).toBe(true);
  }
});

test.each(['Android', 'iOS'] as const)('right to left, lines begin at the right: %s', async os => {
  const { page } = await openPreview({ os, direction: 'rtl', screen: 'HDBHotelDetails', properties: hotel });
  await heading(page, 'Guest rating').waitFor();
  // Found by its text within the page, since the style that counts is the computed one of the
  // heading itself.
  const title = '[...document.querySelectorAll("h1")].find(({ innerText }) => innerText === "Guest rating")';
  expect(await page.evaluate(`getComputedStyle(${title}).textAlign`)).toBe('right');
});
