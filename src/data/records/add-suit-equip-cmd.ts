import { MsgCmd } from '../../app/msg-cmd';
import { ConfigData } from '../config/config-data';
import { SuitState } from './equip-suit-data';
import { SaveEquipSuitDataCmd } from './save-cmds';

/** Notes that the player owns, or once owned, a piece of a suit. */
export class AddSuitEquipCmd extends MsgCmd {
  async send(id: number): Promise<void> {
    const { equipSuitData } = this.app.appData;
    const suitId = ConfigData.itemConfig.get(id)?.Suit ?? 0;
    if (!ConfigData.EquipSuitConfigs.has(suitId)) return;
    const suit = equipSuitData.EquipSuit.get(suitId) ?? equipSuitData.addSuit(suitId);
    if (suit.state === SuitState.UnLock || !suit.AddEquip(id)) return;
    equipSuitData.equipSuitChange();
    equipSuitData.commit();
    void new SaveEquipSuitDataCmd(this.app).send();
  }
}
