import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { type BattleResultBoxData, BattleresultboxInfo } from '../records/battle-result-box-data';
import { GuideData } from '../records/guide-data';
import { hasFought } from '../records/has-fought';
import type { RebirthData } from '../records/rebirth-data';
import { SaveBattleResultBoxDataCmd, SaveGuideDataCmd, SaveLobbyEntryDataCmd } from '../records/save-cmds';
import { LoadRecordCmd } from './load-record-cmd';

const resultChests = [0, 1, 2];

export class GetBattleResultBoxDataCmd extends LoadRecordCmd<'battleResultBoxData'> {
  protected readonly record = 'battleResultBoxData';
  protected override readonly message = '结算宝箱数据';

  protected override revive({ boxList, index }: BattleResultBoxData): void {
    const isSound = boxList.every(({ ItemID }) => ConfigData.itemConfig.has(ItemID));
    if (!boxList[index] || !isSound) throw new Error('a result chest is missing');
  }

  protected override begin(chests: BattleResultBoxData): void {
    chests.boxList = resultChests.map((i) => {
      const points = tunable(Tunable.ResultChestPoints, i);
      return new BattleresultboxInfo(i + 1, points, tunable(Tunable.ResultChestItems, i));
    });
    void new SaveBattleResultBoxDataCmd(this.app).send();
  }
}

export class GetLobbyEntryDataCmd extends LoadRecordCmd<'lobbyEntryData'> {
  protected readonly record = 'lobbyEntryData';
  protected override readonly message = '加载入口解锁数据';

  protected override begin(): void {
    void new SaveLobbyEntryDataCmd(this.app).send();
  }
}

export class GetGuideDataCmd extends LoadRecordCmd<'guideData'> {
  protected readonly record = 'guideData';
  protected override readonly message = '加载新手数据';
  protected override readonly code = '2012';

  protected override revive({ guideIndex }: GuideData): void {
    if (!(guideIndex >= 0)) throw new Error('the tutorial has no such step');
  }

  /** Whoever has fought isn't taught again when only this record is lost. */
  protected override begin(guide: GuideData): void {
    const isNewPlayer = !this.app.appData.userInfo.IsLogoned || !hasFought(this.app);
    guide.guideIndex = isNewPlayer ? 0 : GuideData.MaxGuide + 1;
    void new SaveGuideDataCmd(this.app).send();
  }
}

export class GetGhostDataCmd extends LoadRecordCmd<'ghostGameData'> {
  protected readonly record = 'ghostGameData';
  protected override readonly message = '加载抓鬼数据';
}

export class GetRebirthDataCmd extends LoadRecordCmd<'rebirthData'> {
  protected readonly record = 'rebirthData';
  protected override readonly message = '加载重生数据';

  protected override revive(campaign: RebirthData): void {
    campaign.init();
  }

  protected override begin(campaign: RebirthData): void {
    campaign.init();
  }
}
