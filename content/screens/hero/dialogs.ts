/** Dialogs over the hero window: one thing in detail, and selling many at once. */
import type { NodeDesc } from '../../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  figure,
  html,
  image,
  label,
  list,
  paint,
  pictureButton,
  popup,
  type Scenes,
  textRow,
  words,
} from '../kit';

/** The name stands on the ribbon; the buttons hang below the sheet, for often there are none. */
const details = (height: number, ...more: NodeDesc[]) =>
  popup(
    { kind: 'dialog', width: 620, height, title: { text: '', var: 'equipName' }, close: 'btnClose' },
    image(
      'Texture/ItemIcon/bg1.png',
      { var: 'ItemBg', x: 38, y: 84, width: 184, height: 184, touch: 'off' },
      image('Texture/ItemIcon/10001.png', { var: 'icon', centerX: 0, centerY: -4, width: 152, height: 152 }),
      label('', { var: 'lvTxt', right: 14, bottom: 14, width: 150, height: 40, size: 32, align: 'right' }),
    ),
    image('RoleAndEquip/power.png', { x: 244, y: 168, width: 84, height: 84, touch: 'off' }),
    words({
      var: 'zhandouli',
      textKey: 'equipDes_power',
      x: 340,
      y: 150,
      width: 240,
      height: 36,
      size: 27,
    }),
    label('0', { var: 'zhandouli_num', x: 340, y: 186, width: 180, height: 70, size: 58, align: 'left' }),
    // better or worse than what the hero wears
    image('RoleAndEquip/up.png', { var: 'compare_img', x: 530, y: 198, width: 48, height: 48, touch: 'off' }),
    image('Texture/well.png', { x: 34, y: 288, width: 552, height: 196, touch: 'off' }),
    list('list', textRow(504, 44, { size: 28, color: paint.paper, stroke: 0 }), {
      x: 58,
      y: 298,
      width: 504,
      height: 176,
      columns: 1,
    }),
    ...more,
    ...(
      [
        ['btnUse', 'green', 'EquipDes_use'],
        ['btnDown', 'pink', 'EquipDes_off'],
      ] as const
    ).map(([name, colour, textKey]) =>
      button(
        colour,
        { var: name, centerX: 0, bottom: -124, width: 340, height: 108 },
        caption({ textKey, size: 42 }),
      ),
    ),
  );

/**
 * Has to equal the size of saleSelectItem in cells.ts, since nothing in the code ties the two
 * together. The list takes this width and the panel adds 32, which makes 284, just as wide as the
 * head above it. With the list at x 16, 16 pixels are left on either side. If an option gets
 * wider, the head needs the same change by hand, because its 284 is written out.
 */
const option = { width: 252, height: 94 };
/**
 * Sets the height of the list and of its panel: 6 × 94 gives 564 for the list, and 36 more give
 * 600 for the panel. The panel starts at y 212, four pixels under the lower edge of its head, and
 * so ends at 812. The sell button starts at 866 in the window of 1010. Seven options would bring
 * the panel down to 906, over that button.
 */
const shownOptions = 6;

/** A filter of the sale: its head, and the options that it lets down. */
const filter = (name: string, x: number): NodeDesc[] => [
  pictureButton(
    'Texture/slot_cream.png',
    { var: `btn_${name}`, x, y: 124, width: 284, height: 92 },
    html('', {
      var: `html_${name}`,
      x: 18,
      y: 22,
      width: 200,
      height: 44,
      size: 30,
      color: paint.paper,
      stroke: 0,
      touch: 'off',
    }),
    image('Texture/chevron_down.png', { right: 18, centerY: -5, width: 40, height: 40, touch: 'off' }),
  ),
  image(
    'Texture/panel_violet.png',
    {
      var: `bg_${name}`,
      x,
      y: 212,
      width: option.width + 32,
      height: shownOptions * option.height + 36,
      touch: 'on',
      visible: false,
    },
    list(`list_${name}`, 'RoleAndEquip/saleSelectItem', {
      x: 16,
      y: 14,
      width: option.width,
      height: shownOptions * option.height,
      columns: 1,
    }),
  ),
];

