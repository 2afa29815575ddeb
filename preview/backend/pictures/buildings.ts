/*
 * Draws windows, balconies, arches and whole town houses as strings of SVG. What stands later in a
 * string is painted over what stands before, so glass follows its frame and balconies follow the
 * shutters. `house` sets its windows on a grid and takes its choices from the caller's `random`,
 * so a changed number of draws here alters what the caller draws next.
 */
import type { Random } from '../data/random';
import { draw, line, mix, path, polygon, rect } from './svg';

export const walls = {
  south: ['#e0a184', '#d9b173', '#e6d3a8', '#d8b3a4', '#cfc0c4', '#e3c08b', '#efe4d2', '#cf8f74'],
  north: ['#b8ad9d', '#a59b8f', '#c6bba8', '#989390', '#b39f8a', '#cdc6ba'],
};
export const roofs = { south: ['#b5563c', '#a84f39', '#c0694a'], north: ['#59636b', '#4c555e', '#6b7178'] };
export const shutters = ['#3f6f66', '#2f5878', '#6f3b3f', '#4f6b4a', '#31566b'];
const warmLight = '#f6d48b';
const darkGlass = '#46505c';

interface WindowLook {
  shutter?: string;
  hasBalcony?: boolean;
  isLit?: boolean;
}

export const balcony = (x: number, y: number, width: number, height: number, color = '#2e333a') => {
  // About one gap for 9 units, but at least three; one line more than gaps closes both ends. A
  // width of 120 gives 13 gaps and 14 lines.
  const bars = Math.max(3, Math.round(width / 9));
  return (
    line(`M${x} ${y}H${x + width}M${x} ${y + height}H${x + width}`, color, 2.2) +
    line(
      Array.from({ length: bars + 1 }, (_, bar) => `M${x + (bar * width) / bars} ${y}v${height}`).join(''),
      color,
      1.2,
    )
  );
};

export const pane = (
  x: number,
  y: number,
  width: number,
  height: number,
  { shutter, hasBalcony, isLit }: WindowLook,
) => {
  // Below a width of 18.75 the minimum holds, so that tiny windows keep a visible frame.
  const frame = Math.max(1.5, width * 0.08);
  const glass =
    rect(x - frame, y - frame, width + 2 * frame, height + 2 * frame, '#f3ece0') +
    rect(x, y, width, height, isLit ? warmLight : darkGlass) +
    (isLit
      ? ''
      : polygon(
          [
            [x, y + height * 0.7],
            [x, y],
            [x + width * 0.7, y],
          ],
          '#fff',
          'opacity=".12"',
        )) +
    rect(x + width / 2 - frame / 4, y, frame / 2, height, '#f3ece0');
  // With both wings a window takes about 2.1 times its width, so `house` makes shuttered windows
  // smaller.
  const wing = (at: number) =>
    shutter ? rect(at, y - frame, width * 0.46, height + 2 * frame, shutter) : '';
  return (
    glass +
    wing(x - frame - width * 0.46) +
    wing(x + width + frame) +
    (hasBalcony ? balcony(x - width * 0.3, y + height * 0.62, width * 1.6, height * 0.46) : '')
  );
};

/** A town house seen from a little to the left: front, shaded side, roof and rows of windows. */
export const house = (
  random: Random,
  x: number,
  base: number,
  width: number,
  height: number,
  style: 'south' | 'north',
) => {
  const wall = random.pick(walls[style]);
  const roof = random.pick(roofs[style]);
  const front = width * 0.8;
  const top = base - height;
  const peak = top - width * (style === 'north' ? 0.34 : 0.2);
  // Northern houses stop at the first test and use up no draw for shutters.
  const shutter = style === 'south' && random.chance(0.7) ? random.pick(shutters) : undefined;
  const columns = Math.max(2, Math.round(front / 46));
  const step = front / columns;
  const rowHeight = step * 1.25;
  // For a width of 330 and a height of 170 the front is 264, which gives 6 columns of 44 and rows
  // 55 apart; (170 - 13.2) / 55 leaves room for 2.
  const rows = Math.max(1, Math.floor((height - step * 0.3) / rowHeight));
  const size = step * (shutter ? 0.3 : 0.36);
  const windows = draw(rows * columns, index => {
    const left = x + (index % columns) * step + (step - size) / 2;
    const y = top + step * 0.38 + Math.floor(index / columns) * rowHeight;
    // Leaves bare wall; the other windows keep their places, as these follow from `index`.
    if (random.chance(0.08)) return '';
    return pane(left, y, size, size * 1.7, {
      shutter,
      isLit: random.chance(0.16),
      hasBalcony: random.chance(0.16),
    });
  });
  return (
    rect(x, top, front, height, wall) +
    rect(x + front, top, width - front, height, mix(wall, '#5a4250', 0.34)) +
    polygon(
      [
        [x - 5, top + 4],
        [x + width + 5, top + 4],
        [x + width * 0.86, peak],
        [x + width * 0.14, peak],
      ],
      roof,
    ) +
    line(
      [0.3, 0.55, 0.8]
        .map(
          part =>
            `M${x + width * 0.14 * (1 - part)} ${peak + (top - peak) * part}H${x + width * (0.86 + 0.14 * part)}`,
        )
        .join(''),
      mix(roof, '#3a2020', 0.25),
      1.2,
    ) +
    (style === 'north'
      ? rect(x + width * 0.62, peak - 16, width * 0.12, 26, mix(wall, '#5a4250', 0.2))
      : '') +
    windows
  );
};

/**
 * `x` is the left edge. The sides rise until a half circle can close them at the top: 17 wide and
 * 38 high means 29.5 straight and 8.5 round. `height` must be at least half of `width`.
 */
export const arch = (x: number, base: number, width: number, height: number, fill: string, more = '') =>
  path(
    `M${x} ${base}V${base - height + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${base}Z`,
    fill,
    more,
  );
