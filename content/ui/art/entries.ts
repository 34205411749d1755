/** Things that stand for a screen: the lobby's ways, and the same things where they come up again. */
import { ink, skins } from '../colours';
import type { Picture } from '../picture';
import { circle, outlined } from '../shapes';
import { flat, form, mirrored, seam, shine, stroke } from './paint';
import { around, at, ball, plump, star } from './skills/pieces';
import { drawn } from './treasure';

/** Today's page carries a star. */
export const calendar = (size: number): Picture =>
  drawn(
    size,
    [
      plump('M14 24 H86 V90 H14Z', '#fffdf4', '#ffe3b8', 12),
      flat('M8 46 V28 Q8 18 18 18 H82 Q92 18 92 28 V46Z', '#ee4a50'),
      flat('M8 46 V40 H92 V46Z', '#b8283f'),
      ...[28, 50, 72].map((x) => stroke(`M${x} 8 V28`, ink, 12) + stroke(`M${x} 8 V28`, '#f4efff', 6.5)),
      at(50, 70, star(), 0, 0.58),
    ].join(''),
  );

/**
 * The bow comes first, so that the lid, which starts at y 32, covers its feet at 30 to 34. The
 * ribbon is painted twice: in full down to 94, then lighter down to 52, just past the lid's edge
 * at 48. The seam under the lid stops at x 40 and goes on at 60 to leave the ribbon free.
 */
export const gift = (size: number): Picture =>
  drawn(
    size,
    [
      mirrored(form('M50 30 Q56 2 76 6 Q92 12 80 28 Q70 34 50 30Z', '#ff8fb0', '#e02f6a')),
      plump('M16 48 H84 V90 H16Z', '#ffd65a', '#f0951a', 8),
      plump('M10 32 H90 V48 H10Z', '#ffee9a', '#ffc02e', 8),
      flat('M40 28 H60 V94 H40Z', '#f0408a'),
      flat('M40 28 H60 V52 H40Z', '#ff7ab0'),
      seam('M12 52 H40 M60 52 H88', 3),
      ball(50, 27, 9, '#ff9ac4', '#f0408a'),
      shine('M18 38 H30', 4.5),
    ].join(''),
  );

/** The stall at which everything is sold. */
export const stall = (size: number): Picture =>
  drawn(
    size,
    [
      flat('M16 40 H84 V94 H16Z', '#4a2f7a'),
      ball(36, 62, 9, '#ffe27a', '#f0951a') +
        ball(53, 62, 9, '#8be9ff', '#2f8ff0') +
        ball(69, 62, 9, '#ff9fc9', '#e8407f'),
      flat('M12 40 H22 V94 H12Z M78 40 H88 V94 H78Z', '#c9803f'),
      plump('M12 72 H88 V92 H12Z', '#ffc98a', '#c9763a', 6),
      ...[0, 1, 2, 3, 4].map((i) =>
        flat(
          `M${18 + i * 13} 8 H${31 + i * 13} L${22 + i * 18.4} 38 V44 a9.2 9.2 0 0 1 -18.4 0 V38Z`,
          i % 2 ? '#fff6e4' : '#f04f86',
        ),
      ),
      seam('M4 38 H96', 2.5),
    ].join(''),
  );

/** A list on which something is done already. */
export const list = (size: number): Picture =>
  drawn(
    size,
    [
      plump('M20 14 H80 V92 H20Z', '#c98a4f', '#8f5a34', 10),
      flat('M24 22 H76 V88 H24Z', '#fffaf0'),
      plump('M36 8 H64 V22 H36Z', '#ffe98a', '#f0a51a', 6),
      stroke('M32 42 L39 49 L50 35', '#2fae3f', 8),
      stroke('M58 43 H68 M34 62 H68 M34 76 H58', '#b8a4c8', 7),
    ].join(''),
  );

/**
 * The handles start at x 74, inside the cup that reaches to 76, and are painted first so that the
 * cup hides their ends. Stem and foot follow the cup: the stem begins at y 62, above the cup's
 * lowest point at 66, so no gap shows between them.
 */
export const trophy = (size: number): Picture =>
  drawn(
    size,
    [
      mirrored(stroke('M74 22 Q96 18 92 36 Q88 50 70 50', '#f0a51a', 9)),
      form('M24 8 H76 V36 Q76 64 50 66 Q24 64 24 36Z', '#fff08a', '#f5a51f'),
      flat('M43 62 H57 V80 H43Z', '#d9861a'),
      plump('M28 80 H72 V92 H28Z', '#9b7df5', '#5a34b8', 6),
      at(50, 34, star('#ffffff', '#fff3b0'), 0, 0.5),
      shine('M32 18 V36', 5),
    ].join(''),
  );

/**
 * The body narrows from 56 units at the top to 44 at the foot, and the outer grooves lean inwards
 * with it, from 38 to 41 and from 62 to 59. The lid stands out 6 units on either side and ends 2
 * above the body.
 */
export const bin = (size: number): Picture =>
  drawn(
    size,
    [
      plump('M22 34 H78 L72 92 H28Z', '#d4dcff', '#8492c8', 8),
      stroke('M38 46 L41 82 M50 46 V82 M62 46 L59 82', '#5f6ca8', 7),
      plump('M16 22 H84 V32 H16Z', '#f4f6ff', '#aab6e4', 8),
      plump('M40 10 H60 V18 H40Z', '#aab6e4', '#8492c8', 6),
    ].join(''),
  );

/**
 * The tooth is written around 0,0 and reaches from 44 to 26 units off the middle, so its foot is
 * hidden under the disc of 32. The hole isn't cut out: it is a disc painted last in the lip colour
 * of the violet skin, and on another ground it shows as that colour.
 */
export const cog = (size: number): Picture =>
  drawn(
    size,
    outlined(
      at(50, 50, around(8, plump('M-7 -44 H7 L9 -26 H-9Z', '#ffffff', '#ffffff', 5))) +
        ball(50, 50, 32, '#ffffff', '#cfd4f4'),
      0,
    ) + circle(50, 50, 13, skins.violet.lip),
  );
