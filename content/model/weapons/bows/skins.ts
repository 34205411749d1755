/** Bows in disguise: hung up, picked clean or asleep. */
import { ball, join, limb, plate, star, turn } from '../../solid';
import { limbs, pair, put, side, wrap } from '../bow';
import { type Design, rod, soft } from '../smith';

/** Half a ring around a point before the grip, [ahead, up]. */
const arc = (r: number, thick: number, from = 0) =>
  limb(
    Array.from({ length: 9 }, (_, i) => {
      // Runs from -1.35 to 1.35 radians with i = 4 straight ahead, so both ends stop short of a
      // quarter turn and the arc stays open at the back.
      const angle = ((i - 4) / 4) * 1.35;
      return [0, Math.sin(angle) * r, from + Math.cos(angle) * r * 0.85, thick] as const;
    }),
    2,
  );

/**
 * Ids follow the key order here, from 30001 in steps of three for each career. Entries beyond the
 * number of sword skins would get no row.
 */
export const bowSkins = {
  rainbow(smith) {
    // Radii fall by 0.062 per colour while a band is 0.072 across, so neighbours overlap and no
    // gap shows between them.
    for (const [i, colour] of ['#ff4d5a', '#ffb02a', '#ffe94a', '#4fd86a', '#4fb0ff'].entries())
      smith.add(arc(0.5 - i * 0.062, 0.036, -0.16), colour, { glow: 0.2, triangles: 220 });
    // Heights are factors of `up`, not offsets, which makes cloud(-0.45) the exact mirror of
    // cloud(0.45): 0.97 gives 0.4365 and -0.4365.
    const cloud = (up: number) =>
      join(
        0.02,
        ball([0, up, -0.08], 0.1),
        ball([0, up * 0.97, 0.04], 0.08),
        ball([0, up * 1.02, -0.18], 0.08),
      );
    smith.add(join(0, cloud(0.45), cloud(-0.45)), ['#dfeaff', '#ffffff'], { triangles: 460 });
  },
  hanger(smith) {
    // Both shoulders begin at the same point, 0.14 ahead; the hook below is rooted there too, so
    // the three have to move together.
    smith.add(
      join(
        0.01,
        ...[1, -1].map((s) =>
          limb([
            [0, 0, 0.14, 0.05],
            [0, 0.3 * s, 0, 0.05],
            [0, 0.5 * s, -0.14, 0.05],
          ]),
        ),
      ),
      ['#4fa8ff', '#8fd0ff'],
      { triangles: 320 },
    );
    smith.add(rod('0 0 .14 .026, 0 0 .28 .026, 0 .1 .36 .026, 0 .02 .48 .026, 0 -.09 .4 .026', 5), '#dfe8f4');
    const sock = soft('.1 .3, .28 .32, .27 .1, .44 .06, .5 -.04, .4 -.12, .14 -.08, .1 .04');
    smith.add(put(side(sock, 0.06), 0, -0.42), ['#ff7a4a', '#ff5d6f'], { triangles: 260 });
    // Drawn in the sock's own place and moved by the same put, or the stripes would miss it. They
    // are thicker than the sock, 0.074 against 0.06, to show on its surface.
    const stripes = [0.24, 0.12].map((up) =>
      side(`.085 ${up}, .295 ${up + 0.01}, .29 ${up + 0.06}, .085 ${up + 0.05}`, 0.074),
    );
    smith.add(put(join(0, ...stripes), 0, -0.42), '#ffffff', { triangles: 140 });
  },
  fishbone(smith) {
    limbs(smith, ['#d8d2c0', '#ffffff'], '0 .04 .045, .06 .2 .045, -.02 .38 .038');
    // Ribs get shorter towards the tips of the bow: those at 0.1, 0.2 and 0.3 end 0.3, 0.24 and
    // 0.18 ahead. `s` mirrors them below the grip.
    const ribs = [0.1, 0.2, 0.3].flatMap((up, i) =>
      [1, -1].map((s) =>
        limb([
          [0, up * s, 0.04, 0.028],
          [0, (up + 0.04) * s, 0.3 - i * 0.06, 0.014],
        ]),
      ),
    );
    smith.add(join(0.01, ...ribs), ['#e8e0cc', '#ffffff'], { triangles: 480 });
    smith.add(side(soft('-.14 .4, .06 .36, .14 .5, .02 .66, -.1 .6'), 0.06), '#fffdf4');
    smith.add(ball([0, 0.52, 0], [0.09, 0.04, 0.04]), '#2a2040', { triangles: 100 });
    smith.add(side('-.12 -.42, .0 -.42, .16 -.62, .0 -.58, -.12 -.7', 0.03), '#fffdf4');
  },
  harp(smith) {
    limbs(smith, ['#d98a1f', '#ffe07a'], '.02 .04 .055, .16 .2 .055, .1 .38 .05');
    smith.add(pair(soft('.1 .3, .24 .3, .32 .44, .22 .56, .14 .5, .22 .46, .2 .38'), 0.035), [
      '#e8982a',
      '#fff0a0',
    ]);
    // The first string stands at -0.1 + 0.3 * 0.55 = 0.065 ahead, the last at -0.1. Each step back
    // takes 0.03 off both ends, so half the length falls from 0.42 to 0.33.
    const strings = [0.3, 0.2, 0.1, 0].map((ahead, i) =>
      limb([
        [0, -0.42 + i * 0.03, -0.1 + ahead * 0.55, 0.012],
        [0, 0.42 - i * 0.03, -0.1 + ahead * 0.55, 0.012],
      ]),
    );
    smith.add(join(0, ...strings), '#ffffff', { glow: 0.5, triangles: 200 });
    smith.add(ball([0, 0, 0.13], 0.07), '#ff5d9a', { glow: 0.4, triangles: 120 });
  },
  /** The moon, asleep. */
  sleepingMoon(smith) {
    // Unlike the moon in late.ts, the inner edge is not symmetrical, because it draws the face:
    // the nose is where the line comes back to 0.02 ahead at -0.04 up.
    smith.add(
      side(
        soft(
          '-.2 .58, .08 .5, .24 .28, .28 0, .24 -.28, .08 -.5, -.2 -.58, -.02 -.36, .06 -.16, .02 -.04, .12 .02, .06 .12, .0 .34',
        ),
        0.07,
      ),
      ['#8fb0ff', '#f4f8ff'],
      { glow: 0.3, triangles: 460 },
    );
    smith.add(side(soft('.1 .13, .15 .1, .2 .13, .15 .14'), 0.09), '#3a3a7a', { triangles: 80 });
    smith.add(
      side(soft('-.22 .6, -.04 .42, .16 .46, .3 .62, .42 .56, .34 .74, .12 .72'), 0.1),
      ['#5a4fe0', '#8f8aff'],
      { triangles: 260 },
    );
    smith.add(ball([0, 0.6, 0.42], 0.07), '#ffe98a', { glow: 0.5, triangles: 120 });
    smith.add(put(turn(plate(star(5, 0.13, 0.06), 0.03), [0, -90, 0]), 0.36, -0.3), '#ffe14d', {
      glow: 0.6,
      triangles: 120,
    });
    wrap(smith, '#5a4fe0', 0.1);
  },
} satisfies Record<string, Design>;
