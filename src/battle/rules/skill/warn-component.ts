import { LogicData } from '../../../app/logic-data';
import type { MoveComponent } from '../entity/components/move-component';

export class WarnComponent extends LogicData {
  isInSkillRange(_move: MoveComponent, _margin = 0): boolean {
    return false;
  }

  frameUpdate(_delta: number): void {}
  reset(): void {}
}
