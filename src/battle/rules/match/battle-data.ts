import type { Scene } from 'three';
import { ParallelQueue, SequenceQueue } from '../../../app/actions';
import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { engine } from '../../../engine';
import { RandomSource } from '../../../engine/core/random';
import type { SceneCamera } from '../../../engine/scene';
import { BehaviorTreeFactory } from '../ai/behavior-tree-factory';
import { CampComponent } from '../entity/components/camp-component';
import type { ChatComponent } from '../entity/components/chat-component';
import { DamageStatisticComponent } from '../entity/damage-statistics';
import { GameState } from '../entity/game-state';
import { BattleType } from '../entity/kinds';
import { BattleEntityComponent } from '../entity/registry/battle-entity-component';
import type { BattleEntity } from '../fighter/battle-entity';
import { BulletComponent } from '../skill/bullet-component';
import { FxComponent } from '../skill/fx-component';
import { WarnComponent } from '../skill/warn-component';
import type { BattleMode } from './battle-mode';
import type { BattlePrepareData } from './battle-prepare-data';
import type { DamageComponent } from './damage-component';
import type { FlowData } from './flow-data';
import type { GhostData } from './ghost/ghost-data';
import { GhostTipData } from './ghost/ghost-tip-data';
import type { MapInfo } from './map-info';
import { MessageComponent } from './message-component';
import { type Outside, Silence } from './outside';
import { SkillCounter } from './skill-counter';

/**
 * One battle, whatever its kind. All that takes part in it reaches the rest through this record. From what was chosen
 * before it and from its own source of chance follows everything that happens.
 */
export class BattleData extends LogicData {
  static readonly STATE_CHANGE = notice('state-change');
  /** Comes once, often long before the results: what the battle brought can be kept. */
  static readonly DECIDED = notice('decided');
  /** Offers to come back after a death; the killer's name, or null after one in the poison. */
  static readonly SHOW_REVIVE = notice<[nick: string | null]>('show-revive');
  static readonly SHOW_BOSS_REVIVE = notice('show-boss-revive');
  static readonly SHOW_GHOST_MINI_REVIVE = notice('show-ghost-mini-revive');
  static readonly SHOW_GHOST_KING_ADD_TIME = notice('show-ghost-king-add-time');
  static readonly SHOW_KILL_BOSS_TIP = notice<[nick: string]>('show-kill-boss-tip');
  /** Nothing that happens after it counts. */
  static readonly BOSS_FALLS = notice('boss-falls');
  static readonly BOX_REVIVE_CD = notice<[seconds: string]>('box-revive-cd');
  static readonly INIT_FINISH = notice('init-finish');
  static readonly SHOW_CHAT = notice('show-chat');

  battlePrepareData!: BattlePrepareData;
  /** Battles that had been finished when this one began: 0 is the tutorial's, 1 the first one after it. */
  isFirstBattle = 0;
  /** Place of this battle in its series, from 1. */
  currentBattleCount = 0;
  private _state = GameState.None;
  private time = 0;
  /** Frames of the logic so far. */
  frames = 0;
  flowData!: FlowData;
  mapInfo!: MapInfo;
  damageComponent!: DamageComponent;
  /** The rules of its kind. */
  mode!: BattleMode;
  private _playerInfo!: BattleEntity;
  /** The boss, or the ghost king, who may be the player. */
  bossInfo: BattleEntity | undefined;
  ghostData: GhostData | undefined;
  /** What views show the battle in. */
  scene: Scene | undefined;
  /** When the fight began, as `now` tells it. */
  startTime: number | undefined;
  /** The same moment by the clock on the wall, which runs on during videos. */
  startDate: Date | undefined;

  readonly entityComponent = new BattleEntityComponent(this);
  readonly bulletComponent = new BulletComponent();
  readonly warnComponent = new WarnComponent();
  readonly fxComponent = new FxComponent();
  readonly campComponent = new CampComponent();
  readonly messageComponent = new MessageComponent();
  readonly damageStatisticComponent = new DamageStatisticComponent();
  readonly GhostTipData = new GhostTipData();

  /** What must happen one after another, and what may happen side by side. Both run in every state. */
  readonly queue = new SequenceQueue();
  readonly parallelQueue = new ParallelQueue();

  /** Nothing can change any more how the battle ends, though its last scenes still play. */
  isDecided = false;
  /** Offers to go on that were opened. */
  reviveTimes = 0;
  /** Who is out of the arena, the latest first. */
  rankArray: BattleEntity[] = [];
  /** The player's place in the arena. */
  Ranking = 0;
  /** 1 when a video is owed after the battle. */
  advanceConsume = 0;
  /** The player's hits count double. */
  isDoubleDamage = false;

  /** The player's casts, hits and choices of each skill. */
  readonly skillUserCount = new SkillCounter();
  readonly skillHitCount = new SkillCounter();
  readonly skillSelectCount = new SkillCounter();

