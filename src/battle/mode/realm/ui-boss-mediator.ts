/*
 * Loads the model of the chosen boss, scales it to a common size and hangs it in a holder that the
 * preview camera draws into a picture. Notices of UIBossData drive it: a new boss loads a model, a
 * new angle turns the holder, and a new motion plays a clip. Loading takes time, so a finished
 * model is checked against the boss asked for last before it replaces the former one.
 */
import { Box3, type Object3D, type Scene, Vector3 } from 'three';
import { BaseMediator } from '../../../app/base-mediator';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import type { RoleConfig } from '../../../data/config/fighters';
import { engine } from '../../../engine';
import {
  type Animator,
  animatorOf,
  childByPath,
  destroyNode,
  findChild,
  type SceneCamera,
  setEuler,
} from '../../../engine/scene';
import { MotionState } from '../../rules/entity/motion-state';
import { seeThrough } from '../../view/preview/see-through';
import type { MiJingSystem } from './mi-jing-system';
import { UIBossData } from './ui-boss-data';

/** Bosses differ in size; here each fills the picture. */
const size = 3.1;
/** Part of a boss's length that must fit, too. A long one touches the rim when the player turns him aside. */
const aside = 0.82;

/** Draws the boss into a picture. */
export class UIBossMediator extends BaseMediator<MiJingSystem> {
  /**
   * Made with the mediator and given back in doStop, so a stopped mediator has no picture to draw
   * into.
   */
  readonly renderTexture = engine.world.createPicture(512, 512);
  private readonly holder: Object3D;
  /**
   * The boss asked for last. It is set before his model loads, so it can be ahead of the model in
   * view.
   */
  private row: RoleConfig | undefined;
  private model: Object3D | null = null;
  private animator: Animator | undefined;

  constructor(private readonly scene: Scene) {
    super();
    this.holder = childByPath<Object3D>(scene, 'UIRoleView/ModelParent')!;
  }

  override doInit(): Promise<void> {
    const { systemData: data, scene } = this;
    this.listen(data, UIBossData.MOTION_CHANGE, this.OnMotionChange);
    this.listen(data, UIBossData.ANGLE_CHANGE, this.OnAngleChange);
    this.listen(data, UIBossData.BOSS_CHANGE, this.RefreshHeroModel);
    seeThrough(findChild<Object3D>(scene, 'Main Camera') as SceneCamera, this.renderTexture);
    findChild<Object3D>(scene, 'ditai')!.visible = false;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    void this.RefreshHeroModel();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    if (this.model) destroyNode(this.model);
    this.model = null;
    engine.world.destroyPicture(this.renderTexture);
    return super.doStop();
  }

  private OnAngleChange(): void {
    const { x, y, z } = this.systemData.localEulerAngles;
    setEuler(this.holder, x, y, z);
  }

  private OnMotionChange(): void {
    // Clip names are put together from the enum keys, career first and motion second, so renaming
    // a key in either enum changes which clip is played. Before the first row is set, the career
    // is Boss.
    const career = CareerType[this.row?.Career ?? CareerType.Boss];
    this.animator?.play(`${career}_${MotionState[this.systemData.motion]}`);
  }

  private async RefreshHeroModel(): Promise<void> {
    const { app, systemData: data } = this;
    const row = ConfigData.roleConfig.get(data.BossID)!;
    this.row = row;
    const model = await app.assetSystem.loadScene3D<this, Object3D>(app.assetSystem.get3DSpriteUrl(row.Res));
    if (!model) return;
    // While the model loaded, the screen may have closed or another boss may have been chosen. The
    // latecomer belongs to nobody then and must be destroyed here.
    if (this.isStopped() || row !== this.row) {
      destroyNode(model);
      return;
    }
    if (this.model) destroyNode(this.model);
    this.model = model;
    this.animator = animatorOf(childByPath<Object3D>(model, 'GameObject/Role') ?? model);
    const shadow = findChild<Object3D>(model, 'shadow');
    if (shadow) shadow.visible = false;
    model.updateMatrixWorld(true); // skins are measured by their bones
    const { x, y, z } = new Box3().setFromObject(model, true).getSize(new Vector3());
    // With sides 2, 4 and 6 the length counts as 6 * 0.82 = 4.92, the largest, and the scale is
    // 3.1 / 4.92, about 0.63. Measuring comes before the model joins the holder, whose turn would
    // otherwise change the box.
    model.scale.setScalar(size / Math.max(x, y, z * aside));
    this.holder.add(model);
    // The new animator has not been told the motion yet, and no notice comes for an unchanged one.
    this.OnMotionChange();
    // Each new boss starts turned by the same 15 degrees, however far the player had turned the
    // last one.
    data.localEulerAngles = new Vector3(0, -15, 0);
    data.commit();
  }
}
