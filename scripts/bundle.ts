/*
 * Builds the bytecode for both hosts one after the other, then has the licences written from the
 * source maps of the two builds.
 */
import { rmSync } from 'node:fs';
import { type BytecodeTarget, buildBytecode } from './buildBytecode';
import { writeLicences } from './licences';

/** Under the names and in the folders where each host's build looks for them. */
const targets: BytecodeTarget[] = [
  {
    entryFile: 'index.js',
    platform: 'android',
    output: 'build/android/assets/index.android.bundle',
    assets: 'build/android/res',
    sourceMap: 'build/android.map',
  },
  {
    entryFile: 'index.js',
    platform: 'ios',
    output: 'build/ios/main.jsbundle',
    assets: 'build/ios',
    sourceMap: 'build/ios.map',
  },
];

const run = async () => {
  for (const target of targets) {
    // Nothing from an earlier build stays among the output and pictures. The source map lies
    // beside this folder, not in it, and is not removed here.
    rmSync(`build/${target.platform}`, { recursive: true, force: true });
    const bytes = await buildBytecode(target);
    console.log(`${target.output}  ${Math.round(bytes / 1024)} KiB of Hermes bytecode`);
  }
  // Must follow the loop, which makes the maps named here.
  writeLicences(
    targets.map(({ sourceMap }) => sourceMap),
    'build/licences.txt',
  );
};

run();
