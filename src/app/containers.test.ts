/*
 * Exercises the order in which stages, screens and mediators load, start and stop, mostly by
 * running a real `BaseStage` in an application object without services. The screens write their
 * steps to the shared `log`, and the tests compare it with the expected order. Steps that follow a
 * promise need a `settle` before they can be checked. Where the moment matters, a test holds a
 * load back and resolves it by hand, so that something can be closed or added in between.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { BaseMediator } from './base-mediator';
import { BaseStage } from './base-stage';
import { BaseSystem } from './base-system';
import { appWith } from './fixtures';
import { LogicData } from './logic-data';
import { notice } from './notice';

let log: string[] = [];
beforeEach(() => {
  log = [];
});
afterEach(() => {
  vi.restoreAllMocks();
});

/**
 * A timer fires only after all pending microtasks have run, so one wait lets through every chain
 * of promises that are ready, however long. A promise that a test holds back stays open across it.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** A screen that writes down its steps. `loading` holds its `doInit` back. */
class Screen extends BaseSystem {
  constructor(
    readonly name: string,
    private readonly loading: Promise<unknown> = Promise.resolve(),
  ) {
    super();
  }
  /**
   * Logs before it waits, so a screen that is held back shows its init and nothing more until
   * `loading` resolves.
   */
  override async doInit() {
    log.push(`${this.name} init`);
    await this.loading;
    await super.doInit();
  }
  override doStart() {
    log.push(`${this.name} start`);
    return super.doStart();
  }
  /**
   * Logs within the call itself, which is why some tests check a stop right after `removeBean`,
   * without `settle`.
   */
  override doStop() {
    log.push(`${this.name} stop`);
    return super.doStop();
  }
}

class Lobby extends BaseStage<string | undefined> {
  readonly first = new Screen('first');
  /**
   * The screen joins before the inherited step, so it loads and starts together with the stage and
   * is no latecomer.
   */
  override doInit() {
    this.addSystem(this.first);
    return super.doInit();
  }
}

/**
 * When this returns, `log` already holds 'first init' and 'first start'. Tests that care only
 * about what follows cut these two off with `slice(2)`.
 */
async function runLobby() {
  const app = appWith();
  const stage = new Lobby();
  app.runWithStage(stage, 'data');
  await settle();
  return { app, stage };
}

