/** What cannot be moved in the haunted house: walls, pillars, coffins, beds and shelves. */
import { run, tone } from '../../model/paint';
import type { Piece } from '../../model/skin';
import { ball, both, box, cut, hoop, join, lathe, limb, move, plate, turn } from '../../model/solid';
import { flat, type Sheet } from './flat';
import {
  beam,
  gold,
  lantern,
  piece,
  plaster,
  red,
  roof,
  stone,
  stoneRun,
  type Thing,
  tile,
  wood,
} from './thing';

/**
 * Only the beam on top of a wall follows this number: its middle lies 0.12 lower and its half
 * height is 0.16, so it spans 2.42 to 2.74. The plaster ends at a fixed 2.45 and the posts at
 * 2.58. Above about 2.73 a gap would open between plaster and beam, so a higher wall needs those
 * numbers raised too.
 */
export const wallHeight = 2.7;
/**
 * Half the depth of the plaster, which makes a wall 0.48 deep, and also the half depth of its
 * block. The other parts add to it so that they stand out in steps: posts 0.28, foot 0.29, top
 * beam 0.34. The posts therefore end behind the foot and the beam instead of sharing a face with
 * them.
 */
const thick = 0.24;
const dark = '#5a3a5f';

/** They divide a wall's plaster, at even distances of about 2.2 units. */
function postsOf(long: number): Piece[] {
  // Rounds to the nearest whole number of fields, so their width only comes close to 2.2. A wall
  // of 6 units gives 2.73, hence 3 fields of 2 units. A wall of 3 gives 1.36, hence a single field
  // and no post, and the lower limit keeps very short walls at one field as well.
  const fields = Math.max(1, Math.round(long / 2.2));
  // Posts stand only between fields, one fewer than there are fields, so the ends of the wall stay
  // free for whatever joins it. With 6 units and 3 fields the posts land at (1/3 - 0.5) * 6 = -1
  // and at 1. Their height, 0.66 to 2.58, runs into both the foot and the top beam, which hide
  // their ends.
  return Array.from({ length: fields - 1 }, (_, i) =>
    piece(
      box([((i + 1) / fields - 0.5) * long, 1.62, 0], [0.1, 0.96, thick + 0.04], 0.02),
      [tone(red, 0.35), tone(red, 0.55)],
      24,
      0.06,
    ),
  );
}

/** A straight piece of wall along x, `long` units from end to end. */
export const wall = (long: number): Thing => ({
  block: [long / 2, thick],
  pieces: [
    piece(box([0, 0.35, 0], [long / 2, 0.36, thick + 0.05], 0.04), [tone(dark, 0.6), dark], 24, 0.14),
    piece(
      box([0, 1.5, 0], [long / 2, 0.95, thick], 0.03),
      [tone(plaster, 0.45), tone(plaster, 0.8)],
      24,
      0.14,
    ),
    piece(box([0, wallHeight - 0.12, 0], [long / 2, 0.16, thick + 0.1], 0.05), run(dark, 0.3), 24, 0.14),
    ...postsOf(long),
  ],
});

/** An upright disc or ring. */
const moon = (inner: number, outer: number, half: number) =>
  move(turn(hoop([inner, outer], [-half, half]), [90, 0, 0]), [0, 4.2, 0]);

/**
 * Builds the hanging picture that `scroll` and `painting` share; the colour paints only the round
 * shape in its upper half. The paper spans y 0.8 to 2.3 and the rods at 0.78 and 2.32 cover its
 * edges. Each rod is modelled from the middle outwards and mirrored by `both`. The painted shapes
 * are flattened balls whose fronts reach z 0.12 while the paper's front is at 0.08, so they stand
 * out by 0.04; with less depth they would sink into the paper.
 */
