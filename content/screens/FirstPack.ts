/*
 * Lays out the popup of the first purchase: three days of gifts, two a day, and at the foot either
 * the buy button or the buttons for collecting. Days and gifts are numbered from 1, and those
 * numbers go into the `var` names, so code can reach any label or picture by counting.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import { box, button, caption, figure, image, label, paint, popup, rays, scenes, whole } from './kit';

/**
 * One gift on a day's strip. Place 1 starts at 322, right after the day's words, which end at 310;
 * place 2 starts at 468 and ends at 598, within the strip's 626. The shade and tick lie last, over
 * the icon, and start hidden.
 */
const item = (day: number, place: number): NodeDesc => {
  // Day first, then place: the second day's first gift has `image_icon_2_1`. Here `day` is the
  // number and hides the function of that name below.
  const id = `${day}_${place}`;
  return box(
    { x: 322 + (place - 1) * 146, y: 11, width: 130, height: 130, touch: 'through' },
    image('Texture/ItemIcon/bg1.png', {
      var: `image_bg_${id}`,
      ...whole,
      touch: 'off',
    }),
    image('Texture/ItemIcon/888.png', {
      var: `image_icon_${id}`,
      x: 13,
      y: 10,
      width: 106,
      height: 106,
      touch: 'on',
    }),
    box(
      { var: `image_mask_${id}`, ...whole, touch: 'off', visible: false },
      image('Texture/shade.png', { left: 0, right: 0, top: 0, bottom: 4 }),
      image('Texture/done.png', { centerX: 0, centerY: -2, width: 68, height: 68 }),
    ),
  );
};

/**
 * Strips are 164 high and step by 172, which leaves 8 between them: they start at 232, 404 and
 * 576. The third ends at 740, above the button at 930 - 42 - 116 = 772, so a fourth day would not
 * fit.
 */
const day = (number: number): NodeDesc =>
  image(
    `FirstPack/day_${number}.png`,
    { x: 32, y: 232 + (number - 1) * 172, width: 626, height: 164, touch: 'through' },
    label('', {
      var: `text_day_${number}`,
      x: 28,
      y: 20,
      width: 270,
      height: 58,
      size: 46,
      align: 'left',
      touch: 'off',
    }),
    label('', {
      var: `text_tip_${number}`,
      x: 28,
      y: 80,
      width: 282,
      height: 62,
      size: 25,
      align: 'left',
      valign: 'top',
      wrap: true,
      touch: 'off',
    }),
    item(number, 1),
    item(number, 2),
  );

/**
 * `btn_buy` and `box_unlock` share one spot, and the box, drawn later, starts hidden. Showing the
 * box brings up `btn_get`; `btn_getted` has its own hidden flag inside and needs both to be shown.
 */
export default scenes('FirstPack', {
  FirstPack: popup(
    {
      width: 690,
      height: 930,
      paper: 'violet',
      close: 'btn_close',
      behind: [rays(700, 500, 40)],
    },
    figure('Warrior_3', 350, { x: 352, y: -120 }),
    label({
      textKey: 'FirstPack_title',
      x: 40,
      y: 44,
      width: 370,
      height: 86,
      size: 68,
      align: 'left',
      color: paint.gold,
      touch: 'off',
    }),
    label({
      textKey: 'FirstPack_words',
      x: 42,
      y: 136,
      width: 360,
      height: 56,
      size: 30,
      align: 'left',
      touch: 'off',
    }),
    ...[1, 2, 3].map(day),
    button(
      'yellow',
      { var: 'btn_buy', centerX: 0, bottom: 42, width: 400, height: 116 },
      caption('', { var: 'text_buy', size: 50 }),
    ),
    box(
      {
        var: 'box_unlock',
        centerX: 0,
        bottom: 42,
        width: 400,
        height: 116,
        touch: 'through',
        visible: false,
      },
      button(
        'green',
        { var: 'btn_get', left: 0, right: 0, top: 0, height: 116 },
        caption({ textKey: 'FirstPack_get', var: 'text_get', size: 46 }),
      ),
      button(
        'grey',
        { var: 'btn_getted', left: 0, right: 0, top: 0, height: 116, visible: false },
        caption({ textKey: 'FirstPack_getted', var: 'text_getted', size: 42 }),
      ),
    ),
  ),
});
