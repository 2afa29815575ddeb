import { readdirSync, watch } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { type AddressInfo, createServer } from 'node:net';
import path from 'node:path';
import type { Duplex } from 'node:stream';
import Metro from 'metro';
import { buildBundles } from './buildBundles';

const root = path.join(__dirname, '..');
const pages: Record<string, string> = { '/': 'page.html', '/app': 'app.html' };
const folders: Record<string, string> = {
  static: path.join(__dirname, 'browser/static'),
  fonts: path.join(root, 'node_modules/@fontsource-variable/figtree/files'),
};
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
};

const fileFor = (pathname: string) => {
  if (pages[pathname]) return path.join(folders.static!, pages[pathname]);
  const [, folder = '', name = ''] = pathname.split('/');
  return folders[folder] && types[path.extname(name)] ? path.join(folders[folder], name) : undefined;
};

const serveFile = async (file: string, response: ServerResponse) => {
  const content = await readFile(file).catch(() => undefined);
  response.writeHead(content ? 200 : 404, { 'content-type': types[path.extname(file)]! });
  response.end(content);
};

/** Loaded anew after each change beneath it, so that a new endpoint needs no restart of the bundler. */
const backend = (): typeof import('./backend/server') => require('./backend/server');

const answer = (request: IncomingMessage, response: ServerResponse, next: () => void) => {
  const { pathname } = new URL(request.url ?? '/', 'http://preview');
  if (pathname.startsWith('/backend/')) return backend().answer(request, response);
  const file = fileFor(pathname);
  return file ? serveFile(file, response) : next();
};

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => unknown;

const isFree = (port: number) =>
  new Promise<boolean>(resolve => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(port, () => probe.close(() => resolve(true)));
  });

const freePort = async (first: number): Promise<number> =>
  (await isFree(first)) ? first : freePort(first + 1);

const watchBackend = () => {
  const folder = path.join(__dirname, 'backend');
  const forget = () => {
    for (const file of Object.keys(require.cache)) if (file.startsWith(folder)) delete require.cache[file];
  };
  // Each folder by itself: a recursive watch loses a file that an editor has replaced, as many do to save it.
  const inside = readdirSync(folder, { recursive: true, withFileTypes: true });
  watch(folder, forget);
  for (const entry of inside) if (entry.isDirectory()) watch(path.join(entry.parentPath, entry.name), forget);
};

/** Only what needs a person: Metro's own reporter fills the terminal. */
const reporter = {
  update(event: { type: string; error?: Error }) {
    if (event.type === 'bundling_error') console.error(event.error?.message);
    if (event.type === 'initialize_failed') console.error(event.error);
  },
};

interface PreviewServerOptions {
  /** 0 is any free port. */
  port: number;
  /** Follows changes of the files. */
  watch: boolean;
}

/** The page, the app's bundle and the sample back end, at one address, which it gives. */
export const startPreview = async ({ port, watch: isWatching }: PreviewServerOptions) => {
  const own = await Metro.loadConfig({ config: path.join(root, 'metro.config.js') });
  const config = Metro.mergeConfig(own, {
    reporter,
    server: {
      port,
      enhanceMiddleware:
        (bundler: Middleware): Middleware =>
        (request, response, next) => {
          // Otherwise any page that is open in the same browser reads the source, by a script tag.
          response.setHeader('cross-origin-resource-policy', 'same-origin');
          // Otherwise a browser takes a bundle that is an hour old for fresh, also after a change.
          response.setHeader('cache-control', 'no-cache');
          return answer(request, response, () => bundler(request, response, next));
        },
    },
  });
  const { httpServer } = await Metro.runServer(config, { watch: isWatching });
  // No browser keeps other pages from a socket, and this one sends the source, too.
  httpServer.prependListener('upgrade', ({ headers }: IncomingMessage, socket: Duplex) => {
    if (!headers.origin?.endsWith(`//${headers['x-forwarded-host'] ?? headers.host}`)) socket.destroy();
  });
  if (isWatching) watchBackend();
  return `http://localhost:${(httpServer.address() as AddressInfo).port}`;
};

const run = async () => {
  const port = await freePort(Number(process.env.PORT ?? 8081));
  const address = await startPreview({ port, watch: true });
  console.log(`\n  The preview: ${address}\n  The first page takes up to a minute: it is being built.\n`);
  // A build that fails says why in the browser.
  await buildBundles(address).catch(() => {});
};

if (require.main === module) run();
