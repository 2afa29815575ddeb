/*
 * Paints outdoor scenes as strings of SVG. A scene builds its parts and joins them from back to
 * front, so the order of joining decides what covers what. Parts take their chances from the
 * scene's one `random` in the order in which the code runs; a draw added, dropped or moved changes
 * those after it. Gradients are found by the ids given in `defs`, so these must be unique within a
 * picture. Many paths spell out 1200 and 800, so `WIDTH` and `HEIGHT` can't change alone.
 */
import { arch, balcony, house, pane, roofs, shutters, walls } from './buildings';
import { bush, cypress, hills, palm, pottedTree, sky } from './nature';
import {
  circle,
  draw,
  eitherWay,
  ellipse,
  fade,
  glow,
  HEIGHT,
  line,
  mix,
  path,
  polygon,
  rect,
  type Scene,
  times,
  WIDTH,
} from './svg';

const styleOf = ({ isNorthern }: Scene) => (isNorthern ? 'north' : 'south');

export const rooftops = (scene: Scene) => {
  const { random } = scene;
  const horizon = 330;
  const above = sky(random, horizon);
  const haze = mix(above.low, '#a39a98', 0.45);
  const row = (index: number) => {
    // The power makes rows grow faster towards the viewer: houses about 52, 79, 131, 200 and 284
    // wide, standing on 392, 458, 585, 754 and 958. Of the last row only the upper part reaches
    // into the picture.
    const width = 52 + index ** 1.55 * 27;
    const base = horizon + 62 + index ** 1.55 * 66;
    // Starting half a place to the left and adding one house carries the row past both edges.
    const houses = draw(Math.ceil(WIDTH / (width * 0.86)) + 1, place =>
      house(
        random,
        (place - 0.5) * width * 0.86 + random.between(-8, 8),
        base,
        width * random.between(0.85, 1.15),
        width * random.between(0.75, 1.25),
        styleOf(scene),
      ),
    );
    // A veil over this row and those behind it, laid before the next row. The farthest row lies
    // under 0.34, 0.2 and 0.1, which leaves 0.66 × 0.8 × 0.9, about 48% of its own colour. The
    // list needs a value for each row drawn.
    return houses + rect(0, horizon - 60, WIDTH, HEIGHT, haze, `opacity="${[0.34, 0.2, 0.1, 0, 0][index]}"`);
  };
  const side = random.pick([0, WIDTH]);
  return (
    above.svg +
    hills(random, horizon, [mix(haze, above.low, 0.5), haze]) +
    draw(5, row) +
    bush(random, side, HEIGHT - 150, 170, random.pick(['#b0588c', '#c2607a', '#d8a04c']))
  );
};

