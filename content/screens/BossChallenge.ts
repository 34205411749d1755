/*
 * Lays out the screen that offers a boss fight: the boss in its lair, a panel of words with a row
 * of equipment over it, and the start button. The equipment list builds its tiles from the second
 * scene, found by its path, so that scene's size and the list's measures belong together.
 */
import {
  button,
  caption,
  closeButton,
  figure,
  fullScreen,
  image,
  label,
  list,
  part,
  rays,
  scenes,
  titleRibbon,
  usualStage,
  words,
} from './kit';

/**
 * Four tiles of 145 and three gaps of 20 fill the list's 640 exactly; a wider tile or gap needs a
 * wider list. The list is a sibling of the cream panel, not its child, so its y of 774 counts from
 * the stage and lands inside the panel, which runs from 690 to 990.
 */
export default scenes('BossChallenge', {
  BossChallenge: fullScreen(
    { back: 'Texture/bg2.png' },
    usualStage(
      rays(1000, 375, 380, { alpha: 0.6 }),
      image('BossChallenge/lair.png', { centerX: 0, y: 70, width: 650, height: 650, touch: 'off' }),
      figure('GhostKing', 500, { centerX: 0, y: 142 }),
      titleRibbon({ textKey: 'BossChallenge_title', size: 48 }, { y: 0, width: 520 }, '_red'),
      closeButton('btn_close', { right: 16, top: 10 }),
      image(
        'Texture/panel_cream.png',
        { centerX: 0, y: 690, width: 700, height: 300, touch: 'on' },
        words({
          textKey: 'BossChallenge_words',
          align: 'center',
          centerX: 0,
          y: 16,
          width: 620,
          height: 50,
          size: 30,
        }),
      ),
      list('BossChallengeEquip', 'BossChallenge/BossChallengeEquip', {
        x: 55,
        y: 774,
        width: 640,
        height: 184,
        columns: 4,
        spaceX: 20,
      }),
      button(
        'yellow',
        { var: 'btn_start', centerX: 0, y: 1040, width: 400, height: 118 },
        image('BossChallenge/boss.png', { x: 66, centerY: -6, width: 76, height: 76, touch: 'off' }),
        caption({ textKey: 'MiJing_challenge', left: 136, right: 50, size: 50 }),
      ),
    ),
  ),

  BossChallengeEquip: part(
    { width: 145, height: 180 },
    image('Texture/ItemIcon/bg5.png', { var: 'bg', width: 145, height: 145 }),
    image('Texture/ItemIcon/1009.png', {
      var: 'icon',
      centerX: 0,
      y: 12,
      width: 116,
      height: 116,
      touch: 'off',
    }),
    label('', { var: 'text_name', left: 0, right: 0, y: 142, height: 38, size: 24, touch: 'off' }),
  ),
});
