/*
 * Builds the screen after a ghost battle from the outcome it is handed. While it is set up, the
 * buttons are hidden, the rewards laid out and a figure of the player's side is drawn into a
 * texture. Once started, it fills the experience bar through the system's animation queue, and
 * only the end of that filling brings out the buttons. From there the player either takes the
 * rewards a second time, which fills the same row again with doubled counts, or continues to the
 * next place.
 */
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { centreCells } from '../../app/utils/centre-cells';
import { showItem } from '../../battle/mode/item-card';
import { ExpBar } from '../../battle/mode/result/exp-bar';
import { MotionState } from '../../battle/rules/entity/motion-state';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { UIRoleData } from '../../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { ConfigData } from '../../data/config/config-data';
import { EquipType, ItemType } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import { grantReward } from '../../data/records/grant-reward';
import { ItemUtils } from '../../data/records/item-utils';
import type { RewardInfo } from '../../data/records/reward-data';
import { Vector3 } from '../../engine/core/maths';
import { createView, type ViewOf } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { openLateBonus } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import type { GhostResultSystem } from './ghost-result-system';
import type { Outcome } from './outcome';

/** Seconds in which the experience flows in. */
const barTime = 2;
/** Whoever lost turns his back. */
const beaten = new Vector3(0, -135, 0);
/** Kinds of equipment from here on are runes. */
const firstRune = EquipType.ATK;

/** Victory or defeat, what the player takes home, and how his level grows. */
export class GhostResultMediator extends ScreenMediator<GhostResultSystem> {
  /**
   * Has to stand above the row field, whose initialiser reads the layout from it.
   */
  readonly view = createView('Ghost/GhostRslt');
  /** Where the screen holds the row of rewards. */
  private readonly row = { left: this.view.rewardList.left, right: this.view.rewardList.right };
  /**
   * What the row shows now: first the plain rewards, after the video the doubled ones. The outcome
   * itself keeps the plain list.
   */
  private rewardList: RewardInfo[];
  private expBar!: ExpBar;

  constructor(
    private readonly battleData: BattleData,
    private readonly outcome: Outcome,
  ) {
    super();
    this.rewardList = outcome.rewards;
  }

  override doInit(): Promise<void> {
    const { view, outcome } = this;
    const title = outcome.isWin ? 'open_victory' : 'open_defeat';
    ScreenAdapter.fit(view.adapter);
    view.resTitle_img.skin = this.app.assetSystem.LoadGhostAsset(title);
    view.word_img.skin = GetLangStr(outcome.isWin ? 'Result_won' : 'Result_lost');
    view.btn_win.visible = view.btn_lose.visible = view.double_btn.visible = false;
    // The view calls its mask exp_mask, while the bar expects it as expPro_img, hence the new
    // name.
    const { lvNum_txt, expNum_txt, expBarNum_txt, exp_mask: expPro_img } = view;
    this.expBar = new ExpBar(
      { lvNum_txt, expNum_txt, expBarNum_txt, expPro_img },
      outcome.before,
      outcome.exp,
      true,
    );
    // Set before the row is first filled. It looks the list up anew for each cell, so the same
    // handler also serves the doubled rewards.
    view.rewardList.renderHandler = (cell, index) => this.updateItems(cell, this.rewardList[index]!);
    this.fillRow();
    this.AddUIRole();
    this.addTouch();
    return super.doInit();
  }

  private addTouch(): void {
    const { touchSystem } = this.app;
    const { btn_win, btn_lose, double_btn } = this.view;
    this.offer(double_btn, 'GhostResult.double', this.takeTwice, {
      onPress: this.OnBtnDoubleClick,
      // A bonus that comes late is opened by the stage with the plain rewards, without touching
      // this view.
      giveLate: () => openLateBonus(this.stage, this.outcome.rewards),
    });
    for (const button of [btn_win, btn_lose])
      touchSystem.Regist(this, button, this.OnBtnContinueClick, 'GhostResult.continue');
  }

  private AddUIRole(): void {
    const { battleData, outcome, view } = this;
    const isMini = battleData.battlePrepareData.isGhostMini;
    const ghost = isMini ? UIRoleData.createGhostMiniData() : UIRoleData.createGhostKingData();
    ghost.motion = outcome.isWin ? MotionState.Victory : MotionState.Defeated;
    if (!outcome.isWin) ghost.DefaultEulerAngles = beaten;
    // The figure lives in a system of its own on the stage; this screen only shows the texture it
    // is drawn into.
    this.stage.addSystem(new UIRoleSystem(), ghost);
    view.roleView_img.texture = ghost.renderTexture.texture;
  }

