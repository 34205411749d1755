import { type BaseAction, SequenceQueue } from '../../../app/actions';
import { BaseSystem } from '../../../app/base-system';
import { GuideStep } from '../../../data/guide-step';
import { GameState } from '../../rules/entity/game-state';
import { BattleData } from '../../rules/match/battle-data';
import { BattleRsltRankMediator } from './battle-rslt-rank-mediator';
import type { BattleRsltUIData } from './battle-rslt-ui-data';
import { endBattleTasks } from './end-battle-tasks';
import { type Outcome, settle } from './outcome';
import { showOwedVideo } from './owed-video';

const atlases = ['BattleRes', 'Texture/Word', 'Texture/ItemIcon', 'BattleRank', 'Dan'];

/** Event code of a watched video that was owed. */
const watchedCode = '911003';

/** Ends a fight in the arena: with the next one of its series, or with the screens that tell how it went. */
export class BattleRsltSystem extends BaseSystem<BattleRsltUIData, BattleData> {
  /** What the screens show, one thing after another. */
  private readonly aniQueue = new SequenceQueue();
  private battleData!: BattleData;
  private outcome: Outcome | null = null;

  constructor(private readonly openNextGame: () => void) {
    super();
  }

  override doInit(): Promise<void> {
    void this.loadPictures();
    this.battleData = this.stageData;
    this.listen(this.battleData, BattleData.DECIDED, this.settle);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnGameOver);
    return super.doInit();
  }

  /** The fight does not wait for what is shown after it. */
  private async loadPictures(): Promise<void> {
    this.total = 1;
    await this.app.assetSystem.load(atlases.map((name) => `res/atlas/${name}.atlas`));
    this.current = 1;
  }

  AddAction2Queue(action: BaseAction): void {
    this.aniQueue.addAction(action);
    this.runFrames(this.aniQueue);
  }

  /** A series is paid once. */
  private settle(): void {
    const { app, battleData } = this;
    if (!this.isSeriesOver) return;
    this.outcome ??= app.localStorageSystem.together(() => {
      app.guideSystem.guideUpTo(GuideStep.SkillUp);
      return settle(app, battleData);
    });
  }

  private get isSeriesOver(): boolean {
    const { currentBattleCount, battlePrepareData } = this.battleData;
    return currentBattleCount === battlePrepareData.battleCount || !this.battleData.IsWin();
  }

  private OnGameOver(): void {
    if (this.battleData.isNotThisState(GameState.Settlement)) return;
    this.settle();
    if (this.outcome) {
      void this.GameOver(this.outcome);
      return;
    }
    endBattleTasks(this.app);
    this.openNextGame();
  }

  private async GameOver(outcome: Outcome): Promise<void> {
    const { app, battleData } = this;
    const ranking = new BattleRsltRankMediator(battleData, outcome);
    await showOwedVideo(app, battleData, watchedCode);
    if (!this.isStopped()) this.addMediator(ranking);
  }
}
