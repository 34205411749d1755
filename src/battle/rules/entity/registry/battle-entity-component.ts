import { AppLog } from '../../../../app/app-log';
import { notice } from '../../../../app/notice';
import type { ItemInfo } from '../../../../data/records/item-info';
import type { Point, ReadonlyVector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BoxEntity } from '../../fighter/box-entity';
import type { SafeAreaEntity } from '../../match/arena/safe-area-entity';
import type { BattleData } from '../../match/battle-data';
import type { PropSpawn } from '../../match/loot/prop-spawn';
import { BattleType, RoleType } from '../kinds';
import type { TransformEntity } from '../transform-entity';
import { EntityQueries } from './entity-queries';
import { electMVP } from './mvp';

/** Everyone who takes part in a battle. Runs their frames, and tells views who comes, dies and drops something. */
export class BattleEntityComponent extends EntityQueries {
  static readonly ADD_PLAYER = notice<[player: BattleEntity]>('add-player');
  /** Its signs on the screen go; the fighter stays in the lists. */
  static readonly REMOVE_PLAYER = notice<[player: BattleEntity]>('remove-player');
  static readonly ADD_BOX = notice<[box: BoxEntity]>('add-box');
  static readonly REMOVE_BOX = notice<[box: BoxEntity]>('remove-box');
  static readonly ADD_ITEM = notice<[receiver: TransformEntity, item: ItemInfo, pos: Point]>('add-item');
  static readonly MVP_CHANGE = notice('mvp-change');
  static readonly ROLE_DIE = notice('role-die');
  static readonly KILL = notice<[killer: TransformEntity, killed: BattleEntity]>('kill');

  /** Where an arena offers things to pick up. */
  readonly props: PropSpawn[] = [];
  safeAreaEntity: SafeAreaEntity | null = null;
  /** The camera of hide-and-seek, which people don't run into. */
  cameraEntity: TransformEntity | undefined;
  /** The tutorial has stopped everyone. */
  isPause = false;
  /** Whose distances the next frame measures. */
  private startIndex = 0;
  private tipPlayers: BattleEntity[] = [];
  private _isPlayerInTips = false;
  private rooms: TransformEntity[] = [];
  private _MVP: BattleEntity | null = null;

  constructor(readonly battleData: BattleData) {
    super();
  }

  get MVP(): BattleEntity | null {
    return this._MVP;
  }

  set MVP(player: BattleEntity | null) {
    if (player !== this._MVP) this.changeProperty(BattleEntityComponent.MVP_CHANGE);
    this._MVP = player;
  }

  IsMVP(player: BattleEntity): boolean {
    return player === this._MVP;
  }

  // ---- who comes and goes

  AddPlayer(player: BattleEntity): void {
    this.players.push(player);
    this.changeProperty(BattleEntityComponent.ADD_PLAYER, player);
  }

  RemovePlayer(player: BattleEntity): void {
    this.changeProperty(BattleEntityComponent.REMOVE_PLAYER, player);
  }

  AddBox(box: BoxEntity): void {
    this.boxes.push(box);
    this.changeProperty(BattleEntityComponent.ADD_BOX, box);
  }

  RemoveBox(box: BoxEntity): void {
    this.changeProperty(BattleEntityComponent.REMOVE_BOX, box);
  }

  AddItem(receiver: TransformEntity, item: ItemInfo, pos: Point): void {
    this.changeProperty(BattleEntityComponent.ADD_ITEM, receiver, item, pos);
  }

  /** Somebody has died: the best fighter may be another one now. */
  RoleDie(): void {
    this.MVP = electMVP(this.players, (player) => !this.battleData.IsNotBoss(player));
    this.changeProperty(BattleEntityComponent.ROLE_DIE);
    this.commit();
  }

  killRole(killer: TransformEntity, killed: BattleEntity): void {
    this.changeProperty(BattleEntityComponent.KILL, killer, killed);
    this.commit();
  }

  /** Nothing of the last battle stays for the next one on the same record. */
  reset(): void {
    this.players.length = 0;
    this.props.length = 0;
    this.boxes.length = 0;
    this.distances.clear();
    this.startIndex = 0;
    this.tipPlayers = [];
    this._isPlayerInTips = false;
    this.rooms = [];
    this.MVP = null;
    this.isPause = false;
  }

  // ---- time

  frameUpdate(delta: number): void {
    const { players, boxes, battleData } = this;
    if (delta > 0) this.measureDistances();
    for (let i = 0; i < players.length; i++) players[i]!.frameUpdate(delta);
    for (let i = 0; i < boxes.length; i++) boxes[i]!.frameUpdate(delta);
    if (battleData.IsThisBattleType(BattleType.PvP)) this.safeAreaEntity?.frameUpdate(delta);
    if (battleData.IsThisBattleType(BattleType.Ghost)) this.cameraEntity?.frameUpdate(delta);
  }

  secondUpdate(delta: number): void {
    this.safeAreaEntity?.secondUpdate(delta);
  }

  /** One fighter in each frame. */
  private measureDistances(): void {
    const owner = this.players[this.startIndex];
    if (owner) this.distances.measure(owner, this.players, this.boxes);
    this.startIndex = this.players.length ? (this.startIndex + 1) % this.players.length : 0;
  }

  pauseEntity(): void {
    this.setPause(true);
  }

  startEntity(): void {
    this.setPause(false);
  }

  private setPause(isPause: boolean): void {
    for (const player of this.players) player.isPause = isPause;
    this.isPause = isPause;
  }

  // ---- the arena's circle

  isInSafeArea(pos: ReadonlyVector3): boolean {
    if (this.battleData.IsNotBattleType(BattleType.PvP) || !this.safeAreaEntity) return true;
    return pos.lengthSq() <= this.safeAreaEntity.radius ** 2;
  }

  cleanSafeAreaHitInfo(entity: BattleEntity): void {
    this.safeAreaEntity?.cleanHitInfo(entity);
  }

  // ---- hide-and-seek

  /** Whether the player is among those whom tips give away. */
  get isPlayerInTips(): boolean {
    return this._isPlayerInTips;
  }

  addTipPlayer(player: BattleEntity): void {
    if (!player.aIConfig) this._isPlayerInTips = true;
    this.tipPlayers.push(player);
  }

  getTipPlayers(): BattleEntity[] {
    return [...this.tipPlayers];
  }

  addGhostMiniTip(): void {
    for (const player of this.players)
      if (player.currentAttribute.IsAlive && player.IsSameRoleType(RoleType.GhostMini))
        player.tipComponent.addTip();
  }

  addRoom(room: TransformEntity): void {
    this.rooms.push(room);
  }

  /** What the ghost king searches instead, in that order. */
  setRooms(rooms: TransformEntity[]): void {
    this.rooms = rooms;
  }

  getRoomCount(): number {
    return this.rooms.length;
  }

  getRoom(index: number): TransformEntity | null {
    const room = this.rooms[index];
    if (!room) AppLog.error('错误的房间号');
    return room ?? null;
  }
}
