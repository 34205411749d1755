import type { BaseApp } from '../../../app/base-app';
import type { BaseStage } from '../../../app/base-stage';
import { GetLangStr } from '../../../app/language';
import { engine } from '../../../engine';
import type { BattleData } from '../../rules/match/battle-data';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { matchingPictures } from '../matching/battle-matching-system';
import { battlesToCome } from './next-battle';

/** A battle's stage. `giveBack` returns what the player paid for a battle that can't begin. */
type BattleStageClass = new (giveBack?: () => void) => BaseStage<BattleData>;

export type BattleKind =
  | 'BattlePvPStage'
  | 'BattlePvPRebirthStage'
  | 'BattleBossStage'
  | 'BattleGhostStage'
  | 'BattleGhostRebirthStage';

type BattleStages = Record<BattleKind, () => Promise<BattleStageClass>>;
/** Hide-and-seek stands above this folder: `src/start/registry.ts` adds its stages. */
export type GhostStages = Pick<BattleStages, 'BattleGhostStage' | 'BattleGhostRebirthStage'>;

const ownStages: Omit<BattleStages, keyof GhostStages> = {
  BattlePvPStage: async () => (await import('../stage')).BattlePvPStage,
  BattlePvPRebirthStage: async () => (await import('../stage')).BattlePvPRebirthStage,
  BattleBossStage: async () => (await import('../stage')).BattleBossStage,
};

/** Brings the scripts of each kind. */
export const battleStages = ownStages as BattleStages;

const bringScripts = (kind: BattleKind) => Promise.all([battleStages[kind](), import('../stage')]);

/** Frames between a choice and its battle, in which the button can still answer. */
const delay = 2;

/** Takes the player from a screen into a battle. */
export class Launcher {
  isStarting = false;
  private isReady = false;

  constructor(private readonly app: BaseApp) {}

  /** Fetches what the next levels begin with, while the player still looks at something else, and all battles' scripts. */
  async prefetch(): Promise<void> {
    const [{ kind, files }, ...later] = battlesToCome(this.app);
    await engine.assets.fetchAhead(matchingPictures);
    const isHere =
      (await engine.fetchWorld()) && (await engine.assets.scriptsAhead(() => bringScripts(kind)));
    const brought = isHere ? await this.bring(kind).catch(() => null) : null; // who presses then tries again
    await Promise.all([brought?.world.rehearse(), engine.assets.fetchAhead(files)]);
    await engine.assets.fetchAhead(later.flatMap((battle) => battle.files));
    await engine.assets.scriptsAhead(() => Promise.all(Object.values(battleStages).map((bring) => bring())));
  }

  /** The battle's stage takes over as soon as its scripts and the pictures of the matching screen are there. */
  async launch(kind: BattleKind, data: BattlePrepareData, giveBack: () => void): Promise<void> {
    const { app } = this;
    this.isStarting = true;
    const from = app.stage;
    if (!this.isReady) app.transitionSystem.showBattleLoading();
    const brought = await this.bring(kind).catch(() => null);
    await new Promise<void>((resolve) => engine.timers.frameOnce(delay, this, resolve));
    this.isStarting = false;
    if (brought && app.stage === from) {
      app.runWithStage(new brought.Stage(giveBack), brought.createBattle(app, data));
      return;
    }
    giveBack();
    app.transitionSystem.hide();
    if (!brought) app.tipsSystem.show(GetLangStr('NetError'));
  }

  private async bring(kind: BattleKind) {
    const scripts = engine.assets.scripts(() => bringScripts(kind));
    const [, world] = await Promise.all([scripts, engine.loadWorld(), this.app.matchingSystem.prepare()]);
    const [Stage, { createBattle }] = await scripts;
    this.isReady = true;
    return { Stage, createBattle, world };
  }
}
