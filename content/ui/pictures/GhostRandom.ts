/** The draw of the side: king or mini. */
import { drawnIcons } from '../drawn';
import { circle, glow, icon, layers, type Picture, pictures, put, ribbon, slot } from '../kit';

const [width, height] = [250, 300];

/** A card with its ghost; the chosen one shines. */
const side = (who: Picture, chosen: boolean): Picture =>
  layers(
    width,
    height,
    chosen ? put(glow(250), 0, 10, 250) : '',
    put(slot(chosen ? 'yellow' : 'night', 210, 262), 20, 14),
    chosen ? '' : circle(125, 138, 82, '#ffffff', 'opacity=".08"'),
    `<g opacity="${chosen ? 1 : 0.8}">${put(who, 25, 40, 200)}</g>`,
  );

export default pictures((files) => {
  const whole = drawnIcons(files, 'poster', 200);
  const king = whole.GhostKing ?? icon('ogre', 200);
  const mini = whole.GhostMini ?? icon('ghost', 200);
  return {
    image_guiwang_1: side(king, false),
    image_guiwang_2: side(king, true),
    image_xiaogui_1: side(mini, false),
    image_xiaogui_2: side(mini, true),
    name: ribbon('violet', 240, 92),
  };
});