export const sea = ({ random }: Scene) => {
  const horizon = 400;
  const above = sky(random, horizon);
  const deep = random.pick(['#1f4f6b', '#1d5a66', '#2a4f7a']);
  // The power of 1.3 crowds the glints near the horizon, from 408 down to about 700. Towards the
  // viewer they grow up to three times as wide, and stray from the sun by up to 210 instead of 30.
  const glitter = draw(46, index => {
    const y = horizon + 8 + (index / 46) ** 1.3 * 300;
    const width = random.between(14, 46) * (1 + index / 22);
    const x = above.sunX + random.between(-1, 1) * (30 + index * 4) - width / 2;
    return rect(x, y, width, 1.5 + index / 22, above.sun, `opacity="${random.between(0.3, 0.7)}" rx="1"`);
  });
  const villa = (x: number, y: number, width: number, floors: number): string =>
    draw(floors, floor => {
      // Each floor loses 24% of the ground floor's width and moves in by half of that, so it stays
      // centred: 190 gives 190, 144.4 and 98.8, with 5, 3 and 2 openings.
      const wide = width * (1 - floor * 0.24);
      const [left, top] = [x + width * floor * 0.12, y - (floor + 1) * 62];
      const openings = Math.floor(wide / 38);
      return (
        rect(left, top, wide, 62, '#efe3d6') +
        rect(left + wide, top, width * 0.1, 62, '#c3a999') +
        rect(left - 4, top - 5, wide + width * 0.1 + 8, 6, '#fbf5ec') +
        draw(openings, opening =>
          arch(
            left + 12 + (opening * (wide - 16)) / openings,
            top + 52,
            17,
            38,
            random.chance(0.3) ? '#f0bf68' : '#3f6c82',
          ),
        )
      );
    });
  const land = mix('#5d7a5e', above.low, 0.25);
  const coast =
    path(
      `M700 ${horizon}C850 ${horizon - 20} 900 ${horizon - 90} 1200 ${horizon - 130}V${horizon + 70}C1050 ${horizon + 40} 900 ${horizon + 8} 700 ${horizon}`,
      land,
    ) +
    villa(900, horizon + 2, 190, random.whole(2, 3)) +
    palm(random, 872, horizon + 14, random.between(110, 150)) +
    palm(random, 1128, horizon + 26, random.between(120, 170)) +
    bush(random, 930, horizon + 14, 62) +
    bush(random, 1130, horizon + 26, 90);
  const boat = (x: number, y: number, size: number) =>
    path(`M${x} ${y}h${size}l${-size * 0.2} ${size * 0.2}h${-size * 0.6}Z`, '#f7efe2') +
    path(
      `M${x + size * 0.5} ${y - size * 0.08}V${y - size * 1.1}L${x + size * 0.95} ${y - size * 0.08}Z`,
      '#fbf6ec',
    ) +
    path(
      `M${x + size * 0.45} ${y - size * 0.08}V${y - size * 0.9}L${x + size * 0.12} ${y - size * 0.08}Z`,
      '#eddcc6',
    );
  const near =
    palm(random, 130, HEIGHT - 110, random.between(380, 450)) +
    bush(random, 90, HEIGHT - 110, 150, '#b0588c');
  // The water covers the last strip of the sky and whatever of the sun lies below the horizon. The
  // glints have to follow it or they would be hidden.
  const view =
    above.svg +
    circle(above.sunX, above.sunY + 30, 26, above.sun, 'opacity=".85"') +
    rect(0, horizon, WIDTH, HEIGHT - horizon, 'url(#water)') +
    glitter +
    coast +
    draw(random.whole(0, 3), () =>
      boat(random.between(260, 760), random.between(horizon + 24, horizon + 90), random.between(26, 54)),
    ) +
    near;
  const defs = `<defs>${fade('water', mix(above.low, deep, 0.45), deep, mix(deep, '#0c2830', 0.4))}</defs>`;
  return defs + eitherWay(random, view);
};

