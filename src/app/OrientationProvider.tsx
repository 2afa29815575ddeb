/*
 * Wraps a component in a context that says whether the window is upright, for OrientationConsumer
 * to read below it. React subscribes through onWindowChange and calls measure to learn the current
 * value.
 */
import { type ComponentType, createContext, useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const OrientationContext = createContext({ isPortrait: true });
/**
 * Shared objects, because React compares snapshots by identity: a new object from every measure
 * would count as a change each time and redraw without end.
 */
const portrait = { isPortrait: true };
const landscape = { isPortrait: false };

export const OrientationConsumer = OrientationContext.Consumer;

const onWindowChange = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};

const measure = () => {
  const { width, height } = Dimensions.get('window');
  // A square window counts as portrait: 800 by 800 is upright, 800 wide by 600 high is not.
  return height >= width ? portrait : landscape;
};

/** Tells everything below how the device is held. Draws again only when that changes, not at every resize. */
export const orientationProvider = <Properties extends object>(Component: ComponentType<Properties>) => {
  const OrientationProvider = (properties: Properties) => (
    <OrientationContext value={useSyncExternalStore(onWindowChange, measure)}>
      <Component {...properties} />
    </OrientationContext>
  );
  OrientationProvider.displayName = `OrientationProvider(${Component.displayName || Component.name})`;
  return OrientationProvider;
};
