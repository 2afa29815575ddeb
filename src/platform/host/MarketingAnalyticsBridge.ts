/*
 * Fetches the host's marketing log on import, which throws without it.
 */
import { hostModule } from './hostModule';

export interface MarketingAnalyticsModule {
  logMarketingEvent(record: object): void;
}

export const MarketingAnalyticsBridge = hostModule<MarketingAnalyticsModule>('MarketingAnalyticsBridge');
