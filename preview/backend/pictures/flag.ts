import { rect } from './svg';

const lying = (...colors: string[]) =>
  colors
    .map((color, index) => rect(0, (index * 40) / colors.length, 60, 40 / colors.length + 0.1, color))
    .join('');
const standing = (...colors: string[]) =>
  colors
    .map((color, index) => rect((index * 60) / colors.length, 0, 60 / colors.length + 0.1, 40, color))
    .join('');
const cross = (width: number, color: string) =>
  rect(30 - width / 2, 0, width, 40, color) + rect(0, 20 - width / 2, 60, width, color);
const diagonals = (width: number, color: string) =>
  `<path d="M0 0 60 40M60 0 0 40" stroke="${color}" stroke-width="${width}"/>`;

/** Good enough at the size of a letter. */
const flags: Record<string, string> = {
  DE: lying('#111', '#d00', '#fc0'),
  ES: rect(0, 0, 60, 40, '#aa151b') + rect(0, 10, 60, 20, '#f1bf00'),
  FR: standing('#0b2f8a', '#fff', '#e1283c'),
  GB:
    rect(0, 0, 60, 40, '#0b2f6a') +
    diagonals(8, '#fff') +
    diagonals(3, '#c8102e') +
    cross(13, '#fff') +
    cross(8, '#c8102e'),
  JP: `${rect(0, 0, 60, 40, '#fff')}<circle cx="30" cy="20" r="12" fill="#bc002d"/>`,
  NL: lying('#ae1c28', '#fff', '#21468b'),
  PT: `${rect(0, 0, 60, 40, '#d00')}${rect(0, 0, 24, 40, '#060')}<circle cx="24" cy="20" r="7" fill="#fc0"/>`,
  US:
    lying(...Array.from({ length: 13 }, (_, index) => (index % 2 ? '#fff' : '#b22234'))) +
    rect(0, 0, 26, 21.5, '#3c3b6e'),
};

export const flag = (countryCode: string) =>
  flags[countryCode] &&
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="160" viewBox="0 0 60 40">${flags[countryCode]}</svg>`;
