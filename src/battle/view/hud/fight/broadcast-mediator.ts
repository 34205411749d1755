import { DelayAction } from '../../../../app/actions';
import { ConfigData } from '../../../../data/config/config-data';
import { engine } from '../../../../engine';
import { createSkeleton, type SceneDesc, type Skeleton } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { FightMediator } from './fight-mediator';

const figures = { start: 'skeleton/KaiZhan.json', rankStart: 'skeleton/DuiJu.json' };
/** Seconds after which the fight begins whatever has become of the figure. */
const patience = 4;

/** Announces the fight, which begins when the announcement is over. */
export class BroadcastMediator extends FightMediator {
  private desc: Promise<SceneDesc | null> | undefined;
  private figure: Skeleton | undefined;
  private deadline: DelayAction<this> | undefined;

  override doInit(): Promise<void> {
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    if (this.battleData.IsNotBattleType(BattleType.Ghost)) this.desc = this.load();
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.clear();
    return super.doStop();
  }

  private load(): Promise<SceneDesc | null> {
    const path = this.isForNextDan() ? figures.rankStart : figures.start;
    return engine.assets.json<SceneDesc>(path).catch(() => null);
  }

  /** With all stars of a dan, a win in the arena leads to the next one. */
  private isForNextDan(): boolean {
    const { Dan, DanStar } = this.app.appData.userInfo;
    return (
      this.battleData.IsThisBattleType(BattleType.PvP) && DanStar === ConfigData.danConfigs.get(Dan)?.Star
    );
  }

  private OnStateChange(): void {
    this.clear();
    if (this.battleData.isThisState(GameState.GameStarAction)) void this.announce();
  }

  private async announce(): Promise<void> {
    this.deadline = new DelayAction(patience, this, this.beginFight);
    this.app.updateSystem.regist(this.deadline);
    const desc = await (this.desc ?? this.load());
    if (!this.isWaiting() || this.figure) return;
    if (!desc) {
      this.beginFight();
      return;
    }
    this.figure = createSkeleton(desc);
    this.view.drogonBox.addChild(this.figure);
    this.figure.once('stopped', this, this.beginFight);
    this.figure.play(0);
  }

  private isWaiting(): boolean {
    return this.deadline !== undefined && this.battleData.isThisState(GameState.GameStarAction);
  }

  private beginFight(): void {
    if (!this.isWaiting()) return;
    const { battleData } = this;
    this.clear();
    battleData.startTime = battleData.now();
    battleData.startDate = new Date();
    battleData.flowData.GoNextState();
    battleData.commit();
  }

  private clear(): void {
    if (this.deadline) this.app.updateSystem.unregist(this.deadline);
    this.deadline = undefined;
    this.figure?.destroy();
    this.figure = undefined;
  }
}
