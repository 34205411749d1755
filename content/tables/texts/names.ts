/** Names of players: a temper and a creature, written in the styles that players like. */
import { join, list, same, type Texts, type Words } from './words';

const tempers = list(`
困困 | 睏睏 | Sleepy
酷酷 | 酷酷 | Cool
胖胖 | 胖胖 | Chubby
暴走 | 暴走 | Wild
隐身 | 隱身 | Sneaky
慢吞吞 | 慢吞吞 | Slow
无敌 | 無敵 | Mighty
迷糊 | 迷糊 | Dizzy
爱笑 | 愛笑 | Giggly
嘴馋 | 嘴饞 | Hungry
半夜 | 半夜 | Midnight
飞天 | 飛天 | Flying
害羞 | 害羞 | Shy
倔强 | 倔強 | Stubborn
幸运 | 幸運 | Lucky
倒霉 | 倒霉 | Unlucky
闪电 | 閃電 | Flash
软软 | 軟軟 | Fluffy
辣辣 | 辣辣 | Spicy
甜甜 | 甜甜 | Sweet
孤单 | 孤單 | Lonely
神秘 | 神秘 | Secret
吵闹 | 吵鬧 | Noisy
勇敢 | 勇敢 | Brave
皮皮 | 皮皮 | Naughty
冰镇 | 冰鎮 | Frosty
金牌 | 金牌 | Golden
退休 | 退休 | Retired
流浪 | 流浪 | Wandering
佛系 | 佛系 | Chill
秃头 | 禿頭 | Bald
疯狂 | 瘋狂 | Crazy
老实 | 老實 | Honest
隔壁 | 隔壁 | NextDoor
超级 | 超級 | Super
透明 | 透明 | Invisible
`);
const creatures = list(`
小鬼 | 小鬼 | Boo
南瓜 | 南瓜 | Pumpkin
豆腐 | 豆腐 | Tofu
饺子 | 餃子 | Dumpling
骷髅 | 骷髏 | Bones
猫咪 | 貓咪 | Kitty
蘑菇 | 蘑菇 | Mushroom
床单 | 床單 | Bedsheet
大魔王 | 大魔王 | Overlord
泡面 | 泡麵 | Noodle
蝙蝠 | 蝙蝠 | Bat
土豆 | 土豆 | Potato
书生 | 書生 | Scholar
包子 | 包子 | Bun
鸭子 | 鴨子 | Duck
拖鞋 | 拖鞋 | Slipper
灯笼 | 燈籠 | Lantern
仙人掌 | 仙人掌 | Cactus
老板 | 老闆 | Boss
螃蟹 | 螃蟹 | Crab
扫帚 | 掃帚 | Broom
奶茶 | 奶茶 | BubbleTea
咸鱼 | 鹹魚 | Saltfish
布丁 | 布丁 | Pudding
罐头 | 罐頭 | Pickle
`);

const plain = (...parts: string[]) => parts.join('');
const styles: ((name: Words, n: number) => Words)[] = [
  (name) => name,
  (name, n) => join([name, same(String(n % 100))], plain),
  ([cn, tw, en]) => [`${cn}酱`, `${tw}醬`, `Tiny${en}`],
  (name) => name,
  ([cn, tw, en]) => [`我是${cn}`, `我是${tw}`, `I_am_${en}`],
  (name) => join([same('-'), name, same('-')], plain),
];

/** As many as the table of names has; number 0 is the player until he chooses another. */
const count = 889;
const names = new Map<string, Words>([['names_0_Name', ['新来的小鬼', '新來的小鬼', 'NewGhost']]]);
for (let n = 1; n <= count; n++) {
  // 36 and 25 have no common divisor, so every pair comes only once
  const name = join([tempers[n % tempers.length]!, creatures[n % creatures.length]!], plain);
  names.set(`names_${n}_Name`, styles[n % styles.length]!(name, n));
}
export default names as Texts;
