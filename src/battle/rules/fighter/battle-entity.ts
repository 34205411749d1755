/*
 * Holds a fighter together: components keep its state, actions and orders change it, and
 * frameUpdate() drives them in a fixed order. A cast enters orderQueue through Cast(), hits and
 * other timed actions go to actionQueue, and skills that must wait sit in cacheOrders. The
 * behaviour tree runs last in a frame, so a cast that it decides on starts in the next one. die()
 * and revive() change status and hit points and tell the listeners. Some components belong to the
 * battle and are shared, so a change there reaches the other fighters too.
 */
import { ConfigData } from '../../../data/config/config-data';
import type { AIConfig, RoleConfig } from '../../../data/config/fighters';
import type { ItemInfo } from '../../../data/records/item-info';
import { AttributeUtils } from '../../../data/stats/attribute-utils';
import { AttributeComponent } from '../../../data/stats/attributes';
import { SkillComponent } from '../../../data/stats/skill-component';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { InterruptSequenceQueue } from '../entity/actions/interrupt-queues';
import { CameraComponent } from '../entity/components/camera-component';
import { CampElementComponent } from '../entity/components/camp-component';
import { ChatComponent } from '../entity/components/chat-component';
import { ColorComponent } from '../entity/components/color-component';
import { CopyComponent } from '../entity/components/copy-component';
import { EquipComponent } from '../entity/components/equip-component';
import { HateComponent } from '../entity/components/hate-component';
import { HeroModelComponent } from '../entity/components/hero-model-component';
import { LookComponent } from '../entity/components/look-component';
import { RoleStatusComponent } from '../entity/components/role-status-component';
import { SoundComponent } from '../entity/components/sound-component';
import { TipComponent } from '../entity/components/tip-component';
import { WeaponComponent } from '../entity/components/weapon-component';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import { CurrentAttributeComponent } from '../entity/current-attributes';
import { DamageStatisticSelementComponent } from '../entity/damage-statistics';
import { RoleType } from '../entity/kinds';
import { ShownEntity } from '../entity/shown-entity';
import { AIMoveAction } from '../entity/walking/ai-move-action';
import { RoleMotionAction } from '../entity/walking/role-motion-action';
import { RoleMoveAction } from '../entity/walking/role-move-action';
import { RoleRotateAction } from '../entity/walking/role-rotate-action';
import type { BattleData } from '../match/battle-data';
import { BuffComponent } from '../skill/buff-component';
import { CastOrder, PreCastOrder, SpasticityOrder } from '../skill/cast-orders';
import type { PhaseOrder, SkillOrder } from '../skill/skill-order';
import { PropComponent } from './prop-component';

/** The tree by which a computer player decides, and what it remembers. */
interface BehaviorTree<Data> {
  /**
   * The answer picks the branch for this frame: true leads to Update, false to Transition.
   */
  Evaluate(data: Data): boolean;
  Update(data: Data): unknown;
  Transition(data: Data): void;
}

/** A fighter: a hero, a boss, a ghost, or somebody's double. */
export class BattleEntity extends ShownEntity {
  override readonly kind = 'fighter';
  /** Somebody's double. */
  isBunShin = false;
  /** Casts, phase after phase. */
  readonly orderQueue = new InterruptSequenceQueue();
  /** Skills to cast as soon as the current one is over. */
  readonly cacheOrders: SkillInfo[] = [];
  /**
   * Built once and queued again for each cast; slot and skill are handed over at that moment.
   */
  private readonly orders: readonly PhaseOrder[];
  /** What is left to whoever kills it, and what only the player takes home. */
  readonly drops: ItemInfo[] = [];
  readonly extraDrops: ItemInfo[] = [];
  readonly roleConfig: RoleConfig;
  /**
   * While this is true frameUpdate() returns at once: cooldowns, buffs, queued actions and the
   * tree all stand still.
   */
  isPause = false;
  /**
   * The tree runs only when workingData is set as well. With either of them null the fighter just
   * does what is queued.
   */
  behaviorTree: BehaviorTree<unknown> | null = null;
  workingData: { updateTime(delta: number): void } | null = null;

