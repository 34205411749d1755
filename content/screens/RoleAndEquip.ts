/*
 * Lays out the window in which a player looks at a hero and his gear. The hero, the power badge
 * and the row of tabs are built once and shared, while three panels of full size, for role,
 * equipment and runes, lie over one another in the same space. Helper functions place buttons,
 * cells and lists by shared numbers, so the panels line up when one takes the place of another.
 * The cells and dialogs from the hero folder join the same set of scenes at the end.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import { cells, worn } from './hero/cells';
import { dialogs } from './hero/dialogs';
import {
  adIcon,
  box,
  button,
  caption,
  closeButton,
  column,
  embed,
  fullScreen,
  html,
  image,
  label,
  list,
  type Props,
  paint,
  panel,
  pictureButton,
  redPoint,
  scenes,
  tabs,
  textRow,
  whole,
  words,
} from './kit';

/** What stands at the hero's sides: three places on the left, three on the right. */
const beside = (place: number) => ({
  x: place % 2 ? 750 - 16 - worn.width : 16,
  y: 100 + Math.floor(place / 2) * 117,
});
/** Weapon, shoes, ring, hat, coat, trousers: each near the part of the body that it is for. */
const wearPlaces = [0, 5, 3, 1, 2, 4];

/** Below the hero: one button at either end of the row in which the power stands. */
const footRow = { y: 454, height: 88 };

/** Beside the hero's knees, where he is narrow. */
const arrow = (name: string, side: 'left' | 'right') =>
  pictureButton(`Texture/chevron_${side}.png`, {
    var: name,
    x: side === 'left' ? 178 : 750 - 178 - 88,
    y: 336,
    width: 88,
    height: 88,
  });

/**
 * `side` is spread after the row's own values, so it picks the end of the row, { x: 12 } or {
 * right: 12 }, and could replace the width too.
 */
const footButton = (name: string, picture: string, side: Props, ...below: NodeDesc[]) =>
  button(
    'violet',
    { var: name, ...footRow, width: 146, ...side },
    image(`RoleAndEquip/${picture}.png`, { centerX: 0, top: 0, width: 50, height: 50, touch: 'off' }),
    ...below,
  );
/**
 * Starts at 45, over the lowest 5 of the icon, and ends at 77 within the button's height of 88.
 */
const word = (textKey: string) => label({ textKey, left: 10, right: 10, top: 45, height: 32, size: 24 });
/**
 * The equipment and rune panels live in one window, so each passes its own var: btnSale and
 * saleRune_btn.
 */
const saleButton = (name: string) => footButton(name, 'sale', { right: 12 }, word('Equip_sale'));

/**
 * Back to front: glow, stand, hero, then an area without a picture, the one node here that takes
 * touches. The panels come later in the window, so their arrows, which lie inside this area, still
 * get their taps.
 */
const stage = [
  image('Texture/glow.png', { centerX: 0, y: 40, width: 620, height: 520, alpha: 0.6, touch: 'off' }),
  image('Lobby/stand.png', { centerX: 0, y: 414, width: 430, height: 118, touch: 'off' }),
  image('', { var: 'role_roleImg', centerX: 0, y: 36, width: 470, height: 470, touch: 'off' }),
  box({ var: 'roleUI_touchArea', x: 146, y: 150, width: 458, height: 300, touch: 'on' }),
];

/**
 * Comes after the panels in the window, so one badge serves all three. Centred in 750 it spans 244
 * to 506, clear of the buttons on either side, which end at 158 and start no earlier than 586.
 */
const power = image(
  'Texture/badge.png',
  { centerX: 0, y: footRow.y + 8, width: 262, height: 76, touch: 'off' },
  image('RoleAndEquip/power.png', { x: -20, y: -10, width: 92, height: 92 }),
  label({
    var: 'AttackCountTip',
    textKey: 'equipDes_power',
    left: 68,
    right: 16,
    y: 3,
    height: 28,
    size: 23,
    color: paint.gold,
  }),
  label('0', { var: 'AttackCount', left: 68, right: 16, y: 25, height: 50, size: 46 }),
);

/**
 * Returns a flat array so that `flatMap` can put the skills straight into the panel. `index`
 * counts from 1 and is part of both vars: 2 gives skillItem_2 and SkillName_2.
 */
