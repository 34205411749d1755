/** The treasure shop and the shop for real money. */

import { crown } from '../art/emblems';
import { calendar, gift } from '../art/entries';
import { gearIcons } from '../art/gear';
import { heap } from '../art/heap';
import { bossTicket, wheelTicket } from '../art/tickets';
import { chest, chests, openChest } from '../art/treasure';
import {
  badge,
  button,
  count,
  gem,
  icon,
  ink,
  layers,
  on,
  type Picture,
  pictures,
  put,
  rect,
  round,
} from '../kit';

const gear = gearIcons(52);
/** What a chest is about: equipment, an epic chest now and then, ten at once. */
const tips = [
  layers(112, 52, put(gear.head_1_2!, 4, 0), put(gear.clothe_1_2!, 58, 0)),
  chest(chests['1009']!, 60),
  count('x10', 52, 'yellow', 100),
];

/** Each offer of diamonds holds more than the one before. */
const gems = [gem(96), heap(gem(66), 130, 2), heap(gem(58), 150, 3), heap(gem(52), 160, 4)];
const full = (size: number, name: string): Picture =>
  layers(
    size,
    size,
    put(openChest(chests[name]!, size), 0, 0),
    put(heap(gem(44), size * 0.7, 2), size * 0.15, size * 0.1),
  );
const offers = [...gems, full(160, '1002'), full(170, '1010')];

/** Each day's packs. */
const packs: Record<string, Picture> = {
  ShopPack_free: gift(150),
  lumfa_tw_zplb: wheelTicket(150),
  lumfa_tw_bglb: bossTicket(150),
};
/** Dark glass on which the name of a pack stands. */
const plate = badge(ink, 0.5, 46);

export default pictures({
  ...Object.fromEntries(tips.map((tip, i) => [`tip${i}`, tip])),
  ...Object.fromEntries(offers.map((offer, i) => [`gem_${i + 1}`, offer])),
  ...Object.fromEntries(
    Object.entries(packs).flatMap(([id, thing]) => [
      [id, thing],
      [`${id}_name`, plate],
    ]),
  ),
  box_btn: button('green'),
  extraBox_btn: button('yellow'),
  free: button('green'),
  get: button('yellow'),
  saleout2: button('grey'),
  bonus: on(round('pink', 92), count('x2', 46, 'yellow', 72)),
  veil: { ...layers(100, 100, rect(4, 4, 92, 84, 30, ink, 'opacity=".68"')), slice: [40, 40, 46, 40] },
  hot: on(round('pink', 76), icon('fire', 52)),
  week: calendar(134),
  month: crown(134),
});
