/*
 * Builds a wand from a look: a shaft, three rings and one head picked by the look's shape number.
 * The heads are drawn small around the origin and know nothing of the shaft; the add function that
 * wand hands them enlarges each solid and lifts it to the top. All parts gather in one Smith,
 * whose list is returned with the muzzle point. Solids such as the skull, the flame and the petal
 * are built once, when the module loads, and used again by the heads.
 */
import { blend, run } from '../paint';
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
import { around, growth, type Look, Smith, shine, type Weapon } from './look';

/** The middle of a wand's head, where its parts are drawn. */
type Head = (
  add: (solid: Solid, colour: Parameters<Smith['add']>[1], triangles: number, glow?: number) => void,
  look: Look,
) => void;

/**
 * One closed loop: 13 points along the outer edge, then 11 back along the inner one. Angle 0 is
 * the bottom, and the outer edge stops at 2.4 radians on either side, short of half a turn, which
 * leaves the top open.
 */
const crescent = (r: number): Outline => [
  ...Array.from({ length: 13 }, (_, i) => {
    const angle = -2.4 + i * 0.4;
    return [Math.sin(angle) * r, -Math.cos(angle) * r] as const;
  }),
  ...Array.from({ length: 11 }, (_, i) => {
    // This edge runs the other way, from 1.95 to -1.95, so the loop does not cross itself. It is
    // smaller and sits higher, so at the bottom the moon is 0.48 r thick: from -r to -0.52 r.
    const angle = 1.95 - i * 0.39;
    return [Math.sin(angle) * r * 0.72, -Math.cos(angle) * r * 0.72 + r * 0.2] as const;
  }),
];

const claws = (n: number, r: number) =>
  around(n, (degrees) =>
    turn(
      limb([
        [0.01, -0.14, 0, 0.026],
        [r, -0.07, 0, 0.022],
        [r * 0.95, 0.06, 0, 0.008],
      ]),
      [0, degrees, 0],
    ),
  );

const petal = plate(
  [
    [0, 0],
    [0.06, 0.1],
    [0, 0.22],
    [-0.06, 0.1],
  ],
  0.012,
  0.01,
);
/**
 * The order matters: the petal tilts while its foot is still at the origin, then moves out, then
 * turns round the stem. Moved first, its foot would swing away with the tilt.
 */
const petals = (n: number, open: number) =>
  around(n, (degrees) => turn(move(turn(petal, [open, 0, 0]), [0, -0.12, 0.02]), [0, degrees, 0]));

const flame = join(
  0.03,
  limb([
    [0, -0.12, 0, 0.08],
    [0.03, 0.02, 0, 0.09],
    [-0.03, 0.18, 0, 0.01],
  ]),
  limb([
    [0.05, -0.1, 0, 0.05],
    [0.12, 0, 0, 0.045],
    [0.1, 0.12, 0, 0.008],
  ]),
  limb([
    [-0.05, -0.1, 0, 0.05],
    [-0.12, -0.01, 0, 0.04],
    [-0.12, 0.09, 0, 0.008],
  ]),
);

const skull = cut(
  join(0.03, ball([0, 0.02, 0], [0.095, 0.085, 0.09]), box([0, -0.06, 0.025], [0.05, 0.04, 0.045], 0.02)),
  both(ball([0.038, 0.005, 0.085], 0.03)),
);

const crystal = (r: number, height: number) =>
  lathe(
    [
      [0, -height * 0.6],
      [r, 0],
      [0, height],
    ],
    0.008,
  );

/**
 * Gives a whole argument list for add: solid, colours, triangles and glow. The as const keeps it a
 * tuple, which is what lets callers spread it.
 */
const orb = (r: number, gem: string) =>
  [ball([0, 0, 0], r), [gem, blend(gem, '#ffffff', 0.5)], 160, 0.55] as const;

/**
 * The place in this list is the shape number, 0 to 12, so a new head belongs at the end; inserting
 * one would change every shape after it.
 */
