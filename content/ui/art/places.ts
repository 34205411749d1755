/** The lobby's yard and the land through which the campaign leads. */
import { bends, land, lift } from '../chapter';
import { ink } from '../colours';
import { type Picture, picture } from '../picture';
import { circle, fade, rect } from '../shapes';
import { form, stroke } from './paint';
import { beams, grave, height, hill, light, sky, tower, width } from './scenery';

/** A fence post with its rail, drawn as one dark shape. */
const fence = (from: number, to: number, y: number, colour: string) =>
  [
    ...Array.from({ length: Math.floor((to - from) / 34) }, (_, i) => {
      const x = from + i * 34;
      return `<path d="M${x} ${y} V${y - 58} L${x + 7} ${y - 72} L${x + 14} ${y - 58} V${y}Z" fill="${colour}"/>`;
    }),
    rect(from - 6, y - 46, to - from, 8, 0, colour),
    rect(from - 6, y - 20, to - from, 8, 0, colour),
  ].join('');

/** Where the hero stands: light behind him, the town at both sides, calm ground for the board below. */
export const yard = (): Picture =>
  picture(
    width,
    height,
    [
      sky('#32278c', '#5f49cc', '#9a78ea', '#c79af2', '#6f55c4'),
      beams(375, 430, 18, 0.05),
      light(375, 430, 420, '#fff0c4', 0.8),
      circle(375, 400, 168, '#fff3cf', 'opacity=".9"'),
      hill('V640 Q180 560 360 620 Q560 680 750 590', '#7f63d4'),
      // words stand before their windows
      tower(96, 690, 270, '#5f47ba', '#4a359c', '#9c86de'),
      tower(676, 680, 300, '#5f47ba', '#4a359c', '#9c86de'),
      hill('V720 Q200 660 400 700 Q600 730 750 680', '#5a42b2'),
      fence(10, 270, 742, '#42309a') + fence(500, 760, 738, '#42309a'),
      grave(60, 756, 46, '#42309a') + grave(706, 752, 52, '#42309a'),
      hill('V770 Q190 740 375 752 Q580 766 750 744', '#48359c'),
      hill('V900 Q240 860 440 884 Q620 900 750 872', '#3d2c8a'),
      hill('V1180 Q240 1140 440 1164 Q620 1180 750 1152', '#35267c'),
    ].join(''),
  );

/** Behind the campaign's land. */
export const night = (): Picture =>
  picture(
    width,
    height,
    [sky('#35298c', '#4b3aa6', '#5a45b8'), light(375, 500, 600, '#a88af0', 0.4)].join(''),
  );

/** A smooth line through all bends that runs out at both ends. */
function road(): string {
  const points = [-1, ...bends.keys(), bends.length].map((i): [number, number] => [
    bends[(i + bends.length) % bends.length]!,
    land.height * (1 - (i + 0.5) / bends.length) + 40,
  ]);
  const [first, ...rest] = points;
  let before = first!;
  return `M${first!.join(' ')}${rest
    .map((point) => {
      const half = (before[1] + point[1]) / 2;
      const curve = `C${before[0]} ${half} ${point[0]} ${half} ${point.join(' ')}`;
      before = point;
      return curve;
    })
    .join(' ')}`;
}

/** Light and dark of a crown, and the same for its side in the shadow. */
const crowns = {
  dusk: ['#8f78ee', '#4a3ca8', '#6a55cc', '#382c86'],
  teal: ['#5fe0c0', '#1f7a92', '#3cb0a8', '#1f5f86'],
  plum: ['#ff9ad0', '#8f3a9c', '#d96abc', '#6f2f8c'],
} as const;

const tree = (x: number, y: number, k: number, kind: keyof typeof crowns = 'dusk') => {
  const [top, low, sideTop, sideLow] = crowns[kind];
  const [crown, side] = [fade(top, low), fade(sideTop, sideLow)];
  return `<g transform="translate(${x} ${y}) scale(${k})">${crown.def}${side.def}<ellipse cx="0" cy="2" rx="40" ry="10" fill="${ink}" opacity=".3"/><path d="M-7 0 L-4 -34 H4 L7 0Z" fill="#4a2f5a" stroke="${ink}" stroke-width="4"/><path d="M0 -128 L30 -76 H18 L40 -36 H-40 L-18 -76 H-30Z" fill="${crown.fill}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/><path d="M0 -122 L24 -78 H10 L30 -40 H0Z" fill="${side.fill}" opacity=".6"/></g>`;
};
const stone = (x: number, y: number, k: number) =>
  `<g transform="translate(${x} ${y}) scale(${k})"><ellipse cx="0" cy="2" rx="34" ry="9" fill="${ink}" opacity=".3"/>${form('M-22 0 V-40 Q-22 -64 0 -64 Q22 -64 22 -40 V0Z', '#cfd4f0', '#7f84b8', `stroke="${ink}" stroke-width="5"`)}${stroke('M-9 -40 H9 M-9 -28 H9', '#5a5c90', 4)}</g>`;
