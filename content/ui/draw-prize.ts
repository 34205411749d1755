/** Draws one weapon as a prize. */
import type { Build } from '../job';
import { drawModel } from './figure';
import { pixels } from './picture';
import { writePrize } from './prizes';
import type { Subject } from './subjects';

/**
 * The model's file must be built before this runs. `drawModel` keeps its lines within `size`, so
 * `pixels` gets the same number.
 */
const build: Build = async ({ icon, model, view, size, drawing }: Subject, out) => {
  const file = out.read(`3d/Conventional/${model}.glb`);
  await writePrize(out, icon, pixels(await drawModel(file, size, view, drawing), size));
};
export default build;
