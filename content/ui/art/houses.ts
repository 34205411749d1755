/** The haunted houses of the campaign, each 180 wide and 220 high inside its box. */
import { ink } from '../colours';
import { type Picture, picture, put, sized } from '../picture';
import { circle, fade, outlined, rect } from '../shapes';
import { flat, form, seam, stroke } from './paint';

/**
 * draw gets the house itself, so that its parts take their colours from there, and returns them
 * from back to front. Each pair of colours runs from the first to the second.
 */
interface House {
  wall: [string, string];
  roof: [string, string];
  trim: string;
  draw(h: House): string[];
}

const lit = '#ffe27a';
/**
 * x and y are the middle: 90, 84, 24, 26 gives a window from x 78 to 102 and y 71 to 97. The upper
 * half is arched, the lower one straight.
 */
const round = (x: number, y: number, w: number, h: number) =>
  `<path d="M${x - w / 2} ${y + h / 2} V${y} Q${x - w / 2} ${y - h / 2} ${x} ${y - h / 2} Q${x + w / 2} ${y - h / 2} ${x + w / 2} ${y} V${y + h / 2}Z" fill="${lit}" stroke="${ink}" stroke-width="4"/><path d="M${x} ${y - h / 2} V${y + h / 2}" stroke="${ink}" stroke-width="3"/>`;
/**
 * Placed by the middle of its foot, not by its own middle. With 72, 196 and the usual size it
 * spans x 55 to 89, rises to y 146 and starts to curve at 166.
 */
const door = (x: number, foot: number, w = 34, h = 50) =>
  `<path d="M${x - w / 2} ${foot} V${foot - h * 0.6} Q${x - w / 2} ${foot - h} ${x} ${foot - h} Q${x + w / 2} ${foot - h} ${x + w / 2} ${foot - h * 0.6} V${foot}Z" fill="#6b3a3a" stroke="${ink}" stroke-width="4"/>${circle(x + w * 0.22, foot - h * 0.35, 3, lit)}`;
/**
 * x and y are the upper left corner here. The right 22 percent is darkened for shade: a wall from
 * 36 to 144 gets it from about 120 on.
 */
const walls = (x: number, y: number, w: number, h: number, [from, to]: [string, string]) =>
  form(`M${x} ${y} H${x + w} V${y + h} H${x}Z`, from, to) +
  rect(x + w * 0.78, y, w * 0.22, h, 0, ink, 'opacity=".16"');
/** A roof with turned-up eaves. */
const eaves = (
  x: number,
  y: number,
  half: number,
  high: number,
  [from, to]: [string, string],
  trim: string,
) =>
  form(
    `M${x - half} ${y - 8} Q${x - half * 0.62} ${y - 6} ${x - half * 0.34} ${y - high} H${x + half * 0.34} Q${x + half * 0.62} ${y - 6} ${x + half} ${y - 8} L${x + half * 0.86} ${y + 12} H${x - half * 0.86}Z`,
    from,
    to,
  ) +
  rect(x - half * 0.86, y + 5, half * 1.72, 8, 3, trim) +
  seam(
    `M${x - half * 0.2} ${y - high + 6} L${x - half * 0.4} ${y + 2} M${x + half * 0.2} ${y - high + 6} L${x + half * 0.4} ${y + 2} M${x} ${y - high + 6} V${y + 2}`,
    2.5,
  );
/**
 * y is the height of the eaves, and the roof hangs 12 lower to overlap the wall. 90, 112, 76, 84
 * puts the ridge at y 28 and the lower edge at 124.
 */
const gable = (x: number, y: number, half: number, high: number, [from, to]: [string, string]) =>
  form(
    `M${x - half} ${y} L${x} ${y - high} L${x + half} ${y} L${x + half - 8} ${y + 12} H${x - half + 8}Z`,
    from,
    to,
  ) +
  stroke(`M${x - half * 0.62} ${y - 2} L${x} ${y - high * 0.68} L${x + half * 0.62} ${y - 2}`, ink, 3, 0.3);
/**
 * Drawn around 0,0 and 64 wide, so 0.7 makes it about 45. The move stands before the scale, which
 * therefore leaves x and y as given.
 */
const bat = (x: number, y: number, k: number) =>
  `<path transform="translate(${x} ${y}) scale(${k})" d="M0 0 Q-4 -8 -8 0 Q-20 -14 -32 0 Q-24 0 -22 8 Q-14 2 -8 10 L0 16 L8 10 Q14 2 22 8 Q24 0 32 0 Q20 -14 8 0 Q4 -8 0 0Z" fill="${ink}"/>`;
