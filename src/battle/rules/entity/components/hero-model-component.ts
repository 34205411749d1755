/*
 * Holds what decides a fighter's looks, and works out where its shots begin. The setters raise a
 * notice when they get something other than what is stored; role and skin share one notice, weapon
 * and weapon skin another. RoleRes joins the two halves, as it names the model and also picks the
 * muzzle's row. The place of the muzzle is worked out from the move component at each reading, so
 * it follows the fighter without any notice. Copying goes through the same setters, so a double
 * announces its looks like any other change.
 */
import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { GetRandomInList } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import { MuzzleConfig, type RoleConfig, type RoleSkinConfig } from '../../../../data/config/fighters';
import type { ItemConfig } from '../../../../data/config/items';
import type { WeaponSkinInfo } from '../../../../data/records/weapon-skin-data';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { RoleModelType } from '../kinds';
import type { MoveComponent } from './move-component';

/** Furniture that a ghost mini can pass for. */
const disguises = [
  'CiQi',
  'GuanZi',
  'LaZhuTai',
  'LianPen',
  'QingTongQi',
  'SaoZou',
  'YiZi',
  'ZhiZha',
  'ZhuoZi',
] as const;

/** Of models that are not in the table. */
const plainMuzzle = new MuzzleConfig({ Height: 1, Ahead: 0.6 });

/** What a fighter looks like, and where on it skills begin. */
export class HeroModelComponent extends LogicData {
  static readonly MODEL_CHANGE = notice('model-change');
  static readonly WEAPON_CHANGE = notice('weapon-change');
  static readonly ROLE_MODEL_TYPE = notice('role-model-type');
  static readonly MODEL_POS_CHANGED = notice('model-pos-changed');
  static readonly QUATERNION_CHANGE = notice('quaternion-change');

  private _roleConfig: RoleConfig | null = null;
  private _roleSkinConfig: RoleSkinConfig | null = null;
  private _weaponConfig: ItemConfig | null = null;
  private _weaponSkinInfo: WeaponSkinInfo | null = null;
  private _roleModelType = RoleModelType.Self;
  /**
   * Undefined until the disguise is drawn.
   */
  private _camouflageRes: string | undefined;
  private readonly _modelPos = new Vector3();
  private readonly _quaternion = new Vector3();
  private readonly _leftGunPos = new Vector3();
  /** Places in the world, which nothing moves. */
  readonly rightGunPos = new Vector3(0, 0.5, 0);
  readonly HeadPos = new Vector3(0, 0.5, 0);
  readonly BodyPos = new Vector3(0, 0.5, 0);

  constructor(private readonly moveComponent: MoveComponent) {
    super();
  }

  /** Where shots leave the weapon now. Copy it to keep it. */
  get leftGunPos(): Vector3 {
    const { pos, forward } = this.moveComponent;
    // Looked up by the model's name, so a skin can have a muzzle of its own. Without role and skin
    // the name is empty.
    const { Height, Ahead } = ConfigData.muzzleConfigs.get(this.RoleRes) ?? plainMuzzle;
    // At (2, 0, 3), facing (0, 0, 1), the plain muzzle gives (2, 1, 3.6). The y of forward is left
    // out, so looking up or down doesn't change the height.
    this._leftGunPos.set(pos.x + forward.x * Ahead, pos.y + Height, pos.z + forward.z * Ahead);
    return this._leftGunPos;
  }

  get roleConfig(): RoleConfig | null {
    return this._roleConfig;
  }

  set roleConfig(config: RoleConfig | null) {
    // Raised before the field is written: the new config can be read only once the setter has
    // returned.
    if (config !== this._roleConfig) this.changeProperty(HeroModelComponent.MODEL_CHANGE);
    this._roleConfig = config;
  }

  get roleSkinConfig(): RoleSkinConfig | null {
    return this._roleSkinConfig;
  }

  set roleSkinConfig(config: RoleSkinConfig | null) {
    // The same notice as for the role, because either of them can change RoleRes.
    if (config !== this._roleSkinConfig) this.changeProperty(HeroModelComponent.MODEL_CHANGE);
    this._roleSkinConfig = config;
  }