  /**
   * These initialisers run in the order written, before the constructor's body. A component that
   * is handed the fighter itself gets one without roleConfig, chatComponent and actions, and must
   * not rely on them while it is being built.
   */
  readonly modelComponent = this.AddComponent(new HeroModelComponent(this.moveComponent));
  readonly skillComponent = this.AddComponent(new SkillComponent());
  readonly attributeComponent = this.AddComponent(new AttributeComponent());
  readonly buffComponent = this.AddComponent(new BuffComponent());
  readonly currentAttribute = this.AddComponent(new CurrentAttributeComponent());
  readonly statusComponent = this.AddComponent(new RoleStatusComponent());
  readonly soundComponent = this.AddComponent(new SoundComponent());
  readonly propComponent = this.AddComponent(new PropComponent());
  readonly campElementComponent = this.AddComponent(new CampElementComponent());
  readonly damageStatisticSelementComponent = this.AddComponent(new DamageStatisticSelementComponent());
  readonly weaponComponent = this.AddComponent(new WeaponComponent(this));
  readonly lookCompnent = this.AddComponent(new LookComponent(this));
  readonly equipComponent = this.AddComponent(new EquipComponent());
  readonly hateComponent = this.AddComponent(new HateComponent(this));
  readonly colorComponent = this.AddComponent(new ColorComponent());
  readonly copyComponent = this.AddComponent(new CopyComponent());
  readonly tipComponent = this.AddComponent(new TipComponent());
  readonly cameraComponent = this.AddComponent(new CameraComponent(this));
  readonly chatComponent: ChatComponent | null;

  private readonly rotateAction: RoleRotateAction;
  /**
   * Chosen once, by whether there is an AI profile. Both are readonly, so a fighter does not pass
   * from player to computer later; twin() makes a new one for that.
   */
  private readonly moveAction: RoleMoveAction | AIMoveAction;
  private readonly motionAction: RoleMotionAction;

  constructor(
    roleId: number,
    readonly nick: string,
    camp: number,
    readonly battleData: BattleData,
    /** None for the player. */
    readonly aIConfig: AIConfig | null,
    readonly roleType: RoleType,
  ) {
    super();
    // An unknown role ends here with an error, before anything has been set up from it.
    const roleConfig = ConfigData.roleConfig.get(roleId);
    if (!roleConfig) throw new Error(`There is no role ${roleId}`);
    this.roleConfig = roleConfig;
    this.moveComponent.r = roleConfig.r;
    this.skillComponent.setRoleConfig(roleConfig);
    this.campElementComponent.Camp = camp;
    this.chatComponent = roleType === RoleType.GhostMini ? this.AddComponent(new ChatComponent()) : null;
    // The actions and orders below are handed this fighter, so the battle's components are
    // attached first.
    this.shareComponents();
    this.moveAction = aIConfig ? new AIMoveAction(battleData, this) : new RoleMoveAction(battleData, this);
    this.rotateAction = new RoleRotateAction(this);
    this.motionAction = new RoleMotionAction(this);
    // The order of this list is the order of the phases, since Cast() queues them as they stand
    // here.
    this.orders = [PreCastOrder, CastOrder, SpasticityOrder].map((Order) => new Order(battleData, this));
  }

  /** Somebody of the same role, name and side, whom a computer plays. */
  twin(): BattleEntity {
    const { roleConfig, nick, campElementComponent, battleData, aIConfig, roleType } = this;
    // The player has no profile, so his double takes the first one in the table. With null the
    // constructor would give the double the player's way of moving.
    const ai = aIConfig ?? ConfigData.aiConfigs.getByIndex(0)!;
    // isBunShin is still false in the result; ArenaMode leaves a double out of its ranking only
    // when it is set.
    return new BattleEntity(roleConfig.ID, nick, campElementComponent.Camp!, battleData, ai, roleType);
  }

  /**
   * All fighters of a battle get the same six objects here, whereas the components in the fields
   * above are each fighter's own.
   */
  private shareComponents(): void {
    const { battleData } = this;
    this.AddComponent(battleData.bulletComponent);
    this.AddComponent(battleData.damageComponent);
    this.AddComponent(battleData.entityComponent);
    this.AddComponent(battleData.campComponent);
    this.AddComponent(battleData.warnComponent);
    this.AddComponent(battleData.fxComponent);
  }

  get BattleData(): BattleData {
    return this.battleData;
  }

  IsSameRoleType(roleType: RoleType): boolean {
    return roleType === this.roleType;
  }

  IsNotRoleType(roleType: RoleType): boolean {
    return roleType !== this.roleType;
  }

  /**
   * Compares identity: a twin() has the same role and still counts as somebody else.
   */
  IsSameRole(entity: object): boolean {
    return entity === this;
  }

  IsNotSameRole(entity: object): boolean {
    return entity !== this;
  }

  // ---- casts

  /** Queues the three phases, one after another, from the next frame on. They replace a cast that still runs. */
  Cast(slot: WeaponSlot, skill: SkillInfo): void {
    for (const order of this.orders) order.queue(slot, skill);
  }

  AddOrder(order: SkillOrder): void {
    this.orderQueue.addAction(order);
  }

  RemoveOrder(order: SkillOrder): void {
    this.orderQueue.RemoveAction(order);
  }

  AddToCacheOrder(skill: SkillInfo): void {
    this.cacheOrders.push(skill);
  }