export const tiles = ({ random }: Scene) => {
  const ink = random.pick(['#3f73a3', '#3c7f74', '#b07a34', '#8d4a55', '#4d5f9c']);
  const ground = '#eef0ee';
  const shutter = random.pick(shutters);
  // A circle sits on each corner of the square and shows a quarter there; repeated, the quarters
  // of four tiles meet as whole dots.
  const pattern = `<pattern id="tile" width="26" height="26" patternUnits="userSpaceOnUse">
    <rect width="26" height="26" fill="${ground}"/><path d="M13 1 25 13 13 25 1 13Z" fill="none" stroke="${ink}" stroke-width="2.4"/>
    <circle cx="13" cy="13" r="3.6" fill="${ink}"/><circle r="4" fill="${ink}"/><circle cx="26" r="4" fill="${ink}"/><circle cy="26" r="4" fill="${ink}"/><circle cx="26" cy="26" r="4" fill="${ink}"/></pattern>`;
  const columns = random.whole(4, 6);
  const [left, right] = [150, 1050];
  // Four to six columns are 225, 180 or 150 apart, so balconies of 120 fit side by side.
  const step = (right - left) / columns;
  const floor = (top: number) =>
    draw(columns, index => {
      // 34 is half the pane, so windows sit in the middle of their column. The surround and the
      // balcony reach out from there by 14 and 26 on each side.
      const x = left + index * step + step / 2 - 34;
      const isLit = random.chance(0.35);
      const flowers = random.chance(0.5);
      return (
        rect(x - 14, top - 14, 96, 176, '#f6f1e6') +
        pane(x, top, 68, 150, { isLit }) +
        line(`M${x} ${top + 50}h68`, '#f3ece0', 4) +
        (isLit
          ? path(
              `M${x + 4} ${top + 2}h24l-14 146h-10ZM${x + 64} ${top + 2}h-24l14 146h10Z`,
              '#fbe9c4',
              'opacity=".75"',
            )
          : '') +
        balcony(x - 26, top + 108, 120, 44) +
        (flowers ? bush(random, x + 34, top + 112, 42, random.pick(['#d0708a', '#e08a5a', '#f0d9d0'])) : '')
      );
    });
  const awnings = draw(columns, index => {
    const x = left + index * step + step / 2 - 58;
    return (
      rect(x + 8, 690, 100, 110, '#35454d') +
      path(
        `M${x + 6} 664h104l12 44q-10 12-20 0q-10 12-20 0q-10 12-20 0q-10 12-20 0q-10 12-20 0q-10 12-20 0Z`,
        shutter,
      )
    );
  });
  // A side house is 152 wide where the tiled front leaves 150, so the front, painted after it,
  // covers the seam. Windows come in two columns and three rows, at 90, 300 and 510.
  const neighbour = (x: number, wall: string) =>
    rect(x, 0, 152, HEIGHT, wall) +
    draw(6, index =>
      pane(x + 24 + (index % 2) * 62, 90 + Math.floor(index / 2) * 210, 40, 110, {
        isLit: random.chance(0.2),
      }),
    );
  // The last two hex digits of the `dusk` colours are opacity: it goes from clear to a dark tint
  // and, laid last, shades the whole picture. The side houses and the floors draw their chances
  // while this string is built, before the place of the warm light is drawn.
  return `<defs>${pattern}${glow('warm', '#ffd995', 0.5)}${fade('dusk', '#ffffff00', '#3a2a3a66')}</defs>
    ${neighbour(0, random.pick(walls.south))}${neighbour(1048, random.pick(walls.south))}
    ${rect(left, 0, right - left, HEIGHT, 'url(#tile)')}
    ${[0, 212, 424, 636].map(y => rect(left, y, right - left, 16, '#f6f1e6') + rect(left, y + 16, right - left, 4, mix(ink, '#222222', 0.3))).join('')}
    ${[40, 254, 466].map(floor).join('')}${awnings}
    ${circle(random.between(300, 900), 300, 420, 'url(#warm)')}${rect(0, 0, WIDTH, HEIGHT, 'url(#dusk)')}`;
};

