import { LogicData } from '../../../app/logic-data';

export class BulletComponent extends LogicData {
  frameUpdate(_delta: number): void {}
  reset(): void {}
}
