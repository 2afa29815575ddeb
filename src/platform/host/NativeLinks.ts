import { hostModule } from './hostModule';

export interface NativeLinksModule {
  openUrl(address: string): void;
  /** Names of the events that follow on the host's event emitter. */
  ONLOADED: string;
  ONDISMISSED: string;
  ONERROR: string;
}

export const NativeLinks = hostModule<NativeLinksModule>('NativeLinks');
