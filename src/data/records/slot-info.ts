import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import { type ItemConfig, ItemType } from '../config/items';

/** What lies in a slot of the merge board: a weapon, a lock or a box. */
@Serializable()
export class PropItemInfo extends LogicData {
  static readonly PROP_WEAP_CHANGE = notice('PROP_WEAP_CHANGE');

  @JsonProperty() propType: ItemType;
  @JsonProperty() private _PropId: number;
  @JsonProperty() count: number;

  constructor(type = ItemType.None, id = 0, count = 1) {
    super();
    this.propType = type;
    this._PropId = id;
    this.count = count;
  }

  get PropId(): number {
    return this._PropId;
  }

  set PropId(id: number) {
    if (id !== this._PropId) this.changeProperty(PropItemInfo.PROP_WEAP_CHANGE);
    this._PropId = id;
  }

  get config(): ItemConfig {
    return ConfigData.itemConfig.get(this._PropId)!;
  }

  IsSameProp(other: PropItemInfo | null): boolean {
    return other?.PropId === this.PropId && other.propType === this.propType;
  }

  get isLock(): boolean {
    return this.isAdLock || this.config.Type === ItemType.Merge_NoAdLock;
  }

  /** Opens for a video. */
  get isAdLock(): boolean {
    return this.config.Type === ItemType.Merge_Lock;
  }
}

/** A slot of the merge board. */
@Serializable()
export class SlotInfo extends LogicData {
  static readonly WEAP_CHANGE = notice('Weap-change');
  static readonly ADD_MONEY = notice<[income: string]>('add-money');
  static readonly SHOW = notice<[isShown: boolean]>('show');

  @JsonProperty() index: number;
  @JsonProperty({ type: PropItemInfo }) private _propItemInfo: PropItemInfo | null = null;
  /** Seconds since the last payout. */
  time = 0;
  /**
   * What lay here before a new weapon that the player has yet to accept. It is stored in place of the present content,
   * so that closing the game meanwhile costs nothing and gives nothing. Until then nothing else uses the slot.
   */
  before: PropItemInfo | null = null;

  constructor(index = 0) {
    super();
    this.index = index;
    this.unSerializeList.push('time', 'before');
  }

  get propItemInfo(): PropItemInfo | null {
    return this._propItemInfo;
  }

  set propItemInfo(content: PropItemInfo | null) {
    this._propItemInfo = content;
    this.changeProperty(SlotInfo.WEAP_CHANGE);
  }

  get isFree(): boolean {
    return !this._propItemInfo && !this.before;
  }

  override toPlain(): Record<string, unknown> {
    const plain = super.toPlain();
    return this.before ? { ...plain, _propItemInfo: this.before.toPlain() } : plain;
  }

  ShowInCome(income: string): void {
    this.changeProperty(SlotInfo.ADD_MONEY, income);
  }

  Hide(): void {
    this.changeProperty(SlotInfo.SHOW, false);
  }

  Show(): void {
    this.changeProperty(SlotInfo.SHOW, true);
  }
}
