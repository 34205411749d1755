/** What falls out of boxes and fighters, and the three gifts of the arena. */
import { run, tone } from '../paint';
import type { Piece } from '../skin';
import {
  ball,
  both,
  box,
  cut,
  hoop,
  join,
  lathe,
  limb,
  type Outline,
  plate,
  size,
  star,
  turn,
} from '../solid';
import { type Model, piecesOf, spinning, type Thing } from './thing';

/**
 * A hoop lies flat around the y axis; with an inner radius of 0 it is a full disc. The quarter
 * turn about x makes its flat sides look along z, as plates do. `half` is half of the thickness.
 */
const coinFace = (r: number, half: number): Piece['solid'] =>
  turn(hoop([0, r], [-half, half], 0.03), [90, 0, 0]);

/**
 * Points go round the shape in x and y, and the first is not repeated at the end. Left and right
 * are written out by hand, so a point moved on one side has to be moved on the other as well.
 */
const heart: Outline = [
  [0, -0.24],
  [0.2, -0.04],
  [0.24, 0.1],
  [0.13, 0.2],
  [0, 0.1],
  [-0.13, 0.2],
  [-0.24, 0.1],
  [-0.2, -0.04],
];
/** As on all coins of the game. */
const ghost: Outline = [
  [0, 0.2],
  [0.09, 0.18],
  [0.15, 0.11],
  [0.17, 0],
  [0.17, -0.18],
  [0.115, -0.13],
  [0.055, -0.19],
  [0, -0.13],
  [-0.055, -0.19],
  [-0.115, -0.13],
  [-0.17, -0.18],
  [-0.17, 0],
  [-0.15, 0.11],
  [-0.09, 0.18],
];
const drop: Outline = [
  [0, 0.28],
  [0.13, 0.04],
  [0.15, -0.1],
  [0.07, -0.2],
  [-0.07, -0.2],
  [-0.15, -0.1],
  [-0.13, 0.04],
];
const bolt: Outline = [
  [0.06, 0.28],
  [-0.16, -0.02],
  [-0.02, -0.02],
  [-0.08, -0.28],
  [0.16, 0.06],
  [0.02, 0.06],
];
const plus: Outline = [
  [0.08, 0.24],
  [0.08, 0.08],
  [0.24, 0.08],
  [0.24, -0.08],
  [0.08, -0.08],
  [0.08, -0.24],
  [-0.08, -0.24],
  [-0.08, -0.08],
  [-0.24, -0.08],
  [-0.24, 0.08],
  [-0.08, 0.08],
  [-0.08, 0.24],
];
/**
 * Serves as the worn weapon, the sign of the ATK rune and the red gift, so a change shows in all
 * three. As a rune it is scaled by 0.8: its tip at 0.36 comes to 0.288, just inside the stone's
 * radius of 0.3. A sign that reaches farther than 0.375 from the middle would stick out over the
 * edge.
 */
const sword: Outline = [
  [0.055, 0],
  [0.055, 0.26],
  [0, 0.36],
  [-0.055, 0.26],
  [-0.055, 0],
  [-0.16, 0],
  [-0.16, -0.07],
  [-0.04, -0.07],
  [-0.04, -0.26],
  [0.04, -0.26],
  [0.04, -0.07],
  [0.16, -0.07],
  [0.16, 0],
];

/**
 * The cuff and the sole of `Shoe` are placed by hand to fit: the cuff is centred at x -0.03 on the
 * upper edge, which runs from -0.1 to 0.04, and the sole's upper side at -0.165 meets the bottom
 * at -0.16. Move them along with these points.
 */
const boot: Outline = [
  [-0.1, 0.2],
  [0.04, 0.2],
  [0.05, 0],
  [0.2, -0.05],
  [0.24, -0.16],
  [-0.11, -0.16],
];

const piece = piecesOf(0.02);

/** A round stone with a sign on it, for runes. */
const rune = (sign: Outline, colour: string): Piece[] => [
  piece(coinFace(0.3, 0.05), run(tone(colour, 0.55), 0.2), 160),
  piece(size(plate(sign, 0.09, 0.015), 0.8), tone(colour, 1.25), 200, 0.5),
];

