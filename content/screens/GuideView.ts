/*
 * Darkens the whole stage and puts a friend with a line of advice and a bobbing hand above it;
 * only the dark sheet takes touches, so a tap anywhere lands there.
 */
import { box, friend, image, label, paint, part, scenes, timeline, track, whole, wholeStage } from './kit';

/**
 * The track writes absolute values for y, so the hand's resting place of 800 stands both in the
 * image and in the first and last key. Change them together, or the hand jumps when ani1 starts.
 */
export default scenes('', {
  // The little ghost explains what comes next.
  GuideView: {
    ...part(
      wholeStage,
      image('Texture/dark.png', { var: 'mask_img', ...whole, touch: 'on' }),
      box(
        { var: 'tipBox', centerX: 0, centerY: -40, width: 690, height: 330, touch: 'off' },
        friend('point', 240, { x: 76, y: 0 }),
        image(
          'Texture/panel_cream.png',
          { x: 60, y: 178, width: 620, height: 150 },
          label({
            textKey: 'Guide_next',
            var: 'text_tip',
            left: 36,
            right: 36,
            top: 20,
            bottom: 32,
            size: 36,
            color: paint.paper,
            stroke: 0,
            wrap: true,
          }),
        ),
      ),
      image('Texture/hand.png', { name: 'hand', x: 560, y: 800, width: 110, height: 110, touch: 'off' }),
    ),
    animations: [
      timeline('ani1', track('hand', 'y', [0, 800], [450, 830, 'sineInOut'], [900, 800, 'sineInOut'])),
    ],
  },
});
