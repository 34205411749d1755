import { MILLIS_PER_SECOND } from '../../app/utils/time-span';
import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { type DanRewardData, DanRewardInfo } from '../records/dan-reward-data';
import type { DialData } from '../records/dial-data';
import { noteHeroesOfDans } from '../records/hero-gifts';
import { type LevelRewardData, LevelRewardInfo } from '../records/level-reward-data';
import { SaveDialDataCmd, SaveLevelRewardCmd, SaveSignCmd, SaveUserDanInfoCmd } from '../records/save-cmds';
import { endOfWait } from '../waits';
import { LoadRecordCmd } from './load-record-cmd';

export class GetSignCmd extends LoadRecordCmd<'signInfo'> {
  protected readonly record = 'signInfo';
  protected override readonly message = '加载签到数据';
  protected override readonly code = '2007';

  protected override begin(): void {
    void new SaveSignCmd(this.app).send();
  }
}

export class GetLevelRewardDataCmd extends LoadRecordCmd<'levelRewardData'> {
  protected readonly record = 'levelRewardData';
  protected override readonly message = '加载等级奖励数据';
  protected override readonly code = '2008';

  /** Every level has its place, also one that is newer than the record. */
  protected override revive(rewards: LevelRewardData): void {
    const known = new Map(rewards.list.map((reward) => [reward.ID, reward]));
    const { keyList } = ConfigData.playerExpConfigs;
    rewards.list = keyList.map((level) => known.get(level) ?? new LevelRewardInfo(level));
  }

  protected override begin(rewards: LevelRewardData): void {
    this.revive(rewards);
    void new SaveLevelRewardCmd(this.app).send();
  }
}

export class GetDanRewardDataCmd extends LoadRecordCmd<'danRewardData'> {
  protected readonly record = 'danRewardData';
  protected override readonly message = '段位数据加载完成';
  protected override readonly code = '2009';

  /** Every tier has its place, also one that is newer than the record. */
  protected override revive(rewards: DanRewardData): void {
    const { keyList } = ConfigData.danConfigs;
    rewards.list = keyList.map((tier) => rewards.GetDanRewardInfoById(tier) ?? new DanRewardInfo(tier));
    noteHeroesOfDans(this.app);
  }

  protected override begin(rewards: DanRewardData): void {
    this.revive(rewards);
    void new SaveUserDanInfoCmd(this.app).send();
  }
}

export class GetDialDataCmd extends LoadRecordCmd<'dialData'> {
  protected readonly record = 'dialData';
  protected override readonly message = '加载抽奖数据';
  protected override readonly code = '2003';

  protected override revive(dial: DialData): void {
    dial.ListToMap();
    dial.limitTime = endOfWait(tunable(Tunable.PrizeSeconds) * MILLIS_PER_SECOND, dial.limitTime);
    const isSound = dial.getRewardList().every(({ id }) => ConfigData.lotteryConfigs.has(id));
    if (dial.IsSeted() && !isSound) this.chooseFirstPrizes(dial);
  }

  protected override begin(dial: DialData): void {
    dial.dialFree = tunable(Tunable.FreeSpins);
    this.chooseFirstPrizes(dial);
    void new SaveDialDataCmd(this.app).send();
  }

  private chooseFirstPrizes(dial: DialData): void {
    const firstPrizes = (tier: number) =>
      ConfigData.lotteryConfigs.filter((row) => row.Choose === 1 && row.Quality === tier).map(({ ID }) => ID);
    dial.rewardList_1 = firstPrizes(1);
    dial.rewardList_2 = firstPrizes(2);
    dial.rewardList_3 = firstPrizes(3);
    dial.changeList();
  }
}

export class GetFirstPackDataCmd extends LoadRecordCmd<'firstPackData'> {
  protected readonly record = 'firstPackData';
}

export class GetOwedRewardsCmd extends LoadRecordCmd<'owedRewards'> {
  protected readonly record = 'owedRewards';

  protected override begin(): void {}
}
