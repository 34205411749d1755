import { ConfigData } from '../config/config-data';
import { ItemType } from '../config/items';
import { AddSuitEquipCmd } from '../records/add-suit-equip-cmd';
import type { EquipSuitData } from '../records/equip-suit-data';
import { SaveWeaponSkinDataCmd } from '../records/save-cmds';
import { SkinState, type WeaponSkinData, WeaponSkinInfo } from '../records/weapon-skin-data';
import { LoadRecordCmd } from './load-record-cmd';

export class GetWeaponSkinDataCmd extends LoadRecordCmd<'weaponSkinData'> {
  protected readonly record = 'weaponSkinData';
  protected override readonly message = '武器皮肤数据';

  /** Every skin has its record, also one that is newer than the collection. */
  protected override revive(skins: WeaponSkinData): void {
    const { weaponSkins } = skins;
    for (const id of ConfigData.skinConfigs.keyList) {
      if (!weaponSkins.has(id)) weaponSkins.set(id, WeaponSkinInfo.create(id, SkinState.Locked));
    }
    // another version may have chosen a second one for the same weapons
    for (const skin of weaponSkins.valueList)
      if (skin.IsUsing && skin !== skins.GetUsedSkinByType(skin.config.Type)) skin.setUnlock();
  }

  protected override begin(skins: WeaponSkinData): void {
    this.revive(skins);
    void new SaveWeaponSkinDataCmd(this.app).send();
  }
}

export class GetEquipSuitDataCmd extends LoadRecordCmd<'equipSuitData'> {
  protected readonly record = 'equipSuitData';
  protected override readonly message = '加载装备套装数据';

  protected override revive(suits: EquipSuitData): void {
    for (const suit of suits.EquipSuit.valueList) suit.InitAttribut();
    this.begin(suits);
  }

  /** Adds the suits that have no record yet, and the pieces that the player owns. */
  protected override begin(suits: EquipSuitData): void {
    for (const id of ConfigData.EquipSuitConfigs.keyList) if (!suits.EquipSuit.has(id)) suits.addSuit(id);
    for (const { config } of this.app.appData.itemData.items) {
      if (config.Type === ItemType.Equip) void new AddSuitEquipCmd(this.app).send(config.ID);
    }
  }
}
