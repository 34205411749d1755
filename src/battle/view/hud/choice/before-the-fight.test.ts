import { expect, test } from 'vitest';
import { CreateItem } from '../../../../data/records/create-item';
import { AdSystem } from '../../../../services/ads/ad-system';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { type Play, pressAt, startFight } from '../fixtures';
import { AdSelectSkillMediator } from './ad-select-skill-mediator';
import { SelectSkillMediator } from './select-skill-mediator';
import { SelectSkillSystem } from './select-skill-system';

interface Wishes {
  type?: BattleType;
  freeTimes?: number;
  tickets?: number;
  /** Whether the first video of all has been asked for. */
  spared?: number;
  battleCount?: number;
}

const unlockTicket = 20002;
const adTicket = 20008;

/** The choice as a player sees it whose career skills are all locked. */
async function openChoice({ type, freeTimes = 0, tickets = 0, spared = 1, battleCount = 1 }: Wishes = {}) {
  const play = await startFight(type, undefined, GameState.None);
  const { app, battle, host } = play;
  battle.currentBattleCount = battleCount;
  app.appData.userInfo.freeAllSkillTimes = freeTimes;
  app.appData.itemData.AddItem(CreateItem(unlockTicket, tickets));
  app.localStorageSystem.SetInt('firstAdAllSkill', spared);
  for (const skill of careerOf(play)) skill.active = false;
  const system = new SelectSkillSystem();
  await play.add(system);
  battle.flowData.jumpToState(GameState.Prepare);
  host.step(16, 80);
  const screen = () => system.getBean(SelectSkillMediator)!.view;
  return { ...play, system, screen };
}

const careerOf = ({ player }: Play) =>
  [2, 3, 4].map((index) => player.skillComponent.getSkillByIndex(index)!);
/** As '011' when only the first is locked. */
const open = (play: Play) =>
  careerOf(play)
    .map(({ active }) => Number(active))
    .join('');
const hasBegun = ({ battle }: Play) => battle.state === GameState.GameStarAction;

test.each([
  [BattleType.PvP, '010'],
  [BattleType.Ghost, '100'],
])('the first card opens the recommended skill, and no other card then (%i)', async (type, expected) => {
  const play = await openChoice({ type });
  play.host.tap(play.screen().skill_icon_0);
  pressAt(play, play.screen().skill_icon_1);
  pressAt(play, play.screen().btn_ad);
  play.host.step(16, 20);
  expect([open(play), hasBegun(play), play.ads.length]).toEqual([expected, true, 0]);
});

test.each([
  ['a free use', { freeTimes: 1, tickets: 1 }, 'btn_free'],
  ['a ticket', { tickets: 1 }, 'btn_tick'],
] as const)('%s opens all skills', async (_, wishes, button) => {
  const play = await openChoice(wishes);
  const { btn_free, btn_tick, btn_ad } = play.screen();
  expect([btn_free, btn_tick, btn_ad].filter(({ visible }) => visible)).toEqual([play.screen()[button]]);
  play.host.tap(play.screen()[button]);
  expect([open(play), hasBegun(play)]).toEqual(['111', true]);
});

test('the first video of all is spared, and costs no ticket', async () => {
  const play = await openChoice({ spared: 0 });
  play.app.appData.itemData.AddItem(CreateItem(adTicket, 1));
  play.host.tap(play.screen().btn_ad);
  expect([open(play), play.ads.length, play.tips.length]).toEqual(['111', 0, 1]);
  expect(play.app.appData.itemData.GetItemByConfigId(adTicket)!.count).toBe(1);
  expect(play.app.localStorageSystem.GetInt('firstAdAllSkill')).toBe(1);
});

test('a refused video gives nothing and can be asked for again; meanwhile nothing else can be chosen', async () => {
  const play = await openChoice();
  play.host.tap(play.screen().btn_ad);
  pressAt(play, play.screen().skill_icon_0);
  expect(open(play)).toBe('000');
  play.ads.pop()!(AdSystem.CLOSED);
  expect([open(play), hasBegun(play)]).toEqual(['000', false]);
  play.host.step(16, 40);
  play.host.tap(play.screen().btn_ad);
  play.ads.pop()!(AdSystem.SUCCEED);
  expect([open(play), hasBegun(play)]).toEqual(['111', true]);
});

test('a video that ends when the battle has been left changes nothing', async () => {
  const play = await openChoice();
  play.host.tap(play.screen().btn_ad);
  play.app.stage!.removeBean(play.system);
  play.ads.pop()!(AdSystem.SUCCEED);
  expect([open(play), hasBegun(play)]).toEqual(['000', false]);
});

test('later battles of a series give one thing for a video', async () => {
  const play = await openChoice({ battleCount: 2 });
  const { view } = play.system.getBean(AdSelectSkillMediator)!;
  const known = play.player.skillComponent.skills.length;
  play.host.tap(view.btn_1);
  play.ads.pop()!(AdSystem.EXEMPT);
  expect([hasBegun(play), play.reports, play.tips.length]).toEqual([true, ['100005'], 1]);
  expect(play.player.skillComponent.skills.length).toBeGreaterThan(known);
});
