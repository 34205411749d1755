import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { DamageType } from '../../../data/config/skill-codes';
import { GameState } from '../entity/game-state';
import { isFighter } from '../entity/guards';
import { BattleType } from '../entity/kinds';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import type { DamageInfo } from '../skill/damage-info';
import type { BattleData } from './battle-data';
import { KillEnemy, NobodysKill } from './deaths';
import { OpenBox } from './loot/drops';

const shakeDistance = 0.1;
const vibration = 100;

/** The one place where somebody is hurt or healed. Everyone in a battle holds the same one. */
export class DamageComponent extends LogicData {
  static readonly SHOW_DAMAGE =
    notice<[damage: readonly [value: number, type: DamageType, target: Target]]>('show-damage');

  /** What is being applied, or was last: tells listeners which skill it was. */
  current: DamageInfo | null = null;
  private damageInfos: DamageInfo[] = [];
  /** Lists that were emptied, for further use. */
  private readonly spare: DamageInfo[][] = [];
  /** Somebody's death is being counted. */
  private isSettling = false;

  constructor(readonly battleData: BattleData) {
    super();
  }

  /** Keeps a change until `ShowDamage`. */
  AddDamage(damage: DamageInfo): void {
    const { battleData } = this;
    this.damageInfos.push(damage);
    if (battleData.IsPlayer(damage.source)) battleData.skillHitCount.add(damage.skill.skillConfig);
  }

  /** Applies what waits, during a fight. What a death causes waits until the death is counted. */
  ShowDamage(): void {
    const damages = this.damageInfos;
    if (damages.length === 0 || this.isSettling || this.isOver) return;
    this.damageInfos = this.spare.pop() ?? [];
    const count = merge(damages);
    for (let i = 0; i < count; i++) this.apply(damages[i]!);
    damages.length = 0;
    this.spare.push(damages);
  }

  /** Late shots and flames hurt nobody who cheers over a boss. */
  private get isOver(): boolean {
    return this.battleData.isNotThisState(GameState.Fight) || this.battleData.hasBossFallen;
  }

  private apply(damage: DamageInfo): void {
    const { battleData } = this;
    const { source, damageType } = damage;
    const target = damage.target as Target;
    const { currentAttribute, attributeComponent } = target;
    if (currentAttribute.IsDead || this.isOver) return;
    this.current = damage;
    if (battleData.isDoubleDamage && battleData.IsPlayer(source)) damage.value *= 2;
    const { value } = damage;
    currentAttribute.hp = Math.max(0, Math.min(currentAttribute.hp + value, attributeComponent.maxHpValue));
    currentAttribute.commit();
    this.addBossDamage(damage);
    if (isFighter(target) && (Math.abs(value) >= 1 || damageType === DamageType.Dodge)) {
      this.changeProperty(DamageComponent.SHOW_DAMAGE, [value, damageType, target]);
      this.commit();
    }
    if (damageType === DamageType.DAMAGE || damageType === DamageType.CRITICAL) this.shake(source, target);
    if (currentAttribute.IsDead) this.finish(source, target);
  }

  /** The player feels blows that he deals or takes. */
  private shake(source: object, target: object): void {
    const { battleData } = this;
    if (battleData.IsNotPlayer(source) && battleData.IsNotPlayer(target)) return;
    const { moveComponent } = battleData.playerInfo;
    moveComponent.shake(shakeDistance);
    moveComponent.commit();
    battleData.outside.vibrate(vibration);
  }

  /** What allies do to a boss decides their places. */
  private addBossDamage({ source, target, value }: DamageInfo): void {
    const { battleData } = this;
    if (battleData.IsThisBattleType(BattleType.PvP) || battleData.IsNotBoss(target)) return;
    if (!isFighter(source) || battleData.IsBoss(source)) return;
    const element = source.damageStatisticSelementComponent;
    element.BossDamage -= value;
    element.commit();
    battleData.damageStatisticComponent.ChangeRank(element);
    battleData.damageStatisticComponent.commit();
  }

  /** Somebody has no hit points left. */
  private finish(source: object, target: Target): void {
    const { battleData } = this;
    if (!isFighter(target)) {
      if (battleData.IsNotBattleType(BattleType.Ghost)) target.Disppear();
      if (isFighter(source)) OpenBox(source, target);
      return;
    }
    battleData.entityComponent.cleanSafeAreaHitInfo(target);
    target.propComponent.useNearDeathItem(target);
    if (target.currentAttribute.IsAlive) return;
    this.settle(source, target);
  }

  /** Whoever falls may drag others along with his last shots, but only after his own place is known. */
  private settle(source: object, dead: BattleEntity): void {
    this.isSettling = true;
    try {
      if (isFighter(source) && source !== dead) KillEnemy(source, dead);
      else NobodysKill(source, dead);
    } finally {
      this.isSettling = false;
    }
    this.ShowDamage();
  }
}

/** Adds up changes of one kind between the same two, at the front of the list, and answers how many are left. */
function merge(damages: DamageInfo[]): number {
  let count = 0;
  for (const damage of damages) {
    let place = 0;
    while (place < count && !isAlike(damages[place]!, damage)) place += 1;
    if (place < count) damages[place]!.value += damage.value;
    else damages[count++] = damage;
  }
  return count;
}

function isAlike(one: DamageInfo, other: DamageInfo): boolean {
  return one.damageType === other.damageType && one.target === other.target && one.source === other.source;
}
