/** Hero window: heroes, equipment, runes, suits, weapon skins. */
import { texts } from './words';

/**
 * Gives the hero window its words; {0} marks the place of a value, so role_lv_unLock with 5 reads
 * "Unlocks at level 5", and a row needs the same marks in all three languages. Some keys mislead.
 * rune_quality_1 to rune_quality_6 name kinds of runes, in the order of FuWenType_1 to
 * FuWenType_6, so the two groups must change together. EquipSuit_tab0 is Grade I, counted from 0,
 * while EquipType starts at 1. The quality_under rows climb from Common to Epic, with Epic above
 * Legend; each keeps one colour across the languages, and Common, being the lowest, has no "and
 * below".
 */
export default texts(`
# Hero window.
toggle_role | 英雄 | 英雄 | Heroes
toggle_equip | 装备 | 裝備 | Gear
toggle_rune | 符文 | 符文 | Runes
equipDes_power | 战斗力 | 戰鬥力 | Power
roleInfo_locked | 未解锁 | 未解鎖 | Locked
roleInfoItem_get | 可激活 | 可獲得 | Get
roleInfoItem_used | 使用中 | 使用中 | Using
roleInfoItem_owned | 已拥有 | 已擁有 | Owned
RoleInfo_attr | 自带属性 | 自帶屬性 | Own stats
role_lv_unLock | 等级达到{0}级解锁 | 等級達到{0}級解鎖 | Unlocks at level {0}
role_sgin_unLock | 签到{0}天解锁 | 簽到{0}天解鎖 | Unlocks on check-in day {0}
hero_lockedTip | 先解锁英雄 | 先解鎖英雄 | Unlock the hero first
EquipType_1 | 武器 | 武器 | Weapon
EquipType_2 | 鞋子 | 鞋子 | Shoes
EquipType_3 | 戒指 | 戒指 | Ring
EquipType_4 | 帽子 | 帽子 | Hat
EquipType_5 | 衣服 | 衣服 | Coat
EquipType_6 | 裤子 | 褲子 | Pants
FuWenType_1 | 攻击 | 攻擊 | ATK
FuWenType_2 | 暴击 | 暴擊 | Crit
FuWenType_3 | 技能 | 技能 | Skill
FuWenType_4 | 吸血 | 吸血 | Life drain
FuWenType_5 | 治疗 | 治療 | Heal
FuWenType_6 | 生命 | 生命 | HP
equipItem_uesd | 已装备 | 已裝備 | In use
Equip_equipSuitPre | 全部集齐 | 全部集齊 | Complete
rune_unlock_tips | {0}级解锁 | {0}級解鎖 | Level {0}
rune_full_tips | 没有空的符文位 | 沒有空的符文位 | No free rune slot
# Bulk sale.
equipSell_breakDown | 勾选要卖掉的装备 | 勾選要賣掉的裝備 | Select the gear to sell
runeSell_breakDown | 勾选要卖掉的符文 | 勾選要賣掉的符文 | Select the runes to sell
sale_unSelectTip | 请先勾选物品! | 請先勾選物品！ | Select something first!
sale_empty | 没有可以出售的东西 | 沒有可以出售的東西 | Nothing to sell here
sale_selectQuality | 选择品质 | 選擇品質 | Any quality
sale_selectLevel | 选择等级 | 選擇等級 | Any level
rune_sale_selectQuality | 选择类型 | 選擇類型 | Any kind
rune_sale_selectLevel | 选择等级 | 選擇等級 | Any level
quality_underCommon | <span style='color:#5b98a9'>普通</span> | <span style='color:#5b98a9'>普通</span> | <span style='color:#5b98a9'>Common</span>
quality_underSenior | <span style='color:#15d100'>高级及以下</span> | <span style='color:#15d100'>高級及以下</span> | <span style='color:#15d100'>Up to Fine</span>
quality_underRare | <span style='color:#0070c3'>稀有及以下</span> | <span style='color:#0070c3'>稀有及以下</span> | <span style='color:#0070c3'>Up to Rare</span>
quality_underLegend | <span style='color:#9b00d0'>传说及以下</span> | <span style='color:#9b00d0'>傳說及以下</span> | <span style='color:#9b00d0'>Up to Legend</span>
quality_underEpic | <span style='color:#d33700'>史诗及以下</span> | <span style='color:#d33700'>史詩及以下</span> | <span style='color:#d33700'>Up to Epic</span>
rune_quality_1 | 攻击符文 | 攻擊符文 | ATK runes
rune_quality_2 | 暴击符文 | 暴擊符文 | Crit runes
rune_quality_3 | 技能符文 | 技能符文 | Skill runes
rune_quality_4 | 吸血符文 | 吸血符文 | Life drain runes
rune_quality_5 | 治疗符文 | 治療符文 | Heal runes
rune_quality_6 | 生命符文 | 生命符文 | HP runes
level_underContext | {0}级及以下 | {0}級及以下 | Up to Lv {0}
rune_level_underContext | {0}级及以下 | {0}級及以下 | Up to Lv {0}
# Suits.
EquipSuit_Attr | 套装属性 | 套裝屬性 | Set bonus
EquipSuit_tab0 | 一阶 | 一階 | Grade I
EquipSuit_tab1 | 二阶 | 二階 | Grade II
EquipSuit_tab2 | 三阶 | 三階 | Grade III
EquipSuit_tab3 | 四阶 | 四階 | Grade IV
EquipSuit_TotalAttr | 总加成 | 總加成 | Total
suit_WayDesc | 宝箱和首领会掉落，旧装备去商店的今日装备找 | 寶箱和首領會掉落，舊裝備去商店的今日裝備找 | Try chests and bosses, or the shop for old ones
# Weapon skins.
weaponSkin_default | 原本的样子 | 原本的樣子 | Original look
WeaponSkin_weaponTip | 要先装备{0}哦 | 要先裝備{0}哦 | Equip a {0} first
weaponSkin_WayDesc | 去转盘碰碰运气 | 去轉盤碰碰運氣 | Try your luck at the wheel
`);
