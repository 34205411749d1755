/** The road through the haunted houses, and the files of those who live there. */
import { type Texts, texts, type Words } from './words';

/** Name in three languages, then the file in three languages; one for each house, in their order. */
const residents = `
迷路的小白 | 迷路的小白 | Lost Lenny | 死因：边走路边看手机。现在还在找那家奶茶店。 | 死因：邊走路邊看手機。現在還在找那家奶茶店。 | Walked into a wall while reading a map. Still looking for the tea shop.
打嗝大叔 | 打嗝大叔 | Uncle Hiccup | 生前最爱喝汽水。一紧张就打嗝，千万别和他躲一起。 | 生前最愛喝汽水。一緊張就打嗝，千萬別和他躲一起。 | Loved fizzy drinks. Hiccups when nervous. Do not hide next to him.
数羊的阿棉 | 數羊的阿棉 | Cotton | 睡不着，数到八百万只羊，羊都认识她了。 | 睡不著，數到八百萬隻羊，羊都認識她了。 | Can't sleep. Counted eight million sheep. They know her name now.
洗碗工老碟 | 洗碗工老碟 | Old Dish | 被鬼王抓到过，今年是他洗碗的第九十九年。 | 被鬼王抓到過，今年是他洗碗的第九十九年。 | Got caught once. This is his ninety-ninth year of doing dishes.
爱哭的雨衣 | 愛哭的雨衣 | Little Raincoat | 一哭就下雨，所以总穿着雨衣。 | 一哭就下雨，所以總穿著雨衣。 | It rains whenever she cries, so she came prepared.
偷吃饼干的豆丁 | 偷吃餅乾的豆丁 | Crumb | 躲在饼干罐里三天了，不是因为怕，是因为好吃。 | 躲在餅乾罐裡三天了，不是因為怕，是因為好吃。 | Three days in the cookie jar. Not out of fear. Out of love.
钟楼敲钟人 | 鐘樓敲鐘人 | The Bell Ringer | 每到整点就忍不住喊“当——”，从没赢过捉迷藏。 | 每到整點就忍不住喊「噹——」，從沒贏過捉迷藏。 | Must shout BONG every hour. Has never won at hide-and-seek.
没有影子的皮皮 | 沒有影子的皮皮 | Nick Noshadow | 影子和他吵架，离家出走了。 | 影子和他吵架，離家出走了。 | His shadow moved out after an argument.
图书馆的嘘嘘 | 圖書館的噓噓 | Miss Shush | 生前是管理员，连鬼叫都要小声一点。 | 生前是管理員，連鬼叫都要小聲一點。 | A librarian. Even screams must be whispered.
跳房子的小丽 | 跳房子的小麗 | Hoppy Lily | 只会单脚跳，跑得却比谁都快。 | 只會單腳跳，跑得卻比誰都快。 | Only hops, yet nobody can keep up.
守夜的老猫 | 守夜的老貓 | The Night Cat | 其实就是只猫，忘记下班了。 | 其實就是隻貓，忘記下班了。 | He is just a cat who forgot to go home.
戴错头的阿福 | 戴錯頭的阿福 | Wronghead Fred | 早上出门太急，拿了别人的头。 | 早上出門太急，拿了別人的頭。 | Left in a hurry and took someone else's head.
卖气球的老头 | 賣氣球的老頭 | The Balloon Man | 抓太多气球，一路飘到了这里。 | 抓太多氣球，一路飄到了這裡。 | Held too many balloons. Floated all the way here.
怕黑的小黑 | 怕黑的小黑 | Inky | 一只怕黑的鬼，睡觉要开灯。 | 一隻怕黑的鬼，睡覺要開燈。 | A ghost who is afraid of the dark. Sleeps with the light on.
双胞胎左左 | 雙胞胎左左 | Lefty | 和右右长得一样，欠的钱也一样。 | 和右右長得一樣，欠的錢也一樣。 | Looks just like Righty. Owes just as much money.
双胞胎右右 | 雙胞胎右右 | Righty | 坚持说欠钱的是左左。 | 堅持說欠錢的是左左。 | Insists that it was Lefty who borrowed the money.
唱歌跑调的美声 | 唱歌走音的美聲 | The Soprano | 她一开嗓，鬼王都要捂耳朵。 | 她一開嗓，鬼王都要捂耳朵。 | When she sings, even the king covers his ears.
裁缝针针 | 裁縫針針 | Stitch | 会补床单，也就是会补鬼。 | 會補床單，也就是會補鬼。 | Mends bed sheets, and therefore ghosts.
算命先生没算到 | 算命先生沒算到 | The Fortune Teller | 算了一辈子命，没算到香蕉皮。 | 算了一輩子命，沒算到香蕉皮。 | Saw everything coming, except the banana peel.
雪人阿融 | 雪人阿融 | Melty | 最怕夏天和热汤。 | 最怕夏天和熱湯。 | A snowman. Fears summer and hot soup.
泡澡的河马太太 | 泡澡的河馬太太 | Mrs. Bathtub | 霸占浴缸两百年，水早就凉了。 | 霸佔浴缸兩百年，水早就涼了。 | Has been in the tub for two hundred years. The water is cold.
修灯泡的阿亮 | 修燈泡的阿亮 | Flicker | 找他很简单：哪里一闪一闪，他就在哪里。 | 找他很簡單：哪裡一閃一閃，他就在哪裡。 | Easy to find: look for the lamp that won't stop blinking.
送外卖的快快 | 外送員快快 | Speedy Noodles | 这份面条已经迟到四十年了，还在送。 | 這份麵條已經遲到四十年了，還在送。 | The delivery is forty years late. He is still trying.
写作业的小明 | 寫作業的小明 | Homework Ben | 变成鬼了，作业还是没写完。 | 變成鬼了，作業還是沒寫完。 | Even as a ghost he still hasn't finished his homework.
画像里的夫人 | 畫像裡的夫人 | The Lady in the Frame | 盯着你看？没有，她只是近视。 | 盯著你看？沒有，她只是近視。 | She isn't staring at you. She is short-sighted.
吹牛的船长 | 吹牛的船長 | Captain Tall Tale | 说他打败过鬼王三次，都在梦里。 | 說他打敗過鬼王三次，都在夢裡。 | Beat the king three times. In his dreams.
穿拖鞋的忍者 | 穿拖鞋的忍者 | The Slipper Ninja | 哒、哒、哒……听，他又来偷袭了。 | 噠、噠、噠……聽，他又來偷襲了。 | Flip, flop, flip, flop. A surprise attack is coming.
捡硬币的阿财 | 撿硬幣的阿財 | Penny | 弯腰捡了一枚硬币，再没站起来过。 | 彎腰撿了一枚硬幣，再沒站起來過。 | Bent down for a coin and never quite got up again.
养仙人掌的婆婆 | 養仙人掌的婆婆 | Granny Cactus | 想抱抱她？请先想清楚。 | 想抱抱她？請先想清楚。 | Wants a hug. Think twice.
倒着走的时针 | 倒著走的時針 | Backwards Tock | 他说昨天见，其实是明天。 | 他說昨天見，其實是明天。 | Says "See you yesterday!" and means tomorrow.
爱照镜子的帅帅 | 愛照鏡子的帥帥 | Handsome Hank | 镜子里没有他，他还是照了一整天。 | 鏡子裡沒有他，他還是照了一整天。 | Has no reflection. Checks his hair all day anyway.
掉牙的吸血鬼 | 掉牙的吸血鬼 | Gummy Vlad | 现在只喝粥，还要吹凉。 | 現在只喝粥，還要吹涼。 | Lives on soup these days. Blows on it first.
没寄出去的信 | 沒寄出去的信 | The Unsent Letter | 信上只写了一句：借我点钱。 | 信上只寫了一句：借我點錢。 | It says only this: could you lend me some money?
打太极的武师 | 打太極的武師 | Slow Fist | 出拳很慢，等他打到你，天都亮了。 | 出拳很慢，等他打到你，天都亮了。 | By the time his punch lands, it is morning.
装睡的胖胖 | 裝睡的胖胖 | Snoozy | 装了三十年，后来真睡着了。 | 裝了三十年，後來真睡著了。 | Pretended to sleep for thirty years, then really did.
晾在外面的床单 | 晾在外面的床單 | Just a Bed Sheet | 不是鬼，真的只是床单。大概吧。 | 不是鬼，真的只是床單。大概吧。 | Not a ghost. Honestly, only a sheet. Probably.
钓鱼的老白 | 釣魚的老白 | Patient Pete | 在水井里钓了一百年，钓到过一只鞋。 | 在水井裡釣了一百年，釣到過一隻鞋。 | A hundred years of fishing in the well. Caught one shoe.
捉迷藏冠军小藏 | 捉迷藏冠軍小藏 | The Champion | 藏得太好，上一届比赛到现在还没找到他。 | 藏得太好，上一屆比賽到現在還沒找到他。 | Hid so well last time that they are still looking.
对台词的演员 | 對台詞的演員 | The Actor | 每次被抓都要重来一遍，说刚才情绪不对。 | 每次被抓都要重來一遍，說剛才情緒不對。 | When caught, he asks for another take.
掉进汤里的厨师 | 掉進湯裡的廚師 | The Soup Chef | 汤很好喝，就是有点闹鬼。 | 湯很好喝，就是有點鬧鬼。 | Fell into the pot. The soup is lovely, slightly haunted.
背课文的鹦鹉 | 背課文的鸚鵡 | Professor Parrot | 会告诉鬼王你在哪，还会加上页码。 | 會告訴鬼王你在哪，還會加上頁碼。 | Will tell the king where you are, with page numbers.
扫地的骷髅 | 掃地的骷髏 | Sweepy Bones | 扫着扫着少了一块骨头，看到请归还。 | 掃著掃著少了一塊骨頭，看到請歸還。 | Lost a bone while sweeping. Please return it.
开锁的阿开 | 開鎖的阿開 | Picklock Jack | 能打开所有的门，除了自己家的。 | 能打開所有的門，除了自己家的。 | Opens every door except his own.
种蘑菇的矮人 | 種蘑菇的矮人 | The Mushroom Farmer | 他的邻居最近长高了，而且有斑点。 | 他的鄰居最近長高了，而且有斑點。 | His neighbors have grown a lot lately. They also have spots.
管风琴手咚咚 | 管風琴手咚咚 | Toccata Tom | 只会弹一首曲子，而且只会前半段。 | 只會彈一首曲子，而且只會前半段。 | Knows one tune, and only the first half.
站岗的盔甲 | 站崗的盔甲 | The Empty Armor | 里面没有人。那刚才是谁在打喷嚏？ | 裡面沒有人。那剛才是誰在打噴嚏？ | Nobody is inside. So who just sneezed?
算账的狐狸 | 算帳的狐狸 | The Bookkeeping Fox | 他记得你欠他的每一根鸡腿。 | 他記得你欠他的每一根雞腿。 | Remembers every drumstick that you owe him.
坐反马车的新娘 | 坐反馬車的新娘 | The Late Bride | 去婚礼的路上坐反了方向，绕地球一圈，也快到了。 | 去婚禮的路上坐反了方向，繞地球一圈，也快到了。 | Took the coach the wrong way. Nearly around the world by now.
讲冷笑话的冰块 | 講冷笑話的冰塊 | Chilly Joe | 他一开口，全场都冻住了。 | 他一開口，全場都凍住了。 | Tells one joke and the whole room freezes.
鬼王的理发师 | 鬼王的理髮師 | The King's Barber | 鬼王没有头发，所以他很闲。 | 鬼王沒有頭髮，所以他很閒。 | The king is bald. It's an easy job.
鬼王的妈妈 | 鬼王的媽媽 | The King's Mother | 她只问一句：吃饭了没有？ | 她只問一句：吃飯了沒有？ | She has just one question: have you eaten?
鬼王的影子 | 鬼王的影子 | The King's Shadow | 比鬼王还凶，但是太阳下山就下班。 | 比鬼王還兇，但是太陽下山就下班。 | Meaner than the king, but goes home at sunset.
看门的三头小狗 | 看門的三頭小狗 | Little Three-Heads | 三个头都想被摸，请公平一点。 | 三個頭都想被摸，請公平一點。 | All three heads want a pat. Be fair.
最后一盏灯 | 最後一盞燈 | The Last Lamp | 吹灭它，天就亮了。你，准备好重新做人了吗？ | 吹滅它，天就亮了。你，準備好重新做人了嗎？ | Blow it out and morning comes. Ready to be human again?
`;

