import { GetLangStr } from '../../app/language';
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { StringUtil } from '../../app/utils/string-util';
import { EffectType } from '../config/skill-codes';

export enum Scale {
  /** Has no text. */
  Hidden = -1,
  Plain = 1,
  /** Held in percent points, read as a fraction. */
  Rate = 2,
}

/** Percent: a critical hit counts double from the start. */
export const criticalStart = 200;

/** One decimal, a half rounded up. */
const toTenths = (value: number) => (Math.round(value * 10) / 10).toFixed(1);

/** A stat: the sum of four parts, of which each has one owner. */
export class BaseFloatAttribute extends LogicData {
  static readonly PROPERTY_CHANGE = notice('property-change');

  private _roleValue = 0;
  private _equipValue = 0;
  private _skillValue: number;
  private _buffValue = 0;

  constructor(
    /** Its number, by which its name is found ("Attri_1") and stats of two holders are compared. */
    readonly icon: number,
    readonly type = Scale.Plain,
    /** What raises it, in skills and buffs. */
    readonly effect: EffectType | null = null,
    /** Whether lists of stats have it. */
    readonly show = true,
    skillValue = 0,
  ) {
    super();
    this._skillValue = skillValue;
  }

  get roleValue(): number {
    return this._roleValue;
  }

  set roleValue(value: number) {
    if (value !== this._roleValue) this.changeProperty(BaseFloatAttribute.PROPERTY_CHANGE);
    this._roleValue = value;
  }

  get equipValue(): number {
    return this._equipValue;
  }

  set equipValue(value: number) {
    if (value !== this._equipValue) this.changeProperty(BaseFloatAttribute.PROPERTY_CHANGE);
    this._equipValue = value;
  }

  /** What passive skills give. */
  get skillValue(): number {
    return this._skillValue;
  }

  set skillValue(value: number) {
    if (value !== this._skillValue) this.changeProperty(BaseFloatAttribute.PROPERTY_CHANGE);
    this._skillValue = value;
  }

  /** What buffs give. */
  get buffValue(): number {
    return this._buffValue;
  }

  set buffValue(value: number) {
    if (value !== this._buffValue) this.changeProperty(BaseFloatAttribute.PROPERTY_CHANGE);
    this._buffValue = value;
  }

  get value(): number {
    return this.type === Scale.Rate ? this.sum / 100 : this.sum;
  }

  private get sum(): number {
    return this._roleValue + this._equipValue + this._skillValue + this._buffValue;
  }

  copyFrom(other: BaseFloatAttribute): void {
    this.roleValue = other._roleValue;
    this.equipValue = other._equipValue;
    this.skillValue = other._skillValue;
    this.buffValue = other._buffValue;
  }

  GetNameKey(): string {
    return `Attri_${this.icon}`;
  }

  /** Name and value, as lists show them. */
  GetString(): string {
    const { sum, type } = this;
    if (type === Scale.Hidden) return '';
    const name = GetLangStr(this.GetNameKey());
    if (type === Scale.Rate) return StringUtil.Format('{0}: {1}%', name, toTenths(sum));
    return StringUtil.Format('{0}: {1}', name, sum % 1 > 0 ? toTenths(sum) : sum);
  }
}

/** However many hindrances meet, a fifth is left: nobody stands still for good, or walks backwards. */
const speedShare = (rate: BaseFloatAttribute) => Math.max(1 + rate.value, 0.2);

/** All stats of a fighter, an item or whatever else holds passive skills. */
export class AttributeComponent {
  readonly maxHp = new BaseFloatAttribute(1, Scale.Plain, EffectType.Max_Hp_Add);
  readonly maxHpRate = new BaseFloatAttribute(2, Scale.Rate, EffectType.Max_Hp_Add_Rate);
  readonly attack = new BaseFloatAttribute(3, Scale.Plain, EffectType.Attack_Add);
  readonly attackRate = new BaseFloatAttribute(4, Scale.Rate, EffectType.Attack_Rate);
  readonly attackSpeed = new BaseFloatAttribute(5, Scale.Plain, EffectType.Attack_Speed);
  readonly attackSpeedRate = new BaseFloatAttribute(6, Scale.Rate, EffectType.Attack_Speed_Rate);
  readonly moveSpeed = new BaseFloatAttribute(7, Scale.Plain, EffectType.Move_Speed);
  readonly moveSpeedRate = new BaseFloatAttribute(8, Scale.Rate, EffectType.Move_Speed_Rate);
  readonly critical = new BaseFloatAttribute(9, Scale.Rate, EffectType.Critical_Add);
  readonly criticalDamage = new BaseFloatAttribute(10, Scale.Rate, null, false, criticalStart);
  readonly dodge = new BaseFloatAttribute(11, Scale.Rate, EffectType.Dodge_Add);
  readonly guard = new BaseFloatAttribute(12, Scale.Rate, EffectType.Guard_Add);
  readonly cure = new BaseFloatAttribute(13, Scale.Plain, EffectType.Cure_Add);
  readonly lifeSteal = new BaseFloatAttribute(14, Scale.Rate, EffectType.Life_Steal_Add);
  readonly cdReduceRate = new BaseFloatAttribute(15, Scale.Rate, EffectType.Skill_Cd_Del);
  readonly skillDamageAdd = new BaseFloatAttribute(16, Scale.Rate, EffectType.Skill_Damage_Add);
  readonly skillDamageReduce = new BaseFloatAttribute(17, Scale.Rate, EffectType.Skill_Damage_Reduce, false);
  readonly damageAdd = new BaseFloatAttribute(18, Scale.Rate);
  readonly thorns = new BaseFloatAttribute(19, Scale.Rate, null, false);
  readonly damageReduce = new BaseFloatAttribute(20, Scale.Rate, EffectType.Skill_Damage_Reduce);
  /** Degrees in a frame. */
  readonly rotateSpeed = new BaseFloatAttribute(21, Scale.Plain, EffectType.Rotate_Speed, false, 1);
  readonly rotateSpeedRate = new BaseFloatAttribute(22, Scale.Rate, EffectType.Rotate_Speed_Add, false);

  /** In the order of their numbers. */
  readonly attributes = Object.values(this) as readonly BaseFloatAttribute[];

  get maxHpValue(): number {
    return this.maxHp.value * (1 + this.maxHpRate.value);
  }

  get attackValue(): number {
    return this.attack.value * (1 + this.attackRate.value);
  }

  get attackSpeedValue(): number {
    return this.attackSpeed.value * speedShare(this.attackSpeedRate);
  }

  get moveSpeedValue(): number {
    return this.moveSpeed.value * speedShare(this.moveSpeedRate);
  }

  get rotateSpeedValue(): number {
    return this.rotateSpeed.value * speedShare(this.rotateSpeedRate);
  }

  /** What lists of stats show. */
  GetShowAtrribute(): BaseFloatAttribute[] {
    return this.attributes.filter(({ show, value }) => show && value !== 0);
  }
}