const heads: Head[] = [
  (add, { body, gem, step }) => {
    const hook = limb(
      [
        [0, -0.14, 0, 0.03],
        [0.09, -0.04, 0, 0.03],
        [0.05, 0.09, 0, 0.028],
        [-0.05, 0.06, 0, 0.022],
        [-0.03, -0.02, 0, 0.012],
      ],
      5,
    );
    add(hook, run(body), 260);
    // At step 0 the hook stays empty.
    if (step > 0) add(ball([0, 0, 0], 0.045), gem, 90, 0.5);
  },
  (add, { body, gem }) => {
    add(claws(3, 0.09), run(body), 320);
    add(...orb(0.075, gem));
  },
  (add, look) => {
    add(move(plate(crescent(0.15), 0.02, 0.012), [0, 0.02, 0]), [look.body, '#ffffff'], 300, shine(look));
    add(ball([0, 0.04, 0], 0.055), look.gem, 110, 0.55);
  },
  (add, look) =>
    add(
      move(plate(star(5, 0.17, 0.085), 0.03, 0.016), [0, 0.03, 0]),
      [look.body, '#fff3b8'],
      240,
      0.2 + shine(look),
    ),
  (add, { body, gem }) => {
    add(petals(4, 28), run(body, 0.4), 320);
    add(...orb(0.07, gem));
  },
  (add, { gem }) => add(flame, ['#ff4d2a', gem], 380, 0.5),
  (add, { trim }) => {
    add(claws(4, 0.12), run(trim, 0.3), 420);
    add(skull, '#f4efff', 420, 0.25);
  },
  (add, { body, gem }) => {
    const wings = limb([
      [0.05, -0.12, 0, 0.03],
      [0.2, -0.06, -0.02, 0.035],
      [0.3, 0.1, -0.04, 0.008],
    ]);
    add(move(plate(star(8, 0.2, 0.12), 0.02, 0.012), [0, 0.04, 0]), [body, '#ffffff'], 320, 0.35);
    add(ball([0, 0.04, 0], [0.09, 0.09, 0.05]), gem, 160, 0.55);
    add(both(wings), '#ffffff', 220, 0.2);
  },
  // candy: a swirl on a stick
  (add, { body, gem, trim }) => {
    // Disc, stripes and middle have depths 0.05, 0.06 and 0.07, so each shows in front of the one
    // before.
    add(ball([0, 0.05, 0], [0.17, 0.17, 0.05]), body, 260, 0.15);
    add(
      around(3, (degrees) =>
        move(turn(box([0.08, 0, 0], [0.07, 0.02, 0.06], 0.02), [0, 0, degrees]), [0, 0.05, 0]),
      ),
      trim,
      240,
    );
    add(ball([0, 0.05, 0], [0.045, 0.045, 0.07]), gem, 90, 0.3);
  },
  // ice
  (add, { body, gem }) => {
    add(crystal(0.075, 0.26), [body, gem], 120, 0.4);
    add(
      around(
        4,
        (degrees) => turn(move(turn(crystal(0.04, 0.15), [0, 0, -38]), [0.07, -0.06, 0]), [0, degrees, 0]),
        0,
      ),
      [body, gem],
      300,
      0.3,
    );
  },
  // bone
  (add, { body, trim, gem }) => {
    add(size(skull, 1.35), body, 460, 0.1);
    add(
      both(
        limb([
          [0.09, 0.06, 0, 0.035],
          [0.2, 0.12, 0, 0.03],
          [0.19, 0.26, 0.02, 0.006],
        ]),
      ),
      run(trim, 0.3),
      200,
    );
    // The eyes fit the sockets of the enlarged skull: 0.038 times 1.35 is about 0.051, and the
    // socket radius grows to about 0.04. Change the 1.35 and these numbers must follow.
    add(both(ball([0.05, 0.008, 0.1], 0.025)), gem, 80, 0.9);
  },
  // a lantern
  (add, { body, trim, gem }) => {
    // The ribs bulge to 0.13, outside the light's 0.11, and their ends at 0.06 lie under the two
    // caps of radius 0.08.
    const frame = around(6, (degrees) =>
      turn(
        limb([
          [0.06, -0.12, 0, 0.014],
          [0.13, 0.02, 0, 0.014],
          [0.06, 0.16, 0, 0.014],
        ]),
        [0, degrees, 0],
      ),
    );
    add(ball([0, 0.02, 0], [0.11, 0.13, 0.11]), [body, gem], 200, 0.6);
    add(
      join(0.01, frame, ball([0, 0.18, 0], [0.08, 0.03, 0.08]), ball([0, -0.12, 0], [0.08, 0.03, 0.08])),
      trim,
      420,
    );
  },
  // moon and star
  (add, { body, gem }) => {
    add(move(plate(crescent(0.2), 0.028, 0.014), [0, 0.06, 0]), [body, '#ffffff'], 320, 0.3);
    add(move(plate(star(5, 0.1, 0.05), 0.03, 0.012), [0, 0.1, 0]), gem, 160, 0.6);
  },
];

export function wand(look: Look): Weapon {
  const { shape, body, trim } = look;
  const grow = growth(look);
  const smith = new Smith(grow);
  const shaft = limb([
    [0, -0.42, 0, 0.032],
    [0, 0.42, 0, 0.036],
  ]);
  // The inner radius of 0.02 is less than the shaft's 0.032, so no gap shows between ring and
  // shaft.
  const rings = [-0.3, 0.14, 0.36].map((y) => move(hoop([0.02, 0.052], [-0.02, 0.02], 0.008), [0, y, 0]));
  smith.add(shaft, run(shape < 2 ? '#8a5a34' : trim, 0.3), 160);
  smith.add(join(0, ...rings), body, 260);
  // Enlarging comes before lifting, so the head's origin lands at y 0.6. A foot at -0.14 ends at
  // 0.6 - 0.196 = 0.404, just below the shaft's top at 0.42, and so the head is attached. The
  // shape must be an index of heads, or there is nothing to call.
  heads[shape]!(
    (solid, colour, triangles, glow) =>
      smith.add(move(size(solid, 1.4), [0, 0.6, 0]), colour, triangles, glow),
    look,
  );
  // The muzzle is a bare point, not a part, so it is multiplied by grow here.
  return { parts: smith.parts, muzzle: [0, 0.65 * grow, 0] };
}
