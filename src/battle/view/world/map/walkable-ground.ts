import { Constants } from '../../../../app/constants';
import { EMath } from '../../../../app/utils/e-math';
import { engine } from '../../../../engine';
import { type MeshFile, navigation } from '../../../../engine/navigation';

/** Lets people find their ways in a scene. False when its ground can't be had. */
export async function loadGround(scene: string): Promise<boolean> {
  const { NavMeshZone } = Constants;
  const mesh = await engine.assets.json<MeshFile>(`config/${scene}.json`);
  if (!mesh?.faces?.length) return false;
  navigation.setZone(NavMeshZone, mesh);
  Constants.PlayerGroup = navigation.nearest(NavMeshZone, EMath.ZERO)?.group ?? 0;
  return true;
}
