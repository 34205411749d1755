import { GetRandomInList, GetRandomInt } from '../../../../app/utils/random';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import { AIEntityWorkingData } from '../working-data';
import { RoomComponent } from './room-component';

export class GhostMiniWorkingData extends AIEntityWorkingData {
  /** Seconds until it dares to split, and to cloak. */
  DelayTime_3: number;
  DelayTime_4: number;
  /** Seconds until it says something. */
  chatTime = 0;
  /** Its hiding place: the spot of a piece of furniture that is gone, and the room of that; -1 before the first one. */
  currentObj: BoxEntity | null = null;
  currentRoom = -1;
  /** Seconds until it thinks about another place. */
  migrateCD: number;
  readonly migrateCD_Config: number;
  /** What it decided when it last thought about that. */
  isMigrate = false;

  constructor(player: BattleEntity) {
    super(player);
    const { DelayTime_3, DelayTime_4, migrateCD } = player.aIConfig!;
    this.DelayTime_3 = DelayTime_3;
    this.DelayTime_4 = DelayTime_4;
    this.migrateCD_Config = GetRandomInList(migrateCD) ?? Number.POSITIVE_INFINITY;
    this.migrateCD = this.migrateCD_Config;
    this.resetChatTime();
  }

  /** A cast that no leaf attends any more ends, too, so that the next one can begin. */
  override updateTime(delta: number): void {
    super.updateTime(delta);
    this.chatTime -= delta;
    if (!this.isAttacking || this.attackingTime > -delta) return;
    this.isAttacking = false;
    this.currentSkill = '';
  }

  resetChatTime(): void {
    this.chatTime = GetRandomInt(5, 20);
  }

  isChangeRoom(): boolean {
    return this.currentRoom < 0 || GetRandomInt(0, 100) < this.player.aIConfig!.homeRate;
  }

  GetObj_InDifferentRoom(): BoxEntity | null {
    return this.takeSpot((room) => room !== this.currentRoom);
  }

  GetObj_InSameRoom(): BoxEntity | null {
    return this.takeSpot((room) => room === this.currentRoom);
  }

  /** Leaves the old spot only when there is a new one. */
  private takeSpot(fits: (room: number) => boolean): BoxEntity | null {
    const roomOf = (box: BoxEntity) => box.GetComponent(RoomComponent)!.index;
    const free = this.battleData.entityComponent.boxes.filter(
      (box) => box.currentAttribute.IsDead && box.isNobody && fits(roomOf(box)),
    );
    const spot = GetRandomInList(free);
    if (!spot) return null;
    spot.isNobody = false;
    if (this.currentObj) this.currentObj.isNobody = true;
    this.currentObj = spot;
    this.currentRoom = roomOf(spot);
    return spot;
  }
}
