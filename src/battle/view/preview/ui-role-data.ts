import type { BaseApp } from '../../../app/base-app';
import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { CareerType } from '../../../data/config/career-type';
import type { RoleInfo } from '../../../data/records/role-info';
import { engine } from '../../../engine';
import { Vector3 } from '../../../engine/core/maths';
import { MotionState } from '../../rules/entity/motion-state';
import type { BattleData } from '../../rules/match/battle-data';

/** How the hero in a 3D preview looks and moves. Screens change it and show its picture. */
export class UIRoleData extends LogicData {
  static readonly ROLE_CHANGE = notice('role-change');
  static readonly ANGLE_CHANGE = notice('angle-change');
  static readonly MOTION_CHANGE = notice('motion-change');
  static readonly WEAPON_CHANGE = notice('weapon-change');
  static readonly SCALE_CHANGE = notice('scale-change');
  static readonly POS_CHANGE = notice('pos-change');

  /** The lobby's screen turns the hero; the hero window takes that over while it is open. */
  inLobby = true;
  /** The hero turns back by itself. */
  RotateResetEnable = false;
  /** Degrees, as all angles here: how a hero stands at first. */
  DefaultEulerAngles = new Vector3(0, 15, 0);
  Career = CareerType.All;
  /** What the preview's camera sees; for any number of images. */
  readonly renderTexture = engine.world.createPicture(512, 512);

  private readonly _localEulerAngles = new Vector3();
  private readonly _scale = new Vector3(1, 1, 1);
  private readonly _pos = new Vector3();
  private _motion = MotionState.Victory;
  private _roleRes = '';
  private _weaponRes = '';

  get localEulerAngles(): Vector3 {
    return this._localEulerAngles;
  }

  set localEulerAngles(angles: Vector3) {
    if (angles === this._localEulerAngles) return;
    this._localEulerAngles.set(angles.x, angles.y % 360, angles.z);
    this.changeProperty(UIRoleData.ANGLE_CHANGE);
  }

  get motion(): MotionState {
    return this._motion;
  }

  /** A victory can be celebrated again while it still lasts. */
  set motion(motion: MotionState) {
    if (motion !== this._motion || this._motion === MotionState.Victory)
      this.changeProperty(UIRoleData.MOTION_CHANGE);
    this._motion = motion;
  }

  get scale(): Vector3 {
    return this._scale;
  }

  set scale(scale: Vector3) {
    this._scale.copy(scale);
    this.changeProperty(UIRoleData.SCALE_CHANGE);
  }

  get pos(): Vector3 {
    return this._pos;
  }

  set pos(place: Vector3) {
    this._pos.copy(place);
    this.changeProperty(UIRoleData.POS_CHANGE);
  }

  /** Name of the hero's model. */
  get roleRes(): string {
    return this._roleRes;
  }

  set roleRes(model: string) {
    if (model !== this._roleRes) this.changeProperty(UIRoleData.ROLE_CHANGE);
    this._roleRes = model;
  }

  /** Name of the weapon's model. */
  get weaponRes(): string {
    return this._weaponRes;
  }

  set weaponRes(model: string) {
    if (model !== this._weaponRes) this.changeProperty(UIRoleData.WEAPON_CHANGE);
    this._weaponRes = model;
  }

  static createLobbyData(app: BaseApp): UIRoleData {
    const data = new UIRoleData();
    data.setLobbyRole(app);
    return data;
  }

  /** The player as he fought. */
  static createBattleData({ playerInfo }: BattleData): UIRoleData {
    const data = new UIRoleData();
    const { weaponSkinInfo, weaponConfig } = playerInfo.modelComponent;
    data.Career = playerInfo.roleConfig.Career;
    data.roleRes = playerInfo.roleConfig.Res;
    data.weaponRes = weaponSkinInfo?.config.Res ?? weaponConfig?.Res ?? '';
    return data;
  }

  static createGhostMiniData(): UIRoleData {
    const data = new UIRoleData();
    data.Career = CareerType.GhostMini;
    data.roleRes = 'GhostMini';
    return data;
  }

  static createGhostKingData(): UIRoleData {
    const data = new UIRoleData();
    data.Career = CareerType.GhostKing;
    data.roleRes = 'GhostKing';
    data.pos = new Vector3(0, -0.5, 0);
    data.scale = new Vector3(0.6, 0.6, 0.6);
    return data;
  }

  /** Shows a hero with the weapon that he wears, or with a skin of it. */
  setRole(role: RoleInfo, skin = ''): void {
    this.Career = role.config.Career;
    this.roleRes = role.config.Res;
    this.weaponRes = skin || (role.weapon?.Res ?? '');
    this.commit();
  }

  /** Shows the hero that the player looks at. */
  setLobbyRole(app: BaseApp): void {
    this.setRole(app.appData.roleData.selectRole, weaponOf(app));
  }

  /** Lets him show what he holds now. */
  changeWeapon(app: BaseApp): void {
    this.weaponRes = weaponOf(app);
    this.motion = MotionState.Victory;
    this.commit();
  }
}

/** The model in the hand of the hero that the player looks at. */
function weaponOf({ appData }: BaseApp): string {
  return appData.weaponSkinData.lookOf(appData.roleData.selectRole.weapon)?.Res ?? '';
}
