import { GetLangStr } from '../../app/language';
import { createView } from '../../engine/ui';
import { RuneOffCmd, RuneOnCmd } from '../commands/rune-cmds';
import { isBetter } from '../gear/bag';
import { DetailsMediator } from './details-mediator';

/** A rune in detail. */
export class RuneDesMediator extends DetailsMediator {
  readonly view = createView('RoleAndEquip/WinRuneDes');
  protected readonly scene = 'RuneDes';

  protected get gain(): number {
    return this.findPlace() < 0 ? 0 : 1;
  }

  protected putOn(): void {
    const pos = this.findPlace();
    if (pos < 0) this.app.tipsSystem.show(GetLangStr('rune_full_tips'));
    else void new RuneOnCmd(this.app).send(this.item, this.role.roleId, pos);
  }

  protected takeOff(): void {
    void new RuneOffCmd(this.app).send(this.item, this.role.roleId);
  }

  /** The first place that is empty, or has a weaker rune of this kind. Those behind a closed one don't count. */
  private findPlace(): number {
    const { item, role, app } = this;
    const states = app.appData.userInfo.runeSlot_StateArr;
    for (const { pos, itemInfo } of role.runeInfos) {
      if (states[pos] === 0) return -1;
      const isSameKind = itemInfo?.config.EquipType === item.config.EquipType;
      if (!itemInfo || (isSameKind && isBetter(item, itemInfo))) return pos;
    }
    return -1;
  }
}
