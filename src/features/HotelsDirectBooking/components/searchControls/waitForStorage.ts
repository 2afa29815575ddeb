import { delay } from 'es-toolkit/promise/delay';

const PATIENCE = 1000;

/** Whether the storage writes, fails or hangs: it must not keep the traveller's choice. */
export const waitForStorage = (written: Promise<void>) =>
  Promise.race([written, delay(PATIENCE)]).catch(() => undefined);
