/** The choice of a battle: three arenas, and one for each career. */
import { crowd } from '../art/seeking';
import { drawnIcons } from '../drawn';
import {
  type Colour,
  circle,
  fade,
  halo,
  ink,
  type Picture,
  picture,
  pictures,
  put,
  rect,
  skins,
} from '../kit';

const [width, height] = [300, 210];
/**
 * The width of a career's view, and also where the hill in `view` ends. A view of 300 shows just
 * the left part of the same hill, as its clip cuts off the rest.
 */
const wide = 566;

/** A framed view with things that stand in its light. */
function view(colour: Colour, width: number, ...things: string[]): Picture {
  const s = skins[colour];
  const sky = fade(s.low, s.top);
  const light = halo('#ffffff', [
    [0, 0.75],
    [0.5, 0.3],
    [1, 0],
  ]);
  // Depends on the colour alone, so two views of one colour must not be put into the same picture:
  // `battle_2` and `career_3` are both violet but clip at different widths.
  const id = `view${colour}`;
  // The order is from back to front: sky, light, hill, then the things, all inside the clip. The
  // pale inner line comes last, so that nothing standing in the view covers the frame.
  return picture(
    width,
    height,
    [
      sky.def,
      light.def,
      `<clipPath id="${id}"><rect x="6" y="6" width="${width - 12}" height="${height - 16}" rx="24"/></clipPath>`,
      rect(0, 4, width, height - 4, 30, ink, 'opacity=".3"'),
      rect(0, 0, width, height - 4, 30, ink),
      `<g clip-path="url(#${id})">${rect(0, 0, width, height, 0, sky.fill)}${circle(150, 96, 130, light.fill)}<path d="M0 ${height} V160 Q80 130 160 152 Q240 170 300 140 Q430 110 ${wide} 156 V${height}Z" fill="${s.lip}" opacity=".75"/>${things.join('')}</g>`,
      rect(9, 9, width - 18, height - 22, 21, 'none', 'stroke="#fff" stroke-opacity=".45" stroke-width="3"'),
    ].join(''),
  );
}

export default pictures((files) => {
  const posters = drawnIcons(files, 'poster', 220);
  // Two friends stand 104 apart, less than their size of 124, so the second overlaps the first.
  // The hero is put in after them and covers the first from x 188 to 212.
  const heads = drawnIcons(files, 'role', 124);
  // A place, poster or head that is missing is simply left out, but a weapon must exist: `put`
  // reads its size and would throw.
  const weapons = drawnIcons(files, 'item', 140);
  const places = drawnIcons(files, 'view', 290);
  /** A corner of the map, and two who meet there. */
  const arena = (colour: Colour, place: string, left: string, right: string) =>
    view(
      colour,
      width,
      places[place] ? put(places[place], 5, -44) : '',
      posters[left] ? put(posters[left], 6, 92, 112) : '',
      posters[right] ? put(posters[right], 182, 92, 112) : '',
    );
  /** A hero in the light, two of his kind who look in from below, and what they fight with. */
  const career = (colour: Colour, hero: string, friends: readonly string[], weapon: Picture) =>
    view(
      colour,
      wide,
      ...friends.map((name, i) => (heads[name] ? put(heads[name], 188 + i * 104, 84) : '')),
      posters[hero] ? put(posters[hero], 24, 6, 188) : '',
      put(weapon, 412, 30),
    );
  return {
    battle_1: arena('green', 'pumpkins', 'Warrior_1', 'Wizard_1'),
    battle_2: arena('violet', 'graveyard', 'Warrior_3', 'Wizard_5'),
    battle_3: arena('red', 'ruins', 'Wizard_3', 'Archer_4'),
    career_1: career('blue', 'Warrior_1', ['Warrior_3', 'Warrior_2'], weapons[10013]!),
    career_2: career('pink', 'Archer_4', ['Archer_1', 'Archer_2'], weapons[10020]!),
    career_3: career('violet', 'Wizard_1', ['Wizard_3', 'Wizard_2'], weapons[10018]!),
    people: crowd(heads, 72),
    shade: {
      ...picture(80, 80, rect(0, 0, 80, 80, 28, '#140a2b', 'opacity=".62"')),
      slice: [30, 30, 30, 30],
    },
  };
});