const skill = (index: number): NodeDesc[] => {
  // Gives 104, 221 and 338: the step of 117 is that of `beside`, with each skill 4 lower than the
  // gear places.
  const y = 104 + (index - 1) * 117;
  // Icon and name share the middle x 678 (634 + 44 and 610 + 68). The name ends at y + 110, 7
  // before the next icon.
  return [
    image('Texture/SkillIcon/30101.png', {
      var: `skillItem_${index}`,
      x: 634,
      y,
      width: 88,
      height: 88,
      touch: 'on',
    }),
    label('', {
      var: `SkillName_${index}`,
      x: 610,
      y: y + 80,
      width: 136,
      height: 30,
      size: 23,
      touch: 'off',
    }),
  ];
};

/**
 * The foot row ends at 542, 10 above this. The role sheet starts here, and so does the attribute
 * panel, whose 140 reach to 692, just short of the goods at 552 + 142 = 694.
 */
const sheetTop = 552;
/** Where the lists end and the window's tabs begin. */
const tabsHeight = 108;

/** What the hero can do without any gear. */
const ownAttributes = box(
  { x: 6, y: 104, width: 206, height: 158, touch: 'through' },
  image('Texture/panel_dark.png', whole),
  image('RoleAndEquip/zhezhao1.png', { x: 12, y: 14, width: 182, height: 46 }),
  label({
    textKey: 'RoleInfo_attr',
    x: 20,
    y: 16,
    width: 166,
    height: 40,
    size: 30,
    stroke: 0,
    color: '#210002',
  }),
  list(
    'AttributePanel',
    textRow(186, 34, { size: 22, align: 'center', stroke: 2, strokeColor: '#5e2f2a', color: '#efeede' }),
    { x: 10, y: 66, width: 186, height: 68, columns: 1 },
  ),
);

/**
 * Has to fit above 'Plane', which starts 92 below the top of the sheet; the entry that reaches
 * lowest, Txt_Desc, ends at 14 + 72 = 86.
 */
const head = [
  image('RoleAndEquip/quality_5.png', { var: 'quality', x: 30, y: 18, width: 78, height: 64, touch: 'off' }),
  image('RoleAndEquip/image_career1.png', {
    var: 'career',
    x: 114,
    y: 20,
    width: 60,
    height: 60,
    touch: 'off',
  }),
  words('', { var: 'Txt_Nick', x: 184, y: 22, width: 170, height: 52, size: 36 }),
  words('', {
    var: 'Txt_Desc',
    x: 364,
    y: 14,
    width: 346,
    height: 72,
    size: 23,
    valign: 'middle',
    wrap: true,
    touch: 'off',
  }),
];

/**
 * BtnWay and BtnAd have the same place and size, so showing one means hiding the other. The
 * 'unlocked' and 'locked' boxes have no children here; the column sets them one under the other.
 */
const roleTab = box(
  { var: 'RolePanel', ...whole, touch: 'through' },
  ownAttributes,
  ...[1, 2, 3].flatMap(skill),
  arrow('BtnLeft', 'left'),
  arrow('BtnRight', 'right'),
  label('', { var: 'Text_lockDesc', x: 20, ...footRow, width: 134, size: 24, wrap: true, touch: 'off' }),
  button(
    'blue',
    { var: 'BtnWay', right: 12, ...footRow, width: 152 },
    caption({ textKey: 'Role_way', size: 32, left: 12, right: 12 }),
  ),
  button(
    'yellow',
    { var: 'BtnAd', right: 12, ...footRow, width: 152 },
    adIcon({ x: 12, centerY: -5, width: 46, height: 46 }),
    caption({ textKey: 'Role_activate', size: 32, left: 60, right: 12 }),
  ),
  box(
    { left: 0, right: 0, top: sheetTop, bottom: tabsHeight - 14, touch: 'through' },
    image('Texture/panel_cream.png', { left: 6, right: 6, top: 0, bottom: 0, touch: 'on' }),
    ...head,
    panel(
      { var: 'Plane', left: 12, right: 12, top: 92, bottom: 22 },
      column(
        { var: 'RoleVBox', x: 0, y: 0, width: 726, space: 0 },
        box({ var: 'unlocked', width: 726, height: 180, touch: 'through' }),
        box({ var: 'locked', width: 726, height: 180, touch: 'through' }),
      ),
    ),
  ),
);

