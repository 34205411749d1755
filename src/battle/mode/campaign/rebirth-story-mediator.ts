/*
 * Fills a dialog from one level's config: texts, rewards and stars for its difficulty. The start
 * button leads to the battle, the close button takes the dialog off the map. While the tutorial
 * stands at StartChallenge, the dialog can't be closed by its button, the guide runs after a
 * delay, and stopping the dialog moves the tutorial on.
 */
import { GetLangStr } from '../../../app/language';
import { StringUtil } from '../../../app/utils/string-util';
import { writeInQuality } from '../../../app/utils/write-in-quality';
import type { RebirthChallengeConfig } from '../../../data/config/campaign';
import { ConfigData } from '../../../data/config/config-data';
import { ItemType } from '../../../data/config/items';
import { GuideStep } from '../../../data/guide-step';
import { CreateItem } from '../../../data/records/create-item';
import { careerNameOfWeapon } from '../../../data/records/item-info';
import { engine } from '../../../engine';
import { createView, type ViewOf } from '../../../engine/ui';
import { screens } from '../../../services/navigation/screens';
import { ScreenMediator } from '../../../services/screen-mediator';

const stars = [1, 2, 3, 4, 5] as const;
/** Milliseconds. */
const guideDelay = 5000;
const startDelay = 10;

/** Tells what a level of hide-and-seek is about, and starts it. */
export class RebirthStoryMediator extends ScreenMediator {
  readonly view = createView('Rebirth/StoryDialog');

  constructor(private readonly config: RebirthChallengeConfig) {
    super();
  }

  override doInit(): Promise<void> {
    const { view } = this;
    this.updateText();
    this.updateReward();
    this.updateDif();
    this.app.touchSystem.Regist(this, view.start_btn, this.onClickStart, 'RebirthStory.start');
    this.app.touchSystem.Regist(this, view.btn_close, this.onClickClose, 'RebirthStory.close');
    // Leaves the start button as the way out, so the player can't slip past this step.
    if (this.isGuided) view.btn_close.visible = false;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    if (this.isGuided) this.app.guideSystem.guideRun(guideDelay);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    // Stopping counts as done, whatever ended the dialog. From here on isGuided is false.
    if (this.isGuided) this.app.appData.guideData.guideIndex = GuideStep.StartChallenge + 1;
    return super.doStop();
  }

  /** The tutorial has the player start this level. */
  private get isGuided(): boolean {
    return this.app.appData.guideData.isInStep(GuideStep.StartChallenge);
  }

  private updateText(): void {
    const { view, config } = this;
    view.title_txt.text = GetLangStr(config.Title);
    view.text_name.text = GetLangStr(config.RName);
    view.image_resident.skin = this.app.assetSystem.LoadResidentAsset(config.RName);
    view.text_docs.text = GetLangStr(config.Decs);
    view.text_target.text = GetLangStr(config.Target);
    view.text_tips.text = GetLangStr(config.Tips);
  }

  private updateDif(): void {
    for (const star of stars) {
      // A Diff of 2 gives star_1 to stars 1 and 2, and star_2 to stars 3 to 5.
      const picture = star <= this.config.Diff ? 'star_1' : 'star_2';
      this.view[`image_star_${star}`].skin = this.app.assetSystem.LoadRebirthAsset(picture);
    }
  }

  private updateReward(): void {
    const { rewardList } = this.view;
    // Set before the array, so that the cells are filled as soon as it arrives.
    rewardList.renderHandler = (cell, index) => this.updateRewardList(cell, index);
    rewardList.array = this.config.ShowItems;
  }

  private updateRewardList(cell: ViewOf<'Rebirth/RewardItem'>, index: number): void {
    // ShowItems holds item IDs, and each needs a row in itemConfig.
    const row = ConfigData.itemConfig.get(this.config.ShowItems[index]!)!;
    const isEquip = row.Type === ItemType.Equip;
    cell.bg.skin = this.app.assetSystem.LoadItemQualityBgAsset(row.Quality);
    cell.icon.skin = this.app.assetSystem.LoadItemIconAsset(row.Icon);
    // Level 0 means that none is shown. The text is emptied because a cell used again may hold an
    // old one.
    cell.text_lv.text = row.Level > 0 ? StringUtil.Format(GetLangStr('lv'), row.Level) : '';
    cell.career_txt.visible = isEquip;
    // Must come before the return below: a cell that showed equipment earlier would otherwise
    // still open it.
    cell.offAll('click');
    if (!isEquip) return;
    writeInQuality(cell.career_txt, careerNameOfWeapon(row.WeaponType), row.Quality);
    cell.on('click', this, () => {
      // The item is created from its row just to be shown.
      this.stage.addSystem(new screens.EquipDesSystem(CreateItem(row.ID, 1)));
    });
  }

  private onClickStart(): void {
    // The timer is tied to this mediator, like the delayed presses on the map.
    engine.timers.once(startDelay, this, () => this.app.battlePrepareSystem.RebirthBattle(this.config));
  }

  private onClickClose(): void {
    this.system.removeBean(this);
  }
}
