import { heap } from '../art/heap';
import { chest, chests } from '../art/treasure';
import { drawnIcons, heroIcons } from '../drawn';
import { gem, ink, layers, pictures, rect, skins } from '../kit';

const size = 132;

/** Shines around the card of the next day. */
const frame = {
  ...layers(
    100,
    100,
    rect(5, 5, 90, 90, 30, 'none', `stroke="${skins.yellow.top}" stroke-width="10" opacity=".45"`),
    rect(8, 8, 84, 84, 28, 'none', `stroke="${skins.yellow.top}" stroke-width="7"`),
    rect(9, 9, 82, 82, 27, 'none', 'stroke="#fff" stroke-width="2.5"'),
  ),
  slice: [40, 40, 40, 40] as [number, number, number, number],
};

const shade = {
  ...layers(80, 80, rect(0, 0, 80, 80, 26, ink, 'opacity=".62"')),
  slice: [30, 30, 30, 30] as [number, number, number, number],
};

export default pictures((files) => {
  const heroes = heroIcons(drawnIcons(files, 'role', size));
  return {
    image_day1: heap(gem(64), size, 2),
    image_day2: heroes[109]!,
    image_day3: chest(chests[1002]!, size),
    image_day4: heroes[111]!,
    image_day5: chest(chests[1003]!, size),
    image_day6: heap(gem(60), size, 3),
    image_day7: heroes[115]!,
    frame,
    shade,
  };
});
