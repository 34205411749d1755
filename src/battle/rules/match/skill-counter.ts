import { Dictionary } from '../../../app/utils/dictionary';
import type { SkillConfig } from '../../../data/config/skills';

/** Counts by skills; upgrades count as the skill that they belong to. */
export class SkillCounter extends Dictionary<string, number> {
  add({ ID, Original }: SkillConfig): void {
    const id = Original || ID;
    this.set(id, (this.get(id) ?? 0) + 1);
  }
}