  override doStart(): Promise<void> {
    const { app, outcome, system } = this;
    app.layerSystem.addToModuleLayer(this.view);
    app.audioSystem.playMusic(outcome.isWin ? SoundDefine.Battle_Win : SoundDefine.Battle_Lose, 1);
    // The first callback sounds for a new level, the second shows the buttons, so nobody can leave
    // or double before the bar is full.
    system.aniQueue.addAction(
      this.expBar.fill(
        barTime,
        () => app.audioSystem.playSound(SoundDefine.SFX_Level_Up),
        () => this.ShowBtn(),
      ),
    );
    // The queue moves only while it gets frames; without this line the bar would stand still and
    // the buttons would never appear.
    this.runFrames(system.aniQueue);
    return super.doStart();
  }

  private ShowBtn(): void {
    const { double_btn, btn_win, btn_lose } = this.view;
    double_btn.visible = true;
    btn_win.visible = this.outcome.isWin;
    btn_lose.visible = !this.outcome.isWin;
  }

  /** Twice as many rewards need more of the row than those before. */
  private fillRow(): void {
    const { rewardList } = this.view;
    // Every filling starts from the layout the view was built with: NaN clears the centring, and
    // left and right get their first values back. Otherwise the longer list would be laid out in
    // the space left by the shorter one.
    Object.assign(rewardList, { centerX: Number.NaN, ...this.row });
    rewardList.array = this.rewardList;
    centreCells(rewardList);
  }

  private updateItems(cell: ViewOf<'Ghost/RewardItem'>, { ItemId, Count, Level = 0 }: RewardInfo): void {
    const row = ConfigData.itemConfig.get(ItemId)!;
    const {
      quality_bg: quality,
      itemIcon: icon,
      frag_img,
      num_txt,
      lv_txt: level,
      career_txt: career,
    } = cell;
    // Comes first, because the lines below adjust the level and career texts on the same cell.
    showItem(this, { cell, quality, icon, level, career }, row);
    if (row.Type === ItemType.Equip) {
      level.visible = Level > 0;
      // Runes are numbered from 1: firstRune itself gives FuWenType_1, the kind after it
      // FuWenType_2.
      if (row.EquipType >= firstRune) career.text = GetLangStr(`FuWenType_${row.EquipType - firstRune + 1}`);
    }
    // Any type but these two finds no entry, and the undefined badge then hides the corner
    // picture.
    const badge = { [ItemType.Character_Unlock]: 'lockIcon', [ItemType.Fragment]: 'fragIcon' }[
      row.Type as number
    ];
    frag_img.visible = badge !== undefined;
    if (badge) frag_img.skin = this.app.assetSystem.LoadItemIconAsset(badge);
    // Coins and diamonds show their number even when it is 1; other things only from 2 on, so a
    // single sword has an empty text.
    const isCounted = row.Type === ItemType.Coin || row.Type === ItemType.Diamond || Number(Count) > 1;
    num_txt.text = isCounted ? BigNumberHelper.converStr(Count) : '';
  }

  private OnBtnDoubleClick(): void {
    // Runs on the press, before it is known whether the rewards are doubled. A defeat isn't
    // reported.
    if (!this.outcome.isWin) return;
    this.report('3004');
    if (this.battleData.isFirstBattle === 1) this.report('105');
  }

  /** The same once more, for a video. */
  private takeTwice(): void {
    const { view, outcome } = this;
    view.double_btn.visible = false;
    // With the double button gone, the remaining button moves to the middle. Both are moved,
    // though only one of them is visible.
    view.btn_win.centerX = view.btn_lose.centerX = 0;
    // Grants the plain rewards once more, while the doubled list is only for show: with 50 coins
    // in the outcome, 50 are granted here and the row reads 100.
    grantReward(this.app, outcome.rewards);
    this.rewardList = ItemUtils.RateReward(outcome.rewards, 2);
    this.fillRow();
  }

  private OnBtnContinueClick(): void {
    const { guideData, userInfo } = this.app.appData;
    // A win inside the tutorial doesn't count towards the player's wins, but the way out below is
    // the same for everyone.
    if (this.outcome.isWin && !guideData.inGuide) userInfo.addWinCount();
    if (guideData.inGuide) this.report('19');
    this.app.jumpSystem.JumpByJumpType(JumpType.Rebirth);
  }

  private report(code: string): void {
    this.app.cpsSystem.EventRequest(code);
  }
}
