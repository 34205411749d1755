import { MsgCmd } from '../../app/msg-cmd';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../../data/config/config-data';
import { SaveMergeCmd, SaveUserInfoCmd } from '../../data/records/save-cmds';
import { PropItemInfo, type SlotInfo } from '../../data/records/slot-info';
import { countMadeWeapon } from './obtain-weapon';

/*
 * What the player does on the merge board. The work is done and stored when `send` returns. A command that makes no
 * sense where it is sent changes nothing.
 */

/** Whether there is a weapon that can be used: not one that the player has yet to accept. */
export const holdsWeapon = (slot: SlotInfo | undefined): slot is SlotInfo & { propItemInfo: PropItemInfo } =>
  slot?.propItemInfo?.config.isWeapon === true && !slot.before;

export function put(slot: SlotInfo, content: PropItemInfo | null): void {
  slot.propItemInfo = content;
  slot.time = 0;
  slot.commit();
}

/** The weapon one level above; none above the best. */
export function nextWeapon({ PropId, propType }: PropItemInfo): PropItemInfo | null {
  return ConfigData.itemConfig.get(PropId + 1)?.isWeapon ? new PropItemInfo(propType, PropId + 1) : null;
}

/** Makes one weapon of two equal ones. */
export class MergeCmd extends MsgCmd {
  async send(source: number, target: number): Promise<void> {
    const { mergeData } = this.app.appData;
    const [from, to] = [mergeData.slots[source], mergeData.slots[target]];
    if (from === to || !holdsWeapon(from) || !holdsWeapon(to)) return;
    const made = from.propItemInfo.IsSameProp(to.propItemInfo) && nextWeapon(to.propItemInfo);
    if (!made) return;
    put(from, null);
    put(to, made);
    this.app.localStorageSystem.together(() => {
      countMadeWeapon(this.app, made);
      void new SaveMergeCmd(this.app).send();
    });
    mergeData.TotalIncomeChanged();
    mergeData.commit();
  }
}

/** Puts a weapon that a pop-up gave into its slot. */
export class MergeUpCmd extends MsgCmd {
  async send({ index, propItemInfo }: SlotInfo): Promise<void> {
    const { mergeData } = this.app.appData;
    const slot = mergeData.slots[index];
    if (!slot || !propItemInfo?.config?.isWeapon) return;
    this.app.localStorageSystem.together(() => {
      countMadeWeapon(this.app, propItemInfo);
      put(slot, propItemInfo);
      void new SaveMergeCmd(this.app).send();
    });
    mergeData.TotalIncomeChanged();
    mergeData.commit();
  }
}

/** Moves a weapon to an empty slot. */
export class ChangeCmd extends MsgCmd {
  async send(source: number, target: number): Promise<void> {
    const { slots } = this.app.appData.mergeData;
    const [from, to] = [slots[source], slots[target]];
    if (!holdsWeapon(from) || !to?.isFree) return;
    const moved = from.propItemInfo;
    put(from, null);
    put(to, moved);
    void new SaveMergeCmd(this.app).send();
  }
}

/** Sells a weapon for what it cost at first. */
export class DelWeaponCmd extends MsgCmd {
  async send(index: number): Promise<void> {
    const { mergeData, userInfo } = this.app.appData;
    const slot = mergeData.slots[index];
    if (!holdsWeapon(slot)) return;
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, slot.propItemInfo.config.Gold);
    userInfo.commit();
    put(slot, null);
    this.app.localStorageSystem.together(() => {
      void new SaveMergeCmd(this.app).send();
      void new SaveUserInfoCmd(this.app).send();
    });
  }
}
