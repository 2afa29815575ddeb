import type { Locator, Page } from 'playwright-core';

export const fillIn = async (page: Locator, values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values)) await page.getByLabel(label).fill(text);
};

/** A press that follows another one too soon doesn't count. */
export const pressLater = async (page: Page, button: Locator) => {
  await page.waitForTimeout(2100);
  await button.click();
};

/** Fills in the payment step and books. */
export const pay = async (page: Page, checkout: Locator) => {
  await fillIn(checkout, {
    'Card number': '4111111111111111',
    Expires: '0931',
    'Security code': '737',
    'Street and number': '12 Lantern Close',
    Town: 'London',
    Postcode: 'N1 1AA',
  });
  await pressLater(page, checkout.getByRole('button', { name: 'Book now' }));
};
