/*
 * Helpers for tests that start a battle and deal blows in it. Damage is handed to the damage
 * component of the source's battle, and takes effect in a second step.
 */
import { ConfigData } from '../../../data/config/config-data';
import { DamageType } from '../../../data/config/skill-codes';
import { SkillInfo } from '../../../data/stats/skill-info';
import { BattleType } from '../entity/kinds';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import { begin } from '../simulation/begin';
import { DamageInfo } from '../skill/damage-info';
import type { BattleData } from './battle-data';

/** For tests: a battle whose fight has just begun, the player first among its fighters. */
export function fightWith(type = BattleType.PvP): { battleData: BattleData; fighters: BattleEntity[] } {
  // The tables must be loaded before, since the first boss is taken from them without a check.
  const boss = ConfigData.bossMapConfigs.getByIndex(0)!.ID;
  const battleData = begin({ type, dan: 6, hero: 101, worn: [10001], player: 'passive', seed: 1, boss });
  return { battleData, fighters: battleData.entityComponent.players };
}

export function hit(source: Target, target: Target, value: number, type = DamageType.DAMAGE): void {
  const { damageComponent } = source.battleData;
  // This only adds the damage; kill calls ShowDamage to carry it out. Negative values take health
  // away.
  damageComponent.AddDamage(new DamageInfo(source, target, new SkillInfo('1'), value, type));
}

/** As many deadly blows as it takes. */
export function kill(source: Target, target: BattleEntity): void {
  // The second blow falls only if the target outlives the first. Whoever outlives both stays
  // alive.
  for (let i = 0; i < 2 && target.currentAttribute.IsAlive; i++) {
    hit(source, target, -1_000_000);
    source.battleData.damageComponent.ShowDamage();
  }
}
