/** Names of players: a temper and a creature, written in the styles that players like; every sixth has one of his own. */
import { join, list, same, type Texts, type Words } from './words';

const tempers = list(`
困困 | 睏睏 | Sleepy
酷酷 | 酷酷 | Cool
圆圆 | 圓圓 | Round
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
倒霉 | 倒楣 | Unlucky
闪电 | 閃電 | Turbo
软软 | 軟軟 | Fluffy
辣辣 | 辣辣 | Spicy
甜甜 | 甜甜 | Sweet
孤单 | 孤單 | Lonely
神秘 | 神秘 | Secret
吵闹 | 吵鬧 | Noisy
勇敢 | 勇敢 | Brave
调皮 | 調皮 | Cheeky
冰镇 | 冰鎮 | Frosty
金牌 | 金牌 | Golden
退休 | 退休 | Retired
流浪 | 流浪 | Roaming
佛系 | 佛系 | Chill
秃头 | 禿頭 | Bald
疯狂 | 瘋狂 | Wacky
老实 | 老實 | Honest
隔壁 | 隔壁 | NextDoor
宇宙 | 宇宙 | Cosmic
透明 | 透明 | Invisible
`);
const creatures = list(`
小鬼 | 小鬼 | Boo
南瓜 | 南瓜 | Pumpkin
豆腐 | 豆腐 | Tofu
饺子 | 餃子 | Dumpling
骷髅 | 骷髏 | Bones
猫咪 | 貓咪 | Cat
蘑菇 | 蘑菇 | Mushroom
枕头 | 枕頭 | Pillow
大魔王 | 大魔王 | Overlord
泡面 | 泡麵 | Noodle
蝙蝠 | 蝙蝠 | Bat
土豆 | 洋芋 | Potato
书生 | 書生 | Scholar
包子 | 包子 | Bun
山羊 | 山羊 | Goat
拖鞋 | 拖鞋 | Slipper
灯笼 | 燈籠 | Lantern
仙人掌 | 仙人掌 | Cactus
老板 | 老闆 | Boss
螃蟹 | 螃蟹 | Crab
扫帚 | 掃帚 | Broom
奶茶 | 奶茶 | MilkTea
咸鱼 | 鹹魚 | Herring
布丁 | 布丁 | Pudding
罐头 | 罐頭 | Sardine
`);