/**
 * Copied into a new Map so that the loop below can add the houses. The words king and mini stand
 * where the houses have their number, so house_king_Target can't clash with a key such as
 * house_1_Name. Chapters run from 1 to 14, the king's tips from 1 to 4 and the mini tips from 1 to
 * 8, all without gaps. These rows go through texts(), which throws on a missing language or a
 * repeated key.
 */
const story = new Map<string, Words>(
  texts(`
chapter_1_Title | 新鬼报到 | 新鬼報到 | New Ghost in Town
chapter_2_Title | 半夜的厨房 | 半夜的廚房 | The Midnight Kitchen
chapter_3_Title | 不许在走廊奔跑 | 不許在走廊奔跑 | No Running Inside
chapter_4_Title | 借不到书的图书馆 | 借不到書的圖書館 | The Silent Library
chapter_5_Title | 谁动了我的枕头 | 誰動了我的枕頭 | Who Has My Pillow?
chapter_6_Title | 阁楼上的舞会 | 閣樓上的舞會 | The Attic Ball
chapter_7_Title | 停不下来的钟 | 停不下來的鐘 | The Restless Clock
chapter_8_Title | 镜子里没有人 | 鏡子裡沒有人 | Nobody in the Mirror
chapter_9_Title | 雨夜快递 | 雨夜快遞 | Rainy Night Delivery
chapter_10_Title | 花园里的脚印 | 花園裡的腳印 | Garden Footprints
chapter_11_Title | 地下室的歌声 | 地下室的歌聲 | Songs from the Cellar
chapter_12_Title | 鬼王的宵夜 | 鬼王的宵夜 | The King's Snack
chapter_13_Title | 天快亮了 | 天快亮了 | Almost Morning
chapter_14_Title | 重新做人 | 重新做人 | Human Again
house_king_Target | 天亮前抓住所有小鬼 | 天亮前抓住所有小鬼 | Catch every little ghost before dawn
house_mini_Target | 躲到天亮，别被鬼王抓到 | 躲到天亮，別被鬼王抓到 | Stay hidden until morning
house_king_Tips_1 | 家具不会自己挪位置 | 家具不會自己挪位置 | Furniture doesn't move by itself
house_king_Tips_2 | 先敲看起来最无辜的那把椅子 | 先敲看起來最無辜的那把椅子 | Hit the most innocent chair first
house_king_Tips_3 | 横幅上有三道波纹？小鬼就在身边 | 橫幅上有三道波紋？小鬼就在身邊 | Three waves on the banner? Look around!
house_king_Tips_4 | 用铁爪把逃跑的拉回来 | 用鐵爪把逃跑的拉回來 | Drag runaways back with your chain claw
house_mini_Tips_1 | 站到和你长得像的家具旁边 | 站到和你長得像的家具旁邊 | Find furniture that looks like you
house_mini_Tips_2 | 鬼王走远了再换地方 | 鬼王走遠了再換地方 | Move only when the king is far
house_mini_Tips_3 | 被看到了？跑，不要解释 | 被看到了？跑，不要解釋 | Seen? Run. Don't explain.
house_mini_Tips_4 | 别和爱打喷嚏的躲一起 | 別和愛打噴嚏的躲一起 | Never hide next to a sneezer
house_mini_Tips_5 | 着火的家具可不能抱 | 著火的家具可不能抱 | Do not hug burning furniture
house_mini_Tips_6 | 隐身的时候也别踩到他 | 隱身的時候也別踩到他 | Invisible? Still don't step on his toes.
house_mini_Tips_7 | 分开躲，别排队躲 | 分開躲，別排隊躲 | Spread out. Don't hide in a line.
house_mini_Tips_8 | 分身能骗他一次，只有一次 | 分身能騙他一次，只有一次 | Your doubles fool him once. Only once.
`),
);
// The position of a line is its house number, so a line put in the middle renumbers all houses
// after it. trim() drops the line breaks at both ends of the literal; without it the first piece
// would be blank and become house 1, and Lost Lenny would move to house 2. Unlike texts(), this
// loop skips neither blank lines nor remarks with #, so each of those would count as a house too.
residents
  .trim()
  .split('\n')
  .forEach((line, at) => {
    // Splits on a bar with a space on both sides, so a bar without them stays inside the text. The
    // cast promises six fields but checks nothing when it runs: with five, enFile would be
    // undefined, and a seventh would be dropped silently. The first three fields are the name and
    // the last three the file, each in the order simplified Chinese, traditional Chinese, English.
    // Short forms that texts() knows, such as = for a repeated text or <br> for a line break,
    // would stay here as they are.
    const [cn, tw, en, cnFile, twFile, enFile] = line.split(' | ') as [
      string,
      string,
      string,
      string,
      string,
      string,
    ];
    // forEach counts from 0 and the houses from 1: Lost Lenny at 0 lives in house 1, and The Last
    // Lamp at 53 in house 54.
    const house = at + 1;
    // This name is made from the number alone, with digits in Chinese too: house 7 is '第7夜' and
    // 'Night 7'. It needs no row in the table, so a new line in residents gets its night by
    // itself.
    story.set(`house_${house}_Name`, [`第${house}夜`, `第${house}夜`, `Night ${house}`]);
    // The resident's name has a key of its own, next to the night's: house_1_Name is 'Night 1' and
    // house_1_RName is 'Lost Lenny'.
    story.set(`house_${house}_RName`, [cn, tw, en]);
    // The key ends in Decs, while skills use Desc and stats use Des. A lookup must spell it the
    // same way, or it finds nothing. set() would also replace an existing key without a word,
    // where texts() throws; here the house number keeps the keys apart.
    story.set(`house_${house}_Decs`, [cnFile, twFile, enFile]);
  });
/**
 * By now the map holds the rows of the table and three entries for each of the 54 houses, 162 in
 * all. The loop has to run before this module is done, since importers get this very Map and not
 * the residents' lines.
 */
export default story as Texts;
