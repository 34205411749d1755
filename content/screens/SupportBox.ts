import { figure, friend, image, label, popup, rays, scenes, videoButton } from './kit';

export default scenes('SupportBox', {
  SupportBox: popup(
    {
      width: 620,
      height: 700,
      paper: 'violet',
      title: { textKey: 'SupportBox_title' },
      ribbon: '_yellow',
      close: 'btn_close',
      behind: [friend('cheer', 230, { x: 60, y: -176 }), figure('Warrior_1', 250, { x: 320, y: -196 })],
    },
    rays(620, 310, 270),
    image('SupportBox/treasure.png', { centerX: 0, y: 104, width: 320, height: 320, touch: 'off' }),
    label({
      textKey: 'SupportBox_words',
      left: 44,
      right: 44,
      y: 440,
      height: 60,
      size: 32,
    }),
    videoButton({ var: 'btn_ad', centerX: 0, bottom: 52, width: 360 }, { textKey: 'Buy_free' }),
  ),
});
