/*
 * Draws skies, plants and hills as strings of SVG for scenes to put together. `sky` also returns
 * its sun and colours, by which a scene can tint what lies in front. Plants are measured in shares
 * of the height or size passed in, so they grow without changing their build. Chance comes from
 * the caller's `random`, so the order of calls matters.
 */
import type { Random } from '../data/random';
import { circle, draw, ellipse, fade, glow, line, mix, path, rect, WIDTH } from './svg';

const skies = [
  { high: '#5a9bc6', low: '#c3d6d6', sun: '#fff1cf' },
  { high: '#5d93b8', low: '#f0c093', sun: '#ffe7b0' },
  { high: '#7187b4', low: '#eeb9a8', sun: '#ffdcc2' },
  { high: '#8fbccf', low: '#f4e2c4', sun: '#fff6de' },
];

/** Day or evening down to the horizon; `sunX` is where its light comes from. */
export const sky = (random: Random, horizon: number) => {
  const { high, low, sun } = random.pick(skies);
  const sunX = random.between(250, 950);
  const sunY = horizon - random.between(30, 130);
  const clouds = draw(5, () =>
    ellipse(
      random.between(0, WIDTH),
      random.between(60, horizon - 80),
      random.between(120, 320),
      random.between(7, 20),
      '#fff',
      'opacity=".16" filter="url(#soft)"',
    ),
  );
  // The ids are fixed, so a picture can hold one sky. The filter's area reaches far up and down,
  // as a blur of 9 would otherwise be cut off around clouds only 7 high. The sky runs 2 past the
  // horizon, so no seam shows there.
  const svg = `<defs>${fade('sky', high, mix(high, low, 0.55), low)}${glow('sun', sun)}
    <filter id="soft" x="-20%" width="140%" y="-200%" height="500%"><feGaussianBlur stdDeviation="9"/></filter></defs>
    ${rect(0, 0, WIDTH, horizon + 2, 'url(#sky)')}${clouds}${circle(sunX, sunY, 340, 'url(#sun)')}`;
  return { svg, sunX, sunY, low, sun };
};

const greens = ['#2f4a38', '#3f6045', '#567a4c', '#6d8f56'];

/** A shrub as heaps of leaves, dark below and light above, with blossoms or fruit when a colour is given. */
export const bush = (random: Random, x: number, y: number, size: number, dots?: string) => {
  const heap = (index: number) => {
    // Each heap is narrower and higher than the last: at size 100 the fourth spreads 40 to each
    // side, 60 above the first. `greens` needs a colour for each of the four.
    const spread = 1 - index * 0.2;
    return draw(16, () =>
      ellipse(
        x + random.between(-size, size) * spread,
        y - index * size * 0.2 + random.between(-0.32, 0.32) * size,
        size * random.between(0.13, 0.26),
        size * random.between(0.1, 0.2),
        greens[index]!,
      ),
    );
  };
  const blossom = () =>
    circle(
      x + random.between(-0.8, 0.8) * size,
      y + random.between(-0.75, 0.25) * size,
      size * random.between(0.045, 0.08),
      dots!,
    );
  return draw(4, heap) + (dots ? draw(18, blossom) : '');
};

export const palm = (random: Random, x: number, base: number, height: number) => {
  const lean = random.between(-0.16, 0.16) * height;
  const [topX, topY] = [x + lean, base - height];
  const leaves = draw(13, index => {
    // Fans the leaves from -200° to 22°; as y grows downwards, angles between -180° and 0° point
    // up.
    const angle = (-200 + index * 18.5) * (Math.PI / 180);
    const reach = height * random.between(0.34, 0.46);
    const [tipX, tipY] = [
      topX + Math.cos(angle) * reach,
      topY + Math.sin(angle) * reach * 0.55 + reach * 0.36,
    ];
    // The bend lies above the line to the tip, so leaves rise and then droop: for one pointing
    // straight up, the bend is 0.7 of its reach above the crown, the tip only 0.19.
    const [midX, midY] = [
      topX + Math.cos(angle) * reach * 0.55,
      topY + Math.sin(angle) * reach * 0.62 - reach * 0.08,
    ];
    const thick = height * 0.04;
    // Out along the upper edge and back along the lower one, which makes both ends pointed.
    return path(
      `M${topX} ${topY}Q${midX} ${midY - thick} ${tipX} ${tipY}Q${midX} ${midY + thick * 1.4} ${topX} ${topY}`,
      index % 3 === 0 ? '#3c6442' : index % 3 === 1 ? '#24493a' : '#2e5540',
    );
  });
  const trunk = path(
    `M${x - height * 0.028} ${base}Q${x + lean * 0.2} ${base - height * 0.5} ${topX - height * 0.014} ${topY}L${topX + height * 0.014} ${topY}Q${x + lean * 0.3 + height * 0.03} ${base - height * 0.5} ${x + height * 0.028} ${base}Z`,
    '#4b3832',
  );
  return trunk + leaves;
};

/**
 * The whole tree in dark green, then its left half in a lighter one, as if lit from there.
 */
export const cypress = (x: number, base: number, height: number) =>
  path(
    `M${x} ${base - height}C${x + height * 0.16} ${base - height * 0.5} ${x + height * 0.1} ${base} ${x} ${base}S${x - height * 0.16} ${base - height * 0.5} ${x} ${base - height}`,
    '#2d4a3a',
  ) +
  path(
    `M${x} ${base - height}C${x - height * 0.14} ${base - height * 0.5} ${x - height * 0.09} ${base} ${x} ${base}Z`,
    '#3f6045',
  );

/** A small tree in a clay pot, with fruit. */
export const pottedTree = (random: Random, x: number, base: number, height: number, fruit: string) =>
  line(`M${x} ${base - height * 0.2}V${base - height * 0.6}`, '#5b4234', height * 0.035) +
  bush(random, x, base - height * 0.68, height * 0.3, fruit) +
  path(
    `M${x - height * 0.12} ${base - height * 0.2}h${height * 0.24}l${-height * 0.04} ${height * 0.2}h${-height * 0.16}Z`,
    '#b4603f',
  ) +
  rect(x - height * 0.135, base - height * 0.22, height * 0.27, height * 0.05, '#c67350');

export const hills = (random: Random, horizon: number, colors: string[]) =>
  colors
    .map((color, index) => {
      // Later colours lie 26 lower and cover the earlier ones, so pass the farthest first. The
      // ground ends 130 below the horizon; a scene must cover the rest.
      const y = horizon - 50 + index * 26;
      const wave = () => random.between(-26, 26);
      return path(
        `M0 ${y + wave()}C200 ${y - 30 + wave()} 330 ${y + wave()} 560 ${y - 14 + wave()}S980 ${y - 34 + wave()} 1200 ${y + wave()}V${horizon + 130}H0Z`,
        color,
      );
    })
    .join('');
