import { BattleEntityComponent } from '../entity/registry/battle-entity-component';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { frameTime } from '../match/battle-loop';
import { DamageComponent } from '../match/damage-component';
import { fearOf, heardThroughWalls } from '../match/ghost/dread';

/** How loud steps must be to be heard through the music. */
const audible = 0.15;
/** How near somebody is seen who gives himself away, and how far on his way the king scents the others. */
const sight = 13;
const scent = 20;

/**
 * Watches a hunt through the player's eyes and ears: how long does it leave him alone? He is not while he hears the king
 * or somebody who is caught, has to fear, strikes or is struck, or scents that a ghost is near.
 */
export class Suspense {
  /** Seconds. */
  longest = 0;
  private calm = 0;
  private readonly kingWas = { x: 0, z: 0 };

  constructor(private readonly battleData: BattleData) {
    const stir = () => {
      this.calm = 0;
    };
    battleData.entityComponent.regist(BattleEntityComponent.KILL, this, stir);
    battleData.damageComponent.regist(DamageComponent.SHOW_DAMAGE, this, ([value, , target]) => {
      const { source } = battleData.damageComponent.current!;
      const isBlow = value < 0 && source !== target;
      if (isBlow && (source === battleData.playerInfo || target === battleData.playerInfo)) stir();
    });
  }

  /** Once a frame of the hunt. */
  look(): void {
    const { playerInfo, battlePrepareData } = this.battleData;
    const isStirred = battlePrepareData.isGhostMini ? this.isAfraid(playerInfo) : this.isOnTrack(playerInfo);
    this.calm = isStirred || playerInfo.currentAttribute.IsDead ? 0 : this.calm + frameTime;
    this.longest = Math.max(this.longest, this.calm);
  }

  private isAfraid(mini: BattleEntity): boolean {
    return (
      fearOf(mini) > 0 ||
      mini.tipComponent.isTip ||
      (this.isKingWalking() && heardThroughWalls(mini) >= audible)
    );
  }

  private isKingWalking(): boolean {
    const { x, z } = this.battleData.bossInfo!.moveComponent.pos;
    const isWalking = x !== this.kingWas.x || z !== this.kingWas.z;
    Object.assign(this.kingWas, { x, z });
    return isWalking;
  }

  private isOnTrack(king: BattleEntity): boolean {
    const { entityComponent } = this.battleData;
    return entityComponent.players.some((ghost) => {
      if (!ghost.CanLookGhostMini()) return false;
      if (ghost.tipComponent.isTip) return true;
      const distance = ghost.moveComponent.pos.distanceTo(king.moveComponent.pos);
      const isSeen = distance < sight && ghost.PriorityGhostMini();
      return isSeen || (distance < scent && entityComponent.GetNavDistance(king, ghost) <= scent);
    });
  }
}
