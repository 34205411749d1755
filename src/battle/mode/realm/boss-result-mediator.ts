import { ScreenAdapter } from '../../../app/screen-adapter';
import { centreCells } from '../../../app/utils/centre-cells';
import type { ItemInfo } from '../../../data/records/item-info';
import { createView, type ViewOf } from '../../../engine/ui';
import { SoundDefine } from '../../../services/audio/sound-define';
import { openSpoils } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import type { DamageStatisticSelementComponent } from '../../rules/entity/damage-statistics';
import type { BattleData } from '../../rules/match/battle-data';
import { RebirthStage } from '../campaign/rebirth-stage';
import { showLoot } from '../item-card';
import type { BossResultSystem } from './boss-result-system';
import type { Outcome } from './outcome';
import { reportBossTime } from './reports';

const medals = 3;

/** Shows who hurt the boss how much, and what the player gets for it. */
export class BossResultMediator extends ScreenMediator<BossResultSystem> {
  readonly view = createView('Boss/BossResult');
  private readonly own: DamageStatisticSelementComponent;
  private isTaken = false;

  constructor(
    private readonly battleData: BattleData,
    private readonly outcome: Outcome,
  ) {
    super();
    this.own = battleData.playerInfo.damageStatisticSelementComponent;
  }

  override doInit(): Promise<void> {
    const { view, app, battleData, outcome } = this;
    ScreenAdapter.fit(view.adapter);
    reportBossTime(app, battleData);
    view.list.renderHandler = (cell) => this.updateItem(cell);
    view.list.array = battleData.damageStatisticComponent.damageStatistic;
    view.rewardList.renderHandler = (cell) => showLoot(this, cell, cell.dataSource as ItemInfo);
    view.rewardList.array = outcome.prizes;
    centreCells(view.rewardList);
    app.touchSystem.Regist(this, view.BtnReward, this.GetReward, 'BossResult.get');
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, own, app } = this;
    app.audioSystem.playMusic(SoundDefine.Battle_Win, 1);
    const start = super.doStart();
    // a player far down stands in the last row but one, so that as many as possible of the best are seen
    view.list.scrollTo(own.Rank - view.list.cells.length + 1);
    return start;
  }

  private updateItem(cell: ViewOf<'Boss/bossResultItem'>): void {
    const { assetSystem } = this.app;
    const entry = cell.dataSource as DamageStatisticSelementComponent;
    const hasMedal = entry.Rank <= medals;
    cell.bg.skin = assetSystem.LoadBossSprite(entry === this.own ? 'tiao1' : 'tiao4');
    cell.rankIcon.visible = hasMedal;
    if (hasMedal) cell.rankIcon.skin = assetSystem.LoadBossSprite(`NO${entry.Rank}`);
    cell.rankTxt.text = hasMedal ? '' : String(entry.Rank);
    cell.name_txt.text = entry.nick;
    cell.dmg_txt.text = String(Math.ceil(entry.BossDamage));
  }

  /** The reward is kept for the player already, should he leave the game now. */
  private GetReward(): void {
    if (this.isTaken) return;
    this.isTaken = true;
    const { app } = this;
    const { reward } = this.outcome;
    reward.handler = () => {
      app.runWithStage(new RebirthStage());
      if (!app.appData.guideData.inGuide) app.appData.userInfo.addWinCount();
    };
    openSpoils(this.stage, reward);
  }
}
