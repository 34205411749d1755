/** Wands in disguise, most of them sweet. */
import { ball, both, hoop, join, lathe, limb, move, plate } from '../../solid';
import { type Design, outline, rod, soft, staff, twinkles } from '../smith';

/**
 * The broom and the star jar stand on a staff; the other three bring their own stick or cone,
 * which begins near y -.4. Scoops, fruit and bands are then stacked upwards with some overlap, so
 * that nothing floats.
 */
export const wandSkins = {
  sundae(smith) {
    smith.add(lathe(outline('0 -.34, .04 -.3, .2 .36, 0 .36'), 0.01), ['#c47a2e', '#f5b860'], {
      triangles: 160,
    });
    // The radius follows the slope of the cone and stays about 0.007 outside it: at y 0.22 the
    // ring is 0.173 and the cone 0.166. If the cone's outline changes, 0.095 and 0.245 must change
    // with it.
    smith.add(
      join(
        0,
        ...[-0.1, 0.06, 0.22].map((y) => hoop([0, 0.095 + (y + 0.1) * 0.245], [y - 0.014, y + 0.014], 0.006)),
      ),
      '#9a5a20',
      { triangles: 220 },
    );
    smith.add(
      join(0.03, ball([0, 0.44, 0], [0.25, 0.2, 0.24]), both(ball([0.17, 0.34, 0.1], 0.07))),
      ['#ff7ab0', '#ffc0dc'],
      { triangles: 320 },
    );
    smith.add(ball([0, 0.7, 0], [0.2, 0.18, 0.2]), ['#f0dcb8', '#fffdf0']);
    smith.add(
      join(0.02, ball([0, 0.82, 0], [0.15, 0.08, 0.15]), both(ball([0.12, 0.74, 0.08], [0.045, 0.08, 0.05]))),
      '#6a3420',
    );
    smith.add(ball([0, 0.94, 0], 0.08), '#f0243f', { triangles: 120 });
  },
  candied(smith) {
    smith.add(rod('0 -.4 0 .026, 0 .98 0 .022'), ['#c98a4e', '#f0d0a0'], { triangles: 120 });
    // The fruits are 0.26 apart with a radius of 0.15, so neighbours sink 0.04 into each other.
    // The highlight is placed from the same y and moves along with its fruit.
    for (const y of [0.18, 0.44, 0.7]) {
      smith.add(ball([0, y, 0], 0.15), ['#c8142a', '#ff4a3a'], { triangles: 220 });
      smith.add(ball([-0.06, y + 0.07, 0.09], [0.045, 0.04, 0.04]), '#ffe0d0', { glow: 0.6, triangles: 80 });
    }
    smith.add(move(plate(soft('0 0, .12 .02, .2 .14, .06 .1'), 0.02), [0, 0.84, 0]), '#6cc24a', {
      triangles: 100,
    });
  },
  broom(smith) {
    staff(smith, '#a8683a', '#e8423f', 0.42);
    smith.add(
      plate(
        outline(
          '-.08 .38, .08 .38, .2 .56, .27 .92, .19 .88, .15 1, .07 .9, 0 1.02, -.08 .9, -.16 1, -.2 .88, -.28 .9, -.2 .56',
        ),
        0.07,
        0.02,
        0.1,
      ),
      ['#c98a26', '#ffe07a'],
      { triangles: 380 },
    );
    // The bands widen with the bristles: 0.1 at y 0.44 and 0.172 at 0.52.
    smith.add(
      join(0, ...[0.44, 0.52].map((y) => ball([0, y, 0], [0.1 + (y - 0.44) * 0.9, 0.03, 0.11]))),
      '#e8423f',
      { triangles: 200 },
    );
  },
  microphone(smith) {
    smith.add(lathe(outline('0 -.36, .07 -.36, .13 .42, 0 .42'), 0.014), ['#2a2438', '#5a5078'], {
      triangles: 180,
    });
    smith.add(ball([0, 0.62, 0], [0.24, 0.25, 0.24]), ['#8f9bb8', '#f0f4ff'], { triangles: 340 });
    smith.add(hoop([0, 0.255], [0.57, 0.64], 0.012), '#ff4d8f');
    // Both wires lie 0.12 from the ball's middle at 0.62, so one radius fits both. The ball is
    // about 0.21 wide there, and 0.225 leaves the wire standing out.
    smith.add(
      join(0, ...[0.5, 0.74].map((y) => hoop([0, 0.225], [y - 0.012, y + 0.012], 0.004))),
      '#6f7a9a',
      { triangles: 220 },
    );
    smith.add(ball([0, 0.2, 0.11], [0.035, 0.06, 0.03]), '#ff4d8f', { glow: 0.5, triangles: 100 });
  },
  /** A spoonful of stars under glass. */
  starJar(smith) {
    staff(smith, '#4a2fa0', '#ffd65a', 0.34);
    // One arm of a spiral in seven points. The distance grows from 0.06 to 0.372 while the angle
    // gains 3 radians, and the thickness falls from 1.1 r to 0.32 r. The start is in degrees, so
    // it is converted before the steps in radians are added.
    const arm = (degrees: number, r: number) =>
      Array.from({ length: 7 }, (_, i) => {
        const angle = (degrees * Math.PI) / 180 + i * 0.5;
        const far = 0.06 + i * 0.052;
        return [Math.cos(angle) * far, 0.7 + Math.sin(angle) * far, 0, r * (1.1 - i * 0.13)] as const;
      });
    smith.add(
      join(0.03, ...[0, 120, 240].map((degrees) => limb(arm(degrees, 0.075), 2))),
      ['#7a3fff', '#ff7ae8'],
      { glow: 0.5, triangles: 620 },
    );
    // With a radius of 0.11 the core covers the place where the three arms begin, 0.06 from the
    // middle.
    smith.add(ball([0, 0.7, 0], [0.11, 0.11, 0.1]), '#fff6d0', { glow: 0.8, triangles: 140 });
    smith.add(twinkles('0.3 0.95 0.1, -0.34 0.86 0.08, 0.12 0.36 0.08'), '#8ff4ff', {
      glow: 0.8,
      triangles: 200,
    });
  },
} satisfies Record<string, Design>;
