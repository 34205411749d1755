import type { BaseApp } from '../../app/base-app';
import { ConfigData } from '../config/config-data';
import type { DanRewardInfo } from './dan-reward-data';
import type { LevelRewardInfo } from './level-reward-data';
import { type RoleInfo, RoleStatus } from './role-info';

/** The hero whom an item gives. */
function heroFrom({ appData }: BaseApp, item: number): RoleInfo | undefined {
  const id = Number.parseInt(ConfigData.itemConfig.get(item)?.Param[0] ?? '', 10);
  return ConfigData.roleConfig.has(id) ? appData.roleData.GetRoleById(id) : undefined;
}

/** Whether an item gives a hero whom the player has already. */
function isHeroOwned(app: BaseApp, item: number): boolean {
  return (heroFrom(app, item)?.status ?? RoleStatus.Locked) >= RoleStatus.Owned;
}

/** The hero whom a level gives: first the right to have him, for a video himself. */
export function heroOf(app: BaseApp, { config }: LevelRewardInfo): RoleInfo | undefined {
  return heroFrom(app, config.VideoRewards[0]!);
}

/** Whoever has a hero from elsewhere needs no gift that brings him. */
export function noteHero(app: BaseApp, level: LevelRewardInfo): void {
  const hero = heroOf(app, level);
  if (!hero) return;
  if (hero.status >= RoleStatus.Obtainable) level.state = true;
  if (hero.status >= RoleStatus.Owned) level.state2 = true;
}

/** The same for the gifts of dans, also of those to come. */
export function noteHeroesOfDans(app: BaseApp): void {
  for (const tier of app.appData.danRewardData.list) {
    if (!isHeroOwned(app, tier.config.Items[0]!)) continue;
    tier.state = true;
    tier.commit();
  }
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

/** The dans whose gift waits. */
export function waitingDans({ appData: { danRewardData, userInfo } }: BaseApp): DanRewardInfo[] {
  return danRewardData.list.filter(({ id, state }) => id <= userInfo.Dan && !state);
}
