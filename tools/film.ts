/**
 * Plays a battle for pictures, with somebody who stands in for the player: /tools/film.html?step&mode=arena&seed=7. `hero` is the
 * id of the player's hero, `map` the row of a boss's map, `career` the only one that an arena lets in (1 to 3); `side=king`
 * lets the player hunt, `level` is one of the campaign's nights, and with `tough` he doesn't die. `state` is where the film
 * begins. With `dan` the player wears what is usual there, `player` names who stands in for him (`passive` only stands), and
 * `at=30,8` says where he begins.
 * `scene` shows a boss alone: `comes`, `falls`, or the number of one of his moves, 1 to 4. `npm run film` takes the pictures,
 * also of several maps at once, and writes below each what was to be heard since the last one.
 */

import { dressed } from '../content/balance/lineup';
import { dayAtDan } from '../content/tables/battle/wardrobe';
import { BattleBossStage, BattlePvPStage, createBattle } from '../src/battle/mode/stage';
import { GameState } from '../src/battle/rules/entity/game-state';
import { BattleType, RoleType } from '../src/battle/rules/entity/kinds';
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { preparedFor } from '../src/battle/rules/simulation/begin';
import { recordsOf } from '../src/battle/rules/simulation/contest';
import { type PlayerName, players } from '../src/battle/rules/simulation/players';
import { ConfigData } from '../src/data/config/config-data';
import { engine } from '../src/engine';
import { startInBrowser } from '../src/engine/host/browser';
import { BattleGhostStage } from '../src/ghost';
import { Main } from '../src/start/main';
import { listen, nameOf, type Wish } from './asked';
import { direct } from './boss-scene';
import { StandIn } from './stand-in';

const query = new URLSearchParams(location.search);
const number = (key: string, usual: number) => Number(query.get(key) ?? usual);

/** In milliseconds. */
const frame = 1000 / 60;

/** Lets a frame pass and draws it. Drawing takes most of the time, so only what becomes a picture is drawn. */
function drawOnce(): string {
  const { display } = engine.host as unknown as { display: { draw?: unknown } };
  delete display.draw;
  engine.frame(frame);
  display.draw = () => {};
  // the page loses it as soon as it has shown it
  return document.querySelector('canvas')!.toDataURL('image/png').split(',')[1]!;
}

function pass(frames: number): Promise<void> {
  const { playFrames } = window as unknown as { playFrames(ms: number, frames: number): Promise<void> };
  return playFrames(frame, frames);
}

function dress(dan: number, hero: number): void {
  const clothes = dressed(dayAtDan(dan), 1, hero);
  const contest = { type: BattleType.PvP, player: 'good', seed: 1, dan, ...clothes } as const;
  const { roleData, equipSuitData } = recordsOf(contest);
  roleData.selectRoleId = hero;
  Object.assign(app.appData, { roleData, equipSuitData });
  app.appData.userInfo.Dan = dan;
}

async function until(isSo: () => unknown): Promise<void> {
  while (!isSo()) await pass(1);
}

localStorage.setItem('isFirstBattle', '1');
await startInBrowser();
drawOnce();
const main = new Main();
await until(() => main.APP?.stage?.isStarted());
const { APP: app } = main;
app.appData.guideData.guideIndex = 99;
// the first battle of all spares the player the choice before the fight, and gives him all skills
engine.storage.set('isFirstBattle', '9');
if (query.has('dan')) dress(number('dan', 1), number('hero', 101));
const kinds = {
  arena: { type: BattleType.PvP, Stage: BattlePvPStage },
  boss: { type: BattleType.Boss, Stage: BattleBossStage },
  ghost: { type: BattleType.Ghost, Stage: BattleGhostStage },
};
const { Stage, type } = kinds[query.get('mode') as keyof typeof kinds] ?? kinds.arena;
let battle: BattleData;
let standIn: StandIn;

const scene = query.get('scene');

function placePlayer(x: number, z: number): void {
  const { moveComponent } = battle.playerInfo;
  moveComponent.pos = { x, y: moveComponent.pos.y, z };
  moveComponent.commit();
}

/** Begins a battle; it takes the place of the last one. */
async function begin(boss = number('map', 211)): Promise<void> {
  engine.random.seed(number('seed', 1));
  if (type === BattleType.Boss && !ConfigData.bossMapConfigs.has(boss))
    throw new Error(`No map has the number ${boss}`);
  const prepared = preparedFor({
    type,
    boss,
    dan: number('dan', 1),
    level: number('level', 0),
    side: query.get('side') === 'king' ? RoleType.GhostKing : RoleType.GhostMini,
  });
  prepared.trialHeroID = number('hero', 0);
  prepared.careerType = number('career', prepared.careerType);
  battle = createBattle(app, prepared);
  const stage = new Stage();
  app.runWithStage(stage, battle);
  // the better one leaves bosses to his mates
  const usualPlayer = type === BattleType.Boss ? 'simple' : 'good';
  const player = players[(query.get('player') ?? usualPlayer) as PlayerName];
  standIn = new StandIn(battle, stage, player(battle.playerInfo), query.has('tough'));
  battle.parallelQueue.addAction(standIn);
  const usual = type === BattleType.Ghost ? 'GhostKingUp' : 'Fight';
  const first =
    GameState[(scene === 'comes' ? 'BossShow' : (query.get('state') ?? usual)) as keyof typeof GameState];
  await until(() => battle.state >= first);
  if (scene && scene !== 'comes') direct(battle, scene);
  const at = query.get('at')?.split(',').map(Number);
  if (at) placePlayer(at[0]!, at[1]!);
  Object.assign(window, { battle });
}

let wishes: readonly Wish[] = [];
let told = 0;

/** From here on, `heard` answers what was to be heard since it was asked last, without music. */
function hear(): void {
  wishes = listen();
  told = 0;
}

function heard() {
  const last = wishes.slice(told).filter(({ isMusic }) => !isMusic);
  told = wishes.length;
  return last.map((wish) => {
    const { volume = 1, side = 0 } = wish.options;
    return { at: wish.at, name: nameOf(wish), volume, side };
  });
}

async function take(frames: number): Promise<string> {
  standIn.decline(frames);
  await pass(frames - 1);
  return drawOnce();
}

/** Lets the battle pass until its results come, but no longer than this. */
async function finish(seconds: number): Promise<void> {
  const end = engine.clock.now + seconds * 1000;
  while (battle.state < GameState.Settlement && engine.clock.now < end) {
    if (battle.state === GameState.Revive) battle.flowData.GoNextState();
    await pass(30);
  }
}

Object.assign(window, { film: { begin, pass, finish, take, hear, heard } });
try {
  await begin();
} finally {
  document.documentElement.dataset.ready = 'true';
}
