/*
 * Gives a box its life after breaking: a wait, a slow descent, and a return with full hit points
 * to the place where it was put. Disppear() and Reborn() both cancel what is queued before they
 * queue their own step, so the latest call wins, and frameUpdate() carries the steps out. Notices
 * are marked by changeProperty() and go out with a commit(). sink() and refill() commit
 * themselves, since they run from the queue; after StartDrop(), DropComplete() or Reborn() that is
 * left to the caller.
 */
import { notice } from '../../../app/notice';
import { EMath } from '../../../app/utils/e-math';
import type { ItemConfig } from '../../../data/config/items';
import { AttributeComponent } from '../../../data/stats/attributes';
import { SkillComponent } from '../../../data/stats/skill-component';
import { type Point, Vector3 } from '../../../engine/core/maths';
import { InterruptDelayAction } from '../entity/actions/interrupt-action';
import { CampElementComponent } from '../entity/components/camp-component';
import { RoleStatusComponent } from '../entity/components/role-status-component';
import { SoundComponent } from '../entity/components/sound-component';
import { CurrentAttributeComponent } from '../entity/current-attributes';
import { MoveAction } from '../entity/moves/move-action';
import { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from '../match/battle-data';
import { BuffComponent } from '../skill/buff-component';

/** Seconds, and units in a second. */
const untilSinking = 1.8;
const sinkingTime = 2;
/**
 * Over the full time the box goes down 2 * 2.5 = 5 units.
 */
const sinkingSpeed = 2.5;

class BoxDownAction extends MoveAction {
  override duration = sinkingTime;

  /**
   * Scaled by the length of the frame, so the depth does not hang on the frame rate: 0.1 seconds
   * make 0.25 units.
   */
  protected override step(delta: number): void {
    this.moveBy(EMath.down, delta * sinkingSpeed);
  }
}

/** A chest that can be broken, or a piece of furniture that a ghost mini can stand in for. */
export class BoxEntity extends TransformEntity {
  static readonly START_DROP = notice('start-drop');
  static readonly DROP_COMPLETE = notice('drop-complete');
  static readonly DISAPPEAR = notice('disappear');
  static readonly REBORN = notice('reborn');

  override readonly kind = 'box';
  readonly attributeComponent = this.AddComponent(new AttributeComponent());
  readonly currentAttribute = this.AddComponent(new CurrentAttributeComponent());
  readonly skillComponent = this.AddComponent(new SkillComponent());
  readonly soundComponent = this.AddComponent(new SoundComponent());
  readonly campElementComponent = this.AddComponent(new CampElementComponent());
  readonly buffComponent = this.AddComponent(new BuffComponent());
  readonly statusComponent = this.AddComponent(new RoleStatusComponent());
  /**
   * Not set by the constructor: whoever makes the box must fill it in before it is read.
   */
  config!: ItemConfig;
  /**
   * Kept apart from the current position, which changes as the box sinks.
   */
  private readonly home = new Vector3();
  /** No ghost mini has taken its place. */
  isNobody = true;

  constructor(readonly battleData: BattleData) {
    super();
    this.AddComponent(battleData.damageComponent);
    this.AddComponent(battleData.fxComponent);
  }

  override frameUpdate(delta: number): void {
    // The queued wait, descent or refill moves on in here, before the buffs do.
    super.frameUpdate(delta);
    this.buffComponent.frameUpdate(delta);
  }

  /** Puts it where it stands, and where it returns to. */
  placeAt(pos: Point): void {
    // Copied, so a later change to the caller's point does not shift the place of return.
    this.home.copy(pos);
    this.returnHome();
  }

  StartDrop(): void {
    this.changeProperty(BoxEntity.START_DROP);
  }

  DropComplete(): void {
    this.changeProperty(BoxEntity.DROP_COMPLETE);
  }

  /** It is broken: after a while it sinks into the ground. */
  Disppear(): void {
    // A second call starts the 1.8 seconds anew instead of adding another wait beside the first.
    this.interrupt();
    this.AddAction(new InterruptDelayAction(untilSinking, () => this.sink()));
  }

  /** In its next frame it is back, whole. It may not have sunk yet. */
  Reborn(): void {
    // Without this an old wait would still run out and sink a box that is whole again, or a
    // descent would go on after the return.
    this.interrupt();
    this.AddAction(new InterruptDelayAction(0, () => this.refill()));
    this.changeProperty(BoxEntity.REBORN);
  }

  private sink(): void {
    this.AddAction(new BoxDownAction(this));
    this.changeProperty(BoxEntity.DISAPPEAR);
    this.commit();
  }

  private refill(): void {
    this.currentAttribute.hp = this.attributeComponent.maxHpValue;
    this.currentAttribute.commit();
    this.returnHome();
    this.DropComplete();
    this.commit();
  }

  private returnHome(): void {
    this.moveComponent.pos = this.home;
    this.moveComponent.commit();
  }
}
