/** The first ten swords: found at home, on the road and in the fields. */
import { ball, both, box, join, plate } from '../../solid';
import { bar, blade, type Design, even, handle, mark, outline, ring, rod, soft } from '../smith';

/**
 * The number of keys here and in mightySwords decides how many rounds of merged weapons index.ts
 * makes for all careers, and their order decides the ids. Swords are drawn in the x-y plane with
 * the grip at the origin.
 */
export const humbleSwords = {
  /** Freshly carved: a leaf still grows on it. */
  wooden(smith) {
    // Spans -0.14 to 0.12 with the knob below, which is why bars sit at 0.12 and blades start near
    // 0.13.
    handle(smith, '#7a4a2c', '#a8703f');
    smith.add(bar(0.17, 0, 0.042), '#8a5a34');
    // The text gives the right half; even() adds the mirror image but not a second copy of points
    // at x = 0. Four points become seven here, with a single tip.
    smith.add(blade(even('.1 .13, .12 .6, .1 .8, 0 .94')), ['#c98f5a', '#f0c48c']);
    smith.add(mark('-.05 .25, -.02 .25, -.015 .7, -.04 .7'), '#a06a3c', { triangles: 60 });
    smith.add(mark('.03 .35, .05 .35, .045 .78, .025 .78'), '#a06a3c', { triangles: 60 });
    smith.add(plate(soft('.1 .56, .2 .55, .32 .68, .2 .7'), 0.02), ['#4fa83a', '#8fe05a']);
  },
  /** A parcel's flaps and tape. */
  cardboard(smith) {
    handle(smith, '#b98a52', '#8a6236');
    smith.add(box([0, 0.14, 0], [0.22, 0.045, 0.06], 0.01), '#c99a5e');
    smith.add(plate(outline('-.13 .17, .13 .17, .13 .8, .21 .93, .04 .88, -.13 .94'), 0.035, 0.006), [
      '#d9a866',
      '#efc78c',
    ]);
    // Reaches 0.14 to both sides against the box's 0.13, so the tape laps over its edges.
    smith.add(mark('-.14 .3, .14 .36, .14 .45, -.14 .39'), '#f4f7ff', { triangles: 60 });
    // Half an arrow: the shaft is 0.03 wide up to 0.62, where the head steps out to 0.09 and runs
    // to its point at 0.78.
    smith.add(mark(even('.03 .52, .03 .62, .09 .62, 0 .78')), '#e0483a', { triangles: 90 });
  },
  /** The lid of a tin, its ring still on. */
  tin(smith) {
    handle(smith, '#5a6478', '#8f9bb3');
    smith.add(box([0, 0.2, 0], [0.14, 0.1, 0.1], 0.03), '#e2453c');
    // The two rims sit on the ends of the tin, 0.1 below and above its centre at 0.2.
    smith.add(join(0, ...[0.1, 0.3].map((y) => box([0, y, 0], [0.16, 0.022, 0.12], 0.012))), '#dfe6f2');
    // Written out in full, up the right side and down the left, so a change to one tooth has to be
    // made on both sides.
    smith.add(
      plate(
        outline(
          '.09 .32, .16 .38, .1 .44, .17 .51, .11 .57, .17 .64, .1 .7, .12 .8, 0 .94, -.12 .8, -.1 .7, -.17 .64, -.11 .57, -.17 .51, -.1 .44, -.16 .38, -.09 .32',
        ),
        0.03,
      ),
      ['#9fabc0', '#eef3fb'],
    );
    smith.add(ring(0.035, 0.065, [0, 0.62, 0], 0.05), '#6f7c94');
  },
  /** Breakfast included. */
  copper(smith) {
    handle(smith, '#4a3128', '#e08a4a');
    smith.add(rod('0 .1 0 .035, 0 .45 0 .045'), '#b9602f');
    // With an inner radius of 0 the ring is a full disc. Pan, inside, egg white and yolk share
    // nearly the same centre and show one above the other by thickness alone: 0.045, 0.056, 0.07
    // and 0.11.
    smith.add(ring(0, 0.29, [0, 0.68, 0], 0.045), ['#c4622c', '#f09a58'], { triangles: 320 });
    smith.add(ring(0, 0.225, [0, 0.68, 0], 0.056), '#7a3a22', { triangles: 160 });
    smith.add(plate(soft('-.15 .6, -.02 .55, .13 .58, .16 .7, .07 .82, -.08 .8, -.17 .73'), 0.07), '#fffaf0');
    smith.add(ball([0.01, 0.69, 0], [0.075, 0.075, 0.11]), '#ffc02e', { triangles: 120 });
  },
  knight(smith) {
    handle(smith, '#2f5fd0', '#ffcf4a');
    smith.add(bar(0.27, 0.02, 0.045), ['#e0982f', '#ffdf70']);
    smith.add(blade(even('.1 .14, .095 .78, 0 1.02')), ['#b9c8e4', '#ffffff']);
    smith.add(mark(even('.028 .16, .02 .74, 0 .8')), '#3f7dff', { triangles: 60 });
    smith.add(plate(even('0 .01, .09 .08, .1 .2, 0 .2'), 0.07), '#3f7dff', { triangles: 120 });
  },
  pirate(smith) {
    handle(smith, '#2e2638', '#ffcf4a');
    // One bent rod is both guard and hand cover: it starts under the grip, passes it on the right
    // at 0.17 and ends at the left above the hand.
    smith.add(rod('-.02 -.15 0 .025, .15 -.08 0 .04, .17 .08 0 .04, -.16 .14 0 .035'), [
      '#e0982f',
      '#ffd65a',
    ]);
    smith.add(blade(soft('-.07 .14, .07 .14, .1 .4, .22 .68, .4 .9, .14 .94, -.03 .74, -.11 .45'), 0.09), [
      '#aebbd0',
      '#f4f8ff',
    ]);
    // Skull and jaw are 0.055 and 0.05 deep against the blade's 0.036, so one solid shows on both
    // faces.
    smith.add(
      join(
        0,
        ball([0.07, 0.62, 0], [0.068, 0.06, 0.055]),
        box([0.055, 0.555, 0], [0.035, 0.025, 0.05], 0.01),
      ),
      '#2b2338',
      { triangles: 160 },
    );
    smith.add(
      plate(outline('-.1 .1, .02 .16, -.1 .22, -.26 .14, -.32 .02, -.2 .05, -.22 -.08, -.12 .02'), 0.03),
      '#e8423f',
    );
  },
  /** Long, curved and without a home. */
  drifter(smith) {
    // Drawn here instead of with handle(), because this grip is longer, leans to the left at its
    // foot and has no knob.
    smith.add(rod('-.05 -.24 0 .038, 0 .12 0 .038'), '#d13a44');
    // `y * 0.2` roughly follows the lean of the grip, -0.18 giving -0.036. A depth of 0.05 passes
    // the grip's 0.038, so the studs show in front and behind.
    smith.add(
      join(0, ...[-0.18, -0.08, 0.02].map((y) => ball([y * 0.2, y, 0], [0.03, 0.03, 0.05]))),
      '#fff1d0',
      { triangles: 120 },
    );
    smith.add(ball([0, 0.13, 0], [0.13, 0.03, 0.1]), '#ffcf4a', { triangles: 100 });
    smith.add(blade(soft('-.065 .15, .065 .15, .07 .5, .13 .8, .25 1.08, .06 .93, -.04 .6'), 0.05), [
      '#d4deee',
      '#ffffff',
    ]);
    // Thinner than mark's usual 0.052, yet still above the blade's 0.036, as it has to be to show.
    // Its points keep close to the left edge of the blade.
    smith.add(mark(soft('-.07 .15, -.01 .15, .005 .5, .06 .82, .22 1.06, .04 .93, -.05 .6'), 0.046), [
      '#34406a',
      '#5568a0',
    ]);
    smith.add(
      plate(soft('.05 .1, .16 .06, .28 .14, .38 .06, .34 -.04, .24 .04, .14 -.03'), 0.018),
      '#d13a44',
    );
  },
  stone(smith) {
    handle(smith, '#7a5230', '#9a9482');
    smith.add(
      plate(
        outline(
          '-.13 .12, .12 .1, .2 .26, .16 .42, .23 .6, .15 .78, .03 .92, -.13 .86, -.2 .66, -.14 .5, -.21 .28',
        ),
        0.07,
        0.012,
        0.06,
      ),
      ['#7d7a88', '#c4c2cc'],
    );
    // The stone is 0.07 thick, so mark's default of 0.052 would leave the crack buried; the moss
    // below needs its 0.082 for the same reason.
    smith.add(mark('.02 .3, .06 .4, .0 .5, .07 .62, .03 .63, -.05 .5, .02 .4', 0.088), '#4b4758');
    smith.add(plate(soft('-.2 .66, -.06 .72, .06 .68, .16 .78, .04 .94, -.14 .88'), 0.082), [
      '#5f9a3a',
      '#96d04f',
    ]);
    smith.add(
      join(0, bar(0.14, 0, 0.055), ...[-1, 1].map((x) => ball([x * 0.08, 0.12, 0.03], 0.05))),
      '#c99a5e',
    );
  },
  bison(smith) {
    handle(smith, '#5a3320', '#f4e6c8');
    // The root at 0.08 lies inside the head, whose radius is 0.15, so the horn and its mirror
    // image grow out of it without a gap.
    const horn = rod('.08 .2 0 .075, .27 .18 0 .065, .36 .32 0 .045, .3 .47 0 .01');
    smith.add(blade(even('.1 .2, .13 .7, 0 .98')), ['#c08a5a', '#ffe3b8']);
    smith.add(ball([0, 0.2, 0], [0.15, 0.14, 0.11]), ['#5a2f1c', '#8a4f2c']);
    smith.add(ball([0, 0.13, 0.06], [0.08, 0.06, 0.07]), '#c98f6a', { triangles: 120 });
    smith.add(both(horn), ['#e8cfa0', '#fffaf0'], { triangles: 300 });
  },
  dragon(smith) {
    handle(smith, '#4a1a24', '#ffcf4a');
    const wing = plate(outline('.05 .12, .2 .2, .34 .44, .36 .26, .44 .22, .32 .14, .32 .04, .2 .08'), 0.024);
    smith.add(both(wing), ['#a81f2c', '#ff7a4a']);
    // Mirrored first, softened second: the curve then runs through the tip and across the foot as
    // one closed line. Six points become eleven, and soft makes 33 of them.
    smith.add(blade(soft(even('.09 .14, .16 .28, .08 .44, .15 .6, .07 .76, 0 1.05'))), [
      '#c4202c',
      '#ff5a3f',
    ]);
    // Repeats the waves of the blade at a smaller width, so the two outlines should change
    // together.
    smith.add(mark(soft(even('.03 .2, .06 .3, .025 .46, .05 .6, 0 .82'))), ['#ffb02e', '#ffe98a'], {
      glow: 0.3,
      triangles: 120,
    });
    smith.add(ball([0, 0.14, 0], [0.08, 0.08, 0.075]), '#ffd84a', { glow: 0.4, triangles: 120 });
  },
} satisfies Record<string, Design>;
