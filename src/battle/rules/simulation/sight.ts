import { isBossInPicture, isInPicture } from '../entity/picture';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { frameTime } from '../match/battle-loop';
import { DamageComponent } from '../match/damage-component';

/** Seconds after a blow in which nobody misses the next one. */
const patience = 3;
/** Part of his hit points above which a boss has felt nothing. */
const unhurt = 0.95;

/** What the player sees of his own fight, in blows and seconds. */
export interface Watched {
  dealt: number;
  taken: number;
  /** Those of them whose other side wasn't in the picture. */
  dealtUnseen: number;
  takenUnseen: number;
  alive: number;
  /** Time without a blow in which nobody, no box and no prop was in the picture either. */
  dull: number;
  /** Time since his first blow on a boss in each of his lives, and the part of it in which he didn't see him. */
  fought: number;
  bossUnseen: number;
  /** Time until the boss has felt that somebody is there, and 1 if the player lies dead at the end. */
  bossSpared: number;
  isDown: number;
}

/** Watches an arena, or a fight against a boss, through the player's eyes. */
export class Sight {
  readonly watched: Watched = {
    ...{ dealt: 0, taken: 0, dealtUnseen: 0, takenUnseen: 0 },
    ...{ alive: 0, dull: 0, fought: 0, bossUnseen: 0, bossSpared: 0, isDown: 0 },
  };
  private sinceBlow = 0;
  private isAtBoss = false;

  constructor(private readonly battleData: BattleData) {
    battleData.damageComponent.regist(DamageComponent.SHOW_DAMAGE, this, this.addBlow);
  }

  private addBlow([value, , target]: readonly [number, number, Target]): void {
    const { playerInfo, damageComponent, entityComponent } = this.battleData;
    const source = damageComponent.current!.source as BattleEntity;
    if (value >= 0 || source === target || !entityComponent.players.includes(source)) return;
    const { watched } = this;
    if (source === playerInfo) {
      watched.dealt += 1;
      this.isAtBoss ||= this.battleData.IsBoss(target);
      if (!this.sees(target)) watched.dealtUnseen += 1;
    } else if (target === playerInfo) {
      watched.taken += 1;
      if (!this.sees(source)) watched.takenUnseen += 1;
    } else return;
    this.sinceBlow = 0;
  }

  private sees({ moveComponent }: Target): boolean {
    return isInPicture(moveComponent.pos, this.battleData.playerInfo.moveComponent.pos);
  }

  /** Once a frame. */
  look(): void {
    const { watched, battleData } = this;
    const { playerInfo, bossInfo } = battleData;
    if (bossInfo && bossInfo.currentAttribute.hp > bossInfo.attributeComponent.maxHpValue * unhurt)
      watched.bossSpared += frameTime;
    watched.isDown = Number(playerInfo.currentAttribute.IsDead);
    if (watched.isDown) {
      this.isAtBoss = false;
      return;
    }
    watched.alive += frameTime;
    if (this.isAtBoss) this.lookAtBoss();
    this.sinceBlow += frameTime;
    if (this.sinceBlow > patience && !this.isAnythingThere()) watched.dull += frameTime;
  }

  private lookAtBoss(): void {
    const { bossInfo, playerInfo } = this.battleData;
    if (bossInfo!.currentAttribute.IsDead) return;
    this.watched.fought += frameTime;
    if (!isBossInPicture(bossInfo!.moveComponent.pos, playerInfo.moveComponent.pos))
      this.watched.bossUnseen += frameTime;
  }

  private isAnythingThere(): boolean {
    const { playerInfo, entityComponent } = this.battleData;
    const { players, boxes, props } = entityComponent;
    const isThere = (other: Target) =>
      other !== playerInfo && other.currentAttribute.IsAlive && this.sees(other);
    const { pos } = playerInfo.moveComponent;
    return (
      players.some(isThere) ||
      boxes.some(isThere) ||
      props.some(({ Timer, place }) => Timer === 0 && isInPicture(place, pos))
    );
  }
}
