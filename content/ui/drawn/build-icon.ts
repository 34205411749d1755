/** Draws one model as an icon. */
import type { Build } from '../../job';
import { toImage } from '../../pixels';
import { drawModel } from './model';
import type { Subject } from './subjects';

/**
 * `size` comes in image pixels, lines included: a weapon's 96 stage pixels arrive here as 96 * 1.5
 * = 144.
 */
const build: Build = async ({ icon, model, view, size, drawing }: Subject, out) => {
  const file = out.read(`3d/Conventional/${model}.glb`);
  const picture = toImage(await drawModel(file, size, view, drawing));
  // `drawModel` gives bare pixels, hence the encoding.
  out.write(`meta/icons/${icon}.png`, await picture.png().toBuffer());
};
export default build;
