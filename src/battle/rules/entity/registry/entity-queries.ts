import { LogicData } from '../../../../app/logic-data';
import { GetRandomIndexList } from '../../../../app/utils/random';
import type { Point, ReadonlyVector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { CampComponent } from '../components/camp-component';
import { isFighter } from '../guards';
import { EntityType, RoleType } from '../kinds';
import { PathUtils } from '../path-utils';
import type { TransformEntity } from '../transform-entity';
import { type DistanceInfo, Distances, type Target } from './distances';

/** Answers who is where in a battle. Nobody leaves the lists: the dead are passed over unless a question says otherwise. */
export class EntityQueries extends LogicData {
  /** All fighters, the player first, in the order in which they joined. */
  readonly players: BattleEntity[] = [];
  /** Chests of arenas and boss maps, and furniture of hide-and-seek. */
  readonly boxes: BoxEntity[] = [];
  protected readonly distances = new Distances();

  /** The nearest one that fits, by the last measurement. The condition decides what the range means. */
  GetClosestEntity<Source extends TransformEntity>(
    source: Source,
    range: number,
    condition: (source: Source, target: Target, range: number) => boolean,
  ): Target | null {
    let closest: Target | null = null;
    let shortest = Number.POSITIVE_INFINITY;
    for (const { entities, distance } of this.distances.listOf(source)) {
      const target = entities[1];
      if (distance >= shortest || target.currentAttribute.IsDead || !condition(source, target, range))
        continue;
      closest = target;
      shortest = distance;
    }
    return closest;
  }

  GetClosestBattleEntity(source: TransformEntity, range: number): BattleEntity | null {
    return this.GetClosestEntity(source, range, anyFighter) as BattleEntity | null;
  }

  GetRandomEntity(
    _source: TransformEntity,
    condition: (target: BattleEntity) => boolean,
  ): BattleEntity | null {
    for (const index of GetRandomIndexList(this.players.length)) {
      const player = this.players[index]!;
      if (player.currentAttribute.IsAlive && condition(player)) return player;
    }
    return null;
  }

  /** The first one whose circle overlaps this one, fighters before boxes. */
  GetEntityByPosExcept(target: Readonly<Point>, r: number, except: TransformEntity): Target | null {
    return findOverlap(this.players, target, r, except) ?? findOverlap(this.boxes, target, r, except);
  }

  /** Squared, by the last measurement. */
  GetDistance(source: TransformEntity, target: TransformEntity): number {
    return this.distances.get(source, target)?.distance ?? Number.MAX_VALUE;
  }

  GetDistanceInfoBySourceAndTarget(source: TransformEntity, target: TransformEntity): DistanceInfo | null {
    return this.distances.get(source, target);
  }

  /** How far it is to walk. */
  GetNavDistance(source: TransformEntity, target: TransformEntity | null): number {
    return target ? PathUtils.measure(source.moveComponent.pos, target.moveComponent.pos) : Number.MAX_VALUE;
  }

  /** Everyone in a shape, fighters before boxes; `heroType` has bits of `EntityType`. */
  GetRangeEntity(isInRange: (pos: ReadonlyVector3, r: number) => boolean, heroType: number): Target[] {
    const found: Target[] = [];
    if (heroType & EntityType.Hero) collect(this.players, isInRange, found);
    if (heroType & EntityType.Chest) collect(this.boxes, isInRange, found);
    return found;
  }

  GetWinPlayer(): BattleEntity | null {
    return this.players.find(({ currentAttribute }) => currentAttribute.IsAlive) ?? null;
  }

  /** The dead, too. */
  getEnemys({ campElementComponent }: BattleEntity): BattleEntity[] {
    return this.players.filter((player) => campElementComponent.IsNotSameCamp(player));
  }

  /** The dead, too. */
  getMates(battleEntity: BattleEntity): BattleEntity[] {
    const { campElementComponent } = battleEntity;
    return this.players.filter(
      (player) => player !== battleEntity && campElementComponent.IsSameCamp(player),
    );
  }

  /** Doubles included. */
  getAliveGhostMiniCount(): number {
    let count = 0;
    for (const player of this.players) if (isGhostMini(player) && player.currentAttribute.IsAlive) count += 1;
    return count;
  }

  /** Without doubles. */
  getAliveGhostMini(): BattleEntity[] {
    return this.players.filter(
      (player) => isGhostMini(player) && player.currentAttribute.IsAlive && !player.isBunShin,
    );
  }

  /** The dead and doubles, too. */
  getAllGhostMini(): BattleEntity[] {
    return this.players.filter(isGhostMini);
  }

  getAliveBoxes(): BoxEntity[] {
    return this.boxes.filter(({ currentAttribute }) => currentAttribute.IsAlive);
  }

  getAllRole(): BattleEntity[] {
    return this.players.filter((player) => player.IsSameRoleType(RoleType.Hero));
  }
}

const anyFighter = (_source: TransformEntity, target: Target) => isFighter(target);
const isGhostMini = (player: BattleEntity) =>
  player.campElementComponent.IsThisCamp(CampComponent.GhostMiniCamp);

function findOverlap(
  entities: readonly Target[],
  pos: Readonly<Point>,
  r: number,
  except: TransformEntity,
): Target | null {
  for (const entity of entities) {
    if (entity === except || entity.currentAttribute.IsDead) continue;
    if (entity.moveComponent.IsPosInRange(pos, r)) return entity;
  }
  return null;
}

function collect(
  entities: readonly Target[],
  isInRange: (pos: ReadonlyVector3, r: number) => boolean,
  found: Target[],
): void {
  for (const entity of entities) {
    const { pos, r } = entity.moveComponent;
    if (entity.currentAttribute.IsAlive && isInRange(pos, r)) found.push(entity);
  }
}
