import { DamageType } from '../../../../data/config/skill-codes';
import type { ComponentHolder } from '../../../../data/stats/component-holder';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { DamageComponent } from '../../../rules/match/damage-component';
import { DamageItemMediator } from './damage-item-mediator';
import { OverheadMediator } from './overhead-mediator';

const cures: readonly DamageType[] = [DamageType.CURE, DamageType.LifeSteal];
/** Of somebody's hit points: cures of less come with each blow, and would cover his face all the time. */
const trifle = 0.01;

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
    if (cures.includes(type) && amount < trifle * fighter.attributeComponent.maxHpValue) return;
    const item = this.follow(fighter);
    item.OnShowDamage(amount, type);
    this.makeRoom(item);
  }

  /** Ten heroes strike and heal at once: only what the player deals and takes can be read. */
  private concernsPlayer(target: BattleEntity): boolean {
    const { damageComponent, playerInfo } = this.battleData;
    const source = damageComponent.current?.source;
    return !source || [target, source].includes(playerInfo);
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
