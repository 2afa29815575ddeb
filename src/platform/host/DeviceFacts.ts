import { hostModule } from './hostModule';

export interface DeviceFactsModule {
  os_name: 'Android' | 'iOS';
  os_version: string;
  app_version: string;
  /** "tablet", "mobile" or another value. */
  device_type: string;
  /** Pixels per point. */
  density: number;
  /** Some hosts for Android leave it out. */
  status_bar_height?: number;
  is_maps_available: boolean;
}

export const DeviceFacts = hostModule<DeviceFactsModule>('DeviceFacts');
