/**
 * Names of players: a temper and a creature, some with a number; every sixth has one of his own. Lists show three signs of a
 * name, or six: in Chinese the whole name fits, in English three letters are a word and six the name.
 */
import { join, list, same, type Texts, type Words } from './words';

/**
 * Builds the texts names_0_Name to names_889_Name from three lists, without chance: the number
 * alone decides which temper, creature or ready-made name is taken, so a number gives the same
 * name on every run. Rows here have no key, only the three languages, and count by position from
 * 0. Inserting, removing or moving a row therefore gives other names to existing numbers. The
 * length matters too: 36 shares no divisor with the 25 creatures, and the spread of the numbered
 * names below builds on it.
 */
const tempers = list(`
困 | 睏 | Nap
酷 | 酷 | Ace
圆 | 圓 | Big
猛 | 猛 | Wow
溜 | 溜 | Sly
慢 | 慢 | Lag
神 | 神 | Pro
懵 | 懵 | Odd
笑 | 笑 | Fun
馋 | 饞 | Yay
夜 | 夜 | 3am
飞 | 飛 | Sky
羞 | 羞 | Shy
倔 | 倔 | Nah
福 | 福 | Win
衰 | 衰 | Oof
闪 | 閃 | Zap
软 | 軟 | Aww
辣 | 辣 | Hot
甜 | 甜 | Jam
酸 | 酸 | Sad
怪 | 怪 | Hmm
闹 | 鬧 | Yap
勇 | 勇 | Sir
皮 | 皮 | Bad
冰 | 冰 | Icy
金 | 金 | Top
老 | 老 | Old
潮 | 潮 | Mud
闲 | 閒 | Zen
秃 | 禿 | Wig
疯 | 瘋 | Eek
憨 | 憨 | Yes
萌 | 萌 | Hey
星 | 星 | UFO
隐 | 隱 | Not
`);
/**
 * The second half of a mixed name, picked by n % 25. English words are three letters with a
 * capital, so that "Ace" and "Pie" stay readable as "AcePie" without a space. The traditional
 * column may use another word, not just other characters: 土豆 becomes 洋芋.
 */
const creatures = list(`
小鬼 | 小鬼 | Boo
南瓜 | 南瓜 | Pie
豆腐 | 豆腐 | Fox
饺子 | 餃子 | Hen
骷髅 | 骷髏 | Imp
猫咪 | 貓咪 | Cat
蘑菇 | 蘑菇 | Elf
枕头 | 枕頭 | Pug
魔王 | 魔王 | Rex
泡面 | 泡麵 | Egg
蝙蝠 | 蝙蝠 | Bat
土豆 | 洋芋 | Yam
书生 | 書生 | Owl
包子 | 包子 | Bun
山羊 | 山羊 | Yak
拖鞋 | 拖鞋 | Sox
灯笼 | 燈籠 | Bee
刺猬 | 刺蝟 | Hog
老板 | 老闆 | Bug
螃蟹 | 螃蟹 | Eel
扫帚 | 掃帚 | Mop
奶茶 | 奶茶 | Cow
咸鱼 | 鹹魚 | Cod
布丁 | 布丁 | Pig
罐头 | 罐頭 | Jar
`);

/**
 * Complete names, used as they are for every sixth number and taken in order: number 6 gets the
 * first row, 12 the second, 888 the 148th. The list must therefore have at least count / 6 rows,
 * rounded down; raise count and this may need to grow. The three columns need not mean the same,
 * each is a joke that works in its own language.
 */
