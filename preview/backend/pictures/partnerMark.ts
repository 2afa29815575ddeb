/*
 * Turns a partner's id, name and two colours into SVG text with no chance or stored state, so the
 * same mark comes back each time.
 */
import type { SampleMark } from '../data/partners';

const shapes = [
  '<path d="M4 42 30 14l10 10-14 26Z"/>',
  '<circle cx="24" cy="32" r="17"/>',
  '<path d="M8 50V30a16 16 0 0 1 32 0v20H30V32a6 6 0 0 0-12 0v18Z"/>',
  '<rect x="7" y="15" width="34" height="34" rx="10"/>',
];

/** A made-up booking partner's name with a small sign before it. */
export const partnerMark = ({ id, name, ink, accent }: SampleMark) => {
  // Names of up to nine characters stand at 32; twelve shrink to 25.
  const fontSize = Math.min(32, 300 / name.length);
  // Characters three and four of the id choose the sign: "ab12" gives 49 + 50 = 99, and 99 % 4 =
  // 3, the rounded square.
  const shape = shapes[(id.codePointAt(2)! + id.codePointAt(3)!) % shapes.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="128" viewBox="0 0 240 64">
    <g fill="${accent}">${shape}</g>
    <text x="52" y="43" font-family="Figtree, Arial, sans-serif" font-size="${fontSize}" font-weight="800" fill="${ink}">${name}</text></svg>`;
};
