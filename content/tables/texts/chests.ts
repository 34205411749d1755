/** Chests that belong to somebody. */
import heroes from './heroes';
import type { Texts, Words } from './words';

const chests = new Map<string, Words>();
for (let boss = 1; boss <= 20; boss++) {
  const role = 200 + Math.ceil(boss / 5) * 10 + ((boss - 1) % 5) + 1;
  const [cn, tw, en] = heroes.get(`role_${role}_Name`)!;
  chests.set(`item_${31000 + boss}_Name`, [`${cn}的宝库`, `${tw}的寶庫`, `${en}'s Hoard`]);
  chests.set(`item_${33000 + boss}_Name`, [`${cn}的符文`, `${tw}的符文`, `${en}'s Runes`]);
  chests.set(`item_${34000 + boss}_Name`, [`${cn}的口袋`, `${tw}的口袋`, `${en}'s Pockets`]);
  chests.set(`item_${38000 + boss}_Name`, ['捉迷藏礼包', '捉迷藏禮包', 'Hide-and-Seek Pack']);
}
export default chests as Texts;
