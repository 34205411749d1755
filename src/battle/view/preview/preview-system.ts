import type { Scene } from 'three';
import { AppLog } from '../../../app/app-log';
import { BaseSystem } from '../../../app/base-system';
import { engine } from '../../../engine';

/** Shows a small 3D scene of its own, whose camera draws into a picture for 2D screens. */
export abstract class PreviewSystem<Data = undefined> extends BaseSystem<Data> {
  protected abstract readonly sceneName: string;
  private scene: Scene | null = null;

  /** Adds what controls the scene. It is loaded here, since all that draws in 3D comes after the first picture. */
  protected abstract control(scene: Scene): Promise<void>;

  override async doInit(): Promise<void> {
    const url = this.app.assetSystem.getSceneUrl(this.sceneName);
    const scene = await this.app.assetSystem.loadScene3D<this, Scene>(url);
    if (scene) await this.open(scene);
    // the screen that shows the picture is worth more than the picture
    else AppLog.error(`instantiate : ${url}`);
    await super.doInit();
  }

  private async open(scene: Scene): Promise<void> {
    this.scene = scene;
    const fail = (error: unknown) => AppLog.error(`control : ${this.sceneName}`, error);
    if (!this.isStopped()) await this.control(scene).catch(fail);
    if (this.isStopped()) await this.close();
    else engine.world.add(scene);
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    await this.close();
  }

  private async close(): Promise<void> {
    const { scene } = this;
    this.scene = null;
    if (!scene) return;
    const { destroyNode } = await engine.assets.scripts(() => import('../../../engine/scene'));
    engine.world.remove(scene);
    destroyNode(scene);
  }
}
