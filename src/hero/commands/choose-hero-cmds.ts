import { MsgCmd } from '../../app/msg-cmd';
import { newHeroCode } from '../../data/records/grant-reward';
import { noteHeroesOfDans } from '../../data/records/hero-gifts';
import { type RoleInfo, RoleStatus } from '../../data/records/role-info';
import { SaveRoleInfoCmd } from '../../data/records/save-cmds';

/** Shows a hero on all hero screens. He needn't be the player's. */
export class SetSelectRoleIdCmd extends MsgCmd {
  async send(id: number): Promise<void> {
    const { roleData } = this.app.appData;
    roleData.selectRoleId = id;
    roleData.commit();
  }
}

/** Gives a hero the mark of the one in use. `UsedHeroSaveCmd` always follows. */
export class UsedHeroChangeCmd extends MsgCmd {
  async send(role: RoleInfo): Promise<void> {
    const { app } = this;
    const earlier = app.appData.roleData.role;
    earlier.status = RoleStatus.Owned;
    earlier.commit();
    if (role.status < RoleStatus.Owned) app.cpsSystem.EventRequest(newHeroCode + role.roleId);
    role.status = RoleStatus.InUse;
    role.commit();
    noteHeroesOfDans(app);
    void new SaveRoleInfoCmd(app).send();
  }
}

/** Sends a hero into battle from now on. */
export class UsedHeroSaveCmd extends MsgCmd {
  async send({ roleId }: RoleInfo): Promise<void> {
    const { roleData } = this.app.appData;
    roleData.roleId = roleId;
    roleData.commit();
    void new SaveRoleInfoCmd(this.app).send();
  }
}
