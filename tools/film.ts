/**
 * Plays a battle for pictures: /tools/film.html?step&mode=arena&seed=7. `hero` and `boss` choose who fights, `map` the row
 * of the map. `npm run film` takes the pictures.
 */
import type { BattleEntity } from '../src/battle/rules/entity/battle-entity';
import { BattleType } from '../src/battle/rules/entity/kinds';
import { BattleData } from '../src/battle/rules/match/battle-data';
import { BattlePrepareData } from '../src/battle/rules/match/battle-prepare-data';
import { GameState } from '../src/battle/rules/match/game-state';
import { Silence } from '../src/battle/rules/match/outside';
import { RandomSource } from '../src/engine/core/random';
import { startInBrowser } from '../src/engine/host/browser';
import { Main } from '../src/start/main';
import { FilmStage } from './film-stage';
import { passTime } from './pass-time';

const query = new URLSearchParams(location.search);
const number = (key: string, usual: number) => Number(query.get(key) ?? usual);

/** Lets frames pass until something is so; files take real time. */
async function until(isSo: () => unknown): Promise<void> {
  while (!isSo()) {
    passTime(1 / 60);
    await new Promise((resolve) => setTimeout(resolve));
  }
}

localStorage.setItem('isFirstBattle', '2');
const engine = await startInBrowser();
engine.random.seed(number('seed', 1));
const main = new Main();
await until(() => main.APP?.stage?.isStarted());
const { APP: app } = main;

const battle = new BattleData(new Silence(app.appData), new RandomSource(number('seed', 1)));
const isBoss = query.get('mode') === 'boss';
battle.battlePrepareData = Object.assign(new BattlePrepareData(), {
  battleType: isBoss ? BattleType.Boss : BattleType.PvP,
  roleCount: 10,
  BossMapId: number('map', 1),
  trialHeroID: number('hero', 0),
});
const stage = new FilmStage();
app.runWithStage(stage, battle);
await until(() => stage.isStarted());
stage.direct = () => {
  if (battle.state < GameState.Fight && battle.frames > 30) battle.flowData.GoNextState();
  for (const player of battle.entityComponent.players) wander(player);
};

/** Everybody walks somewhere, until there are people who know better. */
function wander(player: BattleEntity): void {
  const { moveComponent, statusComponent } = player;
  if (player.behaviorTree) return;
  const [x, z] = [engine.random.next() - 0.5, engine.random.next() - 0.5];
  if (battle.frames % 90 === 0) {
    moveComponent.rotateDirection = { x, y: 0, z };
    const { pos } = moveComponent;
    moveComponent.path = [pos.clone().set(pos.x + x * 20, 0.05, pos.z + z * 20)];
    moveComponent.nextPathIndex = 0;
    statusComponent.isMove = 1;
    statusComponent.commit();
  }
}

Object.assign(window, { battle, film: { pass: passTime } });
document.documentElement.dataset.ready = 'true';
