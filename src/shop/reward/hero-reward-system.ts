import { UIRoleData } from '../../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import type { RewardData } from '../../data/records/reward-data';
import { isHero, rowOf } from '../../data/records/shown-rewards';
import { RewardSystem } from './reward-system';

/** Presents a hero who comes alone: he stands there himself, and celebrates. */
class HeroRewardSystem extends RewardSystem {
  private readonly preview = new UIRoleSystem();

  override async doInit(): Promise<void> {
    const id = Number(rowOf(this.reward.rewardList[0]!).Param[0]);
    const look = new UIRoleData();
    look.setRole(this.app.appData.roleData.GetRoleById(id)!);
    this.heroPicture = look.renderTexture.texture;
    this.stage.addSystem(this.preview, look);
    await super.doInit();
  }

  override doStop(): Promise<void> {
    this.stage.removeBean(this.preview);
    return super.doStop();
  }
}

export function createRewardScreen(reward: RewardData): RewardSystem {
  const [first, ...others] = reward.rewardList;
  return first && others.length === 0 && isHero(first)
    ? new HeroRewardSystem(reward)
    : new RewardSystem(reward);
}
