import { LogicData } from '../../../app/logic-data';
import type { RebirthBossConfig, RebirthChallengeConfig } from '../../../data/config/campaign';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import type { GhostMapConfig } from '../../../data/config/maps';
import { type BattleType, RoleType } from '../entity/kinds';

/** Seconds of hide-and-seek after which nobody senses a player who is the king himself. */
const never = 9999;

/** What was chosen before a battle. */
export class BattlePrepareData extends LogicData {
  battleType!: BattleType;
  /** Fighters, the player among them. */
  roleCount = 0;
  /** Career of the arena's computer players. */
  careerType = CareerType.All;
  /** Battles of a series, all on one record. */
  battleCount = 1;
  /** Level of difficulty, from 1; 0 when it wasn't chosen. */
  PVPLevel = 0;
  BossMapId = 0;
  GhostMapId = 0;
  /** The player's side in hide-and-seek. */
  roleType = RoleType.GhostMini;
  /** Seconds of hide-and-seek after which the ghost king can sense the player. */
  addTipListTime = 0;
  /** A weapon skin, and a hero, only for this battle; 0 is none. */
  trialEquipSkin = 0;
  trialHeroID = 0;
  /** The level of the campaign, or the boss of the secret realm, that is played. */
  RebirthConfig: RebirthChallengeConfig | undefined;
  RebirthBossConfig: RebirthBossConfig | undefined;

  get GhostMapConfig(): GhostMapConfig | undefined {
    return ConfigData.ghostMapConfigs.get(this.GhostMapId);
  }

  get isGhostMini(): boolean {
    return this.roleType === RoleType.GhostMini;
  }

  /** As many play hide-and-seek as its map asks for. The ghost king senses a mini after so many seconds. */
  prepareHunt(sensedAfter: number): void {
    this.roleCount = Math.max(2, this.GhostMapConfig!.PKRole);
    this.addTipListTime = this.isGhostMini ? sensedAfter : never;
  }
}