export const courtyard = ({ random, isNorthern }: Scene) => {
  // The north has a fixed wall and uses up no draw here, so the same `random` leads to other
  // choices afterwards.
  const wall = isNorthern ? '#cfc5b4' : random.pick(['#eddcbc', '#ecd0b4', '#e9dfcb', '#e6bf9c']);
  const trim = '#f7f0e3';
  const roof = random.pick(isNorthern ? roofs.north : roofs.south);
  const shutter = random.pick(shutters);
  const fruit = random.pick(['#f0b73c', '#e58a3a', '#e9dcc0']);
  const arches = random.whole(5, 7);
  const step = WIDTH / arches;
  const upper = draw(arches, index =>
    pane(index * step + step / 2 - 20, 212, 40, 62, { shutter, isLit: random.chance(0.2) }),
  );
  const arcade = draw(arches, index => {
    // An arch takes 74% of its step, with 13% free at either side. The trim, 9 larger to the left,
    // right and top, is painted first and shows as a border.
    const x = index * step + step * 0.13;
    const wide = step * 0.74;
    const door = random.chance(0.5) ? arch(x + wide * 0.3, 620, wide * 0.4, 150, shutter) : '';
    return (
      arch(x - 9, 620, wide + 18, 275, trim) +
      arch(x, 620, wide, 266, '#7d5a4c') +
      door +
      circle(x + wide / 2, 460, wide * 0.62, 'url(#lamp)') +
      line(`M${x + wide / 2} 358v84`, '#3a2c2a', 2) +
      rect(x + wide / 2 - 7, 440, 14, 24, '#ffe6ae', 'rx="3"')
    );
  });
  const fountainX = random.pick([380, 600, 820]);
  const fountain =
    ellipse(fountainX, 680, 130, 26, '#cbbda9') +
    ellipse(fountainX, 672, 118, 20, '#4f98a6') +
    rect(fountainX - 8, 570, 16, 100, '#dccfba') +
    ellipse(fountainX, 570, 46, 10, '#dccfba') +
    line(
      `M${fountainX} 562q-6 -44 -34 -6M${fountainX} 562q6 -44 34 -6M${fountainX} 562v-34`,
      '#e8f3f4',
      3,
      'opacity=".8"',
    );
  // Trees would stand near 110, 436, 762 and 1088. Those within 130 of the fountain, half the
  // width of its basin, are left out: with the fountain at 380 the second always goes, as it is 20
  // to 92 away.
  const trees = times(4, index => 110 + index * 326 + random.between(-36, 36)).filter(
    x => Math.abs(x - fountainX) > 130,
  );
  // The floor's lines are 75 apart at the wall and 130 at the front, which gives depth: the ninth
  // stays at 600, the first runs from 0 to -440. The fountain and the trees come after the slanted
  // shadow, so it falls behind them; `shade` comes last and darkens them too.
  return `<defs>${glow('lamp', '#ffcf86', 0.65)}${fade('shade', '#2a203000', '#2a203055')}</defs>
    ${rect(0, 0, WIDTH, 130, random.pick(['#7fb4cf', '#9cc3d2', '#e9c7a4']))}
    ${rect(0, 130, WIDTH, 500, wall)}${rect(0, 116, WIDTH, 34, roof)}${line(`M0 150${times(60, index => `M${index * 20 + 10} 118v30`).join('')}`, mix(roof, '#3a2020', 0.25), 2)}
    ${upper}${rect(0, 306, WIDTH, 10, trim)}${arcade}
    ${rect(0, 618, WIDTH, 182, isNorthern ? '#a79d92' : '#c39c82')}
    ${line(`${times(5, index => `M0 ${640 + index * 34}H1200`).join('')}${times(17, index => `M${index * 75} 618L${index * 130 - 440} 800`).join('')}`, '#8f6f5e', 1.2, 'opacity=".6"')}
    ${polygon(
      [
        [random.between(500, 900), 130],
        [WIDTH, 130],
        [WIDTH, HEIGHT],
        [random.between(900, 1100), HEIGHT],
      ],
      '#3a2a4a',
      'opacity=".13"',
    )}
    ${fountain}${trees.map(x => pottedTree(random, x, random.between(690, 740), random.between(230, 310), fruit)).join('')}
    ${rect(0, 400, WIDTH, 400, 'url(#shade)')}`;
};

