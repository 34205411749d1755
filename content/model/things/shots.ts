/** What flies, falls or lies on the ground to strike somebody. Everything that flies looks towards +z. */
import type { Layer } from '../../../src/engine/scene/emitter';
import { sector, square } from '../marks';
import { run } from '../paint';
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
  move,
  type Outline,
  plate,
  type Solid,
  size,
  star,
  turn,
} from '../solid';
import { danger, ground, target, warns } from './danger';
import { type Model, motion, piecesOf, spinning } from './thing';

/**
 * The number given here holds for all pieces made below. Each call adds the solid, its colour, its
 * count of triangles and, where it shines, its glow.
 */
const piece = piecesOf(0.025);

/** Lays what is drawn upright along the way of flight. */
const forward = (solid: Solid): Solid => turn(solid, [90, 0, 0]);

// ---- layers of particles ---------------------------------------------------

const halo = (colour: string, wide: number): Layer => ({
  sprite: 'glow',
  count: 1,
  life: 0.5,
  loop: true,
  size: [wide, wide * 1.2, wide],
  colour: `${colour}a0`,
  shine: true,
});
/**
 * The size runs down to 0, so a spark has shrunk away by the time its life ends.
 */
const sparks = (colour: string, count = 8): Layer => ({
  sprite: 'spark',
  count,
  life: 0.5,
  over: 0.5,
  loop: true,
  stay: true,
  radius: 0.2,
  speed: 0.6,
  size: [0.35, 0],
  colour,
  shine: true,
});
/**
 * Give the colour as six hex digits: the puff starts at opacity `c0`, three quarters, and fades to
 * `00` in the same hue. Meanwhile it swells from 0.5 to 0.8 and then shrinks to 0.2.
 */
const smoke = (colour: string): Layer => ({
  sprite: 'puff',
  count: 8,
  life: 0.5,
  over: 0.5,
  loop: true,
  stay: true,
  radius: 0.1,
  speed: 0.3,
  size: [0.5, 0.8, 0.2],
  colour: [`${colour}c0`, `${colour}00`],
});
/**
 * The colours follow each other through the life of a flame, so list them from the hottest to the
 * coolest. `wide` changes the size of the flames but not the circle from which they rise, nor
 * their speed; `blaze` sets those itself.
 */
const flames = (colours: readonly string[], wide = 0.7): Layer => ({
  sprite: 'flame',
  count: 8,
  life: 0.5,
  over: 0.5,
  loop: true,
  warm: true,
  radius: 0.16,
  way: [0, 1, 0],
  speed: 1.2,
  size: [wide, wide * 0.8, 0],
  colour: colours,
});
/** Rises from a circle on the ground. */
const rising = (
  sprite: Layer['sprite'],
  radius: number,
  colour: Layer['colour'],
  count: number,
  wide: number,
): Layer => ({
  sprite,
  count,
  life: [0.6, 1],
  over: 1,
  loop: true,
  warm: true,
  disc: true,
  at: [0, 0.2, 0],
  radius,
  way: [0, 1, 0],
  speed: [0.6, 1.4],
  size: [wide * 0.5, wide, 0],
  colour,
});

// ---- shapes ----------------------------------------------------------------

const feathers: Outline = [
  [0, 0],
  [0.1, -0.06],
  [0.1, 0.14],
  [0, 0.22],
];
/**
 * Drawn with the longer point up. `forward` turns +y to +z, so the end at 0.42 flies ahead and the
 * one at -0.36 trails.
 */
const quill: Outline = [
  [0, -0.36],
  [0.1, -0.12],
  [0.12, 0.12],
  [0, 0.42],
  [-0.12, 0.12],
  [-0.1, -0.12],
];
/**
 * Already lies along z with its head in front, so it needs no `forward`. `thick` widens the shaft
 * and the base of the head but leaves the length, the point and the feathers alone: 1.7 gives a
 * shaft of radius 0.051. The head starts at 0.36, inside the shaft that ends at 0.4, so no gap
 * shows. The feathers are spread about y while upright, and only then laid down and moved to the
 * tail; spread after that, they would no longer stand around the shaft.
 */
