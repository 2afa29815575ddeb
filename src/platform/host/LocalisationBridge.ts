import { hostModule } from './hostModule';

export interface LocalisationModule {
  /** Texts of the current language by key. */
  translations: Readonly<Record<string, string>>;
}

export const LocalisationBridge = hostModule<LocalisationModule>('LocalisationBridge');