describe('a stage', () => {
  test('takes its screens through their steps and hands them its data', async () => {
    const { app, stage } = await runLobby();
    expect(log).toEqual(['first init', 'first start']);
    expect(stage.isStarted()).toBe(true);
    expect(stage.first.stageData).toBe('data');
    expect(stage.first.app).toBe(app);
    // `init` adds the global system before `doInit` adds `first`, so a search by the common base
    // class meets it first. The stage is not among its own children, hence the null below.
    expect(stage.getBean(BaseSystem)).toBe(stage.GlobalSystem);
    expect(stage.getBean(Screen)).toBe(stage.first);
    expect(stage.getBean(Lobby)).toBeNull();
  });

  test('starts a late screen at once, and a started one never twice', async () => {
    const { stage } = await runLobby();
    stage.addSystem(new Screen('late'));
    await settle();
    // Starts the whole stage a second time by hand: neither `first` nor `late` may log another
    // start.
    await stage.doStart();
    expect(log).toEqual(['first init', 'first start', 'late init', 'late start']);
  });

  test('stops before the next one begins', async () => {
    const { app } = await runLobby();
    const next = new Lobby();
    app.runWithStage(next);
    expect(app.stage).toBe(next);
    await settle();
    // Both lobbies call their screen 'first'. The first three entries belong to the old stage and
    // the last two to the new one, so the stop has to stand before the second init.
    expect(log).toEqual(['first init', 'first start', 'first stop', 'first init', 'first start']);
  });

  test('never starts when another took over while it was loading', async () => {
    const app = appWith();
    app.runWithStage(new Lobby(), 'old');
    // Comes in the same turn, before the first lobby can finish loading. The one start that is
    // counted is that of the second lobby.
    app.runWithStage(new Lobby(), 'new');
    await settle();
    expect(log.filter((step) => step === 'first start')).toHaveLength(1);
  });

  test('shows no pop-up when another took over while it started', async () => {
    const app = appWith();
    const stage = new Lobby();
    stage.addStackSystem(new Screen('sign-in'));
    let begun = () => {};
    // Keeps the stage in the middle of its start until `begun` is called. By then another stage
    // runs, and `BaseStage.doStart` has to notice this after its wait, or it would open the queued
    // pop-up. The replaced method logs nothing, so no 'first start' is expected.
    stage.first.doStart = () => new Promise((resolve) => (begun = resolve));
    app.runWithStage(stage);
    await settle();
    app.runWithStage(new BaseStage());
    await settle();
    begun();
    await settle();
    expect(log).toEqual(['first init', 'first stop']);
  });

  test('starts no screen that was opened just before another took over', async () => {
    const { app, stage } = await runLobby();
    // This stop never finishes, so the old stage is still busy leaving while the late screen's
    // load completes. That screen must be stopped all the same and must not start.
    stage.first.doStop = () => new Promise(() => {}); // fades out
    stage.addSystem(new Screen('late'));
    app.runWithStage(new BaseStage());
    await settle();
    expect(log.slice(2)).toEqual(['late init', 'late stop']);
  });

  test('opens what came while it was loading as soon as it has started, but for what was closed', async () => {
    let loaded = () => {};
    const loading = new Promise<void>((resolve) => (loaded = resolve));
    const stage = new Lobby();
    // Only the first call is held back; the call inside it reaches the real method. So 'first
    // init' is logged after `loaded`, not when the stage begins to load.
    vi.spyOn(stage.first, 'doInit').mockImplementationOnce(() => loading.then(() => stage.first.doInit()));
    appWith().runWithStage(stage);
    await settle();
    const [reward, closed] = [new Screen('reward'), new Screen('closed')];
    stage.addSystem(reward);
    stage.addSystem(closed);
    stage.removeBean(closed);
    loaded();
    await settle();
    // `closed` was removed before the stage had started, so it is stopped without ever having
    // begun, and `removeBean` also takes it off the latecomers. `reward` stays there and opens
    // after the stage's own start.
    expect(log).toEqual(['closed stop', 'first init', 'first start', 'reward init', 'reward start']);
    expect(stage.isAwaited).toBe(false);
  });

  test('that fails to stop does not keep the next one from starting', async () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { app, stage } = await runLobby();
    // Throws at once instead of returning a rejected promise. The error has to end in the log, or
    // `runWithStage` would break off before it reaches `init` of the next stage.
    stage.doStop = () => {
      throw new Error('broken');
    };
    app.runWithStage(new Lobby());
    await settle();
    expect(app.stage?.isStarted()).toBe(true);
    expect(errors).toHaveBeenCalledWith('ERROR:', expect.stringContaining('broken'));
  });
});

describe('a screen', () => {
  test('that is closed while it loads never starts', async () => {
    const { stage } = await runLobby();
    let loaded = () => {};
    const slow = new Screen('slow', new Promise<void>((resolve) => (loaded = resolve)));
    stage.addSystem(slow);
    stage.removeBean(slow);
    // The load still completes after the screen was closed, and this late success must not lead to
    // a start.
    loaded();
    await settle();
    expect(log.slice(2)).toEqual(['slow init', 'slow stop']);
  });

  test('that is closed twice stops once', async () => {
    const { stage } = await runLobby();
    // The second mention finds the screen already gone and must not stop it again.
    stage.removeBeans([stage.first, stage.first]);
    expect(log.slice(2)).toEqual(['first stop']);
  });

  test('with a failing part keeps its state and tells why', async () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { stage } = await runLobby();
    const screen = new Screen('screen');
    const broken = new BaseMediator();
    const sound = new BaseMediator();
    broken.doInit = () => Promise.reject(new Error('broken'));
    stage.addSystem(screen);
    // The parts join in the same turn, while the screen's own `doInit` still waits, so they load
    // along with it. The failure of `broken` must not keep `sound` from its step.
    screen.addMultiMediator([broken, sound]);
    await settle();
    expect(errors).toHaveBeenCalledWith('ERROR:', expect.stringContaining('broken'));
    expect(screen.isInited()).toBe(false);
    expect(sound.isInited()).toBe(true);
    expect(log.slice(2)).toEqual(['screen init']);
    // `opening` leaves out failed screens, so the player isn't kept waiting for one that will not
    // finish.
    expect([screen.hasFailed, stage.isAwaited]).toEqual([true, false]);
  });
});

