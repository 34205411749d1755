import { MsgCmd } from '../../app/msg-cmd';
import { SuitState } from '../../data/records/equip-suit-data';
import { SaveEquipSuitDataCmd } from '../../data/records/save-cmds';

/** Event code of an unlocked suit; its id is added. */
const unlockedCode = 800000;

/** Lets a suit help its career's heroes, if the player has collected all of it. */
export class UnlockEquipSuitCmd extends MsgCmd {
  async send(id: number): Promise<void> {
    const { app } = this;
    const { equipSuitData } = app.appData;
    const suit = equipSuitData.EquipSuit.get(id);
    if (!suit?.IsFull()) return;
    suit.state = SuitState.UnLock;
    suit.commit();
    equipSuitData.equipSuitChange();
    equipSuitData.commit();
    void new SaveEquipSuitDataCmd(app).send();
    app.cpsSystem.EventRequest(unlockedCode + id);
  }
}
