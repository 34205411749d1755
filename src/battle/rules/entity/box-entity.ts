/*
 * Puts a box together from components of its own and two that it takes from the battle. The
 * constructor registers them all, so that others can find them by class, as the camp rules do with
 * GetComponent. After that the box does little by itself: a frame goes to the parent class and
 * then to the buffs, while dropping and rebirth are raised as notices for others to act on.
 */
import { notice } from '../../../app/notice';
import type { ItemConfig } from '../../../data/config/items';
import { AttributeComponent } from '../../../data/stats/attributes';
import { SkillComponent } from '../../../data/stats/skill-component';
import type { BattleData } from '../match/battle-data';
import { BuffComponent } from '../skill/buff-component';
import { CampElementComponent } from './components/camp-component';
import { RoleStatusComponent } from './components/role-status-component';
import { SoundComponent } from './components/sound-component';
import { CurrentAttributeComponent } from './current-attributes';
import { TransformEntity } from './transform-entity';

/** A chest that can be broken, or a piece of furniture that a ghost mini can stand in for. */
export class BoxEntity extends TransformEntity {
  static readonly START_DROP = notice('start-drop');
  static readonly DROP_COMPLETE = notice('drop-complete');
  static readonly DISAPPEAR = notice('disappear');
  static readonly REBORN = notice('reborn');

  readonly attributeComponent = new AttributeComponent();
  readonly currentAttribute = new CurrentAttributeComponent();
  readonly skillComponent = new SkillComponent();
  readonly soundComponent = new SoundComponent();
  readonly campElementComponent = new CampElementComponent();
  readonly buffComponent = new BuffComponent();
  readonly statusComponent = new RoleStatusComponent();
  /**
   * Not set by the constructor: whoever makes the box must assign it before it is read.
   */
  config!: ItemConfig;
  /** No ghost mini has taken its place. */
  isNobody = true;

  constructor(readonly battleData: BattleData) {
    super();
    // The last two come from battleData and are not made here, so what is done to them concerns
    // the battle and not just this box.
    for (const component of [
      this.attributeComponent,
      this.currentAttribute,
      this.skillComponent,
      this.soundComponent,
      this.campElementComponent,
      this.buffComponent,
      this.statusComponent,
      battleData.damageComponent,
      battleData.fxComponent,
    ])
      this.AddComponent(component);
  }

  override frameUpdate(delta: number): void {
    super.frameUpdate(delta);
    this.buffComponent.frameUpdate(delta);
  }

  /**
   * Changes no state of the box, so a second call raises the notice again.
   */
  StartDrop(): void {
    this.changeProperty(BoxEntity.START_DROP);
  }

  DropComplete(): void {
    this.changeProperty(BoxEntity.DROP_COMPLETE);
  }

  Reborn(): void {
    this.changeProperty(BoxEntity.REBORN);
  }

  Disppear(): void {}
}
