import { type BaseAction, SequenceQueue } from '../../../app/actions';
import { BaseSystem } from '../../../app/base-system';
import { AdSystem } from '../../../services/ads/ad-system';
import { GameState } from '../../rules/entity/game-state';
import { BattleData } from '../../rules/match/battle-data';
import { BattleRsltRankMediator } from './battle-rslt-rank-mediator';
import type { BattleRsltUIData } from './battle-rslt-ui-data';
import { endBattleTasks } from './end-battle-tasks';
import { settle } from './outcome';

const atlases = ['BattleRes', 'Texture/Word', 'Texture/ItemIcon', 'BattleRank', 'Dan'];

/** Ends a fight in the arena: with the next one of its series, or with the screens that tell how it went. */
export class BattleRsltSystem extends BaseSystem<BattleRsltUIData, BattleData> {
  /** What the screens show, one thing after another. */
  private readonly aniQueue = new SequenceQueue();
  private battleData!: BattleData;

  constructor(private readonly openNextGame: () => void) {
    super();
  }

  override doInit(): Promise<void> {
    void this.loadPictures();
    this.battleData = this.stageData;
    this.battleData.regist(BattleData.STATE_CHANGE, this, this.OnGameOver);
    return super.doInit();
  }

  /** The fight does not wait for what is shown after it. */
  private async loadPictures(): Promise<void> {
    this.total = 1;
    await this.app.assetSystem.load(atlases.map((name) => `res/atlas/${name}.atlas`));
    this.current = 1;
  }

  override doStop(): Promise<void> {
    this.battleData?.unregist(BattleData.STATE_CHANGE, this);
    this.app.updateSystem.unregist(this.aniQueue);
    return super.doStop();
  }

  AddAction2Queue(action: BaseAction): void {
    this.aniQueue.addAction(action);
    this.app.updateSystem.regist(this.aniQueue);
  }

  private OnGameOver(): void {
    const { battleData } = this;
    if (battleData.isNotThisState(GameState.Settlement)) return;
    const isSeriesOver = battleData.currentBattleCount === battleData.battlePrepareData.battleCount;
    if (isSeriesOver || !battleData.IsWin()) {
      this.GameOver();
      return;
    }
    endBattleTasks(this.app);
    this.openNextGame();
  }

  private GameOver(): void {
    const ranking = new BattleRsltRankMediator(this.battleData, settle(this.app, this.battleData));
    if (this.battleData.advanceConsume === 0) {
      this.addMediator(ranking);
      return;
    }
    this.app.adSystem.showAd(this, 'SkillChoose.AdDelay', (result) => {
      if (result > AdSystem.CLOSED) this.app.cpsSystem.EventRequest('911003');
      if (!this.isStopped()) this.addMediator(ranking);
    });
  }
}
