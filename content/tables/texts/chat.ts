/** What minis whisper while they hide. */
import { texts } from './words';

/**
 * The keys run from 1 to 25 without a gap, and a new line takes the next number. No line has a
 * placeholder, so each must make sense with nothing filled in. Some play on their neighbour: 9
 * answers the sleeping legs of 8, so keep such pairs together when renumbering. The traditional
 * column is worded for itself, as the teasing sounds in 18 show.
 */
export default texts(`
chat_1_Desc | 嘘，我是一张桌子 | 噓，我是一張桌子 | Shh, I'm a table
chat_2_Desc | 他刚才看我了！ | 他剛才看我了！ | He looked at me!
chat_3_Desc | 谁踩到我了？ | 誰踩到我了？ | Who stepped on me?
chat_4_Desc | 别挤，这里满了 | 別擠，這裡滿了 | No room here
chat_5_Desc | 我想打喷嚏…… | 我想打噴嚏…… | I need to sneeze...
chat_6_Desc | 他来了他来了！ | 他來了他來了！ | He's coming!
chat_7_Desc | 跟我来，有个好地方 | 跟我來，有個好地方 | Follow me, good spot
chat_8_Desc | 我的腿麻了 | 我的腿麻了 | My legs fell asleep
chat_9_Desc | 鬼也没有腿啊 | 鬼也沒有腿啊 | We have no legs
chat_10_Desc | 安静，罐子不会说话 | 安靜，罐子不會說話 | Quiet, jars don't talk
chat_11_Desc | 救命，有人吗？ | 救命，有人嗎？ | Help, anybody?
chat_12_Desc | 分开跑！ | 分開跑！ | Split up!
chat_13_Desc | 别动，他还没走远 | 別動，他還沒走遠 | Don't move, he's still near
chat_14_Desc | 我比扫帚还像扫帚 | 我比掃帚還像掃帚 | I'm the best broom
chat_15_Desc | 今晚吃什么？ | 今晚吃什麼？ | What's for dinner?
chat_16_Desc | 他一身大蒜味 | 他一身大蒜味 | He smells of garlic
chat_17_Desc | 还有多久啊？ | 還有多久啊？ | How much longer?
chat_18_Desc | 快来抓我呀，略略略 | 快來抓我呀，啦啦啦 | Can't catch me!
chat_19_Desc | 刚才那声是我叫的 | 剛才那聲是我叫的 | That scream was me
chat_20_Desc | 我们要赢啦！ | 我們要贏啦！ | We're winning!
chat_21_Desc | 千万别看左边 | 千萬別看左邊 | Don't look left
chat_22_Desc | 你的尾巴露出来了 | 你的尾巴露出來了 | Your tail is showing
chat_23_Desc | 深呼吸……哦，不用 | 深呼吸……哦，不用 | Breathe... oh, right
chat_24_Desc | 谁把蜡烛吹灭了？ | 誰把蠟燭吹滅了？ | Who blew out the candle?
chat_25_Desc | 下次我要当鬼王 | 下次我要當鬼王 | Next time I'm the king
`);
