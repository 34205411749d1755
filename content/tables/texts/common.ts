/** Words that many screens share. */
import { texts } from './words';

/**
 * The backslash in `Money` belongs to the template string: without it JavaScript would put in the
 * value 0, and both the dollar sign and the placeholder would be lost. Rows that read the same
 * everywhere have = in the later columns. Qualities go from 1 to 5, each with a name and a colour
 * under the same number, so a new one needs both rows. Weapons of the merge board use all five:
 * level 12 gives 12 / 12 = 1, level 13 rounds up to 2, and levels 49 to 60 give 5.
 */
export default texts(`
All | 通用 | 通用 | Any hero
Warrior | 鬼战士 | 鬼戰士 | Warrior
Archer | 鬼射手 | 鬼射手 | Archer
Wizard | 鬼法师 | 鬼法師 | Wizard
Boss | 首领 | 首領 | Boss
GhostMini | 小鬼 | 小鬼 | Little Ghost
GhostKing | 鬼王 | 鬼王 | Ghost King
Sword | 剑 | 劍 | Sword
Wand | 法杖 | 法杖 | Wand
Arch | 弓 | 弓 | Bow
lv | {0}级 | {0}級 | Lv {0}
Money | \${0} | = | =
soldOut | 已售罄 | 已售罄 | Sold out
Quality_1 | 普通 | 普通 | Common
Quality_2 | 高级 | 高級 | Fine
Quality_3 | 稀有 | 稀有 | Rare
Quality_4 | 传说 | 傳說 | Legend
Quality_5 | 史诗 | 史詩 | Epic
QualityColor_1 | <span style='color:#a8dcff;font-family:TitleFont'>{0}</span> | = | =
QualityColor_2 | <span style='color:#7dff5c;font-family:TitleFont'>{0}</span> | = | =
QualityColor_3 | <span style='color:#7cc8ff;font-family:TitleFont'>{0}</span> | = | =
QualityColor_4 | <span style='color:#eba6ff;font-family:TitleFont'>{0}</span> | = | =
QualityColor_5 | <span style='color:#ffb05c;font-family:TitleFont'>{0}</span> | = | =
Loading_Tip | 提示 | 提示 | Hints
BackTips_tips | 这就要走吗？小鬼们会想你的！ | 這就要走嗎？小鬼們會想你的！ | Leaving already? The ghosts will miss you!
BackTips_yes | 下次再玩 | 下次再玩 | Bye bye
BackTips_no | 再玩会儿 | 再玩一下 | I'll stay
NetError | 网络飘走了，请检查后重试 | 網路飄走了，請檢查後重試 | Your connection floated away. Check it and try again.
copy_succeed | 复制成功 | 複製成功 | Copied
copy_fail | 复制失败 | 複製失敗 | Copying failed
ad_dispenseTip | 运气爆棚！免除本次广告~ | 運氣爆表！這次免看廣告~ | Lucky! No video this time.
ad_failed | 视频迷路了 | 影片迷路了 | The video got lost
ad_countTip | 今日次数已用完，明天再来吧 | 今日次數已用完，明天再來吧 | That's all for today. Come back tomorrow!
# Under a ghost that floats while the native app takes its time.
wait_video | 视频正在飘来 | 影片正在飄來 | Your video is floating in
wait_payment | 付款处理中 | 付款處理中 | Payment in progress
pay_late | 商店还没回话。付过款的，一定会送到！ | 商店還沒回話。付過款的，一定會送到！ | No word from the store yet. If you paid, your goods will come.
NoDiamond_Tips | 钻石不够啦 | 鑽石不夠啦 | Not enough diamonds
`);
