/*
 * Finds the picture for a market's flag and draws flags by country code as SVG. `flagOfMarket`
 * turns the app's address into a picture address with the code in capitals, the form in which
 * `flag` looks it up. Flags are laid out on a field of 60 by 40, with later shapes covering
 * earlier ones.
 */
import { rect } from './svg';

/**
 * Stripes from top to bottom, each 0.1 taller than its share so that no gap shows between
 * neighbours: three colours start at 0, 13.33 and 26.67 and are 13.43 high.
 */
const lying = (...colors: string[]) =>
  colors
    .map((color, index) => rect(0, (index * 40) / colors.length, 60, 40 / colors.length + 0.1, color))
    .join('');
const standing = (...colors: string[]) =>
  colors
    .map((color, index) => rect((index * 60) / colors.length, 0, 60 / colors.length + 0.1, 40, color))
    .join('');
/**
 * Centred on 30, 20. A red cross of 8 over a white one of 13 leaves 2.5 of white on each side.
 */
const cross = (width: number, color: string) =>
  rect(30 - width / 2, 0, width, 40, color) + rect(0, 20 - width / 2, 60, width, color);
const diagonals = (width: number, color: string) =>
  `<path d="M0 0 60 40M60 0 0 40" stroke="${color}" stroke-width="${width}"/>`;

/**
 * `y` is the line the character stands on, not its middle.
 */
const star = (x: number, y: number, size: number, color: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="middle" fill="${color}">★</text>`;

/** Good enough at the size of a letter. */
const flags: Record<string, string> = {
  AE: lying('#00732f', '#fff', '#111') + rect(0, 0, 15, 40, '#e00'),
  BS: `${lying('#00778b', '#ffc72c', '#00778b')}<path d="M0 0 28 20 0 40z" fill="#111"/>`,
  CA: `${rect(0, 0, 60, 40, '#fff')}${rect(0, 0, 15, 40, '#e00')}${rect(45, 0, 15, 40, '#e00')}<path d="M30 8 35 17 41 17 36 25 31 26V32H29V26L24 25 19 17 25 17z" fill="#e00"/>`,
  CN: rect(0, 0, 60, 40, '#de2910') + star(13, 20, 18, '#ffde00') + star(26, 12, 7, '#ffde00'),
  DE: lying('#111', '#d00', '#fc0'),
  ES: rect(0, 0, 60, 40, '#aa151b') + rect(0, 10, 60, 20, '#f1bf00'),
  FR: standing('#0b2f8a', '#fff', '#e1283c'),
  GB:
    rect(0, 0, 60, 40, '#0b2f6a') +
    diagonals(8, '#fff') +
    diagonals(3, '#c8102e') +
    cross(13, '#fff') +
    cross(8, '#c8102e'),
  IT: standing('#009246', '#fff', '#ce2b37'),
  JP: `${rect(0, 0, 60, 40, '#fff')}<circle cx="30" cy="20" r="12" fill="#bc002d"/>`,
  KR: `${rect(0, 0, 60, 40, '#fff')}<path d="M20 20a10 10 0 0 1 20 0z" fill="#cd2e3a"/><path d="M20 20a10 10 0 0 0 20 0z" fill="#0047a0"/>`,
  NL: lying('#ae1c28', '#fff', '#21468b'),
  PT: `${rect(0, 0, 60, 40, '#d00')}${rect(0, 0, 24, 40, '#060')}<circle cx="24" cy="20" r="7" fill="#fc0"/>`,
  US:
    lying(...Array.from({ length: 13 }, (_, index) => (index % 2 ? '#fff' : '#b22234'))) +
    rect(0, 0, 26, 21.5, '#3c3b6e'),
  VA: `${rect(0, 0, 60, 40, '#ffe000')}${rect(30, 0, 30, 40, '#fff')}<circle cx="45" cy="20" r="7" fill="#aaa"/>`,
};

/** The picture behind the address by which the app asks for a market's flag. */
export const flagOfMarket = (address: string) => {
  // The whole address must match; for others the result is undefined.
  const market = /^\/images\/country\/flag\/header\/(\w+)\.png$/.exec(address)?.[1];
  // 'de' becomes DE; 'uk' is the exception, since the table has that flag under GB.
  return market && `/pictures/flag-${market === 'uk' ? 'GB' : market.toUpperCase()}_120x80.png`;
};

/**
 * Undefined for a code that isn't in the table. The picture is 240 by 160, four times the field.
 */
export const flag = (countryCode: string) =>
  flags[countryCode] &&
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="160" viewBox="0 0 60 40">${flags[countryCode]}</svg>`;
