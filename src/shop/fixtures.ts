import type { JumpType } from '../data/config/jump-type';
import { copyOf, storageKeys } from '../data/records/saved-records';
import { engine } from '../engine';
import { type OpenLobby, openLobby } from '../lobby/fixtures';
import type { ScreenMediator } from '../services/screen-mediator';
import { RewardMediator } from './reward/reward-mediator';
import { RewardSystem } from './reward/reward-system';

type MediatorClass<Mediator> = new (...args: never[]) => Mediator;

/** For tests: the lobby of a player who is through the tutorial, with nothing that greets him. */
export function openShops(stored: Record<string, string> = {}): Promise<OpenLobby> {
  return openLobby({
    Guide: '{"_guideIndex":15}',
    sign_info: `{"lastSignTime":${Date.now()},"_day":1}`,
    ...stored,
  });
}

/** Opens a screen by its number, and answers its mediator. */
export async function openScreen<Mediator extends ScreenMediator>(
  { host, app }: OpenLobby,
  type: JumpType,
  mediator: MediatorClass<Mediator>,
): Promise<Mediator> {
  const system = app.jumpSystem.getSystem(type)!;
  app.stage!.addSystem(system);
  await host.until(() => system.isStarted());
  host.step(50, 20);
  return system.getBean(mediator)!;
}

/** The reward that is shown now, as soon as it can be taken. */
export async function shownReward({ host, app }: Pick<OpenLobby, 'host' | 'app'>) {
  await host.until(() => app.stage!.getBean(RewardSystem)?.isStarted());
  host.step(50, 60);
  return app.stage!.getBean(RewardSystem)!.getBean(RewardMediator)!.view;
}

/** Takes the reward that is shown now. */
export async function takeShown(lobby: Pick<OpenLobby, 'host' | 'app'>): Promise<void> {
  const view = await shownReward(lobby);
  lobby.host.tap(view.AdBtnGroup.visible ? view.normal_btn : view.continue_btn);
  await lobby.host.until(() => !lobby.app.stage!.getBean(RewardSystem));
}

/** All that is stored now, copies included, to start the game with it again. */
export const storedTexts = (): Record<string, string> =>
  Object.fromEntries(
    [...Object.values(storageKeys).flatMap((key) => [key, copyOf(key)]), 'isFirstBattle'].flatMap((key) => {
      const text = engine.storage.get(key);
      return text ? [[key, text]] : [];
    }),
  );
