import { drawFrom } from '../../app/utils/random';
import { RewardMediator } from '../../shop/reward/reward-mediator';
import { RewardSystem } from '../../shop/reward/reward-system';
import type { Game } from '../../start/fixtures';
import { GameState } from '../rules/entity/game-state';
import type { BattleData } from '../rules/match/battle-data';
import { players } from '../rules/simulation/players';

/** For tests: the battle that runs now, as soon as it has begun. */
export async function enterBattle({ host, app }: Game): Promise<BattleData> {
  await host.until(() => app.stage!.isBattleStage() && app.stage!.stageData.state !== GameState.None);
  return app.stage!.stageData;
}

/** For tests: somebody fights for the player until the results come. */
export async function fight({ host }: Game, battle: BattleData): Promise<void> {
  const act = players.good(battle.playerInfo);
  const isOver = () => battle.isThisState(GameState.Settlement);
  await host.until(() => {
    if (battle.isThisState(GameState.Prepare)) battle.flowData.GoNextState();
    if (battle.isThisState(GameState.Fight)) drawFrom(battle.random, act);
    return isOver();
  }, 600_000);
}

/** For tests: the player takes the reward that is shown next. */
export async function acceptReward({ host, app }: Game): Promise<void> {
  const screen = () => app.stage!.getBean(RewardSystem)?.getBean(RewardMediator);
  await host.until(() => screen()?.view.normal_btn.visible);
  const { view } = screen()!;
  host.tap(view.normal_btn);
  await host.until(() => view.destroyed);
}