const arrow = (shaft: string, tip: string, tail: string, thick = 1, glow = 0): Piece[] => [
  piece(
    limb([
      [0, 0, -0.5, 0.03 * thick],
      [0, 0, 0.4, 0.03 * thick],
    ]),
    shaft,
    80,
    glow,
  ),
  piece(
    limb([
      [0, 0, 0.36, 0.1 * thick],
      [0, 0, 0.66, 0.01],
    ]),
    tip,
    90,
    0.3 + glow / 2,
  ),
  piece(
    move(
      forward(join(0, ...[0, 120, 240].map((angle) => turn(plate(feathers, 0.008, 0.012), [0, angle, 0])))),
      [0, 0, -0.5],
    ),
    tail,
    140,
    glow,
  ),
];

/**
 * A flat disc of radius `r` from which a slightly smaller one, moved back by half of `r`, is cut.
 * What stays is a sickle with its belly towards +z: for `r` 1 it is thickest in the middle, from z
 * 0.48 to 1, and its horns end near x 0.96 and z -0.29. The disc's thickness does not grow with
 * `r`, and the cutter, 1 up and down, reaches far beyond it.
 */
const crescent = (r: number): Solid =>
  cut(
    lathe(
      [
        [0, -0.05],
        [r, -0.02],
        [r, 0.02],
        [0, 0.05],
      ],
      0.02,
    ),
    move(hoop([0, r * 0.98], [-1, 1]), [0, 0, -r * 0.5]),
  );
/**
 * Pairs of radius and height; the long point is up. `ice_lance` lays it down with `forward`, so
 * that this point leads. `boss_ice` leaves it upright: doubled, it reaches from -1 to 1.4, and the
 * move by 1 sets its foot on the ground and its tip at 2.4. Change the lower end and that move has
 * to change too.
 */
const crystal = lathe(
  [
    [0, -0.5],
    [0.13, -0.1],
    [0.1, 0.2],
    [0, 0.7],
  ],
  0.01,
);
/**
 * Half sizes, drawn upright. `talisman` lays it flat, so that its long side points along the
 * flight and its upper face is at 0.015. The red stroke on it reaches from 0.008 to 0.032 and
 * therefore shows above the paper.
 */
const paper = box([0, 0, 0], [0.16, 0.26, 0.015], 0.01);
/**
 * One wing is drawn and `both` mirrors it. Its inner edge at x 0.04 is hidden in the body of
 * `phoenix`, which is 0.14 wide to either side. The turn by -90 degrees there lays the wings flat,
 * with what is drawn upwards pointing back.
 */
const wings = both(
  plate(
    [
      [0.04, 0.1],
      [0.4, 0.26],
      [0.6, 0.1],
      [0.44, 0.06],
      [0.4, -0.08],
      [0.24, -0.04],
      [0.04, -0.14],
    ],
    0.02,
    0.02,
  ),
);
/**
 * `wide` is the distance of each eye from the middle. `z` has to be close to the front of the
 * body, since an eye is just 0.03 deep to either side: `fox_fire` is 0.2 deep and has its eyes at
 * 0.19. Much less, and they would vanish inside.
 */
const eyes = (colour: string, wide: number, z: number): Piece =>
  piece(both(ball([wide, 0.03, z], [0.045, 0.07, 0.03])), colour, 80);
/**
 * Three balls that overlap and melt together give the ribs. The face sits around z 0.35, on the
 * front of a body that is 0.36 deep, and glows fully, as if lit from inside.
 */
const pumpkin: Piece[] = [
  piece(
    join(0.06, ...[-0.22, 0, 0.22].map((x) => ball([x, 0, 0], [0.24, 0.34, 0.36]))),
    run('#ff8f2a', 0.3),
    320,
  ),
  piece(
    limb([
      [0, 0.3, 0, 0.06],
      [0.05, 0.46, 0, 0.04],
    ]),
    '#5aa34a',
    60,
  ),
  piece(both(ball([0.15, 0.06, 0.34], [0.07, 0.06, 0.05])), '#fff0a0', 80, 1),
  piece(box([0, -0.12, 0.35], [0.17, 0.04, 0.04], 0.03), '#fff0a0', 60, 1),
];

