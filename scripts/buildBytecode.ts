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

const mapComposer = require.resolve('react-native/scripts/compose-source-maps.js');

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
  /** Leads from the positions in a crash report to lines of the source; the bytecode itself names none. */
  sourceMap: string;
}

/** Bundles an entry for one platform and compiles it for Hermes. Gives the size in bytes. */
export const buildBytecode = async (target: BytecodeTarget) => {
  const { entryFile, platform, output, assets, sourceMap } = target;
  // Stays there, with a map of its own: `npm run test:phones` starts it.
  const script = sourceMap.replace(/map$/, 'js');
  const scriptMap = `${script}.map`;
  const bytecodeMap = `${output}.map`;
  mkdirSync(path.dirname(output), { recursive: true });
  const config = Metro.mergeConfig(await Metro.loadConfig(), { reporter });
  await buildBundle(
    {
      entryFile,
      platform,
      bundleOutput: script,
      sourcemapOutput: scriptMap,
      assetsDest: assets,
      dev: false,
      minify: false,
    },
    config,
  );
  const compiler = path.join(hermes, 'hermesc', folders[process.platform]!, 'hermesc');
  const options = ['-emit-binary', '-O', '-w', '-output-source-map', '-out', output, script];
  execFileSync(compiler, options, { stdio: 'inherit' });
  execFileSync(process.execPath, [mapComposer, scriptMap, bytecodeMap, '-o', sourceMap]);
  rmSync(bytecodeMap);
  return statSync(output).size;
};