const scroll = (colour: string) => [
  piece(box([0, 1.55, 0.02], [0.4, 0.75, 0.06], 0.01), ['#e8d4b0', '#fff3d8'], 20, 0.05),
  piece(
    join(
      0,
      both(beam([0, 2.32, 0.03], [0.48, 2.32, 0.03], 0.05)),
      both(beam([0, 0.78, 0.03], [0.48, 0.78, 0.03], 0.05)),
    ),
    wood,
    50,
    0.04,
  ),
  piece(ball([0.08, 1.85, 0.06], [0.19, 0.19, 0.06]), colour, 40, 0.04),
  piece(
    join(0.05, ball([-0.12, 1.05, 0.06], [0.24, 0.3, 0.06]), ball([0.16, 1, 0.06], [0.2, 0.18, 0.06])),
    ['#3a6a7a', '#8ab8b0'],
    60,
    0.04,
  ),
];

/** Lies in the middle of a room, half as wide and half as deep as said. */
export function rug(colour: string, wide: number, deep: number): Thing {
  // Takes half sizes and lists the corners around the edge, as `flat` needs: it fans triangles out
  // from the first corner, here 0-1-2 and 0-2-3. This direction makes the triangles face up, in
  // line with the upward normals that `flat` writes; the reverse order would make them face the
  // floor.
  const sheet = (paint: string, x: number, z: number): Sheet => [
    paint,
    [
      [-x, -z],
      [-x, z],
      [x, z],
      [x, -z],
    ],
  ];
  // A square standing on its corner, with each tip `size` away from the middle. Its corners run in
  // the same direction as those of `sheet`, for the same reason.
  const star = (paint: string, size: number): Sheet => [
    paint,
    [
      [-size, 0],
      [0, size],
      [size, 0],
      [0, -size],
    ],
  ];
  // The stars follow the shorter side, so they keep their shape on a long rug. With halves of 2
  // and 1.5 the larger star reaches 0.84 and stays within the inner field's 0.9. Below a half of
  // about 1.36 its tips pass the edge of that field, and at 0.6 the field itself has no width
  // left.
  const least = Math.min(wide, deep);
  // The order decides what is seen, because `flat` lifts each sheet 0.008 above the one before,
  // from 0.02 up to 0.052 for the last. Each smaller sheet leaves a rim of the one below: 0.16 of
  // gold, then 0.44 of the darker colour. The gold star likewise shows only as an outline around
  // the smaller one.
  return flat([
    sheet(tone(gold, 0.72), wide, deep),
    sheet(tone(colour, 0.45), wide - 0.16, deep - 0.16),
    sheet(tone(colour, 0.75), wide - 0.6, deep - 0.6),
    star(tone(gold, 0.72), least * 0.56),
    star(tone(colour, 0.5), least * 0.46),
  ]);
}

/**
 * Some numbers hang together. The screen's panels and frames repeat the same turn and move, so
 * change both. The shelf's `(i + row) % 4` gives every colour its own place in a row and shifts it
 * by one in the next. The altar's middle tablet adds 0.12 to both its middle and its half height,
 * so it grows upwards while its foot stays at 1. The drum is built around the origin, where its
 * barrel can be turned, and all its parts are lifted by 0.95 at the end.
 */
