/** What lists call the stats, and what gear says that it adds; the number follows. */
import { allStats } from '../../../src/data/stats/attribute-modifiers';
import { same, texts, type Words } from './words';

/**
 * Rows are found by what stat.GetNameKey() returns, not by the stat's own name. Several stats
 * share a word, such as HP for Attri_1 and Attri_2.
 */
const names = texts(`
Attri_1 | 生命 | 生命 | HP
Attri_2 | 生命加成 | 生命加成 | HP
Attri_3 | 攻击 | 攻擊 | ATK
Attri_4 | 攻击加成 | 攻擊加成 | DMG
Attri_5 | 攻速 | 攻速 | ATK SPD
Attri_6 | 攻速加成 | 攻速加成 | ATK SPD
Attri_7 | 移速 | 移速 | SPD
Attri_8 | 移速加成 | 移速加成 | SPD bonus
Attri_9 | 暴击 | 暴擊 | Crit
Attri_10 | 暴击伤害 | 暴擊傷害 | Crit DMG
Attri_11 | 闪避 | 閃避 | Dodge
Attri_12 | 格挡 | 格擋 | Block
Attri_13 | 治疗 | 治療 | Heal
Attri_14 | 吸血 | 吸血 | Life drain
Attri_15 | 冷却缩减 | 冷卻縮減 | CD cut
Attri_16 | 技能伤害 | 技能傷害 | Skill DMG
Attri_17 | 技能减伤 | 技能減傷 | Skill damage taken
Attri_18 | 增伤 | 增傷 | DMG up
Attri_19 | 反伤 | 反傷 | DMG back
Attri_20 | 受到伤害 | 受到傷害 | DMG taken
Attri_21 | 转身 | 轉身 | Turn SPD
Attri_22 | 转身加成 | 轉身加成 | Turn SPD
`);

/** Where "name +" doesn't say it well. */
const better = texts(`
effect_attackRate_Des | 攻击+ | 攻擊+ | ATK +
effect_attackSpeed_Des | 攻速+ | 攻速+ | ATK speed +
effect_attackSpeedRate_Des | 攻速+ | 攻速+ | ATK speed +
effect_moveSpeed_Des | 移速+ | 移速+ | Speed +
effect_moveSpeedRate_Des | 移速+ | 移速+ | Speed +
effect_maxHpRate_Des | 生命+ | 生命+ | HP +
effect_cure_Des | 每5秒回血+ | 每5秒回血+ | HP every 5 s +
effect_lifeSteal_Des | 吸血+ | 吸血+ | Life drain +
effect_skillDamageAdd_Des | 技能伤害+ | 技能傷害+ | Skill damage +
effect_cdReduceRate_Des | 冷却缩减+ | 冷卻縮減+ | Cooldown cut +
effect_skillDamageReduce_Des | 受到伤害: | 受到傷害: | Damage taken:
`);

/**
 * Chinese takes the plus directly, English after a space: 'ATK' becomes 'ATK +', ready for the
 * number.
 */
const more = ([cn, tw, en]: Words): Words => [`${cn}+`, `${tw}+`, `${en} +`];

/**
 * When a key comes twice in a Map, the later entry wins, so better must stay last to replace the
 * general text. Stats without an effect get no effect_ text from the list, and one whose name key
 * has no row falls back to its own name.
 */
export default new Map([
  ...allStats
    .filter(([, { effect }]) => effect)
    .map(([name, stat]) => [`effect_${name}_Des`, more(names.get(stat.GetNameKey()) ?? same(name))] as const),
  ...names,
  ...better,
]);
