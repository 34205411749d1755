import type { BaseApp } from '../app/base-app';
import type { LogicData } from '../app/logic-data';
import { type Notice, notice } from '../app/notice';
import type { OrderInfo, ProductInfo } from './purchase/purchase-records';

/** What the services read and change in the player's records. The records themselves stand above this folder. */
export interface NeededRecords {
  guideData: { readonly inGuide: boolean };
  itemData: Inventory;
  lobbyEntryData: {
    /** 1 open, 0 locked. */
    entry_states: readonly number[];
    unlock_config: readonly { value: number }[];
  };
  iapData: Purchases;
}

interface Inventory extends LogicData {
  GetItemByConfigId(id: number): (LogicData & { count: number }) | null;
  ItemChange(): void;
}

/** Raised by the inventory when an item came, went or was spent. */
export const ITEM_CHANGE: Notice = notice('item-change');

interface Purchases extends LogicData {
  readonly orders: OrderInfo[];
  readonly products: ProductInfo[];
  GetProductByProductId(id: string): ProductInfo | null | undefined;
  GetOrderByOrder(id: string): OrderInfo | null | undefined;
  ChangeStatus(): void;
}

declare module '../app/services' {
  interface NeededServices {
    appData: NeededRecords;
  }
}

type Saving = new (app: BaseApp) => { send(): Promise<unknown> };

/** Tables and commands that the services use although they stand above. `src/start/registry.ts` hands them in. */
export interface Above {
  ProductConfigs: ReadonlyMap<string, { desc: string }>;
  SaveItemInfoCmd: Saving;
  /** Stores the purchase shop's record, and with it the purchases. */
  SaveShopIAPCmd: Saving;
}

export const above = { ProductConfigs: new Map() } as unknown as Above;
