import { ScreenAdapter } from '../../../app/screen-adapter';
import { centreCells } from '../../../app/utils/centre-cells';
import { ConfigData } from '../../../data/config/config-data';
import type { BossMapConfig } from '../../../data/config/maps';
import { CreateItem } from '../../../data/records/create-item';
import type { ItemInfo } from '../../../data/records/item-info';
import type { RewardData } from '../../../data/records/reward-data';
import { createView, type ViewOf } from '../../../engine/ui';
import { SoundDefine } from '../../../services/audio/sound-define';
import { openReward } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import type { DamageStatisticSelementComponent } from '../../rules/entity/damage-statistics';
import type { BattleData } from '../../rules/match/battle-data';
import { RebirthStage } from '../campaign/rebirth-stage';
import { showLoot } from '../item-card';
import { endBattleTasks } from '../result/end-battle-tasks';
import { lootOf } from '../result/loot';
import { fightTime } from '../result/reports';
import type { BossResultSystem } from './boss-result-system';
import { GetBossRusultCmd } from './get-boss-rusult-cmd';
import { rewardOfRank } from './rank-boxes';
import { RebirthMijingWinCmd } from './rebirth-mijing-win-cmd';
import { endVisit } from './visit';

const medals = 3;
/** The row in which a player far down finds himself. */
const ownRow = 4;
/** What the tutorial's boss drops besides. */
const guideLoot = [620101, 620201, 620301];

/** Event code of a fight; the map is added, and how long it took or which place it gave. */
const fightCode = 940000;
const placeCode = 51004;
/** Seconds and places that are not reached, each with its code. */
const times = [
  [90, 2],
  [180, 3],
  [270, 4],
] as const;
const places = [
  [4, 5],
  [7, 6],
  [12, 7],
] as const;

/** Shows who hurt the boss how much, and what the player gets for it. */
export class BossResultMediator extends ScreenMediator<BossResultSystem> {
  readonly view = createView('Boss/BossResult');
  private readonly own: DamageStatisticSelementComponent;
  private readonly map: BossMapConfig;
  private readonly plunderRewards: ItemInfo[];
  private reward!: Promise<RewardData>;
  private isTaken = false;

  constructor(private readonly battleData: BattleData) {
    super();
    this.own = battleData.playerInfo.damageStatisticSelementComponent;
    this.map = ConfigData.bossMapConfigs.get(battleData.battlePrepareData.BossMapId)!;
    this.plunderRewards = lootOf(battleData.playerInfo.drops);
  }

  override doInit(): Promise<void> {
    const { view, app, battleData, plunderRewards } = this;
    ScreenAdapter.fit(view.adapter);
    if (app.appData.guideData.inGuide) plunderRewards.push(...guideLoot.map((id) => CreateItem(id, 1)));
    view.list.renderHandler = (cell) => this.updateItem(cell);
    view.list.array = battleData.damageStatisticComponent.damageStatistic;
    view.rewardList.renderHandler = (cell) => showLoot(this, cell, cell.dataSource as ItemInfo);
    app.localStorageSystem.together(() => {
      endVisit(app);
      endBattleTasks(app);
      view.rewardList.array = [...this.UpdateMyReward(), ...plunderRewards];
      centreCells(view.rewardList);
      this.reward = new GetBossRusultCmd(app).send(this.map, this.own.Rank, plunderRewards);
    });
    app.touchSystem.Regist(this, view.BtnReward, this.GetReward, 'BossResult.get');
    return super.doInit();
  }

  /** Keeps the player's place, and answers what it brings. */
  private UpdateMyReward(): ItemInfo[] {
    const { app, battleData, own } = this;
    const { RebirthBossConfig } = battleData.battlePrepareData;
    if (RebirthBossConfig) void new RebirthMijingWinCmd(app).send(RebirthBossConfig, own.Rank);
    this.report(codeOf(times, fightTime(battleData)));
    app.cpsSystem.EventRequest(String(placeCode + own.Rank));
    this.report(codeOf(places, own.Rank));
    const { Rewards, Nums } = rewardOfRank(this.map, own.Rank);
    return Rewards.map((id, i) => CreateItem(id, Nums[i]!));
  }

  override doStart(): Promise<void> {
    const { view, own, app } = this;
    app.audioSystem.playMusic(SoundDefine.Battle_Win, 1);
    view.list.scrollTo(own.Rank - ownRow);
    return super.doStart();
  }

  private report(code: number | undefined): void {
    if (code !== undefined) this.app.cpsSystem.EventRequest(String(fightCode + this.map.ID * 10 + code));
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
  private async GetReward(): Promise<void> {
    if (this.isTaken) return;
    this.isTaken = true;
    const { app } = this;
    const reward = await this.reward;
    reward.handler = () => {
      app.runWithStage(new RebirthStage());
      if (!app.appData.guideData.inGuide) app.appData.userInfo.addWinCount();
    };
    openReward(this.stage, reward);
  }
}

/** The code of the first step that the value stays below; beyond all, that of the first. */
function codeOf(
  steps: readonly (readonly [number, number])[],
  value: number | undefined,
): number | undefined {
  if (value === undefined) return undefined;
  return (steps.find(([limit]) => value < limit) ?? steps[0]!)[1];
}
