/*
 * Finds how much bytecode the app, and the event schema alone, add to a nearly empty bundle, by
 * building each entry for Android and subtracting sizes.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildBytecode } from '../scripts/buildBytecode';

const kibibytes = async (entryFile: string) => {
  const assets = mkdtempSync(path.join(tmpdir(), 'bench-'));
  const output = path.join(assets, 'bundle.hbc');
  const sourceMap = path.join(assets, 'bundle.map');
  const bytes = await buildBytecode({ entryFile, platform: 'android', output, assets, sourceMap });
  rmSync(assets, { recursive: true });
  // Rounded before the subtraction, so a difference can be nearly 1 KiB off: 1000.4 and 600.6 give
  // 399, not 399.8.
  return Math.round(bytes / 1024);
};

/** What a host application's download grows by, over a bundle that holds only React Native. */
export const measureBytecode = async () => {
  const empty = await kibibytes('bench/entries/empty.js');
  return {
    app: (await kibibytes('index.js')) - empty,
    schema: (await kibibytes('bench/entries/schema.js')) - empty,
  };
};
