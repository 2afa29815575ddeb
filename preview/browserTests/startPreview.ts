import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { buildBundles } from '../buildBundles';

declare global {
  var previewProcess: ChildProcess | undefined;
}

/** A process of its own, as the bundler doesn't run inside Jest's module system. A running preview can be named instead. */
export default async () => {
  if (process.env.PREVIEW) return;
  const server = fork(path.join(__dirname, 'previewProcess.ts'), { execArgv: ['--import', 'tsx'] });
  globalThis.previewProcess = server;
  const ended = once(server, 'exit').then(([code]) => {
    throw new Error(`The preview ended with code ${code} before it was ready.`);
  });
  const [address] = await Promise.race([once(server, 'message'), ended]);
  process.env.PREVIEW = String(address);

  await buildBundles(String(address));
};
