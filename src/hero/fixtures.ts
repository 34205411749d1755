import type { BaseApp } from '../app/base-app';
import type { AnySystem } from '../app/base-system';
import { ConfigData } from '../data/config/config-data';
import type { EquipType, ItemConfig } from '../data/config/items';
import { JumpType } from '../data/config/jump-type';
import { AddItemCmd } from '../data/records/add-item-cmd';
import { CreateItem } from '../data/records/create-item';
import type { ItemInfo } from '../data/records/item-info';
import type { UINode } from '../engine/ui';
import type { OpenLobby } from '../lobby/fixtures';
import { openShops } from '../shop/fixtures';
import { RoleAndEquipMediator } from './window/role-and-equip-mediator';
import { RoleAndEquipSystem } from './window/role-and-equip-system';

export interface HeroWindow extends OpenLobby {
  window: RoleAndEquipMediator['view'];
  reports: string[];
}

/** For tests: the hero window on one of its first two tabs. `prepare` changes the records before it opens. */
export async function openHeroWindow(
  tab: 'heroes' | 'equipment',
  prepare: (app: BaseApp) => void = () => {},
): Promise<HeroWindow> {
  const lobby = await openShops();
  const reports: string[] = [];
  lobby.app.cpsSystem.EventRequest = (code) => void reports.push(String(code));
  prepare(lobby.app);
  lobby.app.jumpSystem.JumpByJumpType(tab === 'heroes' ? JumpType.RoleInfo : JumpType.Equip);
  const system = await opened(lobby, RoleAndEquipSystem);
  return { ...lobby, window: system.getBean(RoleAndEquipMediator)!.view, reports };
}

/** A screen that something has just opened, once it can be used. */
export async function opened<System extends AnySystem>(
  { host, app }: Pick<OpenLobby, 'host' | 'app'>,
  screen: new (...args: never[]) => System,
): Promise<System> {
  await host.until(() => app.stage!.getBean(screen)?.isStarted());
  host.step(50, 24); // close buttons come late
  return app.stage!.getBean(screen)!;
}

/** Presses something, and waits until it can be pressed again. */
export function press({ host }: Pick<OpenLobby, 'host'>, node: UINode): void {
  host.tap(node);
  host.step(50, 12);
}

/** New things of a kind for the player, the weakest first, each stronger than the one before it. */
export function give(
  app: BaseApp,
  kind: EquipType,
  count: number,
  isWanted = (_row: ItemConfig) => true,
): ItemInfo[] {
  const all = ConfigData.itemConfig
    .filter((row) => row.EquipType === kind && isWanted(row))
    .map(({ ID }) => CreateItem(ID, 1))
    .sort((one, other) => one.fight - other.fight);
  const things = all.filter((item, i) => item.fight > (all[i - 1]?.fight ?? 0)).slice(0, count);
  for (const thing of things) void new AddItemCmd(app).send(thing);
  return things;
}
