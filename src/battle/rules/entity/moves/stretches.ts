import { EMath } from '../../../../app/utils/e-math';
import { type Point, Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { TransformEntity } from '../transform-entity';
import { MoveAction } from './move-action';

/** What a skill was aimed at. */
interface Aim {
  readonly skillTarget: readonly TransformEntity[];
  readonly targetPoint: Point;
}

const length = new Vector3();
const way = new Vector3();

/** Keeps a size for a while. */
export class ScaleMoveAction extends MoveAction {
  scale = new Vector3(1, 1, 1);

  protected override step(): void {
    const { scaleComponent } = this.entity;
    scaleComponent.scale = this.scale;
    scaleComponent.commit();
  }

  override complete(): void {
    super.complete();
    this.entity.scaleComponent.scale.set(1, 1, 1);
  }
}

/** A beam from a fighter's weapon to the target of a skill. */
export class LinkMoveAction extends MoveAction {
  private source: BattleEntity | null = null;
  private target: TransformEntity | null = null;
  private readonly endP = new Vector3();

  /** The last target counts; aimed at the source itself, the beam ends where the skill was aimed. */
  setData(source: BattleEntity, skill: Aim): void {
    this.source = source;
    this.target = null;
    this.endP.copy(EMath.ZERO);
    for (const target of skill.skillTarget) {
      if (target === source) {
        this.endP.copy(skill.targetPoint);
        break;
      }
      this.target = target;
    }
    this.clear();
  }

  /** Shows for a frame at least. */
  override frameUpdate(delta: number): void {
    if (this.isComplete || !this.source) return;
    this.step();
    this.duration -= delta;
    if (this.duration <= 0) this.complete();
  }

  protected override step(): void {
    const { moveComponent, scaleComponent } = this.entity;
    const start = this.source!.modelComponent.leftGunPos;
    const end = this.target?.moveComponent.pos ?? this.endP;
    moveComponent.pos = start;
    scaleComponent.StartPoint = start;
    scaleComponent.EndPoint = end;
    way.subVectors(end, start);
    scaleComponent.scale = length.set(1, 1, way.length());
    moveComponent.forward = way.normalize();
    scaleComponent.commit();
    moveComponent.commit();
  }

  override complete(): void {
    super.complete();
    this.entity.scaleComponent.scale.set(1, 1, 1);
  }
}

/** A beam that grows from where the weapon was when it was fired. */
export class StretchMoveAction extends MoveAction {
  /** How long it gets, and how fast. */
  distance = 0;
  Speed = 0;
  private moveSum = 0;

  set source(source: BattleEntity) {
    const { scaleComponent } = this.entity;
    scaleComponent.StartPoint = source.modelComponent.leftGunPos;
    scaleComponent.EndPoint = source.modelComponent.leftGunPos;
    this.moveSum = 0;
  }

  override frameUpdate(delta: number): void {
    if (!this.isComplete) this.step(delta);
  }

  protected override step(delta: number): void {
    const { moveComponent, scaleComponent } = this.entity;
    const rest = this.distance - this.moveSum;
    const moveDelta = Math.min(this.Speed * delta, rest);
    if (moveDelta === rest) this.complete();
    this.moveSum += moveDelta;
    scaleComponent.EndPoint = way
      .copy(scaleComponent.EndPoint)
      .addScaledVector(moveComponent.forward, moveDelta);
    scaleComponent.commit();
  }
}
