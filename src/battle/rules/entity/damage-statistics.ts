import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import type { BattleEntity } from '../fighter/battle-entity';

/** What one fighter has done to the boss. */
export class DamageStatisticSelementComponent extends LogicData {
  static readonly RANK_CHANGE = notice('rank-change');
  static readonly BOSS_DAMAGE_CHANG = notice('boss-damage-change');

  nick = '';
  private _rank = 0;
  private _bossDamage = 0;

  /** 1 has done most. */
  get Rank(): number {
    return this._rank;
  }

  set Rank(rank: number) {
    if (rank !== this._rank) this.changeProperty(DamageStatisticSelementComponent.RANK_CHANGE);
    this._rank = rank;
  }

  get BossDamage(): number {
    return this._bossDamage;
  }

  set BossDamage(damage: number) {
    if (damage !== this._bossDamage) this.changeProperty(DamageStatisticSelementComponent.BOSS_DAMAGE_CHANG);
    this._bossDamage = damage;
  }
}

/** Who has hurt the boss most. The entry at place i always has rank i + 1. */
export class DamageStatisticComponent extends LogicData {
  static readonly RANK_CHANGE = notice('rank-change');

  readonly damageStatistic: DamageStatisticSelementComponent[] = [];

  InitData(players: readonly BattleEntity[], boss: BattleEntity): void {
    this.reset();
    for (const player of players) {
      if (player === boss) continue;
      const element = player.damageStatisticSelementComponent;
      this.damageStatistic.push(element);
      element.Rank = this.damageStatistic.length;
      element.nick = player.nick;
      element.BossDamage = 0;
    }
  }

  /** Moves somebody up past all who have done less. Whoever reached a value first stays above. */
  ChangeRank(element: DamageStatisticSelementComponent): void {
    const ranked = this.damageStatistic;
    for (let place = element.Rank - 1; place > 0; place--) {
      const above = ranked[place - 1]!;
      if (element.BossDamage <= above.BossDamage) break;
      ranked[place - 1] = element;
      ranked[place] = above;
      element.Rank = place;
      above.Rank = place + 1;
    }
    this.changeProperty(DamageStatisticComponent.RANK_CHANGE);
  }

  reset(): void {
    this.damageStatistic.length = 0;
  }
}