/** Six keys over a list: which kind of thing it shows. */
const kinds = (name: string, labels: string, textKey: string, marks?: string): NodeDesc =>
  tabs(
    { var: name, x: 12, y: 0, width: 726, height: 88 },
    { skin: 'RoleAndEquip/key_off.png', width: 116, step: 122 },
    [1, 2, 3, 4, 5, 6].map((kind) => [
      words({
        var: `${labels}${kind}`,
        textKey: `${textKey}_${kind}`,
        x: 11,
        y: 14,
        width: 94,
        height: 40,
        size: 28,
        align: 'center',
      }),
      ...(marks ? [redPoint(`${marks}${kind}`, { right: -4, top: -4 })] : []),
    ]),
  );

/** While there are none, a line tells where they come from. */
const goods = (kindBar: NodeDesc, name: string, cell: string, textKey: string) =>
  box(
    { left: 0, right: 0, top: sheetTop + 142, bottom: tabsHeight - 14, touch: 'through' },
    image('Texture/panel_cream.png', { left: 6, right: 6, top: 62, bottom: 0, touch: 'on' }),
    kindBar,
    words({
      textKey,
      var: `${name}None`,
      x: 75,
      top: 100,
      width: 600,
      height: 100,
      align: 'center',
      wrap: true,
      touch: 'off',
      visible: false,
    }),
    list(name, cell, { x: 25, top: 90, bottom: 22, width: 700, columns: 6, spaceX: 8, spaceY: 8 }),
  );

/**
 * `wearPlaces` turns the number of a kind into a place: equip_2 gets place 5, on the right at y
 * 100 + 2 * 117 = 334, and equip_5 gets place 2, on the left at 217. Changing that list moves
 * cells without renaming them. Each gap picture comes before its cell in the same rectangle, so
 * what the cell draws covers it.
 */
const equipTab = box(
  { var: 'EquipPanel', ...whole, touch: 'through' },
  ...wearPlaces.flatMap((place, i) => [
    image(`RoleAndEquip/gap_${i + 1}.png`, { ...beside(place), ...worn, touch: 'off' }),
    embed('RoleAndEquip/WearEquipItem', { var: `equip_${i + 1}`, ...beside(place), ...worn }),
  ]),
  arrow('BtnEquipLeft', 'left'),
  arrow('BtnEquipRight', 'right'),
  footButton(
    'btn_suit',
    'suit',
    { x: 12 },
    box(
      { var: 'equipSuitPre_bg', x: 14, y: 50, width: 118, height: 22, touch: 'off' },
      image('Texture/bar_back.png', { left: -4, right: -4, top: -3, bottom: -3 }),
      image('Texture/bar_fill_yellow.png', { var: 'equipSuitPre', x: 0, y: 0, width: 60, height: 22 }),
    ),
    label('', { var: 'text_equipSuitPre', x: 8, y: 44, width: 130, height: 32, size: 24, touch: 'off' }),
    redPoint('image_equipSuitRed'),
  ),
  saleButton('btnSale'),
  goods(
    kinds('TabEquip', 'tab_name_', 'EquipType', 'red'),
    'equipList',
    'RoleAndEquip/EquipItem',
    'Equip_none',
  ),
);

/**
 * `beside` counts from 0, hence `place - 1`: rune1, rune3 and rune5 go down the left side, the
 * others down the right. No marks are passed to `kinds`, so these keys get no red points.
 */
const runeTab = box(
  { var: 'RunePanel', ...whole, touch: 'through' },
  ...[1, 2, 3, 4, 5, 6].map((place) =>
    embed('RoleAndEquip/WearRuneItem', { var: `rune${place}`, ...beside(place - 1), ...worn }),
  ),
  footButton('jump2Level_btn', 'reward', { x: 12 }, word('Rune_levels')),
  saleButton('saleRune_btn'),
  goods(kinds('TabRune', 'rune_tab_name', 'FuWenType'), 'runeList', 'RoleAndEquip/RuneItem', 'Rune_none'),
);

/** Its height follows the number of attributes; all of them show when it is opened. */
const attributes = image(
  'Texture/panel_violet.png',
  { var: 'equipAttributePanel_img', x: 8, y: sheetTop, width: 734, height: 140, touch: 'on' },
  list('AttributeList', textRow(290, 50, { size: 27 }), {
    x: 32,
    y: 9,
    width: 600,
    height: 100,
    columns: 2,
    spaceX: 16,
  }),
  ...(
    [
      ['BtnAttribute1', 'down'],
      ['BtnAttribute2', 'up'],
    ] as const
  ).map(([name, side]) =>
    pictureButton(
      'Texture/round_yellow.png',
      { var: name, right: 16, top: 20, width: 92, height: 92 },
      image(`Texture/chevron_${side}.png`, { centerX: 0, centerY: -4, width: 48, height: 48, touch: 'off' }),
    ),
  ),
);

