import type { Browser } from 'playwright-core';
import startPreview from '../preview/browserTests/startPreview';
import stopPreview from '../preview/browserTests/stopPreview';
import { launchChromium } from '../scripts/chromium';

/** Runs the measurements with a browser, and with a preview at the address in the setting PREVIEW. */
export const inPreview = async <Result>(measure: (browser: Browser) => Promise<Result>) => {
  await startPreview();
  const browser = await launchChromium();
  try {
    return await measure(browser);
  } finally {
    await browser.close();
    await stopPreview();
  }
};
