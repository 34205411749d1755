/**
 * Plays a battle for pictures, with somebody who stands in for the player: /tools/film.html?step&mode=arena&seed=7. `hero` is the
 * id of the player's hero, `map` the row of a boss's or a haunted house's map, `side=king` lets the player hunt, and with `tough` he doesn't die; `state` is where the
 * film begins. With `dan` the player wears what is usual there. `scene` shows a boss alone: `comes`, `falls`, or the number of
 * one of his moves, 1 to 4. `npm run film` takes the pictures, also of several maps at once.
 */

import { dressed } from '../content/balance/lineup';
import { dayAtDan } from '../content/tables/battle/wardrobe';
import { BaseAction } from '../src/app/actions';
import { BattleBossStage, BattlePvPStage, createBattle } from '../src/battle/mode/stage';
import type { BattleStage } from '../src/battle/mode/stage/battle-stage';
import type { BattleEntity } from '../src/battle/rules/entity/battle-entity';
import { BattleType, RoleType } from '../src/battle/rules/entity/kinds';
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { BattlePrepareData } from '../src/battle/rules/match/battle-prepare-data';
import { GameState } from '../src/battle/rules/match/game-state';
import { recordsOf } from '../src/battle/rules/simulation/contest';
import { players } from '../src/battle/rules/simulation/players';
import { DamageInfo } from '../src/battle/rules/skill/damage-info';
import { DamageType } from '../src/data/config/skill-codes';
import { SkillInfo } from '../src/data/stats/skill-info';
import { engine } from '../src/engine';
import { startInBrowser } from '../src/engine/host/browser';
import { BattleGhostStage } from '../src/ghost';
import { Main } from '../src/start/main';

const query = new URLSearchParams(location.search);
const number = (key: string, usual: number) => Number(query.get(key) ?? usual);
/** Frames in which the player looks at what he is offered. */
const thinkingTime = 100;

/** Drawing takes most of the time; only what becomes a picture is drawn. */
function drawOnce(): string {
  const { display } = engine.host as unknown as { display: { draw?: unknown } };
  delete display.draw;
  engine.frame(0);
  display.draw = () => {};
  // the page loses it as soon as it has shown it
  return document.querySelector('canvas')!.toDataURL('image/png').split(',')[1]!;
}

function pass(frames: number): Promise<void> {
  const { playFrames } = window as unknown as { playFrames(ms: number, frames: number): Promise<void> };
  return playFrames(1000 / 60, frames);
}

function heal({ currentAttribute, attributeComponent }: BattleEntity): void {
  currentAttribute.hp = attributeComponent.maxHpValue;
  currentAttribute.commit();
}

/** Takes the first skill that is offered at a new level. */
function learn(): void {
  const { SkillChoose, SkillIcon_1: icon } = stage.view;
  if (!SkillChoose.visible) return;
  const { x, y } = icon.localToGlobal(icon.width / 2, icon.height / 2);
  engine.stage.touches.press(9, x, y);
  engine.stage.touches.release(9, x, y);
}

/** The battle itself lets him play, after the game's own pads have found that nobody touches them. */
class StandIn extends BaseAction {
  constructor(private readonly play: () => void) {
    super();
  }

  frameUpdate(): void {
    if (battle.state !== GameState.Fight && battle.state !== GameState.GhostPrepare) return;
    this.play();
    if (query.has('tough')) heal(battle.playerInfo);
    if (battle.frames % thinkingTime === 0) learn();
  }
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
engine.storage.set('isFirstBattle', '0'); // without the choice before the fight
if (query.has('dan')) dress(number('dan', 1), number('hero', 101));
const kinds = {
  arena: { battleType: BattleType.PvP, roleCount: 10, Stage: BattlePvPStage },
  boss: { battleType: BattleType.Boss, roleCount: 10, Stage: BattleBossStage },
  ghost: { battleType: BattleType.Ghost, roleCount: 6, Stage: BattleGhostStage },
};
const { Stage, ...kind } = kinds[query.get('mode') as keyof typeof kinds] ?? kinds.arena;
const choice = {
  ...kind,
  BossMapId: number('map', 211),
  GhostMapId: number('map', 1),
  roleType: query.get('side') === 'king' ? RoleType.GhostKing : RoleType.GhostMini,
  addTipListTime: 100,
  trialHeroID: number('hero', 0),
};
let battle: BattleData;
let stage: BattleStage;

const scene = query.get('scene');

/** What is to be seen of a boss happens now, and everybody stands around him, the player in front. */
function direct({ bossInfo, playerInfo, damageComponent, entityComponent }: BattleData): void {
  const boss = bossInfo!;
  const { x, y, z } = boss.moveComponent.pos;
  const others = entityComponent.players.filter((fighter) => fighter !== boss);
  others.forEach(({ moveComponent }, i) => {
    const angle = (i * Math.PI * 2) / others.length;
    moveComponent.pos = { x: x + 4.2 * Math.sin(angle), y, z: z - 4.2 * Math.cos(angle) };
    moveComponent.commit();
  });
  if (scene === 'falls') {
    damageComponent.AddDamage(
      new DamageInfo(playerInfo, boss, new SkillInfo('1'), -boss.currentAttribute.hp, DamageType.DAMAGE),
    );
    damageComponent.ShowDamage();
    return;
  }
  const slot = Number(scene);
  const skill = boss.skillComponent.getSkillByIndex(slot);
  boss.behaviorTree = null;
  if (skill) boss.Cast(boss.weaponComponent.slot[slot - 1]!, skill);
}

/** Begins a battle; it takes the place of the last one. */
async function begin(map?: number): Promise<void> {
  engine.random.seed(number('seed', 1));
  if (map) Object.assign(choice, { BossMapId: map, GhostMapId: map });
  battle = createBattle(app, Object.assign(new BattlePrepareData(), choice));
  stage = new Stage();
  app.runWithStage(stage, battle);
  // the better one leaves bosses to his mates
  const player = players[kind.battleType === BattleType.Boss ? 'simple' : 'good'];
  battle.parallelQueue.addAction(new StandIn(player(battle.playerInfo)));
  const usual = kind.battleType === BattleType.Ghost ? 'GhostKingUp' : 'Fight';
  const first =
    GameState[(scene === 'comes' ? 'BossShow' : (query.get('state') ?? usual)) as keyof typeof GameState];
  await until(() => battle.state >= first);
  if (scene && scene !== 'comes') direct(battle);
  Object.assign(window, { battle });
}

async function take(frames: number): Promise<string> {
  await pass(frames);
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

await begin();
Object.assign(window, { film: { begin, pass, finish, take } });
document.documentElement.dataset.ready = 'true';
