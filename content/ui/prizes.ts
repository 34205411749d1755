/** Everything that can be won or reached, large enough for the moment in which it is. Each has a file of its own. */
import type { Sharp } from 'sharp';
import type { Build, Output } from '../job';
import { brokenRanks, rankIcons } from './art/rank';
import { render } from './picture';
import { drawings } from './pictures/Texture/ItemIcon';

/** Pixels; a prize fills almost half of the stage's width. */
const size = 450;

/** Those drawn in lines; weapons are drawn from their models. */
const prizes = { ...drawings(size), ...rankIcons(size), ...brokenRanks(size) };
export const prizeNames = Object.keys(prizes);

export async function writePrize(out: Output, name: string, picture: Sharp): Promise<void> {
  const png = picture.png({ palette: true, colours: 128, effort: 6 });
  out.write(`Texture/Prize/${name}.png`, await png.toBuffer());
}

const build: Build = async ({ names }: { names: string[] }, out) => {
  for (const name of names) {
    const prize = prizes[name]!;
    await writePrize(out, name, render(prize, size / prize.width));
  }
};
export default build;
