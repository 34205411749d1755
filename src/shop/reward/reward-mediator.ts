import { Constants } from '../../app/constants';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { centreCells } from '../../app/utils/centre-cells';
import { StringUtil } from '../../app/utils/string-util';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { showReward } from '../../battle/mode/reward-cell';
import { type ItemConfig, ItemType } from '../../data/config/items';
import { Tunable, tunable } from '../../data/config/tunables';
import { takeReward } from '../../data/records/claim-reward';
import type { RewardInfo } from '../../data/records/reward-data';
import { isHero, mergeRewards, rowOf } from '../../data/records/shown-rewards';
import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { openLateBonus } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import type { RewardSystem } from './reward-system';

/** How large the lines are shown, by their number. More than these stand in rows of five, of which three can be seen. */
const sizes = [1, 2.1, 1.7, 1.3, 1, 1.28, 1.28, 1, 1];
const crowd = { size: 0.79, height: 584 };
/** Nobody has to be told what these are. */
const wellKnown = [ItemType.Coin, ItemType.Diamond];
/** So many stand in the middle; more fill the whole width, in rows. */
const fewRewards = 4;
/** Milliseconds from one thing's leap out of the box to the next one's, and what a leap takes. */
const leap = { each: 80, time: 340 };
/** Where the light is, in which few prizes stand, and where the middle of a prize's frame is. */
const lightY = 420;
const frameMiddle = 78;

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
    const giveLate = () => openLateBonus(this.stage, reward.rewardList);
    this.offer(view.double_btn, 'Reward.double', this.takeTwice, { onPress: reportPress, giveLate });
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
    view.halo.color = view.effect.color = Constants.QualityLight(this.bestQuality);
    if (this.system.reward.getType === 0) this.gather();
    else this.openBox();
    return super.doStart();
  }

  private get bestQuality(): number {
    return Math.max(1, ...this.system.reward.rewardList.map((reward) => rowOf(reward).Quality));
  }

  /** Light gathers where the prizes will appear. */
  private gather(): void {
    const { view } = this;
    this.showList();
    view.gather.on('complete', this, this.appear);
    view.gather.play();
  }

  private openBox(): void {
    const { view, app } = this;
    const { boxIcon } = this.system.reward;
    view.box_icon.skin = app.assetSystem.LoadRewardSpriteAsset(boxIcon);
    view.box_mask.skin = app.assetSystem.LoadRewardSpriteAsset(`${boxIcon}_mask`);
    view.aniBox.visible = true;
    view.ani1.on('complete', this, () => {
      this.showList();
      this.appear();
    });
    view.ani1.play();
  }

  private showList(): void {
    const { view, system } = this;
    const { rewardList } = system.reward;
    const isOneHero = rewardList.length === 1 && isHero(rewardList[0]!);
    view.aniBox.visible = false;
    this.fill();
    view.AdBtnGroup.visible = !isOneHero;
    const button = isOneHero ? view.continue_btn : view.normal_btn;
    engine.timers.once(tunable(Tunable.ConfirmDelay), this, () => {
      button.visible = true;
    });
    if (isOneHero) this.tellWhereHeroWaits(rowOf(rewardList[0]!));
    if (!isOneHero || !system.heroPicture) return;
    view.model_img.texture = system.heroPicture;
    view.model_img.visible = true;
    view.rewardList.visible = false;
  }

  /** Whoever is only unlocked has yet to be called. */
  private tellWhereHeroWaits({ Type, Name }: ItemConfig): void {
    if (Type !== ItemType.Character_Unlock) return;
    const { titleText, prizeName } = this.view;
    titleText.text = GetLangStr('Reward_heroUnlocked');
    prizeName.text = StringUtil.Format(GetLangStr('Reward_heroWaits'), GetLangStr(Name));
  }

  private fill(): void {
    const { rewardList: list, prizeName } = this.view;
    const { rewardList } = this.system.reward;
    const count = rewardList.length;
    const size = sizes[count] ?? crowd.size;
    list.renderHandler = (cell) => showReward(this, cell, cell.dataSource as RewardInfo, size > 1);
    list.visible = true;
    list.array = rewardList;
    list.scale(size);
    if (size === crowd.size) {
      list.width /= size;
      list.y += list.height - crowd.height * size;
      list.height = crowd.height;
    } else if (count > fewRewards) {
      list.width /= size;
      list.y -= (list.height * (size - 1)) / 2;
    } else if (count > 0) {
      centreCells(list);
      list.y = lightY - frameMiddle * size;
    }
    const alone = count === 1 ? rowOf(rewardList[0]!) : null;
    prizeName.text = alone && !wellKnown.includes(alone.Type) ? GetLangStr(alone.Name) : '';
    for (const cell of list.cells) cell.visible = false;
  }

  /** All prizes leap out of the light. */
  private appear(): void {
    const { view } = this;
    const { rewardList: list } = view;
    view.appear.once('complete', this, () => view.rest.play(true));
    view.appear.play();
    // a cell that scrolls away is used for another thing, and must have landed before
    list.scrollEnabled = false;
    engine.timers.once(list.cells.length * leap.each + leap.time, this, () => {
      list.scrollEnabled = true;
    });
    list.cells.forEach((cell, i) => {
      const place = { x: cell.x, y: cell.y, scaleX: 1, scaleY: 1, alpha: 1 };
      Object.assign(cell, {
        x: list.width / 2,
        y: frameMiddle,
        scaleX: 0,
        scaleY: 0,
        alpha: 0,
        visible: true,
      });
      engine.timers.once(i * leap.each, this, () => {
        engine.tweens.to(cell, place, leap.time, { ease: Easing.Cubic.Out });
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
