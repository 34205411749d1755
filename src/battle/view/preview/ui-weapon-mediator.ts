import { Box3, type Object3D, type Scene } from 'three';
import { BaseMediator } from '../../../app/base-mediator';
import { Constants } from '../../../app/constants';
import { ConfigData } from '../../../data/config/config-data';
import { WeaponType } from '../../../data/config/items';
import { MergeData } from '../../../data/records/merge-data';
import { childByPath, destroyNode, findChild, type SceneCamera, setEuler } from '../../../engine/scene';
import { seeThrough } from './see-through';
import type { UIWeaponSystem } from './ui-weapon-system';

/** Wands are longer than other weapons. */
const wandSize = 0.8;

/** Shows the weapon that was asked for last. */
export class UIWeaponMediator extends BaseMediator<UIWeaponSystem> {
  private readonly holder: Object3D;
  private model: Object3D | null = null;
  private wanted = '';

  constructor(private readonly scene: Scene) {
    super();
    this.holder = childByPath<Object3D>(scene, 'UIWeaponView/ModelParent/GameObject')!;
  }

  override doInit(): Promise<void> {
    const { mergeData } = this.app.appData;
    seeThrough(findChild<Object3D>(this.scene, 'Main Camera') as SceneCamera, this.system.renderTexture);
    this.listen(mergeData, MergeData.SHOW_NEW_WEAPON, ({ Res, WeaponType }) => this.show(Res, WeaponType));
    this.listen(mergeData, MergeData.SHOW_NEW_SKIN, ({ config }) => this.show(config.Res, config.Type));
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { Res, WeaponType } = ConfigData.itemConfig.get(Constants.def_weaponId_2)!;
    void this.show(Res, WeaponType);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.clear();
    return super.doStop();
  }

  private clear(): void {
    if (this.model) destroyNode(this.model);
    this.model = null;
  }

  private async show(name: string, type: WeaponType): Promise<void> {
    this.clear();
    this.wanted = name;
    if (!name || name === 'null') return;
    const { assetSystem } = this.app;
    const model = await assetSystem.loadScene3D(assetSystem.get3DSpriteUrl(name));
    if (!model) return;
    if (this.isStopped() || name !== this.wanted || this.model) {
      destroyNode(model);
      return;
    }
    model.scale.setScalar(type === WeaponType.Wand ? wandSize : 1);
    setEuler(model, 15, 0, 0);
    // weapons are made around their grips, but are looked at as a whole
    new Box3().setFromObject(model).getCenter(this.holder.position).negate();
    this.holder.add(model);
    this.model = model;
  }
}
