/** Writes the model of a hero, boss or ghost with the nodes that the game looks for. */
import type { Build } from '../job';
import { bodyOf, drapeFace, gripOf } from './body';
import { ModelFile } from './glb';
import { marker, shadow } from './marks';
import { type Figure, motionsOf, radiusOf, sizeOf } from './roster/figure';
import { skin } from './skin';
import type { V3 } from './solid';

const DETAIL = 0.85;

const build: Build = async (figure: Figure, out) => {
  const boss = figure.career === 'Boss';
  const collider = { radius: radiusOf(figure), height: boss ? 4.5 : 2.4 };
  const file = new ModelFile(figure.id, { collider, clips: `Clips_${motionsOf(figure)}` });
  const body = bodyOf(figure);
  const { rig } = body;

  // Holds the role and the marker, so both turn with it; the shadow hangs on the root and does
  // not.
  const turning = file.node('GameObject');
  // The scale sits here, so it reaches bones, body and face but neither marker nor shadow.
  const role = file.node('Role', turning, { scale: sizeOf(figure) });
  // Must come before draw, drape and slot, which all look up the skeleton that this call sets.
  file.bones(rig.bones, role);
  const archer = figure.career === 'Archer';
  file.draw(file.node('Body', role), skin(body.parts, rig.segments, DETAIL));
  file.drape(file.node('Face', role), await drapeFace(body));

  const [x, y, z] = rig.hand;
  // The rig gives one hand; the archer holds the bow there, the others use its mirror image across
  // x = 0.
  const grip: V3 = [archer ? x : -x, y, z];
  file.slot('Weapon', archer ? 'HandL' : 'HandR', { at: grip, turn: [gripOf(figure), 0, 0] });
  if (!boss) {
    file.draw(file.node('zhizhen', turning), marker(), 'zhizhen');
    file.draw(file.node('shadow'), shadow(0.72), 'shadow');
  }
  out.write(`3d/Conventional/${figure.id}.glb`, await file.bytes());
};
export default build;
