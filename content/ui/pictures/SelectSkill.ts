/** The choice of skills before and during a fight. */
import { icon, layers, outlined, type Picture, pictures, rect, skins, slot, star } from '../kit';
import { slab } from '../shapes';

/** Frames the skill that fits best. */
const pick: Picture = {
  ...layers(
    150,
    150,
    outlined(rect(9, 9, 132, 132, 32, 'none', 'stroke="#ffd65a" stroke-width="9"'), 3.4),
    rect(7, 7, 136, 136, 34, 'none', 'stroke="#fff8c8" stroke-width="3" opacity=".8"'),
  ),
  slice: [46, 46, 46, 46],
};

export default pictures({
  pick,
  card: slot('violet', 140, 160),
  recommand: star(60),
  tag: {
    ...layers(80, 52, slab(80, 52, skins.yellow, { r: 22, line: 4, lip: 4, gloss: false })),
    slice: [24, 26, 26, 26],
  },
  hand: icon('backhand-index-pointing-up', 96, 4),
});
