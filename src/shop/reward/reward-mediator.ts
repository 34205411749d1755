import { ScreenAdapter } from '../../app/screen-adapter';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { Tunable, tunable } from '../../data/config/tunables';
import { takeReward } from '../../data/records/claim-reward';
import type { RewardInfo } from '../../data/records/reward-data';
import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import { showReward } from './reward-cell';
import type { RewardSystem } from './reward-system';
import { isHero, mergeRewards } from './shown-rewards';

/** So many lines stand in the middle; more fill the whole width. */
const fewRewards = 4;
/** Milliseconds from one thing's leap out of the box to the next one's, and what a leap takes. */
const leap = { each: 80, time: 340 };
/** Pixels below the list's upper edge: the middle of the box. */
const boxMiddle = 180;
/** How much larger a hero is shown who comes alone. */
const heroScale = 1.9;

export class RewardMediator extends ScreenMediator<RewardSystem> {
  readonly view = createView('Reward/RewardUI');
  private isTaken = false;

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { reward } = this.system;
    ScreenAdapter.fit(view.adapter);
    reward.rewardList = mergeRewards(reward.rewardList);
    app.touchSystem.Regist(this, view.continue_btn, () => this.take(1), 'Reward.continue');
    app.touchSystem.Regist(this, view.normal_btn, () => this.take(1), 'Reward.get');
    const reportPress = () => app.cpsSystem.EventRequest('100010');
    this.offer(view.double_btn, 'Reward.double', this.takeTwice, undefined, reportPress);
    view.rewardList.renderHandler = (cell) => showReward(this, cell, cell.dataSource as RewardInfo);
    view.double_btn.visible = reward.canDouble;
    for (const part of [view.aniBox, view.rewardList, view.continue_btn, view.normal_btn, view.AdBtnGroup])
      part.visible = false;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    turnForEver(view.effect, 2000);
    app.layerSystem.addToModuleLayer(view);
    app.audioSystem.playSound(SoundDefine.SFX_Reward);
    if (this.system.reward.getType === 0) this.showList();
    else this.openBox();
    return super.doStart();
  }

  private openBox(): void {
    const { view, app } = this;
    const { boxIcon } = this.system.reward;
    view.box_icon.skin = app.assetSystem.LoadRewardSpriteAsset(boxIcon);
    view.box_mask.skin = app.assetSystem.LoadRewardSpriteAsset(`${boxIcon}_mask`);
    view.aniBox.visible = true;
    view.ani1.on('complete', this, this.showList);
    view.ani1.play();
  }

  private showList(): void {
    const { view, system } = this;
    const { rewardList } = system.reward;
    const isOneHero = rewardList.length === 1 && isHero(rewardList[0]!);
    view.aniBox.visible = false;
    this.fill(isOneHero ? heroScale : 1);
    view.AdBtnGroup.visible = !isOneHero;
    const button = isOneHero ? view.continue_btn : view.normal_btn;
    engine.timers.once(tunable(Tunable.ConfirmDelay), this, () => {
      button.visible = true;
    });
    if (!isOneHero || !system.heroPicture) return;
    view.model_img.texture = system.heroPicture;
    view.model_img.visible = true;
    view.rewardList.visible = false;
  }

  private fill(scale: number): void {
    const { rewardList: list } = this.view;
    const { rewardList } = this.system.reward;
    const count = rewardList.length;
    list.visible = true;
    list.array = rewardList;
    if (count > 0 && count <= fewRewards) {
      list.width = (list.cellWidth * count + list.spaceX * (count - 1)) * scale;
      list.centerX = 0;
    }
    // a cell that scrolls away is used for another thing, and must have landed before
    list.scrollEnabled = false;
    engine.timers.once(list.cells.length * leap.each + leap.time, this, () => {
      list.scrollEnabled = true;
    });
    list.cells.forEach((cell, i) => {
      const place = { x: cell.x, y: cell.y, scaleX: scale, scaleY: scale, alpha: 1 };
      Object.assign(cell, { x: list.width / 2, y: boxMiddle, scaleX: 0, scaleY: 0, alpha: 0 });
      engine.timers.once(i * leap.each, this, () => {
        engine.tweens.to(cell, place, leap.time, Easing.Back.Out);
      });
    });
  }

  private takeTwice(): void {
    this.app.cpsSystem.EventRequest('100011');
    this.take(2);
  }

  private take(rate: number): void {
    takeReward(this.app, this.system.reward, rate);
    this.isTaken = true;
    this.close();
  }

  /** Whoever waits for the reward goes on only when the player has it. */
  override async doStop(): Promise<void> {
    const { handler } = this.system.reward;
    await super.doStop();
    if (this.isTaken) handler?.();
  }
}