/** Worn pieces by the names of their places. The order is the game's own: the last one decides how all are shown. */
const worn = (trim: string): Record<string, Piece[]> => ({
  Weapon: [
    piece(plate(sword, 0.03, 0.01), ['#dfe9ff', '#ffffff'], 160),
    piece(
      join(
        0.02,
        box([0, -0.04, 0], [0.2, 0.045, 0.06], 0.03),
        limb([
          [0, -0.08, 0, 0.03],
          [0, -0.26, 0, 0.03],
        ]),
      ),
      trim,
      160,
    ),
  ],
  Shoe: [
    piece(plate(boot, 0.07, 0.045), run('#9a6a44', 0.3), 240),
    piece(box([-0.03, 0.2, 0], [0.14, 0.05, 0.13], 0.03), trim, 100),
    piece(box([0.06, -0.2, 0], [0.23, 0.035, 0.125], 0.03), '#5a3a2a', 100),
  ],
  Ring: [
    piece(turn(hoop([0.15, 0.21], [-0.04, 0.04], 0.02), [90, 0, 0]), '#ffd24a', 260),
    piece(ball([0, 0.24, 0], [0.09, 0.08, 0.08]), trim, 100, 0.5),
  ],
  Head: [
    piece(
      cut(
        ball([0, 0, 0], [0.27, 0.26, 0.27]),
        join(0, box([0, -0.3, 0], [1, 0.2, 1], 0), box([0, -0.1, 0.3], [0.14, 0.14, 0.2], 0.03)),
        0.02,
      ),
      run('#b9c4d6', 0.3),
      300,
    ),
    piece(box([0, 0.2, 0], [0.035, 0.1, 0.26], 0.03), trim, 120),
  ],
  Clothe: [
    piece(
      join(0.06, box([0, -0.02, 0], [0.19, 0.24, 0.1], 0.08), both(ball([0.23, 0.14, 0], [0.1, 0.09, 0.09]))),
      run(trim, 0.3),
      300,
    ),
    piece(box([0, -0.02, 0.09], [0.035, 0.2, 0.03], 0.02), '#ffe9a8', 80),
  ],
  Legs: [
    piece(
      join(
        0.04,
        box([0, 0.17, 0], [0.18, 0.07, 0.1], 0.04),
        both(
          limb([
            [0.1, 0.14, 0, 0.09],
            [0.12, -0.24, 0, 0.085],
          ]),
        ),
      ),
      run(trim, 0.35),
      300,
    ),
    piece(box([0, 0.22, 0], [0.19, 0.03, 0.11], 0.02), '#6b4030', 80),
  ],
  ATK: rune(sword, '#ff5a4a'),
  CRIT: rune(star(4, 0.3, 0.09), '#ffb52e'),
  DMG: rune(bolt, '#b07aff'),
  BLOODY: rune(drop, '#ff3a6a'),
  CURE: rune(plus, '#5ae07a'),
  HP: rune(heart, '#ff7aa8'),
});

/**
 * The place in this list makes the name: the first colour becomes `equip_1`, the fifth `equip_5`.
 * A colour put in between would rename all that follow it.
 */
const qualities = ['#9fc4d0', '#4fe04a', '#3f9aff', '#c05cff', '#ff7a2f'];

/**
 * Holds all twelve things of `worn` at the same place, where they would run into each other if
 * shown together. `Light` comes first and the others keep the order of `worn`. The tilt of -20
 * degrees leans their tops back, so that their faces look slightly upwards. Give the colour as six
 * hex digits, because two more are appended for its opacity: `90` is 144 of 255, a bit more than
 * half.
 */
const equipment = (colour: string): Model => ({
  children: {
    Light: {
      extras: {
        particles: [
          {
            sprite: 'glow',
            count: 1,
            life: 1.2,
            loop: true,
            at: [0, 0.4, 0],
            size: [1.3, 1.6, 1.3],
            colour: `${colour}90`,
            shine: true,
          },
          {
            sprite: 'spark',
            count: 5,
            life: 1,
            over: 1,
            loop: true,
            at: [0, 0.1, 0],
            radius: 0.5,
            way: [0, 1, 0],
            speed: 0.9,
            size: [0.1, 0.26, 0],
            colour,
            shine: true,
          },
        ],
      },
    },
    ...Object.fromEntries(
      Object.entries(worn(colour)).map(([name, pieces]): [string, Thing] => [
        name,
        { at: [0, 0.45, 0], turn: [-20, 0, 0], pieces },
      ]),
    ),
  },
});

