import { GetLangStr } from '../../app/language';
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import type { Actor } from '../../battle/rules/skill/actor';
import { Vector3 } from '../../engine/core/maths';
import { ConfigData } from '../config/config-data';
import { EffectType } from '../config/skill-codes';
import type {
  BuffConfig,
  EffectConfig,
  FxConfig,
  ProjectileConfig,
  SearchConfig,
  SkillConfig,
} from '../config/skills';
import { allStats } from './attribute-modifiers';
import { Scale } from './attributes';
import { rowsOf, type SkillRows } from './skill-rows';

/** Effects whose values players read as percent points. */
const rates = new Set([
  EffectType.Hp_Recover_Rate,
  ...allStats.map(([, { type, show, effect }]) => (type === Scale.Rate && show ? effect : null)),
]);

const none: readonly string[] = [];

/** A skill as someone holds it. */
export class SkillInfo extends LogicData {
  static readonly SKILL_CHANGE = notice('skill-change');
  /** A cast was broken off: all that it made ends. */
  static readonly SKILL_INTERRUPT = notice('skill-interrupt');

  skillConfig: SkillConfig;
  /** False while a career skill is still locked. */
  active = true;
  /** The upgrades taken in this battle, in the order of their ids. */
  upgradedSkills = none;
  private _level = 0;
  // made by the first cast: the records of the lobby never aim
  private _targetPoint: Vector3 | null = null;
  private _skillTarget: Actor[] | null = null;

  constructor(
    readonly id: string,
    level = 1,
  ) {
    super();
    this.skillConfig = ConfigData.skillConfigs.get(id)!;
    this.level = level;
  }

  get level(): number {
    return this._level;
  }

  set level(level: number) {
    if (level !== this._level) this.changeProperty(SkillInfo.SKILL_CHANGE);
    this._level = level;
  }

  /** Where the latest cast aims. */
  get targetPoint(): Vector3 {
    this._targetPoint ??= new Vector3();
    return this._targetPoint;
  }

  set targetPoint(point: Vector3) {
    this.targetPoint.copy(point);
  }

  /** Whom the latest aim or hit found. */
  get skillTarget(): Actor[] {
    this._skillTarget ??= [];
    return this._skillTarget;
  }

  /** All rows that its casts can need. */
  get rows(): SkillRows {
    return rowsOf(this.skillConfig);
  }

  get effects(): readonly EffectConfig[] {
    return this.rows.effects;
  }

  get buffConfigs(): readonly BuffConfig[] {
    return this.rows.buffs;
  }

  get searchConfigs(): readonly SearchConfig[] {
    return this.rows.searches;
  }

  get fxConfigs(): readonly FxConfig[] {
    return this.rows.fx;
  }

  get projectileConfigs(): readonly ProjectileConfig[] {
    return this.rows.projectiles;
  }

  /** The caller commits. */
  SkillBeInterrupt(): void {
    this.changeProperty(SkillInfo.SKILL_INTERRUPT);
  }

  addUpgradeSkill(id: string): void {
    if (this.upgradedSkills.includes(id)) return;
    this.upgradedSkills = [...this.upgradedSkills, id].sort();
    this.commit();
  }

  /** The row that has all upgrades in one: their ids, joined. */
  GetUpgradedSkillId(): string {
    return this.upgradedSkills.join('_') || this.id;
  }

  IsFloatValueTypeFromEffectType(type: EffectType): boolean {
    return rates.has(type);
  }

  /** A line for each effect of its hits. */
  GetEffectDesc(): string {
    return this.rows.hits
      .flat()
      .map(({ Type, Des, BaseValue, LvUpValue }) => {
        if (Type === EffectType.Only_Show) return GetLangStr(Des);
        const value = toTenths(BaseValue + LvUpValue * (this._level - 1));
        return `${GetLangStr(Des)}${value}${rates.has(Type) ? '%' : ''}`;
      })
      .join('\n');
  }
}

/** A half is rounded away from zero. */
function toTenths(value: number): string {
  return ((Math.sign(value) * Math.round(Math.abs(value) * 10)) / 10).toFixed(1);
}

/** One new skill for each id, at the level of the same position. */
export function createSkills(ids: readonly string[], levels: readonly number[]): SkillInfo[] {
  return ids.map((id, i) => new SkillInfo(id, levels[i]));
}