describe('pop-ups', () => {
  test('show one after the other', async () => {
    const { stage } = await runLobby();
    const [one, two, reward] = [new Screen('one'), new Screen('two'), new Screen('reward')];
    stage.addStackSystem(one);
    stage.addStackSystem(two);
    stage.showStackSystem();
    await settle();
    // Goes to the front of the array, before the pop-up on display: [reward, one, two]. Removing
    // `one` leaves [reward, two], and `showStackSystem` then opens `reward`.
    stage.addStackSystem(reward, true);
    expect(stage.isInStack(one)).toBe(true);
    for (const shown of [one, reward, two]) {
      stage.removeBean(shown);
      await settle();
    }
    const shownInOrder = log.filter((step) => step.endsWith('start')).slice(1);
    expect(shownInOrder).toEqual(['one start', 'reward start', 'two start']);
    expect(stage.systemStack).toEqual([]);
  });

  test('that leave the queue unseen do not show the present one again', async () => {
    const { stage } = await runLobby();
    const [one, two] = [new Screen('one'), new Screen('two')];
    stage.addStackSystem(one);
    stage.addStackSystem(two);
    stage.showStackSystem();
    // Every removal from the queue calls `showStackSystem` again. It finds `one` in front, sees
    // that it is already a child and leaves it alone.
    stage.removeBean(two);
    await settle();
    expect(log.slice(2)).toEqual(['one init', 'one start']);
  });

  test('queued while the stage loads show when it has started', async () => {
    const stage = new Lobby();
    stage.addStackSystem(new Screen('sign-in'));
    appWith().runWithStage(stage);
    await settle();
    expect(log).toEqual(['first init', 'first start', 'sign-in init', 'sign-in start']);
  });
});

test('what a mediator brings along while it begins takes all steps, too', async () => {
  const part = new BaseMediator();
  class Whole extends BaseMediator {
    override doInit() {
      // The part joins while the screen is still passing `doInit` to its children, and must catch
      // up to be started with them.
      this.system.addMediator(part);
      return super.doInit();
    }
  }
  const { stage } = await runLobby();
  const screen = new Screen('late');
  screen.addMediator(new Whole());
  stage.addSystem(screen);
  await settle();
  expect(part.isStarted()).toBe(true);
});

test('a screen that is opened without data forgets what it had', async () => {
  const { stage } = await runLobby();
  const screen = new BaseSystem<string | undefined>();
  stage.addSystem(screen, 'data');
  expect(screen.systemData).toBe('data');
  stage.removeBean(screen);
  // `init` overwrites the data on each opening, so a reused screen can't show what it was given
  // last time.
  stage.addSystem(screen as BaseSystem);
  expect(screen.systemData).toBeUndefined();
});

test('what joins a screen while it loads never begins, but ends with it', async () => {
  const { stage } = await runLobby();
  let loaded = () => {};
  const screen = new Screen('screen');
  screen.addBean(new Screen('slow', new Promise<void>((resolve) => (loaded = resolve))));
  stage.addSystem(screen);
  await settle();
  screen.addBean(new Screen('late'));
  loaded();
  await settle();
  expect(screen.isStarted()).toBe(true);
  stage.removeBean(screen);
  // `late` has neither init nor start, only the stop. Unlike a stage, a plain screen keeps no
  // latecomers. The screen's entries come before those of its part because it logs before it calls
  // the inherited step.
  expect(log.slice(2)).toEqual([
    'screen init',
    'slow init',
    'screen start',
    'slow start',
    'screen stop',
    'slow stop',
    'late stop',
  ]);
});

