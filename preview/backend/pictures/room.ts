/*
 * Draws a bedroom as SVG text: wall, window, framed picture, floor, lamp, bed and sometimes a
 * plant. Colours and variants come from the scene's random source, which is asked in a fixed
 * order, so moving one pick can change what a given seed draws. The parts are joined in painting
 * order, later ones covering earlier ones, and the whole view may then be mirrored.
 */
import { bush } from './nature';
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
  rect,
  type Scene,
  times,
  WIDTH,
} from './svg';

const moods = [
  { wall: '#e8dccb', head: '#3f6f70', cover: '#b8603f', cushion: '#9fb3ba' },
  { wall: '#dfe3dc', head: '#7a5a44', cover: '#55746a', cushion: '#d9b98a' },
  { wall: '#efe0d0', head: '#86505a', cover: '#d8a552', cushion: '#c98d86' },
  { wall: '#dfd8e0', head: '#46507a', cover: '#8a94b8', cushion: '#e3c9a6' },
  { wall: '#e6e2d2', head: '#a8794e', cover: '#f0e6d6', cushion: '#6f8d86' },
];

/** What the window shows: water, rooftops or trees. The inner picture cuts off what reaches beyond the panes. */
const outlook = ({ random }: Scene) => {
  const [width, height] = [270, 380];
  const views = [
    () => rect(0, 210, width, 170, '#4f92a3') + path('M0 212q80 -46 150 -6q50 -20 120 6Z', '#7f9f86'),
    () =>
      draw(7, index => {
        // Wall tops step through 236, 210 and 184, then start again; seven houses of 40 make 280,
        // enough to fill the width of 270.
        const top = 236 - (index % 3) * 26;
        const wall = ['#dba283', '#e3c795', '#cf9a86'][index % 3]!;
        return (
          rect(index * 40, top, 40, 200, wall) +
          path(`M${index * 40 - 3} ${top + 2}h46l-9 -16h-28Z`, '#a9523c')
        );
      }),
    () => bush(random, 70, 330, 110) + bush(random, 210, 340, 120, '#f0d9d0'),
  ];
  const seen = rect(0, 0, width, height, 'url(#air)') + random.pick(views)();
  return `<svg x="96" y="110" width="${width}" height="${height}">${seen}</svg>`;
};

