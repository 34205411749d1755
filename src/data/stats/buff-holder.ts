import { LogicData } from '../../app/logic-data';
import type { EffectConfig } from '../config/skills';
import type { ComponentHolder } from './component-holder';
import type { SkillInfo } from './skill-info';

/** Only who takes part in a battle has one: there passive skills do more than change stats, such as heal again and again. */
export abstract class BuffHolder extends LogicData {
  abstract runPassive(holder: ComponentHolder, skill: SkillInfo, effect: EffectConfig): void;
}
