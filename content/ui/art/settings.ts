/** What a player can turn on and off, and whom to ask. */
import { ink } from '../colours';
import type { Picture } from '../picture';
import { circle } from '../shapes';
import { flat, form, seam, shine, stroke } from './paint';
import { at, ball, heart, plump } from './skills/pieces';
import { drawn } from './treasure';

/**
 * The stems are painted first, so the beam covers their upper ends and the round heads their lower
 * ones. Both stems are 50 long and the right one stands 10 higher, which gives the beam its slope;
 * move a stem and its head and the beam must follow.
 */
export const music = (size: number): Picture =>
  drawn(
    size,
    [
      stroke('M38 74 V24 M82 64 V14', '#e8408a', 9),
      plump('M38 20 L82 10 V24 L38 34Z', '#ff9ac4', '#f0408a', 9),
      ball(27, 76, 16, '#ffb4d6', '#e8408a') + ball(71, 66, 16, '#ffb4d6', '#e8408a'),
      shine('M19 71 Q22 66 28 66 M63 61 Q66 56 72 56', 4),
    ].join(''),
  );

/**
 * Box, horn and both waves are centred on y 50: the inner wave runs from 36 to 64, the outer one
 * from 22 to 78. A change on one side of that line needs its mirror on the other.
 */
export const sound = (size: number): Picture =>
  drawn(
    size,
    [
      plump('M10 38 H26 V62 H10Z', '#9b7df5', '#5a34b8', 8),
      plump('M28 38 L52 16 V84 L28 62Z', '#ffffff', '#b4c2ff', 8),
      stroke('M68 36 Q76 50 68 64 M80 22 Q97 50 80 78', '#ffb92e', 9),
    ].join(''),
  );

/** A telephone that trembles. */
export const vibration = (size: number): Picture =>
  drawn(
    size,
    [
      stroke('M18 34 Q10 50 18 66 M82 34 Q90 50 82 66', '#ffb92e', 8),
      at(
        50,
        50,
        plump('M-17 -37 H17 V37 H-17Z', '#9b7df5', '#5a34b8', 12) +
          flat('M-15 -30 H15 V22 H-15Z', '#d5f8ff') +
          flat('M-15 -30 H8 L-15 8Z', '#ffffff') +
          circle(0, 32, 4, '#ffffff'),
        10,
      ),
    ].join(''),
  );

/**
 * The blue shield lies on the white one and leaves a rim of 12 at the top and bottom. The tick
 * comes last, since either shield would cover it.
 */
export const shield = (size: number): Picture =>
  drawn(
    size,
    [
      form('M50 6 Q66 18 88 18 Q92 74 50 95 Q8 74 12 18 Q34 18 50 6Z', '#ffffff', '#b4c2ff'),
      form('M50 18 Q64 27 78 28 Q79 68 50 83 Q21 68 22 28 Q36 27 50 18Z', '#8be9ff', '#2f8ff0'),
      stroke('M36 50 L47 61 L66 38', '#ffffff', 10),
    ].join(''),
  );

/** A letter, closed with a heart. */
export const letter = (size: number): Picture =>
  drawn(
    size,
    [
      plump('M12 26 H88 V80 H12Z', '#fffdf4', '#ffe0b0', 12),
      seam('M10 82 L38 54 M90 82 L62 54', 2.5),
      form('M7 24 Q9 20 14 20 H86 Q91 20 93 24 L56 59 Q50 64 44 59Z', '#ffffff', '#ffeccc'),
      `<path d="M8 25 L44 59 Q50 64 56 59 L92 25" fill="none" stroke="${ink}" stroke-width="3" stroke-linejoin="round"/>`,
      at(50, 58, heart(), 0, 0.42),
    ].join(''),
  );