export const house = {
  /** Stands at both sides of a doorway. */
  doorpost: {
    block: 0.35,
    pieces: [
      piece(box([0, 1.45, 0], [0.2, 1.5, 0.34], 0.05), run(red, 0.4), 36, 0.08),
      piece(box([0, 0.16, 0], [0.28, 0.18, 0.42], 0.05), stoneRun, 30, 0.08),
      piece(box([0, 3.02, 0], [0.27, 0.12, 0.42], 0.06), [tone(red, 0.6), tone(red, 0.85)], 30, 0.07),
      piece(box([0, 2.87, 0], [0.23, 0.035, 0.375], 0.02), gold, 20, 0.05, 0.15),
    ],
  },
  column: {
    block: 0.55,
    pieces: [
      piece(
        lathe(
          [
            [0, 0],
            [0.58, 0],
            [0.52, 0.3],
            [0, 0.3],
          ],
          0.04,
        ),
        stoneRun,
        70,
        0.08,
      ),
      piece(
        lathe(
          [
            [0, 0.3],
            [0.38, 0.3],
            [0.34, 3.35],
            [0.42, 3.65],
            [0.62, 3.85],
            [0.62, 3.98],
            [0, 3.98],
          ],
          0.03,
        ),
        [tone(red, 0.6), tone(red, 0.95)],
        230,
        0.09,
      ),
      piece(hoop([0.2, 0.4], [3.24, 3.32], 0.02), gold, 90, 0.05, 0.15),
    ],
  },
  coffin: {
    block: [0.85, 1.65],
    pieces: [
      piece(
        join(0, ...[-0.9, 0.9].map((z) => box([0, 0.14, z], [0.85, 0.15, 0.16], 0.04))),
        run(wood, 0.35),
        60,
        0.08,
      ),
      piece(
        {
          lo: [-0.85, 0.25, -1.7],
          hi: [0.85, 1.4, 1.7],
          // The box is made anew for each point, since its half width and half height depend on z.
          // At z 1.6 they are 0.748 and 0.576, at z -1.6 only 0.492 and 0.384, so the coffin
          // tapers towards negative z. The changing size adds up to 0.1 to how fast the value
          // grows along z, and the factor 0.9 brings that back to about 1. A stronger taper needs
          // a smaller factor.
          d: (x, y, z) => box([0, 0.8, 0], [0.62 + z * 0.08, 0.48 + z * 0.06, 1.6], 0.1).d(x, y, z) * 0.9,
        },
        ['#4a2038', '#b0485a'],
        130,
        0.1,
      ),
      piece(
        join(
          0,
          both(box([0.72, 0.85, 1.2], [0.03, 0.18, 0.18], 0.02)),
          both(box([0.62, 0.75, -1.1], [0.03, 0.16, 0.16], 0.02)),
          box([0, 0.95, 1.62], [0.3, 0.24, 0.04], 0.02),
        ),
        gold,
        120,
        0.05,
        0.2,
      ),
      piece(box([0, 1.28, 0.4], [0.16, 0.12, 0.62], 0.02), '#ffe27a', 24, 0.06, 0.3),
    ],
  },
  shelf: {
    block: [1.3, 0.4],
    pieces: [
      piece(
        join(
          0,
          both(box([1.25, 1.25, 0], [0.07, 1.25, 0.34], 0.02)),
          ...[0.15, 0.9, 1.65, 2.4].map((y) => box([0, y, 0], [1.25, 0.06, 0.34], 0.02)),
          box([0, 1.25, -0.3], [1.25, 1.2, 0.04], 0.01),
        ),
        run(wood, 0.4),
        200,
        0.06,
      ),
      ...['#c7445a', '#3f7ac8', '#d8a43a', '#4fae8a'].map((colour, i) =>
        piece(
          join(
            0,
            ...[0, 1, 2].map((row) =>
              box(
                [-0.85 + ((i + row) % 4) * 0.56, 0.45 + row * 0.75, 0.02],
                [0.2, 0.22 - ((i + row) % 3) * 0.03, 0.2],
                0.03,
              ),
            ),
          ),
          run(colour, 0.3),
          80,
          0.05,
        ),
      ),
    ],
  },
  bed: {
    block: [1.2, 1.7],
    pieces: [
      piece(
        join(
          0,
          box([0, 0.35, 0], [1.15, 0.28, 1.6], 0.05),
          ...[-1.1, 1.1].flatMap((x) => [-1.55, 1.55].map((z) => beam([x, 0, z], [x, 2.3, z], 0.08))),
          both(box([1.1, 2.3, 0], [0.07, 0.08, 1.6], 0.03)),
          box([0, 2.3, -1.55], [1.1, 0.08, 0.07], 0.03),
          box([0, 2.3, 1.55], [1.1, 0.08, 0.07], 0.03),
          box([0, 1, -1.55], [1.1, 0.5, 0.05], 0.03),
        ),
        run('#8f3a4a', 0.4),
        420,
        0.08,
      ),
      piece(box([0, 0.74, 0.2], [1, 0.15, 1.25], 0.12), ['#5a4ab8', '#a89aff'], 60, 0.08),
      piece(box([0, 0.85, -1.1], [0.6, 0.14, 0.24], 0.12), '#fff0e0', 50, 0.07),
    ],
  },
  screen: {
    block: [1.5, 0.3],
    pieces: [
      ...[-1, 0, 1].map((i) =>
        piece(
          move(turn(box([0, 1.05, 0], [0.46, 0.86, 0.03], 0.01), [0, i ? 18 * i : -18, 0]), [
            i,
            0,
            Math.abs(i) * 0.15,
          ]),
          ['#c8a0d8', '#ffe8d0'],
          20,
          0.06,
          0.2,
        ),
      ),
      piece(
        join(
          0,
          ...[-1, 0, 1].map((i) =>
            move(
              turn(
                cut(box([0, 1.05, 0], [0.52, 1.02, 0.05], 0.02), box([0, 1.05, 0], [0.44, 0.84, 0.2], 0.02)),
                [0, i ? 18 * i : -18, 0],
              ),
              [i, 0, Math.abs(i) * 0.15],
            ),
          ),
        ),
        run(wood, 0.3),
        260,
        0.05,
      ),
    ],
  },
  stove: {
    block: [1.3, 0.7],
    lamp: { at: [0, 0.45, 0.8], colour: '#ff8a3a', size: 2.4 },
    pieces: [
      piece(
        cut(box([0, 0.5, 0], [1.25, 0.5, 0.65], 0.06), box([0, 0.35, 0.6], [0.3, 0.25, 0.3], 0.12)),
        [tone('#a07a8a', 0.7), '#d8b8b0'],
        150,
        0.07,
      ),
      piece(box([0, 0.32, 0.5], [0.27, 0.2, 0.06], 0.04), ['#ff6a2a', '#ffe27a'], 24, 0.05, 1),
      piece(
        lathe(
          [
            [0, 0.95],
            [0.4, 0.95],
            [0.46, 1.12],
            [0, 1.2],
          ],
          0.03,
        ),
        '#4a4060',
        60,
        0.06,
      ),
      piece(
        join(
          0.02,
          ...[-0.6, 0.6].map((x) =>
            move(
              lathe(
                [
                  [0, 1],
                  [0.42, 1],
                  [0.42, 1.14],
                  [0.1, 1.28],
                  [0, 1.28],
                ],
                0.03,
              ),
              [x, 0, 0],
            ),
          ),
        ),
        run('#6a5a70', 0.4),
        190,
        0.06,
      ),
    ],
  },
  tub: {
    block: 1.15,
    lamp: { at: [0, 0.8, 0], colour: '#6ae0ff', size: 2.4 },
    pieces: [
      piece(
        cut(
          lathe(
            [
              [0, 0],
              [1, 0],
              [1.1, 0.85],
              [0, 0.85],
            ],
            0.03,
          ),
          lathe([
            [0, 0.4],
            [0.95, 0.4],
            [0.98, 1],
            [0, 1],
          ]),
        ),
        run('#c08a5a', 0.35),
        260,
        0.08,
      ),
      piece(hoop([0, 0.98], [0.62, 0.68]), ['#4fc0f0', '#c0f4ff'], 50, 0.07, 0.5),
      piece(hoop([0.9, 1.1], [0.28, 0.38], 0.02), gold, 110, 0.06),
    ],
  },
  /** An altar for the ancestors, with candles that never go out. */
  altar: {
    block: [1.6, 0.6],
    lamp: { at: [0, 1.5, 0.2], colour: '#ffae5a', size: 3.4 },
    pieces: [
      piece(
        join(
          0,
          box([0, 0.95, 0], [1.55, 0.08, 0.5], 0.03),
          ...[-1.3, 1.3].map((x) => box([x, 0.45, 0], [0.1, 0.48, 0.4], 0.03)),
        ),
        run('#8f3a4a', 0.35),
        90,
        0.07,
      ),
      piece(box([0, 0.62, 0.42], [1.2, 0.3, 0.03], 0.02), ['#c7364a', '#ffb84a'], 24, 0.06),
      piece(
        join(
          0,
          ...[-0.5, 0, 0.5].map((x) =>
            box([x, 1.3 + (x ? 0 : 0.12), -0.15], [0.17, 0.3 + (x ? 0 : 0.12), 0.05], 0.03),
          ),
        ),
        ['#3a2440', '#7a4a6a'],
        70,
        0.05,
      ),
      piece(both(beam([1.1, 1.05, 0], [1.1, 1.4, 0], 0.08)), '#e8443f', 40, 0.05),
      piece(both(beam([1.1, 1.5, 0], [1.1, 1.66, 0], 0.07, 0.02)), ['#ff9a2a', '#fff3a0'], 40, 0.035, 1),
    ],
  },
  drum: {
    block: 0.8,
    pieces: [
      piece(
        turn(
          lathe(
            [
              [0, -0.55],
              [0.7, -0.5],
              [0.82, 0],
              [0.7, 0.5],
              [0, 0.55],
            ],
            0.02,
          ),
          [90, 0, 0],
        ),
        run(red, 0.4),
        160,
        0.08,
      ),
      piece(both(beam([0.7, -0.9, 0.3], [0.5, -0.2, 0], 0.07)), wood, 50, 0.06),
      piece(
        join(0, ...[-0.56, 0.56].map((z) => ball([0, 0, z], [0.66, 0.66, 0.05]))),
        ['#e0c8a0', '#fff3dc'],
        90,
        0.06,
      ),
    ].map((part) => ({ ...part, solid: move(part.solid, [0, 0.95, 0]) })),
  },
  scroll: { pieces: scroll('#3a2a50') },
  painting: { pieces: scroll('#d8453f') },
  /** Shines into a room from the top of its wall. */
  lamp: {
    lamp: { at: [0, 2.05, 0], colour: '#ff9a4a', size: 2.6 },
    pieces: [
      piece(beam([0, 2.5, -0.35], [0, 2.5, 0.05], 0.04), wood, 20, 0.04),
      ...lantern([0, 2.05, 0], '#ff5a2f', 0.27),
    ],
  },
  blueLamp: {
    lamp: { at: [0, 2.05, 0], colour: '#6ad0ff', size: 2.6 },
    pieces: [
      piece(beam([0, 2.5, -0.35], [0, 2.5, 0.05], 0.04), wood, 20, 0.04),
      ...lantern([0, 2.05, 0], '#3f9aff', 0.27),
    ],
  },
  /** The moon door behind the king's seal. */
  moonDoor: {
    block: [9, 1],
    lamp: { at: [0, 4.2, 0.9], colour: '#c07aff', size: 8 },
    pieces: [
      piece(
        cut(box([0, 4.2, 0], [9, 4.4, 0.7], 0.1), moon(0, 3, 2)),
        [tone(stone, 0.4), tone(stone, 0.75)],
        420,
        0.22,
      ),
      piece(move(moon(0, 3.1, 0.1), [0, 0, -0.3]), ['#a04ae0', '#ffc8f0'], 130, 0.16, 0.9),
      piece(move(moon(3, 3.4, 0.25), [0, 0, 0.65]), gold, 420, 0.13, 0.25),
      piece(move(roof(9.6, 1.8, 1.4, 0.9), [0, 8.4, 0]), run(tile, 0.5), 700, 0.2),
    ],
  },
  /** One of the posts that hold the king down. */
  seal: {
    block: 0.45,
    pieces: [
      piece(
        join(
          0.05,
          limb([
            [0, 0, 0, 0.42],
            [0, 1.6, 0, 0.34],
            [0, 3.4, 0, 0.28],
          ]),
          ball([0, 3.6, 0], 0.42),
        ),
        [tone(stone, 0.6), stone],
        170,
        0.1,
      ),
      piece(
        plate(
          [
            [-0.17, 1.3],
            [0.17, 1.3],
            [0.17, 2.4],
            [-0.17, 2.4],
          ],
          0.42,
          0.01,
        ),
        '#ffe27a',
        40,
        0.06,
        0.5,
      ),
    ],
  },
} satisfies Record<string, Thing>;
