import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';

export enum OrderState {
  /** Paid, and waiting for the store's delivery. */
  Delivery = 0,
  Complete = 1,
}

/** What the native shell says of an order that it was asked to deliver. */
export enum DeliveryState {
  Not_User = -2,
  Not_Exist = -1,
  Not_Pay = 0,
  Delivery_Success = 1,
  Delivery_Failed = 2,
  Complete = 3,
}

/** One payment in a store. */
@Serializable()
export class OrderInfo extends LogicData {
  /** The game's own order id, and the store's. */
  @JsonProperty() cp_order = '';
  @JsonProperty() sp_order = '';
  @JsonProperty() finish_time = '';
  @JsonProperty() game_status = OrderState.Delivery;
  /** The product id. */
  @JsonProperty() goods_name = '';
  /** Whoever sold the product was told of the payment, and has handed out the goods. */
  @JsonProperty() isGranted = false;
}

/** That a product was bought, and when. */
@Serializable()
export class ProductInfo extends LogicData {
  @JsonProperty() productId = '';
  /** Milliseconds since the epoch, as text. */
  @JsonProperty() latestTime = '';
  /** The store has delivered it. */
  @JsonProperty() isIapRewarded = false;
  /** When a pass gave its last gift, in milliseconds since the epoch. */
  @JsonProperty() lastGiftTime = 0;

  refreshTime(now: number): void {
    this.latestTime = String(now);
  }
}
