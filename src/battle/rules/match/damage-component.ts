import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import type { ComponentHolder } from '../../../data/stats/component-holder';
import type { DamageInfo, DamageType } from '../skill/damage-info';
import type { BattleData } from './battle-data';

/** The one place where hit points change, and where a death has its consequences. */
export class DamageComponent extends LogicData {
  static readonly SHOW_DAMAGE =
    notice<[damage: readonly [value: number, type: DamageType, target: ComponentHolder]]>('show-damage');

  readonly damageInfos: DamageInfo[] = [];

  constructor(readonly battleData: BattleData) {
    super();
  }

  /** Keeps a change until `ShowDamage`. */
  AddDamage(damage: DamageInfo): void {
    this.damageInfos.push(damage);
  }

  /** Applies what waits. */
  ShowDamage(): void {}
}