/**
 * Children are drawn in order, so blockMask covers the goods and the sell button, while the
 * filters after it stay above it and can still be pressed. It starts hidden, which also matters
 * for layout: windowBox reckons the room below the sheet from each visible child's "bottom", and a
 * visible mask at -400 would ask for 412 pixels instead of 24. In the two detail windows the
 * hanging buttons ask for 136. Those buttons share one place, so if both were shown, btnDown would
 * cover btnUse. The suit box ends at 798, which is why the height is 830.
 */
export const dialogs: Scenes = {
  WinEquipDes: details(
    830,
    label('', {
      var: 'quality_txt',
      x: 244,
      y: 92,
      width: 170,
      height: 42,
      size: 34,
      align: 'left',
      stroke: 0,
    }),
    label('', {
      var: 'career_txt',
      x: 424,
      y: 92,
      width: 156,
      height: 42,
      size: 30,
      align: 'right',
      stroke: 0,
    }),
    // Keeps the place of the suit when the thing belongs to none.
    figure('GhostMini', 270, { x: 175, y: 520 }),
    image(
      'Texture/panel_violet.png',
      { var: 'suitBox', x: 30, y: 498, width: 560, height: 300, touch: 'off' },
      label({
        var: 'suitAttr_txt',
        textKey: 'EquipSuit_Attr',
        x: 30,
        y: 20,
        width: 190,
        height: 42,
        size: 30,
        align: 'left',
        color: paint.gold,
      }),
      label('', {
        var: 'suitAttrValue_txt',
        x: 230,
        y: 20,
        width: 300,
        height: 42,
        size: 27,
        align: 'right',
      }),
      image('Texture/well.png', { x: 20, y: 70, width: 520, height: 200 }),
      // Names of members that are still missing turn grey, and faint.
      list('suitList', textRow(236, 56, { size: 28, stroke: 0, color: paint.good }), {
        x: 40,
        y: 82,
        width: 484,
        height: 176,
        columns: 2,
        spaceX: 12,
        spaceY: 4,
      }),
    ),
  ),

  WinRuneDes: details(520),

  WinBulkSale: popup(
    {
      kind: 'dialog',
      width: 702,
      height: 1010,
      paper: 'violet',
      title: { textKey: 'Sale_title' },
      ribbon: '_yellow',
      close: 'BtnClose',
    },
    label('', { var: 'tip', left: 40, right: 40, top: 72, height: 42, size: 27 }),
    image('Texture/well_dark.png', { x: 28, y: 228, width: 646, height: 616 }),
    list('list', 'RoleAndEquip/SaleEquipItem', {
      x: 43,
      y: 244,
      width: 616,
      height: 588,
      columns: 5,
      spaceX: 9,
      spaceY: 10,
      opensWhole: true,
    }),
    image(
      'Texture/badge.png',
      { x: 48, bottom: 56, width: 262, height: 72, touch: 'off' },
      image('Texture/gem.png', { x: -10, centerY: 0, width: 88, height: 88 }),
      label('0', { var: 'DiamondsNum', left: 84, right: 20, top: 6, bottom: 8, size: 46 }),
    ),
    button(
      'yellow',
      { var: 'BtnSell', right: 40, bottom: 40, width: 320, height: 104 },
      caption({ textKey: 'Equip_sale', size: 42, left: 20, right: 124 }),
      label('', { var: 'PickedNum', right: 22, top: 8, bottom: 16, width: 104, size: 34 }),
    ),
    box({ var: 'blockMask', left: -24, right: -24, top: -400, bottom: -400, touch: 'on', visible: false }),
    ...filter('quality', 52),
    ...filter('level', 366),
  ),
};
