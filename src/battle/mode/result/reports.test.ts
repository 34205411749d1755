import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { StandInShell } from '../../../services/bridge/stand-in-shell';
import { startGame } from '../../../start/fixtures';
import { GameState } from '../../rules/entity/game-state';
import type { BattleData } from '../../rules/match/battle-data';
import { castSlotSkill } from '../../rules/match/cast-slot-skill';
import { enterBattle } from '../fixtures';
import type { BattlePrepareSystem } from '../prepare/battle-prepare-system';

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

test.each([
  ['an arena that he won', arena, takePlace(1), '90004 90007 50002 RebirthStage_Success_3', 30401],
  ['an arena that he lost', arena, takePlace(5), '90004 50003', 30401],
  ['a boss whom he hurt most', boss, takePlace(1), '942113 51005 942115 RebirthBoss_Success_1', 30401],
  ['a boss whom he hurt least', boss, takePlace(10), '942113 51014 942117 RebirthBoss_Success_1', 30401],
  ['a hunt that he survived', hunt, live, '962001 962003 RebirthStage_Success_4', 40002],
  ['a hunt in which he was caught', hunt, die, '962002 962003', 40002],
])("the app hears of %s, and of the player's skills", async (_, begin, end, codes, skill) => {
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
  vi.setSystemTime(Date.now() + 100_000); // frames stand still during a video
  end(battle);
  shell.calls.length = 0;
  battle.flowData.jumpToState(GameState.Settlement);
  await game.host.play(100, 5);
  const heard = shell.calls.flatMap(([name, code]) => (name === 'logDot' ? [code] : []));
  const ofSkill = [2_000_000, 3_000_000, 4_000_000].map((base) => base + skill);
  expect(heard.join(' ')).toContain([codes, ...ofSkill].join(' '));
});