/**
 * The motion turns the node called `Body`, so that name has to be the same in both places.
 * `extras` go to the outermost node, above the turning one, so particles given there do not turn
 * along.
 */
const floating = (pieces: readonly Piece[], seconds: number, extras?: Thing['extras']): Model => ({
  extras,
  motions: [spinning('Body', seconds)],
  children: { GameObject: { extras: { animated: true }, children: { Body: { at: [0, 0.45, 0], pieces } } } },
});

/**
 * Pairs of radius and height, from the lower tip to the flat top. The first and the last radius
 * are 0, which closes the stone at its axis.
 */
const diamond = lathe(
  [
    [0, -0.32],
    [0.28, 0.06],
    [0.17, 0.2],
    [0, 0.2],
  ],
  0.015,
);

/**
 * Doubles the sign in thickness as well as in width and height: a heart that reaches 0.24 to the
 * side comes to 0.48. The ring on the ground ends in the same colour with opacity `00`, so it
 * fades without changing its hue; this too needs a colour of six digits.
 */
const gift = (sign: Outline, colour: string): Model =>
  floating([piece(size(plate(sign, 0.05, 0.03), 2), [colour, tone(colour, 1.5)], 320, 0.4)], 2.4, {
    particles: [
      {
        sprite: 'ring',
        count: 2,
        life: 1.6,
        over: 1.6,
        loop: true,
        at: [0, 0.05, 0],
        face: 'ground',
        size: [0.6, 2.2],
        colour: [colour, `${colour}00`],
        shine: true,
      },
      {
        sprite: 'spark',
        count: 8,
        life: 1.2,
        over: 1.2,
        loop: true,
        radius: 0.7,
        ring: true,
        way: [0, 1, 0],
        speed: 1.1,
        size: [0, 0.3, 0],
        colour,
        shine: true,
      },
    ],
  });

/**
 * The coin is made of layers that go right through it, each thicker than the one it lies on: the
 * disc is 0.05 deep to either side, the ghost 0.08 and its eyes 0.13. So one set of solids shows
 * the same picture on both faces while the coin spins.
 */
export const drops: Record<string, Model> = {
  exp: {
    extras: { trail: { life: 0.3, width: 0.22, colour: '#7ad8ffb0', shine: true } },
    children: {
      Body: {
        at: [0, 0.2, 0],
        pieces: [piece(ball([0, 0, 0], 0.11), ['#4fa8ff', '#c9f4ff'], 80, 0.8)],
        extras: {
          particles: [
            {
              sprite: 'glow',
              count: 1,
              life: 0.8,
              loop: true,
              size: [0.5, 0.7, 0.5],
              colour: '#5ab8ffa0',
              shine: true,
            },
          ],
        },
      },
    },
  },
  coin: floating(
    [
      piece(coinFace(0.27, 0.05), '#ffc02e', 140),
      piece(turn(hoop([0.255, 0.32], [-0.07, 0.07], 0.02), [90, 0, 0]), ['#f09a1a', '#ffe27a'], 640),
      piece(plate(ghost, 0.08, 0.01), '#c9650c', 200),
      piece(both(ball([0.065, 0.03, 0], [0.045, 0.065, 0.13])), '#fff1a8', 240, 0.4),
    ],
    1.2,
  ),
  diamond: floating([piece(diamond, ['#3f8fff', '#b8f0ff'], 120, 0.4)], 1.6),
  ...Object.fromEntries(qualities.map((colour, i) => [`equip_${i + 1}`, equipment(colour)])),
  Buff_Yellow: gift(bolt, '#ffc92e'),
  Buff_Red: gift(sword, '#ff4a3a'),
  Buff_Green: gift(heart, '#4fe06a'),
};
