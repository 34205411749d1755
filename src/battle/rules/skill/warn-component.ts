import { LogicData } from '../../../app/logic-data';

export class WarnComponent extends LogicData {
  frameUpdate(_delta: number): void {}
  reset(): void {}
}
