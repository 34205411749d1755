import type { BaseApp } from '../../app/base-app';
import { JumpType } from '../../data/config/jump-type';
import type { RoleInfo } from '../../data/records/role-info';
import { GetDanRewardCmd } from '../../shop/dan/get-dan-reward-cmd';
import { GetLevelRewardCmd } from '../../shop/level/get-level-reward-cmd';
import { useHero } from './use-hero';

/** Among a hero's conditions: a dan, which no screen leads to. */
export const danCondition = 4;

/** Gives the player a hero whom he could have had as a gift. The gift is used up. */
export function activateHero(app: BaseApp, role: RoleInfo): void {
  const { danRewardData, levelRewardData } = app.appData;
  const { UnlockCondition, ConditionValue } = role.config;
  const [condition] = UnlockCondition;
  const place = ConditionValue - 1;
  app.localStorageSystem.together(() => {
    if (condition === danCondition) void new GetDanRewardCmd(app).mark(danRewardData.list[place]!);
    if (condition === JumpType.LevelRewardSystem)
      void new GetLevelRewardCmd(app).mark(levelRewardData.list[place]!);
    useHero(app, role);
  });
}
