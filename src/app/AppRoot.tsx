import { cloneElement, type ReactElement } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { PrevState } from '@/store/rootReducer';
import { ModuleVisibility } from './ModuleVisibility';
import { PageFailure } from './PageFailure';
import type { HostProperties } from './payloads';
import { useJourneyStore, useLateBookingError } from './useJourneyStore';

export interface AppRootProps extends HostProperties {
  /** First values for the slices of a store that this screen creates. Hosts also hand over null. */
  prevState?: PrevState | null;
  /** True for a screen that starts a journey; others join the journey of the screen below them. */
  initializeStore?: boolean;
  /** The screen's body. It gets all properties of the root, and those of `ModuleVisibility`. */
  children: ReactElement<object>;
  [property: string]: unknown;
}

const nothing: PrevState = {};

interface JourneyBodyProps {
  journey: ReturnType<typeof useJourneyStore>;
  children: ReactElement<object>;
}

/** The screen's body, as soon as its journey has a store. What else comes in goes on to the body. */
const JourneyBody = ({ journey, children, ...properties }: JourneyBodyProps) => {
  const { appStore, hasFailed } = journey;
  if (!appStore) return hasFailed ? <PageFailure /> : <View />;
  return <Provider store={appStore}>{cloneElement(children, properties)}</Provider>;
};

/** What every screen with a store is drawn in. */
export const AppRoot = ({
  prevState: handedOver,
  initializeStore = false,
  children,
  ...properties
}: AppRootProps) => {
  const prevState = handedOver ?? nothing;
  const { moduleName, moduleUUID } = properties;
  const journey = useJourneyStore({ prevState, initializeStore, moduleName, moduleUUID });
  useLateBookingError(journey.appStore, prevState);

  return (
    // Around the waiting, too: a page may be covered before it has anything to show.
    <ModuleVisibility {...properties} prevState={prevState} initializeStore={initializeStore}>
      <JourneyBody journey={journey}>{children}</JourneyBody>
    </ModuleVisibility>
  );
};
