/*
 * Describes the window that hands a new player some equipment for watching a video, and the card
 * for one piece of it. The row in the window starts empty and is reached through its field
 * equip_box; the card is a scene of its own.
 */
import { beams, figure, image, label, part, popup, row, scenes, videoButton } from './kit';

/**
 * Negative heights lift the glow and the two heroes above the window's upper edge. The row is as
 * high as an EquipItem, 250, and three cards with their gaps take 3 * 190 + 2 * 12 = 594, which
 * fits the dark well of 626.
 */
export default scenes('NewbieEquip', {
  NewbieEquip: popup(
    {
      width: 690,
      height: 760,
      paper: 'violet',
      title: { textKey: 'Newbie_title' },
      ribbon: '_yellow',
      close: 'close_btn',
      behind: [
        image('Texture/glow.png', { x: 95, y: -330, width: 500, height: 500, touch: 'off' }),
        figure('Warrior_1', 300, { x: 120, y: -222 }),
        figure('Wizard_1', 300, { x: 268, y: -222 }),
      ],
    },
    label({
      textKey: 'Newbie_words',
      x: 50,
      y: 84,
      width: 590,
      height: 42,
      size: 28,
    }),
    image('NewbieEquip/desc_0.png', {
      var: 'desc_img',
      centerX: 0,
      y: 134,
      width: 560,
      height: 108,
      touch: 'off',
    }),
    image('Texture/well_dark.png', { x: 32, y: 262, width: 626, height: 290, touch: 'off' }),
    row({ var: 'equip_box', centerX: 0, y: 280, height: 250, space: 12 }),
    videoButton(
      { var: 'get_btn', centerX: 0, bottom: 52, width: 380, height: 116 },
      { textKey: 'Reward_get', size: 44 },
    ),
  ),

  EquipItem: part(
    { width: 190, height: 250, touch: 'on' },
    beams('light_img', 208, 95, 104),
    image('Texture/ItemIcon/bg1.png', {
      var: 'quality_bg',
      x: 18,
      y: 28,
      width: 154,
      height: 154,
      touch: 'off',
    }),
    image('Texture/ItemIcon/10001.png', {
      var: 'itemIcon',
      x: 33,
      y: 38,
      width: 124,
      height: 124,
      touch: 'off',
    }),
    label('', {
      var: 'career_txt',
      x: 20,
      y: 194,
      width: 150,
      height: 40,
      size: 29,
      stroke: 0,
      touch: 'off',
    }),
  ),
});
