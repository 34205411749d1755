import type { BaseMediator } from '../../../../app/base-mediator';
import { BaseSystem } from '../../../../app/base-system';
import type { Notice } from '../../../../app/notice';
import { engine } from '../../../../engine';
import { GameState } from '../../../rules/entity/game-state';
import { BattleData } from '../../../rules/match/battle-data';
import { BossReviveMediator } from './boss-revive-mediator';
import { GhostKingAddTimeMediator } from './ghost-king-add-time-mediator';
import { GhostMiniReviveMediator } from './ghost-mini-revive-mediator';
import { ReviveMediator } from './revive-mediator';

/** Milliseconds after which an offer opens although its pictures are still on their way. */
const patience = 1500;
/** Milliseconds in which whoever falls in a fight sees himself fall, and by whom. */
const fallTime = 900;

type Killer = string | null;

/** By what asks for it: the offer, and the only state in which it makes sense. */
const offers: readonly [Notice<[killer?: Killer]>, GameState, new (killer: Killer) => BaseMediator][] = [
  [BattleData.SHOW_REVIVE, GameState.Fight, ReviveMediator],
  [BattleData.SHOW_BOSS_REVIVE, GameState.Fight, BossReviveMediator],
  [BattleData.SHOW_GHOST_MINI_REVIVE, GameState.Revive, GhostMiniReviveMediator],
  [BattleData.SHOW_GHOST_KING_ADD_TIME, GameState.Revive, GhostKingAddTimeMediator],
];

/** Offers to go on after a defeat. */
export class ReviveSystem extends BaseSystem<undefined, BattleData> {
  private pictures = Promise.resolve();

  override doInit(): Promise<void> {
    for (const [notice, state, Offer] of offers)
      this.listen(this.stageData, notice, (killer = null) => {
        void this.show(new Offer(killer), state);
      });
    this.pictures = this.app.assetSystem.load('res/atlas/Revive.atlas');
    return super.doInit();
  }

  private async show(offer: BaseMediator, state: GameState): Promise<void> {
    const { stageData: battle } = this;
    const wait = (ms: number) => new Promise<void>((end) => engine.timers.once(ms, this, end));
    const hasFallen = state === GameState.Fight ? wait(fallTime) : undefined;
    await Promise.all([Promise.race([this.pictures, wait(patience)]), hasFallen]);
    if (this.isStarted() && battle.isThisState(state) && !battle.hasBossFallen) this.addMediator(offer);
  }
}
