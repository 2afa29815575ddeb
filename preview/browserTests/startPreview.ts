import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';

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

  // The first build takes a while; afterwards each test only loads its page.
  for (const entry of ['app', 'page']) {
    const bundle = `${address}/preview/browser/${entry}.bundle?platform=web&dev=true&lazy=false&resolver.os=android`;
    const answer = await fetch(bundle);
    if (!answer.ok) throw new Error(`The preview’s bundle can't be built:\n${await answer.text()}`);
    await answer.arrayBuffer();
  }
};
