/*
 * Ties one node of the scene to its box entity. Changes of the box's hit points show or hide the
 * node, and its sound events are played at the box. The mediator keeps no state of its own: the
 * entity decides, and the node follows.
 */
import type { Object3D } from 'three';
import { Script3DMediator } from '../../app/script-mediators';
import { SoundComponent } from '../../battle/rules/entity/components/sound-component';
import { CurrentAttributeComponent } from '../../battle/rules/entity/current-attributes';
import type { BoxEntity } from '../../battle/rules/fighter/box-entity';
import type { Actor } from '../../battle/rules/skill/actor';
import { playSoundAt } from '../../battle/view/world/sound-at';
import type { ObstacleSystem } from './obstacle-system';

/** A piece of furniture. Broken, or taken away before the battle, it is gone for good. */
export class ObstacleItemMediator extends Script3DMediator<ObstacleSystem> {
  constructor(
    private readonly piece: Object3D,
    readonly boxEntity: BoxEntity,
  ) {
    super();
    this.attachTo(piece);
  }

  override doInit(): Promise<void> {
    const { currentAttribute, soundComponent } = this.boxEntity;
    this.listen(currentAttribute, CurrentAttributeComponent.HP_CHANGE, this.OnBoxHpChange);
    this.listen(soundComponent, SoundComponent.PLAY_SOUND, this.OnPlaySound);
    // Brings the node in line at once, as a box that is already broken may send no further change.
    this.OnBoxHpChange();
    return super.doInit();
  }

  private OnBoxHpChange(): void {
    // Just hides the node; it stays in the scene, so the order of the pieces is untouched.
    this.piece.visible = this.boxEntity.currentAttribute.IsAlive;
  }

  private OnPlaySound(sound: string, causer: Actor | null): void {
    playSoundAt(this.boxEntity, sound, this.app, causer);
  }
}
