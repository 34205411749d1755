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
    this.listen(this.battleData, BattleData.DECIDED, this.settle);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.showSettlement);
    this.listen(this.battleData, BattleData.SHOW_KILL_BOSS_TIP, this.ShowKillBossTip);
    return super.doInit();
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
