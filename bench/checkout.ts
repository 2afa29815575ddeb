import type { Browser } from 'playwright-core';
import { newPhonePage, OPENINGS, openScreen, slowDown } from './phonePage';

/** By then whatever was changed is drawn. */
const DRAWN = 3000;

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

  const firstName = page.getByLabel('First name');
  await firstName.fill('Mar');
  await page.waitForTimeout(DRAWN);
  await page.evaluate('bench.redrawn.clear()');
  await firstName.press('y');
  await page.waitForTimeout(DRAWN);
  const redrawnFields: number = await page.evaluate('bench.redrawn.size');
  await page.close();
  return { form, redrawnFields };
};

/** A room that is chosen: how soon the form to book it shows, and how many of its fields a key draws anew. */
export const measureCheckout = async (browser: Browser) => {
  const openings = [];
  while (openings.length < OPENINGS) openings.push(await chooseRoom(browser));
  return {
    form: Math.min(...openings.map(({ form }) => form)),
    redrawnFields: Math.max(...openings.map(({ redrawnFields }) => redrawnFields)),
  };
};
