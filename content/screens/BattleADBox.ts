/*
 * Describes a popup that offers a chest for watching a video, with a close button as the way out.
 * The timeline finds the picture it pulses by the name 'chest', so the two must stay alike. The
 * light and the glow come before the chest in the list and so lie behind it.
 */
import { beams, friend, image, label, middle, popup, pulse, scenes, timeline, videoButton } from './kit';

export default scenes('BattleADBox', {
  BattleADBox: popup(
    {
      width: 620,
      height: 670,
      paper: 'violet',
      title: { textKey: 'BattleADBox_title' },
      close: 'btn_close',
      ribbon: '_yellow',
      behind: [friend('cheer', 230, { x: 195, y: -178 })],
      animations: [timeline('ani1', ...pulse('chest', 1.06))],
    },
    beams('light', 600, 310, 256),
    image('Texture/glow.png', { centerX: 0, y: 46, width: 420, height: 420, touch: 'off' }),
    image('BattleADBox/box.png', {
      name: 'chest',
      ...middle,
      x: 310,
      y: 252,
      width: 300,
      height: 300,
      touch: 'off',
    }),
    label({
      textKey: 'BattleADBox_words',
      x: 50,
      y: 424,
      width: 520,
      height: 54,
      size: 34,
    }),
    videoButton(
      { var: 'btn_ad', centerX: 0, bottom: 48, width: 360, height: 116 },
      { textKey: 'BattleADBox_open', size: 46 },
    ),
  ),
});
