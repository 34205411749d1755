/*
 * Lays out the popup that offers a boss ticket: the boss peeping out behind the paper, the ticket
 * in a glow, a line of explanation and one button to get it.
 */
import { adOrTicket, button, caption, figure, image, label, popup, rays, scenes } from './kit';

/**
 * `adOrTicket` yields several nodes for one spot, hence the spread; the caption starts at 94 to
 * clear them, as they end at 30 + 56 = 86.
 */
export default scenes('BossTicket', {
  BossTicket: popup(
    {
      width: 620,
      height: 660,
      paper: 'violet',
      title: { textKey: 'BossTicket_title' },
      ribbon: '_red',
      close: 'btn_close',
      behind: [figure('GhostKing', 250, { x: 185, y: -196 })],
    },
    rays(560, 310, 250),
    image('Texture/glow.png', { centerX: 0, y: 40, width: 420, height: 420, touch: 'off' }),
    image('BossTick/ticket.png', {
      centerX: 0,
      y: 100,
      width: 300,
      height: 300,
      touch: 'off',
    }),
    label({
      textKey: 'BossTicket_desc',
      var: 'text_tip',
      left: 50,
      right: 50,
      top: 396,
      height: 84,
      size: 30,
      wrap: true,
    }),
    button(
      'yellow',
      { var: 'btn_ad', centerX: 0, bottom: 48, width: 360, height: 112 },
      ...adOrTicket({ x: 30, centerY: -6, width: 56, height: 56 }),
      caption({ textKey: 'Buy_free', left: 94, size: 42 }),
    ),
  ),
});
