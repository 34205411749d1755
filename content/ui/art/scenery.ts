/** What stands behind the screens. Taller screens stretch it a little, so it is drawn for a height between. */
import { ink, skins } from '../colours';
import { townPlace } from '../loading-places';
import { type Picture, picture, put, sized } from '../picture';
import { circle, corners, fade, halo, outlined, rect } from '../shapes';

/**
 * Hall, wallpaper, sky and the foot of each hill use this space. The town shares the width but has
 * its own height, and dialog and motes have sizes of their own.
 */
export const [width, height] = [750, 1480];

/**
 * The definition of the gradient travels in the same string as the rectangle that refers to it, so
 * a caller can't lose one of them.
 */
export function sky(...colours: string[]): string {
  const air = fade(...colours);
  return air.def + rect(0, 0, width, height, 0, air.fill);
}

/**
 * Wedges around one point, each filling half of its share of the circle: 18 of them make beams of
 * 10 degrees with gaps of 10 degrees.
 */
export const beams = (x: number, y: number, count: number, opacity: number) =>
  Array.from({ length: count }, (_, i) => {
    const [a, b] = [i, i + 0.5].map((k) => (k * 2 * Math.PI) / count) as [number, number];
    // The far ends must lie outside the picture. From 375, 470 the farthest corner is about 1077
    // away, so 1700 leaves no end in sight there.
    const far = (angle: number): [number, number] => [x + Math.cos(angle) * 1700, y + Math.sin(angle) * 1700];
    return `<polygon points="${corners([[x, y], far(a), far(b)])}" fill="#fff" opacity="${opacity}"/>`;
  }).join('');

/**
 * The glow falls to 42 percent of its strength at half the radius and to nothing at the edge, so
 * no rim shows. An opacity of 0.34 is about 0.14 halfway out.
 */
export const light = (x: number, y: number, r: number, colour: string, opacity: number) => {
  const fill = halo(colour, [
    [0, opacity],
    [0.5, opacity * 0.42],
    [1, 0],
  ]);
  return fill.def + circle(x, y, r, fill.fill);
};

/** A small ghost, 100 high. */
export const ghostBody =
  'M50 6 Q88 6 88 50 V92 Q78 98 70 86 Q60 98 50 87 Q40 98 30 86 Q22 98 12 92 V50 Q12 6 50 6Z';
/**
 * The mood changes nothing but the eyes; body, mouth and cheeks are shared. All coordinates belong
 * to a space of 100, and the size is applied at the end.
 */
export const ghost = (size: number, mood: 'happy' | 'sly' = 'happy'): Picture => {
  const body = fade('#ffffff', '#b9c4ff');
  const eyes =
    mood === 'happy'
      ? `<ellipse cx="36" cy="46" rx="6" ry="9" fill="${ink}"/><ellipse cx="64" cy="46" rx="6" ry="9" fill="${ink}"/><circle cx="34" cy="42" r="2.6" fill="#fff"/><circle cx="62" cy="42" r="2.6" fill="#fff"/>`
      : `<path d="M26 38 L44 46 Q40 54 33 53 Q26 50 26 38Z M74 38 L56 46 Q60 54 67 53 Q74 50 74 38Z" fill="${ink}"/>`;
  const svg = `${body.def}<path d="${ghostBody}" fill="${body.fill}"/>${eyes}<path d="M42 62 Q50 72 58 62Z" fill="${ink}"/><ellipse cx="25" cy="58" rx="6" ry="4" fill="#ff9fc9" opacity=".8"/><ellipse cx="75" cy="58" rx="6" ry="4" fill="#ff9fc9" opacity=".8"/>`;
  return sized(size, outlined(svg, 4));
};

/** A paper lantern with its light. */
export const lantern = (x: number, y: number, size: number) =>
  `${light(x, y, size * 2.4, '#ffd27a', 0.55)}<path d="M${x} 0 V${y - size * 0.6}" stroke="${ink}" stroke-width="4"/>${rect(x - size / 2, y - size * 0.55, size, size * 1.1, size * 0.42, '#f2603c', `stroke="${ink}" stroke-width="5"`)}${rect(x - size * 0.22, y - size * 0.5, size * 0.44, size, size * 0.2, '#ffb04a')}${rect(x - size * 0.3, y - size * 0.68, size * 0.6, size * 0.2, 4, '#ffd65a', `stroke="${ink}" stroke-width="4"`)}${rect(x - size * 0.3, y + size * 0.46, size * 0.6, size * 0.2, 4, '#ffd65a', `stroke="${ink}" stroke-width="4"`)}`;

