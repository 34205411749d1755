import type { MoveAction } from '../entity/moves/move-action';
import type { TransformEntity } from '../entity/transform-entity';

/** An entity's own action of a kind, ready to run anew for some seconds. */
export function takeMove<Action extends MoveAction>(
  entity: TransformEntity,
  type: new (entity: TransformEntity) => Action,
  seconds: number,
): Action {
  const action = entity.GetAction(type);
  action.clear();
  action.duration = seconds;
  return action;
}
