/** Five kinds of equipment for the three families (swords: plates, wands: cloth, bows: leather) in four grades. */
import { ink } from '../colours';
import type { Picture } from '../picture';
import { flat, form, jewel, mirrored, seam, shine, stroke, type Tones } from './paint';
import { drawn } from './treasure';

/**
 * Five colours of the same type in a fixed order: the compiler can't tell when two of them are
 * swapped.
 */
const tones = (light: string, main: string, dark: string, trim: string, gem: string): Tones => ({
  light,
  main,
  dark,
  trim,
  gem,
});

/** The grades of each family, from what a beginner finds to what a king wears. */
const grades: Record<number, readonly Tones[]> = {
  1: [
    tones('#e0b184', '#b07b4c', '#7a4f30', '#d9c9b0', '#8fe07a'),
    tones('#f1f7ff', '#a9bdd8', '#66789c', '#5a8cff', '#ff6a6a'),
    tones('#fff0a0', '#ffbd35', '#c0761a', '#c7423a', '#4fd6ff'),
    tones('#ff9d8a', '#e0413f', '#8a1c36', '#ffd65a', '#7af0ff'),
  ],
  2: [
    tones('#cfc8e6', '#9088b4', '#5f577f', '#d9c9b0', '#8fe07a'),
    tones('#a4d4ff', '#4c8ff2', '#2a55ab', '#f1f7ff', '#ffe14d'),
    tones('#d7b0ff', '#9652ea', '#5a2aa4', '#ffcf4a', '#5cf0d0'),
    tones('#ffb0d8', '#f0478f', '#98205f', '#ffe27a', '#7af0ff'),
  ],
  3: [
    tones('#d8b98e', '#a47f52', '#6b4d30', '#efe0c4', '#ff8f6a'),
    tones('#b5ec9a', '#57b653', '#2c7440', '#e9d29a', '#ffe14d'),
    tones('#8ff0e0', '#1fae9f', '#0f6a72', '#ffd65a', '#ff7ad0'),
    tones('#ffd08a', '#f58a2a', '#a84a18', '#fff3c0', '#5ae0ff'),
  ],
};

/** The parts of a piece, from back to front; finer grades have more of them. */
type Draw = (t: Tones, grade: number) => (string | false)[];
/**
 * Only the right wing is written, and y moves it as a whole: with 44 its root is at y 56 and its
 * tip at 30. Call it before the body, which then covers the root.
 */
const wings = (t: Tones, y: number) =>
  mirrored(
    form(
      `M74 ${y + 12} Q90 ${y + 8} 97 ${y - 14} Q84 ${y - 10} 78 ${y - 4} Q72 ${y} 70 ${y + 6}Z`,
      '#fff',
      t.trim,
    ),
  );
/**
 * Four points at r from the middle, with curves drawn in towards 0.2 r. For star(44, 44, 8) the
 * points on either side are at x 36 and 52, and the curves bend towards 42.4 and 45.6.
 */
const star = (x: number, y: number, r: number, colour: string) =>
  flat(
    `M${x} ${y - r} Q${x + r * 0.2} ${y - r * 0.2} ${x + r} ${y} Q${x + r * 0.2} ${y + r * 0.2} ${x} ${y + r} Q${x - r * 0.2} ${y + r * 0.2} ${x - r} ${y} Q${x - r * 0.2} ${y - r * 0.2} ${x} ${y - r}Z`,
    colour,
  );

/** A plate with a trimmed lower edge; several overlap. */
const plate = (upper: string, lower: string, t: Tones) =>
  form(`M${lower} L${upper}Z`, t.light, t.main) +
  stroke(`M${lower}`, t.trim, 5) +
  seam(`M${lower} L${upper}Z`, 2.5);
/**
 * The plates come from the lowest to the highest, so that each overlaps the one below. In a plate
 * the lower edge runs outwards and the upper one back inwards; if both ran the same way, the
 * outline would cross itself. This is the right shoulder only, and the caller mirrors it.
 */
const shoulder = (t: Tones) =>
  [
    plate('96 58 Q84 46 68 52', '71 64 Q83 59 93 72', t),
    plate('98 48 Q84 36 66 42', '68 54 Q83 48 96 62', t),
    plate('99 50 Q96 20 62 18', '64 42 Q83 36 99 51', t),
  ].join('');

/**
 * The keys are the families and must also stand in grades, where gearIcons looks up the colours.
 * It asserts that they are there, so a family without colours would fail only when the icons are
 * drawn.
 */
