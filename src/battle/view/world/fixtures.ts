import type { Object3D } from 'three';
import type { BaseApp } from '../../../app/base-app';
import { CareerType } from '../../../data/config/career-type';
import { engine } from '../../../engine';
import type { Headless } from '../../../engine/host/headless';
import { findChild } from '../../../engine/scene';
import { startGame } from '../../../start/fixtures';
import { BattleBossStage, BattlePvPStage, createBattle } from '../../mode/stage';
import { GameState } from '../../rules/entity/game-state';
import { BattleType } from '../../rules/entity/kinds';
import type { BattleData } from '../../rules/match/battle-data';
import { BattlePrepareData } from '../../rules/match/battle-prepare-data';

export interface Seen {
  host: Headless;
  app: BaseApp;
  battle: BattleData;
  /** A node of the battle's scene. */
  find: (name: string) => Object3D;
}

/** For tests: a battle of the game with all that is seen of it, where only the player has come to fight. */
export async function watchBattle(type = BattleType.PvP, state = GameState.Fight): Promise<Seen> {
  const { host, app } = await startGame({ isFirstBattle: '2' });
  app.appData.guideData.guideIndex = 99;
  engine.random.seed(7);
  const isBoss = type === BattleType.Boss;
  const choice = {
    battleType: type,
    roleCount: 2,
    BossMapId: isBoss ? 211 : 0,
    trialEquipSkin: 1,
    careerType: CareerType.Warrior,
  };
  const battle = createBattle(app, Object.assign(new BattlePrepareData(), choice));
  app.runWithStage(isBoss ? new BattleBossStage() : new BattlePvPStage(), battle);
  await host.until(() => battle.state >= state);
  for (const { statusComponent } of battle.entityComponent.players.slice(1))
    statusComponent.prepareState = true;
  return { host, app, battle, find: (name) => findChild<Object3D>(battle.scene!, name)! };
}
