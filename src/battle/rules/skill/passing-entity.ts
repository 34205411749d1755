import { TransformEntity } from '../entity/transform-entity';

/** What ends with its time at the latest. It is then used again: hold no ended one. */
export abstract class PassingEntity extends TransformEntity {
  isOver = false;

  protected beginAnew(): void {
    this.commit(); // nobody hears any more what is left of the last life
    this.actionQueue.actionList.length = 0;
    this.isOver = false;
  }

  override frameUpdate(delta: number): void {
    super.frameUpdate(delta);
    this.lifeTime -= delta;
    if (this.lifeTime <= 0) this.die();
  }

  override die(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.lifeTime = 0;
    this.leave();
    super.die();
  }

  /** Does what it does at its end, and leaves the battle's lists. */
  protected abstract leave(): void;
}
