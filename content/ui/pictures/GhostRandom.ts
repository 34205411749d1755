/** The draw of the side: king or mini. */
import { abyss, cupBack, cupFront, stick, whirl } from '../art/oracle';
import { ghost } from '../art/scenery';
import { drawnIcons } from '../drawn';
import { type Colour, circle, halo, icon, layers, type Picture, pictures, put, rect, slot } from '../kit';

const [width, height] = [250, 300];

/** A card with its ghost in front of a light. */
const side = (who: Picture, colour: Colour, light = '#ffffff'): Picture => {
  const shine = halo(light, [
    [0, 0.95],
    [0.55, 0.6],
    [1, 0],
  ]);
  return layers(
    width,
    height,
    put(slot(colour, 210, 262), 20, 14),
    shine.def,
    circle(125, 140, 98, shine.fill),
    put(who, 25, 40, 200),
  );
};

/** Frames the chosen card. */
const frame = layers(
  width,
  height,
  rect(8, 8, 234, 280, 42, 'none', 'stroke="#fff3b0" stroke-width="16" opacity=".5"'),
  rect(11, 11, 228, 274, 40, 'none', 'stroke="#ffffff" stroke-width="8"'),
);

export default pictures((files) => {
  const whole = drawnIcons(files, 'poster', 200);
  const heads = drawnIcons(files, 'role', 82);
  const king = whole.GhostKing ?? icon('ogre', 200);
  const mini = whole.GhostMini ?? icon('ghost', 200);
  return {
    image_guiwang_1: side(king, 'red', '#ffd65a'),
    image_guiwang_2: side(king, 'yellow'),
    image_xiaogui_1: side(mini, 'blue'),
    image_xiaogui_2: side(mini, 'yellow'),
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
