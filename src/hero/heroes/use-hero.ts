import type { BaseApp } from '../../app/base-app';
import type { RoleData } from '../../data/records/role-data';
import { type RoleInfo, RoleStatus } from '../../data/records/role-info';
import { SetSelectRoleIdCmd, UsedHeroChangeCmd, UsedHeroSaveCmd } from '../commands/choose-hero-cmds';

export const isOwned = ({ status }: RoleInfo): boolean => status >= RoleStatus.Owned;

/** Sends a hero into battle from now on, and shows him on all hero screens. */
export function useHero(app: BaseApp, role: RoleInfo): void {
  app.localStorageSystem.together(() => {
    void new UsedHeroChangeCmd(app).send(role);
    void new UsedHeroSaveCmd(app).send(role);
  });
  viewHero(app, role);
}

/** Only shows him. What lies in the bag is listed anew, since he may wear other things. */
export function viewHero(app: BaseApp, { roleId }: RoleInfo): void {
  const { userInfo, itemData } = app.appData;
  void new SetSelectRoleIdCmd(app).send(roleId);
  userInfo.commit();
  itemData.ItemChange();
  itemData.commit();
}

/** The player's next hero, by their ids, before (-1) or after (1) the one that is shown. */
export function nextHero({ roles, selectRoleId }: RoleData, way: -1 | 1): RoleInfo | undefined {
  const beyond = roles.filter((role) => isOwned(role) && (role.roleId - selectRoleId) * way > 0);
  return beyond.at(way > 0 ? 0 : -1);
}
