import type { Object3D } from 'three';
import type { BaseSystem } from '../../../app/base-system';
import { engine } from '../../../engine';
import { destroyNode, giveWay } from '../../../engine/scene';
import type { WorldSystem } from './world-system';

/** A new copy of a model, ready to be drawn. Nothing when there is none, or when its system has stopped meanwhile. */
export async function loadModel<Data, StageData>(
  system: BaseSystem<Data, StageData>,
  name: string,
): Promise<Object3D | null> {
  const { assetSystem } = system.app;
  const model = await assetSystem.loadScene3D(assetSystem.get3DSpriteUrl(name));
  if (model && !system.isStopped()) await engine.world.warmUp(model);
  if (!model || !system.isStopped()) return model;
  destroyNode(model);
  return null;
}

/** The same for what has many copies, which are then drawn together. Whatever flies, falls or stands about hides no hero. */
export async function loadSharedModel(system: WorldSystem, name: string): Promise<Object3D | null> {
  const model = await loadModel(system, name);
  if (!model) return null;
  giveWay(model, 'figure');
  engine.world.shareShapes(model, system.scene);
  return model;
}