// ---- kinds -----------------------------------------------------------------

interface Flying {
  /**
   * Drawn in addition to `shade`, and in the same scaled space as the body: with the usual size of
   * 1.6, a halo of 0.9 comes out as 1.44.
   */
  particles?: readonly Layer[];
  /**
   * Colour of the ribbon it draws behind itself; without one there is none. Its width follows the
   * size: 0.3 * 1.6 = 0.48.
   */
  trail?: string;
  /** Seconds of a full turn, and about which axis. */
  spin?: readonly [seconds: number, axis: 'x' | 'y' | 'z'];
  /** Floats a little above the ground instead of at the height of a hand, and strikes so far around itself. */
  haunts?: number;
  /** Times its true size: what strikes must be seen on a small screen. */
  size?: number;
}
const axes = { x: [1, 0, 0], y: [0, 1, 0], z: [0, 0, 1] } as const;

/** Dark behind whatever shines, so that it stands out from pale ground as well. */
const shade: Layer = {
  sprite: 'glow',
  count: 1,
  life: 0.5,
  loop: true,
  front: -0.7,
  size: 1.5,
  colour: '#1c0a3ad0',
};

/**
 * Builds two nodes side by side at the same place and size: `GameObject` with the body, and
 * `Light` with particles and trail. As `spin` turns just `Body`, the lights do not whirl around
 * with it.
 */
const flies = (
  pieces: readonly Piece[],
  { particles = [], trail, spin, haunts, size = 1.6 }: Flying = {},
): Model => {
  // Without `haunts` the origin stays at the height from which the game sends it. A haunting one
  // is raised by 0.6, which the ring below has to make up for.
  const place = { at: [0, haunts ? 0.6 : 0, 0], size } as const;
  // `Light` is scaled by `size`, so whatever must keep its true measure is divided by it first.
  // With `haunts` 1.5 and `size` 1.6 the radius is 0.9375, which the scale brings back to 1.5. The
  // height works the same way: -0.55 below a node at 0.6 leaves the ring 0.05 above the ground,
  // where `ground` puts its other layers.
  const reach = haunts
    ? [ground('ring', haunts / size, '#ffffffa0', 0.5, { loop: true, at: [0, -0.55 / size, 0] })]
    : [];
  // Without `spin` there is neither a motion nor the `animated` mark, so the two come and go
  // together.
  return {
    motions: spin && [spinning('Body', spin[0], axes[spin[1]])],
    children: {
      GameObject: { ...place, extras: spin && { animated: true }, children: { Body: { pieces } } },
      Light: {
        ...place,
        extras: {
          particles: [...reach, shade, ...particles],
          ...(trail && { trail: { life: 0.26, width: 0.3 * size, colour: trail, shine: true } }),
        },
      },
    },
  };
};

/**
 * Made of particles alone, without a mesh. `ground` sets `warns` on its layers, so a field with
 * several of them, such as `fire_field` or `poison_field`, turns it off in all but the ring that
 * shows the edge.
 */
const lies = (...particles: Layer[]): Model => ({ children: { Light: { extras: { particles } } } });