/**
 * Everything but the thickness of the lines grows with r, so a very small one would fill up with
 * ink.
 */
const pumpkin = (x: number, y: number, r: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.8}" fill="#ff9a2e" stroke="${ink}" stroke-width="4"/><path d="M${x} ${y - r * 0.8} v${-r * 0.35}" stroke="#4f9a3a" stroke-width="5" stroke-linecap="round"/><path d="M${x - r * 0.5} ${y - r * 0.1} l${r * 0.2} ${-r * 0.3} l${r * 0.2} ${r * 0.3}Z M${x + r * 0.1} ${y - r * 0.1} l${r * 0.2} ${-r * 0.3} l${r * 0.2} ${r * 0.3}Z M${x - r * 0.4} ${y + r * 0.15} H${x + r * 0.4} Q${x} ${y + r * 0.6} ${x - r * 0.4} ${y + r * 0.15}Z" fill="${ink}"/>`;

/**
 * The keys become the names of the pictures. The ground is at about y 196, where onLand centres
 * the piece of land; a house that ends much higher would float.
 */
const houses: Record<string, House> = {
  // a crooked hut
  house_1: {
    wall: ['#d9b48a', '#a87a54'],
    roof: ['#9a7cf0', '#5a3fb8'],
    trim: '#e8d0ff',
    // The chimney is painted before the roof, whose slope then hides its lower end.
    draw: (h) => [
      rect(118, 40, 20, 50, 3, '#8a6a8f', `stroke="${ink}" stroke-width="4"`),
      walls(36, 108, 108, 88, h.wall),
      gable(90, 112, 76, 84, h.roof),
      round(90, 84, 24, 26),
      door(72, 196),
      round(118, 152, 28, 32),
      pumpkin(34, 190, 17),
    ],
  },
  // a shrine
  house_2: {
    wall: ['#fff0dc', '#d9b49a'],
    roof: ['#f2705a', '#a82a42'],
    trim: '#ffd65a',
    // Built from the ground up: the upper storey ends at y 86 and so covers the ridge of the lower
    // roof at 80, then gets its own roof.
    draw: (h) => [
      walls(42, 122, 96, 72, h.wall),
      eaves(90, 124, 84, 44, h.roof, h.trim),
      walls(62, 62, 56, 24, h.wall),
      eaves(90, 64, 58, 40, h.roof, h.trim),
      rect(48, 134, 9, 62, 0, h.roof[1]) + rect(123, 134, 9, 62, 0, h.roof[1]),
      door(90, 196, 42, 52),
    ],
  },
  // a tower with a clock
  house_3: {
    wall: ['#9fb0d8', '#5f6ea8'],
    roof: ['#4f6ad8', '#2a3688'],
    trim: '#d0dcff',
    // The lower annexe comes first, and the tower overlaps it by 10 units, from x 92 to 102, so no
    // gap shows between them.
    draw: (h) => [
      walls(92, 130, 62, 66, h.wall),
      gable(124, 132, 42, 38, h.roof),
      walls(40, 82, 62, 114, h.wall),
      gable(71, 86, 46, 80, h.roof),
      circle(71, 110, 17, '#fff6d0', `stroke="${ink}" stroke-width="4"`),
      seam('M71 110 V100 M71 110 H79', 3.5),
      door(71, 196),
      round(126, 166, 24, 28),
      bat(136, 62, 0.7),
    ],
  },
  // a mill that turns at night
  house_4: {
    wall: ['#e8c9a8', '#a87a5f'],
    roof: ['#57c48a', '#1f6a5a'],
    trim: '#d8ffe0',
    // One sail is written upright and turned by quarters about 90,92, then all four are tilted by
    // 20 degrees. The hub comes last, to cover the place where the arms meet.
    draw: (h) => [
      form('M56 196 L66 90 H114 L124 196Z', h.wall[0], h.wall[1]),
      gable(90, 94, 44, 46, h.roof),
      door(90, 196),
      round(90, 128, 22, 24),
      `<g transform="rotate(20 90 92)">${[0, 90, 180, 270].map((a) => `<g transform="rotate(${a} 90 92)"><path d="M90 92 V22" stroke="#7a4f34" stroke-width="6"/><path d="M92 30 H112 V74 H92Z" fill="#fff3dc" stroke="${ink}" stroke-width="3"/><path d="M92 44 H112 M92 60 H112 M102 30 V74" stroke="${ink}" stroke-width="2" opacity=".5"/></g>`).join('')}</g>`,
      circle(90, 92, 8, '#ffd65a', `stroke="${ink}" stroke-width="4"`),
    ],
  },
  // a mansion
  house_5: {
    wall: ['#c7a0e8', '#7a4fae'],
    roof: ['#5d4aa8', '#2b1f66'],
    trim: '#ffcf8a',
    // The roofs of the two wings reach in to x 84 and 96, behind the middle block from 62 to 118.
    // It has to come after them to hide these ends.
    draw: (h) => [
      walls(20, 118, 140, 78, h.wall),
      gable(46, 120, 38, 46, h.roof) + gable(134, 120, 38, 46, h.roof),
      walls(62, 74, 56, 122, h.wall),
      gable(90, 78, 42, 62, h.roof),
      round(90, 102, 24, 28),
      round(40, 150, 22, 26) + round(140, 150, 22, 26),
      door(90, 196, 40, 56),
      bat(44, 44, 0.7),
    ],
  },
  // a crypt
  house_6: {
    wall: ['#cfd4e8', '#7f86ac'],
    roof: ['#aab2d8', '#5f6692'],
    trim: '#eef0ff',
    // The door spans x 72 to 108 and comes after the columns, covering the inner edges of the two
    // beside it. It stands on the step, so its foot is at 190 and not at 196.
    draw: (h) => [
      walls(34, 108, 112, 84, h.wall),
      gable(90, 108, 74, 56, h.roof),
      ...[42, 66, 104, 128].map((x) => rect(x, 112, 11, 80, 3, h.trim, `stroke="${ink}" stroke-width="3"`)),
      rect(24, 188, 132, 12, 3, h.trim, `stroke="${ink}" stroke-width="4"`),
      door(90, 190, 36, 56),
      circle(90, 86, 10, lit, `stroke="${ink}" stroke-width="4"`),
      stroke('M90 50 V38', h.trim, 7) + circle(90, 30, 9, h.trim),
      flat('M20 200 Q26 178 36 200Z M146 200 Q156 176 164 200Z', '#4f9a5a'),
    ],
  },
  castle: {
    wall: ['#8f78d8', '#47348f'],
    roof: ['#ff7a8a', '#a8244f'],
    trim: '#ffd65a',
    // The keep stands at the back, the side towers before it, and the wall with its battlements
    // covers the feet of both. The flag reaches up to y 0, and only the shift in onLand leaves
    // room above it for the outline.
    draw: (h) => [
      walls(56, 78, 68, 118, h.wall),
      gable(90, 82, 48, 66, h.roof),
      walls(14, 110, 44, 86, h.wall) + gable(36, 112, 32, 52, h.roof),
      walls(122, 110, 44, 86, h.wall) + gable(144, 112, 32, 52, h.roof),
      form(
        'M50 132 H62 V124 H74 V132 H84 V124 H96 V132 H106 V124 H118 V132 H130 V196 H50Z',
        h.wall[0],
        h.wall[1],
      ),
      round(36, 146, 18, 24) + round(144, 146, 18, 24),
      round(90, 104, 22, 26),
      door(90, 196, 44, 54),
      stroke('M90 18 V2', ink, 4) + flat('M90 0 L112 7 L90 14Z', h.trim),
    ],
  },
};