  get weaponConfig(): ItemConfig | null {
    return this._weaponConfig;
  }

  set weaponConfig(config: ItemConfig | null) {
    if (config !== this._weaponConfig) this.changeProperty(HeroModelComponent.WEAPON_CHANGE);
    this._weaponConfig = config;
  }

  get weaponSkinInfo(): WeaponSkinInfo | null {
    return this._weaponSkinInfo;
  }

  set weaponSkinInfo(skin: WeaponSkinInfo | null) {
    // Compares the objects, not what is in them: a skin altered in place and set again raises
    // nothing.
    if (skin !== this._weaponSkinInfo) this.changeProperty(HeroModelComponent.WEAPON_CHANGE);
    this._weaponSkinInfo = skin;
  }

  get roleModelType(): RoleModelType {
    return this._roleModelType;
  }

  set roleModelType(type: RoleModelType) {
    if (type !== this._roleModelType) this.changeProperty(HeroModelComponent.ROLE_MODEL_TYPE);
    this._roleModelType = type;
  }

  /** Where the model is within its view. */
  get modelPos(): Vector3 {
    return this._modelPos;
  }

  set modelPos(pos: Vector3) {
    // Skips only the component's own vector. Another one with equal numbers still raises the
    // notice, while changing modelPos in place and setting it again raises none.
    if (pos === this._modelPos) return;
    this._modelPos.copy(pos);
    this.changeProperty(HeroModelComponent.MODEL_POS_CHANGED);
  }

  /** How far the model turns in a step while it spins: radians about x, y and z. */
  get quaternion(): Vector3 {
    return this._quaternion;
  }

  set quaternion(turn: Vector3) {
    // Compares the numbers, unlike modelPos, so an equal turn is no news.
    if (turn.equals(this._quaternion)) return;
    this._quaternion.copy(turn);
    this.changeProperty(HeroModelComponent.QUATERNION_CHANGE);
  }

  /** The model's name. */
  get RoleRes(): string {
    // The skin's name goes before the role's, which is used when there is no skin.
    return this._roleSkinConfig?.Res ?? this._roleConfig?.Res ?? '';
  }

  /** The disguise, drawn when it is first asked for. */
  get camouflageRes(): string {
    // Drawn once and then kept, even when the model goes back to Self and is disguised again
    // later.
    this._camouflageRes ??= GetRandomInList(disguises)!;
    return this._camouflageRes;
  }

  get isCamouflageModel(): boolean {
    return this._roleModelType === RoleModelType.Camouflage;
  }

  get isRoleModel(): boolean {
    return this._roleModelType === RoleModelType.Self;
  }

  resetModel(): void {
    // Through the setter, so the notice is raised if the model was disguised; the commit follows
    // at once.
    this.roleModelType = RoleModelType.Self;
    this.commit();
  }

  getRoleSkinSkills(): SkillInfo[] {
    return this._roleSkinConfig?.getSkillInfos() ?? [];
  }

  getWeaponSkinSkills(): SkillInfo[] {
    return this._weaponSkinInfo?.config.getSkillInfos() ?? [];
  }

  /** Looks like the other one, its disguise included. */
  copyFrom(other: HeroModelComponent): void {
    this.roleConfig = other.roleConfig;
    this.roleSkinConfig = other.roleSkinConfig;
    this.weaponConfig = other.weaponConfig;
    this.weaponSkinInfo = other.weaponSkinInfo;
    this.roleModelType = other.roleModelType;
    // Reading the other's getter draws its disguise if it had none yet, so both end up with the
    // same one. There is no setter, hence the field.
    this._camouflageRes = other.camouflageRes;
    this.modelPos = other.modelPos;
    this.quaternion = other.quaternion;
    // Copied by value, so the two don't share vectors. leftGunPos is left out, since each works
    // out its own from where it stands.
    this.rightGunPos.copy(other.rightGunPos);
    this.HeadPos.copy(other.HeadPos);
    this.BodyPos.copy(other.BodyPos);
  }
}
