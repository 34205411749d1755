/*
 * Lays a warning on the ground in the shape of the area that a skill will strike. An area taken
 * from the pool is placed first, then shaped as a sector or a band, and only then handed to the
 * battle's warnComponent.
 */
import { ConfigData } from '../../../../data/config/config-data';
import { EffectType, FindRangeType } from '../../../../data/config/skill-codes';
import type { SearchConfig } from '../../../../data/config/skills';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { Vector3 } from '../../../../engine/core/maths';
import { isFighter } from '../../entity/guards';
import { RectRangeInfo } from '../areas';
import type { WarnEntity } from '../warn-entity';
import { type Effect, type Effects, shooterOf } from './effect';

/**
 * Scratch vectors shared by all marks; their values hold only until the next mark is shaped.
 */
const size = new Vector3();
const end = new Vector3();

/** The area that the skill will strike, or else the one of its first buff. */
function searchOf({ skillConfig, buffConfigs }: SkillInfo): SearchConfig | undefined {
  return ConfigData.searchConfigs.get(skillConfig.SearchRule || (buffConfigs[0]?.SearchRule ?? ''));
}

/** Marks on the ground where a blow will come, before the caster has turned there. */
const warn: Effect['ExecuteSkill'] = (source, _target, skill, effect) => {
  const caster = shooterOf(source);
  const config = ConfigData.projectileConfigs.get(effect.Projectile);
  // Without a projectile row there is no lifetime to give, and only a fighter has the place and
  // direction needed.
  if (!config || !isFighter(caster)) return;
  const { warnComponent } = caster.battleData;
  const { pos, rotateDirection } = caster.moveComponent;
  const area = warnComponent.pool.take();
  area.begin(caster, skill, effect);
  area.lifeTime = config.Time;
  // Has to come before the shaping below, which reads place and direction back from the area.
  area.moveComponent.pos = pos;
  area.moveComponent.forward = rotateDirection;
  area.moveComponent.commit();
  const search = searchOf(skill);
  // A pooled area may still carry the shape of its last use. For search types other than the two
  // below it stays null.
  area.indicateInfo = null;
  if (search?.Type === FindRangeType.FrontSector) markSector(area, search);
  if (search?.Type === FindRangeType.Rect) markBand(area, search);
  warnComponent.addCast(area);
  warnComponent.commit();
};

function markSector(area: WarnEntity, search: SearchConfig): void {
  const { skill, scaleComponent, sector, moveComponent } = area;
  const { pos, forward } = moveComponent;
  sector.SetData(pos, search.GetRange(skill.level), forward, search.GetAngle(skill.level));
  area.indicateInfo = sector;
  scaleComponent.scale = size.set(search.Range, 1, search.Range);
  scaleComponent.commit();
}

function markBand(area: WarnEntity, { Range, Length }: SearchConfig): void {
  const { scaleComponent, moveComponent } = area;
  const { pos, forward } = moveComponent;
  scaleComponent.StartPoint = pos;
  // Copied before it is normalized, which would otherwise change the area's own direction. From
  // (30, 30) along z with a Length of 8 the band ends at (30, 38).
  scaleComponent.EndPoint = end.copy(forward).normalize().multiplyScalar(Length).add(pos);
  const band = new RectRangeInfo();
  band.SetData(scaleComponent, forward, Range);
  area.indicateInfo = band;
  // Range reaches to either side of the middle line, so a Range of 1 and a Length of 8 are drawn 2
  // wide and 8 long.
  scaleComponent.scale = size.set(2 * Range, 1, Length);
  scaleComponent.commit();
}

export const warnEffects: Effects = { [EffectType.Pos_Fall_Warn]: { ExecuteSkill: warn, ExecuteBuff: warn } };
