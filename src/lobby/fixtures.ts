import { AppLog } from '../app/app-log';
import type { BaseApp } from '../app/base-app';
import { engine } from '../engine';
import { type Headless, startHeadless } from '../engine/host/headless';
import type { UINode } from '../engine/ui';
import { Main } from '../start/main';
import { LobbyMediator } from './lobby-mediator';
import { LobbySystem } from './lobby-system';
import { NewWeaponRewardMediator, NewWeaponRewardSystem } from './rewards/new-weapon-reward';

export interface OpenLobby {
  host: Headless;
  app: BaseApp;
  view: LobbyMediator['view'];
}

/** For tests: the game as it starts for someone who has fought before, with these texts on his device. */
export async function openLobby(stored: Record<string, string> = {}): Promise<OpenLobby> {
  AppLog.log = () => {};
  const host = await startHeadless({ seed: 5 });
  // scripts take real time, which the game's clock would not wait for
  await Promise.all([
    engine.loadWorld(),
    import('../hero/preview/ui-role-mediator'),
    import('./weapon-preview/ui-weapon-mediator'),
  ]);
  for (const [key, text] of Object.entries({ isFirstBattle: '1', ...stored })) engine.storage.set(key, text);
  const main = new Main();
  await host.until(() => main.APP?.stage?.isStarted());
  host.step(50, 60); // the loading screen stays for a moment
  const { APP: app } = main;
  return { host, app, view: app.stage!.getBean(LobbySystem)!.getBean(LobbyMediator)!.view };
}

/** Drags a weapon with a finger. */
export function drag({ host }: OpenLobby, from: UINode, to: UINode): void {
  engine.stage.prepare();
  const [start, end] = [from, to].map((node) => node.localToGlobal(node.width / 2, node.height / 2));
  host.press(start!.x, start!.y);
  host.move(end!.x, end!.y);
  host.release(end!.x, end!.y);
}

/** Merges the two best weapons, and answers the pop-up that shows the new one. */
export async function mergeBest(lobby: OpenLobby): Promise<NewWeaponRewardMediator> {
  const { host, app, view } = lobby;
  drag(lobby, view.Slot_1, view.Slot_0);
  await host.until(() => app.stage!.getBean(NewWeaponRewardSystem)?.isStarted());
  host.step(16, 100);
  return app.stage!.getBean(NewWeaponRewardSystem)!.getBean(NewWeaponRewardMediator)!;
}
