/** Items that have a name of their own. */
import { texts } from './words';

/**
 * Names items by their number, and gives weapon skins a description as well. A skin and its shard
 * are tied by number: weaponSkin_30007 goes with item_3007, and the shard repeats the skin's name,
 * so renaming Salted Fish means changing both rows in every language. The Chinese skin names run
 * sword, bow, staff in turn, which the English does not always show: Clothes Hanger is a bow. Only
 * keys must be unique, words may repeat: 1015, 1016 and 1017 are all Battle Chest. index.ts lists
 * these keys as named by table rows only, so a row that is dropped takes its text with it.
 */
export default texts(`
# Currencies, tickets and boxes.
item_555_Name | 战斗经验 | 戰鬥經驗 | Battle EXP
item_666_Name | 金币 | 金幣 | Coins
item_777_Name | 活跃值 | 活躍值 | Activity
item_888_Name | 钻石 | 鑽石 | Diamonds
item_999_Name | 经验 | 經驗 | EXP
item_20001_Name | 转盘券 | 轉盤券 | Wheel Ticket
item_20002_Name | 全技能卡 | 全技能卡 | All-Skills Card
item_20003_Name | 视频宝箱 | 影片寶箱 | Video Chest
item_20004_Name | 武器箱 | 武器箱 | Weapon Crate
item_20005_Name | 视频锁 | 影片鎖 | Video Lock
item_20006_Name | 首领门票 | 首領門票 | Boss Ticket
item_20007_Name | 小锁 | 小鎖 | Little Lock
item_20008_Name | 免广告券 | 免廣告券 | Skip-Ad Ticket
# Things that lie about in battles.
item_8_Name | 风之珠 | 風之珠 | Wind Orb
item_9_Name | 怒之珠 | 怒之珠 | Fury Orb
item_10_Name | 草之珠 | 草之珠 | Herb Orb
item_11_Name | 护身符 | 護身符 | Guardian Charm
item_1051_Name | 大补汤 | 大補湯 | Grandma's Soup
item_1101_Name | 木箱 | 木箱 | Crate
item_1201_Name | 宝箱 | 寶箱 | Treasure
item_1400_Name | 旧家具 | 舊家具 | Old Furniture
# Chests.
item_1001_Name | 小宝箱 | 小寶箱 | Small Chest
item_1002_Name | 大宝箱 | 大寶箱 | Big Chest
item_1003_Name | 神秘装备 | 神秘裝備 | Mystery Gear
item_1004_Name | 神秘装备 | 神秘裝備 | Mystery Gear
item_1005_Name | 精品装备 | 精品裝備 | Premium Gear
item_1006_Name | 精品装备 | 精品裝備 | Premium Gear
item_1009_Name | 史诗宝箱 | 史詩寶箱 | Epic Chest
item_1010_Name | 十连宝箱 | 十連寶箱 | Ten-in-One Chest
item_1015_Name | 战斗宝箱 | 戰鬥寶箱 | Battle Chest
item_1016_Name | 战斗宝箱 | 戰鬥寶箱 | Battle Chest
item_1017_Name | 战斗宝箱 | 戰鬥寶箱 | Battle Chest
item_1020_Name | 新手礼盒 | 新手禮盒 | Starter Gift
item_1040_Name | 兑换礼盒 | 兌換禮盒 | Gift Box
item_1041_Name | 兑换礼盒 | 兌換禮盒 | Gift Box
item_1042_Name | 兑换礼盒 | 兌換禮盒 | Gift Box
item_32001_Name | 冠军礼包 | 冠軍禮包 | Gold Pack
item_32002_Name | 亚军礼包 | 亞軍禮包 | Silver Pack
item_32003_Name | 季军礼包 | 季軍禮包 | Bronze Pack
item_32004_Name | 勇气礼包 | 勇氣禮包 | Courage Pack
item_32005_Name | 安慰礼包 | 安慰禮包 | Comfort Pack
# Boss weapons.
item_11001_Name | 狼牙棒 | 狼牙棒 | Toothy Club
item_11002_Name | 双面斧 | 雙面斧 | Twin Axe
item_11003_Name | 大铁锤 | 大鐵鎚 | Iron Hammer
item_11004_Name | 噩梦镰 | 噩夢鐮 | Nightmare Scythe
item_11005_Name | 海王叉 | 海王叉 | Sea Trident
item_11006_Name | 大菜刀 | 大菜刀 | Kitchen Cleaver
item_11007_Name | 老船锚 | 老船錨 | Old Anchor
# Weapon skins and their shards.
weaponSkin_30001_Name | 鲨鱼剑 | 鯊魚劍 | Shark Bite
weaponSkin_30001_Desc | 会咬人的剑，出门前请喂饱。 | 會咬人的劍，出門前請餵飽。 | It bites. Feed it before you leave the house.
item_3001_Name | 鲨鱼剑碎片 | 鯊魚劍碎片 | Shark Bite Shard
weaponSkin_30002_Name | 彩虹弓 | 彩虹弓 | Rainbow Bow
weaponSkin_30002_Desc | 射出去的箭会唱歌。 | 射出去的箭會唱歌。 | Every arrow hums a tune.
item_3002_Name | 彩虹弓碎片 | 彩虹弓碎片 | Rainbow Bow Shard
weaponSkin_30003_Name | 冰淇淋杖 | 冰淇淋杖 | Sundae Staff
weaponSkin_30003_Desc | 战斗结束前请勿舔食。 | 戰鬥結束前請勿舔食。 | Please don't lick it before the battle is over.
item_3003_Name | 冰淇淋杖碎片 | 冰淇淋杖碎片 | Sundae Staff Shard
weaponSkin_30004_Name | 木勺剑 | 木勺劍 | Wooden Spoon
weaponSkin_30004_Desc | 外婆的木勺，越打越香。 | 外婆的木勺，越打越香。 | Grandma's spoon. Smells of soup.
item_3004_Name | 木勺剑碎片 | 木勺劍碎片 | Wooden Spoon Shard
weaponSkin_30005_Name | 晾衣弓 | 晾衣弓 | Clothes Hanger
weaponSkin_30005_Desc | 昨天还在晒袜子。 | 昨天還在曬襪子。 | Yesterday it dried socks.
item_3005_Name | 晾衣弓碎片 | 晾衣弓碎片 | Clothes Hanger Shard
weaponSkin_30006_Name | 糖葫芦杖 | 糖葫蘆杖 | Candied Berries
weaponSkin_30006_Desc | 少了一颗，别问是谁吃的。 | 少了一顆，別問是誰吃的。 | One berry is missing. Don't ask.
item_3006_Name | 糖葫芦杖碎片 | 糖葫蘆杖碎片 | Candied Berries Shard
weaponSkin_30007_Name | 咸鱼剑 | 鹹魚劍 | Salted Fish
weaponSkin_30007_Desc | 有点咸，有点香。 | 有點鹹，有點香。 | A little salty, surprisingly sharp.
item_3007_Name | 咸鱼剑碎片 | 鹹魚劍碎片 | Salted Fish Shard
weaponSkin_30008_Name | 鱼骨弓 | 魚骨弓 | Fishbone Bow
weaponSkin_30008_Desc | 猫看了都说好。 | 貓看了都說好。 | Cats approve.
item_3008_Name | 鱼骨弓碎片 | 魚骨弓碎片 | Fishbone Bow Shard
weaponSkin_30009_Name | 扫帚杖 | 掃帚杖 | Broom Staff
weaponSkin_30009_Desc | 打完架顺便扫地。 | 打完架順便掃地。 | Fight first, sweep later.
item_3009_Name | 扫帚杖碎片 | 掃帚杖碎片 | Broom Staff Shard
weaponSkin_30010_Name | 吉他剑 | 吉他劍 | Guitar Sword
weaponSkin_30010_Desc | 一剑一个和弦。 | 一劍一個和弦。 | One cut, one chord.
item_3010_Name | 吉他剑碎片 | 吉他劍碎片 | Guitar Sword Shard
weaponSkin_30011_Name | 竖琴弓 | 豎琴弓 | Harp Bow
weaponSkin_30011_Desc | 打不过就弹给他听。 | 打不過就彈給他聽。 | If you can't beat them, play for them.
item_3011_Name | 竖琴弓碎片 | 豎琴弓碎片 | Harp Bow Shard
weaponSkin_30012_Name | 麦克风杖 | 麥克風杖 | Microphone
weaponSkin_30012_Desc | 喂喂，听得见吗？ | 喂喂，聽得見嗎？ | Hello, hello? Is this thing on?
item_3012_Name | 麦克风杖碎片 | 麥克風杖碎片 | Microphone Shard
weaponSkin_30013_Name | 雷公剑 | 雷公劍 | Thunder Blade
weaponSkin_30013_Desc | 下雨天请勿举高。 | 下雨天請勿舉高。 | Do not hold it up in the rain.
item_3013_Name | 雷公剑碎片 | 雷公劍碎片 | Thunder Blade Shard
weaponSkin_30014_Name | 月亮弓 | 月亮弓 | Moon Bow
weaponSkin_30014_Desc | 借月亮用一下，天亮就还。 | 借月亮用一下，天亮就還。 | Borrowed from the sky. Back by morning.
item_3014_Name | 月亮弓碎片 | 月亮弓碎片 | Moon Bow Shard
weaponSkin_30015_Name | 银河杖 | 銀河杖 | Galaxy Wand
weaponSkin_30015_Desc | 里面装着一小勺星星。 | 裡面裝著一小勺星星。 | Holds one spoonful of stars.
item_3015_Name | 银河杖碎片 | 銀河杖碎片 | Galaxy Wand Shard
`);
