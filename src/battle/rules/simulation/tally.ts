/*
 * Adds up what each skill does by listening to the notices of the damage and entity components. A
 * notice carries no skill, so both handlers book it under the skill of the damage that is current
 * just then; it must still be set when they are called.
 */
import { BattleEntityComponent } from '../entity/registry/battle-entity-component';
import type { Target } from '../entity/registry/distances';
import type { BattleData } from '../match/battle-data';
import { DamageComponent } from '../match/damage-component';

/** What skills have done in a battle, by their ids. */
export class Tally {
  readonly damage: Record<string, number> = {};
  readonly kills: Record<string, number> = {};

  constructor(private readonly battleData: BattleData) {
    battleData.damageComponent.regist(DamageComponent.SHOW_DAMAGE, this, this.addDamage);
    battleData.entityComponent.regist(BattleEntityComponent.KILL, this, this.addKill);
  }

  private get skill(): string {
    return this.battleData.damageComponent.current!.skill.id;
  }

  private addDamage([value]: readonly [number, number, Target]): void {
    // Harm comes as a negative value, so subtracting it raises the sum: 50 and then -30 make 80.
    if (value < 0) this.damage[this.skill] = (this.damage[this.skill] ?? 0) - value;
  }

  private addKill(): void {
    this.kills[this.skill] = (this.kills[this.skill] ?? 0) + 1;
  }
}
