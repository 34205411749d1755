import { LogicData } from '../../../app/logic-data';

export class FxComponent extends LogicData {
  frameUpdate(_delta: number): void {}
  reset(): void {}
}
