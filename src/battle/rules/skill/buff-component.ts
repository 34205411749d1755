import { LogicData } from '../../../app/logic-data';

/** The timed states of a fighter, box or projectile. */
export class BuffComponent extends LogicData {
  frameUpdate(_delta: number): void {}
  RemoveAllBuff(): void {}
}
