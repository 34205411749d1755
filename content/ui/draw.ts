/** Draws one model as an icon. */
import type { Build } from '../job';
import { drawModel } from './figure';
import type { Subject } from './subjects';

const build: Build = async ({ icon, model, view, size, drawing }: Subject, out) => {
  const file = out.read(`3d/Conventional/${model}.glb`);
  // `drawnIcons` lists this folder and cuts off ".png" to get the names, so both must change
  // together.
  out.write(`meta/icons/${icon}.png`, await drawModel(file, size, view, drawing));
};
export default build;
