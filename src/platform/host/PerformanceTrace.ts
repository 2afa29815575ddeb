import { optionalHostModule } from './hostModule';

export interface PerformanceTraceModule {
  onFetchStarted(): void;
  onFirstResultReceived(): void;
  onLastResultReceived(): void;
  onResultDisplayed?(): void;
}

const trace = optionalHostModule<PerformanceTraceModule>('PerformanceTrace');

/** Marks a point of the search on the host's trace. Measuring never disturbs what is measured. */
export const tracePerformance = (hook: keyof PerformanceTraceModule) => {
  try {
    trace?.[hook]?.();
  } catch {
    // The trace is the host's own affair.
  }
};
