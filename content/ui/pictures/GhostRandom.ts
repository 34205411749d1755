/** The draw of the side: king or mini. */
import { abyss, cupBack, cupFront, stick, whirl } from '../art/oracle';
import { ghost } from '../art/scenery';
import { drawnIcons } from '../drawn';
import { circle, icon, layers, type Picture, pictures, put, rect, slot } from '../kit';

const [width, height] = [250, 300];

/** A card with its ghost; the chosen one lights up. */
const side = (who: Picture, chosen: boolean): Picture =>
  layers(
    width,
    height,
    put(slot(chosen ? 'yellow' : 'night', 210, 262), 20, 14),
    chosen ? '' : circle(125, 138, 82, '#ffffff', 'opacity=".08"'),
    `<g opacity="${chosen ? 1 : 0.8}">${put(who, 25, 40, 200)}</g>`,
  );

/** Frames the chosen card. */
const frame = layers(
  width,
  height,
  rect(8, 2, 234, 286, 42, 'none', 'stroke="#fff3b0" stroke-width="16" opacity=".5"'),
  rect(11, 5, 228, 280, 40, 'none', 'stroke="#ffffff" stroke-width="8"'),
);

export default pictures((files) => {
  const whole = drawnIcons(files, 'poster', 200);
  const heads = drawnIcons(files, 'role', 82);
  const king = whole.GhostKing ?? icon('ogre', 200);
  const mini = whole.GhostMini ?? icon('ghost', 200);
  return {
    image_guiwang_1: side(king, false),
    image_guiwang_2: side(king, true),
    image_xiaogui_1: side(mini, false),
    image_xiaogui_2: side(mini, true),
    frame,
    cup_front: cupFront(ghost(78)),
    cup_back: cupBack(),
    stick: stick(),
    stick_king: stick(heads.GhostKing ?? icon('ogre', 82)),
    stick_mini: stick(heads.GhostMini ?? icon('ghost', 82)),
    abyss: abyss(),
    whirl_slow: whirl('#8a5cff', 7, 1.02),
    whirl: whirl('#5cc7ff', 5, 0.86),
    whirl_fast: whirl('#ffffff', 3, 0.56),
  };
});
