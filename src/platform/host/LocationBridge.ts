import { hostModule } from './hostModule';

export interface DevicePlace {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

export interface LocationModule {
  /**
   * "GRANTED" when the traveller has allowed it: the map asks for the place by itself then, and only then.
   * "NOT_SUPPORTED" when the device offers no location.
   */
  getLocationPermissionStatus(): Promise<string>;
  /**
   * The host asks for the permission if it is missing. Fails with an error whose `code` tells why. Two are shown to the
   * traveller: "UNKNOWN_ERROR", and "DENIED_ERROR_REQUIRE_RATIONALE" with the way to the settings.
   */
  getLocationPlace(): Promise<DevicePlace>;
  openAppSettings(): void;
}

export const LocationBridge = hostModule<LocationModule>('LocationBridge');
