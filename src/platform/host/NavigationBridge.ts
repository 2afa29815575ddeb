import { hostModule } from './hostModule';

/** One of the presentation modes below; its value belongs to the host. */
export type PresentationMode = string | number;

export interface NavigationOptions {
  presentationMode?: PresentationMode;
  isLightStatusBar?: boolean;
  [option: string]: unknown;
}

export interface NavigationModule {
  push(page: string, properties: object, options: NavigationOptions): void;
  pop(): void;
  popToPage(page: string, options: NavigationOptions): void;
  navigateToPage: PresentationMode;
  showModalPage: PresentationMode;
  showModalPageHorizontally: PresentationMode;
}

export const NavigationBridge = hostModule<NavigationModule>('NavigationBridge');