/** A circle that warns, and what strikes there after `seconds`: it falls from above or shoots up from below. */
function strikes(
  radius: number,
  seconds: number,
  pieces: readonly Piece[],
  colour: string,
  { fromBelow = false, particles = [] as Layer[] } = {},
): Model {
  // The 0.3 s after the blow let the thing rest where it struck before it shrinks away.
  const length = seconds + 0.3;
  // Motions count in shares of their length, whereas `target` and the delays of the burst and the
  // dust count in seconds. This turns one into the other, so that they meet: 0.9 s of 1.2 s is
  // 0.75, and 1.6 s of 1.9 s is about 0.84. Keep `seconds` below 7.2, or the thing would begin to
  // shrink, at 0.96, before it lands.
  const hit = seconds / length;
  // Below, 2.6 is deeper than `roots` and `ghostHands` are high, about 2, so nothing peeks out
  // early. From above it comes down at a slant, from 14 up and 5 behind.
  const start = fromBelow ? ([0, -2.6, 0] as const) : ([0, 14, -5] as const);
  // The thing waits at its start, too small to be seen, and grows to full size just before it
  // moves. With 0.9 seconds it grows from 0.36 s to 0.405 s and then falls for about half a
  // second. From below it is far quicker: with 1.6 seconds it sets off at about 1.45 s and is up
  // 0.15 s later, so until then the circle is the one warning. These keys stay in order while
  // `hit` is above 0.1.
  return {
    motions: [
      motion('Idle', length, {
        Body: {
          at: [
            [0, start],
            [fromBelow ? hit - 0.08 : hit * 0.45, start],
            [hit, [0, 0, 0]],
            [1, [0, 0, 0]],
          ],
          size: [
            [0, 0.001],
            [fromBelow ? hit - 0.1 : hit * 0.4, 0.001],
            [fromBelow ? hit - 0.08 : hit * 0.45, 1],
            [0.96, 1],
            [1, 0.001],
          ],
        },
      }),
    ],
    children: {
      GameObject: { extras: { animated: true }, children: { Body: { pieces, extras: { particles } } } },
      Light: {
        extras: {
          particles: [
            ...target(radius, colour, seconds),
            {
              sprite: 'burst',
              count: 1,
              life: 0.25,
              delay: seconds,
              at: [0, 0.4, 0],
              size: [radius, radius * 3],
              colour: '#fff3c0',
              shine: true,
            },
            {
              sprite: 'puff',
              count: 10,
              life: 0.4,
              delay: seconds,
              at: [0, 0.2, 0],
              ring: true,
              radius: 0.4,
              speed: radius * 2.5,
              size: [0.6, 1.2, 0.3],
              colour: ['#e8dcff', '#e8dcff00'],
            },
          ],
        },
      },
    },
  };
}

/**
 * The quarter turn about z stands the flat sickle on its edge, with its belly still towards +z. It
 * is then raised by its own radius, 0.9, so that it touches the ground instead of sinking into it.
 */
const moonBlade = move(turn(crescent(0.9), [0, 0, 90]), [0, 0.9, 0]);
/**
 * The largest ball has its middle at 0.8 and is 0.8 high to either side, so the rock stands on y
 * 0. Scaling from the origin keeps it there, which lets `ember` make it smaller without moving it.
 */
const rock = join(
  0.05,
  ball([0, 0.8, 0], [0.9, 0.8, 0.85]),
  ball([0.4, 1.2, 0.2], 0.5),
  ball([-0.4, 0.6, 0.4], 0.55),
);
/** A dark stone that glows where it is cracked. */
const ember = (big: number): Piece[] => [
  piece(size(rock, big), ['#5a2a3a', '#8a3a34'], 260),
  piece(size(ball([0, 0.85, 0], [0.8, 0.74, 0.8]), big), ['#ff4a1f', '#ffc23f'], 160, 0.9),
];
/**
 * Everything follows from `wide`, so the fire grows evenly: 1.5 gives a circle of radius 0.525,
 * raised by 0.45, and a halo of 2.7. The fields after the spread replace those of `flames` and
 * have to stay behind it.
 */
const blaze = (wide: number): Layer[] => [
  {
    ...flames(['#ffe14d', '#ff8a1f', '#e8321f'], wide),
    count: 12,
    radius: wide * 0.35,
    at: [0, wide * 0.3, 0],
    speed: wide,
  },
  halo('#ff8a2a', wide * 1.8),
];
/**
 * Six roots in a ring, open in the middle, that come out of the ground together.
 */
const roots = join(
  0.05,
  ...[0, 1, 2, 3, 4, 5].map((i) => {
    // 1.05 is about a sixth of a full turn in radians (6.28 / 6), so the count of roots and this
    // step belong together.
    const [x, z] = [Math.sin(i * 1.05), Math.cos(i * 1.05)];
    // Each root bends outwards from 0.5 to 1.2 at half of its height and back in to 0.9 at the
    // top, while it thins from 0.26 to 0.03. That makes the ring close like a claw.
    return limb([
      [x * 0.5, 0, z * 0.5, 0.26],
      [x * 1.2, 1, z * 1.2, 0.2],
      [x * 0.9, 2, z * 0.9, 0.03],
    ]);
  }),
);
/**
 * Four hands in a ring, each an arm with three fingers. They are one solid, so they share one
 * colour run and one count of triangles.
 */
