import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { ONE_SECOND } from '../dates';

/** For questions that a page or a press waits for: a host that never answers would hold it up for ever. */
export const inTime = <Answer>(ask: () => Promise<Answer>) => withTimeout(ask, 30 * ONE_SECOND);
