/** Battles, the road of rebirth, hide and seek. */
import { texts } from './words';

/**
 * Each row is a key, then simplified Chinese, traditional Chinese and English. A placeholder such
 * as {0} has to stand in all three. Taiwan has words of its own (影片 for 视频, 抽籤 for 摇签), so
 * converting the characters is not enough. The 30 seconds of `GhostKingAddTime` are written out
 * and follow no value. "{0}s only" makes its plural with a bare s, so it suits only names that
 * allow that. `CareerChallenge` counts warrior, archer, wizard, while suits are numbered sword,
 * wand, bow. The &nbsp; keeps "Lv" and its number on one line.
 */
export default texts(`
# In the fight.
canvas_killNum | 击杀:{0} | 擊殺:{0} | Kills: {0}
canvas_residue | 剩余:{0} | 剩餘:{0} | Remaining: {0}
BattleKillMsg | {0} 把 {1} 吓晕了 | {0} 把 {1} 嚇暈了 | {0} spooked {1}
areaKill | {0} 被毒圈吞掉了 | {0} 被毒圈吞掉了 | The circle ate {0}
# Follows the skill's name at once; a longer name keeps the first line for itself.
SkillChoose_lv |  {0}级 |  {0}級 |  Lv&nbsp;{0}
SkillChoose.adHp | 立即回满生命，战斗结束后补看视频 | 立即補滿生命，戰鬥結束後補看影片 | Full HP now, video after the fight
SkillChoose.adDamage | 立即获得双倍伤害，战斗结束后补看视频 | 立即獲得雙倍傷害，戰鬥結束後補看影片 | Double damage now, video after the fight
SkillChoose.adTime | 立即增加时间，战斗结束后补看视频 | 立即增加時間，戰鬥結束後補看影片 | More time now, video after the fight
SkillUIItem_lvUnlock | 战斗中升到{0}级解锁 | 戰鬥中升到{0}級解鎖 | Unlocks at battle level {0}
# Hide and seek has no levels.
SkillUIItem_lvUnlock_ghost | 这局没选它，下局再用吧 | 這局沒選它，下局再用吧 | Not picked this time
SkillUIItem_stagger | 动不了！ | 動不了！ | Can't move!
SkillUIItem_FightOpen | 抓鬼开始后才能用哦 | 抓鬼開始後才能用哦 | Wait until the hunt begins
IOChallenge_Skillselect | 选一个好技能，笑到最后！ | 選一個好技能，笑到最後！ | Pick a good one and be the last ghost standing!
BOSSChallenge_Skillselect | 首领皮很厚，挑个够狠的！ | 首領皮很厚，挑個夠狠的！ | Bosses have thick skin. Bring something strong!
GhostMini_Skillselect | 藏得好，不如跑得快 | 藏得好，不如跑得快 | Hiding is good. Running is better.
GhostKing_Skillselect | 桌子会喘气？抓它！ | 桌子會喘氣？抓它！ | A table that breathes? Grab it!
Revive_fail | 你被打败了 | 你被打敗了 | You were defeated
Revive_reviveFast | 鬼生很长，再来一次！ | 鬼生很長，再來一次！ | Ghosts always get another go!
Revive_enemyKillyou | {0} 打败了你 | {0} 打敗了你 | {0} beat you
Revive_areaKillyou | 你在毒圈里待太久了 | 你在毒圈裡待太久了 | You left the safe circle
revive_diaTip | 钻石不够啦 | 鑽石不夠啦 | Not enough diamonds
BossRevive_fail | 你被首领拍扁了 | 你被首領拍扁了 | The boss squashed you
GhostKingAddTime_ad | 再抓30秒 | 再抓30秒 | +30 sec
GhostKingAddTime_tips | 时间到！还有小鬼在偷笑 | 時間到！還有小鬼在偷笑 | Time's up! Who giggled?
GhostKingAddTime_skillName | 延长30秒 | 延長30秒 | 30 more seconds
GhostMiniRevive_ad | 复活 | 復活 | Revive
GhostMiniRevive_tips | 被发现了！要溜回去吗？ | 被發現了！要溜回去嗎？ | Found! Sneak back in?
GhostMiniRevive_skillName | 复活并隐身逃跑 | 復活並隱身逃跑 | Come back unseen
BOSS_Box_CD | 宝箱{0}秒后刷新 | 寶箱{0}秒後出現 | Chests in {0}s
BossUI_Title | 排行榜 | 排行榜 | Ranking
KillBoss | 击败首领 | 擊敗首領 | Kill Boss
Challenge_NoReward | 没抢到东西。砸开宝箱，活到最后才带得走！ | 沒搶到東西。砸開寶箱，活到最後才帶得走！ | No loot. Smash chests, and stay alive to keep it!
BattleResultReward_getDan | 重生进程达到{0}领取 | 重生進程達到{0}領取 | Reach {0} to claim
BattleResultRebirth_continue | 继续试炼 | 繼續試煉 | Continue
BattleResultRebirth_toLobby | 回主界面 | 回主畫面 | Home
BattleResultRebirth_again | 重新试炼 | 重新試煉 | Try again
BattleResultRebirth_addFighting | 提升战力 | 提升戰力 | Power up
# Choosing a battle.
BattleModelBattle | 竞技场 | 競技場 | Arena
BattleModelCareerBattle | 职业专场 | 職業專場 | By class
BattleModel_count | {0}人 | {0}人 | {0} players
BattleModel_unlockTips | 段位达到{0}解锁 | 段位達到{0}解鎖 | Unlocks at {0}
BattleCareerModel_unlockTips | 只有{0}可以参加 | 只有{0}可以參加 | {0}s only
IOChallengeConfig_1_Name | 普通 | 普通 | Normal
IOChallengeConfig_2_Name | 困难 | 困難 | Hard
IOChallengeConfig_3_Name | 噩梦 | 噩夢 | Nightmare
IOChallenge_2_UnlockDesc | 未解锁 | 未解鎖 | Locked
IOChallenge_3_UnlockDesc | 未解锁 | 未解鎖 | Locked
CareerChallenge_1_UnlockDesc | 仅限鬼战士 | 僅限鬼戰士 | Warriors only
CareerChallenge_2_UnlockDesc | 仅限鬼射手 | 僅限鬼射手 | Archers only
CareerChallenge_3_UnlockDesc | 仅限鬼法师 | 僅限鬼法師 | Wizards only
WeaponSkinTrail_weaponAttr | 试用加成 | 試用加成 | Trial bonus
WeaponSkinTrail_fragmentTip | 看视频试用，还送1个碎片 | 看影片試用，還送1個碎片 | Watch a video to try it and keep one shard
# The road of rebirth.
Rebirth_shiLian | 试炼 | 試煉 | Trial
Rebirth_MiJingName | 秘境 | 秘境 | Realm
Rebirth_freeCount | 免费{0}次 | 免費{0}次 | Free: {0}
RebirthChallenge_unlock | 先通过前面的关卡吧 | 先通過前面的關卡吧 | Beat the earlier levels first
Rebirth_lockMijin | 秘境还没开门，继续往前闯 | 秘境還沒開門，繼續往前闖 | This realm is still asleep. Keep going!
Rebirth_zhuagui | 开始捉迷藏 | 開始捉迷藏 | Start
Rebirth_nameTitle | 姓名 | 姓名 | Name
Rebirth_docsTitle | 档案 | 檔案 | File
Rebirth_targetTitle | 目标 | 目標 | Goal
Rebirth_tipsTitle | 提示 | 提示 | Hint
MiJing_target | 秘境首领 | 秘境首領 | Realm boss
MiJing_maxRank | 最低排名：{0} | 最低排名：{0} | Lowest rank: {0}
MiJing_challenge | 挑战 | 挑戰 | Fight
MiJing_sweeping | 扫荡 | 掃蕩 | Quick win
lobby_freeTick | 免费次数：{0} | 免費次數：{0} | Times: {0}
lobby_tick | 门票：{0} | 門票：{0} | Tickets: {0}
BossTicket_desc | 挑战首领，赢取特别奖励 | 挑戰首領，贏取特別獎勵 | Fight a boss for special rewards
# Hide and seek.
GhostPrePareHid | 快躲好！ | 快躲好！ | Hide, quick!
GhostPrePareUnlock | 鬼王即将出棺 | 鬼王即將出棺 | The king is waking up
GhostUITimeTip | 剩余时间 | 剩餘時間 | Time left
GhostDouble | {0}的分身 | {0}的分身 | {0}'s double
# Below the pictures that tell what happens.
GhostTip_image_duoqilai | 变成家具藏起来！ | 變成家具藏起來！ | Hide as furniture!
GhostTip_image_tips_gwdc | 鬼王出来了！ | 鬼王出來了！ | The Ghost King is out!
GhostTip_image_tips_jibais | 抓住所有小鬼！ | 抓住所有小鬼！ | Catch them all!
GhostTip_image_end | 捉迷藏结束 | 捉迷藏結束 | The hunt is over
GhostTip_image_midijiexiao | 谜底揭晓 | 謎底揭曉 | Who hid where?
GhostTip_image_meiyouxiaogui | 这里没鬼，去别处 | 這裡沒鬼，去別處 | Nobody here. Move on
GhostTip_image_tips_sizhou | 附近有小鬼 | 附近有小鬼 | A ghost is around
GhostTip_image_tips_xgjiuzai | 小鬼很近了 | 小鬼很近了 | A ghost is close
GhostTip_image_tips_xgjzyq | 就在你身边！ | 就在你身邊！ | Right beside you!
GhostTip_image_guiwangkaojin | 鬼王靠近了 | 鬼王靠近了 | The king is coming
GhostTip_image_guiwangzaifujn | 鬼王就在附近 | 鬼王就在附近 | The king is close
GhostTip_image_weixian | 鬼王就在身边！ | 鬼王就在身邊！ | He's right here!
# Who hides is seen, or all are marked.
GhostAlarm_seen | 被发现了，快跑！ | 被發現了，快跑！ | Spotted! Run!
GhostAlarm_moved | 家具不会走路！快跑！ | 家具不會走路！快跑！ | Chairs don't walk! Run!
GhostAlarm_stunned | 吓呆了！能动就快跑！ | 嚇呆了！能動就快跑！ | Scared stiff! Run when you can!
GhostAlarm_marked | 都被鬼眼标记了，躲远点！ | 都被鬼眼標記了，躲遠點！ | All marked! Keep away from him!
GhostAlarm_eyes | 鬼眼标出了小鬼，快抓！ | 鬼眼標出了小鬼，快抓！ | The eyes show them. Get them!
GhostResult_btnWin | 继续 | 繼續 | Continue
GhostResult_btnLose | 回地图 | 回地圖 | To the map
Duomaomao_select | 摇签 | 抽籤 | Draw
Duomaomao_again | 再摇一次 | 再抽一次 | Draw again
ad_GhostTime | 换一边 | 換一邊 | Swap sides
GhostTime | 剩余{0}/{1}次 | 剩餘{0}/{1}次 | {0}/{1} left
GhostRandom.King | 你是鬼王，去抓小鬼！ | 你是鬼王，去抓小鬼！ | You're the Ghost King. Find them!
GhostRandom.Mini | 你是小鬼，快躲起来！ | 你是小鬼，快躲起來！ | You're a little ghost. Hide!
`);