const ghostHands = join(
  0.04,
  ...[0, 1, 2, 3].map((i) => {
    // 1.57 is a quarter turn in radians. The factor 1.1 is the distance from the middle, already
    // contained in `x` and `z`, so the points below use them as they are.
    const [x, z] = [Math.sin(i * 1.57) * 1.1, Math.cos(i * 1.57) * 1.1];
    // Starts at 1.3, within the palm that ends at 1.4, so that finger and hand grow together.
    // `side` leans the finger along x whatever the place in the ring, so the four hands are all
    // spread the same way instead of facing the middle.
    const finger = (side: number) =>
      limb([
        [x, 1.3, z, 0.16],
        [x + side, 1.9, z, 0.07],
      ]);
    // The arm widens upwards from 0.16 to 0.24 and thereby makes the palm from which the fingers
    // rise.
    return join(
      0.05,
      limb([
        [x, 0, z, 0.16],
        [x, 1.4, z, 0.24],
      ]),
      finger(-0.22),
      finger(0),
      finger(0.22),
    );
  }),
);

/**
 * The keys end up in the names of the things, with `Shot_` before them: `arrow` becomes
 * `Shot_arrow`. What a boss brings down takes `danger` as its colour, a radius of 2.5 and 1.6
 * seconds, against 1.6 to 1.8 and 0.9 seconds for the others. The chain of `hook` has six links,
 * each taking 1/21, so it is 6 / 21 = 1 / 3.5 long; stretched by 3.5 times the distance, it spans
 * just that distance. Change the links or their spacing and it no longer reaches the thrower.
 */
