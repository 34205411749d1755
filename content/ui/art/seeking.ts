/** What matching and hide-and-seek tell their story with. */
import { layers, type Picture, put, sized } from '../picture';
import { freshId } from '../shapes';
import { flat, form, jewel, mirrored, seam, shine, stroke } from './paint';
import { alarm, at, ball, band, lined, plump, spirit } from './skills/pieces';
import { drawn } from './treasure';

/** A ghost who looks through a golden lens. */
export function lens(size: number): Picture {
  // Ids count for the whole page, so a fixed one would let several lenses share a single clip
  // path.
  const glass = freshId();
  // The handle comes first so that the rim covers its end. The ghost is cut to the glass of radius
  // 29, and the seam then runs along that cut. Its arc ends at 41.8 instead of 42 because SVG
  // draws nothing for an arc whose ends coincide.
  return drawn(
    size,
    [
      band('M66 66 L88 88', '#8a4a3c', 15) + band('M66 66 L74 74', '#ffad1f', 17),
      ball(42, 42, 38, '#ffe566', '#f0991a'),
      ball(42, 42, 29, '#8fe4ff', '#3f8ff0'),
      `<clipPath id="${glass}"><circle cx="42" cy="42" r="29"/></clipPath>`,
      `<g clip-path="url(#${glass})">${lined(at(43, 53, spirit('happy'), 0, 0.56))}</g>`,
      seam('M71 42 A29 29 0 1 1 70.9 41.8Z', 3.5),
      shine('M21 36 Q25 24 36 20', 5),
    ].join(''),
  );
}

/** Blue flowers on white porcelain: many a ghost has hidden in it. */
export const vase = (size: number): Picture =>
  drawn(
    size,
    [
      form(
        'M38 6 H62 Q68 6 66 14 L62 26 Q90 36 88 60 Q86 82 66 94 H34 Q14 82 12 60 Q10 36 38 26 L34 14 Q32 6 38 6Z',
        '#ffffff',
        '#c4d2f4',
      ),
      stroke('M38 25 Q50 30 62 25', '#3f6ae0', 5),
      stroke('M13 52 Q50 64 87 52 M20 78 Q50 88 80 78', '#3f6ae0', 4.5),
      flat(
        'M50 60 Q58 62 56 70 Q64 70 60 77 Q54 80 50 75 Q46 80 40 77 Q36 70 44 70 Q42 62 50 60Z',
        '#3f6ae0',
      ),
      mirrored(stroke('M64 69 Q72 64 78 68', '#3f6ae0', 4) + stroke('M60 42 Q70 38 76 44', '#7a9cf5', 4)),
      seam('M36 14 H64', 3),
      shine('M22 58 Q22 44 34 36', 5),
    ].join(''),
  );

/**
 * The bars come after the glass and overlap its ends by 1, at 14 and at 86, so no gap shows. The
 * jewels sit at 11.5 and 88.5, the middle of each bar.
 */
export const hourglass = (size: number): Picture =>
  drawn(
    size,
    [
      form('M22 14 H78 Q78 38 57 50 Q78 62 78 86 H22 Q22 62 43 50 Q22 38 22 14Z', '#e8fbff', '#9ccdf8'),
      form(
        'M30 30 H70 Q64 40 52 47 L52 66 Q68 72 72 84 H28 Q32 72 48 66 L48 47 Q36 40 30 30Z',
        '#ff9ad0',
        '#e8408a',
      ),
      shine('M30 24 Q32 34 40 41 M31 80 Q32 72 36 67', 4.5),
      plump('M20 8 H80 V15 H20Z M20 85 H80 V92 H20Z', '#ffe27a', '#f0991a', 8),
      jewel(50, 11.5, 4.5, '#7af0ff') + jewel(50, 88.5, 4.5, '#7af0ff'),
    ].join(''),
  );

/** Time runs out. */
export const alarmClock = (size: number): Picture => sized(size, lined(at(50, 48, alarm, 0, 1.04)));

/** Three heroes who look at the player, one before the others. */
export function crowd(heads: Record<string, Picture>, size: number): Picture {
  // Left and top on a grid of 72. The order is also the order of painting, so the last one stands
  // in front.
  const places = { Archer_1: [30, 2], Wizard_1: [0, 4], Warrior_1: [13, 26] } as const;
  const faces = Object.entries(places).map(([name, [x, y]]) => {
    // At size 144 this is 2, so a head is 88 wide and the first one stands at 60, 4.
    const k = size / 72;
    // A missing head leaves its place empty, and the others don't move up.
    return heads[name] ? put(heads[name], x * k, y * k, 44 * k) : '';
  });
  return layers(size, size, ...faces);
}
