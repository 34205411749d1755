import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  closeButton,
  figure,
  friend,
  fullScreen,
  image,
  label,
  type Props,
  paint,
  scenes,
  whole,
  windowBox,
} from './kit';

const card = { width: 198, height: 208, gap: 14 };

/** What lies over a day's card: the light of the next one, the shade of one that is taken. */
const marks = (day: number): NodeDesc[] => [
  image('Texture/frame.png', {
    var: `Light_${day}`,
    left: -12,
    right: -12,
    top: -12,
    bottom: -8,
    touch: 'off',
    visible: false,
  }),
  image(
    'Texture/shade.png',
    { var: `mask_${day}`, left: 0, right: 0, top: 0, bottom: 4, touch: 'off', visible: false },
    image('Texture/done.png', { centerX: 0, centerY: 4, width: 92, height: 92 }),
  ),
];

const dayName = (day: number, props: Props) =>
  label({ textKey: `Sign_day_${day}`, y: 8, height: 40, size: 28, ...props });

const dayCard = (day: number) =>
  box(
    {
      x: 34 + ((day - 1) % 3) * (card.width + card.gap),
      y: 84 + Math.floor((day - 1) / 3) * (card.height + card.gap),
      width: card.width,
      height: card.height,
      touch: 'off',
    },
    image(`Texture/ItemIcon/bg${day % 2 ? 3 : 4}.png`, whole),
    dayName(day, { left: 8, right: 8 }),
    image(`Sign/image_day${day}.png`, {
      var: `item_${day}`,
      centerX: 0,
      y: 52,
      width: 132,
      height: 132,
    }),
    label('', {
      var: `count_${day}`,
      right: 14,
      bottom: 12,
      width: 150,
      height: 44,
      size: 34,
      align: 'right',
    }),
    ...marks(day),
  );

/** The last day's card is as wide as three: a hero waits there. */
const lastDay = box(
  {
    x: 34,
    y: 84 + 2 * (card.height + card.gap),
    width: 3 * card.width + 2 * card.gap,
    height: 220,
    touch: 'off',
  },
  image('Texture/ItemIcon/bg5.png', whole),
  image('Texture/glow.png', { x: 300, y: -60, width: 340, height: 340 }),
  figure('Wizard_5', 264, { x: 338, y: -58 }),
  dayName(7, { x: 26, y: 16, width: 200, align: 'left' }),
  label({
    textKey: 'role_115_Name',
    x: 26,
    y: 64,
    width: 320,
    height: 62,
    size: 46,
    align: 'left',
  }),
  label({
    textKey: 'Sign_hero',
    x: 26,
    y: 130,
    width: 320,
    height: 44,
    size: 30,
    align: 'left',
    color: paint.gold,
  }),
  ...marks(7),
);

export default scenes('Sign', {
  Sign: {
    ...fullScreen(
      { back: '', behind: [image('Texture/dark.png', { ...whole, touch: 'on' })] },
      windowBox(
        {
          width: 690,
          height: 924,
          paper: 'violet',
          title: { textKey: 'Sign_title' },
          ribbon: '_yellow',
          behind: [friend('wave', 190, { x: 250, y: -140 })],
        },
        ...[1, 2, 3, 4, 5, 6].map(dayCard),
        lastDay,
        button(
          'green',
          { var: 'btnSign', centerX: 0, bottom: 38, width: 380, height: 112 },
          caption({ textKey: 'Sign_sign', size: 44 }),
        ),
        closeButton('btnClose', { right: -18, top: -26 }),
      ),
    ),
    kind: 'dialog',
  },
});
