import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { StandInShell } from '../../../services/bridge/stand-in-shell';
import { startGame } from '../../../start/fixtures';
import { GameState } from '../../rules/entity/game-state';
import type { BattleData } from '../../rules/match/battle-data';
import { castSlotSkill } from '../../rules/match/cast-slot-skill';
import { enterBattle } from '../fixtures';
import type { BattlePrepareSystem } from '../prepare/battle-prepare-system';
import { BattleRsltRankMediator } from './battle-rslt-rank-mediator';
import { BattleRsltSystem } from './battle-rslt-system';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
});

const takePlace = (place: number) => (battle: BattleData) => {
  battle.Ranking = place;
  battle.playerInfo.damageStatisticSelementComponent.Rank = place;
};
const live = () => {};
const die = ({ playerInfo }: BattleData) => {
  playerInfo.currentAttribute.hp = 0;
};

type Begin = (prepare: BattlePrepareSystem) => void;
const level =
  (id: number): Begin =>
  (prepare) =>
    prepare.RebirthBattle(ConfigData.RebirthChallengeConfigs.get(id)!);
const arena = level(3);
const hunt = level(4);
const boss: Begin = (prepare) => prepare.RebirthMijing(ConfigData.RebirthBossConfigs.get(1)!);

/** Lets a fight begin, in which the player uses the first skill of his weapon. */
async function startFight(begin: Begin) {
  const shell = new StandInShell('android', {}, 0);
  globalThis.gameShell = shell;
  const game = await startGame({ Guide: '{"_guideIndex":15}', isFirstBattle: '3' });
  game.host.step(1000, 3);
  begin(game.app.battlePrepareSystem);
  const battle = await enterBattle(game);
  await game.host.until(() => {
    if (battle.isThisState(GameState.Prepare)) battle.flowData.GoNextState();
    return battle.isThisState(GameState.Fight);
  }, 60_000);
  const { weaponComponent, skillComponent } = battle.playerInfo;
  const slot = weaponComponent.slot[1]!;
  const { skillConfig } = slot.skillInfo!;
  skillComponent.activeSkill(skillConfig.ID);
  castSlotSkill(battle.playerInfo, slot);
  battle.skillHitCount.add(skillConfig);
  battle.skillSelectCount.add(skillConfig);
  shell.calls.length = 0;
  const heard = () => shell.calls.flatMap(([name, code]) => (name === 'logDot' ? [String(code)] : []));
  return { game, battle, heard };
}

test.each([
  ['an arena that he won', arena, takePlace(1), '90007 50002 RebirthStage_Success_3', 30401],
  ['an arena that he lost', arena, takePlace(5), '50003', 30401],
  ['a boss whom he hurt most', boss, takePlace(1), '51005 942115 RebirthBoss_Success_1', 30401],
  ['a boss whom he hurt least', boss, takePlace(10), '51014 942117 RebirthBoss_Success_1', 30401],
  ['a hunt that he survived', hunt, live, '962001 962003 RebirthStage_Success_4', 40002],
  ['a hunt in which he was caught', hunt, die, '962002 962003', 40002],
])("the app hears of %s, and of the player's skills", async (_, begin, end, codes, skill) => {
  const { game, battle, heard } = await startFight(begin);
  end(battle);
  battle.flowData.jumpToState(GameState.Settlement);
  await game.host.play(100, 5);
  const ofSkill = [2_000_000, 3_000_000, 4_000_000].map((base) => base + skill);
  expect(heard().join(' ')).toContain([codes, ...ofSkill].join(' '));
});

const freeArena: Begin = (prepare) => {
  prepare.prepareArena();
  prepare.StartGame();
};
const timeCodes = /^(9000[1-6]|94211[234])$/;

test.each([
  ['an arena', freeArena, 100, '90005'],
  ['a level, by a clock that was set back', arena, -1000, '90001'],
  ['a boss', boss, 100, '942113'],
])('the app hears how long %s took when the result opens', async (_, begin, seconds, code) => {
  const { game, battle, heard } = await startFight(begin);
  const pass = (time: number) => vi.setSystemTime(Date.now() + time * 1000);
  const told = () => heard().filter((each) => timeCodes.test(each));
  pass(seconds); // frames stand still during a video
  takePlace(5)(battle);
  battle.flowData.jumpToState(GameState.Settlement);
  expect(told()).toEqual([]);
  const ranking = () => game.app.stage!.getBean(BattleRsltSystem)?.getBean(BattleRsltRankMediator);
  await game.host.until(() => ranking()?.isStarted() || told().length);
  pass(30);
  ranking()?.view.BtnReward.clickHandler?.();
  await game.host.play(100, 5);
  expect(told()).toEqual([code]);
});