const own = list(`
别追我了 | 別追我了 | NotIt
今天不加班 | 今天不加班 | OffDay
网卡怪我 | 網路卡怪我 | BadNet
电量剩1% | 電量剩1% | LowBat
路过而已 | 路過而已 | ByeBye
我先睡了 | 我先睡了 | ZzzZzz
再来亿局 | 再來億局 | OneUp
躺平的云 | 躺平的雲 | LieLow
西瓜不甜 | 西瓜不甜 | DryFig
三分钟热度 | 三分鐘熱度 | MehMeh
不吃香菜 | 不吃香菜 | EwwPea
多放辣椒 | 辣椒加倍 | HotHot
周一不存在 | 星期一不存在 | SunDay
数学0分 | 數學0分 | BadSum
作业飞了 | 作業飛了 | DogAte
早睡失败 | 早睡失敗 | WhyUp
奶奶喊吃饭 | 阿嬤喊吃飯 | NanFan
月亮邮差 | 月亮郵差 | SkyMan
打不过就跑 | 打不過就跑 | RunNow
左手打的 | 左手打的 | PawPaw
看见我算你赢 | 看見我算你贏 | SpyMe
阿福不服 | 阿福不服 | TryMe
半块橡皮 | 半塊橡皮擦 | RubOut
云朵味的风 | 雲朵味的風 | AirPie
柠檬不酸 | 檸檬不酸 | PopPop
晚风 | 晚風 | DimSun
十二点半 | 十二點半 | TenPM
袜子少一只 | 襪子少一隻 | OneSox
冰箱没电了 | 冰箱沒電了 | HotIce
糯米团 | 糯米糰 | GooBun
小雨 | 小雨 | WetSky
不会玩勿骂 | 新手別罵 | NewBee
专业划水 | 專業摸魚 | ProNap
刚学会跳 | 剛學會跳 | HopHop
隐形的鞋带 | 隱形的鞋帶 | TieMe
大橘 | 大橘貓 | TomCat
二胖 | 二胖 | TwoTon
阿宽 | 阿寬 | BigAl
豆豆今天赢 | 豆豆今天贏 | WinWin
爆米花侠 | 爆米花俠 | PopKid
芝麻开了 | 芝麻開了 | SeeSaw
地铁上玩 | 捷運上玩 | BusPro
别打脸 | 別打臉 | NotNow
葱花 | 蔥花 | OniOn
小数点 | 小數點 | DotDot
南方下雪 | 南方下雪 | SunIce
夜宵吃啥 | 宵夜吃什麼 | EatNow
卧底电灯 | 臥底電燈 | SpyCam
午睡冠军 | 午睡冠軍 | NapKin
谁关的灯 | 誰關的燈 | OffOn
胡萝卜炮 | 紅蘿蔔炮 | VegPow
贝壳电话 | 貝殼電話 | SeaYou
没有感情的锅 | 沒有感情的鍋 | PanPan
瓜子壳 | 瓜子殼 | NutNut
吃土少年 | 吃土少年 | BroKen
风吹裤腿凉 | 風吹褲管涼 | BrrBrr
熊孩子他爸 | 屁孩他爸 | DadNap
眼镜起雾 | 眼鏡起霧 | FogEye
山里有信号 | 山裡有訊號 | OneBar
快递到了 | 包裹到了 | BoxBox
别叫我大神 | 別叫我大神 | NotPro
苹果核 | 蘋果核 | RedPip
一杯白开水 | 一杯白開水 | H2Oh
闹钟响了 | 鬧鐘響了 | GetUp
北极没有企鹅 | 北極沒有企鵝 | IceFun
雨伞忘带了 | 雨傘忘了帶 | WetHat
猫吃鱼我吃面 | 貓吃魚我吃麵 | YumYum
会计小陈 | 會計小陳 | TaxMan
三楼的猫 | 三樓的貓 | CatNap
牙疼中 | 牙痛中 | OwOwOw
吹泡泡 | 吹泡泡 | PopGum
外星人邻居 | 外星人鄰居 | BipBop
稻田怪圈 | 稻田怪圈 | OooOoo
倒数第一 | 倒數第一 | TopTen
马桶哲学家 | 馬桶哲學家 | HmmHmm
白菜价 | 白菜價 | BuyOne
星星睡过头 | 星星睡過頭 | SunNap
一只特立的羊 | 一隻怪怪的羊 | EweTwo
石榴 | 石榴 | PomPom
爱吃鱼刺 | 愛吃魚刺 | FinFan
键盘上有饼干 | 鍵盤上有餅乾 | KeyPie
今晚必赢 | 今晚必贏 | WinNow
我弟玩的 | 我弟玩的 | BroDid
姐姐别抢 | 姊姊別搶 | SisWho
青椒走开 | 青椒走開 | EwwVeg
老猫烧须 | 老貓燒鬚 | HotFur
腊肉 | 臘肉 | HamFan
芒果过敏 | 芒果過敏 | AchOoo
转角遇到墙 | 轉角遇到牆 | OofOof
五行缺觉 | 五行缺睡 | NapNow
泡菜坛子 | 泡菜罈子 | KimChi
纸飞机 | 紙飛機 | FlyBoy
掉线王子 | 斷線王子 | AFKing
糖炒栗子 | 糖炒栗子 | NutHut
长颈鹿落枕 | 長頸鹿落枕 | TooBig
香蕉船长 | 香蕉船長 | CapTin
别看我看路 | 別看我看路 | EyesOn
下雨收衣服 | 下雨收衣服 | DryMe
阿婆的拐杖 | 阿婆的拐杖 | NanVan
呼噜 | 呼嚕 | Zzz
脚滑了 | 腳滑了 | EekEek
狗都不理我 | 狗都不理我 | SitBoy
热水器 | 熱水器 | HotTub
豆浆少糖 | 豆漿少糖 | SoySip
指南针坏了 | 指南針壞了 | WayOut
海绵枕 | 海綿枕 | BedBug
一棵葱 | 一根蔥 | VegOut
反派路人 | 反派路人 | BadGuy
沙发土豆片 | 沙發洋芋片 | FryDay
地板很干净 | 地板很乾淨 | MopTop
蜗牛快递 | 蝸牛快遞 | SloMo
老眼昏花 | 老眼昏花 | WhoMe
冬瓜 | 冬瓜 | MelOn
丢三落四 | 丟三落四 | UhhUhh
听妈妈的 | 聽媽媽的 | MomSays
七点的闹钟 | 七點的鬧鐘 | SixAM
小鱼干 | 小魚乾 | SeaNom
打雷我不怕 | 打雷我不怕 | ZapZap
被窝里 | 被窩裡 | BedFan
开心果壳 | 開心果殼 | NutKin
慢半拍 | 慢半拍 | UmmUmm
鞋带开了 | 鞋帶鬆了 | TieDye
别点我 | 別點我 | TapTap
加油加油 | 加油加油 | YayYay
捡到宝 | 撿到寶 | GemJam
雪糕化了 | 冰棒融了 | IceOut
绿灯行 | 綠燈行 | VanGo
吃饱才有力气 | 吃飽才有力氣 | EatBig
山楂 | 山楂 | HawHaw
无糖的 | 無糖的 | TeaPot
熬夜冠军 | 熬夜冠軍 | OwlBoy
凉拌黄瓜 | 涼拌小黃瓜 | CooKie
说好不打我 | 說好不打我 | NotOk
橘子汽水 | 橘子汽水 | PopTop
黑板擦 | 板擦 | ABCDEF
第九次减肥 | 第九次減肥 | FitNot
阿飞没飞 | 阿飛沒飛 | OffAir
大人别进来 | 大人別進來 | KidPro
棉花糖云 | 棉花糖雲 | CotTon
椰子砸头 | 椰子砸頭 | PowNut
借过借过 | 借過借過 | ZooMin
一起掉坑 | 一起掉坑 | PitPal
胡椒面 | 胡椒粉 | PepPer
汤圆滚了 | 湯圓滾了 | BunRun
电梯坏了 | 電梯壞了 | LegDay
大侠饶命 | 大俠饒命 | PlsPls
咕咕钟 | 咕咕鐘 | CooCoo
只剩一滴血 | 只剩一滴血 | OneHP
数到三 | 數到三 | OneTwo
番薯藤 | 地瓜葉 | YamYam
`);

