import { feature, itemIcons } from '../../services/feature';
import { NewbieEquipMediator } from './newbie-equip-mediator';

/** A box of equipment a day, seven times. */
export class NewbieEquipSystem extends feature({
  files: ['res/atlas/NewbieEquip.atlas', itemIcons],
  createMediator: () => new NewbieEquipMediator(),
  ad: 'NewbieEquipSystem.doStart',
}) {}
