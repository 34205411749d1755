/*
 * Draws the wheel of fortune and the parts that lie around it, all on import and without any drawn
 * files.
 */
import { list } from '../art/entries';
import { wheel } from '../art/wheel';
import {
  circle,
  fade,
  ink,
  layers,
  on,
  type Picture,
  pictures,
  plus,
  rect,
  round,
  slot,
  star,
  tab,
} from '../kit';

/** Its tip points up; it turns about its middle. */
function pointer(): Picture {
  const needle = fade('#ffffff', '#ffd98a');
  // Fills only y 14 to 122 of 300. The empty part below puts the picture's middle, y 150, at the
  // turning point, and the tip circles 136 away from it.
  const shape = 'M90 14 L128 122 Q90 96 52 122Z';
  return layers(
    180,
    300,
    needle.def,
    `<path d="${shape}" fill="${ink}" stroke="${ink}" stroke-width="16" stroke-linejoin="round"/>`,
    `<path d="${shape}" fill="${needle.fill}" stroke="#fff2c4" stroke-width="3" stroke-linejoin="round"/>`,
  );
}

/**
 * The small white disc sits up and left of the middle, as a gleam on the glass.
 */
const lamp = layers(
  34,
  34,
  circle(17, 17, 14, ink),
  circle(17, 17, 9.5, '#fff6b0'),
  circle(14, 13, 3.5, '#fff', 'opacity=".9"'),
);

export default pictures({
  wheel,
  pointer: pointer(),
  hub: on(round('red', 140), star(92), 0, -4),
  lamp,
  empty: on(slot('night', 130, 130), plus(60)),
  shade: {
    ...layers(80, 80, rect(0, 0, 80, 80, 24, ink, 'opacity=".6"')),
    slice: [28, 28, 28, 28],
  },
  list: list(56),
  // On these the green numbers of a tier can be read.
  tab_on: tab('violet', true),
  tab_off: tab('violet', false),
});
