/*
 * Describes the road of level rewards: a list whose rows hold a free gift on one side and a gift
 * for a video on the other. One builder makes both cards from a table of node names, so they keep
 * the same structure while each part can still be reached by itself. The scenes for the whole
 * screen, for a row and for the icon of a hero refer to each other by path.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adOrTicket,
  box,
  button,
  caption,
  closeButton,
  closedCover,
  embed,
  fullScreen,
  image,
  label,
  lightLine,
  list,
  middle,
  type Props,
  part,
  pictureButton,
  redPoint,
  scenes,
  shake,
  stallCounter,
  takenCover,
  timeline,
  titleRibbon,
  whole,
  words,
} from './kit';

/**
 * The row's parts are placed by these sizes. The cards cover 6 to 266 and 444 to 704, which leaves
 * 178 in the middle for the level and the button of 170 that takes all.
 */
const cell = { width: 710, height: 214 };
const card = { width: 260, height: 196 };
/**
 * As high as the row, and the list sets no gap, so the pieces of neighbouring rows join into one
 * road. The const assertion keeps 'off' a literal instead of a plain string.
 */
const road = { centerX: 0, y: 0, width: 24, height: cell.height, touch: 'off' } as const;

/** What a track can give: a chest, a hero or any other thing, of which one is shown. */
interface Track {
  /**
   * Like the other fields except heroKey, this holds the name of a node; heroKey holds the key of
   * a text.
   */
  button: string;
  chest: string;
  role: string;
  prop: string;
  number: string;
  hero: string;
  heroKey: string;
  lock: string;
  cover: string;
  finish: string;
  red: string;
}

/**
 * Both cards lie in the same row, so the two tables may not share a node name. The timeline shake1
 * repeats the name chest literally and has to follow a change here.
 */
const free: Track = {
  button: 'normal_btn',
  chest: 'chest',
  role: 'roleItem',
  prop: 'propItem',
  number: 'num_txt',
  hero: 'unlock_txt',
  heroKey: 'LevelRewardItem_unlockHero',
  lock: 'lockIcon',
  cover: 'cover_img',
  finish: 'finish_img',
  red: 'redPoint',
};

/**
 * These names can't be derived by putting ad_ before the free ones: the number is adNum_txt and
 * the button replaces normal_btn. The timeline shake2 relies on ad_chest.
 */
const video: Track = {
  button: 'ad_btn',
  chest: 'ad_chest',
  role: 'ad_roleItem',
  prop: 'ad_propItem',
  number: 'adNum_txt',
  hero: 'ad_unlock_txt',
  heroKey: 'LevelRewardItem_getHero',
  lock: 'ad_lockIcon',
  cover: 'ad_cover_img',
  finish: 'ad_finish_img',
  red: 'ad_redPoint',
};

/**
 * Common place of chest, hero and prop, so only one of them may show. It covers y 22 to 134, and
 * the number begins exactly at 134.
 */
const gift = { ...middle, x: card.width / 2, y: 78, width: 112, height: 112, touch: 'off' } as const;

/**
 * The order of the children is the order of the layers. The cover lies under the gift, while the
 * lock, the mark for a gift already taken and the red dot come last and lie over it. Whatever is
 * passed as more lands just below the lock; the video icon uses this, as it sits in the same
 * corner. Props are spread last and can override size and place.
 */
const giftCard = (names: Track, panel: string, props: Props, ...more: NodeDesc[]): NodeDesc =>
  button(
    'green',
    { var: names.button, skin: `Texture/${panel}.png`, y: 8, ...card, ...props },
    image('Texture/glow.png', { centerX: 0, y: -16, width: 190, height: 190, touch: 'off' }),
    // below the gift: what is still to come is what one plays on for
    closedCover(names.cover),
    image('', { var: names.prop, ...gift }),
    image('', { var: names.chest, ...gift }),
    embed('LevelReward/LevelRewardRole', { var: names.role, ...gift }),
    label('', { var: names.number, left: 16, right: 16, y: 134, height: 44, size: 34, touch: 'off' }),
    words({
      textKey: names.heroKey,
      var: names.hero,
      x: 14,
      y: 10,
      width: 150,
      height: 34,
      size: 24,
      ...lightLine,
      touch: 'off',
    }),
    ...more,
    image('Texture/lock.png', { var: names.lock, right: 14, top: 14, width: 46, height: 46, touch: 'off' }),
    takenCover(names.finish),
    redPoint(names.red),
  );

