import { GetLangStr } from '../../../app/language';
import { ScreenAdapter } from '../../../app/screen-adapter';
import { KnownItem } from '../../../data/config/known-items';
import { Vector3 } from '../../../engine/core/maths';
import type { ViewOf } from '../../../engine/ui';
import { SoundDefine } from '../../../services/audio/sound-define';
import { ScreenMediator } from '../../../services/screen-mediator';
import { MotionState } from '../../rules/entity/motion-state';
import type { BattleData } from '../../rules/match/battle-data';
import { UIRoleData } from '../../view/preview/ui-role-data';
import { UIRoleSystem } from '../../view/preview/ui-role-system';
import { BattleResultRewardMediator } from './battle-result-reward-mediator';
import type { BattleRsltSystem } from './battle-rslt-system';
import { BattleRsltUIData } from './battle-rslt-ui-data';
import { ExpBar } from './exp-bar';
import type { Outcome } from './outcome';
import { reportFightTime } from './reports';

type ResultView = ViewOf<'BattleResult/BattleRslt'> | ViewOf<'BattleResult/BattleRsltRebirth'>;

/** Places that have a sign of their own. */
const signs = 3;
/** Whoever lost turns his back. His cape hangs lower than his feet, so that he stands further up in the picture. */
const beaten = { angles: new Vector3(0, -135, 0), place: new Vector3(0, 0.16, 0) };

/** What all results of the arena show: the outcome, the hero, and what he earned. */
export abstract class ResultMediator extends ScreenMediator<BattleRsltSystem> {
  abstract override readonly view: ResultView;
  /** Pictures for a win and for a loss. */
  protected abstract readonly titles: readonly [won: string, lost: string];
  protected expBar!: ExpBar;

  constructor(
    protected readonly battleData: BattleData,
    protected readonly outcome: Outcome,
  ) {
    super();
  }

  protected abstract RunRsltQueue(): void;
  protected abstract ShowBtn(): void;

  override doInit(): Promise<void> {
    ScreenAdapter.fit(this.view.adapter);
    this.listen(this.systemData, BattleRsltUIData.SHOW_BTN, this.ShowBtn);
    reportFightTime(this.app, this.battleData);
    this.showOutcome();
    this.AddUIRole();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, outcome, system, app } = this;
    app.layerSystem.addToModuleLayer(view);
    app.audioSystem.playMusic(outcome.isWin ? SoundDefine.Battle_Win : SoundDefine.Battle_Lose, 1);
    system.addMediator(new BattleResultRewardMediator(KnownItem.Coins, outcome.coins), view.normalRes_box);
    system.addMediator(
      new BattleResultRewardMediator(KnownItem.Diamonds, outcome.diamonds),
      view.normalRes_box,
    );
    this.RunRsltQueue();
    return super.doStart();
  }

  private showOutcome(): void {
    const { view, outcome, titles } = this;
    const { assetSystem } = this.app;
    const { place, isWin, isMvp } = outcome;
    view.resTitle_img.skin = assetSystem.LoadBattleResSpriteAsset(titles[isWin ? 0 : 1]);
    view.word_img.skin = GetLangStr(isWin ? 'Result_won' : 'Result_lost');
    view.rank_img.visible = place <= signs;
    if (place <= signs) view.rank_img.skin = assetSystem.LoadBattleResSpriteAsset(`di${place}ming`);
    view.mvpIcon_img.visible = isMvp;
    view.expRate_txt.visible = false;
    this.expBar = new ExpBar(view, outcome.before, outcome.exp);
  }

  private AddUIRole(): void {
    const { app, battleData, outcome } = this;
    const { roleData } = app.appData;
    roleData.selectRoleId = battleData.playerInfo.roleConfig.ID; // the lobby shows him, too
    roleData.commit();
    const hero = UIRoleData.createBattleData(battleData);
    hero.motion = outcome.isWin ? MotionState.Victory : MotionState.Defeated;
    if (!outcome.isWin) {
      hero.DefaultEulerAngles = beaten.angles;
      hero.pos = beaten.place;
    }
    this.stage.addSystem(new UIRoleSystem(), hero);
    this.view.roleView_img.texture = hero.renderTexture.texture;
  }

  protected levelUp(): void {
    this.app.audioSystem.playSound(SoundDefine.SFX_Level_Up);
  }

  protected report(code: string): void {
    this.app.cpsSystem.EventRequest(code);
  }

  /** The first battle after the tutorial. */
  protected get isFirst(): boolean {
    return this.battleData.isFirstBattle === 1;
  }

  /** Goes on to another stage, by way of an ad that nobody waits for; whoever has just watched a video is spared. */
  protected leave(go: () => void, hasWatched = false): void {
    const { app, battleData, outcome } = this;
    const { guideData, userInfo } = app.appData;
    if (this.isFirst) for (const code of ['106', '108']) this.report(code);
    const isAdDue = battleData.isFirstBattle !== 0 && battleData.advanceConsume === 0 && !hasWatched;
    if (isAdDue) app.adSystem.showAd(this, 'BattleResultMediator.BackHome');
    if (outcome.isWin) this.report('3006');
    go();
    if (guideData.inGuide) this.report(guideCode(outcome.isWin, hasWatched));
    else if (outcome.isWin) userInfo.addWinCount();
  }
}

function guideCode(isWin: boolean, isDoubled: boolean): string {
  if (!isWin) return '33';
  return isDoubled ? '22' : '23';
}
