import { feature, itemIcons } from '../../services/feature';
import { EquipSuitMediator } from './equip-suit-mediator';

/** The collection of suits for the career of the hero that the player looks at. */
export class EquipSuitSystem extends feature({
  files: ['res/atlas/EquipSuit.atlas', itemIcons],
  createMediator: () => new EquipSuitMediator(),
}) {}
