import type { Object3D, Scene } from 'three';
import { BaseMediator } from '../../../app/base-mediator';
import type { Updatable } from '../../../app/updatable';
import { CareerType } from '../../../data/config/career-type';
import { RoleData } from '../../../data/records/role-data';
import { engine } from '../../../engine';
import {
  type Animator,
  animatorOf,
  destroyNode,
  findChild,
  type SceneCamera,
  setWorldEuler,
  setWorldPosition,
} from '../../../engine/scene';
import { MotionState } from '../../rules/entity/motion-state';
import { seeThrough } from './see-through';
import { UIRoleData } from './ui-role-data';
import type { UIRoleSystem } from './ui-role-system';

/** The part of a motion after which the next one follows. */
const nearEnd = 0.8;
const crossFade = 0.1;
/** Height of what the camera sees; a hero with his hat fills most of it. */
const viewHeight = 2.4;

/** Keeps the model of a preview as its data say. */
export class UIRoleMediator extends BaseMediator<UIRoleSystem> implements Updatable {
  private readonly holder: Object3D;
  private readonly camera: SceneCamera;
  /** Where it sees somebody whole who stands at height 0. */
  private readonly eyeLevel: number;
  private hero: Object3D | null = null;
  /** Part of the hero that moves and holds the weapon. */
  private body: Object3D | undefined;
  private animator: Animator | undefined;
  private weapon: Object3D | null = null;

  constructor(scene: Scene) {
    super();
    this.holder = findChild<Object3D>(findChild<Object3D>(scene, 'UIRoleView')!, 'ModelParent')!;
    this.camera = findChild<Object3D>(scene, 'Main Camera') as SceneCamera;
    this.eyeLevel = this.camera.position.y;
  }

  private get data(): UIRoleData {
    return this.systemData;
  }

  override doInit(): Promise<void> {
    const { data, app } = this;
    this.listen(app.appData.roleData, RoleData.SELECT_ROLE_CHANGE, () => data.setLobbyRole(app));
    this.listen(data, UIRoleData.ROLE_CHANGE, this.RefreshHeroModel);
    this.listen(data, UIRoleData.MOTION_CHANGE, this.OnMotionChange);
    this.listen(data, UIRoleData.ANGLE_CHANGE, this.OnAngleChange);
    this.listen(data, UIRoleData.WEAPON_CHANGE, this.RefreshWeaponModel);
    this.listen(data, UIRoleData.SCALE_CHANGE, () => this.hero?.scale.copy(data.scale));
    this.camera.orthographicSize = viewHeight;
    seeThrough(this.camera, data.renderTexture);
    this.runFrames(this);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    void this.RefreshHeroModel();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    if (this.hero) destroyNode(this.hero);
    this.hero = this.weapon = null;
    return super.doStop();
  }

  private async RefreshHeroModel(): Promise<void> {
    const { data } = this;
    const model = data.roleRes;
    const [hero] = await Promise.all([model && this.load(model), this.fetchWeapon()]);
    if (!hero) return;
    if (this.isStopped() || model !== data.roleRes) {
      destroyNode(hero);
      return;
    }
    for (const old of [...this.holder.children]) destroyNode(old);
    this.holder.add(hero);
    this.hero = hero;
    this.weapon = null;
    this.body = findChild(findChild(hero, 'GameObject') ?? hero, 'Role');
    this.animator = this.body && animatorOf(this.body);
    const marker = findChild(hero, 'zhizhen');
    if (marker) marker.visible = false;
    const { x, y, z } = data.DefaultEulerAngles;
    setWorldEuler(hero, x, y, z);
    setWorldPosition(hero, data.pos);
    this.camera.position.y = this.eyeLevel + data.pos.y; // or the low king's feet would be cut off
    hero.scale.copy(data.scale);
    this.OnMotionChange();
    void this.RefreshWeaponModel();
  }

  private OnMotionChange(): void {
    const { Career, motion } = this.data;
    this.animator?.crossFade(`${CareerType[Career]}_${MotionState[motion]}`, crossFade);
  }

  private OnAngleChange(): void {
    const { x, y, z } = this.data.localEulerAngles;
    if (this.hero) setWorldEuler(this.hero, x, y, z);
  }

  private async RefreshWeaponModel(): Promise<void> {
    const { weaponRes, roleRes } = this.data;
    const isLeaving = this.hero?.name !== roleRes; // the next hero brings his own
    if (!weaponRes || weaponRes === 'null' || isLeaving) return;
    if (this.weapon) destroyNode(this.weapon);
    this.weapon = null;
    const mount = this.body && findChild(this.body, 'Weapon');
    if (!mount) return;
    const weapon = await this.load(weaponRes);
    if (!weapon) return;
    const isStale = this.isStopped() || weaponRes !== this.data.weaponRes || !this.body || this.weapon;
    if (isStale || findChild(this.body!, 'Weapon') !== mount) {
      destroyNode(weapon);
      return;
    }
    mount.add(weapon);
    this.weapon = weapon;
    void this.addTrail(mount);
  }

  /** Lets the hand leave a trail of light; the ball that usually draws it stays unseen. */
  private async addTrail(mount: Object3D): Promise<void> {
    const light = await this.load('exp');
    if (!light) return;
    for (const child of light.children) child.visible = false;
    if (this.isStopped() || findChild(mount, 'exp')) destroyNode(light);
    else mount.add(light);
  }

  /** So that a hero never stands there with empty hands. */
  private async fetchWeapon(): Promise<void> {
    const { weaponRes } = this.data;
    if (!weaponRes || weaponRes === 'null') return;
    await engine.assets.get('model', this.app.assetSystem.get3DSpriteUrl(weaponRes));
  }

  private load(model: string): Promise<Object3D | null> {
    const { assetSystem } = this.app;
    return assetSystem.loadScene3D(assetSystem.get3DSpriteUrl(model));
  }

  /** Lets the next motion follow when the present one is nearly over. */
  frameUpdate(): void {
    if (!this.animator || this.animator.normalizedTime <= nearEnd) return;
    const { data } = this;
    const isResting = data.motion === MotionState.Stand || data.motion === MotionState.Defeated_Idle;
    if (isResting) return;
    data.motion = data.motion === MotionState.Defeated ? MotionState.Defeated_Idle : MotionState.Stand;
    data.commit();
  }
}
