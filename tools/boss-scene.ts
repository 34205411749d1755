/*
 * Sets up a boss scene in a running battle: places the other fighters in a circle, then either
 * deals a deadly blow or casts the chosen move.
 */
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { DamageInfo } from '../src/battle/rules/skill/damage-info';
import { DamageType } from '../src/data/config/skill-codes';
import { SkillInfo } from '../src/data/stats/skill-info';

/**
 * Lets a boss fall now (`falls`), or do one of his moves (1 to 4). Everybody stands around him, the player in front.
 */
export function direct(
  { bossInfo, playerInfo, damageComponent, entityComponent }: BattleData,
  scene: string,
): void {
  const boss = bossInfo!;
  const { x, y, z } = boss.moveComponent.pos;
  const others = entityComponent.players.filter((fighter) => fighter !== boss);
  others.forEach(({ moveComponent }, i) => {
    const angle = (i * Math.PI * 2) / others.length;
    // With four others, the angles are 0, 90, 180 and 270 degrees; the first stands at z - 4.2.
    moveComponent.pos = { x: x + 4.2 * Math.sin(angle), y, z: z - 4.2 * Math.cos(angle) };
    moveComponent.commit();
  });
  if (scene === 'falls') {
    // Damage is negative: 500 health left makes -500.
    damageComponent.AddDamage(
      new DamageInfo(playerInfo, boss, new SkillInfo('1'), -boss.currentAttribute.hp, DamageType.DAMAGE),
    );
    damageComponent.ShowDamage();
    return;
  }
  const slot = Number(scene);
  const skill = boss.skillComponent.getSkillByIndex(slot);
  // Without its tree, the boss won't choose moves of its own.
  boss.behaviorTree = null;
  if (skill) boss.Cast(boss.weaponComponent.slot[slot - 1]!, skill);
}
