import { type CultureName, cultures } from '@preview/host/cultures';
import { culture } from '../culture';

/** For the rest of a test, the traveller's market and money are those of another culture. */
export const inCulture = (name: CultureName): void => {
  const current = culture as Record<string, unknown>;
  for (const [field, value] of Object.entries(cultures[name])) jest.replaceProperty(current, field, value);
};
