/** The lobby's yard and the land through which the campaign leads. */
import { bends, land, lift } from '../chapter';
import { ink } from '../colours';
import { type Picture, picture } from '../picture';
import { circle, fade, freshId, rect } from '../shapes';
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

const lamp = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${light(0, -50, 130, '#ffc46a', 0.5)}<ellipse cx="0" cy="2" rx="18" ry="6" fill="${ink}" opacity=".3"/>${rect(-4, -78, 8, 80, 0, '#4a2f5a', `stroke="${ink}" stroke-width="3"`)}${form('M-15 -108 H15 L11 -78 H-11Z', '#fff6a8', '#ffab2e', `stroke="${ink}" stroke-width="4"`)}<path d="M-20 -106 L0 -124 L20 -106Z" fill="#d93a4a" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/></g>`;
const pond = (x: number, y: number, rx: number) => {
  const water = fade('#8fe0ff', '#3f7fe0');
  return `${water.def}<ellipse cx="${x}" cy="${y + 4}" rx="${rx + 8}" ry="${rx * 0.4 + 6}" fill="${ink}" opacity=".4"/><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.4}" fill="${water.fill}"/>${stroke(`M${x - rx * 0.5} ${y - 4} H${x - rx * 0.1} M${x + rx * 0.1} ${y + 10} H${x + rx * 0.45}`, '#fff', 4, 0.6)}`;
};

const flowers = (x: number, y: number, colour: string) =>
  [
    [-22, 0],
    [0, -9],
    [20, 3],
    [-6, 11],
  ]
    .map(([dx, dy]) => circle(x + dx!, y + dy!, 6, colour) + circle(x + dx!, y + dy!, 2.4, '#fff6c8'))
    .join('');

/** What all chapters have beside the way, clear of levels and realms. */
const things = [
  lamp(680, 70),
  pond(405, 290, 76),
  lamp(560, 660),
  pond(460, 960, 76),
  lamp(150, 1050),
  lamp(420, 1480),
  pond(520, 1680, 80),
  lamp(640, 2060),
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

/** Soft patches of grass, lighter and darker than the ground. */
const patches = Array.from({ length: 26 }, (_, i) => {
  const [x, y] = [((i * 0.7549) % 1) * land.width, ((i * 0.5698) % 1) * land.height];
  const [rx, ry] = [90 + ((i * 37) % 90), 34 + ((i * 13) % 30)];
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${i % 2 ? ink : '#fff'}" fill-opacity=".09"/>`;
});

/** What leaves the land at one edge comes in at the other. */
const around = (svg: string) =>
  [-lift, land.height - lift].map((y) => `<g transform="translate(0 ${y})">${svg}</g>`).join('');

/** What all chapters share, to be laid over a ground of any colour; they stand on top of each other without a seam. */
export function chapter(): Picture {
  const [way, id] = [road(), freshId()];
  const line = (colour: string, width: number, more = '') =>
    `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
  return picture(
    land.width,
    land.height,
    [
      around(patches.join('')),
      // the ground shines through the way, so its dark edge must not
      `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${land.width}" height="${land.height}">${rect(0, 0, land.width, land.height, 0, '#fff')}${around(line('#000', 86))}</mask>`,
      `<g mask="url(#${id})">${around(line(ink, 102, 'opacity=".5"'))}</g>`,
      `<g opacity=".52">${around(line('#e6dcff', 86) + line('#fff', 70))}</g>`,
      around(line('#fff', 8, 'stroke-dasharray="2 46" opacity=".5"')),
      around(things.join('')),
    ].join(''),
  );
}
