import type { Locator } from 'playwright-core';

/** Types into the fields of a page, by their labels. */
export const fillIn = async (page: Locator, values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values)) await page.getByLabel(label).fill(text);
};
