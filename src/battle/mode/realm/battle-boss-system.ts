import { GameState } from '../../rules/entity/game-state';
import { BattleData } from '../../rules/match/battle-data';
import { KillBossTipMediator } from '../../view/hud';
import { BattleSystem } from '../stage/battle-system';
import { BossResultSystem } from './boss-result-system';
import { type Outcome, settle } from './outcome';

/** Runs a fight against a boss, and ends it with its result. */
export class BattleBossSystem extends BattleSystem {
  private battleData!: BattleData;
  private outcome: Promise<Outcome> | null = null;

  override doInit(): Promise<void> {
    this.battleData = this.stageData;
    this.battleData.regist(BattleData.DECIDED, this, this.settle);
    this.battleData.regist(BattleData.STATE_CHANGE, this, this.showSettlement);
    this.battleData.regist(BattleData.SHOW_KILL_BOSS_TIP, this, this.ShowKillBossTip);
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.battleData?.unregist(BattleData.DECIDED, this);
    this.battleData?.unregist(BattleData.STATE_CHANGE, this);
    this.battleData?.unregist(BattleData.SHOW_KILL_BOSS_TIP, this);
    return super.doStop();
  }

  private settle(): Promise<Outcome> {
    this.outcome ??= settle(this.app, this.battleData);
    return this.outcome;
  }

  private showSettlement(): void {
    if (this.battleData.isThisState(GameState.Settlement)) this.EnterResultView();
  }

  private EnterResultView(): void {
    this.stage.addSystem(new BossResultSystem(this.settle()));
  }

  private ShowKillBossTip(nick: string): void {
    this.addMediator(new KillBossTipMediator(nick));
  }
}
