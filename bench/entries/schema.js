/*
 * Adds just the event encoder to the empty app, so the difference in size is its share.
 */
import './empty';
import { encodeMiniEvent } from '../../src/analytics/schema/encode';

globalThis.encodeMiniEvent = encodeMiniEvent;
