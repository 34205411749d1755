import { GetRandomInList } from '../../../../app/utils/random';
import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';
import { condition } from '../conditions';
import type { GhostKingWorkingData } from './king-data';
import { NOD_Use_Skill } from './use-skill';

export const CON_NormalTime = condition('CON_NormalTime', ({ normalTime }) => normalTime <= 0);
export const CON_Force_Attack = condition<GhostKingWorkingData>(
  'CON_Force_Attack',
  ({ forceAttack }) => forceAttack,
);

const isTargetWithin = (skill: 1 | 3) =>
  condition(
    `CON_Target_In_AttackRange_Skill_${skill}`,
    ({ player, target }) =>
      target !== null &&
      player.moveComponent.IsInRange(target.moveComponent, player.aIConfig![`SkillAttackRange_${skill}`]),
  );

export const CON_Target_In_AttackRange_Skill_1 = isTargetWithin(1);
export const CON_Target_In_AttackRange_Skill_3 = isTargetWithin(3);

/** Two skills wait for a crowd: the second for minis that run, the fourth for anything that may be one. */
export const CON_Target_In_AttackRange_Skill_2 = condition(
  'CON_Target_In_AttackRange_Skill_2',
  ({ player, battleData }) => {
    const { SkillAttackRange_2: range, Fengyin_Attack } = player.aIConfig!;
    const isRunning = ({ statusComponent, colorComponent }: BattleEntity) =>
      statusComponent.isMove > 0 && !colorComponent.Cloaking;
    const runners = countAround(player, battleData.entityComponent.players, range, isRunning);
    return runners >= Fengyin_Attack;
  },
);

export const CON_Target_In_AttackRange_Skill_4 = condition(
  'CON_Target_In_AttackRange_Skill_4',
  ({ player, battleData }) => {
    const { SkillAttackRange_4: range, Eye_Attack } = player.aIConfig!;
    const { players, boxes } = battleData.entityComponent;
    return countAround(player, players, range) + countAround(player, boxes, range) >= Eye_Attack;
  },
);

function countAround<Kind extends Target>(
  king: BattleEntity,
  entities: readonly Kind[],
  range: number,
  counts?: (entity: Kind) => boolean,
): number {
  let count = 0;
  for (const entity of entities)
    if (
      entity !== king &&
      entity.currentAttribute.IsAlive &&
      king.moveComponent.IsPosInRange(entity.moveComponent.pos, range) &&
      counts?.(entity) !== false
    )
      count += 1;
  return count;
}

export class NOD_Use_Skill_1 extends NOD_Use_Skill {
  constructor(name: string) {
    super(1, name);
  }

  protected override onExit(data: GhostKingWorkingData, status: number): void {
    data.normalTime = GetRandomInList(data.player.aIConfig!.AttackTime) ?? 0;
    data.forceAttack = false;
    super.onExit(data, status);
  }
}
