/*
 * Describes the weapon shop as two scenes: a full screen with a scrolling grid, and the card that
 * the grid repeats. The list refers to its card by the path 'WeaponShop/WeaponItem', so the group
 * name and the key below must keep matching that string. Texts and pictures that differ from
 * weapon to weapon are given a var, to be filled from outside.
 */
import {
  box,
  button,
  fullScreen,
  image,
  label,
  list,
  middle,
  paint,
  part,
  scenes,
  stallFront,
  whole,
} from './kit';

/**
 * Size of one card, tied to the grid: three columns of 230 and two gaps of 12 make 714, the exact
 * width of the list. A wider card needs a wider list or smaller gaps.
 */
const good = { width: 230, height: 340 };

/**
 * In WeaponItem, lockTxt and BuyBtn both fill the same box at the foot of the card, so they cover
 * each other when both are visible. The weapon picture is placed at x 115, half of the card's 230.
 */
export default scenes('WeaponShop', {
  WeaponShop: fullScreen(
    { back: 'Texture/bg2.png' },
    list('list', 'WeaponShop/WeaponItem', {
      x: 18,
      top: 244,
      bottom: 0,
      width: 714,
      columns: 3,
      spaceX: 12,
      spaceY: 14,
    }),
    ...stallFront({ textKey: 'WeaponShop_title' }, { currency: 'CurrencyView', close: 'btn_close' }),
  ),

  WeaponItem: part(
    good,
    image('WeaponShop/image_landi.png', { var: 'bg', ...whole, touch: 'off' }),
    image('Texture/glow.png', { x: 15, y: 4, width: 200, height: 200, alpha: 0.7, touch: 'off' }),
    // Weapons are shown at half this size.
    image('WeaponShop/image_wenhao.png', {
      var: 'weapon',
      ...middle,
      x: 115,
      y: 98,
      width: 264,
      height: 264,
    }),
    image(
      'Texture/round_violet.png',
      { x: 10, y: 8, width: 60, height: 60, touch: 'off' },
      label('1', { var: 'text_Level', left: 8, right: 8, top: 8, bottom: 14, size: 28 }),
    ),
    label('', { var: 'weaponName', x: 14, y: 166, width: 202, height: 38, size: 28, touch: 'off' }),
    label('', {
      var: 'fightNum',
      x: 14,
      y: 204,
      width: 202,
      height: 32,
      size: 23,
      color: paint.gold,
      touch: 'off',
    }),
    box(
      { x: 14, y: 238, width: 202, height: 88, touch: 'through' },
      label('', { var: 'lockTxt', ...whole, size: 26, wrap: true, color: '#cfc4f5', touch: 'off' }),
      button(
        'green',
        { var: 'BuyBtn', ...whole },
        image('WeaponShop/image_jinbi.png', {
          var: 'moneyIcon',
          x: 14,
          centerY: -6,
          width: 46,
          height: 46,
          touch: 'off',
        }),
        label('', { var: 'price', left: 62, right: 12, top: 6, bottom: 16, size: 34 }),
      ),
    ),
  ),
});
