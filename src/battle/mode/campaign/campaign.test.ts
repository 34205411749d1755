/*
 * Plays the campaign map in a headless host, from start-up to a press and what follows from it.
 * openMap starts a game with a saved number of beaten levels, puts recorders in place of toasts
 * and battles, and hands them to the test with the map; levelNode then scrolls to a level and
 * gives its node. Time moves on when a test steps the host or waits with until, so a delay is
 * checked by stepping up to it or past it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../../app/base-app';
import { ConfigData } from '../../../data/config/config-data';
import { GuideStep } from '../../../data/guide-step';
import { engine } from '../../../engine';
import type { Headless } from '../../../engine/host/headless';
import type { UINode, ViewOf } from '../../../engine/ui';
import { viewsIn } from '../../../engine/ui/fixtures';
import { LobbyStage, LobbyStageData } from '../../../lobby';
import { startGame } from '../../../start/fixtures';
import { MiJingSystem } from '../realm/mi-jing-system';
import { RebirthStage } from '.';
import { RebirthMediator } from './rebirth-mediator';
import { RebirthStoryMediator } from './rebirth-story-mediator';
import { RebirthSystem } from './rebirth-system';

afterEach(() => vi.restoreAllMocks());

interface Campaign {
  host: Headless;
  app: BaseApp;
  system: RebirthSystem;
  view: ViewOf<'Rebirth/Rebirth'>;
  toasts: string[];
  /** Levels whose battles were started. */
  battles: number[];
}

/** The map of a player who has beaten so many levels and knows the tutorial. */
async function openMap(BeatLevel: number, guide = 15): Promise<Campaign> {
  const { host, app } = await startGame({
    Guide: JSON.stringify({ _guideIndex: guide }),
    Rebirth_Data: JSON.stringify({ BeatLevel }),
  });
  const toasts: string[] = [];
  const battles: number[] = [];
  // Both spies keep the real effects away and record instead: a toast as its text, a battle as its
  // level's ID. They go in after the start, so nothing shown earlier is counted.
  vi.spyOn(app.tipsSystem, 'show').mockImplementation((text) => toasts.push(text));
  vi.spyOn(app.battlePrepareSystem, 'RebirthBattle').mockImplementation(({ ID }) => battles.push(ID));
  const system = app.stage!.getBean(RebirthSystem)!;
  const { view } = system.getBean(RebirthMediator)!;
  host.step(1000, 3); // the loading screen goes
  return { host, app, system, view, toasts, battles };
}

const chapterOf = (level: number) => ConfigData.RebirthChallengeConfigs.get(level)!.Chapter;

/** The node of a level, scrolled into view. */
function levelNode({ view, host }: Campaign, level: number): ViewOf<'Rebirth/LevelItem'> {
  const { Pos } = ConfigData.RebirthChallengeConfigs.get(level)!;
  const index = view.List.array.findIndex(
    (levels) => (levels as { Chapter: number }[])[0]!.Chapter === chapterOf(level),
  );
  view.List.scrollTo(index);
  // Puts the level 600 pixels below the upper edge. Pos counts upwards from the chapter's foot, so
  // Pos 2 adds 2265 - 282 - 600 = 1383 to the chapter's top. Both sizes are those of
  // RebirthMediator and must change with them.
  view.List.scrollValue += 2265 - 141 * Pos - 600;
  host.step();
  return view.List.cellOf(index)![`levelItem_${Pos}` as 'levelItem_1'];
}

/**
 * Both kinds of level name their swords with this prefix: attack_dan and attack_flowers.
 */
const swordsIn = (node: UINode) => node.children.filter(({ name }) => name.startsWith('attack_')).length;

test('a new player sees two chapters and can start the first level only', async () => {
  const map = await openMap(0);
  // The highest chapter comes first, so chapter 1 is the last entry; later tests find it at length
  // - 1.
  expect(map.view.List.array.map((levels) => (levels as { Chapter: number }[])[0]!.Chapter)).toEqual([2, 1]);
  const { btn_dan } = levelNode(map, 1);
  expect([btn_dan.gray, swordsIn(btn_dan)]).toEqual([false, 1]);
  const next = levelNode(map, 2);
  expect(next.btn_flowers.skin).toBe('Rebirth/hui.png');
  map.host.tap(next.btn_flowers);
  expect(map.toasts).toEqual([]);
  // The toast waits for the press delay of 100 milliseconds: there is none right after the tap,
  // and one when this step is done.
  map.host.step(100);
  expect(map.toasts).toHaveLength(1);
  expect(map.battles).toEqual([]);
});

