import { type Point, Vector3 } from '../../../../engine/core/maths';
import { RoleType } from '../../entity/kinds';
import { PathUtils } from '../../entity/path-utils';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../battle-data';

/** Seconds for which a ghost sits still before it turns, and after which the view stays where it is. */
const [pause, settled] = [0.6, 3];
/** Degrees a second by which the view comes round. */
const turnSpeed = 110;
/** Metres that it looks around, in what steps and how many directions, and which part of the widest view is enough. */
const look = { reach: 9, step: 0.75, directions: 12, enough: 0.8 };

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
    if (before < pause) moveComponent.rotateDirection = openSide(ghost);
    cameraComponent.autoLookBack(turnSpeed * delta);
  }
}

/** The middle of the widest view, or of the one before him if that is nearly as wide. */
function openSide({ moveComponent: { pos, forward } }: BattleEntity): Vector3 {
  const step = (2 * Math.PI) / look.directions;
  const free = Array.from({ length: look.directions }, (_, i) => freeWay(pos, i * step));
  const views = free.map((way, i) => {
    const [left, right] = [free.at(i - 1)!, free[(i + 1) % look.directions]!];
    return left.clone().add(right).addScaledVector(way, 2);
  });
  const ahead = views.at(Math.round(Math.atan2(forward.x, forward.z) / step))!;
  const widest = views.reduce((best, view) => (view.length() > best.length() ? view : best));
  return (ahead.length() < widest.length() * look.enough ? widest : ahead).normalize();
}

/** From here to the next wall, or as far as he looks. */
function freeWay(pos: Readonly<Point>, angle: number): Vector3 {
  const [x, z] = [Math.sin(angle), Math.cos(angle)];
  let free = 0;
  while (free < look.reach && PathUtils.isJoined(pos, there.set(pos.x + x * free, pos.y, pos.z + z * free)))
    free += look.step;
  return new Vector3(x * free, 0, z * free);
}
