/** Results of arenas and of the campaign. */
import { archedWord, placeBadge } from '../art/signs';
import { icon, pictures } from '../kit';

const won = archedWord('VICTORY', 560, 150, 'yellow', 112);
const lost = archedWord('DEFEAT', 560, 150, 'grey', 112);

export default pictures({
  victory: won,
  defeat: lost,
  shilian_victory: won,
  shilian_defeat: lost,
  di1ming: placeBadge(1, 150),
  di2ming: placeBadge(2, 150),
  di3ming: placeBadge(3, 150),
  mvp: icon('crown', 72),
});
