/** Rows of the suit collection: still to be collected, and complete. */
import type { Skin } from '../colours';
import { doneSeal, ink, layers, type Picture, pictures, rect, skins } from '../kit';
import { slab } from '../shapes';

/** Both are dark, for the code colours their words in grey and in orange. */
const row = (rim: Skin): Picture => ({
  ...layers(
    120,
    120,
    slab(120, 120, rim, { r: 34, lip: 6, gloss: false }),
    rect(11, 11, 98, 90, 24, ink, 'opacity=".35"'),
    rect(13, 13, 94, 86, 22, '#332668'),
  ),
  slice: [44, 44, 50, 44],
});

export default pictures({
  di1: row(skins.violet),
  di2: row(skins.yellow),
  complete: doneSeal(84),
  mask: { ...layers(100, 100, rect(4, 4, 92, 88, 20, ink, 'opacity=".62"')), slice: [28, 28, 32, 28] },
});
