import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import { unstable_buildBundleWithConfig as buildBundle } from '@react-native/community-cli-plugin';
import Metro from 'metro';

// The compiler must fit the engine in the host, so it is the one that React Native itself depends on.
const hermes = path.dirname(
  require.resolve('hermes-compiler/package.json', { paths: [require.resolve('react-native/package.json')] }),
);
const folders: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
};

const reporter = {
  update(event: { type: string; error?: Error }) {
    if (event.type === 'bundling_error') console.error(event.error?.message);
  },
};

export interface BytecodeTarget {
  entryFile: string;
  platform: 'android' | 'ios';
  output: string;
  /** Where the pictures go, in the folders that the platform expects. */
  assets: string;
}

/** Bundles an entry for one platform and compiles it for Hermes. Gives the size in bytes. */
export const buildBytecode = async ({ entryFile, platform, output, assets }: BytecodeTarget) => {
  const script = `${output}.js`;
  mkdirSync(path.dirname(output), { recursive: true });
  const config = Metro.mergeConfig(await Metro.loadConfig(), { reporter });
  await buildBundle(
    { entryFile, platform, bundleOutput: script, assetsDest: assets, dev: false, minify: false },
    config,
  );
  const compiler = path.join(hermes, 'hermesc', folders[process.platform]!, 'hermesc');
  execFileSync(compiler, ['-emit-binary', '-O', '-w', '-out', output, script], { stdio: 'inherit' });
  rmSync(script);
  return statSync(output).size;
};
