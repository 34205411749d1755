/** Skills and their upgrades. */
import { join, type Texts, texts } from './words';

/**
 * Each row is a key followed by simplified Chinese, traditional Chinese and English. texts() skips
 * lines that start with # and throws on a row without three languages or on a key that comes
 * twice, so such a slip stops the module from loading. {0} is the one open place, and a row that
 * has it needs it in every language, which texts.test.ts checks. Other numbers, such as the 2.5
 * seconds of skill_11_Desc, are plain words that follow no change to the skill itself. The loop
 * below picks rows by the shape of their ids, so an id also decides which extra texts a skill
 * gets.
 */
const skills = texts(`
# Skills, in the order of their heroes.
skill_1_Name | 斩 | 斬 | Slash
skill_1_Desc | 挥剑砍向身前的敌人。 | 揮劍砍向身前的敵人。 | Cuts all enemies in front.
skill_4_Name | 射 | 射 | Shot
skill_4_Desc | 射中最近的敌人。 | 射中最近的敵人。 | Shoots an arrow at the nearest enemy.
skill_7_Name | 魔法弹 | 魔法彈 | Magic bolt
skill_7_Desc | 向最近的敌人丢出魔法弹。 | 向最近的敵人丟出魔法彈。 | Throws a bolt of magic at the nearest enemy.
skill_51_Name | 磨刀霍霍 | 磨刀霍霍 | Sharp edge
skill_51_Desc | 攻击+15% | 攻擊+15% | ATK +15%
skill_52_Name | 心宽体胖 | 心寬體胖 | Big heart
skill_52_Desc | 生命+25% | 生命+25% | HP +25%
skill_53_Name | 手快有 | 快手快腳 | Quick hands
skill_53_Desc | 攻速+15% | 攻速+15% | ATK SPD +15%
skill_54_Name | 脚底抹油 | 腳底抹油 | Light feet
skill_54_Desc | 移速+10% | 移速+10% | Speed +10%
skill_55_Name | 幸运星 | 幸運星 | Lucky star
skill_55_Desc | 暴击+14% | 暴擊+14% | Crit +14%
skill_56_Name | 滑不留手 | 滑不留手 | Slippery
skill_56_Desc | 闪避+8% | 閃避+8% | Dodge +8%
skill_57_Name | 吸血牙套 | 吸血牙套 | Vampire tooth
skill_57_Desc | 吸血+8% | 吸血+8% | Drain +8%
skill_58_Name | 锅盖护体 | 鍋蓋護體 | Pot lid
skill_58_Desc | 格挡+12% | 格擋+12% | Block +12%
skill_59_Name | 大魔法 | 大魔法 | Big magic
skill_59_Desc | 技能伤害+25% | 技能傷害+25% | Skills +25%
skill_60_Name | 不许休息 | 不許休息 | No time to rest
skill_60_Desc | 技能冷却-15% | 技能冷卻-15% | CD -15%
skill_61_Name | 脸皮厚 | 臉皮厚 | Thick skin
skill_61_Desc | 受到伤害-10% | 受到傷害-10% | Pain -10%
skill_11_Name | 无敌鬼壳 | 無敵鬼殼 | Safe shell
skill_11_Desc | 2.5秒内谁也伤不到你，每级多0.5秒。 | 2.5秒內誰也傷不到你，每級多0.5秒。 | Nothing can hurt you for 2.5 seconds, +0.5 a level.
skill_12_Name | 风火鞋 | 風火鞋 | Wind boots
skill_12_Desc | 4秒内移速+60%，每级多1秒。 | 4秒內移速+60%，每級多1秒。 | Run 60% faster for 4 seconds, +1 a level.
skill_13_Name | 一棒打晕 | 一棒打暈 | Stun bonk
skill_13_Desc | 打晕身边所有人1秒，还有点疼。 | 打暈身邊所有人1秒，還有點痛。 | Hits everyone around you and stuns them for 1 second.
skill_14_Name | 手速加快 | 手速加快 | Frenzy
skill_14_Desc | 5秒内攻速+45%，每级多1秒。 | 5秒內攻速+45%，每級多1秒。 | Attack 45% faster for 5 seconds, +1 a level.
skill_15_Name | 走开啦 | 走開啦 | Go away!
skill_15_Desc | 打飞身边所有人并减速。 | 打飛身邊所有人並減速。 | Knocks back everyone around you and slows them.
skill_16_Name | 回血便当 | 回血便當 | Healing lunch
skill_16_Desc | 5秒内回复40%生命，每级多8%。 | 5秒內回復40%生命，每級多8%。 | Heals 40% HP over 5 seconds, +8% a level.
skill_17_Name | 急救贴 | 急救OK繃 | First aid
skill_17_Desc | 立刻回复25%生命，每级多5%。 | 立刻回復25%生命，每級多5%。 | Heals 25% HP at once, +5% a level.
skill_30401_Name | 风刃 | 風刃 | Wind blade
skill_30401_Desc | 甩出风刃，穿过一路敌人，造成{0}攻击力的伤害。 | 甩出風刃，穿過一路敵人，造成{0}攻擊力的傷害。 | Throws a blade of wind through everyone in its way for {0} ATK damage.
skill_30402_Name | 大陀螺 | 大陀螺 | Whirlwind
skill_30402_Desc | 转得像陀螺，连打四下，共{0}攻击力的伤害。 | 轉得像陀螺，連打四下，共{0}攻擊力的傷害。 | Spins like a top and hits four times, {0} ATK damage in all.
skill_30103_Name | 英雄落地 | 英雄落地 | Hero landing
skill_30103_Desc | 跳起来重重落地，震晕附近的人，造成{0}攻击力的伤害。膝盖有点疼。 | 跳起來重重落地，震暈附近的人，造成{0}攻擊力的傷害。膝蓋有點痛。 | Lands so hard that everyone nearby is stunned: {0} ATK damage. Ouch, his knees.
skill_30101_Name | 破晓冲刺 | 破曉衝刺 | Dawn dash
skill_30101_Desc | 举剑向前飞，挡路的受到{0}攻击力的伤害。 | 舉劍向前飛，擋路的受到{0}攻擊力的傷害。 | Flies forward, blade first; anyone in the way takes {0} ATK damage.
skill_30102_Name | 羽毛之舞 | 羽毛之舞 | Feather dance
skill_30102_Desc | 旋转的翅膀打三下，共{0}攻击力的伤害，还能挡住一半攻击。 | 旋轉的翅膀打三下，共{0}攻擊力的傷害，還能擋住一半攻擊。 | Whirling wings hit three times for {0} ATK damage and block half of all blows.
skill_30403_Name | 光剑审判 | 光劍審判 | Judgment
skill_30403_Desc | 一圈光剑落下，造成{0}攻击力的伤害，期间谁也碰不到她。 | 一圈光劍落下，造成{0}攻擊力的傷害，期間誰也碰不到她。 | Swords of light fall in a ring for {0} ATK damage, and she is untouchable meanwhile.
skill_30701_Name | 一闪 | 一閃 | Flash draw
skill_30701_Desc | 一眨眼穿过敌人，造成{0}攻击力的伤害并减速。 | 一眨眼穿過敵人，造成{0}攻擊力的傷害並減速。 | Darts through the enemies in a blink: {0} ATK damage, and they are slowed.
skill_30702_Name | 落叶斩 | 落葉斬 | Falling leaves
skill_30702_Desc | 连斩三刀，一刀比一刀重，共{0}攻击力的伤害。 | 連斬三刀，一刀比一刀重，共{0}攻擊力的傷害。 | Three cuts, each harder than the last, {0} ATK damage in all.
skill_30703_Name | 止水 | 止水 | Still water
skill_30703_Desc | 深呼吸：6秒内暴击+40%，吸血+15%。 | 深呼吸：6秒內暴擊+40%，吸血+15%。 | Takes a deep breath: crit +40% and life drain +15% for 6 seconds.
skill_31001_Name | 熊滚滚 | 熊滾滾 | Bear roll
skill_31001_Desc | 滚过挡路的所有人，造成{0}攻击力的伤害并撞飞。 | 滾過擋路的所有人，造成{0}攻擊力的傷害並撞飛。 | Rolls over everyone in the way: {0} ATK damage and a good shove.
skill_31002_Name | 竹子扇风 | 竹子搧風 | Bamboo fan
skill_31002_Desc | 抡起一整根竹子打三下，共{0}攻击力的伤害并减速。 | 掄起一整根竹子打三下，共{0}攻擊力的傷害並減速。 | Swings a whole bamboo: three slowing hits, {0} ATK damage in all.
skill_31003_Name | 泰山压顶 | 泰山壓頂 | Belly flop
skill_31003_Desc | 肚皮落地造成{0}攻击力的伤害，顺便吃口点心，回复15%生命。 | 肚皮落地造成{0}攻擊力的傷害，順便吃口點心，回復15%生命。 | Lands on his belly for {0} ATK damage, then has a snack: 15% HP back.
skill_31301_Name | 飞盾 | 飛盾 | Shield throw
skill_31301_Desc | 盾牌砸中谁，谁晕1秒，受到{0}攻击力的伤害。 | 盾牌砸中誰，誰暈1秒，受到{0}攻擊力的傷害。 | Stuns whoever it hits for 1 second. {0} ATK damage.
skill_31302_Name | 盾牌风暴 | 盾牌風暴 | Shield storm
skill_31302_Desc | 用盾边打三下，共{0}攻击力的伤害，把人都推开。 | 用盾邊打三下，共{0}攻擊力的傷害，把人都推開。 | Three hits with the rim push everyone away, {0} ATK damage in all.
skill_31303_Name | 铜墙铁壁 | 銅牆鐵壁 | Castle wall
skill_31303_Desc | 6秒内受到伤害-45%，不会被晕。 | 6秒內受到傷害-45%，不會被暈。 | For 6 seconds he takes 45% less damage and cannot be stunned.
skill_31601_Name | 烫脚 | 燙腳 | Hot feet
skill_31601_Desc | 向前跑，留下一路火，每半秒造成{0}攻击力的伤害。 | 向前跑，留下一路火，每半秒造成{0}攻擊力的傷害。 | Runs forward and leaves burning ground: {0} ATK damage every half second.
skill_31602_Name | 风火轮 | 風火輪 | Fire wheel
skill_31602_Desc | 火轮连打五下，共{0}攻击力的伤害。 | 火輪連打五下，共{0}攻擊力的傷害。 | A wheel of fire hits five times, {0} ATK damage in all.
skill_31603_Name | 火山爆发 | 火山爆發 | Volcano
skill_31603_Desc | 砸地造成{0}攻击力的伤害，5秒内攻击+40%，移速+25%。 | 砸地造成{0}攻擊力的傷害，5秒內攻擊+40%，移速+25%。 | Hits the ground for {0} ATK damage; then for 5 seconds attack +40%, speed +25%.
skill_30201_Name | 穿云箭 | 穿雲箭 | Cloud arrow
skill_30201_Desc | 光箭穿过一路敌人，造成{0}攻击力的伤害。 | 光箭穿過一路敵人，造成{0}攻擊力的傷害。 | An arrow of light that pierces everyone in its way for {0} ATK damage.
skill_30202_Name | 箭雨 | 箭雨 | Arrow rain
skill_30202_Desc | 一处下2.4秒箭雨，共{0}攻击力的伤害。 | 一處下2.4秒箭雨，共{0}攻擊力的傷害。 | Arrows rain on one spot for 2.4 seconds: {0} ATK damage in all.
skill_30203_Name | 后跳 | 後跳 | Leap back
skill_30203_Desc | 向后跳开，留下让人减速的荆棘。 | 向後跳開，留下讓人減速的荊棘。 | Jumps back out of reach and leaves thorns behind that slow.
skill_30501_Name | 抓抓抓 | 抓抓抓 | Claw claw claw
skill_30501_Desc | 连射三箭，共{0}攻击力的伤害。 | 連射三箭，共{0}攻擊力的傷害。 | Three arrows, one after another, {0} ATK damage in all.
skill_30502_Name | 毛线球 | 毛線球 | Ball of yarn
skill_30502_Desc | 追着人滚4秒，又抓又绊，共{0}攻击力的伤害。 | 追著人滾4秒，又抓又絆，共{0}攻擊力的傷害。 | Rolls after its victim for 4 seconds and slows it, {0} ATK damage in all.
skill_30503_Name | 九条命 | 九條命 | Nine lives
skill_30503_Desc | 3秒内闪避+70%，移速+30%。 | 3秒內閃避+70%，移速+30%。 | For 3 seconds she dodges 70% of all attacks and runs 30% faster.
skill_30801_Name | 三根羽毛 | 三根羽毛 | Three feathers
skill_30801_Desc | 三箭齐发，造成{0}攻击力的伤害并推开敌人。 | 三箭齊發，造成{0}攻擊力的傷害並推開敵人。 | Three arrows side by side push everyone back. {0} ATK damage.
skill_30802_Name | 大风吹 | 大風吹 | Gust
skill_30802_Desc | 吹走前面所有人，造成{0}攻击力的伤害。 | 吹走前面所有人，造成{0}攻擊力的傷害。 | Blows away everyone in front of him. {0} ATK damage.
skill_30803_Name | 顺风车 | 順風車 | Tail wind
skill_30803_Desc | 5秒内攻速+50%，移速+30%。 | 5秒內攻速+50%，移速+30%。 | Shoots 50% faster and runs 30% faster for 5 seconds.
skill_31101_Name | 狐火 | 狐火 | Fox fire
skill_31101_Desc | 蓝火追人4秒，站着不动会受到{0}攻击力的伤害。 | 藍火追人4秒，站著不動會受到{0}攻擊力的傷害。 | A blue flame follows its victim for 4 seconds: {0} ATK damage to those who stand still.
skill_31102_Name | 抛媚眼 | 拋媚眼 | Sweet look
skill_31102_Desc | 最近的敌人看你一眼就迷糊，发呆1.5秒，受到{0}攻击力的伤害。 | 最近的敵人看你一眼就迷糊，發呆1.5秒，受到{0}攻擊力的傷害。 | Charms the nearest enemy, who stands still for 1.5 seconds. {0} ATK damage.
skill_31103_Name | 九尾 | 九尾 | Nine tails
skill_31103_Desc | 减速最近的敌人，九团火在他身边炸开，每团{0}攻击力的伤害。 | 減速最近的敵人，九團火在他身邊炸開，每團{0}攻擊力的傷害。 | Slows the nearest enemy while nine flames burst around them, {0} ATK damage each.
skill_31401_Name | 臭臭箭 | 臭臭箭 | Stink arrow
skill_31401_Desc | 炸成一滩绿水，共{0}攻击力的伤害。 | 炸成一灘綠水，共{0}攻擊力的傷害。 | Bursts into a green puddle: {0} ATK damage in all to anyone in it.
skill_31402_Name | 荆棘陷阱 | 荊棘陷阱 | Bramble trap
skill_31402_Desc | 荆棘缠脚：减速60%，共{0}攻击力的伤害。 | 荊棘纏腳：減速60%，共{0}攻擊力的傷害。 | Thorns slow everyone in them by 60%. {0} ATK damage.
skill_31403_Name | 草药茶 | 草藥茶 | Herb tea
skill_31403_Desc | 5秒内回复15%生命，受到伤害-25%。 | 5秒內回復15%生命，受到傷害-25%。 | Heals 15% HP over 5 seconds and takes 25% less damage meanwhile.
skill_31701_Name | 暗影箭 | 暗影箭 | Shadow arrow
skill_31701_Desc | 一支很宽的黑箭，一条线上都受到{0}攻击力的伤害。 | 一支很寬的黑箭，一條線上都受到{0}攻擊力的傷害。 | A broad arrow of darkness: {0} ATK damage to everyone in a long line.
skill_31702_Name | 夜行 | 夜行 | Night step
skill_31702_Desc | 穿过黑暗不受伤，之后5秒暴击+50%。 | 穿過黑暗不受傷，之後5秒暴擊+50%。 | Steps through the dark unhurt, then crit +50% for 5 seconds.
skill_31703_Name | 月落 | 月落 | Moonfall
skill_31703_Desc | 减速最近的敌人，六片月刃落在他身边，每片{0}攻击力的伤害。 | 減速最近的敵人，六片月刃落在他身邊，每片{0}攻擊力的傷害。 | Slows the nearest enemy while six moon blades fall around them, {0} ATK damage each.
skill_30301_Name | 火球 | 火球 | Fireball
skill_30301_Desc | 打到哪炸到哪，附近都受到{0}攻击力的伤害。 | 打到哪炸到哪，附近都受到{0}攻擊力的傷害。 | Bursts where it hits: {0} ATK damage to everybody close by.
skill_30302_Name | 雷电圈 | 雷電圈 | Thunder ring
skill_30302_Desc | 噼里啪啦电五下，共{0}攻击力的伤害。 | 劈哩啪啦電五下，共{0}攻擊力的傷害。 | A crackling circle strikes five times, {0} ATK damage in all.
skill_30303_Name | 流星雨 | 流星雨 | Shooting stars
skill_30303_Desc | 减速最近的敌人，七颗小流星落在他身边，每颗{0}攻击力的伤害。 | 減速最近的敵人，七顆小流星落在他身邊，每顆{0}攻擊力的傷害。 | Slows the nearest enemy while seven meteors fall around them, {0} ATK damage each.
skill_30601_Name | 冰枪 | 冰槍 | Ice spear
skill_30601_Desc | 穿过一路敌人，造成{0}攻击力的伤害并减速50%。 | 穿過一路敵人，造成{0}攻擊力的傷害並減速50%。 | Goes through everybody in its way, {0} ATK damage, and slows them by 50%.
skill_30602_Name | 冷冰冰 | 冷冰冰 | Cold shoulder
skill_30602_Desc | 冻住身边所有人1.4秒，造成{0}攻击力的伤害。 | 凍住身邊所有人1.4秒，造成{0}攻擊力的傷害。 | Freezes everybody around her for 1.4 seconds. {0} ATK damage.
skill_30603_Name | 暴风雪 | 暴風雪 | Blizzard
skill_30603_Desc | 下3秒雪，共{0}攻击力的伤害，寸步难行。 | 下3秒雪，共{0}攻擊力的傷害，寸步難行。 | Snows for 3 seconds: {0} ATK damage in all, and hardly anyone can move.
skill_30901_Name | 孢子球 | 孢子球 | Spore ball
skill_30901_Desc | 炸成一团粉，造成{0}攻击力的伤害，吸到的人攻击-30%。 | 炸成一團粉，造成{0}攻擊力的傷害，吸到的人攻擊-30%。 | Bursts into a cloud: {0} ATK damage, and all who breathe it in hit 30% weaker.
skill_30902_Name | 蹦蹦床 | 彈跳床 | Trampoline
skill_30902_Desc | 身边的人全部弹飞，造成{0}攻击力的伤害。 | 身邊的人全部彈飛，造成{0}攻擊力的傷害。 | Everyone nearby bounces away. {0} ATK damage.
skill_30903_Name | 蘑菇汤 | 蘑菇湯 | Mushroom soup
skill_30903_Desc | 立刻回复25%生命，靠太近的会被烫，{0}攻击力的伤害。 | 立刻回復25%生命，靠太近的會被燙，{0}攻擊力的傷害。 | Heals 25% HP at once and scalds anyone too close for {0} ATK damage.
skill_31201_Name | 定身符 | 定身符 | Sticky charm
skill_31201_Desc | 啪地贴在脑门上：{0}攻击力的伤害，罚站1秒。 | 啪地貼在額頭上：{0}攻擊力的傷害，罰站1秒。 | A paper charm on the forehead: {0} ATK damage, and 1 second of standing still.
skill_31202_Name | 符阵 | 符陣 | Charm circle
skill_31202_Desc | 1秒后收网：{0}攻击力的伤害，圈里的全晕。 | 1秒後收網：{0}攻擊力的傷害，圈裡的全暈。 | The circle closes after 1 second: {0} ATK damage and a stun for all inside.
skill_31203_Name | 护身灵 | 護身靈 | Guard spirit
skill_31203_Desc | 5秒内受到伤害-50%，小灵替你追人，共{0}攻击力的伤害。 | 5秒內受到傷害-50%，小靈替你追人，共{0}攻擊力的傷害。 | Takes 50% less damage for 5 seconds while a spirit hunts the nearest enemy: {0} ATK damage in all.
skill_31501_Name | 龙吐息 | 龍吐息 | Dragon breath
skill_31501_Desc | 喷三口火，共{0}攻击力的伤害。 | 噴三口火，共{0}攻擊力的傷害。 | Three puffs of fire in a line, {0} ATK damage in all.
skill_31502_Name | 火圈 | 火圈 | Ring of fire
skill_31502_Desc | 烫退靠近的人，造成{0}攻击力的伤害。 | 燙退靠近的人，造成{0}攻擊力的傷害。 | Burns everyone close by and pushes them away. {0} ATK damage.
skill_31503_Name | 火凤凰 | 火鳳凰 | Phoenix
skill_31503_Desc | 火鸟自己会找人，炸出{0}攻击力的伤害。 | 火鳥自己會找人，炸出{0}攻擊力的傷害。 | A bird of fire that finds its own victim: {0} ATK damage to everyone around it.
skill_31801_Name | 扔星星 | 扔星星 | Star toss
skill_31801_Desc | 两颗星星炸开，共{0}攻击力的伤害。 | 兩顆星星炸開，共{0}攻擊力的傷害。 | Two stars burst on the nearest enemy, {0} ATK damage in all.
skill_31802_Name | 怀表 | 懷錶 | Pocket watch
skill_31802_Desc | 拨回时间：其他技能提前5秒好，身边的人受到{0}攻击力的伤害。 | 撥回時間：其他技能提前5秒好，身邊的人受到{0}攻擊力的傷害。 | Turns time back: her other skills are ready 5 seconds sooner. {0} ATK damage around her.
skill_31803_Name | 满月 | 滿月 | Full moon
skill_31803_Desc | 减速最近的敌人，八颗星落在他身边，每颗{0}攻击力的伤害。 | 減速最近的敵人，八顆星落在他身邊，每顆{0}攻擊力的傷害。 | Slows the nearest enemy while eight stars fall around them, {0} ATK damage each.
# Upgrades
upgrade_mighty_Desc | 威力+40% | 威力+40% | Power +40%
upgrade_swift_Desc | 冷却-35% | 冷卻-35% | CD -35%
skill_40001_Name | 我是椅子 | 我是椅子 | Just a chair
skill_40001_Desc | 变成屋里的东西。不动就没人看你。 | 變成屋裡的東西。不動就沒人看你。 | Turns into a piece of furniture. Nobody looks twice, unless it walks.
skill_40002_Name | 钥匙孔 | 鑰匙孔 | Keyhole
skill_40002_Desc | 偷看鬼王6秒，鬼眼吓不住你。 | 偷看鬼王6秒，鬼眼嚇不住你。 | Watches the Ghost King for 6 seconds. His evil eye can't scare you meanwhile.
skill_40003_Name | 三个我 | 三個我 | Three of me
skill_40003_Desc | 两个分身乱跑9秒，鬼眼6秒吓不住你。 | 兩個分身亂跑9秒，鬼眼6秒嚇不住你。 | Two doubles run off for 9 seconds. The evil eye can't scare you for 6.
skill_40004_Name | 看不见我 | 看不見我 | Unseen
skill_40004_Desc | 隐身4秒，移速+30%。 | 隱身4秒，移速+30%。 | Vanishes for 4 seconds and runs 30% faster.
skill_40005_Name | 哇！ | 哇！ | Boo!
skill_40005_Desc | 变回小鬼。 | 變回小鬼。 | Turns back into a ghost.
skill_41001_Name | 鬼爪 | 鬼爪 | Claws
skill_41001_Desc | 挠前面的一切，家具也不放过。 | 抓前面的一切，家具也不放過。 | Strikes everything in front of him, furniture too.
skill_41002_Name | 锁链封印 | 鎖鏈封印 | House chains
skill_41002_Desc | 定住5步内的所有人并减速。 | 定住5步內的所有人並減速。 | Holds everybody within 5 steps for a moment and slows them.
skill_41003_Name | 给我过来 | 給我過來 | Come here!
skill_41003_Desc | 甩出铁爪，把抓到的拉回来。 | 甩出鐵爪，把抓到的拉回來。 | Throws a claw on a chain and drags in whoever it catches.
skill_41004_Name | 鬼眼 | 鬼眼 | Evil eye
skill_41004_Desc | 看穿6步内的所有伪装，把小鬼吓得动弹不得。 | 看穿6步內的所有偽裝，把小鬼嚇得動彈不得。 | Sees through every disguise within 6 steps and scares the ghosts stiff.
`);

