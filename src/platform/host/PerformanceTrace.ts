import { quietly } from '../quietly';
import { optionalHostModule } from './hostModule';

interface PerformanceTraceModule {
  onFetchStarted(): void;
  onFirstResultReceived(): void;
  onLastResultReceived(): void;
  onResultDisplayed?(): void;
}

const trace = optionalHostModule<PerformanceTraceModule>('PerformanceTrace');

/** Marks a point of the search on the host's trace. */
export const tracePerformance = (hook: keyof PerformanceTraceModule) => quietly(() => trace?.[hook]?.());