const heads: Record<number, Draw> = {
  // Plume and wings come first and so stand behind the helmet. The ink patch from x 38 to 62 fills
  // the gap between the cheeks as a dark opening for the face.
  1: (t, grade) => [
    grade > 2 && form('M50 26 Q44 4 64 4 Q84 4 88 30 Q74 18 56 26Z', t.gem, t.trim),
    grade > 3 && wings(t, 44),
    form(
      'M18 58 Q16 18 50 18 Q84 18 82 58 V78 Q82 88 70 88 H62 V62 H38 V88 H30 Q18 88 18 78Z',
      t.light,
      t.main,
    ),
    flat(
      'M18 66 V78 Q18 88 30 88 H38 V78 Q26 78 18 66Z M82 66 V78 Q82 88 70 88 H62 V78 Q74 78 82 66Z',
      t.dark,
      0.6,
    ),
    flat('M38 62 H62 V88 H38Z', ink),
    form('M14 48 H86 V62 Q50 56 14 62Z', t.trim, t.trim),
    seam('M14 62 Q50 56 86 62 M14 48 H86'),
    grade > 1 && form('M44 16 H56 L54 56 H46Z', t.trim, t.dark),
    grade > 1 && jewel(50, 50, 6, t.gem),
    shine('M28 42 Q30 30 42 26'),
  ],
  // The cone reaches down to y 70 and the brim, painted after it, covers its foot; the ribbon then
  // hides the joint. Stars add up with the grade: one at grade 3, and three more at grade 4.
  2: (t, grade) => [
    form('M24 70 Q34 30 58 10 Q70 2 82 16 Q72 18 70 28 Q72 50 78 70Z', t.light, t.main),
    flat('M60 30 Q66 50 62 70 H78 Q72 50 70 28 Q66 26 60 30Z', t.dark, 0.45),
    form('M6 74 Q50 56 94 74 Q92 92 50 92 Q8 92 6 74Z', t.light, t.main),
    flat('M8 78 Q50 92 92 78 Q88 92 50 92 Q12 92 8 78Z', t.dark, 0.5),
    form('M25 60 Q50 70 76 60 L78 72 Q50 82 23 72Z', t.trim, t.trim),
    seam('M25 60 Q50 70 76 60 M23 72 Q50 82 78 72'),
    grade > 1 && jewel(50, 71, 6.5, t.gem),
    grade > 2 && star(44, 44, 8, t.trim),
    grade > 3 && star(62, 30, 6, t.trim) + star(16, 40, 7, t.trim) + star(90, 48, 7, t.trim),
    shine('M36 50 Q42 36 52 26'),
  ],
  // "+" binds tighter than "&&", so a feather and its seam come or go together. Both feathers are
  // painted before the hat, which covers their quills.
  3: (t, grade) => [
    grade > 1 && form('M70 46 Q98 30 92 4 Q70 8 62 40Z', t.trim, t.gem) + seam('M70 44 Q84 26 90 8', 2.5),
    grade > 2 && form('M66 44 Q78 22 70 2 Q56 14 56 40Z', '#fff', t.gem),
    form('M10 62 Q10 26 46 22 Q78 20 82 52 L96 66 Q60 78 10 70Z', t.light, t.main),
    flat('M10 62 Q50 74 88 58 L96 66 Q60 78 10 70Z', t.dark, 0.65),
    form('M12 50 Q46 62 82 48 L84 58 Q46 72 10 62Z', t.trim, t.trim),
    seam('M12 50 Q46 62 82 48 M10 62 Q46 72 84 58'),
    grade > 1 && jewel(40, 58, 6.5, t.gem),
    grade > 3 && star(16, 24, 8, t.trim) + star(30, 88, 7, t.trim),
    shine('M22 44 Q26 32 40 29'),
  ],
};

