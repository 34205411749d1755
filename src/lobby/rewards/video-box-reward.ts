/*
 * Offers the weapon of a video box, with its picture, name and level, in return for watching a
 * video. The mediator reads the weapon's id once while starting and uses it for the texts, the
 * details page and the reward. An answer in time goes through openBox and grant, a late one
 * through grantLate, and both first note the opening in mergeData.
 */
import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { KnownItem } from '../../data/config/known-items';
import { CreateItem } from '../../data/records/create-item';
import { weaponIds } from '../../data/records/merge-data';
import { createView } from '../../engine/ui';
import { screens } from '../../services/navigation/screens';
import { BoxPopUpMediator } from './box-pop-up';
import { WeaponPopUpSystem } from './weapon-pop-up';

/** Opens a video box for a video; else the box stays on the board. */
export class VideoBoxRewardSystem extends WeaponPopUpSystem {
  protected createMediator(): VideoBoxRewardMediator {
    return new VideoBoxRewardMediator();
  }
}

export class VideoBoxRewardMediator extends BoxPopUpMediator {
  readonly view = createView('Reward/VideoBoxView');
  /**
   * An item id, although it comes from VideoWeaponLevel: it is looked up in itemConfig, and the
   * level shown is this minus weaponIds.
   */
  private weapon = 0;

  override async doInit(): Promise<void> {
    await super.doInit();
    const { view, app } = this;
    this.weapon = app.appData.mergeData.VideoWeaponLevel;
    await this.fetchPicture(this.weapon);
    // When late, the weapon takes the box's place if the box still lies there and isn't open
    // again; otherwise grantLate looks for a free slot, then for the weakest weapon.
    const giveLate = () => {
      this.noteOpening();
      this.grantLate(this.weapon, KnownItem.VideoBox);
    };
    this.offer(view.btnGetReward, 'VideoBoxReward.Ad', this.openBox, { giveLate });
    app.touchSystem.Regist(this, view.btnClose, this.close, 'VideoBoxReward.close');
    app.touchSystem.RegistImage(this, view.ImgWeapon, this.showDetails);
    view.ani1.play();
  }

  protected fill(): void {
    const { view } = this;
    const { assetSystem } = this.app;
    const { Icon, Name, Quality } = ConfigData.itemConfig.get(this.weapon)!;
    view.weaponBg.skin = assetSystem.LoadItemQualityBgAsset(Quality);
    view.ImgWeapon.skin = assetSystem.LoadPrizeAsset(Icon);
    view.weaponName.text = GetLangStr(Name);
    view.DecText.text = StringUtil.Format(GetLangStr('ad_getRightNow'), this.weapon - weaponIds);
  }

  private showDetails(): void {
    this.stage.addSystem(new screens.EquipDesSystem(CreateItem(this.weapon, 1)));
  }

  private noteOpening(): void {
    this.app.appData.mergeData.isRefreshVideoBox = true;
  }

  private openBox(): void {
    this.noteOpening();
    this.grant(this.weapon);
    this.app.cpsSystem.EventRequest('100015');
  }
}
