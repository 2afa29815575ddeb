/**
 * Types for three untyped modules, cut down to the members declared here: using another one fails
 * the type check until it is added. Nothing here runs.
 */
declare module 'react-refresh/runtime' {
  const runtime: { injectIntoGlobalHook(window: Window): void };
  export default runtime;
}

declare module 'metro-runtime/src/modules/HMRClient' {
  export default class HMRClient {
    constructor(address: string);
    send(message: string): void;
    enable(): void;
  }
}

declare module 'react-native-web/dist/modules/AssetRegistry' {
  export function getAssetByID(asset: number): {
    httpServerLocation: string;
    name: string;
    type: string;
    scales: number[];
    width: number;
    height: number;
  };
}
