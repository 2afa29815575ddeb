import type { Browser } from 'playwright-core';

/** Only a development bundle keeps the names of its modules. */
const namesOfRunModules = `[...__r.getModules().values()]
  .filter(module => module.isInitialized)
  .map(module => module.verboseName)`;

/**
 * How many of our own modules run when the host starts the bundle, and when it opens the first screen. Code of
 * screens must not be among the first: every traveller would wait for it, also those who look for flights.
 */
export const measureModules = async (browser: Browser) => {
  const ownModulesAfter = async (query: string, shown: string) => {
    const page = await browser.newPage();
    await page.goto(`${process.env.PREVIEW}/app${query}`);
    await page.locator(shown).getByText(/./).first().waitFor({ timeout: 120_000 });
    await page.waitForLoadState('networkidle');
    const names: string[] = await page.evaluate(namesOfRunModules);
    await page.close();
    return names.filter(name => name.startsWith('src/'));
  };

  const atStart = await ownModulesAfter('', '.homePage');
  const withFirstScreen = await ownModulesAfter('?screen=HotelsDayView', '[aria-label=HotelsDayView]');
  return {
    atStart: atStart.length,
    // The formats of forms are registered at the start, too: plain data that draws nothing.
    ofScreensAtStart: atStart.filter(name => /^src\/features\/.*\.tsx$/.test(name)).length,
    withFirstScreen: withFirstScreen.length,
  };
};
