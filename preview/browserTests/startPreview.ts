import { type ChildProcess, spawn } from 'node:child_process';

declare global {
  var previewProcess: ChildProcess | undefined;
}

const firstPort = 8180;

/** A process of its own, as the bundler doesn't run inside Jest's module system. A running preview can be named instead. */
export default async () => {
  if (process.env.PREVIEW) return;
  const server = spawn('npx', ['tsx', 'preview/server.ts'], {
    env: { ...process.env, PORT: String(firstPort) },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  globalThis.previewProcess = server;
  process.env.PREVIEW = await new Promise<string>((resolve, reject) => {
    server.stdout.on('data', (chunk: Buffer) => {
      const [address] = String(chunk).match(/http:\S+/) ?? [];
      if (address) resolve(address);
    });
    server.on('exit', code => reject(new Error(`The preview ended with code ${code} before it was ready.`)));
  });
  // The first build takes a while; afterwards each test only loads its page.
  for (const entry of ['app', 'page']) {
    const address = `${process.env.PREVIEW}/preview/browser/${entry}.bundle?platform=web&dev=true&lazy=false&resolver.os=android`;
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`The preview’s bundle can't be built:\n${await answer.text()}`);
    await answer.arrayBuffer();
  }
};
