import { AlertInfo } from '../../../../app/alert-info';
import type { BaseApp } from '../../../../app/base-app';
import { Constants } from '../../../../app/constants';
import { GetLangStr } from '../../../../app/language';
import { EMath } from '../../../../app/utils/e-math';
import { engine } from '../../../../engine';
import { type MeshFile, navigation } from '../../../../engine/navigation';
import { screens } from '../../../../services/navigation/screens';

/** Lets people find their ways in a scene. False when its ground can't be had. */
export async function loadGround(scene: string): Promise<boolean> {
  const { NavMeshZone } = Constants;
  const mesh = await engine.assets.json<MeshFile>(`config/${scene}.json`);
  if (!mesh?.faces?.length) return false;
  navigation.setZone(NavMeshZone, mesh);
  Constants.PlayerGroup = navigation.nearest(NavMeshZone, EMath.ZERO)?.group ?? 0;
  return true;
}

/** Tells the player that the battle can't be had now, and takes him back to the lobby. */
export function leaveBattle(app: BaseApp): void {
  app.alertSystem.show(GetLangStr('NetError'), AlertInfo.CONFIRM, app, () =>
    app.runWithStage(new screens.LobbyStage(), new screens.LobbyStageData()),
  );
}
