import type { Browser, Page } from 'playwright-core';
import { launchChromium } from '../../scripts/chromium';
import { type PreviewSettings, readSettings, writeSettings } from '../host/settings';

let browser: Browser | undefined;

afterAll(() => browser?.close());

export interface OpenedPreview {
  page: Page;
  /** Everything handed to the host so far, each as "operation first-argument". */
  toldToHost(): Promise<string[]>;
  /** Failures that the page threw or logged. A test that expects none compares it with []. */
  errors: string[];
}

/** The development bundle is large, and a busy machine takes its time. */
const patience = 90_000;
const phone = { width: 390, height: 844 };

/** Opens the app alone: `openPreview({ screen: 'HotelsDayView', sample: true })`. */
export const openPreview = async (
  settings: Partial<PreviewSettings> = {},
  viewport = phone,
): Promise<OpenedPreview> => {
  browser ??= await launchChromium();
  const page = await browser.newPage({ viewport });
  page.setDefaultTimeout(patience);
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  page.on('console', message => message.type() === 'error' && errors.push(message.text()));
  const query = writeSettings({ ...readSettings(new URLSearchParams()), ...settings });
  await page.goto(`${process.env.PREVIEW}/app?${query}`);
  await page.locator('.building').waitFor({ state: 'detached' });
  const [buildError] = await page.locator('.buildError').allTextContents();
  if (buildError) throw new Error(`The bundle can't be built:\n${buildError}`);
  return {
    page,
    errors,
    toldToHost: () => page.evaluate('hostLog.map(({ operation, args }) => operation + " " + args[0])'),
  };
};
