/** Chests that belong to somebody. */
import { bossIds, chestsOf } from '../battle/bosses';
import heroes from './heroes';
import { same, type Texts, type Words } from './words';

/**
 * Starts with the one pack that belongs to no boss; the loop below adds three chests for each
 * boss.
 */
const chests = new Map<string, Words>([
  ['item_38001_Name', ['捉迷藏礼包', '捉迷藏禮包', 'Hide-and-Seek Pack']],
]);

// `chestsOf` goes by the position in `bossIds`, not by the id, so another order there gives the
// chests other owners.
bossIds.forEach((id, n) => {
  const { hoard, stones, pockets } = chestsOf(n);
  // A boss without a name does not stop the build: with the id 7 his chest would read "role 7's
  // Hoard".
  const [cn, tw, en] = heroes.get(`role_${id}_Name`) ?? same(`role ${id}`); // his own name is asked for, not theirs
  chests.set(`item_${hoard}_Name`, [`${cn}的宝库`, `${tw}的寶庫`, `${en}'s Hoard`]);
  chests.set(`item_${stones}_Name`, [`${cn}的符文`, `${tw}的符文`, `${en}'s Runes`]);
  chests.set(`item_${pockets}_Name`, [`${cn}的口袋`, `${tw}的口袋`, `${en}'s Pockets`]);
});
export default chests as Texts;
