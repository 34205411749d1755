/*
 * Describes the ranking: the best three on steps of different height, and below them a list of
 * rows. All three steps come from one helper, which measures from the bottom up, so that a single
 * height moves the hero, the number and the name together.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  closeButton,
  figure,
  fullScreen,
  image,
  label,
  list,
  paint,
  part,
  rays,
  scenes,
  titleRibbon,
  whole,
} from './kit';

/** Where one of the best three stands. */
const step = (place: 1 | 2 | 3, hero: string, x: number, height: number): NodeDesc =>
  box(
    { x, bottom: 0, width: 226, height: height + 226, touch: 'off' },
    image('Texture/panel_violet.png', { left: 0, right: 0, bottom: -60, height: height + 60 }),
    figure(hero, 236, { centerX: 0, y: 6 }),
    image(`Rank/${place}.png`, { centerX: 0, bottom: height - 92, width: 84, height: 84 }),
    label('', { var: `name_${place}`, left: 12, right: 12, bottom: height - 132, height: 40, size: 26 }),
  );

/**
 * The steps reach 60 below their box, which ends at 112 + 440 = 552; the dark panel begins at 548
 * and must come after them to cover those ends. The first step is the tallest that fits, since 214
 * + 226 is the whole 440. Three widths of 226 at 24, 262 and 500 leave 12 between them.
 */
export default scenes('Rank', {
  RankView: fullScreen(
    { back: 'Texture/bg1.png' },
    rays(900, 375, 300, { alpha: 0.5 }),
    image('Texture/confetti.png', { centerX: 0, top: 60, width: 740, height: 340, touch: 'off' }),
    box(
      { left: 0, right: 0, top: 112, height: 440, touch: 'off' },
      step(2, 'Warrior_1', 24, 168),
      step(3, 'Archer_4', 500, 168),
      step(1, 'Wizard_1', 262, 214),
    ),
    titleRibbon({ textKey: 'Rank_title' }, { y: 6 }, '_yellow'),
    closeButton('btn_close', { right: 16, top: 12 }),
    image('Texture/panel_dark.png', { left: 12, right: 12, top: 548, bottom: 0, touch: 'on' }),
    list('RankItem', 'Rank/RankItem', {
      left: 30,
      right: 30,
      top: 578,
      bottom: 30,
      spaceY: 8,
      opensWhole: true,
    }),
  ),

  RankItem: part(
    { width: 690, height: 88, touch: 'through' },
    image('Rank/other.png', { var: 'bg', ...whole, touch: 'off' }),
    label('4', { var: 'rank', x: 18, y: 12, width: 68, height: 60, size: 38, touch: 'off' }),
    label('', { var: 'nick', x: 106, y: 14, width: 360, height: 56, size: 32, align: 'left', touch: 'off' }),
    image('Rank/trophy.png', { x: 490, centerY: -4, width: 56, height: 56, touch: 'off' }),
    label('', {
      var: 'wins',
      x: 552,
      y: 14,
      width: 116,
      height: 56,
      size: 34,
      color: paint.gold,
      touch: 'off',
    }),
  ),
});
