import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { analyticsProvider } from '@/platform/analyticsBridge';
import { withLmrAppearance } from '@/shared/kit/appearance';
import { withLmrTheme } from '@/shared/kit/appTheme';
import { orientationProvider } from './OrientationProvider';

interface ScreenRegistration {
  /** The page name by which the host opens the screen. */
  name: string;
  /** The name in page events, where it differs. */
  analyticsName?: string;
  /** Loads the screen's module, so that none of its code runs before the host opens it. */
  screenProvider(): ComponentType;
}

/** The screen with everything that its body may rely on around it. */
export const componentProvider = ({ name, analyticsName = name, screenProvider }: ScreenRegistration) =>
  analyticsProvider(analyticsName)(orientationProvider(withLmrAppearance(withLmrTheme(screenProvider()))));

/** The host asks again when it sends an open page new properties: another component would start the page afresh. */
export const registerScreen = (registration: ScreenRegistration) => {
  let Screen: ComponentType | undefined;
  return AppRegistry.registerComponent(registration.name, () => {
    Screen ??= componentProvider(registration);
    return Screen;
  });
};
