import { adIcon, button, caption, image, popup, pulse, scenes, timeline, turningRays, words } from './kit';

export default scenes('BattleADBox', {
  BattleADBox: popup(
    {
      width: 600,
      height: 600,
      title: { text: '战场宝箱', textKey: 'BattleADBox_title' },
      close: 'btn_close',
      ribbon: '_yellow',
      animations: [timeline('ani1', ...pulse('chest', 1.06))],
    },
    turningRays('light', 440, 300, 230),
    image('BattleADBox/box.png', {
      name: 'chest',
      anchorX: 0.5,
      anchorY: 0.5,
      x: 300,
      y: 226,
      width: 250,
      height: 250,
      touch: 'off',
    }),
    words('打开它，马上变强！', {
      textKey: 'BattleADBox_words',
      x: 50,
      y: 366,
      width: 500,
      height: 50,
      size: 32,
      align: 'center',
    }),
    button(
      'yellow',
      { var: 'btn_ad', centerX: 0, y: 430, width: 380, height: 116 },
      adIcon({ x: 32, centerY: -6, width: 60, height: 60 }),
      caption('打开', { textKey: 'BattleADBox_open', left: 96, size: 44 }),
    ),
  ),
});