export const terrace = ({ random }: Scene) => {
  const glowing = random.pick(['#6a4a72', '#8a5564', '#2f5a78']);
  const block = (depth: number) => {
    // Depth 0 is the farthest row, with houses 60 wide; at depth 2 they are 112 wide. The colour
    // is mixed by 0, 0.5 and 1, so a fourth row would need another divisor.
    const wide = 60 + depth * 26;
    const color = mix('#3b4672', '#171f3d', depth / 2);
    return draw(Math.ceil(WIDTH / wide) + 1, index => {
      const x = index * wide + random.between(-14, 14);
      const top = 330 + depth * 55 - random.between(0, 130);
      const windows = Math.floor(wide / 15);
      return (
        rect(x, top, wide * 0.94, 620 - top, color) +
        draw(windows * 9, pick => {
          if (random.chance(0.62)) return '';
          // `pick` counts along a row of windows, then down, for nine rows 22 apart. On a house
          // with its top at 440 the last row would be at 628, so windows from 600 on are left out,
          // just above the terrace floor at 604.
          const [across, down] = [x + 8 + (pick % windows) * 14, top + 12 + Math.floor(pick / windows) * 22];
          return down < 600
            ? rect(across, down, 6, 9, '#f7d48c', `opacity="${random.between(0.45, 0.95)}"`)
            : '';
        })
      );
    });
  };
  const sag = random.between(60, 120);
  const lights = [0, 1].map(string => {
    const [start, end] = [string * 600, string * 600 + 600];
    // Bulbs follow a sine, the wire a curve whose control point lies twice as deep, because such a
    // curve comes only halfway to it: with a sag of 100 both reach 290 in the middle. The 8 added
    // below lets the bulbs hang under the wire.
    const height = (share: number) => 190 + Math.sin(share * Math.PI) * sag;
    return (
      line(`M${start} 190Q${start + 300} ${190 + sag * 2} ${end} 190`, '#1a1f33', 2.5) +
      draw(12, index => {
        const [x, y] = [start + 25 + index * 50, height((index + 0.5) / 12) + 8];
        return circle(x, y, 22, 'url(#bulb)') + circle(x, y, 5, '#ffeab8');
      })
    );
  });
  const moon = (x: number) => circle(x, 130, 120, 'url(#moon)') + circle(x, 130, 26, '#f3ead4');
  const table = (x: number) =>
    ellipse(x, 690, 84, 15, '#e9dcc8') +
    rect(x - 4, 694, 8, 84, '#3a2f35') +
    circle(x, 664, 70, 'url(#bulb)') +
    rect(x - 7, 662, 14, 24, '#ffdf9e', 'rx="4"') +
    [-1, 1]
      .map(side =>
        path(
          `M${x + side * 108} 640q${side * 26} 4 ${side * 22} 60v90h${-side * 8}v-60h${-side * 50}v60h${-side * 8}v-74h${side * 44}Z`,
          '#5d4338',
        ),
      )
      .join('');
  // The moon comes before the houses, so they can hide it. The tables come last, so neither the
  // balustrade nor the dark veil over the plants covers them.
  return `<defs>${fade('night', '#141d3f', '#2c3a68', glowing)}${glow('bulb', '#ffd98e', 0.6)}${glow('moon', '#f3ead4', 0.5)}</defs>
    ${rect(0, 0, WIDTH, HEIGHT, 'url(#night)')}
    ${draw(50, () => circle(random.between(0, WIDTH), random.between(0, 300), random.between(0.7, 1.8), '#fff', 'opacity=".7"'))}
    ${random.chance(0.6) ? moon(random.between(300, 900)) : ''}
    ${draw(3, block)}${lights.join('')}
    ${rect(0, 604, WIDTH, 196, '#6b4f45')}${line(times(7, index => `M0 ${624 + index * 28}H1200`).join(''), '#553d36', 2)}
    ${balcony(0, 520, WIDTH, 90, '#c9c3cf')}
    <g opacity=".96">${bush(random, 30, 600, 110)}${bush(random, 1170, 600, 120, random.pick(['#d0708a', '#f0d9d0', '#e0a04a']))}</g>${rect(0, 480, WIDTH, 170, '#141d3f', 'opacity=".34"')}
    ${random.chance(0.5) ? table(340) + table(820) : table(600)}`;
};

export const garden = (scene: Scene) => {
  const { random } = scene;
  const horizon = 350;
  const above = sky(random, horizon);
  const parasol = random.pick(['#d7795a', '#f1e3c8', '#4f8f8b', '#e0aa4c']);
  const seat = (x: number) =>
    line(`M${x} 560v-110`, '#e9e0d2', 5) +
    path(`M${x - 92} 456q92 -74 184 0Z`, parasol) +
    path(`M${x - 30} 456q30 -74 60 0Z`, mix(parasol, '#ffffff', 0.25)) +
    [-88, 20].map(offset => path(`M${x + offset} 566h68l22 -30h10l-26 42h-74Z`, '#fbf6ec')).join('');
  const ripples = draw(26, () => {
    const y = random.between(600, 740);
    return rect(random.between(180, 980), y, random.between(24, 90), 2.4, '#fff', 'opacity=".35" rx="1"');
  });
  // The house stands on 470 and the lawn, painted after it, starts at 460, so its foot is hidden.
  // The pool is a light shape with the water, a little smaller, on top, which leaves a rim. Each
  // of the three seats has its own chance of 0.8, so there may be none.
  return `${above.svg}${hills(random, horizon, [mix('#8fa58a', above.low, 0.5), mix('#6f8d68', above.low, 0.25)])}
    <defs>${fade('pool', '#63b9c2', '#2c8296')}</defs>
    ${draw(7, index => cypress(60 + index * 180 + random.between(-40, 40), 450, random.between(130, 230)))}
    ${house(random, random.between(380, 520), 470, 330, 170, scene.isNorthern ? 'north' : 'south')}
    ${rect(0, 460, WIDTH, 340, '#8fae6b')}${rect(0, 460, WIDTH, 340, '#5b7f4d', 'opacity=".35"')}
    ${draw(9, index => bush(random, index * 150, 480, random.between(46, 74), random.chance(0.4) ? '#e9dcd0' : undefined))}
    ${rect(0, 556, WIDTH, 244, '#e3d3ba')}
    ${path('M200 586H1000L1130 770H70Z', '#f6eee0')}${path('M214 598H986L1096 756H104Z', 'url(#pool)')}${ripples}
    ${[190, 600, 1010]
      .filter(() => random.chance(0.8))
      .map(seat)
      .join('')}
    ${random.chance(0.6) ? palm(random, random.pick([70, 1130]), 640, 340) : ''}`;
};

