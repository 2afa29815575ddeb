import { hostModule } from './hostModule';

export interface FraudDetectionModule {
  collectAndSendData(): void;
  /** Fails by itself when it has no token after so many seconds. */
  getToken(seconds: number): Promise<string>;
}

export const FraudDetectionBridge = hostModule<FraudDetectionModule>('FraudDetectionBridge');
