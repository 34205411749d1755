/**
 * Labels that no code writes. Add a line for every `textKey` of a screen:
 * key | simplified | traditional | English
 */
import { texts } from './words';

export default texts(`
Alert_confirm | 确定 | 確定 | OK
BuyCoin_title | 免费金币 | 免費金幣 | Free coins
Jump_soon | 该功能即将开放 | 該功能即將開放 | Coming soon
Loading_battle | 战斗即将开始 | 戰鬥即將開始 | Battle ahead
Lobby_hero | 英雄 | 英雄 | Heroes
Lobby_rebirth | 冒险 | 冒險 | Adventure
Lobby_equip | 装备 | 裝備 | Gear
Lobby_entryLocked | 即将开启 | 即將開啟 | Soon
`);
