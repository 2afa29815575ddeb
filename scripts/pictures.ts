/**
 * Turns the drawings in `scripts/drawings` into the app's pictures: `npm run pictures -- [NAME…]`.
 *
 * A drawing's width and height are its size in points. "{light|dark}" in a drawing makes two pictures, the second
 * with "Dark" after its name, or "_dark" where that begins with "submitted_". Names that begin with "cards/" are
 * payment cards, which several features share.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { launchChromium } from './chromium';

const drawings = path.join(__dirname, 'drawings');
const pictures = path.join(__dirname, '../src/features/HotelsDirectBooking/assets/img');
const sharedPictures = path.join(__dirname, '../src/shared/assets/images');
const noticePictures = path.join(
  __dirname,
  '../src/features/HotelsDirectBooking/scenes/HotelOverallDetails/components/MetaPriceConsistencyModal/assets',
);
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

/** Writes a name around a point, in letters as large as fit; two lines of it take smaller ones. */
const writeName = (lines: string[], [x, y]: [number, number], [inOneLine, inTwo]: [number, number]) => {
  const longest = Math.max(...lines.map(line => line.length));
  const size = Math.min(lines.length === 1 ? inOneLine : inTwo, 76 / longest);
  const text = lines.map((line, index) => {
    const middle = y + (index - (lines.length - 1) / 2) * (inTwo - 0.5);
    return `<text x="${x}" y="${middle + size * 0.35}">${line}</text>`;
  });
  return `<g font-family="Figtree" font-weight="800" font-size="${size}" text-anchor="middle">${text.join('')}</g>`;
};

const drawPartnerMark = (lines: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="46" height="18" letter-spacing="-0.2" fill="#46595F">
    ${writeName(lines, [23, 9], [12, 9])}</svg>`;

/** Payment cards: the brand's name on a white card, with a stripe that tells the cards apart at a glance. */
const cards: Record<string, [name: string[], stripe: string]> = {
  visa: [['Visa'], '#175E90'],
  'master-card': [['Master', 'card'], '#CE7832'],
  amex: [['Amex'], '#8EC5EC'],
  diners: [['Diners', 'Club'], '#46595F'],
  jcb: [['JCB'], '#19794D'],
  'union-pay': [['Union', 'Pay'], '#AF283D'],
  discover: [['Discover'], '#C68206'],
  alipay: [['Alipay'], '#175E90'],
  wechatpay: [['WeChat', 'Pay'], '#56A379'],
  mir: [['Mir'], '#19794D'],
  hipercard: [['Hiper', 'card'], '#AF283D'],
  elo: [['Elo'], '#0C2830'],
  maestro: [['Maestro'], '#9584C7'],
};

const drawCard = ([name, stripe]: [string[], string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="50" height="32" fill="#0C2830">
    <rect x="0.5" y="0.5" width="49" height="31" rx="4.5" fill="#FFFFFF" stroke="#D6D3CD"/>
    <path d="M7 25.5h36" stroke="${stripe}" stroke-width="3" stroke-linecap="round"/>
    ${writeName(name, [25, 12.5], [13, 10])}</svg>`;

type Place = [icon: string, ground: string, small: string, large: string];

/**
 * What lies around a hotel: icons of the kit on a ground. The small ones stand on the map of its details, the large
 * ones beside the names, where most places have a photo.
 */
const places: Place[] = [
  ['landmark', '#58686C', 'nearby_map_poi_small', 'nearby_map_things_to_do_default'],
  ['bus', '#175E90', 'nearby_map_bus_small', 'nearby_map_bus_station'],
  ['tram-front', '#175E90', 'nearby_map_train_small', 'nearby_map_train_station'],
  ['train-front', '#175E90', 'nearby_map_metro_small', 'nearby_map_metro_station'],
  ['plane', '#175E90', 'nearby_map_airport_small', 'nearby_map_airport_station'],
];

const linesOf = (icon: string) =>
  readFileSync(require.resolve(`lucide-static/icons/${icon}.svg`), 'utf8')
    .match(/<(path|circle|rect)[^>]*>/g)!
    .join('');

const drawPlace = (icon: string, ground: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24">
    <circle cx="12" cy="12" r="11" fill="${ground}" stroke="#FFFFFF" stroke-width="2"/>
    <g transform="translate(5.5 5.5) scale(0.54)" fill="none" stroke="#FFFFFF" stroke-width="2.4"
      stroke-linecap="round" stroke-linejoin="round">${linesOf(icon)}</g></svg>`;

const drawLargePlace = (icon: string, ground: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="72" height="72">
    <rect width="72" height="72" rx="12" fill="${ground}"/>
    <g transform="translate(18 18) scale(1.5)" fill="none" stroke="#FFFFFF" stroke-width="1.75"
      stroke-linecap="round" stroke-linejoin="round">${linesOf(icon)}</g></svg>`;

const scores = Array.from({ length: 11 }, (_, index) => index / 2);

const darkNameOf = (name: string) => name + (name.startsWith('submitted_') ? '_dark' : 'Dark');

const allPictures = (): [name: string, drawing: string][] => [
  ...scores.flatMap((score): [string, string][] => [
    [`TA_Bubbles_${score.toFixed(1)}`, drawBubbles(score, 'light')],
    [`TA_Bubbles_${score.toFixed(1)}_Dark`, drawBubbles(score, 'dark')],
  ]),
  ...Object.entries(partnerMarks).map(([id, lines]): [string, string] => [id, drawPartnerMark(lines)]),
  ...Object.entries(cards).map(([id, card]): [string, string] => [`cards/${id}`, drawCard(card)]),
  ...places.flatMap(([icon, ground, small, large]): [string, string][] => [
    [small, drawPlace(icon, ground)],
    [large, drawLargePlace(icon, ground)],
  ]),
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
            [darkNameOf(name), inScheme(drawing, 'dark')],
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

/** Most pictures lie together; some with the piece that shows them. */
const folderOf = (name: string) => {
  if (name.startsWith('cards/')) return sharedPictures;
  if (name.startsWith('securityCode')) return path.join(sharedPictures, 'cards');
  if (name.startsWith('MetaPriceConsistecy')) return noticePictures;
  return pictures;
};

const paint = async (browser: Browser, name: string, drawing: string) => {
  for (const [deviceScaleFactor, suffix] of densities) {
    const page = await browser.newPage({ deviceScaleFactor });
    await page.setContent(`<style>${style}</style>${drawing}`);
    const file = path.join(folderOf(name), `${name}${suffix}.png`);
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
