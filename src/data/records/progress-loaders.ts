/*
 * Loads the records of the player's progress. Each class names its record and type for
 * LoadRecordCmd, which either restores the saved text and calls revive, or makes a new record and
 * calls begin. By then the record is already in appData, and it is committed afterwards.
 */
import { Tunable, tunable } from '../config/tunables';
import { BattleResultBoxData, BattleresultboxInfo } from './battle-result-box-data';
import { GhostGameData } from './ghost-game-data';
import { GuideData } from './guide-data';
import { LoadRecordCmd } from './load-record-cmd';
import { LobbyEntryData } from './lobby-entry-data';
import { RebirthData } from './rebirth-data';
import {
  SaveBattleResultBoxDataCmd,
  SaveGhostDataCmd,
  SaveGuideDataCmd,
  SaveLobbyEntryDataCmd,
} from './save-cmds';

const resultChests = [0, 1, 2];

export class GetBattleResultBoxDataCmd extends LoadRecordCmd<'battleResultBoxData'> {
  protected readonly record = 'battleResultBoxData';
  protected readonly type = BattleResultBoxData;
  protected override readonly message = '结算宝箱数据';

  protected override revive({ boxList, index }: BattleResultBoxData): void {
    // The throw is caught in restore, which puts the text aside and returns false, so the player
    // gets new chests through begin.
    if (!boxList[index]) throw new Error('there is no result chest to fill');
  }

  protected begin(chests: BattleResultBoxData): void {
    chests.boxList = resultChests.map((i) => {
      // Tables are read from 0 but chests are numbered from 1: i = 2 gives chest 3.
      const points = tunable(Tunable.ResultChestPoints, i);
      return new BattleresultboxInfo(i + 1, points, tunable(Tunable.ResultChestItems, i));
    });
    void new SaveBattleResultBoxDataCmd(this.app).send();
  }
}

export class GetLobbyEntryDataCmd extends LoadRecordCmd<'lobbyEntryData'> {
  protected readonly record = 'lobbyEntryData';
  protected readonly type = LobbyEntryData;
  protected override readonly message = '加载入口解锁数据';

  protected begin(): void {
    // The defaults stand, with both entries open.
    void new SaveLobbyEntryDataCmd(this.app).send();
  }
}

export class GetGuideDataCmd extends LoadRecordCmd<'guideData'> {
  protected readonly record = 'guideData';
  protected readonly type = GuideData;
  protected override readonly message = '加载新手数据';
  protected override readonly code = '2012';

  protected begin(guide: GuideData): void {
    guide.guideIndex = 0;
    void new SaveGuideDataCmd(this.app).send();
  }
}

export class GetGhostDataCmd extends LoadRecordCmd<'ghostGameData'> {
  protected readonly record = 'ghostGameData';
  protected readonly type = GhostGameData;
  protected override readonly message = '加载抓鬼数据';

  protected begin(): void {
    void new SaveGhostDataCmd(this.app).send();
  }
}

export class GetRebirthDataCmd extends LoadRecordCmd<'rebirthData'> {
  protected readonly record = 'rebirthData';
  protected readonly type = RebirthData;
  protected override readonly message = '加载重生数据';

  protected override revive(campaign: RebirthData): void {
    // The chapter tables aren't saved with the record, so they are built again after each load.
    campaign.init();
  }

  protected begin(campaign: RebirthData): void {
    // Unlike the other loaders here, this one saves nothing at the start.
    campaign.init();
  }
}
