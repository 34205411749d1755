/** Chests that belong to somebody. */
import heroes from './heroes';
import type { Texts, Words } from './words';

const chests = new Map<string, Words>([
  ['item_38001_Name', ['捉迷藏礼包', '捉迷藏禮包', 'Hide-and-Seek Pack']],
]);

/** Bosses have the roles from 211 on; their chests are numbered in the same order. */
const bosses = [...heroes].filter(([key]) => /^role_2\d\d_Name$/.test(key));
bosses.forEach(([, [cn, tw, en]], n) => {
  chests.set(`item_${31001 + n}_Name`, [`${cn}的宝库`, `${tw}的寶庫`, `${en}'s Hoard`]);
  chests.set(`item_${33001 + n}_Name`, [`${cn}的符文`, `${tw}的符文`, `${en}'s Runes`]);
  chests.set(`item_${34001 + n}_Name`, [`${cn}的口袋`, `${tw}的口袋`, `${en}'s Pockets`]);
});
export default chests as Texts;
