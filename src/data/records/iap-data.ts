import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { MILLIS_PER_DAY } from '../../app/utils/time-span';
import { ProductDef } from './product-def';
import { OrderInfo, ProductInfo } from './purchase-records';

const weekPass = [ProductDef.lumfa_tw_txz_week, 7] as const;
const monthPass = [ProductDef.lumfa_tw_txz_month, 30] as const;

/** What the player bought for money: orders, products and passes. The purchase shop's record holds it. */
@Serializable()
export class IapData extends LogicData {
  static readonly PASS_STATUS_CHANGE = notice('pass-status-change');
  static readonly STATUS_CHANGE = notice('status-chang');

  @JsonProperty() private _hasWeekPass = false;
  @JsonProperty() private _hasMonthPass = false;
  /** Days left of a pass, as last computed. */
  PassDuration = -1;
  @JsonProperty({ type: { category: 'Array', subType: OrderInfo } }) orders: OrderInfo[] = [];
  @JsonProperty({ type: { category: 'Array', subType: ProductInfo } }) products: ProductInfo[] = [];

  get hasWeekPass(): boolean {
    return this._hasWeekPass;
  }

  set hasWeekPass(isOwned: boolean) {
    if (isOwned === this._hasWeekPass) return;
    this._hasWeekPass = isOwned;
    this.CalcPassDuration(...weekPass);
    this.changeProperty(IapData.PASS_STATUS_CHANGE);
  }

  get hasMonthPass(): boolean {
    return this._hasMonthPass;
  }

  set hasMonthPass(isOwned: boolean) {
    if (isOwned === this._hasMonthPass) return;
    this._hasMonthPass = isOwned;
    this.CalcPassDuration(...monthPass);
    this.changeProperty(IapData.PASS_STATUS_CHANGE);
  }

  get hasPass(): boolean {
    return this._hasWeekPass || this._hasMonthPass;
  }

  /** Keeps the last answer when the pass was never bought. */
  CalcPassDuration(id: string, days: number): number {
    if (this.GetProductByProductId(id)?.latestTime) this.PassDuration = this.daysLeft(id, days);
    return this.PassDuration;
  }

  /** A pass lasts from its purchase on, whatever the clock said meanwhile. */
  refreshPasses(): void {
    const week = this.daysLeft(...weekPass);
    const month = this.daysLeft(...monthPass);
    this._hasWeekPass = week > 0;
    this._hasMonthPass = month > 0;
    this.PassDuration = Math.max(week, month);
  }

  /** -1 for a pass that was never bought. */
  private daysLeft(id: string, days: number): number {
    const boughtAt = Number(this.GetProductByProductId(id)?.latestTime);
    return boughtAt ? days - Math.floor((Date.now() - boughtAt) / MILLIS_PER_DAY) : -1;
  }

  /** Milliseconds for which the player still has this pass: the next one lasts as much longer. */
  getPassTime(id: string): number {
    const days = new Map<string, number>([weekPass, monthPass]).get(id);
    return days ? Math.max(0, this.daysLeft(id, days)) * MILLIS_PER_DAY : 0;
  }

  GetProductByProductId(id: string): ProductInfo | undefined {
    return this.products.find(({ productId }) => productId === id);
  }

  /** By the store's order id. */
  GetOrderByOrder(id: string): OrderInfo | undefined {
    return this.orders.find(({ sp_order }) => sp_order === id);
  }

  ChangeStatus(): void {
    this.changeProperty(IapData.STATUS_CHANGE);
  }
}
