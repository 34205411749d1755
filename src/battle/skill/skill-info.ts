import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { ConfigData } from '../../data/config/config-data';
import type { SkillConfig } from '../../data/config/skills';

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

/** The skills of a fighter, an item or a hero of the lobby. */
export class SkillComponent extends LogicData {
  readonly skills: SkillInfo[] = [];
}
