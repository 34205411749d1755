/*
 * Changes the dial record: what a spin costs, what was won and which prizes are on the wheel. The
 * commands change the record, commit it and start a save without waiting for it. Free and ticket
 * spins take their own price first and then let AdDialCmd count the spin. A reset draws ids for
 * three tiers and hands them to ChangeDialSelectRewardCmd to be stored.
 */
import { Constants } from '../../app/constants';
import { MsgCmd } from '../../app/msg-cmd';
import { GetItemByWeight } from '../../app/utils/random';
import { MILLIS_PER_SECOND } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import type { LotteryConfig } from '../../data/config/rewards';
import { Tunable, tunable } from '../../data/config/tunables';
import { DialData } from '../../data/records/dial-data';
import { SaveDialDataCmd, SaveItemInfoCmd } from '../../data/records/save-cmds';
import { endOfWait } from '../../data/waits';

/** Counts a spin, which a video has paid. */
export class AdDialCmd extends MsgCmd {
  async send(): Promise<void> {
    const { dialData } = this.app.appData;
    dialData.DailCount += 1;
    dialData.commit();
    void new SaveDialDataCmd(this.app).send();
  }
}

export class FreeDialCmd extends AdDialCmd {
  override send(): Promise<void> {
    // Lowered before the base method runs, whose save then stores the free spins and the count
    // together. The caller checks that one is left.
    this.app.appData.dialData.dialFree -= 1;
    return super.send();
  }
}

/** Takes a ticket, if there is one. */
export class TickDialCmd extends AdDialCmd {
  override send(): Promise<void> {
    const { itemData } = this.app.appData;
    const tickets = itemData.GetItemByConfigId(Constants.DialTickId);
    if (tickets && tickets.count > 0) {
      tickets.count -= 1;
      tickets.commit();
      itemData.ItemChange();
      void new SaveItemInfoCmd(this.app).send();
      itemData.commit();
    }
    return super.send();
  }
}

/** Notes where the pointer has landed: some prizes can be won once only. */
export class GetDialRewardCmd extends MsgCmd {
  async send({ ID }: LotteryConfig): Promise<void> {
    const { dialData } = this.app.appData;
    // A prize that was never won has no entry and counts as 0, so its first win stores 1.
    dialData.map.set(ID, (dialData.map.get(ID) ?? 0) + 1);
    dialData.changeList();
    dialData.commit();
    void new SaveDialDataCmd(this.app).send();
  }
}

export class ChangeDialSelectRewardCmd extends MsgCmd {
  async send(grand: number[], good: number[], small: number[]): Promise<void> {
    const { dialData } = this.app.appData;
    dialData.rewardList_1 = grand;
    dialData.rewardList_2 = good;
    dialData.rewardList_3 = small;
    dialData.changeList();
    dialData.commit();
    void new SaveDialDataCmd(this.app).send();
  }
}

/** Puts other prizes on the wheel. */
export class ResetDialRewardCmd extends MsgCmd {
  async send(): Promise<void> {
    const { dialData } = this.app.appData;
    // Set before the lists, because the command below commits and saves the record with both.
    // Nothing in it waits, so a caller finds the new prizes as soon as send returns its promise.
    dialData.limitTime = endOfWait(tunable(Tunable.PrizeSeconds) * MILLIS_PER_SECOND);
    await new ChangeDialSelectRewardCmd(this.app).send(
      this.draw(1, DialData.reward_count_1),
      this.draw(2, DialData.reward_count_2),
      this.draw(3, DialData.reward_count_3),
    );
  }

  /** Different prizes of a tier, none that is used up; fewer when there are no more. */
  private draw(tier: number, count: number): number[] {
    const { dialData } = this.app.appData;
    let left = ConfigData.lotteryConfigs.filter((row) => row.Quality === tier && !dialData.HaveGot(row));
    const drawn: number[] = [];
    // Each drawn row leaves the pool before the next draw, so no id comes twice. With a count of 3
    // and two rows left, the loop ends after two.
    while (drawn.length < count && left.length > 0) {
      const { ID } = GetItemByWeight(left)!;
      drawn.push(ID);
      left = left.filter((row) => row.ID !== ID);
    }
    return drawn;
  }
}
