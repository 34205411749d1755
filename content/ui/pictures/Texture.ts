/** Shared by all screens and loaded at all times. */
import { KnownItem } from '../../../src/data/config/known-items';
import '../../tables/economy';
import { firstFinds } from '../../tables/economy/chests';
import { Item } from '../../tables/economy/items';
import { energy } from '../art/emblems';
import { carving, counter } from '../art/shop';
import {
  arrow,
  badge,
  barBack,
  barFill,
  beams,
  button,
  check,
  chevron,
  closeButton,
  coin,
  confetti,
  doneSeal,
  gem,
  glow,
  icon,
  lightFrame,
  lock,
  on,
  panel,
  pictures,
  plus,
  plusButton,
  rays,
  redPoint,
  ribbon,
  round,
  shade,
  slot,
  square,
  star,
  tab,
  video,
  well,
} from '../kit';
import { simpleIcons } from './Texture/ItemIcon';

/** What the first night's dialog promises: the sheet of all items would hold up the battle on a slow line. */
const firstPrizes = [KnownItem.Exp, ...firstFinds].flatMap((id) => {
  // Each id gives two pairs, its icon and the ground for its quality: quality 2 leads to
  // `ItemIcon/bg2`. This runs while the module loads, so the item table must be filled by then; an
  // id without a row stops the import. `simpleIcons` leaves out whatever is drawn from a model, so
  // a first prize with such an icon would get `undefined` here, and the `!` would hide it from the
  // type check.
  const { Icon, Quality } = Item.get(id)!;
  return [Icon!, `bg${Quality}`].map((name) => [`ItemIcon/${name}`, simpleIcons[name]!]);
});

/**
 * The first prizes keep their folder inside the name, so they can't clash with the plain names
 * above them. Two prizes of one quality bring the same `ItemIcon/bg…` pair twice;
 * `Object.fromEntries` keeps one, and both hold the same picture.
 */
export default pictures({
  btn_green: button('green'),
  btn_yellow: button('yellow'),
  btn_blue: button('blue'),
  btn_pink: button('pink'),
  btn_violet: button('violet'),
  btn_grey: button('grey'),
  btn_close: closeButton(),
  btn_plus: plusButton(),
  btn_back: on(button('violet', 88, 80), chevron(52, 'left')),
  round_yellow: round('yellow'),
  round_violet: round('violet'),

  panel_cream: panel('cream'),
  panel_violet: panel('violet'),
  panel_dark: panel('night'),
  counter: counter(48, 200),
  carving: carving(50),
  well: well(),
  well_dark: well('#1f1547', '#2f2463'),
  ribbon: ribbon('violet'),
  ribbon_yellow: ribbon('yellow'),
  ribbon_red: ribbon('red'),
  badge: badge(),
  tag: badge('#ffa928', 1, 48, '#241650'),
  toast: badge('#241650', 0.94, 64, '#8f74e0'),
  slot: slot('night'),
  slot_cream: slot('cream'),
  tab_on: tab('yellow', true),
  tab_off: tab('violet', false),

  bar_back: barBack(),
  bar_fill_green: barFill('green'),
  bar_fill_yellow: barFill('yellow'),
  bar_fill_blue: barFill('blue'),

  red_point: redPoint(),
  video: video(),
  coin: coin(),
  gem: gem(),
  energy: energy(56),
  star: star(48, true),
  star_off: star(48, false),
  check: check(),
  plus: plus(),
  done: doneSeal(),
  lock: lock(),
  frame: lightFrame(),
  shade: shade(),
  hand: icon('backhand-index-pointing-up', 88, 4),
  arrow_up: arrow('green'),
  chevron_left: chevron(48, 'left'),
  chevron_right: chevron(48, 'right'),
  chevron_up: chevron(48, 'up'),
  chevron_down: chevron(48, 'down'),

  white: square(),
  dark: square(8, '#1a0f33', 0.72),
  glow: glow(),
  rays: rays(),
  beams: beams(180),
  confetti: confetti(),

  ...Object.fromEntries(firstPrizes),
});
