/** Words that are drawn, once for each language: `Result_won` and its like in the texts name their pictures. */
import { archedWord } from '../../art/signs';
import { pictures } from '../../kit';

const won = (word: string, size: number) => archedWord(word, 600, 164, 'yellow', size);
const lost = (word: string, size: number) => archedWord(word, 600, 164, 'blue', size);

export default pictures({
  won_cn: won('胜 利', 128),
  won_tw: won('勝 利', 128),
  won_en: won('VICTORY', 120),
  lost_cn: lost('失 败', 124),
  lost_tw: lost('失 敗', 124),
  lost_en: lost('DEFEAT', 112),
});
