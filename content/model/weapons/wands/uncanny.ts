/** The last ten wands: what flies, dreams and shines at night. */
import { ball, both, box, cut, hoop, join, lathe, move, plate, star, turn } from '../../solid';
import { around, type Design, even, outline, rod, soft, staff, twinkles } from '../smith';

/**
 * Each design lays its staff first and then adds shapes, each in one colour or a pair. The
 * satisfies at the end checks every entry against Design and gives the smith parameters their
 * type, while the names stay known as exact keys.
 */
export const uncannyWands = {
  frost(smith) {
    staff(smith, '#3f7fd0', '#e8fbff', 0.34);
    // One arm, drawn upright with its foot at the origin and its tip at 0.42, so that it can be
    // turned about that foot.
    const arm = join(
      0,
      plate(even('.032 0, .032 .36, 0 .42'), 0.035),
      both(plate(outline('0 .2, .13 .35, .17 .31, 0 .13'), 0.035)),
    );
    // Turning has to come before lifting: the arms fan out about the origin, then rise together to
    // 0.7. The tips so reach 0.7 + 0.42 = 1.12 at the top and 0.28 at the bottom. Lifted first,
    // they would swing about a point far below.
    smith.add(
      join(0, ...[0, 60, 120, 180, 240, 300].map((degrees) => move(turn(arm, [0, 0, degrees]), [0, 0.7, 0]))),
      ['#7fdcff', '#f4feff'],
      { glow: 0.4, triangles: 900 },
    );
    smith.add(ball([0, 0.7, 0], [0.1, 0.1, 0.08]), '#ffffff', { glow: 0.6, triangles: 120 });
  },
  owl(smith) {
    staff(smith, '#6b4030', '#ffcf4a', 0.36);
    smith.add(
      join(0.04, ball([0, 0.6, 0], [0.24, 0.25, 0.2]), both(rod('.13 .74 0 .09, .23 .95 0 .012'))),
      ['#7a4526', '#b8743f'],
      { triangles: 480 },
    );
    smith.add(both(plate(soft('.2 .74, .4 .8, .36 .56, .22 .42'), 0.035)), ['#5a2f1c', '#8a532f']);
    // Each eye is three flattened balls, every one reaching a little further forward than the
    // last: 0.13 + 0.07 = 0.2, then 0.18 + 0.045 = 0.225, then 0.215 + 0.025 = 0.24. Pushed back,
    // a layer would vanish into the one behind it.
    smith.add(both(ball([0.105, 0.66, 0.13], [0.115, 0.12, 0.07])), '#fff0d0', { triangles: 240 });
    smith.add(both(ball([0.1, 0.66, 0.18], [0.078, 0.085, 0.045])), '#ffb81f', { glow: 0.4, triangles: 200 });
    smith.add(both(ball([0.095, 0.66, 0.215], [0.04, 0.048, 0.025])), '#1f1420', { triangles: 140 });
    smith.add(rod('0 .6 .19 .045, 0 .51 .22 .01'), '#ff8a2a', { triangles: 90 });
  },
  hourglass(smith) {
    staff(smith, '#8a4a2c', '#ffd65a', 0.32);
    smith.add(
      join(0, box([0, 0.36, 0], [0.25, 0.045, 0.18], 0.03), box([0, 0.94, 0], [0.25, 0.045, 0.18], 0.03)),
      ['#d98a2a', '#ffdf70'],
    );
    smith.add(both(box([0.215, 0.65, 0], [0.026, 0.28, 0.026], 0.01)), '#c47a26', { triangles: 120 });
    smith.add(
      lathe(soft('0 .4, .16 .4, .17 .5, .04 .65, .17 .8, .16 .9, 0 .9'), 0.004),
      ['#9fe8ff', '#e0faff'],
      {
        glow: 0.2,
        triangles: 320,
      },
    );
    // The fallen sand is written a little wider than the glass, 0.174 against 0.16 to 0.17, up to
    // the height of 0.5; above that it runs to a point at 0.6, under the neck at 0.65.
    smith.add(lathe(outline('0 .4, .174 .4, .174 .5, 0 .6'), 0.006), '#ffae2a', {
      glow: 0.3,
      triangles: 120,
    });
    smith.add(lathe(outline('0 .66, .06 .68, .16 .78, 0 .8'), 0.01), '#ffae2a', {
      glow: 0.3,
      triangles: 120,
    });
  },
  /** It looks back. */
  nightmare(smith) {
    staff(smith, '#2a1a40', '#ff4d7a', 0.36);
    smith.add(
      both(plate(outline('.16 .56, .3 .7, .5 .84, .47 .64, .54 .5, .42 .53, .38 .4, .28 .5'), 0.026)),
      ['#4a1a6a', '#a03fc8'],
    );
    smith.add(ball([0, 0.62, 0], 0.25), ['#3a1a66', '#7a3fc0'], { triangles: 380 });
    smith.add(both(rod('.11 .8 0 .06, .22 .94 0 .045, .17 1.08 0 .01')), ['#ffb0c8', '#fff0f4']);
    // The layers step forward as the owl's do: the body ends at 0.25, the white at 0.27, the iris
    // at 0.288 and the pupil at 0.3.
    smith.add(ball([0, 0.63, 0.12], [0.165, 0.175, 0.15]), '#fff6ee', { triangles: 240 });
    smith.add(ball([0, 0.63, 0.2], [0.1, 0.11, 0.088]), '#ff2f5a', { glow: 0.6, triangles: 180 });
    smith.add(ball([0, 0.63, 0.27], [0.032, 0.08, 0.03]), '#1f0a20', { triangles: 100 });
  },
  phoenix(smith) {
    staff(smith, '#8a1f2a', '#ffd65a', 0.34);
    smith.add(
      both(
        plate(
          soft(
            '.04 .42, .2 .5, .34 .46, .32 .58, .48 .6, .42 .72, .56 .8, .46 .9, .56 1.12, .3 .98, .14 .78, .04 .74',
          ),
          0.03,
        ),
      ),
      ['#e8301a', '#ffb02a'],
      { glow: 0.35, triangles: 420 },
    );
    smith.add(plate(soft(even('.06 .3, .17 .22, .1 .4, .06 .5')), 0.03), ['#ffb02a', '#ff5a1f'], {
      glow: 0.3,
    });
    smith.add(
      join(0.05, ball([0, 0.58, 0], [0.12, 0.17, 0.11]), ball([0, 0.8, 0.02], 0.11)),
      ['#ff6a1a', '#ffd23f'],
      { triangles: 320 },
    );
    // The crest starts at 0.87, inside the head, whose top is at 0.8 + 0.11 = 0.91, so no gap
    // shows under its three points.
    smith.add(
      plate(outline('-.07 .87, .07 .87, .12 1.06, .03 .97, 0 1.14, -.03 .97, -.12 1.06'), 0.025),
      '#ff3a2a',
      { glow: 0.4 },
    );
    smith.add(join(0, both(ball([0.05, 0.82, 0.11], [0.022, 0.03, 0.02]))), '#3a0f1a', { triangles: 100 });
    smith.add(rod('0 .78 .11 .035, 0 .73 .17 .008'), '#fff0a0', { triangles: 80 });
  },
  stormcloud(smith) {
    staff(smith, '#4a5a8a', '#ffe14d', 0.3);
    smith.add(
      plate(outline('-.06 .6, .1 .6, .05 .44, .17 .44, -.08 .1, -.01 .34, -.13 .34'), 0.05, 0.01),
      ['#ff9a1a', '#fff27a'],
      { glow: 0.6 },
    );
    smith.add(
      join(
        0.03,
        ball([0, 0.72, 0], [0.22, 0.18, 0.17]),
        ball([0.22, 0.64, 0], [0.16, 0.13, 0.13]),
        ball([-0.22, 0.66, 0], [0.18, 0.15, 0.14]),
        ball([0.08, 0.82, 0], [0.15, 0.13, 0.13]),
      ),
      ['#7484b8', '#f0f5ff'],
      { triangles: 560 },
    );
  },
  /** A light before many teeth. */
  deepSea(smith) {
    staff(smith, '#1f5a7a', '#7fffe0', 0.36);
    smith.add(
      join(0.04, ball([0, 0.6, 0], [0.28, 0.23, 0.2]), ball([0, 0.5, 0.05], [0.24, 0.14, 0.19])),
      ['#0f5a8a', '#2fb0d0'],
      { triangles: 420 },
    );
    smith.add(both(plate(outline('.22 .6, .42 .74, .38 .58, .43 .44'), 0.03)), ['#0f8a9a', '#7fffe0']);
    smith.add(ball([0, 0.5, 0.14], [0.18, 0.075, 0.13]), '#2a0f2e', { triangles: 160 });
    // Teeth 0.07 wide stand 0.08 apart, which leaves 0.01 between neighbours: the one at 0.04 runs
    // from 0.005 to 0.075.
    const teeth = [-0.12, -0.04, 0.04, 0.12].map((x) =>
      plate(outline(`${x - 0.035} .58, ${x + 0.035} .58, ${x} .48`), 0.012, 0.006),
    );
    smith.add(move(join(0, ...teeth), [0, 0, 0.25]), '#ffffff', { triangles: 160 });
    smith.add(both(ball([0.13, 0.68, 0.15], [0.07, 0.075, 0.05])), '#ffffff', { triangles: 160 });
    smith.add(both(ball([0.125, 0.675, 0.19], [0.035, 0.04, 0.025])), '#102030', { triangles: 100 });
    smith.add(rod('0 .8 0 .035, .04 1 .04 .028, .2 1.03 .08 .022'), '#1f7aa8', { triangles: 160 });
    // The lamp's middle is about 0.07 from the end of the stalk, less than its radius of 0.09, so
    // the stalk ends inside it.
    smith.add(ball([0.24, 0.98, 0.1], 0.09), '#fff27a', { glow: 0.9, triangles: 140 });
  },
  starlight(smith) {
    staff(smith, '#f4a8d0', '#ffffff', 0.36);
    smith.add(
      move(plate(soft(star(5, 0.39, 0.2), 3), 0.05, 0.03, 0.09), [0, 0.68, 0]),
      ['#ffb81f', '#fff6a0'],
      {
        glow: 0.4,
        triangles: 380,
      },
    );
    smith.add(both(ball([0.075, 0.69, 0.085], [0.026, 0.042, 0.02])), '#6a2a1a', { triangles: 100 });
    smith.add(both(ball([0.15, 0.61, 0.075], [0.036, 0.022, 0.02])), '#ff7a8f', { triangles: 100 });
    smith.add(twinkles('-0.34 1 0.1, 0.36 0.38 0.08'), '#ffffff', { glow: 0.6, triangles: 160 });
  },
  /** A small planet of one's own. */
  galaxy(smith) {
    staff(smith, '#2f2a7a', '#7ff0ff', 0.36);
    smith.add(ball([0, 0.66, 0], 0.25), ['#5a2fd0', '#ff7ae0'], { triangles: 380 });
    // The box fills the space behind z = 0, so only the front half of the band is left.
    smith.add(cut(hoop([0.244, 0.258], [0.7, 0.77], 0.004), box([0, 0, -2], [1, 2, 2], 0)), '#ffc0f0', {
      triangles: 120,
    });
    // The ring is tilted while it still lies about the origin, then lifted to the planet's middle;
    // its inner radius of 0.32 keeps it 0.07 clear of the ball.
    smith.add(
      move(turn(hoop([0.32, 0.46], [-0.02, 0.02], 0.008), [24, 0, 18]), [0, 0.66, 0]),
      ['#ffb02a', '#fff0a0'],
      { glow: 0.3, triangles: 420 },
    );
    smith.add(twinkles('0.36 1 0.09, -0.32 0.36 0.07'), '#ffffff', { glow: 0.7, triangles: 160 });
  },
  /** The last of all weapons: old, wise, a little see-through, and crowned. */
  ghostSage(smith) {
    staff(smith, '#d89a2a', '#fff3b0', 0.34);
    // The order, from the inside out, matters: a petal leans about its foot, moves up and 0.06 out
    // from the axis, and only then turns about the upright axis, which spreads the seven into a
    // ring.
    smith.add(
      around(7, (degrees) =>
        turn(move(turn(plate(soft(even('0 0, .09 .12, 0 .27')), 0.02, 0.012), [38, 0, 0]), [0, 0.32, 0.06]), [
          0,
          degrees,
          0,
        ]),
      ),
      ['#ff5a9a', '#ffd0e4'],
      { triangles: 420 },
    );
    smith.add(
      join(
        0.04,
        ball([0, 0.74, 0], [0.2, 0.21, 0.18]),
        rod('0 .7 0 .19, 0 .5 0 .17'),
        both(ball([0.2, 0.62, 0.06], [0.07, 0.05, 0.05])),
      ),
      ['#8fe8e0', '#ffffff'],
      { glow: 0.3, triangles: 480 },
    );
    smith.add(both(ball([0.08, 0.79, 0.16], [0.045, 0.065, 0.03])), '#1f3050', { triangles: 120 });
    smith.add(
      move(plate(soft('-.11 .68, .11 .68, .07 .54, 0 .42, -.07 .54'), 0.02, 0.02), [0, 0, 0.19]),
      '#ffffff',
    );
    // The band runs from 0.9 to 0.96, about the top of the head at 0.74 + 0.21 = 0.95. The six
    // points stand at 0.145, midway between its radii of 0.125 and 0.165, and start at 0.95, so
    // their feet are sunk in it.
    smith.add(
      join(
        0.01,
        move(hoop([0.125, 0.165], [-0.03, 0.03], 0.012), [0, 0.93, 0]),
        around(6, (degrees) =>
          turn(move(plate(soft(even('0 0, .07 .02, 0 .17')), 0.02, 0.01), [0, 0.95, 0.145]), [0, degrees, 0]),
        ),
      ),
      ['#ffb81f', '#fff6a0'],
      { glow: 0.5, triangles: 420 },
    );
    smith.add(twinkles('-0.36 0.98 0.1, 0.37 0.6 0.08'), '#ffffff', { glow: 0.7, triangles: 160 });
  },
} satisfies Record<string, Design>;
