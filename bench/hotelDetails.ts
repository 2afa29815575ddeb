import type { Browser } from 'playwright-core';
import { newPhonePage, OPENINGS, openScreen, resultsLink, slowDown } from './phonePage';

/** By then every reply is there, the slowed ones too. */
const FILLED = 6000;

const link = {
  ...resultsLink('27544008'),
  // The prices come after everything else, when there is most that they could push away.
  'trouble.prices': 'slow',
};

const openFirstHotel = async (browser: Browser) => {
  const page = await newPhonePage(browser, 'watchOpening.js');
  await openScreen(page, link);
  const card = page.getByTestId('touchableCard').first();
  await card.waitFor();
  // Until the search is complete and its overlay gone.
  await page.waitForTimeout(5000);

  await slowDown(page);
  await card.click({ position: { x: 180, y: 60 } });
  await page.waitForFunction('opening.contentAt', undefined, { polling: 200 });
  await page.waitForTimeout(FILLED);
  const opening: { content: number; shifts: number } = await page.evaluate(
    '({ content: opening.contentAt - opening.pressedAt, shifts: opening.shifts })',
  );
  await page.close();
  return opening;
};

/** A hotel that is pressed in the list: how soon its content shows, and how much of it moves while the rest arrives. */
export const measureHotelDetails = async (browser: Browser) => {
  const openings = [];
  while (openings.length < OPENINGS) openings.push(await openFirstHotel(browser));
  return {
    content: Math.min(...openings.map(({ content }) => content)),
    shifts: Math.max(...openings.map(({ shifts }) => shifts)),
  };
};
