/*
 * Describes the window that pays out what was earned while the player was away. Two equal boxes
 * show coins and diamonds, and two buttons below offer to collect, one of them with a video.
 */
import { adIcon, beams, box, button, caption, friend, image, label, popup, row, scenes, whole } from './kit';

/**
 * The first, second and last arguments are field names, so they must differ between the two boxes.
 * The beams are centred on 131, half the box's 262, and come before the picture to lie behind it.
 */
const earning = (item: string, light: string, picture: string, text: string) =>
  box(
    { var: item, width: 262, height: 262, touch: 'off' },
    image('Texture/well_dark.png', whole),
    beams(light, 244, 131, 122),
    image(`OfflineEarnings/${picture}.png`, { centerX: 0, y: 30, width: 190, height: 136 }),
    label('0', { var: text, x: 10, y: 182, width: 242, height: 60, size: 48 }),
  );

/**
 * Two boxes and their space make 2 * 262 + 26 = 550, the width of the words above. On the yellow
 * button the caption keeps 104 free on the left for the icon, which ends at 96, and 150 on the
 * right for the timer, which takes 142.
 */
export default scenes('OfflineEarning', {
  // The little ghost kept watch over the money all night.
  OfflineEarning: popup(
    {
      width: 650,
      height: 800,
      paper: 'violet',
      title: { textKey: 'Offline_title' },
      ribbon: '_yellow',
      close: 'close_Btn',
      behind: [
        image('Texture/glow.png', { x: 95, y: -300, width: 460, height: 460, touch: 'off' }),
        image('OfflineEarnings/moon.png', { x: 448, y: -190, width: 120, height: 120, touch: 'off' }),
        friend('sleep', 250, { x: 200, y: -192 }),
      ],
    },
    label({
      textKey: 'Offline_words',
      x: 50,
      y: 84,
      width: 550,
      height: 44,
      size: 28,
    }),
    row(
      { centerX: 0, y: 144, height: 262, space: 26 },
      earning('CoinItem', 'coinLight_img', 'coins', 'gold_txt'),
      earning('DiamondItem', 'gemLight_img', 'gems', 'diamond_txt'),
    ),
    button(
      'yellow',
      { var: 'ad_Btn', centerX: 0, y: 456, width: 440, height: 132 },
      adIcon({ x: 34, centerY: -6, width: 62, height: 62 }),
      caption({ textKey: 'Reward_get', left: 104, right: 150, size: 50 }),
      image('OfflineEarnings/2.png', {
        var: 'timer_img',
        right: 10,
        y: 16,
        width: 132,
        height: 92,
        touch: 'off',
      }),
    ),
    button(
      'blue',
      { var: 'off_btn', centerX: 0, y: 622, width: 300, height: 96 },
      caption({ textKey: 'Offline_get', size: 34 }),
    ),
  ),
});
