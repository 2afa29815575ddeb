import { handle } from '@preview/backend/router';
import type { Ask } from '@preview/openings';

/** Reads an address of the sample back end, whatever a test has changed in its replies. */
export const ask: Ask = async (address, body) =>
  handle({ address, body, method: body && 'POST' }).body as never;
