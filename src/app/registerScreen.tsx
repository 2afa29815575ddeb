import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { analyticsProvider } from '@/platform/analyticsBridge';
import { withLmrAppearance } from '@/shared/kit/appearance';
import { withLmrTheme } from '@/shared/kit/appTheme';
import { orientationProvider } from './OrientationProvider';

export interface ScreenRegistration {
  /** The page name by which the host opens the screen. */
  name: string;
  /** The name in page events, where it differs. */
  analyticsName?: string;
  /** Loads the screen's module, so that none of its code runs before the host opens it. */
  screenProvider(): ComponentType;
}

/** Without a root of its own, no swipe reaches the app's gestures. */
const withGestures = (Screen: ComponentType) => (properties: object) => (
  <GestureHandlerRootView>
    <Screen {...properties} />
  </GestureHandlerRootView>
);

/** The screen with everything that its body may rely on around it. */
export const componentProvider = ({ name, analyticsName = name, screenProvider }: ScreenRegistration) =>
  analyticsProvider(analyticsName)(
    withGestures(orientationProvider(withLmrAppearance(withLmrTheme(screenProvider())))),
  );

export const registerScreen = (registration: ScreenRegistration) =>
  AppRegistry.registerComponent(registration.name, () => componentProvider(registration));
