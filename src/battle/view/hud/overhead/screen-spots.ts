import { engine } from '../../../../engine';
import { Vector3 } from '../../../../engine/core/maths';
import { BattleType } from '../../../rules/entity/kinds';
import type { TransformEntity } from '../../../rules/entity/transform-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import { ShownPlace } from '../../world/shown-place';

/** Where on the stage something of the battle is seen. */
export interface ScreenSpot {
  readonly x: number;
  readonly y: number;
}

/** Ghosts are seen from so near that what belongs over their heads would hide their faces. */
const ghostHeight = 1.3;
const middle = new Vector3();

class Spot extends Vector3 implements ScreenSpot {
  readonly place = new ShownPlace();
  picture = -1;
}

/** Finds things on the stage, each once for every picture: what follows the same fighter shares the answer. */
export class ScreenSpots {
  private static readonly all = new WeakMap<BattleData, ScreenSpots>();

  static of(battle: BattleData): ScreenSpots {
    const spots = ScreenSpots.all.get(battle) ?? new ScreenSpots(battle);
    ScreenSpots.all.set(battle, spots);
    return spots;
  }

  private readonly spots = new WeakMap<TransformEntity, Spot>();
  private picture = -1;

  private constructor(private readonly battle: BattleData) {}

  /** Far outside while no camera shows the battle. */
  get(entity: TransformEntity): ScreenSpot {
    const spot = this.spots.get(entity) ?? new Spot();
    const { picture } = engine.clock;
    if (spot.picture < 0) this.spots.set(entity, spot);
    if (spot.picture !== picture) this.find(entity, spot, picture);
    return spot;
  }

  private find({ moveComponent }: TransformEntity, spot: Spot, picture: number): void {
    spot.picture = picture;
    spot.place.follow(moveComponent.pos, this.battle.frames);
    const { camera } = this.battle;
    const { width, height } = engine.stage;
    if (!camera) {
      spot.set(-width, -height, 0);
      return;
    }
    if (this.picture !== picture) camera.prepare(width, height);
    this.picture = picture;
    const lift = this.battle.IsThisBattleType(BattleType.Ghost) ? ghostHeight : 0;
    camera.projectNow(middle.copy(spot.place).setY(spot.place.y + lift), width, height, spot);
  }
}
