/**
 * Makes the icon font of the design system: `npm run icons`.
 *
 * The pictures come from Lucide (ISC licence, `lucide-static`), whose font holds them as outlines. `icons.json`
 * says which picture stands for which of our icon names; `iconGlyphMap.json` says under which code point.
 */
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import svg2ttf from 'svg2ttf';

const root = path.join(__dirname, '..');
const read = (file: string) => readFileSync(path.join(root, file), 'utf8');
const readTable = (file: string): Record<string, string> => JSON.parse(read(file));

const pictures = readTable('scripts/icons.json');
const codePoints = readTable('src/shared/kit/iconGlyphMap.json');

for (const name of Object.keys(pictures)) {
  if (!codePoints[name]) throw new Error(`The icon "${name}" has no code point in iconGlyphMap.json.`);
}

const outlines = new Map<string, string>();
for (const [glyph] of read('node_modules/lucide-static/font/lucide.svg').matchAll(/<glyph [^>]*>/g)) {
  const attribute = (name: string) =>
    new RegExp(` ${name}="([^"]*)"`).exec(glyph.replaceAll('\n', ' '))?.[1] ?? '';
  outlines.set(attribute('glyph-name'), attribute('d'));
}

const contoursOf = (outline: string) => outline.match(/M[^M]+/g) ?? [];

type Point = readonly [x: number, y: number];

/** The contour as a polygon, close enough to its curves for any size that an icon has. */
const toPolygon = (contour: string): Point[] => {
  const points: Point[] = [];
  const at = (index: number): Point => points.at(index) ?? [0, 0];
  for (const [, command, rest = ''] of contour.matchAll(/([MLHVC])([^MLHVCZ]*)/g)) {
    const numbers = rest.trim().split(/[ ,]+/).map(Number);
    const [x = 0, y = 0] = numbers;
    if (command === 'M' || command === 'L') points.push([x, y]);
    if (command === 'H') points.push([x, at(-1)[1]]);
    if (command === 'V') points.push([at(-1)[0], x]);
    if (command === 'C') {
      const [x0, y0] = at(-1);
      const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3 = 0, y3 = 0] = numbers;
      const bezier = (t: number, a: number, b: number, c: number, d: number) =>
        (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;
      for (let t = 0.125; t <= 1; t += 0.125)
        points.push([bezier(t, x0, x1, x2, x3), bezier(t, y0, y1, y2, y3)]);
    }
  }
  return points;
};

/** What of the polygon lies left of the picture's middle. */
const leftHalf = (polygon: Point[], middle = 500): Point[] =>
  polygon.flatMap((point, index): Point[] => {
    const [x, y] = point;
    const [nextX, nextY] = polygon[(index + 1) % polygon.length] ?? point;
    const kept: Point[] = x <= middle ? [point] : [];
    const crosses = x <= middle !== nextX <= middle;
    return crosses ? [...kept, [middle, y + ((middle - x) * (nextY - y)) / (nextX - x)]] : kept;
  });

const toContour = (polygon: Point[]) =>
  `M${polygon.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;

const draw = (picture: string): string => {
  const [name = '', fill] = picture.split(':');
  const outline = outlines.get(name);
  if (!outline) throw new Error(`There is no picture "${name}".`);
  // A closed shape drawn as a line has an outer and an inner contour; without the inner one it is filled.
  const [outer = ''] = contoursOf(outline);
  if (fill === 'filled') return outer;
  if (fill === 'half') return outline + toContour(leftHalf(toPolygon(outer)));
  return outline;
};

const glyphs = Object.entries(codePoints).map(([name, codePoint]) => {
  const picture = pictures[name.replace(/-sm$/, '')];
  if (!picture) throw new Error(`The icon "${name}" has no picture.`);
  return `<glyph glyph-name="${name}" unicode="&#x${codePoint};" d="${draw(picture)}"/>`;
});

const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="LmrIcon" horiz-adv-x="1000">
<font-face font-family="LmrIcon" units-per-em="1000" ascent="1000" descent="0"/>
<missing-glyph horiz-adv-x="0"/>${glyphs.join('')}</font></defs></svg>`;

// A fixed time stamp: the same pictures always give the same file.
const { buffer } = svg2ttf(font, { ts: 0, copyright: 'Lucide Icons and Contributors, ISC licence' });
const assets = path.join(root, 'src/shared/kit/assets');
writeFileSync(path.join(assets, 'LmrIcon.ttf'), buffer);
copyFileSync(path.join(root, 'node_modules/lucide-static/LICENSE'), path.join(assets, 'LmrIcon-licence.txt'));
