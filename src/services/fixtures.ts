import { vi } from 'vitest';
import common from '../../content/screens/common';
import { BaseApp } from '../app/base-app';
import { BaseStage } from '../app/base-stage';
import { HttpSystem } from '../app/http-system';
import { language } from '../app/language';
import { LogicData } from '../app/logic-data';
import type { ServiceClasses } from '../app/services';
import { type Headless, startHeadless } from '../engine/host/headless';
import { installScenes } from '../engine/ui';
import { services } from '.';
import { above, ITEM_CHANGE, type NeededRecords } from './above';
import type { OrderInfo, ProductInfo } from './purchase/purchase-records';

class Tickets extends LogicData {
  count = 0;
}

class Inventory extends LogicData {
  readonly tickets = new Tickets();

  GetItemByConfigId(): Tickets {
    return this.tickets;
  }

  ItemChange(): void {
    this.changeProperty(ITEM_CHANGE);
  }
}

class Purchases extends LogicData {
  orders: OrderInfo[] = [];
  products: ProductInfo[] = [];
  ChangeStatus = vi.fn();

  GetProductByProductId(id: string): ProductInfo | undefined {
    return this.products.find((product) => product.productId === id);
  }

  GetOrderByOrder(id: string): OrderInfo | undefined {
    return this.orders.find((order) => order.sp_order === id);
  }
}

/** The records as far as services look into them. */
export class Records implements NeededRecords {
  readonly guideData = { inGuide: false };
  readonly itemData = new Inventory();
  readonly lobbyEntryData = { entry_states: [1, 0], unlock_config: [{ value: 2 }, { value: 1 }] };
  readonly iapData = new Purchases();
}

class Unused {}

export interface TestGame {
  host: Headless;
  app: BaseApp;
  records: Records;
  /** Names of the records that were saved. */
  saved: string[];
}

/** For tests: the game with all services of this folder and an empty stage, without the features above. */
export async function startServices(stored: Record<string, string> = {}): Promise<TestGame> {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const host = await startHeadless({ seed: 1 });
  installScenes(common);
  for (const [key, text] of Object.entries(stored)) host.engine.storage.set(key, text);
  const saved: string[] = [];
  const saving = (name: string) =>
    class {
      async send() {
        saved.push(name);
      }
    };
  Object.assign(above, { SaveItemInfoCmd: saving('item_info'), SaveShopIAPCmd: saving('shop_iap') });
  language.current = Object.assign(new LogicData(), { GetString: (key: string) => `<${key}>` });
  const app = new BaseApp(
    {
      ...services,
      httpSystem: HttpSystem,
      appData: Records,
      playerSystem: Unused,
      battlePrepareSystem: Unused,
      matchingSystem: Unused,
      guideSystem: Unused,
    } as unknown as ServiceClasses,
    () => Promise.reject(new Error('no tools')),
  );
  app.runWithStage(new BaseStage());
  await host.until(() => app.stage?.isStarted());
  return { host, app, records: app.appData as unknown as Records, saved };
}
