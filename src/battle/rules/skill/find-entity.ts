/*
 * Fills a skill's skillTarget with those whom one hit reaches, as the skill's search rule demands.
 * For most shapes FindEntitys sets up an area from the caster's place and direction, and collect
 * asks the entity component who is in it. The shapes are shared by all casts and set anew before
 * each use. Without a rule the targets stay as they were.
 */
import { ConfigData } from '../../../data/config/config-data';
import { FindRangeType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { Vector3 } from '../../../engine/core/maths';
import { ScaleCompent } from '../entity/components/scale-component';
import { EntityType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import { SetSkillTarget } from './aim';
import { type Area, FrontSectorInfo, RectRangeInfo } from './areas';

/** Who stands so near is struck from whatever side. */
const ringRadius = 0.5;
const everyone = EntityType.Hero | EntityType.Chest;

const sector = new FrontSectorInfo();
const ring = new FrontSectorInfo();
/**
 * Holds the same two objects that each hit sets anew, so whoever keeps this list sees the latest
 * hit, not the one it was shown for.
 */
const struck = [sector, ring];
const band = new RectRangeInfo();
const line = new ScaleCompent();
const end = new Vector3();

/** Finds whom a hit of a cast reaches, of any side: each effect knows whom it accepts. */
export function FindEntitys(source: BattleEntity, skill: SkillInfo, hit: number): void {
  const search = ConfigData.searchConfigs.get(skill.skillConfig.SearchRule);
  if (!search) return; // whom the cast was aimed at
  const { pos, forward } = source.moveComponent;
  const { skillTarget, level } = skill;
  switch (search.Type) {
    case FindRangeType.target:
      SetSkillTarget(skill, source.moveComponent, source.battleData.entityComponent, source);
      // With nobody to aim at, the hit falls to the caster himself.
      if (skillTarget.length === 0) skillTarget.push(source);
      break;
    case FindRangeType.FrontSector:
      sector.SetData(pos, search.GetRange(level), forward, search.GetAngle(level));
      collect(source, skill, sector);
      showRange(source);
      break;
    case FindRangeType.NearFrontSector:
      sector.SetData(pos, search.GetRange(level), forward, search.GetAngle(level));
      collect(source, skill, sector);
      keepNearest(source, skill);
      showRange(source);
      break;
    case FindRangeType.MultistageFrontSector:
      // Hits count from 0, so a range of 3 becomes 3 for the first hit and 6 for the second.
      sector.SetData(pos, search.GetRange(level) * (hit + 1), forward, search.GetAngle(level));
      collect(source, skill, sector);
      showRange(source);
      break;
    case FindRangeType.Rect:
      line.StartPoint = pos;
      // The copy keeps normalize from changing the caster's own direction. Both ends must be set
      // before the band is built from the line.
      line.EndPoint = end.copy(forward).normalize().multiplyScalar(search.Length).add(pos);
      band.SetData(line, forward, search.Range);
      collect(source, skill, band);
  }
}

/** Those in the area first, then those who touch the caster. */
function collect(source: BattleEntity, { skillTarget }: SkillInfo, area: Area): void {
  const { entityComponent } = source.battleData;
  const { pos, forward } = source.moveComponent;
  // Emptied in place, because the skill and FindEntitys hold this same array.
  skillTarget.length = 0;
  skillTarget.push(...entityComponent.GetRangeEntity(area.IsInRange, everyone));
  // A full circle, so the direction does not matter here.
  ring.SetData(pos, ringRadius, forward, 360);
  // Whoever is in both areas is listed once, or the hit would count twice for him.
  for (const target of entityComponent.GetRangeEntity(ring.IsInRange, everyone))
    if (!skillTarget.includes(target)) skillTarget.push(target);
}

/** For whoever wants to draw where a hit reached. */
function showRange({ moveComponent }: BattleEntity): void {
  // Shows the sector and the ring, which is why a band does not come here.
  moveComponent.ShowRange(struck);
  moveComponent.commit();
}

function keepNearest(source: BattleEntity, { skillTarget }: SkillInfo): void {
  const { entityComponent } = source.battleData;
  // Stays the caster if nobody else was collected.
  let nearest = source as (typeof skillTarget)[number];
  let shortest = Number.POSITIVE_INFINITY;
  for (let i = skillTarget.length - 1; i >= 0; i--) {
    const target = skillTarget[i]!;
    const distance = entityComponent.GetDistance(source, target);
    // The caster is in his own ring and has to be passed over. At equal distance the later one in
    // the list wins, since the loop runs from the back.
    if (target === source || distance >= shortest) continue;
    nearest = target;
    shortest = distance;
  }
  skillTarget.length = 0;
  skillTarget.push(nearest);
}
