/** The campaign map. */
import { houseIcons, lotus, marker, portal } from '../art/houses';
import { drawnIcons } from '../drawn';
import { circle, halo, layers, type Picture, picture, pictures, put, star } from '../kit';

const houses = houseIcons(180);

/** Sparks that rise past the map. */
function motes(width = 750, height = 962): Picture {
  const light = halo('#ffe9b0', [
    [0, 0.85],
    [0.4, 0.3],
    [1, 0],
  ]);
  const spots = Array.from({ length: 22 }, (_, i) => {
    // Steps that never meet again spread the sparks evenly.
    const [x, y] = [((i * 0.7549) % 1) * width, 30 + ((i * 0.5698) % 1) * (height - 60)];
    const r = 5 + ((i * 5) % 9);
    return circle(x, y, r, light.fill);
  });
  return picture(width, height, light.def + spots.join(''));
}

/** Bosses look out of their realms. */
const realm = (boss: Picture) => layers(150, 150, put(portal(150), 0, 0), put(boss, 20, 14, 110));

export default pictures((files) => {
  const bosses = Object.entries(drawnIcons(files, 'role', 112)).filter(([name]) => name.startsWith('Boss_'));
  return {
    ...houses,
    level_1: houses.house_1!,
    flowers: lotus(true, 112),
    hui: lotus(false, 112),
    current: marker(120, 90),
    line_point: layers(16, 16, circle(8, 8, 7, '#2b1a4a', 'opacity=".35"'), circle(8, 7, 5.5, '#fff3c4')),
    portal: portal(150),
    star_1: star(52, true),
    star_2: star(52, false),
    motes: motes(),
    ...Object.fromEntries(bosses.map(([name, boss]) => [name, realm(boss)])),
  };
});
