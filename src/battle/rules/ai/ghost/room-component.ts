import { LogicData } from '../../../../app/logic-data';

/** In which room of the haunted house a piece of furniture stands. */
export class RoomComponent extends LogicData {
  constructor(public index: number) {
    super();
  }
}
