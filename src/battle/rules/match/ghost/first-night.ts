import { EMath } from '../../../../app/utils/e-math';
import { type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';
import type { GhostKingWorkingData } from '../../ai/ghost/king-data';
import type { GhostMiniWorkingData } from '../../ai/ghost/mini-data';
import { SetNavePathByPoint } from '../../ai/walking';
import { GameState } from '../../entity/game-state';
import { RoleType } from '../../entity/kinds';
import { PathUtils } from '../../entity/path-utils';
import { TransformEntity } from '../../entity/transform-entity';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import type { BattleData } from '../battle-data';
import { standAt } from '../places';

/** Seconds for which the player is furniture before others come to him; by then he has turned to the room. */
const settled = 0.8;
/**
 * How far from the player others sit down, the most important first, and how many ghosts the king looks for before each.
 * Blows that strike the nearest one just miss the player.
 */
const seats = [
  { distance: 3.9, turn: 3 },
  { distance: 7.5, turn: 1 },
  { distance: 7, turn: 5 },
];
/** Degrees from where the player looks, the best first: what he sees is best, and nobody sits in the king's way. */
const sides = Array.from({ length: 24 }, (_, i) => (i % 2 ? -15 : 15) * Math.ceil((i + 1) / 2));
/** Metres between a seat and other furniture, and between the seats: who finds one doesn't sense the other. */
const [apart, farApart] = [1.7, 5];
/** Half of a door, and a little more. */
const doorway = 2;
/** How far around the player nobody else hides. */
const lonely = 5;
/** How much longer the way to a seat may be than the straight line: nobody sits behind a wall. */
const detour = 1.15;
/** How near its seat a ghost has arrived. */
const arrived = 1.2;

interface Seat {
  place: Vector3;
  turn: number;
}
interface Neighbour extends Seat {
  ghost: BattleEntity;
}

/** Sorts ghosts by their distance from a place. */
const nearestTo = (from: ReadonlyVector3) => (one: BattleEntity, other: BattleEntity) =>
  from.distanceTo(one.moveComponent.pos) - from.distanceTo(other.moveComponent.pos);

const mindOf = (ghost: BattleEntity) => ghost.workingData as GhostMiniWorkingData;

/**
 * The first night shows what hide-and-seek is about, wherever the player hides: others sit down as furniture before his
 * eyes, and the king looks for one ghost after another. So he comes by again and again, and once he strikes right beside
 * the player.
 */
export class FirstNight {
  private neighbours: Neighbour[] = [];
  /** Seats are looked for once in each place where the player sits down: it takes many searches for ways. */
  private hasInvited = false;
  /** Hiding places around the player, to which nobody else may come: the king's blows would strike the player, too. */
  private kept: BoxEntity[] = [];
  private rest = 0;
  private isHunted = false;

  constructor(private readonly battleData: BattleData) {}

  frameUpdate(delta: number): void {
    const { battleData } = this;
    if (battleData.isThisState(GameState.GhostPrepare)) this.gather(delta);
    else if (battleData.isThisState(GameState.Fight) && !this.isHunted) {
      this.isHunted = true;
      this.leadKing();
    }
  }

  private get others(): BattleEntity[] {
    const { battleData } = this;
    const isOther = (ghost: BattleEntity) =>
      ghost.IsSameRoleType(RoleType.GhostMini) && battleData.IsNotPlayer(ghost) && !!ghost.aIConfig;
    return battleData.entityComponent.players.filter(isOther);
  }

  /** They come once the player has sat down, and look for him again when he moves on. */
  private gather(delta: number): void {
    const { statusComponent, modelComponent } = this.battleData.playerInfo;
    const isSeated = modelComponent.isCamouflageModel && statusComponent.isMove === 0;
    this.rest = isSeated ? this.rest + delta : 0;
    if (this.rest === 0) this.partWith();
    if (this.rest < settled) return;
    if (!this.hasInvited) this.invite();
    this.keepOthersAway();
    for (const { ghost, place } of this.neighbours) {
      const mind = mindOf(ghost);
      const { path } = ghost.moveComponent;
      mind.waitTime = Number.POSITIVE_INFINITY;
      if (!path?.length && !ghost.moveComponent.IsPosInRange(place, arrived)) SetNavePathByPoint(mind, place);
    }
  }

  private partWith(): void {
    this.neighbours = [];
    this.hasInvited = false;
    for (const place of this.kept) place.isNobody = true;
    this.kept = [];
  }

  /** Those who have the shortest way, as soon as enough have become furniture somewhere. */
  private invite(): void {
    const { pos } = this.battleData.playerInfo.moveComponent;
    const near = this.others
      .filter(({ modelComponent }) => modelComponent.isCamouflageModel)
      .sort(nearestTo(pos));
    if (near.length < seats.length) return;
    this.hasInvited = true;
    const taken: Seat[] = [];
    for (const { distance, turn } of seats) {
      const place = this.findSeat(distance, taken);
      if (place) taken.push({ place, turn });
    }
    this.neighbours = taken.map((seat, i) => ({ ...seat, ghost: near[i]! }));
  }

  /** Whoever else wants to hide beside the player finds another place. */
  private keepOthersAway(): void {
    const { playerInfo, entityComponent } = this.battleData;
    const isNear = ({ moveComponent }: BoxEntity) =>
      moveComponent.IsPosInRange(playerInfo.moveComponent.pos, lonely);
    for (const ghost of this.others) {
      const mind = mindOf(ghost);
      if (this.isNeighbour(ghost) || !mind.currentObj || !isNear(mind.currentObj)) continue;
      const place = mind.GetObj_InDifferentRoom()?.moveComponent.pos;
      if (!place) continue;
      mind.targetPoint = place.clone();
      SetNavePathByPoint(mind, place);
    }
    for (const place of entityComponent.boxes) {
      if (!place.isNobody || !isNear(place)) continue;
      place.isNobody = false;
      this.kept.push(place);
    }
  }

  private isNeighbour(ghost: BattleEntity): boolean {
    return this.neighbours.some((neighbour) => neighbour.ghost === ghost);
  }

  private findSeat(distance: number, taken: readonly Seat[]): Vector3 | null {
    const { playerInfo, entityComponent } = this.battleData;
    const { pos, rotateDirection } = playerInfo.moveComponent;
    const look = Math.atan2(rotateDirection.x, rotateDirection.z);
    const standing = entityComponent.boxes.filter(({ currentAttribute }) => currentAttribute.IsAlive);
    for (const side of sides) {
      const angle = look + side * EMath.DegToPi;
      const seat = new Vector3(Math.sin(angle), 0, Math.cos(angle)).multiplyScalar(distance).add(pos);
      const isFree =
        taken.every(({ place }) => place.distanceTo(seat) > farApart) &&
        standing.every(({ moveComponent }) => moveComponent.pos.distanceTo(seat) > apart);
      const isNear = () => PathUtils.isJoined(pos, seat) && PathUtils.measure(pos, seat) < distance * detour;
      if (isFree && isNear() && !isInDoor(seat)) return seat;
    }
    return null;
  }

  /** Each time to the nearest of the ghosts that are left, and in between to those beside the player. */
  private leadKing(): void {
    const { battleData, neighbours } = this;
    const others = this.others.filter((ghost) => !this.isNeighbour(ghost));
    const way: Vector3[] = [];
    let from = battleData.bossInfo!.moveComponent.pos;
    while (others.length > 0) {
      from = others.sort(nearestTo(from)).shift()!.moveComponent.pos;
      way.push(from.clone());
    }
    for (const { place, turn } of neighbours.sort((a, b) => a.turn - b.turn)) way.splice(turn, 0, place);
    (battleData.bossInfo!.workingData as GhostKingWorkingData).currentRoom = 0;
    battleData.entityComponent.setRooms(
      way.map(({ x, z }) => {
        const room = new TransformEntity();
        standAt(room, [x, z]);
        return room;
      }),
    );
  }
}

/** Whoever sat in a door would lock the others in. */
function isInDoor({ x, y, z }: Vector3): boolean {
  const isOff = (dx: number, dz: number) => !PathUtils.isJoined({ x, y, z }, { x: x + dx, y, z: z + dz });
  return (isOff(doorway, 0) && isOff(-doorway, 0)) || (isOff(0, doorway) && isOff(0, -doorway));
}
