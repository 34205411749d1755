import { adIcon, button, caption, figure, image, label, popup, scenes, turningRays } from './kit';

export default scenes('SupportBox', {
  SupportBox: popup(
    {
      width: 620,
      height: 700,
      paper: 'violet',
      title: { text: '补给宝箱', textKey: 'SupportBox_title' },
      ribbon: '_yellow',
      close: 'btn_close',
      behind: [figure('GhostMini', 230, { x: 60, y: -176 }), figure('Warrior_1', 250, { x: 320, y: -196 })],
    },
    turningRays('', 620, 310, 270, { var: undefined }),
    image('SupportBox/treasure.png', { centerX: 0, y: 104, width: 320, height: 320, touch: 'off' }),
    label('朋友送来的补给，收下吧！', {
      textKey: 'SupportBox_words',
      left: 44,
      right: 44,
      y: 440,
      height: 60,
      size: 32,
    }),
    button(
      'yellow',
      { var: 'btn_ad', centerX: 0, bottom: 52, width: 360, height: 112 },
      adIcon({ x: 30, centerY: -6, width: 56, height: 56 }),
      caption('免费领取', { textKey: 'Buy_free', left: 94, size: 42 }),
    ),
  ),
});
