import path from 'node:path';
import type { Browser, Page } from 'playwright-core';

/** Roughly a cheap phone. */
const SLOWDOWN = 4;

const production = 'platform=web&dev=false&minify=true&lazy=false&resolver.os=android';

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

export const openScreen = (page: Page, query: Record<string, string>) =>
  page.goto(`${process.env.PREVIEW}/app?${new URLSearchParams(query)}`);
