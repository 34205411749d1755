/** The photos of all residents. Each has a file of its own: a dialog shows one of them. */
import type { Build } from '../job';
import { residents } from './art/residents';
import { render } from './picture';

/** Pixels to one of the stage. */
const scale = 1.5;

const build: Build = async (_: unknown, out) => {
  for (const [house, picture] of Object.entries(residents)) {
    const png = render(picture, scale).png({ palette: true, colours: 64, effort: 9 });
    out.write(`Texture/Resident/house_${house}_RName.png`, await png.toBuffer());
  }
};
export default build;
