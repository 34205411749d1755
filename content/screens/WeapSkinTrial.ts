/*
 * Lays out the one popup of the WeapSkinTrial group as plain data: nested kit calls are handed to
 * scenes, and nothing here reacts to a press. The texts that change start empty and the pictures
 * start with a sample, and each carries a var by which other code can find and fill it. The fixed
 * words come from text keys instead. Renaming a var therefore also means changing neededFields in
 * fields.ts, where these names are listed by kind.
 */
import {
  careerTag,
  friend,
  html,
  image,
  label,
  list,
  paint,
  popup,
  scenes,
  textRow,
  turningRays,
  videoButton,
} from './kit';

/**
 * Size shared by the progress picture and its mask, so the two stay equal. The frame behind adds
 * 12 to both measures and starts 6 further left and higher, which leaves an even rim of 6 pixels.
 */
const bar = { width: 400, height: 34 };

/**
 * The bar is centred by hand in the 640 wide popup: (640 - 400) / 2 = 120, so its frame starts at
 * 114. A new popup width has to be entered in those sums too. list_attr is 114 high because two
 * rows of 56 and one gap of 2 fit it exactly.
 */
export default scenes('WeapSkinTrial', {
  WeapSkinTrial: popup(
    {
      width: 640,
      height: 940,
      paper: 'violet',
      title: { textKey: 'WeaponSkinTrial_title' },
      ribbon: '_yellow',
      close: 'btn_close',
      behind: [friend('point', 230, { x: 205, y: -164 })],
    },
    turningRays('light', 560, 320, 212),
    image(
      'Texture/ItemIcon/bg1.png',
      { var: 'weapon_bg', centerX: 0, y: 92, width: 240, height: 240, touch: 'off' },
      image('Texture/ItemIcon/30001.png', {
        var: 'weapon_icon',
        centerX: 0,
        centerY: -6,
        width: 204,
        height: 204,
      }),
      careerTag({ x: 24, y: 16, width: 200, height: 36, size: 28 }),
    ),
    label('', { var: 'text_name', x: 60, y: 338, width: 520, height: 56, size: 46 }),
    label('', { var: 'text_des', x: 50, y: 396, width: 540, height: 64, size: 25, wrap: true }),
    image('Texture/bar_back.png', {
      x: (640 - bar.width) / 2 - 6,
      y: 472,
      width: bar.width + 12,
      height: bar.height + 12,
    }),
    image(
      'WeaponSkinTrial/image_jindutiao1.png',
      { var: 'pre', x: (640 - bar.width) / 2, y: 478, ...bar, touch: 'off' },
      image('Texture/white.png', { var: 'pre_mask', mask: true, ...bar }),
    ),
    image('Texture/ItemIcon/fragIcon.png', { x: 92, y: 462, width: 64, height: 64, touch: 'off' }),
    html('', {
      var: 'html_fragmentCount',
      x: 170,
      y: 476,
      width: 300,
      height: 38,
      size: 25,
      valign: 'middle',
      touch: 'off',
    }),
    image('Texture/well_dark.png', { x: 36, y: 542, width: 568, height: 178, touch: 'off' }),
    label('', { var: 'text_attr', x: 60, y: 552, width: 520, height: 40, size: 28, color: paint.gold }),
    list('list_attr', textRow(520, 56, { size: 26, wrap: true, align: 'center' }), {
      x: 60,
      y: 596,
      width: 520,
      height: 114,
      columns: 1,
      spaceY: 2,
    }),
    label('', { var: 'text_tip_bottom', x: 36, y: 728, width: 568, height: 40, size: 25 }),
    videoButton(
      { var: 'btn_trial', centerX: 0, bottom: 48, width: 380 },
      { textKey: 'WeaponSkinTrial_try', size: 46 },
    ),
  ),
});