  constructor(
    readonly outside: Outside = new Silence(),
    readonly random = new RandomSource(engine.random.next() * 2 ** 32),
  ) {
    super();
  }

  /** Milliseconds of its own frames, which stand still during videos. Rules look at no other clock. */
  now(): number {
    return this.time;
  }

  /** Counts a frame of so many seconds. */
  passTime(delta: number): void {
    this.time += delta * 1000;
    this.frames += 1;
  }

  get state(): GameState {
    return this._state;
  }

  set state(state: GameState) {
    if (state !== this._state) this.changeProperty(BattleData.STATE_CHANGE);
    this._state = state;
    if (state >= GameState.GameOver) this.isDecided = true;
  }

  get playerInfo(): BattleEntity {
    return this._playerInfo;
  }

  set playerInfo(player: BattleEntity) {
    this._playerInfo = player;
    this.entityComponent.cameraEntity = this.outside.createCamera(player);
  }

  /** Gives somebody's double a will of its own. */
  leadDouble(clone: BattleEntity): void {
    BehaviorTreeFactory.InitBunshinBehaviorTree(clone);
  }

  get battleType(): BattleType {
    return this.battlePrepareData.battleType;
  }

  /** The camera that shows the battle. */
  get camera(): SceneCamera | null {
    return this.mapInfo.cameraData.camera;
  }

  IsThisBattleType(type: BattleType): boolean {
    return type === this.battleType;
  }

  IsNotBattleType(type: BattleType): boolean {
    return type !== this.battleType;
  }

  isThisState(state: GameState): boolean {
    return state === this._state;
  }

  isNotThisState(state: GameState): boolean {
    return state !== this._state;
  }

  IsBoss(entity: object): boolean {
    return entity === this.bossInfo;
  }

  IsNotBoss(entity: object): boolean {
    return entity !== this.bossInfo;
  }

  /** A fight against a boss is decided, though its state stays until everybody has seen him fall. */
  get hasBossFallen(): boolean {
    return this.IsThisBattleType(BattleType.Boss) && this.bossInfo?.currentAttribute.IsDead === true;
  }

  IsPlayer(entity: object): boolean {
    return entity === this._playerInfo;
  }

  IsNotPlayer(entity: object): boolean {
    return entity !== this._playerInfo;
  }

  ShowRevive(nick: string | null): void {
    this.changeProperty(BattleData.SHOW_REVIVE, nick);
  }

  ShowBossRevive(): void {
    this.changeProperty(BattleData.SHOW_BOSS_REVIVE);
  }

  showGhostMiniRevive(): void {
    this.changeProperty(BattleData.SHOW_GHOST_MINI_REVIVE);
  }

  showGhostKingAddTime(): void {
    this.changeProperty(BattleData.SHOW_GHOST_KING_ADD_TIME);
  }

  ShowKillBossTip(nick: string): void {
    this.changeProperty(BattleData.SHOW_KILL_BOSS_TIP, nick);
  }

  BossFalls(): void {
    this.isDecided = true;
    this.changeProperty(BattleData.BOSS_FALLS);
  }

  /** After the frame in which it was decided, when all that this frame changed is counted. */
  tellDecided(): void {
    this.changeProperty(BattleData.DECIDED);
    this.commit();
  }

  BoxCDChange(seconds: string): void {
    this.changeProperty(BattleData.BOX_REVIVE_CD, seconds);
  }

  InitFinish(): void {
    this.changeProperty(BattleData.INIT_FINISH);
    this.commit();
  }

  ShowChat(chat: ChatComponent, line: string): void {
    chat.addChat(line);
    this.changeProperty(BattleData.SHOW_CHAT);
    this.commit();
  }

  IsWin(): boolean {
    return this.Ranking === 1;
  }

  /** Gives everyone who is out a place behind those who still stand. */
  CalcRank(): void {
    const [first] = this.rankArray;
    const standing = this.mapInfo.enemyCount;
    const isCounted = first !== undefined && this.IsNotPlayer(first) && first.currentAttribute.IsAlive;
    const firstPlace = standing + (isCounted ? 0 : 1);
    this.rankArray.forEach((entity, i) => {
      entity.currentAttribute.Rank = firstPlace + i;
    });
  }

  /** Everything a further battle of a series must not find. */
  reset(): void {
    this.entityComponent.reset();
    this.bulletComponent.reset();
    this.messageComponent.reset();
    this.campComponent.reset();
    this.warnComponent.reset();
    this.fxComponent.reset();
    this.damageStatisticComponent.reset();
    this.state = GameState.None;
    this.isDecided = false;
    this.rankArray = [];
    this.Ranking = 0;
  }

  /** Without the choice before the fight, the player starts with all career skills. */
  isNotSelectSkill(isAdWipe: boolean): boolean {
    const isGift = this.isFirstBattle === 0 || isAdWipe || this.battlePrepareData.trialEquipSkin !== 0;
    return isGift && this.currentBattleCount === 1;
  }
}
