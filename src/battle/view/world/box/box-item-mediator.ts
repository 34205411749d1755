import type { Object3D } from 'three';
import { Script3DMediator } from '../../../../app/script-mediators';
import { type Animator, animatorOf } from '../../../../engine/scene';
import { MotionComponent } from '../../../rules/entity/components/motion-component';
import { SoundComponent } from '../../../rules/entity/components/sound-component';
import { CurrentAttributeComponent } from '../../../rules/entity/current-attributes';
import { BoxEntity } from '../../../rules/fighter/box-entity';
import type { Actor } from '../../../rules/skill/actor';
import { showInSight } from '../in-sight';
import { ShownPlace } from '../shown-place';
import { playSoundAt } from '../sound-at';
import type { BoxSystem } from './box-system';

const reach = 2;
/** A box that has sunk so far is under the ground. */
const buried = -2.5;

/** Shows a box: it shakes under blows, opens when it breaks, and sinks. */
export class BoxItemMediator extends Script3DMediator<BoxSystem> {
  private readonly place = new ShownPlace();
  private readonly animator: Animator | undefined;

  constructor(
    /** Where the map wants a box; a ring of light lies around it. */
    private readonly boxItem: Object3D,
    model: Object3D,
    readonly boxEntity: BoxEntity,
  ) {
    super();
    this.attachTo(boxItem);
    boxItem.add(model);
    model.position.set(0, 0, 0);
    model.visible = true;
    this.animator = animatorOf(model.children[0]!.children[0]!);
  }

  override doInit(): Promise<void> {
    const { boxEntity } = this;
    this.listen(boxEntity.soundComponent, SoundComponent.PLAY_SOUND, this.OnPlaySound);
    this.listen(boxEntity.currentAttribute, CurrentAttributeComponent.HP_CHANGE, this.OnBoxHpChange);
    this.listen(boxEntity.motionComponent, MotionComponent.MOTION_CHANGE, this.OnMotionChange);
    this.listen(boxEntity, BoxEntity.START_DROP, () => this.playBoxAction('Down'));
    this.listen(boxEntity, BoxEntity.DROP_COMPLETE, () => this.playBoxAction('Idle'));
    return super.doInit();
  }

  override update(): void {
    const { place, boxItem, boxEntity } = this;
    boxItem.position.copy(place.follow(boxEntity.moveComponent.pos, boxEntity.battleData.frames));
    for (const part of boxItem.children) {
      showInSight(part, place, reach, boxEntity.battleData);
      if (place.y < buried) part.visible = false;
    }
  }

  private OnBoxHpChange(): void {
    if (this.boxEntity.currentAttribute.IsDead) this.playBoxAction('open');
  }

  private OnMotionChange(): void {
    if (this.boxEntity.motionComponent.motion === 'Hited') this.playBoxAction('atk');
  }

  private playBoxAction(state: string): void {
    this.animator?.play(state);
  }

  private OnPlaySound(sound: string, causer: Actor | null): void {
    playSoundAt(this.boxEntity, sound, this.app, causer);
  }
}
