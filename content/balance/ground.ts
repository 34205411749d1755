import { BattleType } from '../../src/battle/rules/entity/kinds';
import { loadGround } from '../../src/battle/view/world/map/walkable-ground';

const scenes = {
  [BattleType.PvP]: 'Battle_1',
  [BattleType.Boss]: 'Battle_3',
  [BattleType.Ghost]: 'Battle_5',
};
let here: BattleType | null = null;

/** Lets people find their ways where battles of this kind are fought. */
export async function enter(type: BattleType): Promise<void> {
  if (here !== type) await loadGround(scenes[type]);
  here = type;
}
