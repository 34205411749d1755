/*
 * Lays out the road of ranks: a scrolling list in which a cell pairs a rank with its gift, and a
 * button to collect everything at once. The list builds its rows from DanItem, which in turn
 * embeds DanRole for gifts that need a framed role picture. States such as locked, taken or
 * current are separate pictures in the cell, reached by their `var`.
 */
import {
  adIcon,
  box,
  button,
  caption,
  closeButton,
  closedCover,
  embed,
  fullScreen,
  html,
  image,
  label,
  list,
  middle,
  part,
  redPoint,
  scenes,
  stallCounter,
  takenCover,
  titleRibbon,
  whole,
} from './kit';

/**
 * The road pieces take the full 230, and the list sets no gap between rows, so they join into an
 * unbroken line. A row gap would cut the road.
 */
const cell = { width: 710, height: 230 };
/**
 * Both cards of a cell stand 8 in from its top and bottom, 214 high, so cards of neighbouring
 * cells are 16 apart while the road runs on between them.
 */
const card = { y: 8, height: cell.height - 16 } as const;
/** The stretch of road that belongs to a cell; together they make the whole way. */
const road = { x: 389, width: 22, height: cell.height, touch: 'off' } as const;

/**
 * Two centre lines hold a cell together. The rank's card, icon and star box are centred on x = 185
 * (15 + 170, 126 + 59, 85 + 100); the road, its light and its star on x = 400 (389 + 11, 334 + 66,
 * 361 + 39). Move one and the others have to follow. In the gift button the icon and the role
 * frame share a centre at 128, with the frame drawn later and so on top. `allGet_btn` starts
 * hidden and lies over the foot of the list.
 */
export default scenes('Dan', {
  DanReward: fullScreen(
    { back: 'Texture/bg2.png' },
    titleRibbon({ textKey: 'Dan_title' }, { y: 6 }, '_yellow'),
    closeButton('BtnClose', { right: 16, top: 12 }),
    image(
      'Texture/badge.png',
      { centerX: 0, top: 122, width: 560, height: 52, touch: 'off' },
      label({ textKey: 'dan_reward_tips', var: 'tip', left: 24, right: 24, top: 2, bottom: 4, size: 26 }),
    ),
    list('list', 'Dan/DanItem', { left: 20, right: 20, top: 186, bottom: 0 }),
    stallCounter,
    button(
      'yellow',
      { var: 'allGet_btn', centerX: 0, bottom: 8, width: 380, height: 112, visible: false },
      adIcon({ x: 28, centerY: -6, width: 56, height: 56 }),
      caption({ textKey: 'Reward_all', left: 90, size: 42 }),
    ),
  ),

  // On the left the rank, on the right its gift, between them the road. The code lays the name over x = 185.
  DanItem: part(
    { ...cell, touch: 'through' },
    image('Dan/road.png', { var: 'Img_lineBlack', ...road }),
    image('Dan/road_lit.png', { var: 'Img_lineLight', ...road }),
    box(
      { x: 15, ...card, width: 340, touch: 'off' },
      image('Texture/panel_violet.png', whole),
      image('Texture/glow.png', { centerX: 0, y: -13, width: 160, height: 160, alpha: 0.8 }),
      image('Texture/frame.png', { var: 'current_dan', left: -6, right: -6, top: -6, bottom: -2 }),
    ),
    image('Dan/duanwei1.png', { var: 'DanIcon', x: 126, y: 16, width: 118, height: 118, touch: 'off' }),
    html('', { var: 'DanName', x: 0, y: 126, width: 500, height: 36, size: 28, align: 'left', touch: 'off' }),
    box(
      { var: 'starBox', x: 85, y: 157, width: 200, height: 34, touch: 'off' },
      ...Array.from({ length: 5 }, (_, i) =>
        image('Dan/star.png', { ...middle, x: 20 + i * 40, y: 17, width: 38, height: 38 }),
      ),
    ),
    image('Dan/shining.png', { var: 'text_light', x: 334, y: 49, width: 132, height: 132, touch: 'off' }),
    image('Dan/image_circlestar_grey.png', {
      var: 'Text_bg',
      x: 361,
      y: 76,
      width: 78,
      height: 78,
      touch: 'off',
    }),
    button(
      'violet',
      { var: 'BtnReward', skin: 'Texture/panel_cream.png', x: 446, ...card, width: 256 },
      image('Texture/glow.png', { var: 'HightLight', x: 18, y: -18, width: 220, height: 220, touch: 'off' }),
      closedCover('lockedMask'), // below the gift, as on the road of levels
      image('', { var: 'RewardIcon', centerX: 0, y: 30, width: 116, height: 116, touch: 'off' }),
      embed('Dan/DanRole', { var: 'roleFrame_img', x: 74, y: 30, width: 108, height: 108, touch: 'off' }),
      label('', { var: 'RewardName', left: 20, right: 20, y: 148, height: 44, size: 32, touch: 'off' }),
      adIcon({ var: 'adIcon_img', name: 'ad', x: 10, y: 10, width: 50, height: 50, touch: 'off' }),
      takenCover('Finished'),
      redPoint('Redpoint'),
    ),
  ),

  DanRole: part(
    { width: 108, height: 108, touch: 'off' },
    image('Texture/ItemIcon/bg1.png', { var: 'RoleBg', ...whole }),
    image('Texture/RoleIcon/101.png', { var: 'Icon', x: 4, y: 0, width: 100, height: 100 }),
  ),
});
