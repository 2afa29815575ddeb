/*
 * Opens a page of the running preview in Chromium, plays the given steps on it and saves what is
 * visible as a picture. The command line is read once at the top: the address and file go to `run`
 * as arguments, while size and steps are read from module scope. Loading, steps, growing and the
 * picture must follow in that order, since each works on the page as the one before left it.
 */
import type { Page } from 'playwright-core';
import { launchChromium } from './chromium';

const usage = `npm run screenshot -- ADDRESS FILE [SIZE [STEP…]]

  ADDRESS  of the preview, or only its query: "screen=HotelsDayView&sample&appearance=dark"
  FILE     a .png
  SIZE     390x844 unless given; 390xfull grows to the page's whole height, up to 8000
  STEP     click:TEXT, fill:LABEL=VALUE, wait:TEXT, scroll:POINTS, back, or pause:MILLISECONDS, in the order given

The preview must be running. Where 8081 was taken, name its address: PREVIEW=http://localhost:8082 npm run screenshot …`;

const [target, file, size = '390x844', ...steps] = process.argv.slice(2);
/**
 * Used only for addresses that don't begin with "http"; a full address goes to the browser as
 * given.
 */
const origin = process.env.PREVIEW ?? 'http://localhost:8081';
const settling = 700;
/** The first build, in milliseconds. */
const patience = 120_000;
const usualHeight = 844;
/** Browsers take no higher picture, and lists of hotels go on for longer. */
const largestHeight = 8000;

/** How much of the page lies below the window's end. Of all that scrolls, the highest is the page. */
const hiddenHeight = `[...document.querySelectorAll('*')]
  .filter(area => /auto|scroll/.test(getComputedStyle(area).overflowY))
  .filter(area => area.checkVisibility({ visibilityProperty: true }))
  .sort((one, other) => other.clientHeight - one.clientHeight)
  .map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)[0] ?? 0`;

/**
 * Each round adds what is still hidden and then measures again: an 844 high window with 1200
 * hidden becomes 2044. It ends when nothing is hidden, at the largest height, or after ten rounds.
 */
const growToWholeHeight = async (page: Page) => {
  // What comes into view may load more. A page that always reaches below its window never ends.
  for (let round = 0; round < 10; round += 1) {
    const { width, height } = page.viewportSize()!;
    const hidden = await page.evaluate<number>(hiddenHeight);
    if (hidden === 0 || height === largestHeight) return;
    await page.setViewportSize({ width, height: Math.min(height + hidden, largestHeight) });
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(settling);
  }
};

const run = async (query: string, output: string) => {
  const isWhole = size.endsWith('full');
  // "390xfull" becomes "390x844" and then the numbers 390 and 844, so a whole page starts at the
  // usual height and grows later.
  const [width = 390, height = usualHeight] = size
    .replace('full', String(usualHeight))
    .split('x')
    .map(Number);
  const browser = await launchChromium();
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  // Both listeners stand before `goto`, or errors during loading would be missed. They only print;
  // the picture is still taken.
  page.on('pageerror', error => console.error(`Page error: ${error.message}`));
  page.on('console', message => message.type() === 'error' && console.error(`Console: ${message.text()}`));

  // "screen=HotelsDayView" opens "/app?screen=HotelsDayView" on the origin; "/app" opens that path
  // there.
  await page.goto(
    query.startsWith('http') ? query : query.startsWith('/') ? origin + query : `${origin}/app?${query}`,
    { timeout: patience },
  );
  await page.waitForFunction("!document.querySelector('.building')", undefined, { timeout: patience });
  for (const reason of await page.locator('.buildError').allTextContents()) console.error(reason);
  await page.waitForLoadState('networkidle');
  for (const step of steps) {
    // "click:Search" gives "click" and "Search"; "back" gives an empty rest. Only the first colon
    // divides, so the text may hold others.
    const [, verb, rest = ''] = step.match(/^(\w+):?(.*)$/s) ?? [];
    if (verb === 'click')
      await page.getByText(rest, { exact: false }).filter({ visible: true }).first().click();
    if (verb === 'wait') await page.getByText(rest).filter({ visible: true }).first().waitFor();
    if (verb === 'pause') await page.waitForTimeout(Number(rest));
    if (verb === 'back') await page.evaluate("window.postMessage('back')");
    if (verb === 'scroll') {
      // The wheel acts on what lies under the mouse, so the mouse goes to the middle of the window
      // first.
      await page.mouse.move(width / 2, height / 2);
      await page.mouse.wheel(0, Number(rest));
    }
    if (verb === 'fill') {
      const [label = '', value = ''] = rest.split('=');
      await page.getByLabel(label).filter({ visible: true }).first().fill(value);
    }
    await page.waitForTimeout(settling);
  }
  await page.waitForTimeout(settling);
  if (isWhole) await growToWholeHeight(page);
  await page.screenshot({ path: output });
  await browser.close();
};

// An empty address is let through and opens "/app?" without a query; an empty file name prints the
// usage.
if (target === undefined || !file) console.log(usage);
else run(target, file);
