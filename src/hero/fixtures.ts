import type { AnySystem } from '../app/base-system';
import { ConfigData } from '../data/config/config-data';
import type { ItemConfig } from '../data/config/items';
import { AddItemCmd } from '../data/records/add-item-cmd';
import { CreateItem } from '../data/records/create-item';
import type { ItemInfo } from '../data/records/item-info';
import type { Button } from '../engine/ui';
import { type OpenLobby, openLobby } from '../lobby/fixtures';
import { RoleAndEquipMediator } from './window/role-and-equip-mediator';
import { RoleAndEquipSystem } from './window/role-and-equip-system';

export interface HeroWindow extends OpenLobby {
  window: RoleAndEquipMediator['view'];
}

/** For tests: the hero window as the lobby's button opens it. */
export async function openHeroWindow(lobby: OpenLobby, button: Button): Promise<HeroWindow> {
  const system = await open(lobby, button, RoleAndEquipSystem);
  return { ...lobby, window: system.getBean(RoleAndEquipMediator)!.view };
}

/** Presses a button and waits for the screen that it opens. */
export async function open<System extends AnySystem>(
  { host, app }: OpenLobby,
  button: Button,
  screen: new (...args: never[]) => System,
): Promise<System> {
  host.tap(button);
  await host.until(() => app.stage!.getBean(screen)?.isStarted());
  host.step(50, 12); // buttons take a breath
  return app.stage!.getBean(screen)!;
}

/** Gives the player new things: the rows that fit, weakest first. */
export function give({ app }: OpenLobby, count: number, isWanted: (row: ItemConfig) => boolean): ItemInfo[] {
  const things = ConfigData.itemConfig
    .filter(isWanted)
    .slice(0, count)
    .map(({ ID }) => CreateItem(ID, 1));
  for (const thing of things) void new AddItemCmd(app).send(thing);
  return things.sort((one, other) => one.fight - other.fight);
}

export { openLobby };
