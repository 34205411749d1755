/*
 * Chooses, keeps and drops the ghost king's target. A mini that gives itself away within findRange
 * comes first; failing that, a random suspect is drawn from the fighters and furniture close by.
 * Setting a target adds hate and clearing it takes the same amount back, so the two leaves have to
 * run in turn. The conditions read the same working data and tell the tree when to hunt, sense or
 * let go.
 */
import { GetRandomInList } from '../../../../app/utils/random';
import { isFighter } from '../../entity/guards';
import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';
import { condition } from '../conditions';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import type { AIEntityWorkingData } from '../working-data';
import type { GhostKingWorkingData } from './king-data';

// Whom the ghost king hunts

const givesItselfAway = (_king: object, target: Target) => isFighter(target) && target.PriorityGhostMini();

export function FindPriorityGhostMini(
  { player, battleData }: AIEntityWorkingData,
  range: number,
): Target | null {
  // The search itself has no practical limit; the range is tested afterwards, on the nearest match
  // alone. If that one is too far away, the answer is null.
  const mini = battleData.entityComponent.GetClosestEntity(player, Number.MAX_VALUE, givesItselfAway);
  return mini && player.moveComponent.IsInRange(mini.moveComponent, range) ? mini : null;
}

/** A mini that cloaks or splits shakes off this hate. */
export function addHate(target: Target, { player }: AIEntityWorkingData): void {
  player.hateComponent.addHate(target, 1);
  // Furniture gets no hate of its own, so for a box only the king's side is kept.
  if (isFighter(target)) target.hateComponent.addHate(player, 1);
}

/**
 * Must mirror addHate in amount and in sides, or hate is left over after a target is dropped.
 */
export function removeHate(target: Target, { player }: AIEntityWorkingData): void {
  player.hateComponent.removeHate(target, 1);
  if (isFighter(target)) target.hateComponent.removeHate(player, 1);
}

/**
 * Asks the same search with the same range as NOD_SetGhostKingTarget, so while this holds that
 * leaf picks a visible mini and no suspect.
 */
export const CON_HaveShowTarget = condition<GhostKingWorkingData>(
  'CON_HaveShowTarget',
  (data) => FindPriorityGhostMini(data, data.findRange) !== null,
);

/** Somebody whom he can sense is near, disguised or not. */
export const CON_RangeHaveTipGhost = condition<GhostKingWorkingData>(
  'CON_RangeHaveTipGhost',
  ({ player, battleData, getTipDestance }) =>
    battleData.entityComponent
      .getTipPlayers()
      .some(
        (mini) =>
          mini.currentAttribute.IsAlive &&
          !mini.colorComponent.Cloaking &&
          player.moveComponent.IsInRange(mini.moveComponent, getTipDestance),
      ),
);

export const CON_Shuold_ClearTarget = condition<GhostKingWorkingData>('CON_Shuold_ClearTarget', (data) => {
  const { target, player } = data;
  if (!target) return false;
  // Tested before the kind of target, as it ends the hunt for fighters and furniture alike.
  if (target.currentAttribute.IsDead) return true;
  if (isFighter(target)) return player.hateComponent.isNotHate(target) || target.colorComponent.Cloaking;
  // Only furniture gets here: the king leaves a box as soon as a mini shows itself in range, but
  // doesn't swap one living mini for another.
  return FindPriorityGhostMini(data, data.findRange) !== null;
});

export class NOD_ClearTarget extends BTActionLeaf {
  protected override onExecute(data: GhostKingWorkingData): number {
    // Needs the target, so it comes before the reset to null.
    if (data.target) removeHate(data.target, data);
    data.target = null;
    return BTRunningStatus.FINISHED;
  }
}

/** Hunts a mini that he sees. Otherwise he suspects anyone and anything around him. */
export class NOD_SetGhostKingTarget extends BTActionLeaf {
  protected override onExecute(data: GhostKingWorkingData): number {
    // Overwrites the old target without taking its hate back; NOD_ClearTarget must have done that
    // before.
    data.target = FindPriorityGhostMini(data, data.findRange) ?? this.suspect(data);
    if (data.target) addHate(data.target, data);
    return BTRunningStatus.FINISHED;
  }

  /**
   * Living boxes and minis go into one list: with one mini among nine boxes, the draw is from ten
   * entries. An empty list gives null, and the king has no target.
   */
  private suspect({ player, battleData, getTipDestance }: GhostKingWorkingData): Target | null {
    const { players, boxes } = battleData.entityComponent;
    const around = [...players.filter((mini) => this.isSuspicious(mini, player)), ...boxes].filter(
      ({ currentAttribute, moveComponent }) =>
        currentAttribute.IsAlive && player.moveComponent.IsPosInRange(moveComponent.pos, getTipDestance),
    );
    return GetRandomInList(around) ?? null;
  }

  /** The player is safe until the battle has put him on the list of those who can be sensed, or he gives himself away. */
  private isSuspicious(mini: BattleEntity, king: BattleEntity): boolean {
    if (mini === king || mini.colorComponent.Cloaking) return false;
    const { battleData } = mini;
    // Applies to the player alone; other minis can be suspected from the start unless they cloak.
    const isHidden = battleData.IsPlayer(mini) && !battleData.entityComponent.isPlayerInTips;
    return !isHidden || mini.PriorityGhostMini();
  }
}
