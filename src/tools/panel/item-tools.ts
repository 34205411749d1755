/*
 * Gives the player items, all weapons, weapon skins or a whole suit, through commands that are
 * sent without waiting for them. Typed ids are looked up in the config tables first, and an
 * unknown one adds nothing.
 */
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import { AddItemCmd } from '../../data/records/add-item-cmd';
import { CreateItem } from '../../data/records/create-item';
import { SuitState } from '../../data/records/equip-suit-data';
import { SaveWeaponSkinDataCmd } from '../../data/records/save-cmds';
import { UnlockEquipSuitCmd } from '../../hero/suits/unlock-equip-suit-cmd';
import { type Tools, typed } from './desk';

/** An item's id and a count. */
const goods = /^\d+,\d+$/;

/** What the player owns beside heroes. */
export const itemTools: Tools = {
  BtnEquip: (desk) => {
    // `20008,3` becomes id 20008 and count 3. Text of another form makes `typed` answer undefined,
    // which leaves both at 0.
    const [id = 0, count = 0] = typed(desk, 'inputEquip', goods)?.split(',').map(Number) ?? [];
    const row = ConfigData.itemConfig.get(id);
    if (!row) return;
    const item = CreateItem(id, count);
    const adding = new AddItemCmd(desk.app);
    if (row.Type === ItemType.Equip) void adding.send(item);
    else void adding.send_Accumulated(item);
  },

  btn_allWeapon: ({ app }) => {
    for (const { ID, isWeapon } of ConfigData.itemConfig.valueList)
      if (isWeapon) void new AddItemCmd(app).send(CreateItem(ID, 1));
  },

  BtnWeaponSkin: ({ app }) => {
    for (const skin of app.appData.weaponSkinData.weaponSkins.valueList) {
      if (skin.IsLock) skin.setUnlock();
      skin.commit();
    }
    // Sent once, after the loop, when every skin has been committed.
    void new SaveWeaponSkinDataCmd(app).send();
  },

  BtnUnlockSuit: ({ app, view }) => {
    const id = Number(view.suitInput.text);
    const suit = ConfigData.EquipSuitConfigs.get(id);
    const isUnlocked = app.appData.equipSuitData.EquipSuit.get(id)?.state === SuitState.UnLock;
    // Asked before any piece is added, so a second press for the same suit does not hand out its
    // pieces again. Text such as `x` becomes NaN, finds no suit and ends here too.
    if (!suit || isUnlocked) {
      app.tipsSystem.show(suit ? '套装已是解锁状态' : '没有这个套装');
      return;
    }
    for (const piece of suit.Equips) void new AddItemCmd(app).send(CreateItem(piece, 1));
    void new UnlockEquipSuitCmd(app).send(id);
    app.tipsSystem.show('套装已解锁');
  },
};
