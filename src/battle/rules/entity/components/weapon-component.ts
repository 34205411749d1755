import { LogicData } from '../../../../app/logic-data';
import type { BattleEntity } from '../../fighter/battle-entity';
import { SlotType, WeaponSlot } from './weapon-slot';

/** The five slots from which a fighter casts: a player's buttons. */
export class WeaponComponent extends LogicData {
  readonly slot: readonly WeaponSlot[];
  /** The skill whose cast began last and goes on. */
  CurrentSkillId: string | null = null;

  constructor(readonly player: BattleEntity) {
    super();
    this.slot = Array.from({ length: SlotType.Max }, (_, index) => new WeaponSlot(player, index));
  }

  frameUpdate(delta: number): void {
    for (let i = 0; i < this.slot.length; i++) this.slot[i]!.frameUpdate(delta);
  }

  /** Puts each skill into the slot that its row names. */
  initSkillSlot(): void {
    const { skillComponent } = this.player;
    for (const slot of this.slot) slot.orignSkill = skillComponent.getSkillByIndex(slot.index + 1);
  }

  /** The slot that offers a skill of this family now. */
  getSlotByOrignSkillSkillId(id: string): WeaponSlot | null {
    return this.slot.find((slot) => slot.skillInfo?.skillConfig.Original === id) ?? null;
  }
}