/**
 * Puts the parts together with nothing between them, since neither the Chinese nor the capitalised
 * English names need a space: "Sly", "Imp" and "4" become "SlyImp4".
 */
const plain = (...parts: string[]) => parts.join('');
/** As many as the table of names has; number 0 is the player until he chooses another. */
const count = 889;
/**
 * Number 0 is set by hand and lies outside the loop, which starts at 1. So the map ends up with
 * count + 1 entries.
 */
const names = new Map<string, Words>([['names_0_Name', ['小鬼头', '小鬼頭', 'Boo']]]);
// Runs up to and including count. The pairs repeat after 36 * 25 = 900 numbers, so 889 stays just
// below the limit; at 901 the pair of number 1 would come back. Number 1 takes row 1 of both
// lists, 酷 and 南瓜, and becomes "AcePie"; row 0 of the tempers is first reached by a mixed name
// only in combination with the remainders, never by number 0.
for (let n = 1; n <= count; n++) {
  // 36 and 25 have no common divisor, so every pair comes only once
  const name = join([tempers[n % tempers.length]!, creatures[n % creatures.length]!], plain);
  // Marks about a quarter of the numbers. As 36 is a multiple of 4, n % 4 alone would pick the
  // same tempers in every round; adding the round shifts the choice by one each time. Number 4
  // (round 0) gives 4 % 4 = 0 and is marked, while number 40, with the same temper in round 1,
  // gives 41 % 4 = 1 and is not.
  const numbered = (n + Math.floor(n / tempers.length)) % 4 === 0;
  // Keeps the number to two digits at most so that the name stays short: 106 gives 106 % 100 = 6
  // and the name "UFOElf6". Two names may carry the same number, as their pairs differ anyway. In
  // the next line a ready-made name goes before this one: 12 would be numbered, but takes own[1].
  // There n / 6 - 1 is a whole number because n divides by 6, and the "!" only quiets the type
  // checker, so a list that is too short would put undefined into the map.
  const usual = numbered ? join([name, same(String(n % 100))], plain) : name;
  names.set(`names_${n}_Name`, n % 6 === 0 ? own[n / 6 - 1]! : usual);
}
/**
 * The cast changes only the type, not the map. index.ts walks through it like the other sources,
 * as pairs of key and words, so these keys, too, must not stand in another file.
 */
export default names as Texts;
