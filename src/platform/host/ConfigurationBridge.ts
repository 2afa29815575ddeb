import { hostModule } from './hostModule';

/**
 * Remote values, by the keys in `configuration.ts`. The host answers for each of them, by `false`, an empty text or 0 if
 * it doesn't know it: after a single refusal no page opens.
 */
export interface ConfigurationModule {
  getBoolean(key: string): Promise<boolean>;
  getString(key: string): Promise<string>;
  getInteger(key: string): Promise<number>;
}

export const ConfigurationBridge = hostModule<ConfigurationModule>('ConfigurationBridge');