const clothes: Record<number, Draw> = {
  // The shoulders go over the breastplate and its seams, and the collar over the shoulders. Moving
  // the collar up in the list would let the plates cover it.
  1: (t, grade) => [
    grade > 3 && wings(t, 26),
    form('M22 20 Q36 26 50 26 Q64 26 78 20 L84 50 Q78 62 78 84 Q50 96 22 84 Q22 62 16 50Z', t.light, t.main),
    flat('M16 50 Q50 70 84 50 Q78 62 78 84 Q50 96 22 84 Q22 62 16 50Z', t.dark, 0.4),
    seam('M50 28 V58 M24 58 Q50 68 76 58 M22 69 Q50 79 78 69'),
    mirrored(shoulder(t)),
    form('M35 8 Q50 13 65 8 L69 24 Q50 34 31 24Z', t.trim, t.dark) + seam('M31 24 Q50 34 69 24'),
    form('M22 78 Q50 88 78 78 V88 Q50 98 22 88Z', t.trim, t.trim),
    grade > 1 && jewel(50, 46, 8, t.gem),
    grade > 2 && stroke('M34 36 Q50 62 66 36', t.trim, 5),
    shine('M17 42 Q19 32 28 28'),
  ],
  // The sleeves lie behind the robe. The belt comes after the long strip in the middle and crosses
  // it, and the gem of grade 2 sits on the belt, so it must follow both.
  2: (t, grade) => [
    mirrored(
      form('M62 18 Q78 18 84 34 L96 60 Q88 72 76 70 L68 44Z', t.light, t.main) + seam('M68 44 L76 70'),
    ),
    form('M34 16 Q50 28 66 16 L74 44 L86 90 Q50 100 14 90 L26 44Z', t.light, t.main),
    flat('M58 40 L64 94 Q76 93 86 90 L74 44 L70 30Z', t.dark, 0.45),
    form('M44 22 H56 L60 95 H40Z', t.trim, t.trim),
    seam('M44 24 L40 95 M56 24 L60 95'),
    form('M25 50 Q50 60 75 50 L77 60 Q50 70 23 60Z', t.dark, t.dark),
    grade > 1 && jewel(50, 59, 7, t.gem),
    grade > 2 && star(28, 80, 6, t.trim) + star(73, 80, 6, t.trim),
    grade > 3 && stroke('M16 88 Q50 98 84 88', t.trim, 6) + jewel(50, 26, 5, t.gem),
    shine('M34 30 L30 46'),
  ],
  // The dark wedge is the open neck, and the trim stroke along its edges hides where it meets the
  // leather. The gem at y 64 marks the middle of the belt, which runs from 58 to 70.
  3: (t, grade) => [
    mirrored(form('M64 16 Q82 16 90 36 L92 54 Q82 60 74 56Z', t.light, t.main)),
    form('M30 16 Q50 32 70 16 L78 40 V84 Q64 92 50 86 Q36 92 22 84 V40Z', t.light, t.main),
    flat('M60 26 V90 Q70 90 78 84 V40 L70 16Z', t.dark, 0.45),
    flat('M38 19 L50 48 L62 19 Q50 30 38 19Z', t.dark),
    stroke('M36 18 L50 50 L64 18', t.trim, 6),
    seam('M50 50 V86'),
    form('M22 58 H78 V70 H22Z', t.dark, t.dark) + form('M42 56 H58 V72 H42Z', t.trim, t.trim),
    grade > 1 && jewel(50, 64, 5, t.gem),
    grade > 2 && mirrored(form('M68 18 Q86 10 92 30 Q80 36 72 30Z', t.trim, t.trim)),
    grade > 3 && star(32, 46, 6, t.trim) + star(68, 46, 6, t.trim),
    shine('M29 34 V48'),
  ],
};

