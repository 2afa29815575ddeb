import { DeviceEventEmitter } from 'react-native';

interface HostEventSubscription {
  remove(): void;
}

/** Tells whether the page that shows a screen lies in front of the traveller or behind another one. */
interface ComponentVisibilityEvent {
  moduleName: string;
  moduleUUID: string;
  state: string;
}

/** Events of fixed names; those of `NativeLinks` are named by that module's constants. */
interface HostEvents {
  /** The prices on show no longer hold. The hotel's page asks for them again: the event brings none. */
  onPriceChanged: unknown;
  componentVisibilityChanged: ComponentVisibilityEvent;
}

export const hostEvents = {
  addListener<Name extends string>(
    name: Name,
    handler: (event: Name extends keyof HostEvents ? HostEvents[Name] : unknown) => void,
  ): HostEventSubscription {
    return DeviceEventEmitter.addListener(name, handler);
  },
};
