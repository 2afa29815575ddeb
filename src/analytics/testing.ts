import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { decodeMiniEvent } from './schema/decode';

/** Listens to the host for the rest of a test. Answers the mini events so far: their names, and what they say. */
export const listenForMiniEvents = (guid = 'guid') => {
  const log = jest.spyOn(CoreAnalyticsBridge, 'logMiniEvent').mockResolvedValue(guid);
  return () => log.mock.calls.map(([name, payload]) => [name, decodeMiniEvent(name, payload)]);
};
