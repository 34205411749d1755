import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  image,
  label,
  middle,
  type Props,
  paint,
  popup,
  rays,
  scenes,
  whole,
  words,
} from './kit';

const weapon = (icon: string, quality: number, level: string, props: Props): NodeDesc =>
  box(
    { touch: 'off', ...props },
    image(`Texture/ItemIcon/bg${quality}.png`, whole),
    image(`Texture/ItemIcon/${icon}.png`, { left: 16, right: 16, top: 12, bottom: 20 }),
    label(level, { left: 0, right: 0, bottom: -46, height: 44, size: 34 }),
  );

/** What grows: what it is now, and what it becomes. */
const growth = (textKey: string, now: string, then: string, y: number): NodeDesc =>
  box(
    { x: 40, y, width: 580, height: 64, touch: 'off' },
    image('Texture/well.png', whole),
    words({ textKey, x: 28, y: 8, width: 180, height: 48, size: 30 }),
    words(now, { x: 210, y: 8, width: 140, height: 48, size: 34, align: 'right' }),
    image('Texture/chevron_right.png', { x: 376, centerY: 0, width: 40, height: 40 }),
    words(then, { x: 436, y: 8, width: 124, height: 48, size: 36, color: paint.good }),
  );

export default scenes('Strengthen', {
  Strengthen: popup(
    {
      width: 660,
      height: 800,
      title: { textKey: 'Strengthen_title' },
      close: 'btn_close',
    },
    rays(350, 482, 184),
    weapon('10024', 4, 'Lv 24', { x: 80, y: 116, width: 148, height: 148 }),
    image('Texture/arrow_up.png', {
      ...middle,
      x: 304,
      y: 190,
      width: 80,
      height: 80,
      rotation: 90,
    }),
    weapon('10024', 5, 'Lv 25', { x: 390, y: 92, width: 184, height: 184 }),
    growth('Attri_3', '1860', '1980', 360),
    growth('Attri_1', '9420', '10060', 434),
    growth('Attri_5', '1.2', '1.3', 508),
    button(
      'yellow',
      { var: 'btn_up', centerX: 0, bottom: 52, width: 400, height: 114 },
      image('Texture/coin.png', { x: 32, centerY: -6, width: 60, height: 60, touch: 'off' }),
      caption({ textKey: 'Strengthen_title', left: 96, size: 44 }),
    ),
  ),
});
