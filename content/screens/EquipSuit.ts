/*
 * Lays out the catalogue of equipment sets: the total bonus on top, four grade tabs, and a long
 * list of sets. The lists nest: the screen's list builds SuitItem rows, and a row holds a sideways
 * list of EquipItem tiles and a small table of attributes. Sizes shared between a list and its
 * rows are kept as constants, so that the two can't drift apart.
 */
import {
  box,
  button,
  caption,
  closeButton,
  figure,
  fullScreen,
  image,
  label,
  list,
  paint,
  part,
  scenes,
  tabs,
  textRow,
  titleRibbon,
  whole,
} from './kit';

/**
 * Size of one set's row. The big list takes its width from here, so rows fill it from edge to
 * edge.
 */
const suit = { width: 718, height: 304 };
/**
 * Size of one piece of a set, which also gives its list the height. Six pieces and five gaps of 6
 * take 666 of the 668, so a seventh has to be scrolled to.
 */
const member = { width: 106, height: 106 };
/**
 * One place for both buttons of a row, the way to get the set and its unlocking. `btn_canUnlock`
 * is drawn later and covers `btn_way` if both are visible; the complete sign stands over the same
 * corner.
 */
const way = { right: 24, bottom: 26, width: 190, height: 92 };

/**
 * The dark panel starts at 384, while the tabs end at 302 + 92 = 394; drawn after them, it covers
 * their last 10 so that they seem to grow out of it. Its bottom of -40 pushes the lower edge off
 * the screen.
 */
export default scenes('EquipSuit', {
  EquipSuit: fullScreen(
    {},
    titleRibbon({ text: '套装图鉴', textKey: 'EquipSuit_title' }, { y: 2, width: 420 }, '_yellow'),
    closeButton('btn_close', { right: 16, top: 4 }),
    box(
      { x: 16, y: 122, width: 718, height: 166, touch: 'through' },
      image('Texture/panel_cream.png', { ...whole, touch: 'off' }),
      figure('Warrior_3', 200, { x: -10, y: -72 }),
      label('总加成', {
        var: 'totalAttr_txt',
        textKey: 'EquipSuit_TotalAttr',
        x: 18,
        y: 112,
        width: 148,
        height: 38,
        size: 30,
        color: paint.gold,
      }),
      image('Texture/well_dark.png', { x: 176, y: 20, width: 520, height: 118, touch: 'off' }),
      list('AttributeList', textRow(236, 34, { size: 25 }), {
        x: 196,
        y: 28,
        width: 484,
        height: 102,
        columns: 2,
        spaceX: 12,
      }),
    ),
    tabs(
      { var: 'tab', x: 24, y: 302, width: 702, height: 92 },
      { skin: 'Texture/tab_off.png', width: 171, step: 177 },
      [0, 1, 2, 3].map((grade) => [
        label('', {
          var: `tab_${grade}`,
          textKey: `EquipSuit_tab${grade}`,
          x: 12,
          y: 18,
          width: 147,
          height: 52,
          size: 32,
        }),
      ]),
    ),
    image('Texture/panel_dark.png', { left: 4, right: 4, top: 384, bottom: -40, touch: 'on' }),
    list('List', 'EquipSuit/SuitItem', { x: 16, top: 404, bottom: 0, width: suit.width, spaceY: 12 }),
  ),

  SuitItem: part(
    suit,
    image('EquipSuit/di1.png', { var: 'deco_img', ...whole, touch: 'off' }),
    label('', { var: 'text_name', x: 34, y: 20, width: 500, height: 42, size: 32, align: 'left' }),
    list('list_equip', 'EquipSuit/EquipItem', {
      x: 25,
      y: 66,
      width: 668,
      height: member.height,
      direction: 'horizontal',
      spaceX: 6,
    }),
    label('套装属性', {
      var: 'text_atrrTip',
      textKey: 'EquipSuit_Attr',
      x: 34,
      y: 184,
      width: 440,
      height: 36,
      size: 26,
      align: 'left',
      touch: 'off',
    }),
    list('list_Atrr', textRow(220, 32, { size: 24 }), {
      x: 34,
      y: 220,
      width: 446,
      height: 66,
      columns: 2,
      spaceX: 6,
      touch: 'off',
    }),
    button('blue', { var: 'btn_way', ...way }, caption('去获取', { textKey: 'Role_way', size: 32 })),
    button(
      'yellow',
      { var: 'btn_canUnlock', ...way },
      caption('激活', { textKey: 'EquipSuit_unlock', size: 36 }),
    ),
    image('EquipSuit/complete.png', {
      var: 'unlock',
      right: 70,
      bottom: 26,
      width: 92,
      height: 92,
      touch: 'off',
    }),
  ),

  EquipItem: part(
    { ...member, touch: 'on' },
    image('Texture/ItemIcon/bg1.png', { var: 'image_bg', ...whole }),
    image('Texture/ItemIcon/10001.png', {
      var: 'image_icon',
      centerX: 0,
      centerY: -3,
      width: 88,
      height: 88,
    }),
    label('', { var: 'lv_txt', right: 10, bottom: 9, width: 86, height: 28, size: 23, align: 'right' }),
    image('EquipSuit/mask.png', { var: 'image_mask', ...whole }),
  ),
});
