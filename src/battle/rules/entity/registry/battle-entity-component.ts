import { LogicData } from '../../../../app/logic-data';
import type { BattleData } from '../../match/battle-data';
import type { SafeAreaEntity } from '../../match/safe-area-entity';
import type { BattleEntity } from '../battle-entity';
import type { TransformEntity } from '../transform-entity';

export class BattleEntityComponent extends LogicData {
  readonly players: BattleEntity[] = [];
  safeAreaEntity: SafeAreaEntity | undefined;
  cameraEntity: TransformEntity | undefined;

  constructor(readonly battleData: BattleData) {
    super();
  }

  reset(): void {}

  getAliveGhostMiniCount(): number {
    return 0;
  }
}
