import { createBattle } from '../battle/mode/stage';
import { GameState } from '../battle/rules/entity/game-state';
import { BattleType, type RoleType } from '../battle/rules/entity/kinds';
import type { BattleData } from '../battle/rules/match/battle-data';
import { BattlePrepareData } from '../battle/rules/match/battle-prepare-data';
import { engine } from '../engine';
import { type Game, startGame } from '../start/fixtures';
import { BattleGhostStage } from './battle-ghost-stage';

export interface Hunt extends Game {
  battle: BattleData;
  /** Lets seconds of the game pass. */
  pass: (seconds: number) => Promise<void>;
}

/** For tests: a game of hide-and-seek with all that is seen of it, from one of its states on. */
export async function startHunt(roleType: RoleType, state: GameState): Promise<Hunt> {
  const game = await startGame({ isFirstBattle: '1' });
  game.app.appData.guideData.guideIndex = 99;
  engine.storage.set('isFirstBattle', '0'); // without the choice before the fight
  engine.random.seed(7);
  const choice = { battleType: BattleType.Ghost, GhostMapId: 1, roleCount: 6, addTipListTime: 100, roleType };
  const battle = createBattle(game.app, Object.assign(new BattlePrepareData(), choice));
  game.app.runWithStage(new BattleGhostStage(), battle);
  await game.host.until(() => battle.state >= state, 60_000);
  return { ...game, battle, pass: (seconds) => game.host.play(1000 / 60, seconds * 60) };
}

/** For tests: the same, in which no ghost does anything by itself. */
export async function startQuietHunt(roleType: RoleType, state = GameState.Fight): Promise<Hunt> {
  const hunt = await startHunt(roleType, state);
  for (const ghost of hunt.battle.entityComponent.players) ghost.behaviorTree = null;
  return hunt;
}
