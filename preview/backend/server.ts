import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { mapKeys } from 'es-toolkit/object/mapKeys';
import type { Trouble } from '../host/settings';
import { flagOfMarket } from './pictures/flag';
import { picture } from './pictures/picture';
import { handle } from './router';

const prefix = '/backend';
const slowness = 3000;

const readBody = async (request: IncomingMessage): Promise<unknown> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const text = Buffer.concat(chunks).toString();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
};

/** "/trouble:prices=slow,search=fail/v41/…" → the troubles by endpoint, and the address without them. */
const splitTrouble = (address: string) => {
  const [, list = '', rest = address] = address.match(/^\/trouble:([^/]*)(.*)$/) ?? [];
  const troubles = Object.fromEntries(list.split(',').map(pair => pair.split('=')));
  return { troubles: mapKeys(troubles, (_, endpoint) => endpoint.toLowerCase()), address: rest };
};

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

const endpointOf = (address: string) => (address.split('?')[0]!.split('/')[5] ?? '').toLowerCase();

const send = (
  response: ServerResponse,
  status: number,
  headers: Record<string, string>,
  content: string | Buffer,
) => response.writeHead(status, headers).end(content);

const json = { 'content-type': 'application/json; charset=utf-8' };

/** Answers one HTTP request below "/backend", whichever server it reached. */
export const answer = async (request: IncomingMessage, response: ServerResponse) => {
  const { troubles, address } = splitTrouble((request.url ?? '').slice(prefix.length));
  const pictureAddress = flagOfMarket(address) ?? address;
  if (pictureAddress.startsWith('/pictures/')) return picture(pictureAddress, response);

  const { host = 'localhost' } = request.headers;
  const headers = Object.fromEntries(
    Object.entries(request.headers).map(([key, value]) => [key, String(value)]),
  );
  try {
    const body = await readBody(request);
    const trouble = (troubles[endpointOf(address)] ?? troubles['*']) as Trouble | undefined;
    if (trouble === 'slow') await wait(slowness);
    if (trouble === 'fail') return send(response, 500, json, '{"message":"Asked to fail"}');
    if (trouble === 'nothing') return send(response, 200, json, '');
    if (trouble === 'rubbish')
      return send(response, 200, { 'content-type': 'text/html' }, '<html>Rubbish</html>');

    const reply = handle({
      method: request.method,
      address,
      headers,
      body,
      // A proxy names what the browser knows: a page under https shows no pictures from elsewhere.
      origin: `${headers['x-forwarded-proto'] ?? 'http'}://${headers['x-forwarded-host'] ?? host}${prefix}`,
    });
    // Only the reply is lost: what was asked for is done.
    if (trouble === 'timeout') return;
    if (reply.delay) await wait(reply.delay);
    send(response, reply.status ?? 200, { ...json, ...reply.headers }, JSON.stringify(reply.body ?? null));
  } catch (error) {
    // The connection was lost on the way: nobody waits for an answer.
    if (!request.complete) return;
    console.error(error);
    send(response, 500, json, JSON.stringify({ message: String(error) }));
  }
};

/** The sample back end alone, on a free port: for tests that want real HTTP. */
export const startSampleBackend = async () => {
  // Node would close a connection after five idle seconds, and a test that was held up for so long would fail.
  const server = createServer({ keepAliveTimeout: 0 }, answer);
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}${prefix}`,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
