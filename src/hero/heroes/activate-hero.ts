import type { BaseApp } from '../../app/base-app';
import { JumpType } from '../../data/config/jump-type';
import type { RoleInfo } from '../../data/records/role-info';
import { SaveLevelRewardCmd, SaveUserDanInfoCmd } from '../../data/records/save-cmds';
import { useHero } from './use-hero';

/** Among a hero's conditions: a dan, which no screen leads to. */
export const danCondition = 4;

/** Gives the player a hero whom he could have had as a reward, and uses the reward up. */
export function activateHero(app: BaseApp, role: RoleInfo): void {
  const { danRewardData, levelRewardData, userInfo } = app.appData;
  const { UnlockCondition, ConditionValue } = role.config;
  app.localStorageSystem.together(() => {
    if (UnlockCondition[0] === danCondition) {
      const reward = danRewardData.list[ConditionValue - 1]!;
      reward.state = true;
      reward.commit();
      void new SaveUserDanInfoCmd(app).send();
    }
    if (UnlockCondition[0] === JumpType.LevelRewardSystem) {
      const reward = levelRewardData.list[ConditionValue - 1]!;
      reward.state = true;
      reward.commit();
      app.cpsSystem.EventRequest(`71${String(userInfo.level).padStart(2, '0')}`);
      void new SaveLevelRewardCmd(app).send();
    }
    useHero(app, role);
  });
}
