/*
 * Describes the screen of one boss, with its picture, rank, rewards and ticket count, and the item
 * that the reward list repeats. Below them stand two actions, a fight and a sweep, each built as
 * three buttons on the same spot, one for each way to pay. Only the free one starts visible, so
 * whatever shows another has to hide it, or they lie on each other.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  button,
  caption,
  careerTag,
  closeButton,
  fullScreen,
  image,
  label,
  list,
  paint,
  part,
  rays,
  scenes,
  titleRibbon,
  usualStage,
  whole,
  words,
} from './kit';

/** Where the code puts the fight when it stands beside the sweep, and the sweep itself. */
const places = { start: 515, sweeping: 235 };
/**
 * The keys must match those of the places, since one action looks up both. They also become part
 * of the field names: 'start' with 'Tick' gives btn_startTick and text_startTick. Renaming a key
 * therefore renames six fields. The caption begins at 82 where there is an icon, just where the
 * ticket ends (16 + 66), and at 18 where there is none.
 */
const names = { start: '挑战', sweeping: '扫荡' };

/** The same action for each way to pay for it; the code shows one. */
const actions = (action: keyof typeof places, colour: 'yellow' | 'blue'): NodeDesc[] =>
  (['Free', 'Tick', 'Ad'] as const).map((pay) =>
    button(
      colour,
      {
        var: `btn_${action}${pay}`,
        anchorX: 0.5,
        x: places[action],
        y: 1050,
        width: 262,
        height: 114,
        visible: pay === 'Free',
      },
      ...(pay === 'Tick'
        ? [image('MiJing/ticket.png', { x: 16, centerY: -6, width: 66, height: 66, touch: 'off' })]
        : []),
      ...(pay === 'Ad' ? [adIcon({ x: 22, centerY: -6, width: 54, height: 54 })] : []),
      caption(names[action], { var: `text_${action}${pay}`, left: pay === 'Free' ? 18 : 82, size: 42 }),
    ),
  );

/**
 * The reward list holds three items of 150 with two gaps of 42, which is exactly its width of 534.
 * It is a sibling of the cream panel and comes after it, so it is drawn on top and its place
 * counts from the stage, not from the panel. The buttons are 262 wide around 235 and 515, which
 * leaves 18 between them.
 */
export default scenes('MiJing', {
  MiJing: fullScreen(
    { back: 'Texture/bg2.png' },
    usualStage(
      rays(1000, 375, 390, { alpha: 0.6 }),
      image('MiJing/portal.png', { centerX: 0, y: 70, width: 650, height: 650, touch: 'off' }),
      image('', { var: 'roleImg', centerX: 0, y: 122, width: 540, height: 540, touch: 'on' }),
      titleRibbon({ text: '秘境首领', var: 'text_title', size: 48 }, { y: 0, width: 500 }, '_red'),
      closeButton('btn_close', { right: 16, top: 10 }),
      image(
        'Texture/toast.png',
        { var: 'image_rankBg', centerX: 0, y: 622, width: 380, height: 70, touch: 'off' },
        image('MiJing/rank.png', { x: -8, centerY: -4, width: 78, height: 78 }),
        label('', { var: 'text_rank', left: 76, right: 22, top: 4, bottom: 8, size: 34, color: paint.gold }),
      ),
      image(
        'Texture/panel_cream.png',
        { centerX: 0, y: 716, width: 640, height: 252, touch: 'on' },
        words({
          textKey: 'MiJing_gifts',
          centerX: 0,
          y: 12,
          width: 420,
          height: 46,
          size: 32,
          align: 'center',
        }),
      ),
      list('rewardList', 'MiJing/MiJingItem', {
        x: 108,
        y: 776,
        width: 534,
        height: 156,
        columns: 3,
        spaceX: 42,
        spaceY: 12,
      }),
      image(
        'Texture/badge.png',
        { centerX: 0, y: 988, width: 320, height: 48, touch: 'off' },
        image('MiJing/ticket.png', { x: 10, centerY: 0, width: 56, height: 56 }),
        label('', { var: 'text_count', left: 66, right: 18, top: 2, bottom: 4, size: 28 }),
      ),
      ...actions('sweeping', 'blue'),
      ...actions('start', 'yellow'),
    ),
  ),

  MiJingItem: part(
    { width: 150, height: 150 },
    image('Texture/ItemIcon/bg1.png', { var: 'bg', ...whole }),
    image('Texture/ItemIcon/1003.png', {
      var: 'icon',
      centerX: 0,
      centerY: -3,
      width: 120,
      height: 120,
      touch: 'off',
    }),
    careerTag({ x: 17, y: 9, width: 126, height: 32 }),
    label('', {
      var: 'text_lv',
      x: 12,
      y: 108,
      width: 126,
      height: 32,
      size: 26,
      align: 'right',
      touch: 'off',
    }),
  ),
});
