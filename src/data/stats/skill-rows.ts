/*
 * Follows a skill's row through the tables and gathers the rows that its casts can lead to, from
 * effects to buffs and from buffs back to effects. One walk fills lists that its inner functions
 * share, and the result is kept by the identity of the skill's row. All holders of that skill thus
 * read the same lists, and a row that is edited after its first lookup keeps its old answer.
 */
import { AppLog } from '../../app/app-log';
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

/** Every row that casts of a skill can need. A row that is named twice stands twice. */
export interface SkillRows {
  readonly preCast: readonly EffectConfig[];
  /** The effects of each hit. */
  readonly hits: readonly (readonly EffectConfig[])[];
  readonly effects: readonly EffectConfig[];
  readonly buffs: readonly BuffConfig[];
  readonly searches: readonly SearchConfig[];
  readonly fx: readonly FxConfig[];
  readonly projectiles: readonly ProjectileConfig[];
}

const rowsBySkill = new WeakMap<SkillConfig, SkillRows>();
const effectsByBuff = new WeakMap<BuffConfig, readonly EffectConfig[]>();

/** Looked up once for each skill of the table, whoever holds it. */
export function rowsOf(skill: SkillConfig): SkillRows {
  let rows = rowsBySkill.get(skill);
  if (!rows) {
    rows = findRows(skill);
    rowsBySkill.set(skill, rows);
  }
  return rows;
}

/**
 * Gives the buff's own effects, without those of buffs further down. Ids that the table lacks are
 * left out without a word in the log.
 */
export function effectsOf(buff: BuffConfig): readonly EffectConfig[] {
  let effects = effectsByBuff.get(buff);
  if (!effects) {
    effects = buff.Effect.flatMap((id) => ConfigData.effectConfigs.get(id) ?? []);
    effectsByBuff.set(buff, effects);
  }
  return effects;
}

function findRows({ SearchRule, PreCastEffects, Effects }: SkillConfig): SkillRows {
  const effects: EffectConfig[] = [];
  const buffs: BuffConfig[] = [];
  const searches: SearchConfig[] = [];
  const fx: FxConfig[] = [];
  const projectiles: ProjectileConfig[] = [];

  function addEffect(id: string): EffectConfig[] {
    const effect = ConfigData.effectConfigs.get(id);
    if (!effect) {
      AppLog.error(`no effect ${id}`);
      return [];
    }
    // Noted before its buffs are followed, so a cause stands ahead of what it leads to.
    effects.push(effect);
    // those are to be taken away, not given
    if (effect.Type !== EffectType.Remove_Buff) effect.Buff.forEach(addBuff);
    for (const look of effect.Fx) add(fx, ConfigData.fxConfigs.get(look));
    add(projectiles, ConfigData.projectileConfigs.get(effect.Projectile));
    // Answers itself alone: nested effects reach the shared list, but not preCast or hits.
    return [effect];
  }

  function addBuff(id: string): void {
    const buff = ConfigData.buffConfigs.get(id);
    if (!buff) return;
    buffs.push(buff);
    // Back to effects, to any depth. Visited rows are not noted, so the tables must not lead in a
    // circle.
    buff.Effect.forEach(addEffect);
    add(searches, ConfigData.searchConfigs.get(buff.SearchRule));
    add(fx, ConfigData.fxConfigs.get(buff.Fx));
  }

  add(searches, ConfigData.searchConfigs.get(SearchRule));
  const preCast = PreCastEffects.flatMap(addEffect);
  // A hit without effects keeps an empty list, so positions match those in Effects.
  const hits = Effects.map((ids) => ids.flatMap(addEffect));
  return { preCast, hits, effects, buffs, searches, fx, projectiles };
}

function add<Row>(rows: Row[], row: Row | undefined): void {
  if (row) rows.push(row);
}
