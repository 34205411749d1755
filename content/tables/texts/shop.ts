/** Tasks, shops, dial, rewards. */
import { texts } from './words';

/**
 * Words the tasks, shops, lucky dial and level rewards. Task names carry their goals as plain
 * digits, not as {0}: if task_5 should ask for 15 rivals, all three languages need the edit, since
 * nothing here follows the task's data. FirstPack_tip_1 spells out the hero Nameless, whose name
 * is role_107_Name in heroes.ts, so a new name has to be entered in both files. In the dial_set
 * rows each piece has its own span to colour the values apart from the brackets; 3 and 8 read "on
 * the wheel (3/8)". Keep {0} and {1} inside their spans when translating.
 */
export default texts(`
# Tasks.
task_active | 活跃值 | 活躍值 | Activity
task_btn_getReward | 领取 | 領取 | Claim
task_btn_getAgain | 再领一次 | 再領一次 | Again
task_btn_refresh | 换一个 | 換一個 | Swap
task_btn_received | 已领取 | 已領取 | Done
task_btn_toBeGet | 未完成 | 未完成 | To do
task_tips | 新任务倒计时 | 新任務倒數 | New task in
task_1_Name | 合成1把新武器 | 合成1把新武器 | Merge a new weapon
task_2_Name | 登录游戏 | 登入遊戲 | Log in today
task_3_Name | 赢得1场战斗 | 贏得1場戰鬥 | Win a battle
task_4_Name | 使用10次技能 | 使用10次技能 | Use 10 skills
task_5_Name | 击败10个对手 | 擊敗10個對手 | Beat 10 rivals
task_6_Name | 单局击败5个对手 | 單局擊敗5個對手 | Beat 5 rivals in one battle
task_7_Name | 合成20次武器 | 合成20次武器 | Merge 20 times
task_8_Name | 获得1件史诗装备 | 獲得1件史詩裝備 | Find an epic piece
task_9_Name | 活跃值达到120 | 活躍值達到120 | Reach 120 activity
task_10_Name | 活跃值达到210 | 活躍值達到210 | Reach 210 activity
task_11_Name | 活跃值达到300 | 活躍值達到300 | Reach 300 activity
task_12_Name | 击败20个鬼战士 | 擊敗20個鬼戰士 | Beat 20 warriors
task_13_Name | 击败20个鬼射手 | 擊敗20個鬼射手 | Beat 20 archers
task_14_Name | 击败20个鬼法师 | 擊敗20個鬼法師 | Beat 20 wizards
task_15_Name | 单局击败3个鬼战士 | 單局擊敗3個鬼戰士 | Beat 3 warriors in one battle
task_16_Name | 单局击败3个鬼射手 | 單局擊敗3個鬼射手 | Beat 3 archers in one battle
task_17_Name | 单局击败3个鬼法师 | 單局擊敗3個鬼法師 | Beat 3 wizards in one battle
task_18_Name | 使用30次技能 | 使用30次技能 | Use 30 skills
task_19_Name | 用鬼战士击败20个对手 | 用鬼戰士擊敗20個對手 | Beat 20 rivals as a warrior
task_20_Name | 用鬼射手击败20个对手 | 用鬼射手擊敗20個對手 | Beat 20 rivals as an archer
task_21_Name | 用鬼法师击败20个对手 | 用鬼法師擊敗20個對手 | Beat 20 rivals as a wizard
task_22_Name | 用鬼战士单局击败5个 | 用鬼戰士單局擊敗5個 | Beat 5 in one go as a warrior
task_23_Name | 用鬼射手单局击败5个 | 用鬼射手單局擊敗5個 | Beat 5 in one go as an archer
task_24_Name | 用鬼法师单局击败5个 | 用鬼法師單局擊敗5個 | Beat 5 in one go as a wizard
# Shops and passes.
PlayerExp_unlock | 已开通 | 已開通 | Pass is active
PlayerExp_day | 剩余{0}天 | 剩餘{0}天 | Days left: {0}
PlayerExp_forever | 月卡<br> | 月卡<br> | Monthly<br>
PlayerExp_week | 周卡<br> | 週卡<br> | Weekly<br>
PlayerExp_daily | 每天送 | 每天送 | Daily
ShopPack_free_name | 每日小礼 | 每日小禮 | Daily gift
lumfa_tw_zplb_name | 转盘礼包 | 轉盤禮包 | Wheel pack
lumfa_tw_bglb_name | 首领礼包 | 首領禮包 | Boss pack
recharge_time | 每日限购1次 | 每日限購1次 | Once a day
FirstPack_get | 领取 | 領取 | Claim
FirstPack_getted | 明天再来 | 明天再來 | Tomorrow
FirstPack_day_1 | 第1天 | 第1天 | Day 1
FirstPack_day_2 | 第2天 | 第2天 | Day 2
FirstPack_day_3 | 第3天 | 第3天 | Day 3
FirstPack_tip_1 | 剑客无名立刻加入！ | 劍客無名立刻加入！ | Nameless joins at once!
FirstPack_tip_2 | 总算有像样的帽子和裤子 | 總算有像樣的帽子和褲子 | A proper hat and pants
FirstPack_tip_3 | 集齐第一套装备！ | 集齊第一套裝備！ | Completes your first set!
# The lucky dial.
Dial_residue | 剩余:{0} | 剩餘:{0} | Remaining: {0}
dial_dialNull | 这份奖励已经拿过啦 | 這份獎勵已經拿過啦 | You already have this one
dial_setFull | <span style='color:#ffffff'>转盘上(</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span> | <span style='color:#ffffff'>轉盤上(</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span> | <span style='color:#ffffff'>on the wheel (</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span>
dial_setUnFull | <span style='color:#ffffff'>转盘上(</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span> | <span style='color:#ffffff'>轉盤上(</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span> | <span style='color:#ffffff'>on the wheel (</span><span style='color:#42ff00'>{0}</span><span style='color:#ffffff'>/</span><span style='color:#42ff00'>{1}</span><span style='color:#ffffff'>)</span>
dial_CurSelFull | 这一档已经选满了 | 這一檔已經選滿了 | This tier is full
dial_unSelectAll | 还有奖励没选哦 | 還有獎勵沒選哦 | Choose all prizes first
# Rewards for levels and dans.
level_reward_tips | 升级有礼，升段也有礼：点左上角的徽章！ | 升級有禮，升段也有禮：點左上角的徽章！ | Levels bring gifts. Ranks do, too: tap the badge!
LevelRewardItem_unlockHero | 解锁英雄 | 解鎖英雄 | Unlock
LevelRewardItem_getHero | 激活英雄 | 獲得英雄 | Get
dan_reward_tips | 在竞技场获胜，走完鬼生之路 | 在競技場獲勝，走完鬼生之路 | Win arena battles to climb higher
`);