const own = list(`
别追我了 | 別追我了 | StopChasing
今天不加班 | 今天不加班 | OffDuty
网卡怪我 | 網路卡怪我 | LagAgain
电量剩1% | 電量剩1% | OnePercent
路过而已 | 路過而已 | JustPassing
我先睡了 | 我先睡了 | GoodNight
再来亿局 | 再來億局 | 1MoreGame
躺平的云 | 躺平的雲 | LazyCloud
西瓜不甜 | 西瓜不甜 | SourMelon
三分钟热度 | 三分鐘熱度 | Halfway
不吃香菜 | 不吃香菜 | NoCilantro
多放辣椒 | 辣椒加倍 | ExtraChili
周一不存在 | 星期一不存在 | NoMondays
数学0分 | 數學0分 | ZeroInMath
作业飞了 | 作業飛了 | LostHomework
早睡失败 | 早睡失敗 | StillAwake
奶奶喊吃饭 | 阿嬤喊吃飯 | DinnerTime
月亮邮差 | 月亮郵差 | MoonMail
打不过就跑 | 打不過就跑 | RunFirst
左手打的 | 左手打的 | LeftHanded
看见我算你赢 | 看見我算你贏 | SpotMe
阿福不服 | 阿福不服 | RematchPls
半块橡皮 | 半塊橡皮擦 | HalfEraser
云朵味的风 | 雲朵味的風 | CloudTaste
柠檬不酸 | 檸檬不酸 | SweetLemon
晚风 | 晚風 | Dusk
十二点半 | 十二點半 | HalfPast12
袜子少一只 | 襪子少一隻 | OddSock
冰箱没电了 | 冰箱沒電了 | WarmFridge
糯米团 | 糯米糰 | Mochi77
小雨 | 小雨 | Drizzle
不会玩勿骂 | 新手別罵 | BeKind
专业划水 | 專業摸魚 | ProSlacker
刚学会跳 | 剛學會跳 | CanJumpNow
隐形的鞋带 | 隱形的鞋帶 | Shoelace
大橘 | 大橘貓 | OrangeCat
二胖 | 二胖 | TwoTon
阿宽 | 阿寬 | Kuan
豆豆今天赢 | 豆豆今天贏 | DoubleBean
爆米花侠 | 爆米花俠 | Popcorn
芝麻开了 | 芝麻開了 | Sesame
地铁上玩 | 捷運上玩 | OnTheTrain
别打脸 | 別打臉 | NotTheFace
葱花 | 蔥花 | Scallion
小数点 | 小數點 | DecimalDot
南方下雪 | 南方下雪 | SnowInJuly
夜宵吃啥 | 宵夜吃什麼 | LateSnack
卧底电灯 | 臥底電燈 | SpyLamp
午睡冠军 | 午睡冠軍 | NapChamp
谁关的灯 | 誰關的燈 | LightsOff
胡萝卜炮 | 紅蘿蔔炮 | CarrotCannon
贝壳电话 | 貝殼電話 | ShellPhone
没有感情的锅 | 沒有感情的鍋 | ColdPan
瓜子壳 | 瓜子殼 | SeedShell
吃土少年 | 吃土少年 | BrokeBoy
风吹裤腿凉 | 風吹褲管涼 | ChillyKnee
熊孩子他爸 | 屁孩他爸 | TiredDad
眼镜起雾 | 眼鏡起霧 | FoggyGlasses
山里有信号 | 山裡有訊號 | OneBar
快递到了 | 包裹到了 | ParcelHere
别叫我大神 | 別叫我大神 | NotAPro
苹果核 | 蘋果核 | AppleCore
一杯白开水 | 一杯白開水 | PlainWater
闹钟响了 | 鬧鐘響了 | Snooze5Min
北极没有企鹅 | 北極沒有企鵝 | WrongPole
雨伞忘带了 | 雨傘忘了帶 | NoUmbrella
猫吃鱼我吃面 | 貓吃魚我吃麵 | NoodleFan
会计小陈 | 會計小陳 | TaxSeason
三楼的猫 | 三樓的貓 | Floor3Cat
牙疼中 | 牙痛中 | Toothache
吹泡泡 | 吹泡泡 | Bubbles
外星人邻居 | 外星人鄰居 | AlienPal
稻田怪圈 | 稻田怪圈 | CropCircle
倒数第一 | 倒數第一 | LastPlace
马桶哲学家 | 馬桶哲學家 | DeepThought
白菜价 | 白菜價 | Bargain
星星睡过头 | 星星睡過頭 | LateStar
一只特立的羊 | 一隻怪怪的羊 | OddSheep
石榴 | 石榴 | Grenadine
爱吃鱼刺 | 愛吃魚刺 | FishSpine
键盘上有饼干 | 鍵盤上有餅乾 | CrumbKeys
今晚必赢 | 今晚必贏 | WinTonight
我弟玩的 | 我弟玩的 | MyBrother
姐姐别抢 | 姊姊別搶 | MySisters
青椒走开 | 青椒走開 | NoPeppers
老猫烧须 | 老貓燒鬚 | BurntWhisker
腊肉 | 臘肉 | Bacon4Ever
芒果过敏 | 芒果過敏 | AchooMango
转角遇到墙 | 轉角遇到牆 | HitTheWall
五行缺觉 | 五行缺睡 | NeedSleep
泡菜坛子 | 泡菜罈子 | KimchiJar
纸飞机 | 紙飛機 | PaperPlane
掉线王子 | 斷線王子 | Offline_1
糖炒栗子 | 糖炒栗子 | Chestnut
长颈鹿落枕 | 長頸鹿落枕 | StiffNeck
香蕉船长 | 香蕉船長 | CaptBanana
别看我看路 | 別看我看路 | EyesOnRoad
下雨收衣服 | 下雨收衣服 | LaundryDay
阿婆的拐杖 | 阿婆的拐杖 | GrannyCane
呼噜 | 呼嚕 | Zzzzz
脚滑了 | 腳滑了 | Oopsie
狗都不理我 | 狗都不理我 | DogIgnores
热水器 | 熱水器 | HotWater
豆浆少糖 | 豆漿少糖 | LessSugar
指南针坏了 | 指南針壞了 | LostAgain
海绵枕 | 海綿枕 | SpongePillow
一棵葱 | 一根蔥 | JustALeek
反派路人 | 反派路人 | Extra_No9
沙发土豆片 | 沙發洋芋片 | CouchChips
地板很干净 | 地板很乾淨 | FaceDown
蜗牛快递 | 蝸牛快遞 | SnailMail
老眼昏花 | 老眼昏花 | WhereAmI
冬瓜 | 冬瓜 | WinterMelon
丢三落四 | 丟三落四 | WhereIsIt
听妈妈的 | 聽媽媽的 | MomSaysHi
七点的闹钟 | 七點的鬧鐘 | SevenAM
小鱼干 | 小魚乾 | DriedFish
打雷我不怕 | 打雷我不怕 | NotScared
被窝里 | 被窩裡 | BlanketFort
开心果壳 | 開心果殼 | Pistachio
慢半拍 | 慢半拍 | HalfABeat
鞋带开了 | 鞋帶鬆了 | Untied
别点我 | 別點我 | DontTap
加油加油 | 加油加油 | GoGoGo
捡到宝 | 撿到寶 | FindersK
雪糕化了 | 冰棒融了 | MeltingFast
绿灯行 | 綠燈行 | GreenLight
吃饱才有力气 | 吃飽才有力氣 | EatFirst
山楂 | 山楂 | Hawthorn
无糖的 | 無糖的 | SugarFree
熬夜冠军 | 熬夜冠軍 | NightShift
凉拌黄瓜 | 涼拌小黃瓜 | Cucumber8
说好不打我 | 說好不打我 | WeHadADeal
橘子汽水 | 橘子汽水 | OrangeFizz
黑板擦 | 板擦 | ChalkDust
第九次减肥 | 第九次減肥 | Diet_No9
阿飞没飞 | 阿飛沒飛 | Grounded
大人别进来 | 大人別進來 | NoAdults
棉花糖云 | 棉花糖雲 | CottonSky
椰子砸头 | 椰子砸頭 | CoconutHead
借过借过 | 借過借過 | ExcuseMe
一起掉坑 | 一起掉坑 | MindTheGap
胡椒面 | 胡椒粉 | Pepper22
汤圆滚了 | 湯圓滾了 | RollingOn
电梯坏了 | 電梯壞了 | TakeStairs
大侠饶命 | 大俠饒命 | SpareMe
咕咕钟 | 咕咕鐘 | CuckooClock
只剩一滴血 | 只剩一滴血 | OneHPLeft
数到三 | 數到三 | CountTo3
番薯藤 | 地瓜葉 | Yammy
`);

const plain = (...parts: string[]) => parts.join('');
/** They differ at the end: lists show only the first signs of a name. */
const styles: ((name: Words, n: number) => Words)[] = [
  (name) => name,
  (name, n) => join([name, same(String(n % 100))], plain),
  ([cn, tw, en]) => [`${cn}酱`, `${tw}醬`, `${en}Jr`],
  (name) => join([name, same('~')], plain),
];

/** As many as the table of names has; number 0 is the player until he chooses another. */
const count = 889;
const names = new Map<string, Words>([['names_0_Name', ['小鬼头', '小鬼頭', 'Boo']]]);
for (let n = 1; n <= count; n++) {
  // 36 and 25 have no common divisor, so every pair comes only once
  const name = join([tempers[n % tempers.length]!, creatures[n % creatures.length]!], plain);
  const style = styles[(n + Math.floor(n / tempers.length)) % styles.length]!;
  names.set(`names_${n}_Name`, n % 6 === 0 ? own[n / 6 - 1]! : style(name, n));
}
export default names as Texts;
