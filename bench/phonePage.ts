import path from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { dateAfter, today } from '../preview/backend/dates';

/** Roughly a cheap phone. */
const SLOWDOWN = 4;

/** Whatever else runs on the machine only makes it slower, so the best of some openings counts. */
export const OPENINGS = 3;

export const production = 'platform=web&dev=false&minify=true&lazy=false&resolver.os=android';

const checkin = dateAfter(today(), 30);
export const stay = { checkin, checkout: dateAfter(checkin, 3), adults: '2', rooms: '1' };

/** Opens the results of a place for that stay. */
export const resultsLink = (placeId: string) => ({
  screen: 'HotelsDayView',
  'prop.placeid': placeId,
  'prop.checkindate': stay.checkin,
  'prop.checkoutdate': stay.checkout,
  'prop.guests': stay.adults,
  'prop.rooms': stay.rooms,
});

/** A page that runs the app as travellers get it, watched by scripts of this folder. */
export const newPhonePage = async (browser: Browser, ...watchers: string[]) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.setDefaultTimeout(60_000);
  for (const watcher of watchers) await page.addInitScript({ path: path.join(__dirname, watcher) });
  await page.route('**/app.bundle?*', route => {
    const { origin, pathname } = new URL(route.request().url());
    return route.continue({ url: `${origin}${pathname}?${production}` });
  });
  return page;
};

export const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
};

/** The first page waits until the bundle is built: on a busy machine for minutes. */
const PATIENCE = 300_000;

export const openScreen = (page: Page, query: Record<string, string>) =>
  page.goto(`${process.env.PREVIEW}/app?${new URLSearchParams(query)}`, { timeout: PATIENCE });
