/** Lobby, merge board, weapon shop, settings. */
import { texts } from './words';

/**
 * Supplies the lobby, the merge board, the weapon shop and the settings with words. Lobby_chapter
 * takes three values in a fixed order, the chapter and then the progress: 3, 2 and 10 read
 * "Chapter 3: 2/10", so a translation may move the marks but must not renumber them. The prefix of
 * a key does not tell its file: Lobby_sign is here, Lobby_hero is in screens.ts. Look in both
 * before adding one, because index.ts throws a Fault when a key turns up in two files. Where a
 * label has to wrap, as in weaponShopItem_mergeLvLimit, each language sets its own <br>.
 */
export default texts(`
# Lobby and merge board.
freeCoin | 免费金币 | 免費金幣 | Free coins
getCoinRate | {0}/秒 | {0}/秒 | {0}/s
comp_lockedTip | {0}级武器 | {0}級武器 | Weapon Lv {0}
comp_weaponLocked | 先合成更高级的武器吧 | 先合成更高級的武器吧 | Merge a better weapon first
comp_slotLocked | 先打开前一个格子 | 先打開前一個格子 | Unlock the slot before it first
comp_lastWeapon | 没有比它更强的了，带它去冒险吧！ | 沒有比它更強的了，帶它去冒險吧！ | Nothing beats it. Take it on a quest!
comp_slotFull | 位置已满 | 位置已滿 | No room on the board
WeapCompoundDelTips | 拖到这里卖掉 | 拖到這裡賣掉 | Drop it here to sell
comp_doubleGet | 看视频直接拿{0}级武器 | 看影片直接拿{0}級武器 | Watch a video for a level {0} weapon
ad_getRightNow | 看视频马上拿{0}级武器 | 看影片馬上拿{0}級武器 | Watch a video for a level {0} weapon
Function_unlock_1 | 玩{0}局捉迷藏解锁转盘 | 玩{0}局捉迷藏解鎖轉盤 | Play {0} hide-and-seek games to unlock the wheel
Function_unlock_2 | 打{0}场竞技赛解锁任务 | 打{0}場競技賽解鎖任務 | Play {0} arena battle to unlock tasks
Function_unlock_battle | 玩家{0}级解锁 | 玩家{0}級解鎖 | Unlocks at player level {0}
sign_tips_today | 今天签到，解锁英雄！ | 今天簽到，解鎖英雄！ | Unlock a hero today!
sign_tips_tomorrow | 明天签到，解锁英雄！ | 明天簽到，解鎖英雄！ | Unlock a hero tomorrow!
Lobby_sign | 签到 | 簽到 | Check in
Lobby_newbie | 新手礼 | 新手禮 | Gift
Lobby_suit | 套装 | 套裝 | Sets
Lobby_skin | 皮肤 | 皮膚 | Skins
Lobby_shop | 商店 | 商店 | Shop
Lobby_dial | 转盘 | 轉盤 | Wheel
Lobby_task | 任务 | 任務 | Tasks
Lobby_charge | 充值 | 儲值 | Diamonds
Lobby_firstPack | 首充 | 首儲 | Welcome
Lobby_chapter | 第{0}章 {1}/{2} | 第{0}章 {1}/{2} | Chapter {0}: {1}/{2}
# Weapon shop.
weaponShop_figthTxt | 战力：{0} | 戰力：{0} | Power: {0}
weaponShopItem_mergeLvLimit | 合成等级<br>达到{0}级 | 合成等級<br>達到{0}級 | Level {0}<br> is required
weaponShopItem_locked | 未解锁 | 未解鎖 | Locked
weaponShop_buySuccess | 购买成功 | 購買成功 | Purchase complete
# Settings.
setting_music | 音乐 | 音樂 | Music
setting_sound | 音效 | 音效 | Sound
Setting_shake | 震动 | 震動 | Vibration
Setting_InputTips | 输入兑换码 | 輸入兌換碼 | Enter a code
redem_inputTip | 请先输入兑换码 | 請先輸入兌換碼 | Please enter the redemption serial number
redem_errorTip | 兑换码不对哦 | 兌換碼不對哦 | Please enter a valid redemption serial number
redem_invalidTip | 这个兑换码已经用过了 | 這個兌換碼已經用過了 | You've used this code already
Service_emailDes | 客服邮箱 | 客服信箱 | Service email
`);
