import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';

/** What fighters aim at. */
export type Target = BattleEntity | BoxEntity;

/** How far somebody is from somebody else, squared, when it was last measured. */
export class DistanceInfo {
  /** Whoever measured, and the other one. */
  readonly entities: readonly [BattleEntity, Target];
  distance = 0;

  constructor(owner: BattleEntity, other: Target) {
    this.entities = [owner, other];
  }

  GetTarget(source: object): Target | null {
    return this.entities.find((entity) => entity !== source) ?? null;
  }
}

class OwnDistances {
  readonly byOther = new Map<object, DistanceInfo>();
  /** In the order in which they were first measured. */
  readonly list: DistanceInfo[] = [];
}

const none: readonly DistanceInfo[] = [];

/** Distances between fighters, and from fighters to boxes. Each frame measures those of one fighter. */
export class Distances {
  private readonly owners = new Map<object, OwnDistances>();

  clear(): void {
    this.owners.clear();
  }

  /** All that somebody has measured. */
  listOf(source: object): readonly DistanceInfo[] {
    return this.owners.get(source)?.list ?? none;
  }

  get(source: object, target: object): DistanceInfo | null {
    return this.owners.get(source)?.byOther.get(target) ?? null;
  }

  /** The dead keep the distances that they had. */
  measure(owner: BattleEntity, players: readonly BattleEntity[], boxes: readonly BoxEntity[]): void {
    if (owner.currentAttribute.IsDead) return;
    const { pos } = owner.moveComponent;
    const own = this.ownOf(owner);
    for (const player of players) {
      if (player === owner || player.currentAttribute.IsDead) continue;
      const distance = pos.distanceToSquared(player.moveComponent.pos);
      note(own, owner, player, distance);
      note(this.ownOf(player), player, owner, distance);
    }
    for (const box of boxes)
      if (box.currentAttribute.IsAlive) note(own, owner, box, pos.distanceToSquared(box.moveComponent.pos));
  }

  private ownOf(owner: BattleEntity): OwnDistances {
    let own = this.owners.get(owner);
    if (!own) {
      own = new OwnDistances();
      this.owners.set(owner, own);
    }
    return own;
  }
}

function note(own: OwnDistances, owner: BattleEntity, other: Target, distance: number): void {
  let info = own.byOther.get(other);
  if (!info) {
    info = new DistanceInfo(owner, other);
    own.byOther.set(other, info);
    own.list.push(info);
  }
  info.distance = distance;
}
