/*
 * Lets the player keep the weapon found in a box or take a better one for an ad. The mediator
 * reads both ids from the merge record, loads the large picture and connects the buttons; each
 * choice ends in a grant and a report.
 */
import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { weaponIds } from '../../data/records/merge-data';
import { createView } from '../../engine/ui';
import { BoxPopUpMediator } from './box-pop-up';
import { WeaponPopUpSystem } from './weapon-pop-up';

/** Offers a better weapon than the one in the box that was opened. */
export class CompoundUpSystem extends WeaponPopUpSystem {
  protected createMediator(): CompoundUpMediator {
    return new CompoundUpMediator();
  }
}

export class CompoundUpMediator extends BoxPopUpMediator {
  readonly view = createView('Reward/CompoundUpGrade');
  private found = 0;
  private offered = 0;

  override async doInit(): Promise<void> {
    await super.doInit();
    const { view, app } = this;
    const { mergeData } = app.appData;
    // Both ids are copied once, so what is shown is also what is granted, even if the record
    // changes meanwhile.
    this.found = mergeData.NomalBoxStartWeaponLevel;
    this.offered = mergeData.NomalBoxUpWeaponLevel;
    await this.fetchPicture(this.offered);
    const giveLate = () => this.grantLate(this.offered, this.found);
    this.offer(view.btnUp, 'CompoundUp.Ad', this.upgrade, { giveLate });
    app.touchSystem.Regist(this, view.btnContinue, this.keep, 'CompoundUp.get');
    view.ani1.play(true);
  }

  /**
   * Runs at the start and again after a change of language. Both ids must exist in the item
   * config.
   */
  protected fill(): void {
    const { view } = this;
    const [found, offered] = [
      ConfigData.itemConfig.get(this.found)!,
      ConfigData.itemConfig.get(this.offered)!,
    ];
    const { assetSystem } = this.app;
    view.ImgWeapon_1.skin = assetSystem.LoadItemIconAsset(found.Icon);
    view.weaponName_1.text = GetLangStr(found.Name);
    view.ImgWeapon_2.skin = assetSystem.LoadItemIconAsset(offered.Icon);
    view.ImgWeapon_3.skin = assetSystem.LoadPrizeAsset(offered.Icon);
    view.weaponName_2.text = view.weaponName_3.text = GetLangStr(offered.Name);
    // The text takes the weapon's small number, so the common offset is subtracted from its id.
    view.DecText.text = StringUtil.Format(GetLangStr('comp_doubleGet'), this.offered - weaponIds);
  }

  private keep(): void {
    this.grant(this.found);
    this.app.cpsSystem.EventRequest('13002');
  }

  private upgrade(): void {
    this.grant(this.offered);
    this.app.cpsSystem.EventRequest('13003');
  }
}
