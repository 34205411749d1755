import { Vector4 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import { partOfWay } from '../part-of-way';
import { isSeenEnemy } from '../seen-enemy';
import { ShownPlace } from '../shown-place';

/** How far the picture reaches, and how much nearer another one must be to take the place, in units of the world. */
const reach = 10;
const nearer = 2;
/** How much around him is kept free, and the part of it that opens in a sixtieth of a second. */
const freeRoom = 1.5;
const pace = 0.15;

/** Whom the player most likely fights with: no tree and no tent may hide him. */
export class NearestRival {
  /** His middle, and how far around it he is to be seen. */
  readonly sight = new Vector4();
  private readonly place = new ShownPlace();
  private rival: BattleEntity | null = null;

  constructor(private readonly battle: BattleData) {}

  /** Once for each picture. */
  update(seconds: number): void {
    const { sight, place, battle } = this;
    const nearest = this.find();
    if (sight.w < 0.05) this.rival = nearest;
    const wanted = this.rival && this.rival === nearest ? freeRoom : 0;
    const free = sight.w + (wanted - sight.w) * partOfWay(pace, seconds);
    if (this.rival) place.follow(this.rival.moveComponent.pos, battle.frames);
    sight.set(place.x, place.y + 1, place.z, free);
  }

  private find(): BattleEntity | null {
    const { entityComponent, playerInfo } = this.battle;
    let nearest: BattleEntity | null = null;
    let least = reach;
    for (const fighter of entityComponent.players) {
      if (!isSeenEnemy(fighter, this.battle)) continue;
      const distance = Math.sqrt(entityComponent.GetDistance(playerInfo, fighter));
      const felt = fighter === this.rival ? distance - nearer : distance;
      if (distance >= reach || felt >= least) continue;
      nearest = fighter;
      least = felt;
    }
    return nearest;
  }
}