export const room = (scene: Scene) => {
  const { random } = scene;
  const { wall, head, cover, cushion } = random.pick(moods);
  const floor = random.pick(['#b98a62', '#a97c5a', '#c9a27c']);
  const bedX = 560;
  // x is the outer edge and side, 1 or -1, the direction in which the cloth hangs: 48 with 1
  // reaches to 136, 418 with -1 back to 330.
  const curtain = (x: number, side: number) =>
    path(`M${x} 82h${side * 88}q${-side * 26} 260 ${-side * 6} 470h${-side * 82}Z`, '#fbf5ec') +
    line(
      times(4, index => `M${x + side * (14 + index * 17)} 86q${-side * 8} 240 ${-side * 2} 464`).join(''),
      '#e6d9c8',
      2.5,
    );
  // The frame is 12 larger than the outlook on each side and must come before it; bars, rail and
  // curtains go on top.
  const window =
    rect(84, 98, 294, 404, '#fbf8f1') +
    outlook(scene) +
    line('M231 110V490M96 230H366', '#fbf8f1', 10) +
    line('M40 80H430', '#5f4334', 8) +
    curtain(48, 1) +
    curtain(418, -1);
  // All three candidates are built before one is picked, unlike the views in outlook, so bush runs
  // here every time. Nothing clips them: their coordinates have to stay within the inner mount,
  // 714 to 906 across and 128 to 266 down.
  const picture = random.pick([
    circle(800, 190, 26, '#e0a04a') + path('M716 250q60 -46 110 -14q30 -20 78 -4v28H716Z', '#7f9f86'),
    path('M740 250V176h36v74M790 250v-104h40v104M846 250v-58h40v58', head),
    bush(random, 810, 215, 46, '#d0708a'),
  ]);
  // Built from back to front: headboard, mattress, white pillows, cushions, then the blanket,
  // which hides the mattress from about 548 down. Five seams, 94 apart, split the headboard's 560
  // into six nearly equal panels.
  const bed =
    rect(bedX, 330, 560, 190, head, 'rx="22"') +
    line(times(5, index => `M${bedX + 94 * (index + 1)} 336v120`).join(''), mix(head, '#101820', 0.22), 3) +
    rect(bedX - 24, 470, 608, 100, '#fdfaf4', 'rx="20"') +
    [bedX + 34, bedX + 310]
      .map(x => path(`M${x} 396q108 -26 216 0q14 46 0 92q-108 14 -216 0q-12 -46 0 -92`, '#ffffff'))
      .join('') +
    [bedX + 92, bedX + 300]
      .map(x => path(`M${x} 424q82 -20 164 0q10 34 0 70q-82 10 -164 0q-9 -35 0 -70`, cushion))
      .join('') +
    path(`M${bedX + 212} 448q64 -14 128 0q8 26 0 50q-64 8 -128 0q-7 -25 0 -50`, cover) +
    path(`M${bedX - 30} 548q300 -26 620 0v122H${bedX - 30}Z`, cover) +
    path(`M${bedX - 30} 548q300 -26 620 0v18q-320 -26 -620 0Z`, mix(cover, '#ffffff', 0.3)) +
    [bedX, bedX + 540].map(x => rect(x, 668, 18, 34, '#4f382c')).join('');
  const lampX = 490;
  // The lamp's foot is centred at 494 with a radius of 18, so it ends at 512, just where the table
  // top begins.
  const lamp =
    rect(lampX - 46, 520, 92, 110, '#8a6248') +
    rect(lampX - 54, 512, 108, 12, '#9c7254') +
    line(`M${lampX - 38} 630v44M${lampX + 38} 630v44`, '#5f4334', 7) +
    circle(lampX, 420, 190, 'url(#lamp)') +
    path(`M${lampX - 38} 448h76l-16 -62h-44Z`, '#fff0cf') +
    ellipse(lampX, 494, 20, 18, cover);
  // The bed follows the lamp because they overlap: the table top reaches 544, the blanket starts
  // at 530. In the plant, the distance from leaf 4 sets the height: the middle tip is at 480, the
  // outer two at 608.
  const view =
    rect(0, 0, WIDTH, HEIGHT, wall) +
    path('M470 60L900 0H1200V330L560 640Z', '#fff', 'opacity=".2"') +
    window +
    rect(704, 118, 212, 158, '#5f4334') +
    rect(714, 128, 192, 138, '#f6efe2') +
    picture +
    rect(0, 600, WIDTH, 200, floor) +
    line(times(5, index => `M0 ${636 + index * 38}H1200`).join(''), mix(floor, '#3a2418', 0.25), 2) +
    path('M120 640H420L330 800H-60Z', '#fff', 'opacity=".2"') +
    lamp +
    bed +
    (random.chance(0.6)
      ? draw(9, index =>
          path(
            `M400 660Q${330 + index * 18} ${500 + Math.abs(index - 4) * 14} ${300 + index * 25} ${480 + Math.abs(index - 4) * 32}Q${360 + index * 12} ${560} 408 660Z`,
            index % 2 ? '#3f6045' : '#567a4c',
          ),
        ) + path('M366 650h76l-12 84h-52Z', '#d9cbb8')
      : '');
  // These ids are what outlook and the lamp name in their url(#…) fills, so both sides must change
  // together.
  const defs = `<defs>${fade('air', '#8fbdd2', '#f0e2cc')}${glow('lamp', '#ffd690', 0.6)}</defs>`;
  return defs + eitherWay(random, view);
};
