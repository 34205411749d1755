import { Vector3 } from '../../../../engine/core/maths';
import { RoleType } from '../../entity/kinds';
import { PathUtils } from '../../entity/path-utils';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../battle-data';

/** Seconds for which a ghost sits still before it turns, and after which the view stays where it is. */
const [pause, settled] = [0.6, 3];
/** Degrees a second by which the view comes round. */
const turnSpeed = 110;
/** Metres that it looks around, and in what steps and how many directions. */
const look = { reach: 9, step: 0.75, directions: 12 };

const there = new Vector3();

/**
 * Furniture looks into its room. A ghost that passes for some does so, too, as soon as it sits still, and so does the
 * view of who plays it: nobody waits for the ghost king with his face to the wall.
 */
export class SeatedGhosts {
  /** Seconds since each has sat down. */
  private readonly rests = new Map<BattleEntity, number>();

  constructor(private readonly battleData: BattleData) {}

  frameUpdate(delta: number): void {
    for (const ghost of this.battleData.entityComponent.players)
      if (ghost.IsSameRoleType(RoleType.GhostMini)) this.seat(ghost, delta);
  }

  private seat(ghost: BattleEntity, delta: number): void {
    const { modelComponent, statusComponent, moveComponent, cameraComponent } = ghost;
    const isSeated = modelComponent.isCamouflageModel && statusComponent.isMove === 0;
    const before = this.rests.get(ghost) ?? 0;
    // a finger on the view knows better
    const rest = cameraComponent.inChange ? settled : before + delta;
    this.rests.set(ghost, isSeated ? rest : 0);
    if (!isSeated || rest < pause || before >= settled) return;
    if (before < pause) moveComponent.rotateDirection = openSide(ghost) ?? moveComponent.forward;
    cameraComponent.autoLookBack(turnSpeed * delta);
  }
}

/** Where most of the floor is; nowhere in the middle of it. */
function openSide({ moveComponent: { pos } }: BattleEntity): Vector3 | null {
  const side = new Vector3();
  for (let i = 0; i < look.directions; i++) {
    const angle = (i * 2 * Math.PI) / look.directions;
    const [x, z] = [Math.sin(angle), Math.cos(angle)];
    let free = 0;
    while (free < look.reach && PathUtils.isJoined(pos, there.set(pos.x + x * free, pos.y, pos.z + z * free)))
      free += look.step;
    side.x += x * free;
    side.z += z * free;
  }
  return side.length() > look.reach ? side.normalize() : null;
}
