/** Weapons, pieces and runes are named after their suit or spirit: "Pumpkin" makes a suit, a wand and slippers. */
import { join, list, same, type Texts, type Words } from './words';

/** Twenty suits of swords, twenty of wands, twenty of bows. */
const suits = list(`
木头 | 木頭 | Wooden
纸箱 | 紙箱 | Cardboard
铁皮 | 鐵皮 | Tin
铜锅 | 銅鍋 | Copper
骑士 | 騎士 | Knight
海盗 | 海盜 | Pirate
浪人 | 浪人 | Drifter
石头 | 石頭 | Stone
野牛 | 野牛 | Bison
红龙 | 紅龍 | Red Dragon
熔岩 | 熔岩 | Lava
角斗士 | 角鬥士 | Gladiator
寒铁 | 寒鐵 | Frost Iron
黑夜 | 黑夜 | Midnight
雄狮 | 雄獅 | Lion
雷霆 | 雷霆 | Thunder
巨人 | 巨人 | Giant
太阳 | 太陽 | Sun
战神 | 戰神 | War God
鬼将 | 鬼將 | Marshal
学徒 | 學徒 | Apprentice
南瓜 | 南瓜 | Pumpkin
蜡烛 | 蠟燭 | Candle
墨水 | 墨水 | Ink
魔女 | 魔女 | Witch
青蛙 | 青蛙 | Frog
蘑菇 | 蘑菇 | Mushroom
茶壶 | 茶壺 | Teapot
水晶 | 水晶 | Crystal
火焰 | 火焰 | Flame
冰霜 | 冰霜 | Frost
猫头鹰 | 貓頭鷹 | Owl
沙漏 | 沙漏 | Hourglass
噩梦 | 噩夢 | Nightmare
凤凰 | 鳳凰 | Phoenix
雷云 | 雷雲 | Stormcloud
深海 | 深海 | Deep Sea
星辰 | 星辰 | Starlight
银河 | 銀河 | Galaxy
鬼仙 | 鬼仙 | Ghost Sage
树枝 | 樹枝 | Twig
稻草 | 稻草 | Straw
松鼠 | 松鼠 | Squirrel
牛仔 | 牛仔 | Cowboy
精灵 | 精靈 | Elf
蜜蜂 | 蜜蜂 | Bee
侦探 | 偵探 | Detective
羽毛 | 羽毛 | Feather
猎豹 | 獵豹 | Cheetah
青蛇 | 青蛇 | Viper
沙漠 | 沙漠 | Desert
飞鱼 | 飛魚 | Flying Fish
白狐 | 白狐 | White Fox
暗影 | 暗影 | Shadow
雄鹰 | 雄鷹 | Eagle
疾风 | 疾風 | Gale
极光 | 極光 | Aurora
月亮 | 月亮 | Moon
彗星 | 彗星 | Comet
鬼影 | 鬼影 | Phantom
`);
const suit = list('套装 | 套裝 | Set')[0]!;

const weapons = list(`
剑 | 劍 | Sword
法杖 | 法杖 | Wand
弓 | 弓 | Bow
`);
/** Shoes, ring, hat, coat and pants as warriors, wizards and archers call them. */
const pieces = [
  `
战靴 | 戰靴 | Boots
戒指 | 戒指 | Ring
头盔 | 頭盔 | Helmet
铠甲 | 鎧甲 | Armor
护腿 | 護腿 | Greaves`,
  `
拖鞋 | 拖鞋 | Slippers
戒指 | 戒指 | Ring
尖帽 | 尖帽 | Hat
长袍 | 長袍 | Robe
袜子 | 襪子 | Socks`,
  `
短靴 | 短靴 | Shoes
戒指 | 戒指 | Ring
兜帽 | 兜帽 | Hood
皮衣 | 皮衣 | Jacket
长裤 | 長褲 | Pants`,
].map(list);

const runes = list(`
怒火符文 | 怒火符文 | Rage Rune
幸运符文 | 幸運符文 | Luck Rune
智慧符文 | 智慧符文 | Wit Rune
獠牙符文 | 獠牙符文 | Fang Rune
草药符文 | 草藥符文 | Herb Rune
红心符文 | 紅心符文 | Heart Rune
`);

/** "南瓜拖鞋", "Pumpkin Slippers". */
const both = ([cn, tw, en]: Words, [cn2, tw2, en2]: Words): Words => [cn + cn2, tw + tw2, `${en} ${en2}`];

const gear = new Map<string, Words>();
/** Merge weapons come sword, bow, wand; suits are numbered sword, wand, bow. */
const firstWeapon = [10001, 10003, 10002];
suits.forEach((theme, at) => {
  const family = Math.floor(at / 20);
  const level = (at % 20) + 1;
  gear.set(`suit_${(family + 1) * 100 + level}_Name`, both(theme, suit));
  gear.set(`item_${firstWeapon[family]! + 3 * (level - 1)}_Name`, both(theme, weapons[family]!));
  pieces[family]!.forEach((piece, kind) => {
    gear.set(`item_${600000 + (kind + 2) * 10000 + (family + 1) * 100 + level}_Name`, both(theme, piece));
  });
});
/** Nothing comes after it. */
gear.set('item_10060_Name', list('封山法杖 | 封山法杖 | Last Wand Standing')[0]!);

const grades = ['I', 'II', 'III', 'IV'];
runes.forEach((rune, kind) => {
  for (let level = 1; level <= 20; level++)
    gear.set(
      `item_${670000 + (kind + 1) * 100 + level}_Name`,
      join([rune, same(grades[Math.ceil(level / 5) - 1]!)], (...cells) => cells.join(' ')),
    );
});
export default gear as Texts;