export const street = (scene: Scene) => {
  const { random } = scene;
  const palette = walls[styleOf(scene)];
  const light = random.pick(['#ffcf8a', '#fff1cf', '#f3b79a']);
  // Starts left of the picture, so the first house is cut off. With widths of 190 to 270 the loop
  // lays five to seven houses until one reaches the right edge.
  let x = -random.between(20, 120);
  const fronts: string[] = [];
  while (x < WIDTH) {
    const wide = random.between(190, 270);
    const wall = random.pick(palette);
    // Walls are 610 high, so wherever they start they end between 700 and 800, behind the pavement
    // that begins at 690.
    const top = random.between(90, 190);
    // Used in the north as well: the door and the awning take this colour there too, though the
    // windows go without shutters.
    const shutter = random.pick(shutters);
    const columns = random.whole(2, 3);
    const step = wide / columns;
    const start = x;
    fronts.push(
      rect(start, top, wide, 610, wall) +
        rect(start, top - 12, wide, 16, mix(wall, '#ffffff', 0.45)) +
        polygon(
          [
            [start, top - 12],
            [start + wide, top - 12],
            [start + wide - 26, top - 62],
            [start + 26, top - 62],
          ],
          random.pick(roofs[styleOf(scene)]),
        ) +
        draw(columns * 2, index =>
          pane(
            start + (index % columns) * step + step / 2 - 19,
            top + 52 + Math.floor(index / columns) * 158,
            38,
            84,
            {
              shutter: scene.isNorthern ? undefined : shutter,
              isLit: random.chance(0.3),
              hasBalcony: random.chance(0.3),
            },
          ),
        ) +
        rect(start, 520, wide, 12, mix(wall, '#3a2a30', 0.3)) +
        arch(start + wide * 0.12, 690, wide * 0.26, 138, shutter) +
        rect(start + wide * 0.48, 566, wide * 0.42, 92, '#f9dc9f') +
        path(`M${start + wide * 0.44} 546h${wide * 0.5}l8 30h${-wide * 0.5 - 16}Z`, shutter),
    );
    x += wide;
  }
  const lamp = (at: number) =>
    line(`M${at} 716V470`, '#2b2f36', 7) +
    circle(at, 452, 74, 'url(#lamp)') +
    path(`M${at - 13} 470h26l6 -36h-38Z`, '#ffe2a4');
  // The pavement goes over the feet of the houses, lamps and trees are painted on it, and `shade`,
  // clear at its top, darkens the lower half last. Lamps move by at most 60, so they stay at least
  // 260 apart.
  return `<defs>${fade('sky', '#86b2cb', light)}${glow('lamp', '#ffd995', 0.7)}${fade('shade', '#2a203000', '#2a203060')}</defs>
    ${rect(0, 0, WIDTH, 400, 'url(#sky)')}${fronts.join('')}
    ${rect(0, 690, WIDTH, 110, '#9c8a80')}${line(times(5, index => `M0 ${704 + index * 22}H1200`).join(''), '#7f6e66', 2)}
    ${[260, 660, 1040].map(at => lamp(at + random.between(-60, 60))).join('')}
    ${draw(5, () => pottedTree(random, random.between(40, 1160), 720, random.between(110, 170), random.pick(['#d0708a', '#f0b73c', '#f3e7da'])))}
    ${rect(0, 400, WIDTH, 400, 'url(#shade)')}`;
};
