/*
 * Answers a picture address with WebP or PNG bytes. The address is split into kind, seed, size and
 * format; the kind leads to a logo file, a flag or a seeded scene, and sharp scales that SVG and
 * encodes it. The promise of each result is kept by address, so a repeated request can skip the
 * drawing, and an address that yields no drawing is answered with 404.
 */
import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import path from 'node:path';
import sharp from 'sharp';
import { cities } from '../data/cities';
import { randomFrom } from '../data/random';
import { flag } from './flag';
import * as outdoors from './outdoors';
import { room } from './room';
import { HEIGHT, type Scene, WIDTH } from './svg';

const scenes: Record<string, (scene: Scene) => string> = { ...outdoors, room };
const northern = cities.filter(({ countryCode }) => countryCode === 'GB').map(({ id }) => id);
const largest = 2000;
const kept = 300;

/** Its letters are outlines: the renderer knows no typeface but the machine's own. */
const logoOf = (partner: string) =>
  readFile(path.join(__dirname, 'partners', `${partner}.svg`), 'utf8').catch(() => undefined);

const drawingOf = (kind: string, seed: string) => {
  if (kind === 'partner') return logoOf(seed);
  if (kind === 'flag') return flag(seed);
  // The address pattern lets any lowercase word through as the kind, so the own-property check
  // keeps "constructor" from finding an inherited function.
  const scene = Object.hasOwn(scenes, kind) ? scenes[kind] : undefined;
  if (!scene) return undefined;
  // The size is left out of this text, so one picture in two sizes starts from the same seed.
  const drawn = scene({
    random: randomFrom(`${kind} ${seed}`),
    isNorthern: northern.some(id => seed.startsWith(id)),
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}">${drawn}</svg>`;
};

/** "936x0" asks for the width only: the height follows from the picture. */
const sizeOf = (text: string) => Math.min(largest, Number(text)) || undefined;

const render = async (address: string): Promise<Buffer | undefined> => {
  const [, kind = '', seed = '', width = '', height = '', format] =
    address.match(/^\/pictures\/([a-z]+)-(\w+)_(\d+)x(\d+)\.(webp|png)/) ?? [];
  const drawing = format && (await drawingOf(kind, seed));
  if (!drawing) return undefined;
  const picture = sharp(Buffer.from(drawing)).resize({
    width: sizeOf(width),
    height: sizeOf(height),
    // A logo stays whole.
    fit: kind === 'partner' ? 'inside' : 'cover',
  });
  return format === 'png' ? picture.png().toBuffer() : picture.webp({ quality: 82 }).toBuffer();
};

const drawn = new Map<string, Promise<Buffer | undefined>>();

/** "/pictures/sea-27544008002_780x400.webp": drawn when first asked for, the same on every run. */
export const picture = async (address: string, response: ServerResponse) => {
  // The promise is stored before it settles, so overlapping requests for one address share a
  // single rendering.
  const asked = drawn.get(address) ?? render(address);
  drawn.set(address, asked);
  // A Map lists keys by first insertion, and setting a known key doesn't move it: the 301st
  // address pushes out the one stored first, however often that was asked for since.
  if (drawn.size > kept) drawn.delete(drawn.keys().next().value!);
  const content = await asked;
  const type = address.includes('.png') ? 'image/png' : 'image/webp';
  response
    .writeHead(content ? 200 : 404, { 'content-type': type, 'cache-control': 'max-age=3600' })
    .end(content);
};