const legs: Record<number, Draw> = {
  // The knee guard is written once, for the right leg, and mirrored. Its gem of grade 3 at 70,57
  // is mirrored in a step of its own and has to follow the guard, which would cover it otherwise.
  1: (t, grade) => [
    form('M22 10 H78 L84 90 H56 L50 42 L44 90 H16Z', t.light, t.main),
    flat('M64 30 L70 90 H84 L78 10 H66Z M36 30 L38 90 H44 L50 42Z', t.dark, 0.4),
    mirrored(
      form('M58 48 Q70 40 82 48 L80 66 Q70 74 60 66Z', t.trim, t.dark) +
        seam('M58 48 Q70 40 82 48 L80 66 Q70 74 60 66Z', 2.5),
    ),
    form('M20 8 H80 V22 H20Z', t.trim, t.trim),
    seam('M20 22 H80 M50 24 V42'),
    grade > 1 && jewel(50, 15, 6, t.gem),
    grade > 2 && mirrored(jewel(70, 57, 4.5, t.gem)),
    grade > 3 && mirrored(form('M80 26 Q96 24 98 8 Q84 10 78 16Z', '#fff', t.trim)),
    shine('M28 30 L27 42'),
  ],
  // The cuffs overlap the wide hems, so the trousers look gathered there. Grade 4 hangs a cloth in
  // the gem's colour over the front; it comes late in the list to lie on top of the seam in the
  // middle.
  2: (t, grade) => [
    form('M24 10 H76 Q94 46 84 78 Q70 86 56 78 L50 46 L44 78 Q30 86 16 78 Q6 46 24 10Z', t.light, t.main),
    flat('M66 24 Q76 54 68 82 Q78 82 84 78 Q94 46 76 10Z', t.dark, 0.45),
    mirrored(form('M55 74 Q70 84 85 74 L84 90 Q70 96 57 90Z', t.trim, t.trim) + seam('M55 76 Q70 86 85 76')),
    form('M22 8 H78 V22 H22Z', t.trim, t.trim),
    seam('M22 22 H78 M50 24 V46'),
    grade > 1 && jewel(50, 15, 6, t.gem),
    grade > 2 && star(28, 50, 6, t.trim) + star(72, 50, 6, t.trim),
    grade > 3 && form('M42 20 L36 48 L50 40 L64 48 L58 20Z', t.gem, t.trim),
    shine('M28 30 Q22 42 22 52'),
  ],
  // The trousers end at y 66, exactly where the boot tops begin. The pouch of grade 3 is not
  // mirrored, because it hangs on one leg only.
  3: (t, grade) => [
    form('M24 10 H76 L82 66 H56 L50 40 L44 66 H18Z', t.light, t.main),
    flat('M64 26 L70 66 H82 L76 10Z', t.dark, 0.45),
    mirrored(
      form('M57 66 H81 L78 92 H60Z', t.dark, t.dark) + stroke('M58 76 L80 72 M59 86 L79 82', t.trim, 4),
    ),
    form('M22 8 H78 V22 H22Z', t.dark, t.dark) + form('M41 6 H59 V24 H41Z', t.trim, t.trim),
    seam('M50 26 V40'),
    grade > 1 && jewel(50, 15, 4.5, t.gem),
    grade > 2 && form('M66 24 H82 L84 44 H68Z', t.trim, t.dark) + seam('M66 30 H83', 2.5),
    grade > 3 && star(30, 44, 6, t.trim) + star(92, 30, 6, t.trim) + star(10, 34, 6, t.trim),
    shine('M30 30 L28 44'),
  ],
};

/**
 * One shoe seen from the side with its toe to the right, so nothing here is mirrored.
 */
const shoes: Record<number, Draw> = {
  // The wing is painted before the boot, which hides its root. The sole from y 82 to 92 covers the
  // lower edge of the boot at 84.
  1: (t, grade) => [
    grade > 2 && form('M26 44 Q4 40 4 14 Q20 18 34 32Z', '#fff', t.trim) + seam('M26 40 Q14 32 10 22', 2.5),
    form('M28 14 H62 L60 52 Q88 54 94 76 V84 H26 Q24 50 28 14Z', t.light, t.main),
    flat('M26 66 Q60 78 94 74 V84 H26Z M50 16 Q52 40 46 52 L60 52 L62 14Z', t.dark, 0.45),
    form('M22 82 H96 V92 H22Z', t.dark, t.dark),
    form('M24 12 H66 V26 H24Z', t.trim, t.trim),
    seam('M24 26 H66 M60 52 Q48 54 42 64 M76 58 Q70 66 70 80'),
    grade > 1 && jewel(44, 42, 6, t.gem),
    grade > 3 && form('M70 58 Q90 56 96 76 H76 Q76 64 70 58Z', t.trim, t.dark),
    shine('M34 34 V52'),
  ],
  // The ball on the curled toe is there at every grade: grade 1 gets it in the trim's colour, the
  // others in the gem's.
  2: (t, grade) => [
    form(
      'M22 26 Q42 34 56 24 Q60 52 74 56 Q86 58 88 44 Q98 42 96 56 Q94 84 66 86 H24 Q14 60 22 26Z',
      t.light,
      t.main,
    ),
    flat('M18 68 Q50 82 94 66 Q88 84 66 86 H24Z', t.dark, 0.5),
    form('M18 18 Q40 30 60 16 L60 32 Q40 42 20 34Z', t.trim, t.trim),
    seam('M20 34 Q40 42 60 32'),
    jewel(92, 42, 6, grade > 1 ? t.gem : t.trim),
    grade > 1 && star(44, 60, 8, t.trim),
    grade > 2 && stroke('M24 80 Q60 88 84 72', t.trim, 5),
    grade > 3 && star(74, 22, 8, t.trim) + star(10, 52, 6, t.trim),
    shine('M28 44 V56'),
  ],
  // Here the wing of grade 3 comes after the boot and lies on its shaft, unlike the one of the
  // first family.
  3: (t, grade) => [
    form('M26 18 H60 L60 54 Q86 58 92 80 V86 H24 Q20 50 26 18Z', t.light, t.main),
    flat('M24 70 Q60 80 92 80 V86 H24Z M48 20 Q50 44 46 54 H60 V18Z', t.dark, 0.45),
    form('M20 84 H94 V92 H20Z', t.dark, t.dark),
    form('M20 12 Q30 20 36 14 Q44 22 52 14 Q58 20 68 12 L64 32 H24Z', t.trim, t.trim),
    seam('M24 32 H64'),
    stroke('M28 44 L58 50 M28 56 L54 62', t.dark, 5),
    grade > 1 && jewel(58, 50, 5.5, t.gem),
    grade > 2 && form('M28 40 Q8 36 2 14 Q20 16 34 28Z', t.trim, t.gem),
    grade > 3 && star(80, 40, 8, t.trim),
    shine('M66 64 Q76 66 80 72'),
  ],
};