/**
 * Heads one column of the list. The margin of 26 is the list's 20 plus the card's 6, and the width
 * is the card's, so the heading stands exactly above its cards. It ends at 228, shortly before the
 * list starts at 236.
 */
const trackName = (textKey: string, props: Props, ...more: NodeDesc[]): NodeDesc =>
  image(
    'Texture/badge.png',
    { top: 178, width: card.width, height: 50, touch: 'off', ...props },
    label({ textKey, left: 50, right: 50, top: 2, bottom: 4, size: 28 }),
    ...more,
  );

/**
 * Each chest shakes in a timeline of its own, so one can move while the other rests. In the row,
 * the shine of 156 at y -4 and the circle of 92 at y 28 share the centre y 74; moving one means
 * moving the other.
 */
export default scenes('LevelReward', {
  LevelReward: fullScreen(
    { back: 'Texture/bg2.png' },
    titleRibbon({ textKey: 'LevelReward_title' }, { y: 6 }, '_yellow'),
    closeButton('close_btn', { right: 16, top: 12 }),
    // The player's dan leads to the gifts of the dans.
    pictureButton(
      'Texture/panel_violet.png',
      { var: 'dan_btn', left: 14, top: 4, width: 116, height: 116 },
      image('Dan/duanwei1.png', {
        var: 'dan_img',
        centerX: 0,
        centerY: -3,
        width: 92,
        height: 92,
        touch: 'off',
      }),
      redPoint('dan_red'),
    ),
    label({
      textKey: 'level_reward_tips',
      var: 'tip',
      centerX: 0,
      top: 124,
      width: 640,
      height: 44,
      size: 28,
      touch: 'off',
    }),
    trackName('LevelReward_free', { left: 26 }),
    trackName(
      'LevelReward_video',
      { right: 26 },
      image('Texture/video.png', { x: 14, centerY: 0, width: 42, height: 42 }),
    ),
    list('levelRewardList', 'LevelReward/LevelRewardItem', { left: 20, right: 20, top: 236, bottom: 0 }),
    stallCounter,
  ),

  // Free gifts on the left, those for a video on the right, the road with the level between them.
  LevelRewardItem: {
    ...part(
      { ...cell, touch: 'through' },
      image('LevelReward/road.png', road),
      image('LevelReward/road_lit.png', { var: 'lineBgF', ...road }),
      giftCard(free, 'panel_cream', { x: 6 }),
      giftCard(
        video,
        'panel_violet',
        { x: cell.width - card.width - 6 },
        image('Texture/video.png', {
          var: 'ad_videoIcon',
          right: 10,
          top: 10,
          width: 50,
          height: 50,
          touch: 'off',
        }),
      ),
      image('LevelReward/shining.png', {
        var: 'circleLight_img',
        centerX: 0,
        y: -4,
        width: 156,
        height: 156,
        touch: 'off',
      }),
      image('LevelReward/lv_bg3.png', {
        var: 'circle',
        centerX: 0,
        y: 28,
        width: 92,
        height: 92,
        touch: 'off',
      }),
      label('', { var: 'levelNode_txt', centerX: 0, y: 46, width: 82, height: 50, size: 38, touch: 'off' }),
      button(
        'yellow',
        { var: 'allGet_btn', centerX: 0, y: 120, width: 170, height: 90 },
        box(
          { x: 10, centerY: -6, width: 46, height: 46, touch: 'off' },
          ...adOrTicket({ width: 46, height: 46 }),
        ),
        caption({ textKey: 'LevelReward_all', left: 58, right: 14, size: 32 }),
      ),
    ),
    animations: [timeline('shake1', shake('chest', 9, 1300)), timeline('shake2', shake('ad_chest', 9, 1300))],
  },

  LevelRewardRole: part(
    { width: 112, height: 112, touch: 'off' },
    image('Texture/RoleIcon/104.png', { var: 'Icon', ...whole }),
  ),

  LevelRewardProp: part(
    { width: 120, height: 120, touch: 'off' },
    image('Texture/ItemIcon/bg3.png', whole),
    image('Texture/ItemIcon/888.png', { centerX: 0, centerY: -3, width: 96, height: 96 }),
  ),
});