const mushroom = (x: number, y: number, k: number) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${form('M-8 0 L-6 -20 H6 L8 0Z', '#fff3dc', '#d9b8a0', `stroke="${ink}" stroke-width="4"`)}${form('M-26 -18 Q-24 -44 0 -44 Q24 -44 26 -18Z', '#ff9ac8', '#d93a7a', `stroke="${ink}" stroke-width="4"`)}<circle cx="-8" cy="-30" r="4" fill="#fff"/><circle cx="9" cy="-28" r="5" fill="#fff"/></g>`;
const lamp = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${light(0, -50, 130, '#ffc46a', 0.5)}<ellipse cx="0" cy="2" rx="18" ry="6" fill="${ink}" opacity=".3"/>${rect(-4, -78, 8, 80, 0, '#4a2f5a', `stroke="${ink}" stroke-width="3"`)}${form('M-15 -108 H15 L11 -78 H-11Z', '#fff6a8', '#ffab2e', `stroke="${ink}" stroke-width="4"`)}<path d="M-20 -106 L0 -124 L20 -106Z" fill="#d93a4a" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/></g>`;
const pond = (x: number, y: number, rx: number) => {
  const water = fade('#8fe0ff', '#3f7fe0');
  return `${water.def}<ellipse cx="${x}" cy="${y + 4}" rx="${rx + 8}" ry="${rx * 0.4 + 6}" fill="#35277c"/><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.4}" fill="${water.fill}"/>${stroke(`M${x - rx * 0.5} ${y - 4} H${x - rx * 0.1} M${x + rx * 0.1} ${y + 10} H${x + rx * 0.45}`, '#fff', 4, 0.6)}`;
};

const pumpkin = (x: number, y: number, k: number) =>
  `<g transform="translate(${x} ${y}) scale(${k})"><ellipse cx="0" cy="2" rx="34" ry="9" fill="${ink}" opacity=".3"/>${form('M-30 -18 Q-30 -44 0 -42 Q30 -44 30 -18 Q28 2 0 2 Q-28 2 -30 -18Z', '#ffb04a', '#e0602a', `stroke="${ink}" stroke-width="5"`)}${stroke('M0 -42 Q4 -54 12 -54', '#3f9c5a', 7)}<path d="M-16 -24 L-8 -30 L-4 -20Z M16 -24 L8 -30 L4 -20Z M-14 -14 Q0 -2 14 -14 Q0 -8 -14 -14Z" fill="#5a2438"/></g>`;
const flowers = (x: number, y: number, colour: string) =>
  [
    [-22, 0],
    [0, -9],
    [20, 3],
    [-6, 11],
  ]
    .map(([dx, dy]) => circle(x + dx!, y + dy!, 6, colour) + circle(x + dx!, y + dy!, 2.4, '#fff6c8'))
    .join('');

/** What stands beside the way, from back to front, clear of levels and realms. */
const things = [
  tree(40, 150, 0.8),
  tree(385, 195, 0.72, 'teal'),
  lamp(680, 70),
  pond(405, 290, 76),
  pumpkin(690, 330, 0.8),
  tree(700, 500, 1),
  tree(610, 560, 0.7, 'plum'),
  mushroom(300, 470, 0.9),
  lamp(560, 660),
  tree(30, 830, 0.9, 'teal'),
  stone(440, 790, 0.8),
  mushroom(712, 900, 1),
  pond(460, 960, 76),
  tree(700, 1130, 0.9),
  lamp(150, 1050),
  pumpkin(520, 1180, 0.8),
  tree(44, 1480, 0.95, 'plum'),
  mushroom(430, 1290, 0.9),
  lamp(420, 1480),
  tree(690, 1700, 1),
  tree(630, 1790, 0.7, 'teal'),
  pond(520, 1680, 80),
  pumpkin(560, 1990, 0.9),
  tree(32, 1990, 0.8, 'plum'),
  mushroom(380, 1990, 0.9),
  lamp(640, 2060),
  tree(90, 2180, 0.8),
  stone(200, 2200, 0.8),
  tree(690, 2200, 0.9, 'teal'),
  flowers(330, 360, '#ffb0dc'),
  flowers(560, 760, '#9fe8ff'),
  flowers(250, 640, '#ffe07a'),
  flowers(620, 1000, '#ffb0dc'),
  flowers(330, 1400, '#9fe8ff'),
  flowers(90, 1260, '#ffe07a'),
  flowers(560, 1560, '#ffb0dc'),
  flowers(280, 1960, '#9fe8ff'),
  flowers(520, 2130, '#ffe07a'),
];

/** Soft patches of grass. */
const patches = Array.from({ length: 26 }, (_, i) => {
  const [x, y] = [((i * 0.7549) % 1) * land.width, ((i * 0.5698) % 1) * land.height];
  const [rx, ry] = [90 + ((i * 37) % 90), 34 + ((i * 13) % 30)];
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${['#6a55cc', '#3f6fae', '#47349c'][i % 3]}" fill-opacity=".5"/>`;
});

/** What leaves the land at one edge comes in at the other. */
const around = (svg: string) =>
  [-lift, land.height - lift].map((y) => `<g transform="translate(0 ${y})">${svg}</g>`).join('');

/** One chapter; any number of them stand on top of each other without a seam. */
export function chapter(): Picture {
  const way = road();
  const line = (colour: string, width: number, more = '') =>
    around(
      `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`,
    );
  return picture(
    land.width,
    land.height,
    [
      rect(0, 0, land.width, land.height, 0, '#5341ae'),
      around(patches.join('')),
      line('#2f2272', 104, 'opacity=".5"'),
      line('#3a2b86', 100),
      line('#a58fe8', 86),
      line('#bfaaf6', 70),
      line('#d6c6ff', 8, 'stroke-dasharray="2 46" opacity=".7"'),
      around(things.join('')),
    ].join(''),
  );
}