/** Offers of a new level show names alone, so what makes a hero or a skill better says there how. */
const named = new Map(skills);
/**
 * Joins the texts of several keys into one entry, language by language, with a line for each key
 * in the order given. For skill_51_Name and skill_51_Desc the English is 'Sharp edge' above 'ATK
 * +15%', and the simplified Chinese is '磨刀霍霍' above '攻击+15%'. It reads skills, not named, so it
 * works from the plain rows whatever the loop has already written. Each key must have a row: the !
 * only quiets the compiler, and a mistyped key would hand undefined to join while the module
 * loads.
 */
const lines = (...keys: string[]) =>
  join(
    keys.map((key) => skills.get(key)!),
    (...texts) => texts.join('\n'),
  );
// Walks over the plain table while it writes to the copy, so the entries added to named are not
// visited themselves. The order of the rows makes no difference to the result, because each text
// is built from skills alone. Ids outside both patterns get nothing extra: skill_1, skill_11 and
// skill_40001 keep the name from their row. With the rows above, the loop rewrites 11 names,
// skill_51 to skill_61, and adds 108 new ones, two for each of the 54 ids that have five digits
// and start with 3.
for (const key of skills.keys()) {
  // The first element of a match is the whole key, which the leading comma skips; the second is
  // the number, so skill_30401_Name gives '30401'. For other keys, such as skill_51_Desc or
  // upgrade_swift_Desc, match returns null. The ?? [] then keeps the destructuring from throwing,
  // and id falls back to its default, which passes neither test below. Matching _Name alone means
  // that a skill is handled once although it has two rows. The id stays a string because the tests
  // look at its digits and it goes back into keys unchanged.
  const [, id = ''] = key.match(/^skill_(\d+)_Name$/) ?? [];
  // Takes the ids from 50 to 69, of which the table has 51 to 61. The name in named becomes two
  // lines, name above effect, wherever it is looked up, while skill_51_Desc keeps the effect
  // alone. A new skill in this range therefore needs a _Desc row too, and a short one:
  // texts.test.ts allows 12 characters in English, exactly what 'ATK SPD +15%' takes, and also
  // counts these rows. The ids 11 to 17 have two digits as well but fail on the first, so their
  // long sentences stay out of their names.
  if (/^[56]\d$/.test(id)) named.set(key, lines(key, `skill_${id}_Desc`));
  // Takes the ids of five digits that start with 3 and makes two new keys from each.
  // skill_30401_Name leads to upgrade_mighty_30401_Name, 'Wind blade' above 'Power +40%', and to
  // upgrade_swift_30401_Name, 'Wind blade' above 'CD -35%'; the skill's own name stays as it was.
  // The second line comes from a row that all these skills share, so a change to
  // upgrade_mighty_Desc shows in all 54 upgrades of that kind. Another kind needs its word in this
  // array and an upgrade_ row to match, and raises the count of 13 that texts.test.ts expects.
  if (/^3\d{4}$/.test(id))
    for (const kind of ['mighty', 'swift'])
      named.set(`upgrade_${kind}_${id}_Name`, lines(key, `upgrade_${kind}_Desc`));
}
/**
 * Hands out the enlarged copy, not the table, so a lookup of skill_51_Name gets both lines. The
 * loop has run by then, and importers see the finished map. None of the texts made by the loop
 * holds {0}: the names have none, and neither have the effects joined to them, so they can be
 * shown without filling in a value. The _Desc of a skill may still hold it, as skill_30401_Desc
 * does, and needs its number put in first. The cast changes the type alone; the object is still
 * the same Map.
 */
export default named as Texts;