/** A crooked tower of many roofs, its foot at the given place. */
export function tower(
  x: number,
  foot: number,
  size: number,
  wall: string,
  roof: string,
  lit: string,
): string {
  // Each floor is narrower than the one below but equally high. At size 460 the half widths are
  // about 138, 113, 88 and 63, and each floor is about 120 high.
  const floors = [1, 0.82, 0.64, 0.46];
  // Shared by all passes of the map below: each one lifts it by a floor, so the floors must be
  // worked through from the ground up. The walls reach 1.04 times the size above the foot, and the
  // peak about 1.26 times.
  let y = foot;
  return floors
    .map((k, i) => {
      const [half, high] = [size * 0.3 * k, size * 0.26];
      y -= high;
      const window = `<path d="M${x - half * 0.26} ${y + high} V${y + high * 0.58} Q${x} ${y + high * 0.3} ${x + half * 0.26} ${y + high * 0.58} V${y + high}Z" fill="${lit}"/>`;
      const eave = half * 1.65;
      // The top floor alone gets a peak; the others have a flat roof on which the next floor
      // stands. The 3 is the last index of the floors, so it must follow when their number
      // changes.
      const top = i === 3 ? `L${x} ${y - high * 0.85}` : '';
      // The wall reaches 2 below its floor to overlap what is beneath, and a later floor is
      // painted over the roof under it. The eaves hang 16 below the top of the wall whatever the
      // size of the tower.
      return `${rect(x - half, y, half * 2, high + 2, 0, wall)}${window}<path d="M${x - eave} ${y - 2} Q${x - half} ${y - 2} ${x - half * 0.7} ${y - high * 0.36} ${top} L${x + half * 0.7} ${y - high * 0.36} Q${x + half} ${y - 2} ${x + eave} ${y - 2} L${x + eave * 0.86} ${y + 16} H${x - eave * 0.86}Z" fill="${roof}"/>`;
    })
    .join('');
}

/**
 * The outline starts at the lower left corner, so the points must first climb the left edge with a
 * V and end at x 750. Otherwise the closing V doesn't run down the right edge.
 */
export const hill = (points: string, colour: string) =>
  `<path d="M0 ${height} ${points} V${height}Z" fill="${colour}"/>`;
/**
 * The given place is the middle of the foot. The stone is as wide as its size and 1.3 times as
 * high: 68 wide gives about 88 high.
 */
export const grave = (x: number, y: number, size: number, colour: string) =>
  `<path d="M${x - size / 2} ${y} V${y - size * 0.8} Q${x - size / 2} ${y - size * 1.3} ${x} ${y - size * 1.3} Q${x + size / 2} ${y - size * 1.3} ${x + size / 2} ${y - size * 0.8} V${y}Z" fill="${colour}"/>`;

/** Height for which the town is drawn. The longest screens have more sky above it. */
const townHeight = 1800;

/** A little lower than it was drawn, on the lower edge of the town's picture. */
const lowered = (svg: string) =>
  `<g transform="translate(0 ${townHeight - height * 0.9}) scale(1 .9)">${svg}</g>`;

/** The first picture that a player sees: the haunted town under the moon. A taller screen shows more of its sky. */
export function town(): Picture {
  // Not made with sky, because this air must fill the height of townPlace. The lanterns hang from
  // the top edge outside the moved group, while the group keeps its distance from the lower edge.
  // Inside it things are painted from far to near, so hills hide the feet of towers.
  const air = fade('#17104a', '#2a1f6b', '#5a43c0', '#a678ea', '#f2b0e0');
  return picture(
    width,
    townPlace.height,
    [
      air.def + rect(0, 0, width, townPlace.height, 0, air.fill),
      lantern(66, 758, 68) + lantern(690, 733, 56),
      `<g transform="translate(0 ${townPlace.height - townHeight})">`,
      light(375, 970, 540, '#ffeec2', 0.75),
      circle(375, 970, 202, '#fff3cf'),
      circle(312, 914, 32, '#f5dfae'),
      circle(437, 1016, 45, '#f5dfae'),
      circle(418, 867, 19, '#f5dfae'),
      ...[
        [90, 585],
        [640, 684],
        [210, 738],
        [560, 549],
        [700, 891],
        [50, 900],
        [330, 621],
        [240, 70],
        [620, 150],
        [120, 250],
        [440, 290],
        [700, 400],
        [280, 440],
      ].map(([x, y], i) => circle(x!, y!, 3 + (i % 3), '#fff', 'opacity=".8"')),
      lowered(hill('V940 Q150 850 300 930 Q480 1000 750 860', '#7a58cc')),
      tower(590, 1332, 310, '#4b3596', '#3b2880', '#ffd67a'),
      tower(150, 1350, 235, '#4b3596', '#3b2880', '#ffb65a'),
      lowered(hill('V1010 Q200 950 420 1040 Q600 1090 750 1000', '#4a3598')),
      tower(375, 1476, 460, '#33236f', '#241650', '#ffe08a'),
      lowered(hill('V1150 Q220 1060 400 1130 Q600 1190 750 1110', '#33236f')),
      grave(90, 1539, 68, '#241650') + grave(660, 1530, 80, '#241650') + grave(580, 1557, 54, '#2b1a5c'),
      lowered(hill('V1250 Q260 1170 480 1240 Q640 1290 750 1230', '#241650')),
      put(ghost(144), 72, 1368) + put(ghost(106, 'sly'), 562, 1388) + put(ghost(74), 301, 1470),
      '</g>',
    ].join(''),
  );
}

