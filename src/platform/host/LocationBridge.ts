import { hostModule } from './hostModule';

export interface DevicePlace {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

export interface LocationModule {
  /** "NOT_SUPPORTED" when the device offers no location. */
  getLocationPermissionStatus(): Promise<string>;
  /** Fails with an error whose `code` tells why. */
  getLocationPlace(): Promise<DevicePlace>;
  openAppSettings(): void;
}

export const LocationBridge = hostModule<LocationModule>('LocationBridge');
