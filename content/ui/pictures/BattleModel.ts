/** The choice of a battle: three arenas, and one for each career. */
import { drawnIcons } from '../drawn';
import {
  type Colour,
  circle,
  fade,
  halo,
  icon,
  ink,
  type Picture,
  picture,
  pictures,
  put,
  rect,
  skins,
} from '../kit';

const [width, height] = [300, 210];

/** A framed view with something that stands in its light. */
function view(
  colour: Colour,
  thing: Picture,
  x = (width - thing.width) / 2,
  y = height - thing.height - 16,
): Picture {
  const s = skins[colour];
  const sky = fade(s.low, s.top);
  const light = halo('#ffffff', [
    [0, 0.75],
    [0.5, 0.3],
    [1, 0],
  ]);
  const id = `view${colour}`;
  return picture(
    width,
    height,
    [
      sky.def,
      light.def,
      `<clipPath id="${id}"><rect x="6" y="6" width="${width - 12}" height="${height - 16}" rx="24"/></clipPath>`,
      rect(0, 4, width, height - 4, 30, ink, 'opacity=".3"'),
      rect(0, 0, width, height - 4, 30, ink),
      `<g clip-path="url(#${id})">${rect(0, 0, width, height, 0, sky.fill)}${circle(width / 2, 96, 130, light.fill)}<path d="M0 ${height} V160 Q80 130 160 152 Q240 170 ${width} 140 V${height}Z" fill="${s.lip}" opacity=".75"/>${put(thing, x, y)}</g>`,
      rect(9, 9, width - 18, height - 22, 21, 'none', 'stroke="#fff" stroke-opacity=".45" stroke-width="3"'),
    ].join(''),
  );
}

export default pictures((files) => {
  const posters = drawnIcons(files, 'poster', 220);
  const career = (colour: Colour, name: string, instead: Picture) =>
    view(colour, posters[name] ?? instead, 40, posters[name] ? 16 : 40);
  return {
    battle_1: view('green', icon('shinto-shrine', 150, 5)),
    battle_2: view('violet', icon('japanese-castle', 150, 5)),
    battle_3: view('red', icon('castle', 150, 5)),
    career_1: career('blue', 'Warrior_1', icon('crossed-swords', 140, 5)),
    career_2: career('pink', 'Archer_4', icon('bow-and-arrow', 140, 5)),
    career_3: career('violet', 'Wizard_1', icon('magic-wand', 140, 5)),
  };
});
