/** Draws one weapon as a prize. */
import type { Build } from '../../job';
import { toImage } from '../../pixels';
import { writePrize } from '../prizes';
import { drawModel } from './model';
import type { Subject } from './subjects';

/**
 * A prize arrives at 300 * 1.5 = 450 pixels; its line of 10 leaves 450 - 2 * 11 = 428 for the
 * weapon itself.
 */
const build: Build = async ({ icon, model, view, size, drawing }: Subject, out) => {
  const file = out.read(`3d/Conventional/${model}.glb`);
  await writePrize(out, icon, toImage(await drawModel(file, size, view, drawing)));
};
export default build;