/**
 * The dark ellipse is 2 units lower and 2 thicker than the main one on top of it. Its outer edge
 * reaches y 95.5 against 92.5, and these 3 units make the shaded underside.
 */
const band = (t: Tones) =>
  `<ellipse cx="50" cy="62" rx="29" ry="27" fill="none" stroke="${t.dark}" stroke-width="13"/><ellipse cx="50" cy="60" rx="29" ry="27" fill="none" stroke="${t.main}" stroke-width="11"/><path d="M24 52 Q28 40 38 36" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".8"/>`;
/**
 * Nothing for grades 1 and 2, one star for 3, two for 4. Grade 4 has places of its own and doesn't
 * add to those of grade 3. The empty string is dropped later, as false is.
 */
const sparkles = (t: Tones, grade: number) =>
  grade > 3 ? star(14, 24, 9, t.trim) + star(87, 30, 8, t.trim) : grade > 2 ? star(86, 22, 8, t.trim) : '';
/**
 * Each ring starts with the band, since the stone and its setting must cover the top of it.
 */
const rings: Record<number, Draw> = {
  1: (t, grade) => [
    band(t),
    form('M30 12 H70 L76 26 L50 48 L24 26Z', '#fff', t.gem),
    seam('M24 26 H76 M40 12 L38 26 L50 48 L62 26 L60 12', 2),
    sparkles(t, grade),
  ],
  // The setting comes before the stone, which sinks into it: the stone ends at y 42, the setting's
  // sides at 38. The stone has one plain colour, and the two white discs over it give it depth.
  2: (t, grade) => [
    band(t),
    form('M34 38 Q50 50 66 38 L62 28 H38Z', t.trim, t.dark),
    `<circle cx="50" cy="24" r="18" fill="${t.gem}"/><circle cx="50" cy="27" r="11" fill="#fff" opacity=".35"/><circle cx="43" cy="17" r="5" fill="#fff" opacity=".9"/>`,
    sparkles(t, grade),
  ],
  3: (t, grade) => [
    band(t),
    form('M50 44 Q24 36 28 8 Q44 10 50 24 Q56 10 72 8 Q76 36 50 44Z', t.light, t.trim),
    jewel(50, 30, 7, t.gem),
    sparkles(t, grade),
  ],
};

/**
 * These keys are the first part of the icons' names, so renaming one renames its icons.
 */
const kinds = { head: heads, clothe: clothes, legs, shoe: shoes, ring: rings };

/** All equipment icons as "head_1_4": kind, family, grade. */
export function gearIcons(size: number): Record<string, Picture> {
  // Five kinds, three families and four grades make 60 icons. Object.entries gives the family as a
  // string, so it is turned into a number to find its colours.
  const rows = Object.entries(kinds).flatMap(([kind, families]) =>
    Object.entries(families).flatMap(([family, draw]) =>
      grades[Number(family)]!.map((tone, i): [string, Picture] => {
        // The place in the list of colours gives the grade, from 1 to 4. Parts that a grade lacks
        // are false and must be filtered out, or join would write the word "false" into the
        // picture.
        const svg = draw(tone, i + 1)
          .filter(Boolean)
          .join('');
        // The fourth colours of the first family of heads give "head_1_4". The group moves the
        // whole drawing down by one unit.
        return [`${kind}_${family}_${i + 1}`, drawn(size, `<g transform="translate(0 1)">${svg}</g>`)];
      }),
    ),
  );
  return Object.fromEntries(rows);
}
