import {
  button,
  caption,
  figure,
  image,
  label,
  part,
  pulse,
  scenes,
  timeline,
  track,
  whole,
  wholeStage,
} from './kit';

export default scenes('TextDelayShow', {
  // The town lies in the dark while its newest ghost hears the story.
  TextDelayShow: {
    ...part(
      wholeStage,
      image('Loading/loading.png', { ...whole, touch: 'off' }),
      image('Texture/dark.png', { var: 'image_mask', ...whole, touch: 'on' }),
      image('TextDelayShow/moonlight.png', {
        centerX: 0,
        centerY: 210,
        width: 700,
        height: 700,
        alpha: 0.55,
        touch: 'off',
      }),
      figure('GhostMini', 300, { name: 'ghost', centerX: 0, centerY: 210 }),
      label('', {
        var: 'text_str',
        centerX: 0,
        centerY: -230,
        width: 560,
        height: 300,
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
        caption('', { var: 'text_btn', size: 42 }),
        image('Texture/hand.png', { name: 'hand', x: 330, y: 66, width: 96, height: 96, touch: 'off' }),
      ),
    ),
    animations: [
      timeline(
        'ani1',
        track('hand', 'y', [0, 66], [450, 86, 'sineInOut'], [900, 66, 'sineInOut']),
        track('hand', 'x', [0, 330], [450, 344, 'sineInOut'], [900, 330, 'sineInOut']),
        ...pulse('text_btn', 1.05, 900),
      ),
    ],
  },
});