/** A house on its piece of land. */
const onLand = (h: House, width: number): Picture => {
  const land = fade('#7fd08a', '#2f8a68');
  // The definition of the fade has to go into the picture along with the shape that uses it. Land
  // and house are outlined together, and the shift by 16 puts the land's middle at y 212.
  const svg = `<g transform="translate(0 16)">${outlined(`${land.def}<ellipse cx="90" cy="196" rx="86" ry="20" fill="${land.fill}"/>${h.draw(h).join('')}`, 4.5)}</g>`;
  // The shadow stays outside the outlined part, so it gets no line. It ends at y 240, within the
  // height of 250.
  const whole = picture(
    180,
    250,
    `<ellipse cx="90" cy="222" rx="86" ry="18" fill="${ink}" opacity=".3"/>${svg}`,
  );
  // Scaled with its proportions kept: a width of 90 gives a height of 125.
  return picture(width, (width * 250) / 180, put(whole, 0, 0, width));
};
export const houseIcons = (width: number): Record<string, Picture> =>
  Object.fromEntries(Object.entries(houses).map(([name, h]) => [name, onLand(h, width)]));

/** A flower on which two fight: open, or asleep as long as the way there is closed. */
export function lotus(open: boolean, size: number): Picture {
  // A light and a deep colour each for the petals behind and for those in front.
  const [far, near] = open
    ? [
        ['#ff9fd0', '#e0408f'],
        ['#ffd4ec', '#ff74b4'],
      ]
    : [
        ['#a08fe0', '#5f4cae'],
        ['#c9bcff', '#8a74d8'],
      ];
  const leaf = open ? ['#8fe07a', '#2f9a58'] : ['#7a6cc0', '#4c3f94'];
  // Turned and scaled about the foot of the petal at 50,66, so all of them meet there whatever
  // their size. At 0.9 the tip of an upright one drops from y 8 to 13.8.
  const petal = (angle: number, [from, to]: string[], k = 1) =>
    `<g transform="rotate(${angle} 50 66) translate(50 66) scale(${k}) translate(-50 -66)">${form('M50 66 Q28 44 50 8 Q72 44 50 66Z', from!, to!)}${seam('M50 66 Q28 44 50 8 Q72 44 50 66Z', 2)}</g>`;
  // The outer petals come before the inner ones and the upright one last of all, so it stands in
  // front. The oval then covers the point where they meet.
  const svg = [
    form('M4 70 Q50 44 96 70 Q92 96 50 96 Q8 96 4 70Z', leaf[0]!, leaf[1]!),
    ...[-74, 74, -48, 48].map((a) => petal(a, far, 0.9)),
    ...[-24, 24, 0].map((a) => petal(a, near, 0.86)),
    `<ellipse cx="50" cy="68" rx="17" ry="9" fill="${open ? '#ffe27a' : '#d8ccff'}" stroke="${ink}" stroke-width="2.5"/>`,
  ].join('');
  // Shrunk to 92 percent and moved by 4 and 3, so that the outline has room at the edges. The
  // outline is added outside the group and keeps its full width.
  return sized(size, outlined(`<g transform="translate(4 3) scale(.92)">${svg}</g>`, 3.6));
}

