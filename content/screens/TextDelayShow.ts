import type { NodeDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  image,
  label,
  middle,
  type Props,
  part,
  pulse,
  scaleBoth,
  scenes,
  timeline,
  town,
  track,
  whole,
  wholeStage,
} from './kit';

/** Who is told about, and who listens: the king rises behind the little ghost. */
const listener = { x: 375, y: 560 };
const king = { x: 375, y: 390 };
const who = (name: string, size: number, props: Props): NodeDesc =>
  image(`TextDelayShow/${name}.png`, { name, ...middle, width: size, height: size, touch: 'off', ...props });

export default scenes('TextDelayShow', {
  // The town lies in the dark while its newest ghost hears the story.
  TextDelayShow: {
    ...part(
      wholeStage,
      town({ touch: 'off' }),
      image('Texture/dark.png', { var: 'image_mask', ...whole, touch: 'on' }),
      box(
        { centerX: 0, centerY: 0, width: 750, height: 700, touch: 'off' },
        image('TextDelayShow/moonlight.png', {
          ...middle,
          ...listener,
          width: 700,
          height: 700,
          alpha: 0.55,
          touch: 'off',
        }),
        who('king', 560, { ...king, alpha: 0 }),
        who('ghost', 300, listener),
      ),
      label('', {
        var: 'text_str',
        centerX: 0,
        centerY: -330,
        width: 440,
        height: 360,
        size: 72, // three lines fit: a larger one would shrink while it is typed
        leading: 16,
        align: 'left',
        valign: 'top',
        wrap: true,
        touch: 'off',
      }),
      button(
        'yellow',
        { var: 'btn_close', name: 'way', centerX: 0, bottom: 150, width: 400, height: 116 },
        caption({ textKey: 'TextDelayShow_close', var: 'text_btn', size: 42 }),
        image('Texture/hand.png', { name: 'hand', x: 330, y: 66, width: 96, height: 96, touch: 'on' }),
      ),
    ),
    animations: [
      timeline(
        'ani0',
        track('king', 'alpha', [0, 0], [2400, 0], [5600, 1, 'sineInOut']),
        track('king', 'y', [0, king.y + 130], [2400, king.y + 130], [5600, king.y, 'sineInOut']),
        ...scaleBoth('king', [0, 0.8], [2400, 0.8], [5600, 1, 'sineInOut']),
        track(
          'ghost',
          'y',
          ...[0, 1, 2].flatMap((breath) => [
            [breath * 1600, listener.y, 'sineInOut'] as const,
            [breath * 1600 + 800, listener.y - 12, 'sineInOut'] as const,
          ]),
          [4800, listener.y, 'sineInOut'],
        ),
        // he has noticed
        track(
          'ghost',
          'x',
          [0, listener.x],
          ...Array.from({ length: 14 }, (_, i) => [5000 + i * 60, listener.x + (i % 2 ? 5 : -5)] as const),
          [5900, listener.x],
        ),
      ),
      timeline(
        'ani1',
        track('hand', 'y', [0, 66], [450, 86, 'sineInOut'], [900, 66, 'sineInOut']),
        track('hand', 'x', [0, 330], [450, 344, 'sineInOut'], [900, 330, 'sineInOut']),
        ...pulse('text_btn', 1.05, 900),
      ),
    ],
  },
});
