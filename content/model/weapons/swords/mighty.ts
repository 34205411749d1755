/** The last ten swords: each of them a legend. */
import { ball, both, box, join, move, plate, star } from '../../solid';
import { bar, blade, type Design, even, handle, mark, outline, ring, rod, soft } from '../smith';

/**
 * Each design hangs its parts on the smith it is given and returns nothing: handle comes first,
 * then one smith.add for each colour, since a colour and a glow belong to a whole add. Outline
 * strings are x y pairs that walk round the edge in order, so swapping two points makes the edge
 * cross itself. Parts overlap freely, and what shows is whatever reaches furthest out, so depths
 * matter as much as outlines. The satisfies clause checks every entry as a Design but keeps the
 * exact names as keys.
 */
export const mightySwords = {
  /** Black crust that breaks over the glow. */
  lava(smith) {
    handle(smith, '#33222c', '#ff8a2a');
    smith.add(
      plate(
        outline(
          '-.1 .14, .1 .14, .19 .3, .15 .5, .21 .68, .12 .86, .02 1, -.12 .84, -.18 .62, -.14 .46, -.2 .28',
        ),
        0.04,
      ),
      ['#ff5a1a', '#ffc23a'],
      { glow: 0.6 },
    );
    // The pieces leave cracks between them on purpose: at the right edge nothing covers y .44 to
    // .55, so the glowing plate shows there. Their depth of 0.062 against the plate's 0.04 lifts
    // them clear of it.
    const crust = [
      '-.07 .17, .03 .17, .0 .33, -.15 .36, -.17 .28',
      '.06 .18, .16 .3, .12 .44, .03 .4',
      '-.11 .41, -.01 .38, .1 .5, .02 .58, -.11 .54',
      '.12 .55, .18 .67, .1 .8, .04 .66',
      '-.14 .6, 0 .63, .05 .8, -.03 .84, -.12 .78',
    ].map((piece) => mark(outline(piece), 0.062));
    smith.add(join(0, ...crust), ['#2e2028', '#54363a'], { triangles: 360 });
    smith.add(join(0, bar(0.2, -0.03, 0.05), ball([0, 0.12, 0], 0.08)), '#3a2830');
  },
  /** Short and broad, behind a round shield. */
  gladiator(smith) {
    handle(smith, '#7a2a22', '#e0a03a');
    smith.add(blade(soft(even('.09 .14, .1 .4, .17 .66, .1 .84, 0 .98'))), ['#d9953a', '#ffe08a']);
    smith.add(ring(0, 0.24, [0, 0.2, 0], 0.075), ['#a8232c', '#e8483f'], { triangles: 320 });
    // The rim runs from radius 0.19 to 0.25, so it bites into the disc and ends 0.01 past its edge
    // at 0.24. The depths climb from 0.075 to 0.085 to 0.095 for the star, which keeps each layer
    // in front of the last.
    smith.add(ring(0.19, 0.25, [0, 0.2, 0], 0.085), ['#d9953a', '#ffd65a'], { triangles: 300 });
    smith.add(move(plate(star(4, 0.16, 0.05), 0.095), [0, 0.2, 0]), '#ffd65a', { triangles: 120 });
  },
  /** Ice grows on cold steel. */
  frostIron(smith) {
    handle(smith, '#2c4a78', '#c8f4ff');
    smith.add(
      plate(
        outline(
          '.05 .16, .2 .16, .32 .36, .16 .32, .28 .62, .12 .54, .1 .8, 0 1.04, -.1 .76, -.12 .6, -.3 .72, -.16 .4, -.33 .44, -.2 .18, -.05 .16',
        ),
        0.03,
        0.008,
        0.06,
      ),
      ['#6fd4ff', '#f2fdff'],
      { glow: 0.25, triangles: 320 },
    );
    // The steel is at most .07 from the middle, inside the deepest notches of the ice (.12 at y
    // .54), and ends at .84, below the ice tip at 1.04.
    smith.add(mark(even('.07 .14, .06 .62, 0 .84'), 0.06), ['#24487c', '#4a86c8'], { triangles: 120 });
  },
  /** Stars on black steel; the moon guards the hand. */
  midnight(smith) {
    handle(smith, '#241a4a', '#ffe27a');
    smith.add(blade(even('.13 .14, .15 .7, 0 1.02'), 0.03), ['#7f6cff', '#b8a8ff'], { glow: 0.3 });
    // The dark face is the glowing blade drawn smaller: .11 against .15 at the widest point and
    // .92 against 1.02 at the tip. The strip left uncovered is the shining edge, so change both
    // outlines together.
    smith.add(mark(even('.095 .16, .11 .69, 0 .92')), ['#140f33', '#2a2063'], { triangles: 120 });
    // Each row is x, y and a size. Size 0.05 gives a star with points at 0.075 and notches at
    // 0.0275, drawn round the origin and then moved into place.
    const stars = [
      [0.0, 0.76, 0.05],
      [-0.045, 0.57, 0.035],
      [0.045, 0.46, 0.045],
    ].map(([x, y, r]) => move(plate(star(4, r! * 1.5, r! * 0.55), 0.064, 0.004), [x!, y!, 0]));
    smith.add(join(0, ...stars), '#fff3b0', { glow: 0.7, triangles: 200 });
    smith.add(
      plate(soft('-.28 .36, -.2 .18, 0 .1, .2 .18, .28 .36, .24 .06, 0 -.04, -.24 .06'), 0.05),
      ['#f5b93a', '#fff0a0'],
      { glow: 0.3 },
    );
  },
  /** The mane is the guard. */
  lion(smith) {
    handle(smith, '#8a3a1c', '#ffd65a');
    smith.add(blade(even('.12 .14, .14 .7, 0 1.02')), ['#ffd65a', '#fffbe0']);
    smith.add(move(plate(soft(star(11, 0.29, 0.2), 3), 0.07), [0, 0.2, 0]), ['#c4501c', '#ff9a3a'], {
      triangles: 420,
    });
    // The face is built in steps towards the front: the head reaches z 0.125, the eyes 0.14, the
    // muzzle 0.15 and the nose 0.17. A larger head would swallow them in that order.
    smith.add(ball([0, 0.2, 0], [0.16, 0.15, 0.125]), ['#f2b23a', '#ffe08a']);
    smith.add(join(0.02, both(ball([0.045, 0.14, 0.11], [0.05, 0.04, 0.04]))), '#fff6de', { triangles: 120 });
    smith.add(
      join(
        0,
        both(ball([0.065, 0.225, 0.11], [0.025, 0.032, 0.03])),
        ball([0, 0.17, 0.145], [0.035, 0.025, 0.025]),
      ),
      '#3a1a14',
      { triangles: 160 },
    );
  },
  /** A bolt with a handle. */
  thunder(smith) {
    handle(smith, '#3f6fe8', '#bfe8ff');
    smith.add(
      plate(
        outline(
          '-.06 .12, .06 .12, .03 .34, .2 .34, .08 .62, .23 .62, .04 1.1, .06 .74, -.1 .74, .02 .47, -.16 .47',
        ),
        0.05,
        0.01,
        0.04,
      ),
      ['#ffb31a', '#fff27a'],
      { glow: 0.45 },
    );
    // The guard's upper notch is at y .21 and the bolt starts at .12, so the two overlap and no
    // gap opens between them.
    smith.add(
      plate(
        outline(
          '-.05 .06, .05 .06, .16 .16, .13 .2, .28 .34, .02 .21, -.02 .21, -.28 .34, -.13 .2, -.16 .16',
        ),
        0.045,
      ),
      ['#2f5fe0', '#7fd0ff'],
    );
  },
  /** For a hand as large as a door. */
  giant(smith) {
    handle(smith, '#5a4a3a', '#6f7f5a');
    smith.add(
      plate(
        outline('-.22 .16, .2 .16, .23 .9, -.08 1.02, -.24 .94, -.24 .62, -.17 .56, -.24 .5'),
        0.055,
        0.01,
        0.05,
      ),
      ['#4f7a5a', '#a8d08a'],
    );
    // The two bands cross, one rising to the right and one falling. Their depths differ, 0.078 and
    // 0.082, so the second lies on top and their faces do not flicker in one plane.
    smith.add(mark('-.25 .3, .22 .38, .22 .48, -.25 .4', 0.078), '#f6ead0', { triangles: 60 });
    smith.add(mark('-.25 .4, .22 .3, .22 .37, -.25 .48', 0.082), '#e2d2b0', { triangles: 60 });
    // The balls sit on z 0 and reach 0.09 both ways, so one ball makes a bump on the front and on
    // the back.
    smith.add(
      join(0, ...[-0.14, 0.02, 0.15].map((x) => ball([x, 0.78, 0], [0.035, 0.035, 0.09]))),
      '#39503f',
      {
        triangles: 160,
      },
    );
    smith.add(box([0, 0.13, 0], [0.28, 0.05, 0.09], 0.03), '#6a5a48');
  },
  /** It rises at the end of the blade. */
  sun(smith) {
    handle(smith, '#b8461c', '#ffe14d');
    smith.add(blade(even('.07 .12, .1 .5, 0 .6'), 0.05), ['#ff7a1f', '#ffd23f']);
    smith.add(bar(0.15, 0.06), '#ffb42e');
    // The notches between the rays lie 0.22 from the centre at y 0.74, so they come down to 0.52
    // and hide the blade's tip at .6. The ball, with radius 0.21, stays just inside them and
    // leaves the rays free.
    smith.add(move(plate(star(12, 0.36, 0.22), 0.03), [0, 0.74, 0]), ['#ff6a1a', '#ffb42e'], {
      glow: 0.35,
      triangles: 320,
    });
    smith.add(ball([0, 0.74, 0], [0.21, 0.21, 0.085]), ['#ffc926', '#fff6a0'], { glow: 0.5 });
  },
  /** Three blades and two wings. */
  warGod(smith) {
    handle(smith, '#5a1420', '#ffd65a');
    smith.add(both(blade('.06 .16, .2 .2, .24 .46, .33 .78, .16 .6, .08 .4', 0.05)), ['#a3142a', '#ff5a4a']);
    smith.add(blade(even('.08 .14, .1 .6, .15 .7, 0 1.08')), ['#c41e30', '#ff7a5a']);
    smith.add(mark(even('.035 .2, .03 .62, .06 .7, 0 .92')), ['#ffb02e', '#fff0a0'], {
      glow: 0.3,
      triangles: 120,
    });
    // This half starts and ends on x 0, so the pair meets in the middle without a slit.
    smith.add(
      both(plate(outline('0 .05, .2 .04, .42 .2, .3 .19, .38 .32, .22 .25, .24 .36, .08 .24, 0 .24'), 0.06)),
      ['#e8982a', '#ffe27a'],
      { triangles: 300 },
    );
    smith.add(ball([0, 0.15, 0], [0.07, 0.08, 0.1]), '#4fe0ff', { glow: 0.5, triangles: 120 });
  },
  /** Cold fire over the skull of a general. */
  marshal(smith) {
    handle(smith, '#2a2038', '#58e8b8');
    smith.add(
      plate(
        soft(
          '-.1 .2, .1 .2, .19 .4, .13 .58, .25 .78, .11 .76, .06 1.1, -.05 .84, -.2 .94, -.12 .66, -.21 .46',
        ),
        0.045,
      ),
      ['#12a88a', '#b8ffd8'],
      { glow: 0.55, triangles: 320 },
    );
    smith.add(mark(soft(even('.04 .26, .06 .44, .03 .6, 0 .8')), 0.064), '#f0fff4', {
      glow: 0.7,
      triangles: 120,
    });
    // Four numbers make a point here: x, y, z and radius. The horn starts at .1 .26, inside the
    // skull's ball, which hides its blunt root, and thins from .06 to .01.
    smith.add(both(rod('.1 .26 0 .06, .28 .26 0 .05, .34 .46 0 .01')), ['#3a2c54', '#7a62a8']);
    smith.add(
      join(0.03, ball([0, 0.22, 0], [0.15, 0.13, 0.12]), box([0, 0.1, 0.01], [0.085, 0.055, 0.085], 0.03)),
      ['#d8d0e8', '#ffffff'],
    );
    // These dark balls reach z 0.14, past the skull's 0.12, so they show as sockets without any
    // cutting.
    smith.add(both(ball([0.06, 0.2, 0.09], [0.042, 0.045, 0.05])), '#1f1830', {
      triangles: 160,
    });
  },
} satisfies Record<string, Design>;
