/*
 * Lays out a discount popup: a chest before turning rays, a sale badge, three prizes and a buy
 * button whose words are filled in later. One timeline rocks the chest, turns the rays and makes
 * badge and button throb, finding its targets by `name` or, for the button, by `var`.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  button,
  caption,
  figure,
  image,
  itemFrame,
  label,
  middle,
  popup,
  pulse,
  rays,
  scenes,
  timeline,
  track,
} from './kit';

/**
 * Places count from 1, so the frames start at 56, 234 and 412. The last ends at 570, which leaves
 * the same 56 on the right of the 626 wide paper.
 */
const prize = (place: number): NodeDesc =>
  itemFrame(
    158,
    { frame: `image_bg_${place}`, icon: `image_icon_${place}` },
    { x: 56 + (place - 1) * 178, y: 440, touch: 'off' },
    label('', { var: `text_num_${place}`, x: 8, y: 112, width: 138, height: 42, size: 34, align: 'right' }),
  );

/**
 * The chest hangs on a point nine tenths down its picture, so it rocks on its base; y = 398 is
 * that point, and the picture's top is at 398 - 288 = 110. It is still again at 450 and rests
 * until 2000.
 */
export default scenes('DiscountsBox', {
  DiscountsBox: popup(
    {
      width: 626,
      height: 830,
      paper: 'violet',
      title: { textKey: 'Discounts_title' },
      ribbon: '_red',
      close: 'btn_close',
      behind: [figure('GhostKing', 300, { x: 163, y: -214 })],
      animations: [
        timeline(
          'ani1',
          track('chest', 'rotation', [0, 0], [90, -5], [180, 5], [270, -4], [360, 3], [450, 0], [2000, 0]),
          track('rays', 'rotation', [0, 0], [2000, 30]),
          ...pulse('sale', 1.16, 1000),
          ...pulse('btn_buy', 1.04, 1000),
        ),
      ],
    },
    rays(640, 313, 250, { name: 'rays' }),
    image('Texture/glow.png', { centerX: 0, y: 40, width: 420, height: 420, touch: 'off' }),
    image('SupportBox/treasure.png', {
      name: 'chest',
      anchorX: 0.5,
      anchorY: 0.9,
      x: 313,
      y: 398,
      width: 320,
      height: 320,
      touch: 'off',
    }),
    image('SupportBox/sale.png', {
      name: 'sale',
      ...middle,
      x: 500,
      y: 140,
      width: 150,
      height: 150,
      rotation: 12,
      touch: 'off',
    }),
    ...[1, 2, 3].map(prize),
    button(
      'yellow',
      { var: 'btn_buy', ...middle, x: 313, y: 706, width: 400, height: 124 },
      caption('', { var: 'text_buy', size: 54 }),
    ),
  ),
});
