import type { Browser, Page } from 'playwright-core';
import { newPhonePage, OPENINGS, openScreen, slowDown } from './phonePage';

/** By then whatever was changed is drawn. */
const DRAWN = 3000;

/** How many fields and cards the last key of a text draws anew. */
const redrawnBy = async (page: Page, field: string, text: string): Promise<number> => {
  const entry = page.getByTestId(field);
  await entry.fill(text.slice(0, -1));
  await page.waitForTimeout(DRAWN);
  await page.evaluate('bench.redrawn.clear()');
  await entry.press(text.at(-1)!);
  await page.waitForTimeout(DRAWN);
  return page.evaluate('bench.redrawn.size');
};

const chooseRoom = async (browser: Browser) => {
  const page = await newPhonePage(browser, 'watchOpening.js', 'watchPage.js');
  await openScreen(page, { screen: 'HDBHotelDetails', 'prop.hotelid': '27544008001' });
  const choose = page.getByRole('button', { name: 'Select' }).first();
  await choose.scrollIntoViewIfNeeded();
  await page.waitForTimeout(DRAWN);
  await slowDown(page);

  await page.evaluate(`opening.awaits('[data-testid="First name"]')`);
  await choose.click();
  await page.waitForFunction('opening.contentAt', undefined, { polling: 200 });
  const form: number = await page.evaluate('opening.contentAt - opening.pressedAt');

  // Without it, nobody would notice that it is no longer counted.
  await page.getByTestId('roomSummary').waitFor();
  const redrawnParts = Math.max(
    await redrawnBy(page, 'First name', 'Mary'),
    await redrawnBy(page, 'Phone', '207'),
  );
  await page.close();
  return { form, redrawnParts };
};

/** A room that is chosen: how soon the form to book it shows, and how much of that page a key draws anew. */
export const measureCheckout = async (browser: Browser) => {
  const openings = [];
  while (openings.length < OPENINGS) openings.push(await chooseRoom(browser));
  return {
    form: Math.min(...openings.map(({ form }) => form)),
    redrawnParts: Math.max(...openings.map(({ redrawnParts }) => redrawnParts)),
  };
};