/** The way into a secret realm. */
export function portal(size: number, whirls = true): Picture {
  const [rim, deep] = [fade('#cfd4e8', '#7f86ac'), fade('#ff8ad0', '#5a2fd0')];
  const arm = (turn: number, colour: string) =>
    `<path transform="rotate(${turn} 50 50)" d="M50 50 Q58 26 80 34 Q70 36 66 46 Q62 58 50 50Z" fill="${colour}" opacity=".85"/>`;
  // Both fades must be defined here to be usable. The ten marks are turned by inserting a
  // transform into the text that stroke returns: this needs "<path " in it, and without that all
  // ten would lie on top of each other. Without whirls the gate shows only its deep colour.
  const svg = [
    rim.def,
    deep.def,
    circle(50, 50, 44, rim.fill),
    ...Array.from({ length: 10 }, (_, i) =>
      stroke(`M50 6 V15`, ink, 2.5, 0.5).replace('<path ', `<path transform="rotate(${i * 36} 50 50)" `),
    ),
    circle(50, 50, 34, ink),
    circle(50, 50, 31, deep.fill),
    ...(whirls ? [0, 72, 144, 216, 288].map((a, i) => arm(a, i % 2 ? '#ffd0f4' : '#b89aff')) : []),
    whirls ? circle(50, 50, 7, '#fff') : '',
  ].join('');
  return sized(size, outlined(svg, 3.4));
}

/** Light on the ground around the flower that comes next. */
export function halo(width: number, height: number): Picture {
  // The size is a share of the whole picture: at a width of 200, 0.84 gives a radius of 84.
  const oval = (size: number, more: string) =>
    `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${(width / 2) * size}" ry="${(height / 2) * size}" ${more}/>`;
  // The fills are translucent and add up, so the light grows towards the middle. The ink ring of 9
  // under the yellow one of 5 leaves a dark edge of 2 on both sides.
  return picture(
    width,
    height,
    [
      oval(0.98, 'fill="#ffe27a" opacity=".3"'),
      oval(0.84, 'fill="#ffe27a" opacity=".45"'),
      oval(0.72, `fill="none" stroke="${ink}" stroke-width="9"`),
      oval(0.72, 'fill="#fff6c8" fill-opacity=".55" stroke="#ffc93a" stroke-width="5"'),
    ].join(''),
  );
}
