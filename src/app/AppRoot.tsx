import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { PrevState } from '@/store/rootReducer';
import { ModuleVisibility } from './ModuleVisibility';
import { PageFailure } from './PageFailure';
import type { HostProperties } from './payloads';
import { useJourneyStore, useLateBookingError } from './useJourneyStore';

export interface AppRootProps extends HostProperties {
  /** First values for the slices of a store that this screen creates. */
  prevState?: PrevState;
  /** True for a screen that starts a journey; others join the journey of the screen below them. */
  initializeStore?: boolean;
  /** The screen's body. It gets all properties of the root, and those of `ModuleVisibility`. */
  children: ReactElement<object>;
  [property: string]: unknown;
}

const nothing: PrevState = {};

/** What every screen with a store is drawn in. */
export const AppRoot = ({
  prevState = nothing,
  initializeStore = false,
  children,
  ...properties
}: AppRootProps) => {
  const { moduleName } = properties;
  const { appStore, hasFailed } = useJourneyStore({ prevState, initializeStore, page: moduleName });
  useLateBookingError(appStore, prevState);

  if (!appStore) return hasFailed ? <PageFailure /> : <View />;
  return (
    <Provider store={appStore}>
      <ModuleVisibility {...properties} prevState={prevState} initializeStore={initializeStore}>
        {children}
      </ModuleVisibility>
    </Provider>
  );
};
