import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../../data/config/config-data';
import type { LevelRewardInfo } from '../../data/records/level-reward-data';
import { type RoleInfo, RoleStatus } from '../../data/records/role-info';

/** The hero whom a level gives: first the right to have him, for a video himself. */
export function heroOf({ appData }: BaseApp, { config }: LevelRewardInfo): RoleInfo | undefined {
  const gift = ConfigData.itemConfig.get(config.VideoRewards[0]!);
  const id = Number.parseInt(gift?.Param[0] ?? '', 10);
  return ConfigData.roleConfig.has(id) ? appData.roleData.GetRoleById(id) : undefined;
}

/** Whoever has a hero from elsewhere needs no gift that brings him. */
export function noteHero(app: BaseApp, level: LevelRewardInfo): void {
  const hero = heroOf(app, level);
  if (!hero) return;
  if (hero.status >= RoleStatus.Obtainable) level.state = true;
  if (hero.status >= RoleStatus.Owned) level.state2 = true;
}
