import type { BaseSystem } from '../../../app/base-system';
import { GetLangStr } from '../../../app/language';
import { TextMediator } from '../../../app/text-mediator';
import { writeInQuality } from '../../../app/utils/write-in-quality';
import { ConfigData } from '../../../data/config/config-data';
import { AddItemCmd } from '../../../data/records/add-item-cmd';
import { CreateItem } from '../../../data/records/create-item';
import { careerNameOfWeapon } from '../../../data/records/item-info';
import { RewardInfo } from '../../../data/records/reward-data';
import type { WeaponSkinInfo } from '../../../data/records/weapon-skin-data';
import { createSkills } from '../../../data/stats/skill-info';
import { createView, type Label } from '../../../engine/ui';
import { openLateBonus } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import type { WeapSkinTrialData } from './weapon-skin-trial-system';

const moreColour = '#35f5b3';

/** Shows a weapon skin that a video brings into the coming battle, with a piece of it to keep. */
export class WeaponSkinTrialMediator extends ScreenMediator<BaseSystem<WeapSkinTrialData>> {
  readonly view = createView('WeapSkinTrial/WeapSkinTrial');

  private get skin(): WeaponSkinInfo {
    return this.app.appData.weaponSkinData.weaponSkins.get(this.systemData.trialconfig.ID)!;
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    app.touchSystem.Regist(this, view.btn_close, this.startGame, 'WeaponSkinTrial.close');
    this.offer(view.btn_trial, 'WeaponSkinTrial.Ad', this.tryOut, { giveLate: this.showPiece });
    this.updateUI();
    return super.doInit();
  }

  private updateUI(): void {
    const { view, app } = this;
    const { config } = this.skin;
    const { Quality, Icon } = ConfigData.itemConfig.get(config.PartId)!;
    view.weapon_bg.skin = app.assetSystem.LoadItemQualityBgAsset(Quality);
    view.weapon_icon.skin = app.assetSystem.LoadItemIconAsset(Icon);
    writeInQuality(view.career_txt, careerNameOfWeapon(config.Type), Quality);
    view.text_name.text = GetLangStr(config.Name);
    view.text_des.text = GetLangStr(config.Desc);
    this.showPieces();
    const skills = createSkills(config.Skills, config.SkillLevels);
    view.list_attr.renderHandler = (line, index) => {
      (line.childByName('text') as Label).text = skills[index]!.GetEffectDesc();
    };
    view.list_attr.array = skills;
  }

  private showPieces(): void {
    const { view, app, skin } = this;
    const needed = skin.fragment;
    const owned = app.appData.itemData.countOf(skin.config.PartId);
    const bar = owned >= needed ? 'image_manjindu' : 'image_jindutiao1';
    view.pre.skin = app.assetSystem.LoadWeaponSkinTrialSprite(bar);
    view.pre_mask.width = (view.pre.width * Math.min(owned, needed)) / needed;
    TextMediator.setHtmlStyle(view.html_fragmentCount, false, 1);
    view.html_fragmentCount.text = `${owned}/${needed}(<span style="color:${moreColour}">+1</span>)`;
  }

  private tryOut(): void {
    const { app } = this;
    app.battlePrepareSystem.battlePrepareData!.trialEquipSkin = this.skin.ID;
    app.cpsSystem.EventRequest('70002');
    void new AddItemCmd(app).send_Accumulated(CreateItem(this.skin.config.PartId, 1));
    this.startGame();
  }

  /** The battle has begun without the skin. */
  private showPiece(): void {
    openLateBonus(this.stage, [new RewardInfo(this.skin.config.PartId, '1')]);
  }

  private startGame(): void {
    this.app.battlePrepareSystem.StartGame();
    this.close();
  }
}