/**
 * Each row holds a label's var, its picture and its text key, in order from left to right. `as
 * const` keeps the rows as tuples, so taking them apart yields three known strings.
 */
const mainTabs = [
  ['roleTab_txt', 'heroes', 'toggle_role'],
  ['equipTab_txt', 'gear', 'toggle_equip'],
  ['runeTab_txt', 'runes', 'toggle_rune'],
] as const;
/**
 * Tabs of 238 at steps of 244 leave 6 between them, and the third ends at 488 + 238 = 726, the
 * full width. For the first two `i === 2 && …` is false, and spreading false adds nothing, so just
 * the third gets a var.
 */
const ways: NodeDesc = {
  kind: 'tab',
  var: 'tab',
  x: 12,
  bottom: 4,
  width: 726,
  height: 100,
  children: mainTabs.map(([name, picture, textKey], i) => ({
    kind: 'check',
    ...(i === 2 && { var: 'runeTab' }),
    skin: 'RoleAndEquip/way_off.png',
    x: i * 244,
    width: 238,
    height: 100,
    children: [
      image(`RoleAndEquip/${picture}.png`, { x: 24, y: 20, width: 60, height: 60, touch: 'off' }),
      words({ var: name, textKey, x: 90, y: 32, width: 130, height: 40, size: 34, align: 'center' }),
    ],
  })),
};

/**
 * Three wells end at 26 + 2 * 138 + 128 = 430, which leaves 40 free at the bottom of the 470.
 */
const skillTexts = image(
  'Texture/panel_violet.png',
  { var: 'skillDesc_bg', centerX: 0, y: 400, width: 600, height: 470, touch: 'off' },
  ...[1, 2, 3].flatMap((line) => {
    // `line` counts from 1, so the wells start at 26, 164 and 302, with 10 between them.
    const y = 26 + (line - 1) * 138;
    // The text keeps 10 from the well's top and bottom and 39 from its sides, so a change to the
    // well's size has to be carried over to it.
    return [
      image('Texture/well_dark.png', { x: 26, y, width: 548, height: 128 }),
      html('', {
        var: `skillDesc${line}_txt`,
        x: 65,
        y: y + 10,
        width: 470,
        height: 108,
        size: 24,
        leading: 5,
        stroke: 1,
        strokeColor: '#00102a',
        align: 'left',
        valign: 'middle',
      }),
    ];
  }),
);

/** The moving figure "zhanli" comes behind these numbers; it stands in the middle of the first. */
const powerTips = box(
  { var: 'PowerTips', centerX: 0, y: 300, width: 460, height: 98, touch: 'off' },
  label('0', { var: 'PowerTxt', x: 98, y: 4, width: 184, height: 90, size: 54 }),
  image('RoleAndEquip/up.png', { var: 'powerArrow_img', x: 286, y: 29, width: 40, height: 40 }),
  label('0', { var: 'PowerDiffTxt', x: 328, y: 16, width: 104, height: 66, size: 36, align: 'left' }),
);

/**
 * Order decides what covers what. blockMask takes touches and reaches 200 beyond top and bottom,
 * so while it is visible it blocks what comes before it, the close button included; the
 * attributes, skill texts and power tips come after it and stay on top. `cells` and `dialogs` are
 * spread last, so an entry there named RoleAndEquipView would replace this window.
 */
export default scenes('RoleAndEquip', {
  RoleAndEquipView: fullScreen(
    {},
    ...stage,
    roleTab,
    equipTab,
    runeTab,
    image('Texture/panel_dark.png', { left: -40, right: -40, bottom: -190, height: 272, touch: 'on' }),
    ways,
    power,
    embed('common/CurrencyView', { var: 'CurrencyView', x: 8, y: 4 }),
    closeButton('btnClose', { right: 16, top: 4 }),
    image('Texture/image_zhezhao.png', {
      var: 'blockMask',
      left: 0,
      right: 0,
      top: -200,
      bottom: -200,
      touch: 'on',
    }),
    attributes,
    skillTexts,
    powerTips,
  ),

  ...cells,
  ...dialogs,
});
