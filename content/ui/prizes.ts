/** Everything that can be won or reached, large enough for the moment in which it is. Each has a file of its own. */
import type { Build, Output } from '../job';
import { brokenRanks, rankIcons } from './art/rank';
import { type Picture, render } from './picture';
import { drawings } from './pictures/Texture/ItemIcon';

/** Pixels; a prize fills almost half of the stage's width. */
const size = 450;

/** Those drawn in lines; weapons are drawn from their models. */
const prizes = { ...drawings(size), ...rankIcons(size), ...brokenRanks(size) };
export const prizeNames = Object.keys(prizes);

export async function writePrize(out: Output, name: string, picture: Picture): Promise<void> {
  const png = render(picture, size / picture.width).png({ palette: true, colours: 128, effort: 7 });
  out.write(`Texture/Prize/${name}.png`, await png.toBuffer());
}

const build: Build = async ({ names }: { names: string[] }, out) => {
  for (const name of names) await writePrize(out, name, prizes[name]!);
};
export default build;