  /**
   * Only looks: the oldest skill stays at the head until RemoveCacheOrder() takes it out, so
   * asking twice gives the same one.
   */
  GetCacheOrder(): SkillInfo | null {
    return this.cacheOrders[0] ?? null;
  }

  /**
   * Takes out the first match by identity and leaves later duplicates: removing a from [a, b, a]
   * leaves [b, a]. A skill that is not there changes nothing.
   */
  RemoveCacheOrder(skill: SkillInfo): void {
    const index = this.cacheOrders.indexOf(skill);
    if (index >= 0) this.cacheOrders.splice(index, 1);
  }

  // ---- time

  /** The dead have their frames, too: their tree may wait for a revival. */
  override frameUpdate(delta: number): void {
    if (this.isPause || this.statusComponent.prepareState) return;
    // Walking, buffs and cooldowns are brought up to date before the queues run, so an action or a
    // phase of a cast meets this frame's state and not the last one's.
    this.rotateAction.frameUpdate();
    this.moveAction.frameUpdate(delta);
    this.motionAction.frameUpdate();
    this.buffComponent.frameUpdate(delta);
    this.weaponComponent.frameUpdate(delta);
    this.actionQueue.frameUpdate(delta);
    this.orderQueue.frameUpdate(delta);
    const { behaviorTree, workingData } = this;
    if (!behaviorTree || !workingData) return;
    // The tree's clock moves on first, so that Evaluate and the branch it picks go by the same
    // time.
    workingData.updateTime(delta);
    if (behaviorTree.Evaluate(workingData)) behaviorTree.Update(workingData);
    else behaviorTree.Transition(workingData);
  }

  /** Cancels all that it does. */
  override CleanAction(): void {
    // Only a computer player has these two reset; the player's stay as they are.
    if (this.aIConfig) {
      this.statusComponent.spasticity = 0;
      this.statusComponent.attackMotion = 'None';
    }
    // Interrupting is not emptying: a hit that holds somebody runs on to its end, even through
    // death, and so takes its count back from isHited.
    this.actionQueue.interrupt();
    this.orderQueue.clean();
    // Emptied in place, so whoever holds this array sees it empty too.
    this.cacheOrders.length = 0;
  }

  // ---- death and revival

  /** Its hit points are already gone. */
  override die(): void {
    // Work is cancelled before the death is made known, so listeners told in setDeadData() find
    // nothing left in the queue of casts. They run before the buffs are gone and before the motion
    // is 'Die'.
    this.CleanAction();
    this.setDeadData();
    this.CleanBuff();
    this.motionComponent.motion = 'Die';
    this.motionComponent.commit();
  }

  /**
   * Each component has its own commit, so listeners hear of the state first, then of the sound,
   * then of the count. DeadCount goes up by 1 with each death, and revive() does not take it back.
   */
  setDeadData(): void {
    this.statusComponent.isDead = true;
    this.statusComponent.commit();
    this.soundComponent.soundId = 'death';
    this.soundComponent.commit();
    this.currentAttribute.DeadCount += 1;
    this.currentAttribute.commit();
  }

  CleanBuff(): void {
    this.buffComponent.RemoveAllBuff();
  }

  /** Gives somebody who is dead all hit points again. */
  revive(battleData: BattleData): void {
    // Current hit points decide here, not isDead. Without this check somebody alive with 10 of 100
    // would be filled up, and listeners would hear of a revival that was none.
    if (this.currentAttribute.IsAlive) return;
    // Hit points come back before isDead is cleared, so whoever listens for the new state already
    // finds IsAlive true. The motion is left to motionAction, which turns 'Die' into 'Stand' in
    // the next frame.
    this.currentAttribute.hp = this.attributeComponent.maxHpValue;
    this.currentAttribute.commit();
    this.statusComponent.isDead = false;
    this.statusComponent.commit();
    AttributeUtils.RefreshSingleAttribute(this);
    battleData.mapInfo.rebirthChange();
    battleData.mapInfo.commit();
  }

  // ---- hide-and-seek

  /** A mini that the ghost king can see. */
  CanLookGhostMini(): boolean {
    // All three must hold. That does not yet mean being noticed: a mini that is still and
    // disguised passes here and fails PriorityGhostMini().
    return (
      this.roleType === RoleType.GhostMini && this.colorComponent.noChoaking && this.currentAttribute.IsAlive
    );
  }

  /** One that gives itself away. */
  PriorityGhostMini(): boolean {
    // One sign is enough, but it counts only for a mini that can be seen: isMove at 1 gives true
    // here, and with Cloaking set the result is false all the same.
    const isNoticeable =
      this.statusComponent.isMove === 1 || this.modelComponent.isRoleModel || this.tipComponent.isTip;
    return isNoticeable && this.CanLookGhostMini();
  }
}
