/** Results of arenas and of the campaign. */
import { crown } from '../art/emblems';
import { ghostMoods } from '../art/moods';
import { party, shrug } from '../art/results';
import { placeBadge } from '../art/signs';
import { drawnIcons } from '../drawn';
import { on, pictures, round, star } from '../kit';

export default pictures((files) => {
  // The moods are drawn once and serve both scenes. Each scene is also made once and given under
  // two names, so a change to `won` or `lost` shows in arenas and campaign alike.
  const moods = ghostMoods(drawnIcons(files, 'mood', 300));
  const [won, lost] = [party(moods), shrug(moods)];
  return {
    victory: won,
    defeat: lost,
    shilian_victory: won,
    shilian_defeat: lost,
    di1ming: placeBadge(1, 150),
    di2ming: placeBadge(2, 150),
    di3ming: placeBadge(3, 150),
    mvp: crown(92),
    level: on(round('violet', 96), star(100, true), 0, -2),
  };
});
