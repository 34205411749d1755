import { type Point, Vector3 } from '../../../engine/core/maths';
import type { BattleData } from '../../rules/match/battle-data';

/** Whoever gets further than this in one frame has not walked there; nobody should see him fly. */
const jump = 2;

/**
 * Where something of a battle is to be seen. The battle goes on in frames of its own, so everything is drawn on its way
 * from the last but one of them to the last.
 */
export class ShownPlace extends Vector3 {
  private readonly before = new Vector3();
  private readonly latest = new Vector3();
  private beforeFrame = 0;
  private latestFrame = -1;

  /** Puts it at once where it belongs. */
  jumpTo(place: Point, { frames }: BattleData): this {
    this.latest.copy(place);
    this.before.copy(place);
    this.beforeFrame = this.latestFrame = frames;
    return this.copy(place);
  }

  /** Call it once for each picture. */
  follow(place: Point, battle: BattleData): this {
    const { frames, nextFramePart } = battle;
    if (this.latestFrame < 0) return this.jumpTo(place, battle);
    if (frames !== this.latestFrame) {
      this.before.copy(this.latest);
      this.beforeFrame = this.latestFrame;
      this.latestFrame = frames;
    }
    this.latest.copy(place);
    const passed = this.latestFrame - this.beforeFrame;
    if (!passed || this.before.distanceTo(this.latest) > jump * passed) return this.jumpTo(place, battle);
    const part = (frames - 1 + nextFramePart - this.beforeFrame) / passed;
    return this.lerpVectors(this.before, this.latest, Math.min(part, 1));
  }
}
