/*
 * Fills the pop-up for a new skin and settles its diamonds. Both buttons end in take, one with a
 * rate of 1, the other, after the offer, with the rate drawn for this pop-up. take hands the
 * reward on and then removes the mediator from its system. Once the start is through, the skin is
 * also announced to mergeData.
 */
import { Constants } from '../../app/constants';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { listTexts } from '../../app/utils/list-texts';
import { GetRandomInt } from '../../app/utils/random';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { UIWeaponSystem } from '../../battle/view/preview/ui-weapon-system';
import { takeReward } from '../../data/records/claim-reward';
import { careerNameOfWeapon } from '../../data/records/item-info';
import type { RewardData } from '../../data/records/reward-data';
import type { WeaponSkinInfo } from '../../data/records/weapon-skin-data';
import { createView } from '../../engine/ui';
import { openLateBonus } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { giftsOf } from './show-look';

/** Presents a skin that was just unlocked, and the diamonds that come with it: for a video three to five times as many. */
export class NewWeaponSkinMediator extends ScreenMediator {
  readonly view = createView('WeaponSkin/NewWeaponSkin');
  /**
   * Gives 3, 4 or 5, as the upper bound is left out. Drawn once, so that the picture, the payment
   * and the late bonus agree.
   */
  private readonly rate = GetRandomInt(3, 6);

  constructor(
    private readonly skin: WeaponSkinInfo,
    private readonly diamonds: RewardData,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app, skin } = this;
    const { Name, RewardDiamond, Type } = skin.config;
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.btnContinue, () => this.take(1), 'NewWeaponSkin.get');
    this.offer(view.btnDouble, 'NewWeaponSkin.Ad', () => this.take(this.rate), {
      // One share was already claimed when the skin was unlocked, so a late bonus brings only the
      // others: three at a rate of 4.
      giveLate: () => openLateBonus(this.stage, this.diamonds.rewardList, this.rate - 1),
    });
    // Borrows the picture that the weapon preview renders; where the stage has no preview, the
    // image stays empty.
    view.ImgWeapon.texture = this.stage.getBean(UIWeaponSystem)?.renderTexture.texture ?? null;
    view.rate_img.skin = app.assetSystem.LoadRewardSpriteAsset(this.rate);
    view.halo.color = view.light.color = Constants.QualityLight(skin.config.Quality);
    view.PropName.text = GetLangStr(Name);
    // The plain amount; the rate is shown beside it as a picture and is not multiplied in.
    view.RewardNum.text = String(RewardDiamond);
    view.career_txt.text = careerNameOfWeapon(Type);
    listTexts(view.list, giftsOf(skin));
    return super.doInit();
  }

  override async doStart(): Promise<void> {
    const { view, app } = this;
    const { mergeData } = app.appData;
    app.layerSystem.addToTopLayer(view);
    view.ani1.play();
    turnForEver(view.light, 2000);
    await super.doStart();
    // Waits for the start to finish, so the announcement never comes before the pop-up has
    // started.
    mergeData.ShowNewSkin(this.skin);
    mergeData.commit();
  }

  private take(rate: number): void {
    takeReward(this.app, this.diamonds, rate);
    this.system.removeBean(this);
  }
}
