import type { DamageType } from '../../../../data/config/skill-codes';
import type { ComponentHolder } from '../../../../data/stats/component-holder';
import type { BattleEntity } from '../../../rules/entity/battle-entity';
import { BattleType } from '../../../rules/entity/kinds';
import { DamageComponent } from '../../../rules/match/damage-component';
import { DamageItemMediator } from './damage-item-mediator';
import { OverheadMediator } from './overhead-mediator';

/** Shows what each hit takes and each cure gives. */
export class DamageMediator extends OverheadMediator<DamageItemMediator, BattleEntity> {
  protected create(): DamageItemMediator {
    return new DamageItemMediator(this.battleData, (item) => this.giveBack(item));
  }

  protected expected(): number {
    return 42;
  }

  protected begin(): void {
    this.listen(this.battleData.damageComponent, DamageComponent.SHOW_DAMAGE, this.OnShowDamage);
  }

  private OnShowDamage([amount, type, target]: readonly [number, DamageType, ComponentHolder]): void {
    const fighter = target as BattleEntity;
    if (!this.concernsPlayer(fighter)) return;
    const item = this.follow(fighter);
    item.OnShowDamage(amount, type);
    this.makeRoom(item);
  }

  /** Ten heroes strike a boss at once: only what the player deals and takes can be read. */
  private concernsPlayer(target: BattleEntity): boolean {
    const { battleData } = this;
    const source = battleData.damageComponent.current?.source;
    return battleData.IsNotBattleType(BattleType.Boss) || [target, source].includes(battleData.playerInfo);
  }

  /** Pushes the older numbers of the same fighter on, so that each can be read. */
  private makeRoom(newest: DamageItemMediator): void {
    let free = newest.drift + newest.height;
    for (let i = this.used.length - 2; i >= 0; i--) {
      const older = this.used[i]!;
      if (older.target !== newest.target) continue;
      if (older.drift >= free) return;
      older.drift = free;
      free += older.height;
    }
  }
}
