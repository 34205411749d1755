import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TaskData } from '../../../../data/records/task-data';
import { Loader } from '../../../../engine/assets';
import { SoundDefine } from '../../../../services/audio/sound-define';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { SafeAreaEntity } from '../../../rules/match/arena/safe-area-entity';
import { type Play, startFight } from '../fixtures';
import { fearInFight } from './heartbeat-mediator';

afterEach(() => {
  vi.restoreAllMocks();
});

let play: Play;
beforeEach(async () => {
  play = await startFight();
});

const isFigure = (path: string) => path.startsWith('skeleton/');

test.each([
  ['when its announcement is over', null, 2],
  ['at once when there is none', Promise.resolve(null), 0],
  ['when the announcement is awaited in vain', new Promise<null>(() => {}), 4],
])('the fight begins %s', async (_, figure, seconds) => {
  const { json } = Loader.prototype;
  vi.spyOn(Loader.prototype, 'json').mockImplementation(function (this: Loader, path) {
    return figure && isFigure(path) ? figure : json.call(this, path);
  } as typeof json);
  const { battle, host } = await startFight(BattleType.Boss, undefined, GameState.GameStarAction);
  if (seconds) {
    await host.play(1000 / 60, seconds * 60 - 6);
    expect(battle.state).toBe(GameState.GameStarAction);
  }
  await host.play(1000 / 60, 12);
  expect(battle.state).toBe(GameState.Fight);
});

test('the header follows the player', () => {
  const { view, player, battle } = play;
  const { currentAttribute } = player;
  Object.assign(currentAttribute, { level: 3, exp: 60, killCount: 4 });
  currentAttribute.commit();
  battle.mapInfo.enemyCount = 5;
  battle.mapInfo.commit();
  expect([view.Level.text, view.Exp.text, view.ExpPro.x]).toEqual(['3', '60/120', -view.ExpPro.width / 2]);
  expect([view.Kill.text, view.Remain.text].map((text) => /\d+/.exec(text)?.[0])).toEqual(['4', '6']);
});

test('lines that wait take the last place, two seconds apart', () => {
  const { battle, view, host } = play;
  const { messageComponent } = battle;
  messageComponent.waitText.push(...'abcdefghi');
  messageComponent.SetShowText();
  messageComponent.commit();
  const last = () => view.list_kilMessage.cells.at(-1)!.html_killMes.text;
  expect(last()).toBe('g');
  host.step(1000 / 60, 121);
  expect(last()).toBe('h');
  host.step(1000 / 60, 121);
  expect(last()).toBe('i');
});

test('a boss battle has no header, feed or tasks of the arena', async () => {
  const { view } = await startFight(BattleType.Boss);
  const parts = [view.Lv_Exp, view.kill_remain, view.image_MessageBg, view.list_task];
  expect(parts.map(({ visible }) => visible)).toEqual([false, false, false, false]);
});

test('news leave the picture when they have been read, and come back with the next line', () => {
  const { battle, view, host } = play;
  const tell = (line: string) => {
    battle.messageComponent.ShowMessage(line);
    battle.messageComponent.commit();
    host.step(1000 / 60, 30);
  };
  tell('a');
  expect(view.list_kilMessage.alpha).toBe(1);
  host.step(1000 / 60, 330);
  expect(view.list_kilMessage.alpha).toBe(0);
  tell('b');
  expect(view.list_kilMessage.alpha).toBe(1);
});

test('tasks leave the picture when they have been read, until one of them is done', () => {
  const { app, view, host } = play;
  const { taskData } = app.appData;
  const tell = (seconds: number) => {
    taskData.changeProperty(TaskData.TASK_LIST_CHANGE);
    taskData.commit();
    host.step(1000 / 60, seconds * 60);
    return view.list_task.left + view.list_task.width > 0;
  };
  const [task] = taskData.limitTaskInfos;
  expect(tell(1)).toBe(true);
  task!.progress = task!.config.ConditionValues.map(() => 0);
  expect(tell(5)).toBe(false);
  task!.progress = [...task!.config.ConditionValues];
  expect(tell(1)).toBe(true);
});

test('whoever stands outside the circle has to fear, the more the weaker he is, and the weak have to anywhere', () => {
  const { player, battle } = play;
  const { currentAttribute, attributeComponent, moveComponent } = player;
  const circle = new SafeAreaEntity(battle);
  circle.radius = 20;
  battle.entityComponent.safeAreaEntity = circle;
  const fears = [19, 21].map((x) => {
    moveComponent.pos = { x, y: 0, z: 0 };
    return fearInFight(player) > 0;
  });
  expect(fears).toEqual([false, true]);
  const healthy = fearInFight(player);
  currentAttribute.hp = attributeComponent.maxHpValue / 10;
  const weak = fearInFight(player);
  expect(weak).toBeGreaterThan(healthy);
  moveComponent.pos = { x: 19, y: 0, z: 0 };
  expect(fearInFight(player)).toBeGreaterThan(0);
  expect(fearInFight(player)).toBeLessThan(weak);
  currentAttribute.hp = 0;
  expect(fearInFight(player)).toBe(0);
});

test('before a boss, too, whoever has few hit points left hears his heart', async () => {
  const { app, host, player } = await startFight(BattleType.Boss);
  const sounds = vi.spyOn(app.audioSystem, 'playSound');
  const beats = () => {
    host.step(1000 / 60, 90);
    return sounds.mock.calls.filter(([sound]) => sound === SoundDefine.SFX_HEART).length;
  };
  expect(beats()).toBe(0);
  player.currentAttribute.hp = player.attributeComponent.maxHpValue / 10;
  expect(beats()).toBeGreaterThan(0);
});
