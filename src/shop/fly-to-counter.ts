import type { BaseApp } from '../app/base-app';
import { getEffPos } from '../app/utils/buttons';
import type { UINode } from '../engine/ui';
import { LobbyMediator } from '../lobby/lobby-mediator';
import { LobbySystem } from '../lobby/lobby-system';

/** Lets coins or diamonds fly from a picture to the lobby's counter. Where one of them is gone, none fly. */
export function flyToCounter(app: BaseApp, money: 'coin' | 'diamond', from: UINode): void {
  const lobby = app.stage!.getBean(LobbySystem)?.getBean(LobbyMediator)?.view;
  const { userInfo } = app.appData;
  if (!lobby || from.destroyed) return;
  if (money === 'coin') userInfo.ShowCoinEffect(...getEffPos(from, lobby.addCoin));
  else userInfo.ShowDiamondEffect(...getEffPos(from, lobby.addDiamond));
  userInfo.commit();
}
