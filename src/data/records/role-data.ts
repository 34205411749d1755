/*
 * Holds the list of heroes and two ids that point into it: the saved `roleId` for the hero in use,
 * and an unsaved one for the hero on show. The getters look the hero up anew at each access, so
 * both ids must name a hero in `roles` before they are used.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { RoleConfig } from '../config/fighters';
import { RoleInfo } from './role-info';

/** All heroes, which of them is in use, and which one the hero screens show. */
@Serializable()
export class RoleData extends LogicData {
  static readonly SELECT_ROLE_CHANGE = notice('role-change');

  @JsonProperty({ type: { category: 'Array', subType: RoleInfo } }) roles: RoleInfo[] = [];
  @JsonProperty() roleId = 0;
  /**
   * 0 in a new record, so `selectRole` finds a hero only after an id was set.
   */
  private _selectRoleId = 0;

  constructor() {
    super();
    this.unSerializeList.push('_selectRoleId');
  }

  GetRoleById(id: number): RoleInfo | undefined {
    return this.roles.find(({ roleId }) => roleId === id);
  }

  get role(): RoleInfo {
    return this.GetRoleById(this.roleId)!;
  }

  get roleConfig(): RoleConfig {
    return this.role.config;
  }

  get selectRole(): RoleInfo {
    return this.GetRoleById(this._selectRoleId)!;
  }

  get selectRoleConfig(): RoleConfig {
    return this.selectRole.config;
  }

  get selectRoleId(): number {
    return this._selectRoleId;
  }

  set selectRoleId(id: number) {
    this._selectRoleId = id;
    // Told even when the id stays the same. The commit is left to the caller, except in
    // `resetSelectRoleId`.
    this.changeProperty(RoleData.SELECT_ROLE_CHANGE);
  }

  /** Shows the hero in use. */
  resetSelectRoleId(): void {
    this.selectRoleId = this.roleId;
    this.commit();
  }
}
