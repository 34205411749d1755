/*
 * Holds what one place offers and the countdown until it offers something again. Both setters
 * announce a change only if the value differs, and whoever sets them then calls commit(). The two
 * values aren't tied together here: the caller has to start the timer when the item is taken.
 */
import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { JsonProperty, Serializable } from '../../../../app/serializer';
import type { ItemInfo } from '../../../../data/records/item-info';
import type { Point } from '../../../../engine/core/maths';

@Serializable()
export class PropSpawnConfig extends LogicData {
  @JsonProperty() Id = 0;
  /** Seconds until there is something new. */
  @JsonProperty() SpawnTime = 0;
}

/** A place of the arena where props lie. */
export class PropSpawn extends LogicData {
  static readonly SPAWN_ITEM = notice('spawn-item');
  static readonly TIMER_CHANGE = notice<[seconds: number]>('timer-change');

  private _propInfo: ItemInfo | undefined;
  private _timer = 0;

  constructor(
    readonly spawnConfig: PropSpawnConfig,
    readonly place: Readonly<Point>,
  ) {
    super();
  }

  get propInfo(): ItemInfo | undefined {
    return this._propInfo;
  }

  /**
   * Items are compared by identity, so an equal but separate item object still counts as a change.
   */
  set propInfo(item: ItemInfo | undefined) {
    if (item !== this._propInfo) this.changeProperty(PropSpawn.SPAWN_ITEM);
    this._propInfo = item;
  }

  /** Seconds until something new lies here; 0 while something does. */
  get Timer(): number {
    return this._timer;
  }

  set Timer(seconds: number) {
    if (seconds !== this._timer) this.changeProperty(PropSpawn.TIMER_CHANGE, seconds);
    this._timer = seconds;
  }
}