test('the current level lies in view when the map opens', async () => {
  const { view, host } = await openMap(40);
  const { List } = view;
  const shown = List.cells.flatMap((cell) =>
    [...Array(16).keys()].map((i) => cell[`levelItem_${i + 1}` as 'levelItem_1']),
  );
  // Visibility is asked first, as a hidden place may still carry the dataSource of an earlier
  // fill. With 40 levels beaten, 41 is the current one.
  const current = shown.find(
    ({ visible, dataSource }) => visible && (dataSource as { ID: number })?.ID === 41,
  )!;
  expect(() => host.tap(current.btn_flowers.visible ? current.btn_flowers : current.btn_dan)).not.toThrow();
});

test('the last level can be played again, but nothing calls for it, and no way leads on', async () => {
  const map = await openMap(164);
  expect(map.view.List.array).toHaveLength(14);
  const last = levelNode(map, 164);
  // Four seconds are more than the three after which a hand would show, so its absence below means
  // something.
  map.host.step(1000, 4);
  const { finish_dan, image_light, image_beam, image_hander, btn_dan } = last;
  expect([finish_dan, image_light, image_beam, image_hander].map(({ visible }) => visible)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(swordsIn(btn_dan)).toBe(0);
  btn_dan.clickHandler!();
  await map.host.until(() => map.system.getBean(RebirthStoryMediator)?.isStarted());
  // A way onwards would put dots above the chapter's upper edge, at a y below 0.
  const dots = map.view.List.cells[0]!.lineBox.children;
  expect(Math.min(...dots.map(({ y }) => y))).toBeGreaterThan(0);
});

test.each([
  [11, true],
  [12, false],
])('with %i levels beaten, the way into the next chapter is gray: %s', async (beaten, isGray) => {
  // Level 12 ends chapter 1. With 11 beaten it is still to be won, and the dots that leave the
  // chapter at the top are gray; with 12 beaten they aren't.
  const map = await openMap(beaten);
  levelNode(map, 12);
  const chapter = map.view.List.cellOf(map.view.List.array.length - 1)!;
  const above = chapter.lineBox.children.filter(({ y }) => y < 0);
  expect(above.length).toBeGreaterThan(0);
  expect(above.every(({ gray }) => gray === isGray)).toBe(true);
});

test.each([
  ['is closed before its level is beaten', -1, false],
  ['opens when its level is beaten', 0, true],
])('a secret realm %s', async (_, more, isOpen) => {
  // This game is started for its data: the level that opens the realm must be known before the map
  // under test can begin one below it or exactly at it.
  await openMap(0);
  const { LevelID, Pos } = ConfigData.RebirthBossConfigs.valueList[0]!;
  const map = await openMap(LevelID + more);
  levelNode(map, LevelID);
  const chapter = map.view.List.cellOf(map.view.List.array.length - 1)!;
  const { btn_mijing } = chapter[`MiJing_${Pos}` as 'MiJing_1'];
  // The button keeps its colours in both cases; a closed realm answers a press with a toast.
  expect(btn_mijing.gray).toBe(false);
  btn_mijing.clickHandler!();
  const realm = () => map.app.stage!.getBean(MiJingSystem);
  await map.host.until(() => (isOpen ? realm()?.isStarted() : map.toasts.length));
  expect([map.toasts.length, realm() !== null]).toEqual(isOpen ? [0, true] : [1, false]);
});

test('a chapter that is filled again has one pair of swords and each dot once', async () => {
  const map = await openMap(1);
  const count = () => {
    const { image_current } = levelNode(map, 2);
    return [swordsIn(image_current), map.view.List.cellOf(1)!.lineBox.children.length];
  };
  const before = count();
  expect(before[0]).toBe(1);
  for (let i = 0; i < 3; i++) {
    // Level 20 lies in the other chapter, so the cells are scrolled away and filled again before
    // the second count.
    levelNode(map, 20);
    map.view.List.refreshCells();
  }
  expect(count()).toEqual(before);
});

test('a trial begins at once, a house after its story, both only once', async () => {
  const trial = await openMap(1);
  trial.host.tap(levelNode(trial, 2).btn_flowers);
  trial.host.tap(levelNode(trial, 2).btn_flowers);
  trial.host.step(100);
  expect(trial.battles).toEqual([2]);

  const map = await openMap(0);
  map.host.tap(levelNode(map, 1).btn_dan);
  await map.host.until(() => map.system.getBean(RebirthStoryMediator)?.isStarted());
  const { view } = map.system.getBean(RebirthStoryMediator)!;
  const stars = [1, 2, 3, 4, 5].map((star) => view[`image_star_${star}` as 'image_star_1'].skin);
  // Level 1 has a Diff of 1, so one star gets star_1 and the other four get star_2.
  expect(stars.filter((skin) => skin === 'Rebirth/star_1.png')).toHaveLength(1);
  map.host.tap(view.start_btn);
  map.host.tap(view.start_btn);
  map.host.step(16, 5);
  expect(map.battles).toEqual([1]);
});

test('the tutorial leaves the player no way but to start', async () => {
  const map = await openMap(1, GuideStep.SecondGame);
  const { guideData } = map.app.appData;
  // Set before the dialog starts, because its doInit decides by this step whether the close button
  // shows.
  guideData.guideIndex = GuideStep.StartChallenge;
  const story = new RebirthStoryMediator(ConfigData.RebirthChallengeConfigs.get(1)!);
  map.system.addMediator(story);
  await map.host.until(() => story.isStarted());
  expect(story.view.btn_close.visible).toBe(false);
  map.system.removeBean(story);
  // Read without waiting, so the step has to change within removeBean itself.
  expect(guideData.guideIndex).toBe(GuideStep.MoveToHide);
});

test.each([
  ['points at the next level', GuideStep.SkillUp, true],
  ['leaves that to the tutorial', GuideStep.SecondGame, false],
])('the map %s', async (_, step, isShown) => {
  const map = await openMap(1, step);
  // 40 steps of 100 milliseconds make 4000, past the 3000 after which the hand may show.
  map.host.step(100, 40);
  expect(map.view.List.cells[0]!.levelItem_2.image_hander.visible).toBe(isShown);
});

test.each([1000, 1624])(
  'a phone that is turned until %i pixels are seen still shows the level',
  async (height) => {
    const map = await openMap(1);
    const { stage } = engine;
    const level = map.view.List.cells[0]!.levelItem_2;
    const fromBottom = () => stage.height - level.localToGlobal().y;
    const before = fromBottom();
    // The array is built before the first resize, so its second entry is the old height and the
    // loop ends by turning the phone back.
    for (const each of [height, stage.height]) {
      stage.resize(750, each);
      map.host.step();
      expect(fromBottom()).toBeCloseTo(before, 6);
    }
  },
);

test('what the map was about to do ends with it', async () => {
  const map = await openMap(1);
  map.host.tap(levelNode(map, 2).btn_flowers);
  // Closing comes while the press is still delayed; the 6000 milliseconds that follow would let a
  // timer left behind run out.
  map.host.tap(map.view.btn_close);
  expect(map.app.stage).toBeInstanceOf(LobbyStage);
  map.host.step(100, 60);
  expect(map.battles).toEqual([]);
  expect(map.view.destroyed).toBe(true);
});

test('a map that is left while it loads never appears', async () => {
  const { app, host } = await openMap(1);
  const maps = () => viewsIn(engine.stage, 'Rebirth/Rebirth');
  expect(maps()).toHaveLength(1);
  // The lobby replaces this stage before it can finish its start. The map opened at first has to
  // be gone too, as the final list must be empty.
  app.runWithStage(new RebirthStage());
  app.runWithStage(new LobbyStage(), new LobbyStageData());
  await host.until(() => app.stage!.isStarted());
  host.step(16, 10);
  expect(maps()).toEqual([]);
});
