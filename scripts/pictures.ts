/**
 * Turns the drawings in `scripts/drawings` into the app's pictures: `npx tsx scripts/pictures.ts [NAME…]`.
 *
 * A drawing's width and height are its size in points. "{light|dark}" in a drawing makes two pictures, the second
 * with "Dark" after its name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { launchChromium } from './chromium';

const drawings = path.join(__dirname, 'drawings');
const pictures = path.join(__dirname, '../src/features/HotelsDirectBooking/assets/img');
const wanted = process.argv.slice(2);

type Scheme = 'light' | 'dark';

const inScheme = (drawing: string, scheme: Scheme) =>
  drawing.replace(/\{([^{}|]*)\|([^{}|]*)\}/g, (_match, light, dark) => (scheme === 'dark' ? dark : light));

/** Five dots, of which the score fills some and half of one. */
const drawBubbles = (score: number, scheme: Scheme) => {
  const [full, empty] = scheme === 'dark' ? ['#90DAB7', '#384549'] : ['#19794D', '#D6D3CD'];
  const bubbles = [0, 1, 2, 3, 4].map(index => {
    const middle = 10 + index * 20;
    const filled = Math.max(0, Math.min(score - index, 1));
    return `<circle cx="${middle}" cy="9" r="8" fill="${empty}"/>
      <clipPath id="part${index}"><rect x="${middle - 8}" y="0" width="${16 * filled}" height="18"/></clipPath>
      <circle cx="${middle}" cy="9" r="8" fill="${full}" clip-path="url(#part${index})"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="18">${bubbles.join('')}</svg>`;
};

/** The partners that are named while a search runs: their names in one calm type, long ones in two lines. */
const partnerMarks: Record<string, string[]> = {
  h_bc: ['Booking', '.com'],
  d_ct: ['Trip.com'],
  h_hc: ['Hotels', '.com'],
  h_hy: ['Hyatt'],
  h_xp: ['Expedia'],
  h_ic: ['Inter', 'continental'],
  h_wo: ['Wotif', '.com'],
  h_a_: ['Accor'],
  h_ri: ['Rakuten', 'Japan'],
  h_jt: ['JTB', 'Japan'],
  h_jl: ['Jalan'],
  h_jp: ['Japanican'],
  h_oy: ['Oyo', 'rooms'],
  h_i2: ['Holiday', 'Inn'],
  h_hi: ['Hilton'],
};

const drawPartnerMark = (lines: string[]) => {
  const longest = Math.max(...lines.map(line => line.length));
  const size = Math.min(lines.length === 1 ? 12 : 9, 76 / longest);
  const text = lines.map((line, index) => {
    const middle = 9 + (index - (lines.length - 1) / 2) * 8.5;
    return `<text x="23" y="${middle + size * 0.35}">${line}</text>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="46" height="18" font-family="Figtree" font-size="${size}"
    font-weight="800" letter-spacing="-0.2" text-anchor="middle" fill="#46595F">${text.join('')}</svg>`;
};

const scores = Array.from({ length: 11 }, (_, index) => index / 2);

const allPictures = (): [name: string, drawing: string][] => [
  ...scores.flatMap((score): [string, string][] => [
    [`TA_Bubbles_${score.toFixed(1)}`, drawBubbles(score, 'light')],
    [`TA_Bubbles_${score.toFixed(1)}_Dark`, drawBubbles(score, 'dark')],
  ]),
  ...Object.entries(partnerMarks).map(([id, lines]): [string, string] => [id, drawPartnerMark(lines)]),
  ...readdirSync(drawings)
    .filter(file => file.endsWith('.svg'))
    .flatMap((file): [string, string][] => {
      const name = path.basename(file, '.svg');
      const drawing = readFileSync(path.join(drawings, file), 'utf8');
      const light = inScheme(drawing, 'light');
      return light === drawing
        ? [[name, drawing]]
        : [
            [name, light],
            [`${name}Dark`, inScheme(drawing, 'dark')],
          ];
    }),
];

/** Pixels to a point, and how the bundler finds the picture for a screen that has as many. */
const densities = [
  [1, ''],
  [3, '@3x'],
] as const;

const font = readFileSync(
  require.resolve('@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2'),
  'base64',
);
const style = `body{margin:0}svg{display:block}
  @font-face{font-family:Figtree;font-weight:300 900;src:url(data:font/woff2;base64,${font})}`;

const paint = async (browser: Browser, name: string, drawing: string) => {
  for (const [deviceScaleFactor, suffix] of densities) {
    const page = await browser.newPage({ deviceScaleFactor });
    await page.setContent(`<style>${style}</style>${drawing}`);
    const file = path.join(pictures, `${name}${suffix}.png`);
    await page.locator('svg').screenshot({ path: file, omitBackground: true });
    await page.close();
  }
};

const run = async () => {
  const browser = await launchChromium();
  const chosen = allPictures().filter(
    ([name]) => wanted.length === 0 || wanted.some(start => name.startsWith(start)),
  );
  for (const [name, drawing] of chosen) await paint(browser, name, drawing);
  await browser.close();
  console.log(`${chosen.length} pictures painted.`);
};

run();
