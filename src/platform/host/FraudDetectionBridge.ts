import { hostModule } from './hostModule';

export interface FraudDetectionModule {
  collectAndSendData(): void;
  getToken(timeout: number): Promise<string>;
}

export const FraudDetectionBridge = hostModule<FraudDetectionModule>('FraudDetectionBridge');
