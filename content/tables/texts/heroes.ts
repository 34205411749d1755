/** Heroes, bosses and ghosts. */
import { texts } from './words';

/**
 * Names and describes the fighters under keys of the form role_<number>_Name and
 * role_<number>_Desc. Numbers 101 to 118 keep both rows side by side, but from 211 on all names
 * come first and the descriptions follow in a second block, so a new or removed fighter there
 * needs an edit in two places. index.ts counts these keys among those that only table rows name,
 * so a text has to go when its row goes. The English names are names of their own, not
 * translations: 茄子 is Violet. A "|" parts the columns and a backtick would end the template, so
 * neither can be used inside a sentence.
 */
export default texts(`
role_101_Name | 小火鸡 | 小火雞 | Blaze
role_101_Desc | 头发比脾气还冲。他说这叫造型，鸟儿们说这叫窝。 | 頭髮比脾氣還衝。他說這叫造型，鳥兒們說這叫窩。 | Hair as wild as his temper. He calls it style, the birds call it home.
role_102_Name | 绿豆 | 綠豆 | Pip
role_102_Desc | 第一次射箭就射中了自己的帽子，从此再没失手。 | 第一次射箭就射中了自己的帽子，從此再沒失手。 | Shot her own hat on day one and has not missed since.
role_103_Name | 茄子 | 茄子 | Violet
role_103_Desc | 烧掉了三所魔法学校，每次都说是意外。 | 燒掉了三所魔法學校，每次都說是意外。 | Burned down three schools of magic, each time by accident.
role_104_Name | 小翅膀 | 小翅膀 | Winglet
role_104_Desc | 头盔上的翅膀不能飞，她还是每天跳下屋顶试一次。 | 頭盔上的翅膀不能飛，她還是每天跳下屋頂試一次。 | The wings on her helmet can't fly. She jumps off the roof daily to make sure.
role_105_Name | 草莓喵 | 草莓喵 | Momo
role_105_Desc | 九条命还剩七条半，另外半条被门夹了。 | 九條命還剩七條半，另外半條被門夾了。 | Seven and a half lives left. The other half is a long story about a door.
role_106_Name | 冰棒公主 | 冰棒公主 | Sorbet
role_106_Desc | 夏天人缘特别好。 | 夏天人緣特別好。 | Very popular in summer.
role_107_Name | 无名 | 無名 | Nameless
role_107_Desc | 剑很快，话很少，因为他总忘记要说什么。 | 劍很快，話很少，因為他總忘記要說什麼。 | Quick sword, few words. He keeps forgetting what he wanted to say.
role_108_Name | 顺风 | 順風 | Breeze
role_108_Desc | 能听见三里外的风声，听不见妈妈喊吃饭。 | 能聽見三里外的風聲，聽不見媽媽喊吃飯。 | Hears the wind three miles off, but never his mother calling for dinner.
role_109_Name | 蘑菇头 | 蘑菇頭 | Truffle
role_109_Desc | 请不要煮他。他自己煮的汤倒是很好喝。 | 請不要煮他。他自己煮的湯倒是很好喝。 | Please don't cook him. His own soup is excellent, though.
role_110_Name | 滚滚 | 滾滾 | Dumpling
role_110_Desc | 练功二十年，其中十九年在吃竹子。 | 練功二十年，其中十九年在吃竹子。 | Twenty years of training, nineteen of them spent eating bamboo.
role_111_Name | 白尾 | 白尾 | Mirage
role_111_Desc | 她说的每句话都是真的，除了这一句。 | 她說的每句話都是真的，除了這一句。 | Everything she says is true, except this.
role_112_Name | 墨先生 | 墨先生 | Master Ink
role_112_Desc | 贴符三十年，最怕别人往他脑门上贴。 | 貼符三十年，最怕別人往他額頭上貼。 | Thirty years of paper charms, and still afraid of getting one on his own forehead.
role_113_Name | 铁罐头 | 鐵罐頭 | Tin Can
role_113_Desc | 从来不后退，主要是盔甲太重转不过身。 | 從來不後退，主要是盔甲太重轉不過身。 | Never retreats. The armor is too heavy to turn around in.
role_114_Name | 小叶子 | 小葉子 | Fern
role_114_Desc | 认识森林里每一棵草，包括头上那棵。 | 認識森林裡每一棵草，包括頭上那棵。 | Knows every herb in the forest, even the one growing on his head.
role_115_Name | 火炉爷 | 火爐爺 | Cinder
role_115_Desc | 一生气就冒火，正好给大家烤红薯。 | 一生氣就冒火，正好給大家烤地瓜。 | Goes up in flames when angry. Bring sweet potatoes.
role_116_Name | 火辣辣 | 火辣辣 | Salsa
role_116_Desc | 跳舞从不看地板，因为地板通常已经着火了。 | 跳舞從不看地板，因為地板通常已經著火了。 | Never looks at the dance floor. It is usually on fire anyway.
role_117_Name | 夜猫子 | 夜貓子 | Umbra
role_117_Desc | 白天睡觉，晚上也想睡，但仇人不让。 | 白天睡覺，晚上也想睡，但仇人不讓。 | Sleeps all day. Would sleep all night too, if his enemies let him.
role_118_Name | 月兔 | 月兔 | Luna
role_118_Desc | 永远迟到五分钟，所以学会了把时间拨回去。 | 永遠遲到五分鐘，所以學會了把時間撥回去。 | Always five minutes late, so she learned to turn back time.
role_211_Name | 南瓜大爷 | 南瓜大爺 | Old Pumpkin
role_212_Name | 红脸鬼 | 紅臉鬼 | Grumpy Red
role_213_Name | 骨头陛下 | 骨頭陛下 | King Bones
role_214_Name | 跳跳僵 | 跳跳僵 | Hopper
role_215_Name | 牛哞哞 | 牛哞哞 | Mighty Moo
role_221_Name | 斗笠蛙 | 斗笠蛙 | Puddle Monk
role_222_Name | 大灰狼 | 大灰狼 | Gray Howl
role_223_Name | 番茄伯爵 | 番茄伯爵 | Count Tomato
role_224_Name | 火苗苗 | 火苗苗 | Hothead
role_225_Name | 冰箱大王 | 冰箱大王 | Lord Fridge
role_231_Name | 毒蘑菇 | 毒蘑菇 | Lady Deathcap
role_232_Name | 老树精 | 老樹精 | Old Knothole
role_233_Name | 红灯笼 | 紅燈籠 | Red Lantern
role_234_Name | 醒狮 | 醒獅 | Festival Lion
role_235_Name | 乌鸦嘴 | 烏鴉嘴 | Gloomy Beak
role_241_Name | 石敢当 | 石敢當 | Rocky
role_242_Name | 黑猫娘娘 | 黑貓娘娘 | Madam Midnight
role_243_Name | 稻草巫 | 稻草巫 | Straw Witch
role_244_Name | 海龙王 | 海龍王 | Old Tide
role_245_Name | 噩梦大王 | 噩夢大王 | Nightmare King
role_301_Name | 小鬼 | 小鬼 | Little Ghost
role_302_Name | 鬼王 | 鬼王 | Ghost King
role_211_Desc | 挖空了脑袋，所以想法特别轻松。 | 挖空了腦袋，所以想法特別輕鬆。 | Had his head scooped out. Feels much lighter now.
role_212_Desc | 他不是生气，脸天生就这样。好吧，他也生气。 | 他不是生氣，臉天生就這樣。好吧，他也生氣。 | Not angry, just born this way. Fine, also angry.
role_213_Desc | 减肥成功的国王。 | 減肥成功的國王。 | A king whose diet went a little too well.
role_214_Desc | 只会跳，不会走。上楼梯很快，下楼梯更快。 | 只會跳，不會走。上樓梯很快，下樓梯更快。 | Hops everywhere. Quick up the stairs, quicker down.
role_215_Desc | 牛脾气，牛力气，牛肉面请勿在他面前吃。 | 牛脾氣，牛力氣，牛肉麵請勿在他面前吃。 | Strong as an ox. Please don't order beef in front of him.
role_221_Desc | 修行三百年，戒了一切，除了苍蝇。 | 修行三百年，戒了一切，除了蒼蠅。 | Three hundred years of meditation. Gave up everything but flies.
role_222_Desc | 月亮一圆他就嚎，邻居每月投诉一次。 | 月亮一圓他就嚎，鄰居每個月抗議一次。 | Howls at the full moon. One complaint a month.
role_223_Desc | 假装喝的是血，其实是番茄汁。 | 假裝喝的是血，其實是番茄汁。 | Says it's blood. It is tomato juice.
role_224_Desc | 一点就着，请勿靠近窗帘。 | 一點就著，請勿靠近窗簾。 | Flares up at once. Keep away from curtains.
role_225_Desc | 胡子里冻着一条鱼，留着过年。 | 鬍子裡凍著一條魚，留著過年。 | Keeps a frozen fish in his beard for the holidays.
role_231_Desc | 美丽，优雅，有毒。 | 美麗，優雅，有毒。 | Beautiful, elegant, not edible.
role_232_Desc | 有一窝松鼠住在他的胡子里，按时交房租。 | 有一窩松鼠住在他的鬍子裡，按時交房租。 | Squirrels live in his beard and pay rent.
role_233_Desc | 照亮别人，烫到自己。 | 照亮別人，燙到自己。 | Lights the way for all, and burns his own fingers.
role_234_Desc | 过年太忙，现在谁敲鼓他就揍谁。 | 過年太忙，現在誰敲鼓他就揍誰。 | Danced too much at New Year. Hits whoever drums.
role_235_Desc | 他说会下雨，就会下雨。他说你会输…… | 他說會下雨，就會下雨。他說你會輸…… | He says it will rain, and it rains. He says you will lose...
role_241_Desc | 一块很有原则的石头。 | 一塊很有原則的石頭。 | A rock with firm principles.
role_242_Desc | 路过你面前不是倒霉，是她赏脸。 | 路過你面前不是倒楣，是她賞臉。 | If she crosses your path, it isn't bad luck. It's an honor.
role_243_Desc | 乌鸦不怕她，所以她学了魔法。 | 烏鴉不怕她，所以她學了魔法。 | Crows laughed at her, so she learned magic.
role_244_Desc | 管着四片海，还是找不到自己的眼镜。 | 管著四片海，還是找不到自己的眼鏡。 | Rules four seas and cannot find his glasses.
role_245_Desc | 你昨晚梦见的就是他。他说不客气。 | 你昨晚夢見的就是他。他說不客氣。 | You dreamed of him last night. He says you're welcome.
role_301_Desc | 很小，很快，很会装家具。 | 很小，很快，很會裝家具。 | Small, quick, and great at being furniture.
role_302_Desc | 今晚点名，缺席的洗碗一百年。 | 今晚點名，缺席的洗碗一百年。 | Takes attendance tonight. Skip it and do dishes for a hundred years.
`);
