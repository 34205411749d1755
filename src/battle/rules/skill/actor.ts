/*
 * Gives skills and buffs one shape for whatever can deal or take an effect: its battle is certain,
 * while the components are optional, so whoever handles an Actor has to check that the one he
 * needs is there.
 */
import type { AttributeComponent } from '../../../data/stats/attributes';
import type { CampElementComponent } from '../entity/components/camp-component';
import type { HeroModelComponent } from '../entity/components/hero-model-component';
import type { RoleStatusComponent } from '../entity/components/role-status-component';
import type { SoundComponent } from '../entity/components/sound-component';
import type { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from '../match/battle-data';
import type { BuffComponent } from './buff-component';

/** Whoever effects come from and reach: fighters, boxes, projectiles, the poison circle. Not all have everything. */
export interface Actor extends TransformEntity {
  readonly battleData: BattleData;
  /**
   * A bullet has its own, so that its attack stays as it was when it was fired.
   */
  readonly attributeComponent?: AttributeComponent;
  readonly buffComponent?: BuffComponent;
  readonly statusComponent?: RoleStatusComponent;
  readonly soundComponent?: SoundComponent;
  readonly modelComponent?: HeroModelComponent;
  readonly campElementComponent?: CampElementComponent;
}