/** Behind most windows and full screens: quiet enough to read on. */
export const hall = (): Picture =>
  picture(
    width,
    height,
    [
      sky('#33288a', '#5d47c4', '#8f6fe2', '#b794f0'),
      beams(375, 470, 18, 0.045),
      light(375, 470, 520, '#ffe9ff', 0.34),
      hill('V1000 L90 940 L190 1000 L260 920 L360 1010 L520 1000 L600 900 L680 980 L750 930', '#7355cf'),
      hill('V1130 Q190 1070 375 1120 Q580 1170 750 1090', '#6446bd'),
      hill('V1290 Q240 1230 440 1280 Q620 1320 750 1260', '#5638a8'),
    ].join(''),
  );

/** Behind shops: a wall papered with little ghosts. */
export function wallpaper(): Picture {
  const motif = `<path d="${ghostBody}" fill="#fff"/>`;
  const [across, down] = [150, 148];
  // Seven columns in eleven rows.
  const pattern = Array.from({ length: 77 }, (_, i) => {
    const row = Math.floor(i / 7);
    // Odd rows start half a step further left, at -130 instead of -55. Seven steps of 150 still
    // carry both kinds past the right edge.
    const x = (i % 7) * across - (row % 2 ? across : across / 2) + 20;
    return `<g transform="translate(${x} ${row * down - 60}) rotate(${row % 2 ? 14 : -14} 50 50) scale(.62)" opacity=".06">${motif}</g>`;
  });
  return picture(
    width,
    height,
    [
      sky('#2b2470', '#4a3aa8', '#5f3fae'),
      ...pattern,
      light(375, 420, 560, '#b9a0ff', 0.35),
      rect(0, 0, width, 16, 0, ink, 'opacity=".25"'),
    ].join(''),
  );
}

/** A window without content; stretch it with 60 pixels of border on all sides. */
export function dialog(): Picture {
  // All corners must finish bending within the border of 60, or stretching would distort them. The
  // tightest case is the lower edge of the body: it ends at 158 and, with a radius of 38, starts
  // to bend at 120, exactly where the border begins.
  const s = skins.violet;
  const body = fade('#8a6be8', '#5f44c2');
  // Painted from the outside in. The body is 8 shorter than the lip beneath it, which leaves the
  // lip visible along the lower edge.
  return picture(
    180,
    180,
    [
      body.def,
      rect(0, 8, 180, 172, 44, ink, 'opacity=".3"'),
      rect(0, 0, 180, 172, 44, ink),
      rect(6, 6, 168, 160, 38, s.lip),
      rect(6, 6, 168, 152, 38, body.fill),
      rect(18, 18, 144, 130, 28, '#3f2c92', 'opacity=".55"'),
      rect(13, 13, 154, 140, 32, 'none', 'stroke="#fff" stroke-opacity=".25" stroke-width="4"'),
    ].join(''),
  );
}

/** Sparks that rise past a screen; one sheet follows the other. */
export function motes(): Picture {
  // These hide the sizes of the same name above, just as the gradient below hides the function
  // light.
  const [width, height] = [750, 962];
  // One gradient serves all the sparks, so its definition is written once, before them.
  const light = halo('#ffe9b0', [
    [0, 0.85],
    [0.4, 0.3],
    [1, 0],
  ]);
  // Spark 1 lands near 566, 544 and spark 2 near 382, 156. Heights stay between 30 and 932, so
  // even the largest spark isn't cut where two sheets meet.
  const spots = Array.from({ length: 22 }, (_, i) => {
    // Steps that never meet again spread the sparks evenly.
    const [x, y] = [((i * 0.7549) % 1) * width, 30 + ((i * 0.5698) % 1) * (height - 60)];
    // Runs through 5, 10, 6, 11, 7, 12, 8, 13, 9 and then starts again.
    const r = 5 + ((i * 5) % 9);
    return circle(x, y, r, light.fill);
  });
  return picture(width, height, light.def + spots.join(''));
}
