import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { ConfigData } from '../config/config-data';
import type { SkillConfig } from '../config/skills';

/** A skill as someone holds it. */
export class SkillInfo extends LogicData {
  static readonly SKILL_CHANGE = notice('skill-change');

  readonly skillConfig: SkillConfig;
  private _level = 0;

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
}

/** One new skill for each id, at the level of the same position. */
export function createSkills(ids: readonly string[], levels: readonly number[]): SkillInfo[] {
  return ids.map((id, i) => new SkillInfo(id, levels[i]));
}

/** The skills of a fighter, an item or a hero of the lobby. */
export class SkillComponent extends LogicData {
  readonly skills: SkillInfo[] = [];
}
