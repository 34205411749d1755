import type { NodeDesc } from '../../src/engine/ui/description';
import { heroModel } from '../model/names';
import { heroIn, signIn } from '../tables/economy/sign-in';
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

const words: Props = { x: 26, width: 320, align: 'left' };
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

const [lastGift, many] = signIn.at(-1)!;
const hero = heroIn(lastGift);
/** Big in the middle of the last card: usually a hero presents himself. */
const lastPicture = hero
  ? [
      figure(heroModel(hero), 264, { x: 338, y: -58 }),
      label({ textKey: `role_${hero}_Name`, ...words, y: 64, height: 62, size: 46 }),
      label({ textKey: 'Sign_hero', ...words, y: 130, height: 44, size: 30, color: paint.gold }),
    ]
  : [
      image('Sign/image_day7.png', { x: 380, y: 10, width: 190, height: 190 }),
      label(many > 1 ? `x ${many}` : '', { ...words, y: 90, height: 62, size: 46 }),
    ];

/** The last day's card is as wide as three. */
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
  dayName(7, { x: 26, y: 16, width: 200, align: 'left' }),
  ...lastPicture,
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
