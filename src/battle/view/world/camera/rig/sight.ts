import { Script3DMediator } from '../../../../../app/script-mediators';
import { engine } from '../../../../../engine';
import { type Point, Vector3 } from '../../../../../engine/core/maths';
import { scriptsOf } from '../../../../../engine/scene';

/** At which height figures are looked for. */
const eyeHeight = 1;
const eye = new Vector3();

/** Whether nothing but figures and furniture is between a place and somebody: whatever the battle shows lets look past. */
export function canSee(from: Point, { x, z }: Point): boolean {
  const node = engine.world.castRay(from, eye.set(x, eyeHeight, z));
  return node !== null && scriptsOf(node).some((script) => script instanceof Script3DMediator);
}
