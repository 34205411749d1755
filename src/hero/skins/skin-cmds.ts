import type { BaseApp } from '../../app/base-app';
import { MsgCmd } from '../../app/msg-cmd';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { KnownItem } from '../../data/config/known-items';
import { claimReward } from '../../data/records/claim-reward';
import { RewardData, RewardInfo } from '../../data/records/reward-data';
import { SaveItemInfoCmd, SaveWeaponSkinDataCmd } from '../../data/records/save-cmds';
import type { WeaponSkinInfo } from '../../data/records/weapon-skin-data';
import { SetSelectRoleIdCmd } from '../commands/choose-hero-cmds';

/** Event code of an unlocked skin. One report adds the skin's number, from 1, a second one its id. */
const unlockedCode = 100029;
const firstSkin = 30000;

/** Pays for a skin with its pieces. */
export class UnlockWeaponSkinCmd extends MsgCmd {
  async send(skin: WeaponSkinInfo): Promise<void> {
    const { app } = this;
    const { PartId, Fragment } = skin.config;
    const pieces = app.appData.itemData.GetItemByConfigId(PartId);
    if (!skin.IsLock || !pieces) return;
    pieces.count -= Fragment;
    pieces.commit();
    skin.setUnlock();
    skin.commit();
    app.localStorageSystem.together(() => {
      void new SaveItemInfoCmd(app).send();
      void new SaveWeaponSkinDataCmd(app).send();
    });
    app.cpsSystem.EventRequest(unlockedCode + skin.ID - firstSkin);
  }
}

/** Unlocks a skin, and answers the diamonds that come with it. They are the player's even if he never sees them. */
export function unlockSkin(app: BaseApp, skin: WeaponSkinInfo): RewardData {
  const gift = new RewardData([new RewardInfo(KnownItem.Diamonds, String(skin.config.RewardDiamond))]);
  claimReward(app, gift, () => void new UnlockWeaponSkinCmd(app).send(skin));
  app.cpsSystem.EventRequest(unlockedCode + skin.ID);
  return gift;
}

/** Lets all weapons of a kind wear a skin; without one, the kind of the weapon in use shows its own look again. */
export class SelectWeaponSkinCmd extends MsgCmd {
  async send(skin: WeaponSkinInfo | null): Promise<void> {
    const { app } = this;
    const { weaponSkinData, roleData } = app.appData;
    const type = skin?.config.Type ?? roleData.role.weapon!.WeaponType;
    const earlier = weaponSkinData.GetUsedSkinByType(type);
    earlier?.setUnlock();
    skin?.setUsing();
    for (const changed of [earlier, skin]) changed?.commit();
    void new SaveWeaponSkinDataCmd(app).send();
    void new SetSelectRoleIdCmd(app).send(roleData.selectRoleId); // whoever shows him draws him anew
    weaponSkinData.ChangeSkin();
    weaponSkinData.commit();
    app.stage?.getBean(UIRoleSystem)?.systemData.changeWeapon(app);
  }
}
