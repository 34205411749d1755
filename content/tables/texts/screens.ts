/**
 * Labels that no code writes. Add a line for every `textKey` of a screen:
 * key | simplified | traditional | English
 */
import { texts } from './words';

/**
 * Holds the words that screens name through a textKey; labels.ts gathers those keys from ui.json
 * and demands a text for each, so a key renamed here must be renamed in the screen as well.
 * Result_won and Result_lost hold paths of pictures instead of words, one per language, because
 * the lettering is part of the image. Reward_heroWaits has a {0} and reads right only once a
 * hero's name is put in. Related keys may live elsewhere: FirstPack_title is here, FirstPack_get
 * in shop.ts. The traditional column often picks another term, such as 儲值 for 充值, so converting
 * characters is not enough.
 */
export default texts(`
Alert_title | 提示 | 提示 | Notice
Alert_confirm | 确定 | 確定 | OK
BuyCoin_title | 免费金币 | 免費金幣 | Free coins
Jump_unknown | 页面id不存在 | 頁面id不存在 | Page not found
Loading_battle | 战斗即将开始 | 戰鬥即將開始 | Battle starting
Lobby_hero | 英雄 | 英雄 | Heroes
Lobby_rebirth | 冒险 | 冒險 | Quest
Lobby_pvp | 竞技场 | 競技場 | Arena
Lobby_ghost | 捉迷藏 | 捉迷藏 | Hide & seek
Lobby_equip | 装备 | 裝備 | Gear
Lobby_entryLocked | 即将开启 | 即將開啟 | Soon
# Rewards and offers.
Reward_title | 恭喜获得 | 恭喜獲得 | You got it!
Reward_heroUnlocked | 新英雄可以激活了！ | 可以獲得新英雄了！ | A new hero can join!
Reward_heroWaits | 去“英雄”看视频激活{0} | 到「英雄」看影片獲得{0} | Watch a video under Heroes to get {0}
Reward_double | 双倍领取 | 雙倍領取 | Double it
Reward_get | 领取 | 領取 | Claim
Reward_continue | 继续 | 繼續 | Continue
NewWeapon_title | 新武器！ | 新武器！ | New weapon!
weapon_last | 终极武器！ | 終極武器！ | The ultimate one!
CompoundUp_title | 武器升级 | 武器升級 | Better weapon
CompoundUp_keep | 不用了 | 不用了 | No, thanks
CompoundUp_up | 升级 | 升級 | Upgrade
VideoBox_title | 视频宝箱 | 影片寶箱 | Video chest
Offline_title | 离线收益 | 離線收益 | Welcome back!
Offline_words | 你不在的时候，小鬼们可没闲着 | 你不在的時候，小鬼們可沒閒著 | The little ghosts kept working
Offline_get | 直接领取 | 直接領取 | Claim
BuyDiamond_title | 免费钻石 | 免費鑽石 | Free diamonds
Buy_free | 免费领取 | 免費領取 | Get it free
Newbie_title | 新手装备 | 新手裝備 | Starter gear
Newbie_words | 每天一箱，连送七天 | 每天一箱，連送七天 | A box a day for seven days
FirstPack_title | 首充礼包 | 首儲禮包 | Welcome pack
FirstPack_words | 连领三天，英雄入队 | 連領三天，英雄入隊 | Three days of gifts and a hero
Discounts_title | 限时特惠 | 限時特惠 | Hot deal
FlyBox_title | 飞来宝箱 | 飛來寶箱 | Flying chest
FlyBox_words | 抓到一只会飞的宝箱！ | 抓到一隻會飛的寶箱！ | You caught a flying chest!
Guide_next | 点一下，继续 | 點一下，繼續 | Tap to continue
# Settings.
Setting_title | 设置 | 設定 | Settings
Setting_exchange | 兑换 | 兌換 | Redeem
Setting_privacy | 隐私政策 | 隱私政策 | Privacy
Setting_service | 联系客服 | 聯絡客服 | Support
Service_copy | 复制 | 複製 | Copy
# Signing in, tasks, the dial.
Sign_title | 七日签到 | 七日簽到 | Check-in
Sign_sign | 签到 | 簽到 | Check in
Sign_hero | 解锁新英雄！ | 解鎖新英雄！ | Unlocks a hero!
Sign_day_1 | 第1天 | 第1天 | Day 1
Sign_day_2 | 第2天 | 第2天 | Day 2
Sign_day_3 | 第3天 | 第3天 | Day 3
Sign_day_4 | 第4天 | 第4天 | Day 4
Sign_day_5 | 第5天 | 第5天 | Day 5
Sign_day_6 | 第6天 | 第6天 | Day 6
Sign_day_7 | 第7天 | 第7天 | Day 7
Task_title | 每日任务 | 每日任務 | Daily tasks
Dial_title | 幸运转盘 | 幸運轉盤 | Lucky wheel
Dial_go | 转！ | 轉！ | Spin!
Dial_free | 免费转 | 免費轉 | Free spin
Dial_reset | 换一批 | 換一批 | New prizes
Dial_jackpot | 奖池 | 獎池 | Prizes
Dial_select | 选奖品 | 選獎品 | Choose
Dial_tier_1 | 一等奖 | 頭獎 | Grand
Dial_tier_2 | 二等奖 | 二獎 | Good
Dial_tier_3 | 三等奖 | 三獎 | Small
# The hero window, shops, suits and skins.
WeaponShop_title | 武器商店 | 武器商店 | Weapons
Role_way | 去获取 | 前往取得 | Find
Role_activate | 激活 | 獲得 | Get
Equip_none | 宝箱和首领那里能找到装备。<br>别的英雄穿着的，要先卸下来。 | 寶箱和首領那裡能找到裝備。<br>別的英雄穿著的，要先卸下來。 | Chests and bosses hold gear.<br>Another hero's gear? Take it off there first.
Rune_none | 打败秘境首领，就能拿到符文 | 打敗秘境首領，就能拿到符文 | Realm bosses drop runes. Go and get some!
Equip_sale | 出售 | 出售 | Sell
Rune_levels | 等级奖励 | 等級獎勵 | Rewards
Sale_title | 批量出售 | 批次出售 | Bulk sale
EquipDes_use | 装备 | 裝備 | Equip
EquipDes_off | 卸下 | 卸下 | Unequip
# In battles.
Battle_choose | 升级！选一个技能 | 升級！選一個技能 | Level up! Pick a skill
Battle_start | 开战！ | 開戰！ | Fight!
Battle_rankStart | 晋级赛！ | 晉級賽！ | Rank-up battle!
SelectSkill_title | 选一个技能 | 選一個技能 | Choose a skill
SelectSkill_recommended | 推荐 | 推薦 | Best pick
SelectSkill_all | 三个全都要！ | 三個全都要！ | Or take all three!
SelectSkill_free | 免费解锁 | 免費解鎖 | Free!
SelectSkill_ticket | 用卡解锁 | 用卡解鎖 | Use a card
SelectSkill_ad | 全部解锁 | 全部解鎖 | Unlock all
AdSelectSkill_title | 战前补给 | 戰前補給 | Battle supplies
AdSelectSkill_words | 带一样上路吧！ | 帶一樣上路吧！ | Take one along!
AdSelectSkill_heal | 回满生命 | 回滿生命 | Full health
AdSelectSkill_take | 拿走 | 拿走 | Take
AdvanceSkill_title | 技能进阶 | 技能進階 | Skill up
Revive_revive | 复活 | 復活 | Revive
Revive_giveUp | 放弃 | 放棄 | Give up
BossRevive_words | 倒计时结束后免费复活 | 倒數結束後免費復活 | Free when the clock runs out
GhostKingAddTime_words | 看个视频，多抓一会儿 | 看個影片，多抓一會兒 | Watch a video, hunt a little longer
GhostMiniRevive_words | 看个视频，悄悄溜回去 | 看個影片，悄悄溜回去 | Watch a video, sneak back in
BattleModel_title | 选择战场 | 選擇戰場 | Choose a battle
BattleModel_dan | 段位越高，战场越多 | 段位越高，戰場越多 | Higher ranks unlock more arenas
BattleModel_allOpen | 战场全开，越难宝物越多 | 戰場全開，越難寶物越多 | All open! More danger, more loot
BattleModel_career | 换个英雄 | 換個英雄 | Change hero
BossResult_title | 伤害排行 | 傷害排行 | Damage ranking
BossResult_reward | 奖励 | 獎勵 | Rewards
Ghost_back | 回到自己 | 回到自己 | Back to me
GhostRandom_title | 你会是谁？ | 你會是誰？ | Who will you be?
GhostRandom_enter | 进入 | 進入 | Enter
BattleADBox_title | 战场宝箱 | 戰場寶箱 | Power chest
BattleADBox_words | 打开它，马上变强！ | 打開它，馬上變強！ | Open it to grow stronger!
BattleADBox_open | 打开 | 打開 | Open
WeaponSkin_title | 武器皮肤 | 武器皮膚 | Weapon skins
WeaponSkin_define | 不打扮，也很能打 | 不打扮，也很能打 | No costume, still a star
WeaponSkin_using | 使用中 | 使用中 | In use
WeaponSkin_unlock | 解锁 | 解鎖 | Unlock
NewWeaponSkin_title | 新皮肤！ | 新皮膚！ | New skin!
WeaponSkinTrial_title | 免费试用 | 免費試用 | Free trial
WeaponSkinTrial_try | 试用 | 試用 | Try it
EquipSuit_title | 套装图鉴 | 套裝圖鑑 | Sets
EquipSuit_unlock | 激活 | 啟用 | Activate
EquipSuit_way | 哪里有？ | 哪裡有？ | Where?
Shop_title | 百宝商店 | 百寶商店 | Treasure shop
Shop_gear | 今日装备 | 今日裝備 | Today's gear
Shop_refresh | 换一批 | 換一批 | Refresh
Shop_chests | 宝箱 | 寶箱 | Chests
Shop_free | 每日免费 | 每日免費 | Free every day
Shop_take | 免费 | 免費 | Free
Shop_sold | 已售出 | 已售出 | Sold
Shop_ten | 十连开 | 十連抽 | Ten at once
IAPShop_title | 充值 | 儲值 | Diamond shop
IAPShop_packs | 每日礼包 | 每日禮包 | Daily packs
IAPShop_gems | 钻石 | 鑽石 | Diamonds
# Results of a fight.
Result_won | Texture/Word/won_cn.png | Texture/Word/won_tw.png | Texture/Word/won_en.png
Result_lost | Texture/Word/lost_cn.png | Texture/Word/lost_tw.png | Texture/Word/lost_en.png
Result_mvp | 全场最佳 | 全場最佳 | MVP
BattleResultRebirth_rule | 最后站着的才算赢 | 最後站著的才算贏 | The last one standing wins
BattleRslt_double | 双倍 | 雙倍 | Double
BattleRank_title | 战斗排行 | 戰鬥排行 | Battle ranking
BattleRank_loot | 战利品 | 戰利品 | Loot
DanChange_title | 晋级成功！ | 晉級成功！ | Rank up!
Plunder_words | 打败的对手都留下了东西 | 打敗的對手都留下了東西 | Dropped by those you beat
# Roads of rewards.
Reward_all | 全部领取 | 全部領取 | Claim all
Dan_title | 鬼生之路 | 鬼生之路 | Road to life
LevelReward_title | 升级有礼 | 升級有禮 | Level gifts
LevelReward_free | 免费 | 免費 | Free
LevelReward_video | 看视频 | 看影片 | With a video
LevelReward_all | 全领 | 全領 | All
# Bosses, rankings and help.
MiJing_gifts | 可能获得 | 可能獲得 | Possible rewards
BossTicket_title | 首领门票 | 首領門票 | Boss ticket
BossChallenge_title | 首领挑战 | 首領挑戰 | Boss challenge
BossChallenge_words | 打得越狠，排得越高，宝箱越大 | 打得越狠，排得越高，寶箱越大 | Hit harder, rank higher, win more
Rank_title | 排行榜 | 排行榜 | Ranking
Strengthen_title | 强化 | 強化 | Upgrade
SupportBox_title | 补给宝箱 | 補給寶箱 | Supply chest
SupportBox_words | 朋友送来的补给，收下吧！ | 朋友送來的補給，收下吧！ | A gift from friends. Take it!
`);
