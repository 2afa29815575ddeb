import { hostModule } from './hostModule';

export interface LocalisationModule {
  /** Texts of the current language by key; null where it has none. */
  translations: Readonly<Record<string, string | null>>;
}

export const LocalisationBridge = hostModule<LocalisationModule>('LocalisationBridge');
