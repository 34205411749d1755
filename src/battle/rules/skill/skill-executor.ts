import type { SkillInfo } from '../../../data/stats/skill-info';
import type { TransformEntity } from '../entity/transform-entity';

export const SkillExecutor = {
  ExecuteSkill(_source: TransformEntity, _target: TransformEntity, _skill: SkillInfo, _index = 0): void {},
};
