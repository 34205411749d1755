/*
 * Prepares the result screen of a ghost battle and hands it the outcome. It also owns the
 * animation queue, which the mediator fills and runs.
 */
import { SequenceQueue } from '../../app/actions';
import { BaseSystem } from '../../app/base-system';
import { showOwedVideo } from '../../battle/mode/result/owed-video';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { GhostResultMediator } from './ghost-result-mediator';
import type { Outcome } from './outcome';

const atlases = ['Ghost', 'Texture/Word', 'Texture/ItemIcon'];

/** Event codes of a watched video that was owed. */
const watchedCodes = { king: '911006', mini: '911005' };

/** How a game of hide-and-seek has ended. */
export class GhostResultSystem extends BaseSystem<undefined, BattleData> {
  readonly aniQueue = new SequenceQueue();

  constructor(private readonly outcome: Outcome) {
    super();
  }

  override async doInit(): Promise<void> {
    const { app, stageData, outcome } = this;
    const pictures = app.assetSystem.load(atlases.map((name) => `res/atlas/${name}.atlas`));
    const { isGhostMini } = stageData.battlePrepareData;
    // Loading and the owed video run side by side, and the screen is built only when both are
    // done. Should either fail, the error ends the setup here and no mediator is added.
    await Promise.all([pictures, showOwedVideo(app, stageData, watchedCodes[isGhostMini ? 'mini' : 'king'])]);
    this.addMediator(new GhostResultMediator(stageData, outcome));
    await super.doInit();
  }
}
