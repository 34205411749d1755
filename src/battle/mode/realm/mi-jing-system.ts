import type { Scene } from 'three';
import type { RebirthBossConfig } from '../../../data/config/campaign';
import { engine } from '../../../engine';
import type { Picture } from '../../../engine/scene';
import { PreviewSystem } from '../../view/preview/preview-system';
import { MiJingMediator } from './mi-jing-mediator';
import type { UIBossData } from './ui-boss-data';

/** The way to a boss of the secret realm. */
export class MiJingSystem extends PreviewSystem<UIBossData> {
  protected readonly sceneName = 'UIBoss';
  /** What the preview's camera sees; nothing without a preview. */
  bossPicture: Picture | null = null;

  constructor(private readonly config: RebirthBossConfig) {
    super();
  }

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load(['res/atlas/MiJing.atlas', 'Texture/bg2.png']);
    this.addMediator(new MiJingMediator(this.config));
    await super.doInit();
  }

  protected async control(scene: Scene): Promise<void> {
    const { UIBossMediator } = await engine.assets.scripts(() => import('./ui-boss-mediator'));
    const boss = new UIBossMediator(scene);
    this.bossPicture = boss.renderTexture;
    this.addMediator(boss);
  }
}
