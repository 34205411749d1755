/*
 * Shows what an arena fight brought and offers a second star for a video. The dan and the chest
 * have mediators of their own, which begin with the values from before the fight and catch up
 * through notices. The queue runs in a fixed order: first the star or the celebration of a new
 * dan, then the experience, then the chest. The chest asks for the buttons when it is done, and
 * they lead to the video or back to the lobby.
 */
import { CallBackDurationAction } from '../../../app/actions';
import { GetLangStr } from '../../../app/language';
import { StringUtil } from '../../../app/utils/string-util';
import { ConfigData } from '../../../data/config/config-data';
import { RewardInfo } from '../../../data/records/reward-data';
import { SaveUserInfoCmd } from '../../../data/records/save-cmds';
import { createView } from '../../../engine/ui';
import { goToLobby } from '../../../services/navigation/go-to-lobby';
import { showReward } from '../reward-cell';
import { BattleResultBoxMediator } from './battle-result-box-mediator';
import { BattleRsltDanMediator } from './battle-rslt-dan-mediator';
import { type Rise, UpgradeStar } from './dan';
import { DanChangeMediator } from './dan-change-mediator';
import { ResultMediator } from './result-mediator';

/** Seconds. */
const promotionTime = 4;
const barTime = 2;

/** The result of a free fight in the arena: the player rises in his league, and his chest fills. */
export class BattleResultMediator extends ResultMediator {
  readonly view = createView('BattleResult/BattleRslt');
  protected readonly titles = ['victory', 'defeat'] as const;
  /**
   * Whether the video was taken; handed on when the player leaves.
   */
  private isDoubled = false;

  override doInit(): Promise<void> {
    const { view, app, system, outcome } = this;
    system.addMediator(new BattleRsltDanMediator(view.danView, outcome.before));
    system.addMediator(new BattleResultBoxMediator(view.boxView, outcome.before.chest));
    const { touchSystem } = app;
    // takeStar changes the screen as well as the records. riseOnceMore touches no view, so it can
    // also serve as the late gift.
    this.offer(view.double_btn, 'BattleResult.double', this.takeStar, {
      onPress: this.OnBtnDoubleClick,
      giveLate: this.riseOnceMore,
    });
    touchSystem.Regist(this, view.normal_btn, this.OnBtnContinueClick, 'BattleResult.continue');
    // ShowBtn brings the first two back when the queue is through.
    view.normal_btn.visible = view.double_btn.visible = view.adSpecial.visible = false;
    this.showNextDan();
    return super.doInit();
  }

  /** What awaits the player on the next dan. */
  private showNextDan(): void {
    const { danRequire_txt, danRes_box } = this.view;
    const { userInfo, danRewardData } = this.app.appData;
    // The dan is already the one after the fight. On the last dan there is no next row, so the
    // line about the requirement is hidden and the gift of the present dan is shown instead.
    const next = ConfigData.danConfigs.get(userInfo.Dan + 1);
    danRequire_txt.visible = next !== undefined;
    if (next) {
      danRequire_txt.text = StringUtil.Format(
        GetLangStr('BattleResultReward_getDan'),
        GetLangStr(next.OriName),
      );
    }
    const { config, state: isTaken } = danRewardData.GetDanRewardInfoById(next?.ID ?? userInfo.Dan)!;
    const { Items, Nums } = config;
    for (const [i, id] of Items.entries()) {
      const cell = danRes_box.addChild(createView('Reward/RewardItem'));
      showReward(this, cell, new RewardInfo(id, String(Nums[i]), ConfigData.itemConfig.get(id)!.Level));
      // a hero whom the player has, or the last gift of all
      if (isTaken) cell.num_txt.text = GetLangStr(next ? 'roleInfoItem_owned' : 'task_btn_received');
    }
  }

  protected RunRsltQueue(): void {
    const { system, systemData, outcome } = this;
    // The bar is queued before the chest hears of its points, so the action that the chest adds
    // comes after it.
    const goOn = () => {
      system.AddAction2Queue(this.expBar.fill(barTime, () => this.levelUp()));
      systemData.changeBoxExp();
      systemData.commit();
    };
    // With a new dan the rest waits until the celebration is over. Otherwise it begins at once,
    // and without a rise no star is lit.
    if (outcome.rise === 'dan') this.ShowDanChangePanal(goOn);
    else {
      if (outcome.rise === 'star') this.addStar();
      goOn();
    }
  }

  /**
   * Only tells the view. The star itself is in the records by then.
   */
  private addStar(): void {
    this.systemData.addStar();
    this.systemData.commit();
  }

  private ShowDanChangePanal(goOn: () => void): void {
    const { system, systemData } = this;
    // Kept in a variable so that hide removes the very panel that show added.
    const panel = new DanChangeMediator();
    const show = () => system.addMediator(panel);
    const hide = () => {
      // The panel goes first, so that the change of the dan below it can be seen, and only then do
      // experience and chest follow.
      system.removeBean(panel);
      systemData.addDan();
      systemData.commit();
      goOn();
    };
    system.AddAction2Queue(new CallBackDurationAction(this, promotionTime, show, hide));
  }

  // ---- ways on

  protected ShowBtn(): void {
    const { view, outcome, app } = this;
    const { Dan, DanStar } = app.appData.userInfo;
    // A dan with room for two stars offers the video at one star but not at two. Another star
    // would then raise the dan, and takeStar has no celebration for that.
    const isFull = DanStar === ConfigData.danConfigs.get(Dan)!.Star;
    view.normal_btn.visible = true;
    this.showDouble(outcome.isWin && !isFull);
  }

  private showDouble(isShown: boolean): void {
    this.view.double_btn.visible = isShown;
    // Without its neighbour the remaining button belongs in the middle.
    if (!isShown) this.view.normal_btn.centerX = 0;
  }

  /**
   * Counts the press; takeStar reports separately once the star is given.
   */
  private OnBtnDoubleClick(): void {
    this.report('3004');
    if (this.isFirst) this.report('105');
  }

  /** A second star for a video. */
  private takeStar(): void {
    this.isDoubled = true;
    if (this.isFirst) this.report('107');
    this.report('3007');
    if (this.app.appData.guideData.inGuide) this.report('21');
    // Hidden for good, so the video brings one star per result.
    this.showDouble(false);
    if (this.riseOnceMore() === 'star') this.addStar();
  }

  /**
   * The records change at once, and the kind of rise is returned without waiting for the save.
   * Listeners of the user's data hear of it only after the save.
   */
  private riseOnceMore(): Rise {
    const rise = UpgradeStar(this.app);
    void new SaveUserInfoCmd(this.app).send().then(() => this.app.appData.userInfo.commit());
    return rise;
  }

  private OnBtnContinueClick(): void {
    this.leave(() => goToLobby(this.app), this.isDoubled);
  }
}
