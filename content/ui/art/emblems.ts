/** Small things that stand for one word: closed, power, best of all. */
import { ink } from '../colours';
import { type Picture, put, sized } from '../picture';
import { circle } from '../shapes';
import { flat, form, jewel, mirrored, seam, shine, stroke } from './paint';
import { at, ball, heart, lined, plump, plus, sword } from './skills/pieces';
import { drawn } from './treasure';

/** A padlock on something not yet open, with a keyhole or with what opens it. */
export const lock = (size = 56, above?: Picture): Picture =>
  drawn(
    size,
    [
      stroke('M32 48 V32 Q32 12 50 12 Q68 12 68 32 V48', '#8a80b8', 12),
      stroke('M32 48 V32 Q32 12 50 12 Q68 12 68 32 V48', '#c9c0ea', 6),
      form(
        'M22 44 H78 Q86 44 86 52 V86 Q86 94 78 94 H22 Q14 94 14 86 V52 Q14 44 22 44Z',
        '#ffe27a',
        '#f0991a',
      ),
      above
        ? put(above, 50 - above.width / 2, 69 - above.height / 2)
        : circle(50, 66, 7, ink) + stroke('M50 68 V80', ink, 6),
    ].join(''),
  );

/**
 * The bolt is a single closed outline from 60,4 at the top to 36,96 at the bottom. The shine comes
 * second because later shapes cover earlier ones.
 */
export const energy = (size: number): Picture =>
  drawn(size, form('M60 4 L20 56 H46 L36 96 L82 40 H54Z', '#fff08a', '#ff9d1f') + shine('M54 18 L36 44'));

/** A strong arm with a champion's wristband. */
export const power = (size: number): Picture =>
  drawn(
    size,
    [
      form(
        'M18 34 H44 Q49 44 45 56 Q56 36 74 41 Q95 48 95 72 Q94 92 68 91 Q40 98 19 88 Q4 78 8 58 Q10 44 18 34Z',
        '#ffdf9a',
        '#f5a23a',
      ),
      seam('M45 56 Q42 64 34 67', 3.5),
      shine('M62 50 Q74 46 82 57', 5),
      flat('M13 42 Q14 36 17 31 H45 Q48 38 47 46 Q30 50 13 42Z', '#e8408a'),
      plump('M20 10 H44 Q48 18 44 28 H20 Q13 19 20 10Z', '#ffe9b4', '#ffbf5c', 8),
      seam('M27 8 V17 M36 8 V17', 3),
    ].join(''),
  );

/**
 * Painted from back to front: the points end at y 78, and the band from 74 to 86 covers their
 * feet. The three jewels sit at y 80, the middle of that band, so they have to move with it.
 */
export const crown = (size: number): Picture =>
  drawn(
    size,
    [
      form('M14 78 L8 34 L30 50 L50 18 L70 50 L92 34 L86 78Z', '#fff3a0', '#ffb01f'),
      mirrored(ball(91, 31, 8, '#ff9ac4', '#f0408a')),
      ball(50, 16, 9, '#8be9ff', '#2f8ff0'),
      plump('M17 74 H83 V86 H17Z', '#ffd65a', '#e8861a', 8),
      jewel(50, 80, 5, '#f0408a') + jewel(28, 80, 4, '#5cc7ff') + jewel(72, 80, 4, '#5cc7ff'),
      shine('M20 48 L23 66', 4.5),
    ].join(''),
  );

/**
 * The scale works about the origin: a point at 10,-40 goes to 8,-45.6. Whatever doesn't lie around
 * 0,0 is shifted as well as stretched.
 */
const slim = `<g transform="scale(.8 1.14)">${sword()}</g>`;
/**
 * One sword drawn twice, leaning 45 degrees either way. The places 57 and 43 lie 7 to each side of
 * the middle, so keep them symmetrical about 50.
 */
export const swords = (size: number): Picture =>
  sized(size, lined(at(57, 50, slim, -45, 0.92), at(43, 50, slim, 45, 0.92)));

/**
 * Heart and plus go through separate calls of lined, where the two swords share one. The plus
 * comes second and so lies over the lower right of the heart.
 */
export const healing = (size: number): Picture =>
  sized(size, lined(at(48, 50, heart(), 0, 1.02)) + lined(at(76, 74, plus())));

/** Somebody has something to say. */
export const speech = (size: number): Picture =>
  drawn(
    size,
    plump('M16 18 H84 V66 H50 L30 86 V66 H16Z', '#ffffff', '#cfd4f4', 14) +
      [30, 50, 70].map((x) => circle(x, 43, 6, '#7a5fd6')).join(''),
  );
