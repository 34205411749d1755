/*
 * Books rewards into the player's records and saves them in one batch. grantReward makes one Grant
 * per call and feeds it the rewards in turn: items and heroes go into their records at once, while
 * coins and diamonds are only summed. save then adds the sums to the user and sends a save command
 * for each kind of record that the flags or sums show as changed. It has to come last, since
 * whatever is summed after it would be lost.
 */
import type { BaseApp } from '../../app/base-app';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../config/config-data';
import { type ItemConfig, ItemType } from '../config/items';
import { TaskConditionType } from '../config/rewards';
import { AddItemCmd } from './add-item-cmd';
import { CreateItem } from './create-item';
import { noteHeroesOfDans } from './hero-gifts';
import type { RewardInfo } from './reward-data';
import { RoleStatus } from './role-info';
import { SaveItemInfoCmd, SaveRoleInfoCmd, SaveTaskDataCmd, SaveUserInfoCmd } from './save-cmds';
import { UpdateTaskCmd } from './update-task-cmd';

/** Event code of a new hero; his id is added. */
export const newHeroCode = 19000;

/** Puts a reward, `rate` times, into the player's records, and saves those that changed as one. */
export function grantReward(
  app: BaseApp,
  rewards: readonly RewardInfo[],
  rate = 1,
  completeHandler?: () => void,
  effectHandler?: () => void,
): void {
  const grant = new Grant(app, rate);
  app.localStorageSystem.together(() => {
    for (const reward of rewards) grant.add(reward);
    grant.save();
  });
  // Both callbacks wait until the batch call has returned, and they run for an empty list of
  // rewards too.
  effectHandler?.();
  completeHandler?.();
}

class Grant {
  private coins = '0';
  private diamonds = 0;
  private hasEquips = false;
  private hasHeroes = false;
  private hasItems = false;

  constructor(
    private readonly app: BaseApp,
    private readonly rate: number,
  ) {}

  add({ ItemId, Count }: RewardInfo): void {
    const row = ConfigData.itemConfig.get(ItemId)!;
    const count = Number(Count);
    switch (row.Type) {
      case ItemType.Coin:
        // Works on the raw Count instead of the converted number, so large amounts keep digits
        // that a Number would round off. A Count of 1500 at a rate of 2 adds 3000.
        this.coins = BigNumberHelper.jia(this.coins, BigNumberHelper.cheng(Count, this.rate));
        break;
      case ItemType.Diamond:
        this.diamonds += count * this.rate;
        break;
      case ItemType.Equip:
        this.addEquips(row, count);
        break;
      case ItemType.Character_Get:
        this.raiseHero(row, RoleStatus.Owned);
        break;
      case ItemType.Character_Unlock:
        this.raiseHero(row, RoleStatus.Obtainable);
        break;
      default:
        this.addToStack(row, count * this.rate);
    }
  }

  /** A weapon serves all heroes of its career, so a second one of its kind is of no use. */
  private addEquips(row: ItemConfig, count: number): void {
    if (row.isWeapon && this.app.appData.itemData.GetWeaponById(row.ID)) return;
    // Each round creates an item of its own: a rate of 3 sends three commands instead of one with
    // a tripled count.
    for (let i = 0; i < this.rate; i++) void new AddItemCmd(this.app).send(CreateItem(row.ID, count));
    void new UpdateTaskCmd(this.app).send(TaskConditionType.Daily_Equip, row.Quality, 1);
    this.hasEquips = true;
    this.hasItems = true;
  }

  private raiseHero(row: ItemConfig, status: RoleStatus): void {
    const role = this.app.appData.roleData.GetRoleById(Number.parseInt(row.Param[0] ?? '', 10));
    if (!role) return;
    // The status never falls: a reward that only makes a hero obtainable leaves an owned one as he
    // is.
    role.status = Math.max(role.status, status);
    if (status === RoleStatus.Owned && role.status === status) {
      this.app.cpsSystem.EventRequest(String(newHeroCode + role.roleId));
    }
    role.commit();
    this.hasHeroes = true;
  }

  private addToStack(row: ItemConfig, count: number): void {
    const stack = this.app.appData.itemData.GetItemByConfigId(row.ID);
    if (stack) stack.count += count;
    else void new AddItemCmd(this.app).send(CreateItem(row.ID, count));
    stack?.commit();
    this.hasItems = true;
  }

  save(): void {
    const { userInfo, itemData } = this.app.appData;
    if (this.hasEquips) void new SaveTaskDataCmd(this.app).send();
    if (this.hasHeroes) {
      // Reads the raised statuses, so it waits until all rewards are in. Dan gifts whose hero is
      // now owned get marked as taken.
      noteHeroesOfDans(this.app);
      void new SaveRoleInfoCmd(this.app).send();
    }
    if (BigNumberHelper.compare(this.coins, 0) === 1 || this.diamonds > 0) {
      userInfo.coin = BigNumberHelper.jia(userInfo.coin, this.coins);
      userInfo.diamond += this.diamonds;
      userInfo.commit();
      void new SaveUserInfoCmd(this.app).send();
    }
    if (this.hasItems) {
      // Raising the count of an existing stack doesn't pass through AddItem, so the notice is sent
      // here.
      itemData.ItemChange();
      itemData.commit();
      void new SaveItemInfoCmd(this.app).send();
    }
  }
}
