import { hostModule } from './hostModule';

/** One of the presentation modes below; its value belongs to the host. */
export type PresentationMode = string | number;

export interface NavigationOptions {
  navigationMode?: PresentationMode;
  isLightStatusBar?: boolean;
}

/** iOS: which tab of the host to go back to, and the page to open there. */
export interface PopToPageOptions {
  selectTab?: string;
  pageOptions?: { name: string; params?: object; options?: NavigationOptions };
}

export interface NavigationModule {
  /** Always with options: Android refuses a call with fewer arguments than its method takes. */
  push(page: string, properties: object | null, options: NavigationOptions): void;
  pop(): void;
  /** An empty page name is the host's root page. */
  popToPage(page: string, options: PopToPageOptions): void;
  navigateToPage: PresentationMode;
  showModalPage: PresentationMode;
  showModalPageHorizontally: PresentationMode;
}

export const NavigationBridge = hostModule<NavigationModule>('NavigationBridge');