test('a pooled mediator that leaves and comes back at once starts once, when it has loaded again', async () => {
  const { stage } = await runLobby();
  const loads: (() => void)[] = [];
  const pooled = new BaseMediator();
  // Each stay adds its own resolver: `loads[0]` belongs to the first and `loads[1]` to the second.
  // The real method is called through the prototype, since `pooled.doInit` would run this mock
  // again.
  vi.spyOn(pooled, 'doInit').mockImplementation(async () => {
    await new Promise<void>((resolve) => loads.push(resolve));
    await BaseMediator.prototype.doInit.call(pooled);
  });
  const starts = vi.spyOn(pooled, 'doStart');
  stage.first.addMediator(pooled);
  stage.first.removeBean(pooled);
  stage.first.addMediator(pooled);
  // Finishes the load of the stay that has ended. The mediator is a child again by now, but this
  // result must not start it.
  loads[0]!();
  await settle();
  expect(starts).not.toHaveBeenCalled();
  loads[1]!();
  await settle();
  expect(starts).toHaveBeenCalledOnce();
});

test('what serves the whole stage begins while the stage still loads, and starts once', async () => {
  const sign = new BaseMediator();
  const starts = vi.spyOn(sign, 'doStart');
  class Loading extends BaseSystem {
    override async doInit() {
      this.stage.GlobalSystem.addMediator(sign);
      // Holds without any wait: the global system counts as open once it has begun, and a mediator
      // sets its state within the call.
      expect(sign.isInited()).toBe(true);
      await super.doInit();
    }
  }
  const stage = new Lobby();
  stage.first.doInit = async () => stage.addSystem(new Loading());
  appWith().runWithStage(stage);
  await settle();
  expect(stage.isStarted()).toBe(true);
  expect(starts).toHaveBeenCalledOnce();
});

test.each(['doInit', 'doStart', 'doStop'] as const)(
  'a part that leaves in %s lets no other miss it',
  async (step) => {
    const system = new BaseSystem();
    const parts = [new BaseMediator(), new BaseMediator(), new BaseMediator()];
    const [leaving, ...others] = parts;
    for (const part of parts) system.addBean(part);
    const passed = others.map((part) => vi.spyOn(part, step));
    // The first part removes itself in the middle of the pass, where a loop that loses its place
    // would skip its neighbour.
    vi.spyOn(leaving!, step).mockImplementationOnce(async () => system.removeBean(leaving!));
    for (const each of ['doInit', 'doStart', 'doStop'] as const) await system[each]();
    for (const pass of passed) expect(pass).toHaveBeenCalledOnce();
  },
);

test('mediators and systems hear of changes until they stop', async () => {
  const changed = notice<[count: number]>('changed');
  const record = new LogicData();
  const heard: string[] = [];
  class Mediator extends BaseMediator {
    override doInit() {
      this.listen(record, changed, (count) => heard.push(`mediator ${count}`));
      return super.doInit();
    }
  }
  class System extends BaseSystem {
    override doInit() {
      this.listen(record, changed, (count) => heard.push(`system ${count}`));
      return super.doInit();
    }
  }
  const tell = (count: number) => {
    record.changeProperty(changed, count);
    record.commit();
  };
  const parts = [new Mediator(), new System()];
  // Called directly, without a stage, as these steps need none here.
  for (const part of parts) await part.doInit();
  tell(1);
  for (const part of parts) await part.doStop();
  tell(2);
  expect(heard).toEqual(['mediator 1', 'system 1']);
});

test('a mediator changes its state at once', () => {
  const mediator = new BaseMediator();
  expect(mediator.isStopped()).toBe(true);
  // The promise can be ignored, as the state is set before it is returned.
  void mediator.doInit();
  expect(mediator.isInited()).toBe(true);
  void mediator.doStart();
  expect(mediator.isStarted()).toBe(true);
});

test('an empty container passes each step, and its progress is full', async () => {
  const system = new BaseSystem();
  await system.doInit();
  expect(system.isInited()).toBe(true);
  // With no children there is nothing to count, yet the progress must not stay short of full.
  expect(system.progress).toBe(1);
});
