import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../config/config-data';
import type { LevelRewardInfo } from './level-reward-data';
import { type RoleInfo, RoleStatus } from './role-info';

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

export function reachedLevels({ appData: { levelRewardData, userInfo } }: BaseApp): LevelRewardInfo[] {
  return levelRewardData.list.filter(({ ID }) => ID <= userInfo.level);
}

/** The levels whose free gift waits. */
export function waitingLevels(app: BaseApp): LevelRewardInfo[] {
  const reached = reachedLevels(app);
  for (const level of reached) noteHero(app, level);
  return reached.filter(({ state }) => !state);
}
