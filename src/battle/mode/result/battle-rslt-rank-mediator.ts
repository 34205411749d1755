/*
 * Lists the fighters by rank and the player's loot, then leads on to the result screen of the
 * campaign or of the arena. The fight is settled before this screen is built, so the plain button
 * pays nothing and only moves on, while the doubling one grants the loot a second time first. Both
 * ways meet in `showResult`, which lets one call through. The layout is narrowed to the rows there
 * are, and again whenever the view is resized.
 */
import { GetLangStr } from '../../../app/language';
import { ScreenAdapter } from '../../../app/screen-adapter';
import { centreCells } from '../../../app/utils/centre-cells';
import { Tunable, tunable } from '../../../data/config/tunables';
import { grantReward } from '../../../data/records/grant-reward';
import type { ItemInfo } from '../../../data/records/item-info';
import { engine } from '../../../engine';
import { createView, type ViewOf } from '../../../engine/ui';
import { SoundDefine } from '../../../services/audio/sound-define';
import { openLateBonus } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import type { BattleEntity } from '../../rules/fighter/battle-entity';
import type { BattleData } from '../../rules/match/battle-data';
import { showLoot } from '../item-card';
import { BattleResultMediator } from './battle-result-mediator';
import { BattleResultRebirthMediator } from './battle-result-rebirth-mediator';
import type { BattleRsltSystem } from './battle-rslt-system';
import { prefetchPromotion } from './dan-change-mediator';
import { rewardsOf } from './loot';
import type { Outcome } from './outcome';

/**
 * Ranks 1 to 3 show a picture, later ones their number.
 */
const medals = 3;
/** Between the two buttons, in pixels. */
const buttonSpace = 50;

/** Shows who fought how well, and what the player takes home: once, or twice for a video. */
export class BattleRsltRankMediator extends ScreenMediator<BattleRsltSystem> {
  readonly view = createView('BattleResult/BattleRsltRank');
  private isOver = false;
  /** Stage pixels above and below what is shown. */
  private free = 0;

  constructor(
    private readonly battleData: BattleData,
    private readonly outcome: Outcome,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app, battleData, outcome } = this;
    ScreenAdapter.fit(view.adapter);
    const giveLate = () => openLateBonus(this.stage, rewardsOf(outcome.loot));
    this.offer(view.double_btn, 'BattleRsltRank.double', this.takeTwice, { giveLate });
    app.touchSystem.Regist(this, view.BtnReward, this.showResult, 'BattleRsltRank.get');
    // The handler is set before the array, so that no row can be drawn without it.
    view.list.renderHandler = (cell) => this.RankRenderHandler(cell);
    view.list.array = battleData.rankArray;
    view.rewardList.renderHandler = (cell) => showLoot(this, cell, cell.dataSource as ItemInfo);
    view.rewardList.array = outcome.loot;
    centreCells(view.rewardList);
    view.confetti.visible = outcome.isWin;
    this.offerButtons();
    // The records hold the new dan by now, so the right badges are fetched. Nothing waits for them
    // here.
    if (outcome.rise === 'dan') prefetchPromotion(app);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToModuleLayer(this.view);
    this.closeUp();
    this.view.on('resize', this, this.closeUp);
    this.app.audioSystem.playMusic(SoundDefine.Music_Bg);
    if (this.outcome.loot.length > 0) this.app.audioSystem.playSound(SoundDefine.SFX_Reward);
    return super.doStart();
  }

  /** Who falls early sees only those who fell before him: the screen leaves no room for more. */
  private closeUp(): void {
    const { adapter, list } = this.view;
    const squeeze = (height: number) => {
      adapter.top += height;
      adapter.bottom += height;
    };
    // Takes back the inset of the last call. Otherwise each resize would add another one on top.
    squeeze(-this.free);
    // The last row has no gap below it, so one `spaceY` comes off.
    const rows = list.array.length * (list.cellHeight + list.spaceY) - list.spaceY;
    // With a height of 600 and four rows of 50 with gaps of 10, the rows take 4 * 60 - 10 = 230,
    // which leaves 185 above and below. More rows than fit give 0, never a negative inset.
    this.free = Math.max(0, list.height - rows) / 2;
    squeeze(this.free);
  }

  /** At first only the button that doubles is there. Without loot there is nothing to double. */
  private offerButtons(): void {
    const { view } = this;
    const hasLoot = this.outcome.loot.length > 0;
    view.rewardList.visible = hasLoot;
    view.none_txt.visible = !hasLoot;
    view.double_btn.scaleX = hasLoot ? 1 : 0;
    if (!hasLoot) {
      view.text_reward.text = GetLangStr('Reward_continue');
      return;
    }
    // The plain button is hidden by its scale and comes back after the delay. The gap between the
    // buttons is set only then, together with the second button.
    view.BtnReward.scaleX = 0;
    engine.timers.once(tunable(Tunable.ConfirmDelay), this, () => {
      view.btnGroup.space = buttonSpace;
      view.BtnReward.scaleX = 1;
    });
  }

  private RankRenderHandler(cell: ViewOf<'BattleResult/BattleRsltRankItem'>): void {
    const { assetSystem } = this.app;
    const fighter = cell.dataSource as BattleEntity;
    const { Rank, killCount } = fighter.currentAttribute;
    const hasMedal = Rank <= medals;
    cell.bg.skin = assetSystem.LoadBattleRsltRankAsset(this.battleData.IsPlayer(fighter) ? 'tiao1' : 'tiao4');
    // Picture and number are both set on every call, so a cell drawn again for another fighter
    // keeps nothing of the former one.
    cell.rankIcon.visible = hasMedal;
    if (hasMedal) cell.rankIcon.skin = assetSystem.LoadBattleRsltRankAsset(Rank);
    cell.rankTxt.text = hasMedal ? '' : String(Rank);
    cell.name_txt.text = fighter.nick;
    cell.kill_txt.text = String(killCount);
  }

  /**
   * `settle` has granted the loot once, so granting the same list again makes it double: 15 of a
   * thing become 30.
   */
  private takeTwice(): void {
    grantReward(this.app, rewardsOf(this.outcome.loot));
    this.showResult();
  }

  /** The loot itself is the player's already. */
  private showResult(): void {
    // Both buttons end here. Without the guard a second call would add another result screen.
    if (this.isOver) return;
    this.isOver = true;
    this.view.double_btn.disabled = true;
    const { battleData, outcome, system } = this;
    const isCampaign = battleData.battlePrepareData.RebirthConfig !== undefined;
    const Result = isCampaign ? BattleResultRebirthMediator : BattleResultMediator;
    system.addMediator(new Result(battleData, outcome));
  }
}
