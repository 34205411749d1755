/** Writes the model of a hero, boss or ghost with the nodes that the game looks for. */
import type { Build } from '../job';
import { bodyOf, drapeFace, gripOf } from './body';
import { type Collider, ModelFile } from './glb';
import { marker, shadow } from './marks';
import { type Figure, motionsOf } from './roster/figure';
import { merge, skin } from './skin';
import type { V3 } from './solid';
import { drawnString } from './string';

/** The kit draws a hero 1.65 units high; on the ground, where the game's circle is 0.6 wide, this size reads best. */
const SIZE = 1.5;
const DETAIL = 0.7;

const build: Build = async (figure: Figure, out) => {
  const boss = figure.career === 'Boss';
  const collider: Collider = { radius: boss ? 2.5 : 0.6, height: boss ? 4 : 2 };
  const file = new ModelFile(figure.id, { collider, clips: `Clips_${motionsOf(figure)}` });
  const body = bodyOf(figure);
  const { rig } = body;

  const turning = file.node('GameObject');
  const role = file.node('Role', turning, { scale: SIZE * (figure.scale ?? 1) });
  file.bones(rig.bones, role);
  const mesh = skin(body.parts, rig.segments, DETAIL);
  const archer = figure.career === 'Archer';
  file.draw(file.node('Body', role), archer ? merge([mesh, drawnString(rig)]) : mesh, { skinned: true });
  file.drape(file.node('Face', role), await drapeFace(body));

  const [x, y, z] = rig.hand;
  const grip: V3 = [archer ? x : -x, y, z];
  file.slot('Weapon', archer ? 'HandL' : 'HandR', { at: grip, turn: [gripOf(figure), 0, 0] });
  if (!boss) {
    file.draw(file.node('zhizhen', turning), marker(), { material: 'zhizhen' });
    file.draw(file.node('shadow'), shadow(collider.radius * 1.2), { material: 'shadow' });
  }
  out.write(`3d/Conventional/${figure.id}.glb`, await file.bytes());
};
export default build;
