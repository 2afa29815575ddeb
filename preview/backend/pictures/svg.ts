import type { Random } from '../data/random';

/** Every scene is drawn on this ground and cut to the size asked for, so what matters stands in the middle band. */
export const WIDTH = 1200;
export const HEIGHT = 800;

export type Point = readonly [x: number, y: number];

const short = (value: number) => Math.round(value * 10) / 10;

export const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${fill}" ${more}/>`;

export const ellipse = (x: number, y: number, across: number, down: number, fill: string, more = '') =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(across)}" ry="${short(down)}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const polygon = (points: Point[], fill: string, more = '') =>
  `<polygon points="${points.map(point => point.map(short).join(',')).join(' ')}" fill="${fill}" ${more}/>`;

export const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;

const stops = (colors: string[]) =>
  colors
    .map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`)
    .join('');

/** Top to bottom, colours evenly spread. */
export const fade = (id: string, ...colors: string[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops(colors)}</linearGradient>`;

/** Light that fades out around its middle. */
export const glow = (id: string, color: string, strength = 0.9) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

export const times = <Item>(count: number, make: (index: number) => Item): Item[] =>
  Array.from({ length: count }, (_, index) => make(index));

export const draw = (count: number, make: (index: number) => string) => times(count, make).join('');

/** Half of the drawings are turned round: neighbours in a list then look less alike. */
export const eitherWay = (random: Random, view: string) =>
  random.chance(0.5) ? view : `<g transform="matrix(-1 0 0 1 ${WIDTH} 0)">${view}</g>`;

/** Mixes two "#rrggbb" colours. */
export const mix = (one: string, other: string, share: number) => {
  const channels = (color: string) =>
    [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16));
  const [from, to] = [channels(one), channels(other)];
  return `#${from
    .map((value, index) => Math.round(value + (to[index]! - value) * share).toString(16))
    .map(hex => hex.padStart(2, '0'))
    .join('')}`;
};

export interface Scene {
  random: Random;
  /** Stone and slate in the north, plaster and clay in the south. */
  isNorthern: boolean;
}
