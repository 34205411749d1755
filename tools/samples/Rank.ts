/*
 * Fills the ranking: three names in their own labels, the other seven in a list.
 */
import { samples } from '../samples';

const players = ['夜猫子小分队', '南瓜小子', 'Max', '勇士', '糖豆', '阿飘', 'Lulu'];

export default samples({
  'Rank/RankView': (view) => {
    view.name_1.text = 'WitchOfTheNorth';
    view.name_2.text = '大力士';
    view.name_3.text = 'Princess Boo';
    view.RankItem.renderHandler = (cell, index) => {
      cell.bg.skin = index === 3 ? 'Rank/own.png' : 'Rank/other.png';
      // The list continues after the top three, so index 0 is rank 4 and the player's own row,
      // index 3, is rank 7.
      cell.rank.text = String(index + 4);
      cell.nick.text = players[index]!;
      // Wins fall by 37 a row, from 860 to 638.
      cell.wins.text = String(860 - index * 37);
    };
    view.RankItem.array = players;
  },
});
