import type { BaseApp } from '../../../app/base-app';
import type { BaseStage } from '../../../app/base-stage';
import { GetLangStr } from '../../../app/language';
import { engine } from '../../../engine';
import { comesSoon } from '../../../services/navigation/coming-soon';
import type { BattleData } from '../../rules/match/battle-data';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';

/** A battle's stage. `giveBack` returns what the player paid for a battle that can't begin. */
type BattleStageClass = new (giveBack?: () => void) => BaseStage<BattleData>;

export type BattleKind =
  | 'BattlePvPStage'
  | 'BattlePvPRebirthStage'
  | 'BattleBossStage'
  | 'BattleGhostStage'
  | 'BattleGhostRebirthStage';

/** Brings the scripts of each kind. Those of hide-and-seek stand above this folder: `src/start/registry.ts` adds them. */
export const battleStages: { [Kind in BattleKind]?: () => Promise<BattleStageClass> } = {
  BattlePvPStage: async () => (await import('../stage')).BattlePvPStage,
  BattlePvPRebirthStage: async () => (await import('../stage')).BattlePvPRebirthStage,
  BattleBossStage: async () => (await import('../stage')).BattleBossStage,
};

/** Frames between a choice and its battle, in which the button can still answer. */
const delay = 2;

/** Takes the player from a screen into a battle. */
export class Launcher {
  isStarting = false;
  private isReady = false;

  constructor(private readonly app: BaseApp) {}

  /** Fetches what every battle begins with. Screens that lead to battles do so while the player looks at them. */
  async prepare(): Promise<void> {
    await Promise.all([
      engine.loadWorld(),
      this.app.matchingSystem.prepare(),
      engine.assets.scripts(() => import('../stage')),
    ]);
    this.isReady = true;
  }

  /** The battle's stage takes over as soon as everything is there. */
  async launch(kind: BattleKind, data: BattlePrepareData, giveBack: () => void): Promise<void> {
    const { app } = this;
    const bring = battleStages[kind];
    if (!bring) {
      comesSoon(app);
      return;
    }
    this.isStarting = true;
    const from = app.stage;
    if (!this.isReady) app.transitionSystem.showBattleLoading();
    try {
      const [Stage, { createBattle }] = await engine.assets.scripts(() =>
        Promise.all([bring(), import('../stage'), this.prepare()]),
      );
      await new Promise<void>((resolve) => engine.timers.frameOnce(delay, this, resolve));
      if (app.stage === from) app.runWithStage(new Stage(giveBack), createBattle(app, data));
      else giveBack(); // the player went elsewhere meanwhile
    } catch {
      giveBack();
      app.transitionSystem.hide();
      app.tipsSystem.show(GetLangStr('NetError'));
    } finally {
      this.isStarting = false;
    }
  }
}
