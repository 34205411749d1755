import { BaseSystem } from '../../../app/base-system';
import type { BattleData } from '../../rules/match/battle-data';
import { showOwedVideo } from '../result/owed-video';
import { BossResultMediator } from './boss-result-mediator';
import type { Outcome } from './outcome';

/** Event code of a watched video that was owed. */
const watchedCode = '911004';

/** How a fight against a boss ended, and what it brought. */
export class BossResultSystem extends BaseSystem<undefined, BattleData> {
  constructor(private readonly outcome: Promise<Outcome>) {
    super();
  }

  override async doInit(): Promise<void> {
    const { app, stageData } = this;
    const outcome = await this.outcome;
    const pictures = app.assetSystem.load('res/atlas/Boss.atlas');
    await Promise.all([pictures, showOwedVideo(app, stageData, watchedCode)]);
    this.addMediator(new BossResultMediator(stageData, outcome));
    await super.doInit();
  }
}
