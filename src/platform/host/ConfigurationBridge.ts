import { hostModule } from './hostModule';

/** Remote flags. What the host answers for a key that it doesn't know is up to the host. */
export interface ConfigurationModule {
  getBoolean(key: string): Promise<boolean>;
  getString(key: string): Promise<string>;
  getInteger(key: string): Promise<number>;
}

export const ConfigurationBridge = hostModule<ConfigurationModule>('ConfigurationBridge');
