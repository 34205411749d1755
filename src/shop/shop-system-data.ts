import { LogicData } from '../app/logic-data';

/** From where a shop was opened: "gem" and "coin" lead to their shelf, "dial" to its own offer. */
export class ShopSystemData extends LogicData {
  constructor(readonly from = '') {
    super();
  }
}
