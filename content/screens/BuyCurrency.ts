/*
 * Builds two popups, one for coins and one for gems, from a single layout, so that they differ
 * just in title and pictures. Code that fills them meets the same `var` names in both, even
 * `diamond_txt` in the coin popup.
 */
import type { SceneDesc } from '../../src/engine/ui/description';
import { adOrTicket, button, caption, friend, image, label, popup, rays, scenes, type Title } from './kit';

/** One heap of money for one video. */
const offer = (title: Title, heap: string, icon: string): SceneDesc =>
  popup(
    {
      width: 600,
      height: 690,
      paper: 'violet',
      title,
      ribbon: '_yellow',
      close: 'close_btn',
      behind: [friend('wave', 230, { x: 185, y: -178 })],
    },
    rays(600, 300, 260),
    image(`BuyCurrency/${heap}.png`, {
      var: 'Icon',
      centerX: 0,
      y: 116,
      width: 360,
      height: 250,
      touch: 'off',
    }),
    image(
      'Texture/badge.png',
      { centerX: 0, y: 398, width: 330, height: 84, touch: 'off' },
      image(`Texture/${icon}.png`, { x: 20, centerY: 0, width: 68, height: 68 }),
      label('0', { var: 'diamond_txt', left: 96, right: 24, top: 6, bottom: 8, size: 54 }),
    ),
    button(
      'green',
      { var: 'ad_Btn', centerX: 0, bottom: 54, width: 360, height: 112 },
      ...adOrTicket({ x: 30, centerY: -6, width: 58, height: 58 }),
      caption({ textKey: 'Buy_free', left: 96, size: 42 }),
    ),
  );

/**
 * The second argument picks the large heap from the BuyCurrency folder, the third the small sign
 * from Texture: 'coins' gives BuyCurrency/coins.png, 'coin' gives Texture/coin.png.
 */
export default scenes('BuyCurrency', {
  BuyCoin: offer({ textKey: 'BuyCoin_title' }, 'coins', 'coin'),
  BuyDiamond: offer({ textKey: 'BuyDiamond_title' }, 'gems', 'gem'),
});
