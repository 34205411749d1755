import { afterEach, describe, expect, test, vi } from 'vitest';
import { startHeadless } from '../engine/host/headless';
import { BaseApp } from './base-app';
import { BaseStage } from './base-stage';
import { BaseSystem } from './base-system';
import { GlobalConfig, LanguageType } from './config';
import { reportErrors } from './error-report';
import { appWith } from './fixtures';
import { type ServiceClasses, serviceNames } from './services';

afterEach(() => {
  vi.restoreAllMocks();
  GlobalConfig.openGm = false;
});

class GMSystem extends BaseSystem {}
const Test = { Test: vi.fn(), TestClase: vi.fn() };
const loadTools = () => Promise.resolve({ Test, GMSystem });

test('services are built in order, and each may use those before it', async () => {
  await startHeadless();
  const built: string[] = [];
  const regist = vi.fn();
  const classes = Object.fromEntries(
    serviceNames.map((name) => [
      name,
      class {
        regist = regist;
        constructor(app: BaseApp) {
          expect(built.every((earlier) => earlier in app)).toBe(true);
          built.push(name);
        }
      },
    ]),
  ) as unknown as ServiceClasses;
  const app = new BaseApp(classes, loadTools);
  expect(built).toEqual(serviceNames);
  expect(regist).toHaveBeenCalledWith(app.transitionSystem);
  expect(app.stage).toBeNull();
});

describe('the developer keys', () => {
  const app = () => {
    const game = appWith();
    Object.assign(game, { loadTools });
    return game;
  };

  test('open one panel on each stage', async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    const game = app();
    await game.onKeyUp('F4');
    expect(GlobalConfig.openGm).toBe(false);

    game.runWithStage(new BaseStage());
    await Promise.all([game.onKeyUp('F4'), game.onKeyUp('F4')]);
    expect(GlobalConfig.openGm).toBe(true);
    const panel = game.stage?.getBean(GMSystem);
    game.stage?.removeBean(panel!);
    expect(game.stage?.getBean(GMSystem)).toBeNull();
    await game.onKeyUp('F4');
    expect(game.stage?.getBean(GMSystem)).not.toBeNull();
  });

  test('run the tests', async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    const game = app();
    for (const key of ['F9', 'F2', 'F3']) await game.onKeyUp(key);
    expect(Test.Test).toHaveBeenCalledExactlyOnceWith(game);
    expect(Test.TestClase).toHaveBeenCalledExactlyOnceWith(game);
  });
});

describe('errors that nobody caught', () => {
  const errorRequest = vi.fn();
  const error = Object.assign(new Error('broken'), { stack: 'at here' });

  async function listen(bridge?: object, language = 0) {
    errorRequest.mockClear();
    const { alerts } = await startHeadless();
    const platformSystem = { bridge: bridge as never, assetCacheId: 'id7', errorRequest };
    reportErrors(appWith({ platformSystem, localStorageSystem: { GetInt: () => language } }));
    return alerts;
  }

  afterEach(() => {
    globalThis.onerror = null;
    globalThis.onunhandledrejection = null;
  });

  test.each([
    ['outside the native shell', undefined, 0],
    ['inside it', {}, 1],
  ])('are told once %s, even when they come in every frame', async (_, bridge, reports) => {
    const alerts = await listen(bridge);
    for (let frame = 0; frame < 3; frame++) globalThis.onerror?.('broken', 'game.js', 1, 1, error);
    expect(alerts).toEqual(['出错啦，请把此信息截图给研发商\nbroken\nat here']);
    expect(errorRequest.mock.calls).toEqual(Array(reports).fill(['assetcacheid : id7\nat here']));
    globalThis.onerror?.('another', 'game.js', 1, 1);
    expect(alerts.at(-1)).toBe('出错啦，请把此信息截图给研发商\nanother\n');
  });

  test.each([
    [error, 'broken\nat here'],
    ['no error', 'no error\n'],
    [undefined, 'undefined\n'],
  ])('are told from promises too, in the language of the player: %s', async (reason, text) => {
    const alerts = await listen(undefined, LanguageType.en);
    globalThis.onunhandledrejection?.call(globalThis as never, { reason } as PromiseRejectionEvent);
    expect(alerts).toEqual([
      `Something went wrong. Please send the developers a picture of this message.\n${text}`,
    ]);
  });
});
