import { heap } from '../art/heap';
import { chest, chests } from '../art/treasure';
import { drawnIcons, heroIcons } from '../drawn';
import { gem, pictures } from '../kit';

const size = 132;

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
  };
});
