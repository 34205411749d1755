import type { BattleParts } from '../../data/battle-parts';
import { AttributeComponent } from '../entity/attributes';
import { AttributeUtils } from './attribute-utils';
import { SkillComponent, SkillInfo } from './skill-info';

/** What heroes and items need of the battle: `src/start/registry.ts` puts it into `battleParts` before the records load. */
export const recordParts: BattleParts = {
  AttributeComponent,
  SkillComponent,
  createNewSkillsByIdAndlvs: (ids, levels) => ids.map((id, i) => new SkillInfo(id, levels[i])),
  RefreshSingleAttribute: AttributeUtils.RefreshSingleAttribute,
};
