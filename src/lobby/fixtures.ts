import { engine } from '../engine';
import type { UINode } from '../engine/ui';
import { type Game, startGame } from '../start/fixtures';
import { LobbyMediator } from './lobby-mediator';
import { LobbySystem } from './lobby-system';
import { NewWeaponRewardMediator, NewWeaponRewardSystem } from './rewards/new-weapon-reward';

export interface OpenLobby extends Game {
  view: LobbyMediator['view'];
}

/** For tests: the game as it starts for someone who has fought before, with these texts on his device. */
export async function openLobby(stored: Record<string, string> = {}): Promise<OpenLobby> {
  const { host, app } = await startGame({ isFirstBattle: '1', ...stored });
  host.step(50, 60); // the loading screen stays for a moment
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
