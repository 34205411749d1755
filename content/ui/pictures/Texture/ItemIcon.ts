/** Every `Icon` of the item and skin tables, and what all item cells share. */
import { energy, lock } from '../../art/emblems';
import { gearIcons } from '../../art/gear';
import { form, jewel, shine, stroke } from '../../art/paint';
import { skillIcon } from '../../art/skills/ground';
import { orbs } from '../../art/skills/orbs';
import { bossTicket, videoTicket, wheelTicket } from '../../art/tickets';
import { card, chest, chests, drawn, runeIcons } from '../../art/treasure';
import { drawnIcons, heroIcons } from '../../drawn';
import {
  circle,
  coin,
  gem,
  ink,
  layers,
  type Picture,
  pictures,
  put,
  qualities,
  rect,
  sign,
  slot,
  star,
  video,
} from '../../kit';

/**
 * The cell size for what this module builds as it loads. The parameter of `drawings` hides it:
 * `drawings(450)` makes chests, gear and runes at 450, while the entries of `things` stay at 96.
 * Whoever asks for another size must therefore scale by the width of each picture, as the prizes
 * do: 450 / 96 = 4.6875.
 */
const size = 96;

/** A glowing orb that a battle leaves behind. */
const orb = (from: string, to: string, above: Picture): Picture =>
  drawn(
    size,
    `${form('M50 6 A44 44 0 1 1 49.9 6Z', from, to)}${put(above, 50 - above.width / 2, 50 - above.height / 2)}${shine('M18 42 Q22 24 38 17', 5)}`,
  );

/** A frame without a ground, to lay over a picture. */
const rim = ({ top, low }: (typeof qualities)[number]): Picture => ({
  ...layers(
    120,
    120,
    rect(5, 5, 110, 106, 23, 'none', `stroke="${ink}" stroke-width="10"`),
    rect(7, 7, 106, 102, 21, 'none', `stroke="${low}" stroke-width="8"`),
    rect(5.5, 5.5, 109, 105, 23, 'none', `stroke="${top}" stroke-width="3"`),
  ),
  slice: [32, 32, 36, 32],
});

/**
 * A closed box seen from an edge: body first, then a lighter left and a darker right face, the
 * edges, and last the thing on top. The thing is centred on 50, 58, a little below the middle; one
 * of 52 by 52 starts at 24, 32.
 */
const box = (above: Picture, from: string, to: string): Picture =>
  drawn(
    size,
    [
      form('M8 30 L50 12 L92 30 V78 L50 96 L8 78Z', from, to),
      `<path d="M8 30 L50 48 V96 L8 78Z" fill="#fff" opacity=".16"/><path d="M92 30 L50 48 V96 L92 78Z" fill="${ink}" opacity=".2"/>`,
      stroke('M8 30 L50 48 L92 30 M50 48 V96', ink, 3, 0.5),
      put(above, 50 - above.width / 2, 58 - above.height / 2),
    ].join(''),
  );

/**
 * Drawn once at full size; `fragIcon` below shrinks it to 48.
 */
const fragment = drawn(
  size,
  form(
    'M12 26 H36 Q30 8 48 8 Q66 8 60 26 H86 V52 Q100 46 100 62 Q100 78 86 72 V92 H58 Q64 76 48 76 Q34 76 40 92 H12 V70 Q26 74 26 60 Q26 46 12 50Z',
    '#c9f3ff',
    '#3f9cf0',
  ) + shine('M20 44 V34 H34', 4),
);

/** A dot for each step of quality, for players who can't tell the colours. */
const dotted = (frame: Picture, quality: number): Picture => {
  // Dots climb from the lower left corner, 13 apart: quality 3 puts them at heights 98, 85 and 72.
  const dots = Array.from({ length: quality }, (_, i) =>
    circle(15, 98 - i * 13, 5, '#fff', `stroke="${ink}" stroke-width="3"`),
  );
  // A new object, so the given frame stays as it was. The dots come after the frame's own drawing,
  // because later SVG covers earlier.
  return { ...frame, svg: frame.svg + dots.join('') };
};

/**
 * Qualities count from 1 in the names but from 0 in the list: `bg1` is `qualities[0]` with one
 * dot. For `fragIcon`, width, height and drawing must change together, or the smaller drawing
 * would sit in a box of the old size.
 */
const shared = {
  ...Object.fromEntries(qualities.map((skin, i) => [`bg${i + 1}`, dotted(slot(skin), i + 1)])),
  ...Object.fromEntries(qualities.map((skin, i) => [`quality_${i + 1}`, rim(skin)])),
  adIcon: video(64),
  '20008_1': videoTicket(64),
  lockIcon: lock(48),
  fragIcon: { ...fragment, width: 48, height: 48, svg: put(fragment, 0, 0, 48) },
};

/** Leaves the frame's colour around a thing that fills its picture. */
const roomy = (thing: Picture) => layers(size, size, put(thing, size * 0.07, size * 0.07, size * 0.86));

/**
 * JavaScript lists keys that are whole numbers in rising order, whatever their order here: 8, 9,
 * 10, 11, 555 and so on. In `drawings` these entries come first, so a chest, gear or rune of the
 * same name would replace one.
 */
const things = {
  '555': skillIcon(orbs.lore, size),
  '666': roomy(coin(size)),
  '777': energy(size),
  '888': roomy(gem(size)),
  '999': orb('#d9ffb0', '#3fae3a', star(62)),
  '20001': roomy(wheelTicket(size)),
  '20002': card('upgrade', '#b79bff', '#6a3fe0', size),
  '20003': box(video(52), '#ffb0d4', '#e8408a'),
  '20004': box(sign('crossed-swords', 52), '#ffd27a', '#e08a24'),
  '20005': lock(size, video(44)),
  '20006': roomy(bossTicket(size)),
  '20007': lock(size),
  '20008': roomy(videoTicket(size)),
  '8': skillIcon(orbs.wind, size),
  '9': skillIcon(orbs.fury, size),
  '10': skillIcon(orbs.herb, size),
  '11': skillIcon(orbs.charm, size),
  '1051': drawn(
    size,
    [
      form('M40 8 H60 V30 Q88 42 86 68 Q84 94 50 94 Q16 94 14 68 Q12 42 40 30Z', '#f4fbff', '#b4cdf0'),
      form('M20 58 Q50 50 80 58 Q84 88 50 88 Q16 88 20 58Z', '#ff9fb0', '#e8304f'),
      form('M36 4 H64 V16 H36Z', '#c98f5a', '#8a5a34'),
      jewel(60, 72, 4, '#ffd0d8'),
      shine('M26 58 Q28 46 38 40'),
    ].join(''),
  ),
};

/** What is drawn in lines, and can be shown at any size. */
export const drawings = (size: number): Record<string, Picture> => ({
  ...things,
  ...Object.fromEntries(Object.entries(chests).map(([name, look]) => [name, chest(look, size)])),
  ...gearIcons(size),
  ...runeIcons(size),
});

/** All but what shows a model. */
export const simpleIcons: Record<string, Picture> = { ...shared, ...drawings(size) };

/**
 * Only these last two groups need files from earlier builds, hence the function; `simpleIcons` can
 * be used without them. Later groups win, so a picture from a model replaces a drawn one of the
 * same name.
 */
export default pictures((files) => ({
  ...simpleIcons,
  ...drawnIcons(files, 'item', size),
  ...heroIcons(drawnIcons(files, 'role', size)),
}));
