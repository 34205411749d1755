import type { BattleEntity } from '../../fighter/battle-entity';
import { AIEntityWorkingData } from '../working-data';

export class GhostKingWorkingData extends AIEntityWorkingData {
  /** The room that he searches next. */
  currentRoom = 0;
  /** He is stuck, and strikes at whatever holds him. */
  forceAttack = false;
  /** How far he sees minis that give themselves away, and how far he senses the others. */
  readonly findRange: number;
  readonly getTipDestance: number;

  constructor(player: BattleEntity) {
    super(player);
    this.findRange = player.aIConfig!.KingKen;
    this.getTipDestance = player.aIConfig!.TipRange;
  }

  setNextRoom(): void {
    this.currentRoom = (this.currentRoom + 1) % this.battleData.entityComponent.getRoomCount();
  }
}
