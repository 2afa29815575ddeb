import { mapValues } from 'es-toolkit/object/mapValues';
import { isPromise } from 'es-toolkit/predicate/isPromise';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { describeFailure } from '@/platform/describeFailure';

type Harmless<Events> = {
  [Name in keyof Events]: Events[Name] extends (...values: infer Values) => infer Result
    ? (...values: Values) => Result | undefined
    : Events[Name];
};

/**
 * Events that never disturb whoever reports. Their records are made from replies, and one odd value there would
 * otherwise empty the results, or make a paid booking look failed. What fails is told like an event that was refused.
 */
export const harmless = <Events extends object>(events: Events): Harmless<Events> =>
  mapValues(events as Record<string, unknown>, (report, eventName) => {
    if (typeof report !== 'function') return report;
    const tell = (failure: unknown) => {
      logBackgroundEvent('MiniEventLogFailed', {
        eventName,
        error: JSON.stringify(describeFailure(failure)),
      });
      return undefined;
    };
    return (...values: unknown[]) => {
      try {
        const result = report(...values);
        return isPromise(result) ? result.catch(tell) : result;
      } catch (failure) {
        return tell(failure);
      }
    };
  }) as Harmless<Events>;
