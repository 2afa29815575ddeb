/**
 * Types one bundling function; the import stands inside, since at top level it would turn this
 * into an augmentation.
 */
declare module '@react-native/community-cli-plugin' {
  import type { ConfigT } from 'metro-config';

  interface BundleOptions {
    entryFile: string;
    platform: string;
    bundleOutput: string;
    sourcemapOutput: string;
    assetsDest: string;
    dev: boolean;
    minify: boolean;
  }
  export function unstable_buildBundleWithConfig(options: BundleOptions, config: ConfigT): Promise<void>;
}