export const shots: Record<string, Model> = {
  arrow: flies(arrow('#a8744a', '#ffffff', '#ffffff', 1.7), { trail: '#ffffff90' }),
  arrow_gold: flies(arrow('#ffd24a', '#fff6c8', '#ffb52e', 1.5, 0.7), {
    trail: '#ffd24ac0',
    particles: [halo('#ffc92e', 0.9)],
  }),
  arrow_claw: flies(arrow('#ff8fb3', '#ffd9e6', '#ff5d8f', 1.8, 0.2), { trail: '#ff8fb3b0' }),
  arrow_poison: flies(arrow('#5a8a3a', '#9dff5a', '#6cc24a', 1.8, 0.2), {
    trail: '#8cff5a90',
    particles: [sparks('#8cff5a', 5)],
  }),
  arrow_shadow: flies(arrow('#5a3fa8', '#d8b0ff', '#2c2750', 1.9, 0.3), {
    trail: '#8f5aff',
    particles: [halo('#7a4fff', 1.2)],
  }),
  bolt: flies([piece(ball([0, 0, 0], 0.2), ['#7a3fff', '#f0dcff'], 120, 0.5)], {
    trail: '#9a6affd0',
    particles: [halo('#9a6aff', 0.9), sparks('#d0a8ff')],
  }),
  bolt_big: flies(
    [
      piece(ball([0, 0, 0], 0.32), ['#7a3fff', '#e0c0ff'], 160, 0.8),
      piece(turn(hoop([0.44, 0.52], [-0.03, 0.03], 0.015), [24, 0, 0]), '#ffd257', 260, 0.5),
    ],
    { spin: [0.8, 'y'], trail: '#8f5affd0', particles: [halo('#8f5aff', 1.5), sparks('#d0a8ff', 12)] },
  ),
  fireball: flies([piece(ball([0, 0, 0], 0.27), ['#ff5a1f', '#ffe88a'], 140, 0.9)], {
    trail: '#ff8a2ad0',
    particles: [halo('#ff8a2a', 1.2), flames(['#ffe14d', '#ff5a1f']), smoke('#5a3a4a')],
  }),
  ice_lance: flies([piece(size(forward(crystal), 1.3), ['#7fd0ff', '#ffffff'], 120, 0.4)], {
    trail: '#a8e8ffb0',
    spin: [0.6, 'z'],
    particles: [sparks('#c9f4ff', 6)],
  }),
  spore_ball: flies(
    [
      piece(ball([0, 0, 0], 0.3), run('#9a5ad0', 0.3), 160),
      piece(
        join(0, ...[0, 72, 144, 216, 288].map((a) => turn(ball([0.25, 0.1, 0], 0.09), [0, a, a / 3]))),
        '#ffd9ff',
        200,
        0.3,
      ),
    ],
    { spin: [1, 'x'], trail: '#b07ae0b0', particles: [smoke('#b07ae0')] },
  ),
  talisman: flies(
    [
      piece(turn(paper, [90, 0, 0]), '#ffe27a', 50, 0.5),
      piece(box([0, 0.02, 0], [0.05, 0.012, 0.18], 0.01), '#e8423f', 40),
    ],
    { trail: '#ffe27aa0', particles: [halo('#ffd24a', 0.8)] },
  ),
  sword_wave: flies([piece(crescent(1), ['#5ab8ff', '#e0f8ff'], 220, 0.7)], {
    size: 1.1,
    trail: '#7ad0ff80',
    particles: [halo('#5ab8ff', 1.4)],
  }),
  shield: flies(
    [
      piece(size(ball([0, 0, 0], 0.42), [1, 0.3, 1]), run('#4f7dff', 0.3), 200),
      piece(hoop([0.36, 0.46], [-0.04, 0.04], 0.02), '#ffd257', 260),
      piece(move(turn(plate(star(5, 0.2, 0.1), 0.04, 0.01), [90, 0, 0]), [0, 0.12, 0]), '#fff0a8', 140, 0.3),
    ],
    { size: 1.4, spin: [0.35, 'y'], trail: '#9fc4ffa0' },
  ),
  feather: flies(
    [-0.7, 0, 0.7].map((x) =>
      piece(
        move(size(forward(plate(quill, 0.03, 0.02)), 1.2), [x, 0, x === 0 ? 0.2 : 0]),
        ['#38c7b4', '#ffffff'],
        100,
        0.3,
      ),
    ),
    { size: 1.15, trail: '#8ff0e0a0' },
  ),
  star: flies([piece(forward(plate(star(5, 0.42, 0.2), 0.07, 0.03)), ['#ff8fc8', '#fff0fa'], 160, 0.6)], {
    spin: [0.6, 'y'],
    trail: '#ffa8dcb0',
    particles: [sparks('#ffc8ea')],
  }),
  fox_fire: flies(
    [
      piece(ball([0, 0, 0], [0.22, 0.26, 0.2]), ['#4f9aff', '#d0f0ff'], 140, 0.8),
      eyes('#1f2a6a', 0.08, 0.19),
    ],
    { haunts: 1.5, particles: [flames(['#a8e0ff', '#3f7dff'], 0.8), halo('#5aa8ff', 1.1)] },
  ),
  phoenix: flies(
    [
      piece(
        join(0.05, ball([0, 0, 0], [0.14, 0.13, 0.26]), ball([0, 0.1, 0.26], 0.12)),
        ['#ff5a1f', '#ffc92e'],
        180,
        0.5,
      ),
      piece(turn(wings, [-90, 0, 0]), ['#ff7a2f', '#ffe14d'], 200, 0.5),
    ],
    { trail: '#ff8a2ac0', particles: [flames(['#ffe14d', '#ff4a1f'], 0.5), halo('#ff8a2a', 1.2)] },
  ),
  spirit: flies(
    [
      piece(
        join(
          0.1,
          ball([0, 0, 0], 0.24),
          limb([
            [0, 0, -0.1, 0.16],
            [0, 0.1, -0.5, 0.02],
          ]),
        ),
        ['#c9f0ff', '#ffffff'],
        180,
        0.6,
      ),
      eyes('#3a5a8a', 0.09, 0.22),
    ],
    { haunts: 1.8, particles: [halo('#d0f0ff', 1.1), sparks('#ffffff', 5)] },
  ),
  yarn: flies(
    [
      piece(ball([0, 0, 0], 0.3), run('#ff8fb3', 0.3), 160),
      piece(
        join(0, ...[0, 50, 100].map((a) => turn(hoop([0.28, 0.33], [-0.02, 0.02], 0.015), [a, a * 2, 0]))),
        '#ffd0e0',
        420,
      ),
    ],
    { haunts: 1.6, spin: [0.7, 'x'], trail: '#ff8fb390' },
  ),
  arrow_rain: lies(ground('ring', 2.5, '#ffe08ab0', 1.2, { loop: true }), {
    sprite: 'shard',
    count: 26,
    life: 0.35,
    over: 0.7,
    loop: true,
    at: [0, 3, 0],
    radius: 2.4,
    disc: true,
    way: [0, -1, 0],
    speed: 9,
    size: 0.42,
    face: 'way',
    stretch: 3,
    colour: '#fff0b8',
  }),
  ice_field: lies(
    ground('circle', 3, '#9fe0ffc0', 1.5, { loop: true, spin: 40 }),
    { ...rising('shard', 2.8, ['#f2fdff', '#79d6ff'], 24, 0.7), spin: 120 },
    {
      sprite: 'puff',
      count: 10,
      life: 1,
      over: 1,
      loop: true,
      warm: true,
      disc: true,
      at: [0, 0.6, 0],
      radius: 2.4,
      speed: 0.6,
      size: [0.8, 1.6, 0.8],
      colour: ['#d0f0ff00', '#d0f0ff70', '#d0f0ff00'],
    },
  ),
  fire_field: lies(
    ground('glow', 1.8, '#ff5a1fc0', 1, { loop: true, warns: false }),
    ground('ring', 1.8, '#ffb04a', 1, { loop: true }),
    {
      ...rising('flame', 1.6, ['#ffe14d', '#ff7a1f', '#d8321f'], 22, 1.2),
    },
  ),
  poison_field: lies(
    ground('disc', 2.1, '#4fa83ac0', 2, { loop: true, warns: false }),
    ground('puff', 1.8, '#7ade4ac0', 2, { loop: true, spin: 30, warns: false }),
    ground('ring', 2.2, '#b8ff7a', 2, { loop: true }),
    {
      ...rising('ring', 1.9, '#a8ff6a', 14, 0.5),
      speed: 0.5,
    },
  ),
  bramble: lies(ground('circle', 2.4, '#5a8a3ac0', 2, { loop: true }), {
    ...rising('leaf', 2.2, ['#4f8a3a', '#8fd05a'], 26, 0.8),
    speed: 0.3,
  }),
  thunder_ring: lies(ground('circle', 2.6, '#b08affd0', 1, { loop: true, spin: 120 }), {
    sprite: 'bolt',
    count: 9,
    life: 0.18,
    over: 0.5,
    loop: true,
    at: [0, 1, 0],
    radius: 2.2,
    ring: true,
    size: 1.7,
    colour: ['#ffffff', '#b48cff'],
  }),
  charm_ring: lies(ground('circle', 2.8, '#ffd24ad0', 1.2, { loop: true, spin: -90 }), {
    ...rising('star', 2.5, '#ffe88a', 18, 0.5),
    disc: false,
    ring: true,
  }),
  meteor: strikes(1.8, 0.9, ember(0.6), '#ffb04a', { particles: blaze(1.5) }),
  moon_star: strikes(
    1.6,
    0.9,
    [piece(move(plate(star(5, 0.8, 0.4), 0.14, 0.06), [0, 0.8, 0]), ['#ff8fc8', '#fff0fa'], 180, 0.5)],
    '#ff6fb8',
  ),
  moon_blade: strikes(1.6, 0.9, [piece(moonBlade, ['#8f5aff', '#f0e0ff'], 220, 0.6)], '#9a6aff'),
  light_sword: strikes(
    1.6,
    0.9,
    [
      piece(
        join(
          0.03,
          limb([
            [0, 0, 0, 0.02],
            [0, 0.4, 0, 0.16],
            [0, 1.9, 0, 0.16],
          ]),
          limb([
            [-0.4, 1.9, 0, 0.08],
            [0.4, 1.9, 0, 0.08],
          ]),
          limb([
            [0, 1.9, 0, 0.07],
            [0, 2.4, 0, 0.07],
          ]),
        ),
        ['#ffd24a', '#fffbe0'],
        260,
        0.7,
      ),
    ],
    '#ffc92e',
  ),
  roll: {
    children: {
      Light: {
        extras: {
          particles: [
            {
              sprite: 'puff',
              count: 14,
              life: 0.5,
              over: 0.5,
              loop: true,
              stay: true,
              at: [0, 0.3, 0],
              ring: true,
              radius: 0.5,
              speed: 0.8,
              size: [0.5, 1, 0.3],
              colour: ['#e8dcffc0', '#e8dcff00'],
            },
          ],
        },
      },
    },
  },
  /** The game stretches the chain to the thrower: 3.5 times the distance. */
  hook: {
    children: {
      GameObject: {
        children: {
          Body: {
            pieces: [
              piece(
                join(
                  0.04,
                  ball([0, 0, 0], 0.2),
                  ...[0, 120, 240].map((a) =>
                    turn(
                      limb([
                        [0, 0.1, 0.1, 0.09],
                        [0, 0.36, 0.36, 0.09],
                        [0, 0.2, 0.7, 0.02],
                      ]),
                      [0, 0, a],
                    ),
                  ),
                ),
                run('#8f6ae0', 0.35),
                420,
                0.3,
              ),
            ],
          },
          Chain: {
            turn: [-90, 0, 0],
            pieces: [
              piece(
                join(
                  0,
                  ...Array.from({ length: 6 }, (_, i) => ball([0, (i + 0.5) / 21, 0], [0.05, 0.022, 0.05])),
                ),
                '#c9b0ff',
                260,
                0.3,
              ),
            ],
          },
        },
      },
    },
  },
  warn_circle: warns(sector(360)),
  warn_fan: warns(sector(120)),
  warn_band: warns(square, { long: 3.25, line: 2 }),
  boss_rock: strikes(2.5, 1.6, [piece(rock, run('#8f98a8', 0.35), 300)], danger),
  boss_fire: strikes(2.5, 1.6, ember(1), danger, { particles: blaze(2.6) }),
  boss_ice: strikes(
    2.5,
    1.6,
    [
      piece(
        join(
          0,
          move(size(crystal, 2), [0, 1, 0]),
          ...[0, 120, 240].map((a) =>
            turn(move(turn(size(crystal, 1.4), [0, 0, -24]), [0.5, 0.7, 0]), [0, a, 0]),
          ),
        ),
        ['#6fc0ff', '#ffffff'],
        260,
        0.3,
      ),
    ],
    danger,
  ),
  boss_leaf: strikes(2.5, 1.6, [piece(roots, run('#6b4a30', 0.4), 420)], danger, { fromBelow: true }),
  boss_dark: strikes(2.5, 1.6, [piece(ghostHands, ['#3a1d7a', '#b08aff'], 500, 0.3)], danger, {
    fromBelow: true,
  }),
  boss_orb: flies(
    [
      piece(
        join(0.05, ball([0, 0.05, 0], [0.42, 0.38, 0.4]), box([0, -0.28, 0.1], [0.2, 0.14, 0.2], 0.08)),
        ['#b08aff', '#f0e4ff'],
        260,
        0.4,
      ),
      piece(both(ball([0.16, 0.02, 0.36], [0.1, 0.12, 0.06])), '#2b1a4a', 100),
    ],
    { haunts: 2, particles: [flames(['#d0a8ff', '#7a3fff'], 1.3), halo('#8f5aff', 1.8)] },
  ),
  boss_pumpkin: flies(pumpkin, {
    haunts: 2,
    particles: [flames(['#ffe14d', '#ff5a1f'], 1.2), halo('#ff8a2a', 1.7)],
  }),
};
