/** Everything that can be won or reached, large enough for the moment in which it is. Each has a file of its own. */
import sharp from 'sharp';
import type { Build } from '../job';
import { brokenRanks, rankIcons } from './art/rank';
import { drawnIcons } from './drawn';
import { render } from './picture';
import { drawings } from './pictures/Texture/ItemIcon';

/** Pixels; a prize fills almost half of the stage's width. */
const size = 450;

const build: Build = async (_, out) => {
  const prizes = {
    ...drawings(size),
    ...drawnIcons(out, 'prize', size),
    ...rankIcons(size),
    ...brokenRanks(size),
  };
  for (const [name, picture] of Object.entries(prizes)) {
    const png = sharp(render(picture, size / picture.width)).png({ palette: true, colours: 128, effort: 7 });
    out.write(`Texture/Prize/${name}.png`, await png.toBuffer());
  }
};
export default build;
