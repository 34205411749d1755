import type { ComponentHolder } from './component-holder';

/** A skill as someone holds it: a row of the skill table at a level. */
export interface SkillInfo {
  readonly id: string;
  level: number;
}

export interface SkillComponent {
  readonly skills: SkillInfo[];
}

/** The classes and rules of the battle that rows and records use. */
export interface BattleParts {
  AttributeComponent: new () => object;
  SkillComponent: new () => SkillComponent;
  /** One new skill for each id, at the level of the same position. */
  createNewSkillsByIdAndlvs(ids: readonly string[], levels: readonly number[]): SkillInfo[];
  /** Works out the attributes of someone from the passive skills that he holds. */
  RefreshSingleAttribute(holder: ComponentHolder): void;
}

/** The battle's code lives above this folder: `src/start/registry.ts` puts it here. Records load without it, but have no skills. */
export const battleParts: { current: BattleParts | null } = { current: null };

export function createSkills(ids: readonly string[], levels: readonly number[]): SkillInfo[] {
  return battleParts.current?.createNewSkillsByIdAndlvs(ids, levels) ?? [];
}
